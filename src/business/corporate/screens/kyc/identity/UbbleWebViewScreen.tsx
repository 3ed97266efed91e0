/*
 * Leads from an introduction through a verification session to its result, with `phase` keeping
 * the order. A press starts a session only from the introduction, and a return to the screen
 * brings the introduction back only from the verification. When the session ends,
 * `checkIdentityValid` runs, and its answer opens the summary. If that check fails, an error with
 * a retry takes the place of the page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { checkIdentityValid } from '@/business/corporate/corporateActions';
import { enumCorporateStatusesValues } from '@/business/corporate/corporateConstants';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { useUbbleSession } from '@/business/corporate/hooks/useUbbleSession';
import { useFirebaseLogEvent } from '@/core/analytics/useFirebaseLogEvent';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ConditionalDisplay } from '@/design-system/components/loaders/ConditionalDisplay';
import { Typography } from '@/design-system/components/typography/Typography';
import { GenericError } from '@/ui/block/GenericError';
import { LockPad } from '@/ui/icons/LockPad';
import { PicturePage } from '@/ui/pages/PicturePage';
import { Identity } from '@/ui/pictures/Identity';

const TEXTS = 'screens.kyc.identity.ubbleWebview';

/** Leads to the page that checks the user's identity, and afterwards asks the back end what it has found. */
export function UbbleWebViewScreen() {
  const { t } = useTranslation();
  const { logFirebaseEvent } = useFirebaseLogEvent();
  // Goes to "verification" on a press and to "result" when the session ends. It falls back to
  // "introduction" when no session starts or the screen gets the focus back before the end was
  // told.
  const [phase, setPhase] = useState<'introduction' | 'verification' | 'result'>('introduction');
  const [start] = useUbbleSession();
  const [check, { error }] = useAsync<[], Corporate>(checkIdentityValid, {
    // The summary is opened in every case, and the support page after it when the match with the
    // legal representative was refused. The event is logged either way: it says that the check has
    // answered, not that the identity was accepted.
    onSuccess: ({ statuses }) => {
      navigationRef.navigate('KYC_SUMMARY');
      if (statuses?.kycMatchLegalRepresentative === enumCorporateStatusesValues.REFUSED) {
        navigationRef.navigate('MODAL_KYC_CONTACT_SUPPORT');
      }
      logFirebaseEvent('id_verification_completed');
    },
  });

  // The updater reads the current phase, so the callback needs no dependencies and stays the same.
  // That matters: useFocusEffect runs again when its callback changes, and one that depended on
  // `phase` would undo "verification" as soon as it was set.
  const showIntroduction = useCallback(
    () => setPhase((now) => (now === 'verification' ? 'introduction' : now)),
    [],
  );
  // The page was closed: by the user, unless the end of the verification has told so before.
  useFocusEffect(showIntroduction);

  async function askForPermission() {
    // The button fades out, and can still be pressed meanwhile.
    if (phase !== 'introduction') return;
    // Set before waiting for the session, so that the introduction starts to hide and further
    // presses are turned away while the session is being prepared.
    setPhase('verification');
    const session = await start({
      onSessionEnd: () => {
        // From here on a return of the focus no longer brings the introduction back, which would
        // otherwise invite a second verification while the check is running.
        setPhase('result');
        check();
      },
    });
    // No session was started, so the user may try again. If the phase is already "result", this
    // call leaves it alone.
    if (!session) showIntroduction();
  }

  // The retry repeats only the check, not the verification: the phase is still "result", and a
  // success goes on through the same `onSuccess`.
  if (error) {
    return (
      <View style={{ flex: 1, justifyContent: 'center', padding: scaleUsingWidth(16) }}>
        <GenericError onRefreshPress={check} />
      </View>
    );
  }
  return (
    <ConditionalDisplay display={phase === 'introduction'}>
      <PicturePage picture={<Identity />} title={t(`${TEXTS}.title`)} text={t(`${TEXTS}.info`)}>
        <Buttons.Primary label={t('common.next')} withoutSpacing noMargin onPress={askForPermission} />
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(8) }}>
          <LockPad size={20} color={THEME.info[500]} />
          <Typography.Text
            text={t(`${TEXTS}.security.part1`)}
            family="MUKTA_REGULAR"
            weight="H6"
            color={THEME.info[500]}
            style={{ flex: 1 }}
          />
        </View>
      </PicturePage>
    </ConditionalDisplay>
  );
}
