/*
 * Runs the hook on a page inside a stack navigator, because gaining and losing the focus starts
 * and cancels its delayed steps. `open` puts the options of a test in `given` and mounts the page;
 * each drawing of `Page` leaves the hook's latest result in `state`, which the tests read and
 * call. The timers are fake, so a delay passes only when `wait` moves the clock.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { CodeInput } from './CodeInput';
import { useCode, ValidationError } from './useCode';

type Options = Parameters<typeof useCode>[0];

const Stack = createStackNavigator();
const isValid = (code: string) => code !== '0000';
/**
 * The text tells which way a code failed: the page's own test gives "tooEasy", a rejected
 * `onSubmit` gives "notSent".
 */
const refuse: Options['onFail'] = (setError, error) =>
  setError(error instanceof ValidationError ? 'tooEasy' : 'notSent');

beforeEach(() => jest.useFakeTimers());

let given: Partial<Options>;
/**
 * Has to be read anew after every `act`: an older result still holds the code of its own drawing.
 */
let state: ReturnType<typeof useCode>;

function Page() {
  state = useCode({ limit: 4, isValid, onFail: refuse, ...given });
  const { codeRef, onChange, hasError } = state;
  return <CodeInput ref={codeRef} testID="code" length={4} onChange={onChange} hasError={hasError()} />;
}

function open(options: Partial<Options> = {}) {
  given = options;
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="CODE" component={Page} />
        <Stack.Screen name="OTHER">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const field = () => screen.getByTestId('code-input', { includeHiddenElements: true });
const type = (code: string) => fireEvent.changeText(field(), code);
/**
 * The async form also lets promises settle, so `wait(0)` is enough for a mocked `onSubmit` to
 * reach its follow-up.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('a refused code stays until the next digit, also when the boxes are pressed', async () => {
  const onSuccessNavigate = jest.fn();
  open({ onSuccessNavigate });
  type('0000');
  fireEvent.press(screen.getByTestId('code'));
  expect(state).toMatchObject({ codeValid: false, form: { code: '0000', error: 'tooEasy' } });
  // The fifth digit starts a new code in place of the refused one: of 00007 only the 7 stays.
  type('00007');
  expect(state).toMatchObject({ codeValid: undefined, form: { code: '7', error: undefined } });
  type('7301');
  // One millisecond short of the default delay of 500: the code already counts as valid, but
  // nobody has been led on yet.
  await wait(499);
  expect(onSuccessNavigate).not.toHaveBeenCalled();
  expect(state.codeValid).toBe(true);
  await wait(1);
  // The second argument is undefined because without `onSubmit` there is no result to hand over.
  expect(onSuccessNavigate.mock.calls).toEqual([['7301', undefined]]);
  expect(state).toMatchObject({ codeValid: undefined, form: { code: '' } });
  expect(field().props.value).toBe('');
});

test('a code is sent once, and again after a failure', async () => {
  const onSubmit = jest.fn().mockRejectedValueOnce(new Error()).mockResolvedValue('sent');
  const onSuccess = jest.fn();
  open({ onSubmit, onSuccess, autoSubmit: false });
  type('7301');
  const press = async () => {
    act(() => state.form.submit());
    // Comes before the promise of the first call has settled, so the hook ignores it. Each press
    // therefore adds one sending: 1 after the failure, 2 after the success.
    act(() => state.form.submit());
    await wait(0);
  };
  expect(onSubmit).not.toHaveBeenCalled();
  await press();
  expect(state.form).toMatchObject({ code: '7301', error: 'notSent' });
  expect(onSubmit).toHaveBeenCalledTimes(1);
  await press();
  expect(onSubmit).toHaveBeenCalledTimes(2);
  expect(onSuccess.mock.calls).toEqual([['7301', 'sent']]);
});

test('whoever leaves at once is not led on, and can submit again', async () => {
  const onSuccessNavigate = jest.fn();
  open({ onSuccessNavigate });
  type('7301');
  // Losing the focus clears the timer of the follow-up and ends the submission. The cast gets a
  // route of this test past the types of the ref.
  act(() => navigationRef.navigate('OTHER' as 'TABBAR'));
  await wait(1000);
  expect(onSuccessNavigate).not.toHaveBeenCalled();
  act(() => navigationRef.goBack());
  // The step that empties the field was cancelled, so 7301 still stands there: a digit goes and
  // comes back to complete the code again.
  type('730');
  type('7301');
  await wait(500);
  expect(onSuccessNavigate).toHaveBeenCalledTimes(1);
});

test('a keypad of the screen’s own', () => {
  open();
  // One `act` for each digit, since `addDigit` appends to the code of the latest drawing; in a
  // single `act` all would build on the same one.
  for (const digit of '00007') act(() => state.addDigit(digit));
  expect(state.form.code).toBe('7');
  act(() => state.eraseLastDigit());
  expect(state.form.code).toBe('');
});
