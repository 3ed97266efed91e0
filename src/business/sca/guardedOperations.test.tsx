/*
 * Plays whole operations that need an approval, with the app's store and navigation on one side
 * and a sandbox bank on the other. `open` signs in, notes the account, renders the funnel and
 * enters the step that sends the order. A test then answers on the phone or straight at the bank,
 * and compares the open screens with what the bank received and carried out. Failures meant for
 * the first sending must be set up before `open`, and those for the second only once the first has
 * gone through. The last group signs in on another phone and uses the app's own navigators.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { fetchBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesActions';
import { selectBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSelectors';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { setAmount, setReceiver } from '@/business/bank/transfers/transferPageSlice';
import { useNotificationRedirection } from '@/business/notifications/hooks/useNotificationRedirection';
import { selectNotification } from '@/business/notifications/notificationSelectors';
import { setNotification } from '@/business/notifications/notificationSlice';
import { ScaActionVerification } from '@/business/sca/components/ScaActionVerification';
import { useAddBeneficiarySca } from '@/business/sca/hooks/useAddBeneficiarySca';
import { fetchDeviceSerialNumber } from '@/business/sca/scaActions';
import { ScaActionType } from '@/business/sca/scaConstants';
import { TransferScaVerificationScreen } from '@/business/sca/screens/TransferScaVerificationScreen';
import { signIn } from '@/business/user/userActions';
import { setSignInSuccess } from '@/business/user/userSlice';
import { selectAlert } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { scaSdk } from '@/platform/sca-sdk';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { TouchRestProvider } from '@/ui/navigation/TouchRest';
import { createStepNavigator } from '@/ui/steps/createStepNavigator';
import { ModalStepWrapper } from '@/ui/steps/ModalStepWrapper';
import { PASSWORD } from '../../../sandbox/personas';

// The tests wait on real timers, and some bank requests are delayed by seconds, so Jest's usual
// limit would be too short.
jest.setTimeout(60_000);
/**
 * The prefix `mock` is needed: Jest lifts `jest.mock` above the imports and lets its factory use
 * only outer variables that are named so.
 */
let mockIsAway = false;
// What happens every few seconds would make a long test.
jest.mock('@/core/app-state/useInterval', () => {
  const { useInterval } = jest.requireActual('@/core/app-state/useInterval');
  return {
    // A tick that falls due while the phone is away is dropped, not made up for. A delay of null,
    // undefined or 0 passes through unchanged, so a stopped interval stays stopped. The 10,000 ms
    // of `PATIENCE` become 1,000.
    useInterval: (run: () => void, delay?: number) =>
      useInterval(() => mockIsAway || run(), delay && delay / 10),
  };
});

/**
 * Callbacks of timeouts that ran out while the phone was away, in the order in which they were
 * due.
 */
const halted: (() => void)[] = [];
/**
 * Taken before the global is replaced, or `start` would end up calling itself.
 */
const { setTimeout: startTimer } = globalThis;
beforeAll(() => {
  // The timeout still runs its time, but its callback is put aside when the phone is away at that
  // moment. The id is the real one, so `clearTimeout` works on a timer that hasn't run out.
  const start = (run: () => void, delay?: number) =>
    startTimer(() => (mockIsAway ? halted.push(run) : run()), delay);
  globalThis.setTimeout = start as typeof setTimeout;
});

/** What happens while the phone is put away, which halts its timers. */
async function whileAway(run: () => Promise<unknown>) {
  // The flag and `currentState` change before the listeners hear of it, so one that reads either
  // sees the new state.
  const turn = (currentState: AppStateStatus) => {
    mockIsAway = currentState === 'background';
    Object.assign(AppState, { currentState });
    // React Native's Jest setup mocks `addEventListener`, so the listeners are read from its
    // recorded calls. The event name is skipped, and a listener that was removed since is called
    // too.
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(currentState);
  };
  turn('background');
  // The phone comes back even when `run` fails, or the next tests would start with halted timers.
  await run().finally(() => turn('active'));
  // `splice(0)` empties the list as it hands it over, so nothing is resumed twice.
  for (const resume of halted.splice(0)) resume();
}

/**
 * Resolves by default, which stands for an accepted finger. A scene can make a single prompt fail.
 */
const mockFinger = jest.fn(async () => {});
jest.mock('@/platform/biometrics', () => ({
  hasBiometrics: async () => true,
  // The arrow looks the mock up only when a finger is asked for. The factory may run during the
  // imports, before `mockFinger` has its value.
  askForBiometrics: () => mockFinger(),
}));

/**
 * On the phone with this serial number the tests expect to be asked for the code. Any other one
 * waits for an answer from elsewhere.
 */
const MAIN_PHONE = 'SANDBOX-PHONE-1';
const PIN = '135790';
const IBAN = 'FR7630006000011234567890189';
/**
 * `countDone` divides by this amount, so it only counts transfers of exactly this size.
 */
const AMOUNT = 49.9;

const app = shareApplication();
const Root = createStackNavigator();
const Steps = createStepNavigator();
const Empty = () => null;
/**
 * Stands at the bottom of the stack and follows notifications, so a push can try to open its modal
 * while the funnel is in front.
 */
const Main = () => {
  useNotificationRedirection();
  return null;
};

/**
 * The hook supplies all props but `type`, so the real hook and the real component are tested
 * together without the rest of the funnel.
 */
function BeneficiaryStep() {
  return <ScaActionVerification {...useAddBeneficiarySca()} type={ScaActionType.ADD_BENEFECIARY} />;
}

/**
 * `SUMMARY` comes first so that going back from an operation has somewhere to land. The tests tell
 * by it whether the step was left.
 */
const Funnel = () => (
  <Steps.Navigator renderWrapper={ModalStepWrapper}>
    <Steps.Screen name="SUMMARY" component={Empty} />
    <Steps.Screen name="TRANSFER" component={TransferScaVerificationScreen} />
    <Steps.Screen name="BENEFICIARY" component={BeneficiaryStep} />
    <Steps.Screen name="CREATE_TRANSFER_BENEFICIARY_CONFIRMATION" component={Empty} />
  </Steps.Navigator>
);

/**
 * Places that an outcome may lead to. They are empty because only their names are checked, but
 * they must be registered, or React Navigation couldn't open them.
 */
const MODALS = [
  'MODAL_TRANSFER_CONFIRM',
  'MODAL_TRANSFER_ERROR',
  'MODAL_TRANSFER_LIMIT_EXCEEDED',
  'MODAL_TRANSFER_REJECTED',
  'MODAL_TRANSFER_EXPIRED',
  'MODAL_ADD_BENEFICIARY_REJECTED',
  'MODAL_ADD_BENEFICIARY_EXPIRED',
  'MODAL_TECHNICAL_ERROR',
  'MODAL_CONTACT_SUPPORT',
  'MODAL_SCA_ACTION_VALIDATION',
];

type Step = 'TRANSFER' | 'BENEFICIARY';

/**
 * The cast only satisfies the typed route names; the name that was given is the one that is
 * opened.
 */
const navigate = (name: string) => act(() => navigationRef.navigate(name as 'TABBAR'));
const goBack = () => act(() => navigationRef.goBack());

/** The own account, as it was before the operation. */
let account: BankAccount;

/** Prepares the operation on a phone of Élise's, and opens the step that sends it. */
async function open(step: Step, phone: string, amount = AMOUNT) {
  // The phone is chosen before the sign-in, which is told its serial number.
  await AsyncStorage.setItem('SCA_STAND_IN_SERIAL_NUMBER', phone);
  const deviceSerialNumber = await app.run<string>(fetchDeviceSerialNumber());
  await app.run(signIn({ username: 'elise@mail.example', password: PASSWORD, deviceSerialNumber }));
  await app.run(fetchAccounts());
  // Read before the step is rendered, and so before anything is sent: `countDone` measures what
  // was spent against this balance.
  account = selectInternalAccount(app.getState())!;
  await app.run(fetchBeneficiaries({ accountId: account.id }));
  const [saved] = selectBeneficiaries(app.getState());
  // A transfer goes to the first saved beneficiary, while the other step gets one with the test's
  // own IBAN, by which `countDone` finds it.
  app.store.dispatch(setReceiver(step === 'TRANSFER' ? saved : { nameAccount: 'Bois', iban: IBAN }));
  app.store.dispatch(setAmount(amount));
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigationRef}>
        <TouchRestProvider>
          <Root.Navigator screenOptions={{ headerShown: false }}>
            <Root.Screen name="APP" component={Main} />
            <Root.Screen name="FUNNEL" component={Funnel} />
            {MODALS.map((name) => (
              <Root.Screen key={name} name={name} component={Empty} />
            ))}
          </Root.Navigator>
        </TouchRestProvider>
      </NavigationContainer>
    </Provider>,
  );
  // The funnel opens on `SUMMARY` and the step is laid over it. The order is sent as soon as the
  // step opens, so whatever should affect that sending must be in place by now.
  navigate('FUNNEL');
  navigate(step);
}

async function typePin(pin = PIN) {
  // The boxes only appear once a request has reached the phone, so this waits for the request as
  // well. The button comes with them and needs no wait of its own.
  fireEvent.changeText(await screen.findByTestId('scaPinCode-input'), pin);
  fireEvent.press(screen.getByRole('button', { name: 'Valider' }));
}

/**
 * For each step, the path pattern under which the sandbox can make its sending fail, and the type
 * that the bank gives the approval.
 */
const STEPS = {
  TRANSFER: { path: '*/payment-requests', type: 'paymentRequest' },
  BENEFICIARY: { path: '*/beneficiaries', type: 'addBeneficiary' },
};

/** Makes something of the next sending fail. */
const fail = (step: Step, failure: object) =>
  app.sandbox.fail({ ...failure, method: 'POST', path: STEPS[step].path, once: true });

/** Waits until the main phone is asked about the operation. */
async function findApproval(step: Step): Promise<string> {
  return waitFor(async () => {
    // Before the order has arrived the list may be empty or start with something else. The
    // expectation fails then, and `waitFor` looks again.
    const [latest] = await app.sandbox.state('approvals');
    expect(latest?.operation.type).toBe(STEPS[step].type);
    return latest.id;
  });
}

/**
 * Answers at the bank without touching the screen. It waits for the approval first, since there is
 * no id to answer before that.
 */
const answerElsewhere = async (step: Step, verdict: 'approve' | 'refuse' | 'expire') =>
  app.sandbox.act(verdict, { id: await findApproval(step) });

async function countSent(step: Step): Promise<number> {
  const end = STEPS[step].path.slice(1);
  const requests = await app.sandbox.requests();
  return requests.filter(({ method, path }) => method === 'POST' && path.endsWith(end)).length;
}

/** How often the operation was carried out. */
async function countDone(): Promise<number> {
  const accounts: BankAccount[] = await app.sandbox.state('accounts');
  // The balance noted by `open` less the present one. Both are matched by id, as the sandbox
  // returns several accounts.
  const spent = account.balance! - accounts.find(({ id }) => id === account.id)!.balance!;
  const beneficiaries: Beneficiary[] = await app.sandbox.state('beneficiaries');
  // One sum serves both steps, since a transfer adds no such IBAN and a new beneficiary costs
  // nothing. Rounding absorbs the error of decimals: from 1000 to 950.1 is a little off 49.9, and
  // the quotient still becomes 1.
  return Math.round(spent / AMOUNT) + beneficiaries.filter(({ iban }) => iban === IBAN).length;
}

/** An outcome that closes the funnel leads there. */
const BANK_TAB = 'APP(TABBAR(TABBAR_BANK(BANK_ACCOUNTS)))';
/**
 * Screens are written from the bottom of the stack to the top, with a navigator's own in brackets.
 * These are the screens while the step is still open.
 */
const ASKING = { TRANSFER: 'APP FUNNEL(SUMMARY TRANSFER)', BENEFICIARY: 'APP FUNNEL(SUMMARY BENEFICIARY)' };
/**
 * A confirmed transfer closes the funnel and lays a modal over the bank tab. A confirmed
 * beneficiary stays in the funnel and moves on to its next step.
 */
const CONFIRMED = {
  TRANSFER: `${BANK_TAB} MODAL_TRANSFER_CONFIRM`,
  BENEFICIARY: 'APP FUNNEL(SUMMARY BENEFICIARY CREATE_TRANSFER_BENEFICIARY_CONFIRMATION)',
};
const REFUSED = {
  TRANSFER: 'APP MODAL_TRANSFER_REJECTED',
  BENEFICIARY: 'APP MODAL_ADD_BENEFICIARY_REJECTED',
};
const EXPIRED = { TRANSFER: 'APP MODAL_TRANSFER_EXPIRED', BENEFICIARY: 'APP MODAL_ADD_BENEFICIARY_EXPIRED' };

type Case = {
  phone?: string;
  /** Before the step opens. */
  prepare?: (step: Step) => Promise<unknown>;
  run: (step: Step) => Promise<unknown>;
  /**
   * The open screens at the end, which must still be the same a moment later.
   */
  ends: Record<Step, string>;
  /**
   * POSTs of the order: the first makes the bank ask for approval, and the second has it carried
   * out. An order that is refused or expires stays at 1.
   */
  sent: number;
  /**
   * How often it took effect. More than 1 would mean paying twice.
   */
  done: number;
};

const CASES: Record<string, Case> = {
  'approved on this phone': { run: () => typePin(), ends: CONFIRMED, sent: 2, done: 1 },
  'approved on this phone, which is put away at once': {
    async run(step) {
      // The request must be on the screen before the phone is put away, since the shortened
      // intervals do nothing from then on.
      await screen.findByTestId('scaPinCode-input');
      await whileAway(async () => {
        await typePin();
        // The second sending has to reach the bank while the phone is still away, so it can't
        // depend on a timeout that is halted.
        await waitFor(async () => expect(await countSent(step)).toBe(2));
      });
    },
    ends: CONFIRMED,
    sent: 2,
    done: 1,
  },
  'approved on this phone, which is put away before the bank knows of it': {
    async run(step) {
      await screen.findByTestId('scaPinCode-input');
      // The phone believes for once that its answer went through, while the bank has heard nothing
      // and goes on waiting.
      jest.spyOn(scaSdk, 'approveMessage').mockResolvedValueOnce('OK');
      await typePin();
      // Gives the app time to take in that answer before its timers are halted.
      await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
      await whileAway(async () => {
        // One of the questions gets lost on the way.
        await app.sandbox.fail({ path: '/sca/actions/*', status: 503, once: true });
        // The list of failures is empty once the single one has been used up, so the app has asked
        // by then and got no answer. The approval is given only afterwards, which makes another
        // question necessary.
        await waitFor(async () => expect(await app.sandbox.state('failures')).toHaveLength(0));
        await answerElsewhere(step, 'approve');
        await waitFor(async () => expect(await countSent(step)).toBe(2));
      });
    },
    ends: CONFIRMED,
    sent: 2,
    done: 1,
  },
  'approved in place of the request that its push leads to': {
    // The request reaches the phone 600 ms after the order, which leaves time for its push to come
    // first.
    prepare: () => app.sandbox.act('set-requests', { delay: '600' }),
    async run(step) {
      const messageId = `message-${await findApproval(step)}`;
      act(() => {
        app.store.dispatch(setSignInSuccess());
        app.store.dispatch(setNotification({ redirectionId: 'scaOperation', params: { messageId } }));
      });
      // The redirection is cleared once it has been dealt with. Checking the screens earlier would
      // pass simply because nothing had happened yet.
      await waitFor(() => expect(selectNotification(app.getState()).redirectionId).toBeUndefined());
      expect(openScreens()).toBe(ASKING[step]);
      await typePin();
    },
    ends: CONFIRMED,
    sent: 2,
    done: 1,
  },
  'approved on another': {
    phone: 'ANOTHER',
    run: (step) => answerElsewhere(step, 'approve'),
    ends: CONFIRMED,
    sent: 2,
    done: 1,
  },
  refused: {
    phone: 'ANOTHER',
    run: (step) => answerElsewhere(step, 'refuse'),
    ends: REFUSED,
    sent: 1,
    done: 0,
  },
  expired: { run: (step) => answerElsewhere(step, 'expire'), ends: EXPIRED, sent: 1, done: 0 },
  'expired under the support': {
    phone: 'ANOTHER',
    async run(step) {
      await screen.findByText(/Pour votre sécurité/);
      navigate('MODAL_CONTACT_SUPPORT');
      await answerElsewhere(step, 'expire');
      // The outcome slips in under the support modal instead of covering it, and appears when the
      // user goes back.
      await waitFor(() => expect(openScreens()).toBe(`${EXPIRED[step]} MODAL_CONTACT_SUPPORT`));
      goBack();
    },
    ends: EXPIRED,
    sent: 1,
    done: 0,
  },
  'carried out, but the reply is lost': {
    async run(step) {
      await screen.findByTestId('scaPinCode-input');
      // The boxes on the screen show that the first sending is through, so this single failure
      // strikes the second. The bank carries the order out, but the phone gets a 502.
      await fail(step, { carriedOut: true, status: 502 });
      await typePin();
    },
    ends: { ...CONFIRMED, TRANSFER: `${BANK_TAB} MODAL_TRANSFER_ERROR` },
    sent: 2,
    done: 1,
  },
  'left while it is sent': {
    prepare: (step) => fail(step, { replyDelay: 300 }),
    async run(step) {
      await findApproval(step);
      // Going back has no effect while the order is being sent: the code is asked for afterwards
      // all the same.
      goBack();
      await screen.findByTestId('scaPinCode-input');
      await fail(step, { replyDelay: 300 });
      await typePin();
      // Without this wait the step could be left before the second sending, which is the one to be
      // tested here.
      await waitFor(async () => expect(await countSent(step)).toBe(2));
      goBack();
      expect(openScreens()).toBe(ASKING[step]);
    },
    ends: CONFIRMED,
    sent: 2,
    done: 1,
  },
  'left once it is approved': {
    async run() {
      await screen.findByTestId('scaPinCode-input');
      // Each question about the approval is answered 500 ms late, so going back falls between the
      // bank's knowing and the phone's.
      await app.sandbox.fail({ path: '/sca/actions/*', replyDelay: 500 });
      await typePin();
      await waitFor(async () => expect((await app.sandbox.state('approvals'))[0].answer).toBeDefined());
      goBack();
    },
    ends: CONFIRMED,
    sent: 2,
    done: 1,
  },
  'approved, and the phone learns of it too late': {
    async run(step) {
      await screen.findByTestId('scaPinCode-input');
      await app.sandbox.fail({ path: '*/approve', carriedOut: true, replyDelay: 600, status: 502 });
      // The approval counts at once but is reported as failed after 600 ms. The second sending
      // takes 1,000 ms, so that failure arrives while it is still under way and must not change
      // the outcome.
      await fail(step, { replyDelay: 1000 });
      await typePin();
    },
    ends: CONFIRMED,
    sent: 2,
    done: 1,
  },
  'approved, and then reported expired': {
    async run(step) {
      await screen.findByTestId('scaPinCode-input');
      // `VerifyPinCode` looks for this text in lower case and would call `onExpire`. Here it comes
      // after the approval has counted, so the expiry modal must not open.
      const expiry = { status: 410, code: 'Timeframe exceeded' };
      await app.sandbox.fail({ path: '*/approve', carriedOut: true, replyDelay: 600, ...expiry });
      await fail(step, { replyDelay: 1000 });
      await typePin();
    },
    ends: CONFIRMED,
    sent: 2,
    done: 1,
  },
  'on a connection that breaks at the first try': {
    async run() {
      await screen.findByTestId('scaPinCode-input');
      await app.sandbox.fail({ path: '*/approve', lost: true, once: true });
      await typePin();
      // This text belongs to the `unclear` failure, which leaves the boxes in place for another
      // try. Typing the code again answers the same request and sends no further order, so `sent`
      // stays at 2.
      await screen.findByText(/n'est peut-être pas arrivée/);
      await typePin();
    },
    ends: CONFIRMED,
    sent: 2,
    done: 1,
  },
  'beside a card payment of the same amount': {
    prepare: (step) => fail(step, { replyDelay: 300 }),
    async run(step) {
      await findApproval(step);
      // The reply to the order is held for 300 ms, so the card payment's request comes up before
      // the phone has it. Only the order's own request may be approved.
      await app.sandbox.act('pay-online', { userId: 'user-elise' });
      await typePin();
    },
    ends: CONFIRMED,
    sent: 2,
    done: 1,
  },
};

describe.each(['TRANSFER', 'BENEFICIARY'] as const)('%s', (step) => {
  test.each(Object.entries(CASES))('%s', async (_name, { phone, prepare, run, ends, sent, done }) => {
    // Comes before `open`, which already sends the order.
    await prepare?.(step);
    await open(step, phone ?? MAIN_PHONE);
    await run(step);
    await waitFor(() => expect(openScreens()).toBe(ends[step]));
    // A poller may still tell of the same end.
    await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
    expect(openScreens()).toBe(ends[step]);
    // Compared as one object, so a failure shows both counts.
    expect({ sent: await countSent(step), done: await countDone() }).toEqual({ sent, done });
  });
});

describe('320 euros to Hélène Ménard, approved with a finger', () => {
  // With this flag the app asks for a finger by itself, and the mock accepts at once. Left in
  // place, it would approve operations in later tests that are meant to use the code.
  beforeEach(() => AsyncStorage.setItem('BIOMETRICS_SCA_ACTIVATED', 'true'));
  afterEach(() => AsyncStorage.removeItem('BIOMETRICS_SCA_ACTIVATED'));

  /** Somebody with a session of hers asks for the same amount. */
  const askForAnother = () =>
    app.sandbox.act('ask-approval', { userId: 'user-elise', operation: 'paymentRequest' });
  const ANOTHER = 'Bois du Littoral';
  const FINGER = 'Validation biométrique';

  async function readBooks() {
    // Grouped by account, with no entry for an account that has no transactions.
    const transactions = (await app.sandbox.state('transactions'))[selectInternalAccount(app.getState())!.id];
    const approvals: { operation: { beneficiaryName?: string }; answer?: string }[] =
      await app.sandbox.state('approvals');
    // The competing requests have the same amount, so the balance couldn't tell who was paid. The
    // names can, and `waiting` shows which requests were left unanswered.
    return {
      paid: (transactions ?? [])
        .filter(({ amount }: { amount: number }) => amount === -320)
        .map(({ counterpartyName }: { counterpartyName: string }) => counterpartyName),
      waiting: approvals.filter(({ answer }) => !answer).map(({ operation }) => operation.beneficiaryName),
    };
  }

  async function sendAgain() {
    await findApproval('TRANSFER');
    // Nothing leads back before the bank has answered.
    await waitFor(() => {
      // Going back is ignored until the reply is there, so it is tried repeatedly. The first time
      // it works the expectation holds, and no further attempt closes the funnel.
      goBack();
      expect(openScreens()).toBe('APP FUNNEL(SUMMARY)');
    });
    navigate('TRANSFER');
  }

  type Scene = {
    /** Of the bank's requests, in milliseconds. */
    delay?: string;
    hasShortNames?: string;
    before?: () => unknown;
    run?: () => unknown;
    /**
     * Receivers whose requests are still unanswered at the end; none unless stated.
     */
    waiting?: string[];
    /**
     * Prompts expected in all, including one that is cancelled or given in vain; 1 unless stated.
     */
    fingers?: number;
  };

  test.each<[string, Scene]>([
    ['after another request', { before: askForAnother, waiting: [ANOTHER] }],
    [
      'before her own request arrives',
      {
        delay: '2000',
        async run() {
          await findApproval('TRANSFER');
          await askForAnother();
          // With her own request still on its way, `findOwnRequest` falls back on the newest that
          // is alike, with `isSure` false. It is displayed, but no finger is asked for until her
          // own arrives.
          await screen.findByText(ANOTHER);
        },
        waiting: [ANOTHER],
      },
    ],
    [
      'whom the bank calls in its own way',
      {
        hasShortNames: 'on',
        async run() {
          await screen.findByText('MENARD H.');
          // The prompt would come by itself after 500 ms, so 800 without one prove that it waits
          // for a touch. Simplified, `menardh.` and `helenemenard` still differ, so the request
          // isn't sure.
          await act(() => new Promise((resolve) => setTimeout(resolve, 800)));
          expect(mockFinger).not.toHaveBeenCalled();
          fireEvent.press(await screen.findByRole('button', { name: FINGER }));
        },
      },
    ],
    [
      'sent again after she had left its approval',
      {
        async run() {
          // The message contains `cancel`, which `VerifyPinCode` takes for the user's own choice,
          // so no error modal opens.
          mockFinger.mockRejectedValueOnce(new Error('cancelled'));
          await waitFor(() => expect(mockFinger).toHaveBeenCalled());
          await sendAgain();
        },
        waiting: ['Hélène Ménard'],
        fingers: 2,
      },
    ],
    [
      'sent again before the first request came',
      {
        delay: '2000',
        async run() {
          await findApproval('TRANSFER');
          // The second comes when the first has long been answered.
          await app.sandbox.act('set-requests', { delay: '4000' });
          // The first order's request arrives while the second order waits, and is approved in
          // vain. After the shortened patience of one second the step turns to the second request,
          // which takes another finger.
          await sendAgain();
        },
        fingers: 2,
      },
    ],
    [
      'sent again to somebody whom the bank calls in its own way',
      {
        delay: '2000',
        hasShortNames: 'on',
        async run() {
          await findApproval('TRANSFER');
          await app.sandbox.act('set-requests', { delay: '4000', hasShortNames: 'on' });
          await sendAgain();
          // The second may take the place of the first between two looks.
          await waitFor(() => {
            // The button is missing between the two requests, so its absence is no failure here.
            // Neither request is sure, so each needs a touch.
            const [button] = screen.queryAllByRole('button', { name: FINGER });
            if (button) fireEvent.press(button);
            expect(mockFinger).toHaveBeenCalledTimes(2);
          });
        },
        fingers: 2,
      },
    ],
    [
      'sent again, and both requests come at once',
      {
        delay: '1500',
        async run() {
          await sendAgain();
          await waitFor(async () => expect(await app.sandbox.state('approvals')).toHaveLength(2));
          await app.sandbox.fail({ path: '*/messages', status: 503 });
          // Longer than the delay of 1,500 ms, while the phone can't read its messages. When it
          // can again, it finds both requests at the same look. Two of them bear the known name,
          // so neither is sure, and the newest is offered for a touch.
          await act(() => new Promise((resolve) => setTimeout(resolve, 1600)));
          await app.sandbox.act('stop-failing');
          fireEvent.press(await screen.findByRole('button', { name: FINGER }));
        },
        waiting: ['Hélène Ménard'],
      },
    ],
  ])('%s', async (_case, { delay = '600', hasShortNames = '', before, run, waiting = [], fingers = 1 }) => {
    // Forgets the calls of the scene before but keeps the accepting finger.
    mockFinger.mockClear();
    await app.sandbox.act('set-requests', { delay, hasShortNames });
    await before?.();
    await open('TRANSFER', MAIN_PHONE, 320);
    await run?.();
    await waitFor(() => expect(openScreens()).toBe(CONFIRMED.TRANSFER));
    expect(await readBooks()).toEqual({ paid: ['Hélène Ménard'], waiting });
    expect(mockFinger).toHaveBeenCalledTimes(fingers);
  });

  test('a touch that was meant for one request doesn’t reach the one that takes its place', async () => {
    // Hidden elements are included because the queries may otherwise leave them out.
    const isResting = () => screen.queryByTestId('touchRest', { includeHiddenElements: true }) !== null;
    await app.sandbox.act('set-requests', { delay: '600', hasShortNames: 'on' });
    await open('TRANSFER', MAIN_PHONE, 320);
    await screen.findByText('MENARD H.');
    // The rest that came with the first request must be over, or the one seen later could still be
    // the same.
    await waitFor(() => expect(isResting()).toBe(false));
    await askForAnother();
    await waitFor(() => {
      // Both are read at the same look: the old name has gone and touches are already held off.
      // Checked one after the other, they could miss a gap between the two.
      const isGone = screen.queryByText('MENARD H.') === null;
      expect({ isGone, isResting: isResting() }).toEqual({ isGone: true, isResting: true });
    });
  });
});

test('a beneficiary whose reply was lost is looked for, and not sent again', async () => {
  await open('BENEFICIARY', MAIN_PHONE);
  // Set only after `open` has read the list itself, so it strikes the next reading. With that
  // failing too, the app can't tell what became of the order and goes back.
  await app.sandbox.fail({ method: 'GET', path: '*/beneficiaries', status: 503, once: true });
  await CASES['carried out, but the reply is lost'].run('BENEFICIARY');
  await waitFor(() => expect(openScreens()).toBe('APP FUNNEL(SUMMARY)'));
  // The second attempt finds the beneficiary at the bank and goes straight to the confirmation.
  navigate('BENEFICIARY');
  await waitFor(() => expect(openScreens()).toBe(CONFIRMED.BENEFICIARY));
  expect(await countDone()).toBe(1);
});

test('a beneficiary whose approval waits already is approved with that one', async () => {
  await open('BENEFICIARY', MAIN_PHONE);
  await screen.findByTestId('scaPinCode-input');
  goBack();
  navigate('BENEFICIARY');
  await typePin();
  await waitFor(() => expect(openScreens()).toBe(CONFIRMED.BENEFICIARY));
  // Entering the step a second time has made no second request. A transfer differs: sent again, it
  // gets an approval of its own.
  expect(await app.sandbox.state('approvals')).toHaveLength(1);
});

test('a beneficiary that the bank refuses leads back, with the reason', async () => {
  // Set before `open`, because it is the first sending that the bank turns down.
  await fail('BENEFICIARY', { status: 400, code: 'wrong_iban_format' });
  await open('BENEFICIARY', MAIN_PHONE);
  await waitFor(() => expect(openScreens()).toBe('APP FUNNEL(SUMMARY)'));
  expect(selectAlert(app.getState()).title).toBe("L'IBAN saisi n'est pas au bon format");
});

test('a transfer that the bank refuses says why', async () => {
  await open('TRANSFER', MAIN_PHONE, 1_000_000);
  await waitFor(() => expect(openScreens()).toBe(`${BANK_TAB} MODAL_TRANSFER_LIMIT_EXCEEDED`));
});

test('a transfer that the bank carries out without a word counts as sent', async () => {
  await open('TRANSFER', MAIN_PHONE);
  // The first sending must be through, so that the failure below meets the one after the approval.
  await screen.findByTestId('scaPinCode-input');
  await fail('TRANSFER', { lacks: '' });
  await typePin();
  await waitFor(() => expect(openScreens()).toBe(CONFIRMED.TRANSFER));
});

describe('a sign-in on another phone', () => {
  let clock: jest.SpyInstance | undefined;
  // Only some of these tests move the clock, so there may be nothing to restore.
  afterEach(() => clock?.mockRestore());

  async function openRequest(): Promise<string> {
    // This phone isn't the main one, so signing in leaves an approval at the bank, whose id is
    // returned for the test to answer.
    await app.run(
      signIn({ username: 'elise@mail.example', password: PASSWORD, deviceSerialNumber: 'ANOTHER' }),
    );
    showNavigators(app.store);
    navigate('MODAL_CONNECTION_REQUEST');
    return (await app.sandbox.state('approvals'))[0].id;
  }

  test('whose user can’t be read is no success', async () => {
    const id = await openRequest();
    await app.sandbox.fail({ path: '/auth0/userinfo', status: 503 });
    await app.sandbox.act('approve', { id });
    // `APP_LANDING` shows that nobody was let in. The failure isn't limited to once, so trying
    // again doesn't help.
    await waitFor(() => expect(openScreens()).toMatch(/^APP\(APP_LANDING.*\) MODAL_TECHNICAL_ERROR$/));
  });

  test('that was approved doesn’t have to be approved again because one reply got lost', async () => {
    const id = await openRequest();
    await app.sandbox.fail({ path: '/auth0/userinfo', status: 503, once: true });
    await app.sandbox.act('approve', { id });
    await waitFor(() => expect(openScreens()).toMatch(/^APP\(TABBAR.*\) MODAL_CONNECTION_SUCCESS$/));
  });

  test.each([
    ['before it is approved', false],
    ['just after it is approved', true],
  ])('that is put away %s lets nobody in who opens it much later', async (_case, isApproved) => {
    const id = await openRequest();
    await app.sandbox.fail({ path: '/auth0/userinfo', held: true });
    if (isApproved) {
      await app.sandbox.act('approve', { id });
      // Once the last request is the one for the user, the app has learnt of the approval and
      // waits for the reply that is held back.
      await waitFor(async () => expect((await app.sandbox.requests()).at(-1)?.path).toBe('/auth0/userinfo'));
    }
    // Kept from before the spy, which would otherwise call itself without end.
    const { now } = Date;
    clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 20 * 60_000);
    // In this variant the approval comes after the clock has jumped 20 minutes ahead, so it is
    // late already when the app hears of it.
    if (!isApproved) await app.sandbox.act('approve', { id });
    await app.sandbox.letGo();
    await waitFor(() => expect(openScreens()).toMatch(/^APP\(APP_LANDING.*\) MODAL_CONNECTION_EXPIRED$/));
  });
});
