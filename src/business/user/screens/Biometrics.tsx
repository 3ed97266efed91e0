/*
 * Shows a yes-or-no question about biometric sign-in, and both answers end in the same function,
 * which stores the choice and enters the application. A yes first goes through the phone's own
 * prompt, and only its success leads on. A no skips the prompt and is stored as false. While the
 * prompt runs, the first button shows that it is loading and the second is disabled, so the two
 * answers can't cross.
 */
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { PageTitle } from '@/business/user/components/PageTitle';
import { enterApplication } from '@/business/user/enterApplication';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useAsync } from '@/core/sagas/useAsync';
import { UserStorage } from '@/core/storage/UserStorage';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { askForBiometrics } from '@/platform/biometrics';
import { Fingerprint } from '@/ui/icons/Fingerprint';
import { WhitePage } from '@/ui/pages/WhitePage';

/** Asks once on each phone whether a finger or a face may sign in from now on, and lets the user in. */
export function Biometrics({ route }: ScreenProps<'APP_BIOMETRICS'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();

  // The write is started but not waited for, so slow or failing storage never keeps the user out.
  function finish(isWanted: boolean) {
    // If it can't be written, the question comes again at the next sign-in.
    UserStorage.setSignInBiometricsActivated(isWanted).catch(() => {});
    const { screenPostSignIn } = route.params;
    // The tab bar comes first and the requested screen, if there is one, after it: with a screen X
    // the list is TABBAR, X, and without one it is TABBAR alone.
    enterApplication(dispatch, ['TABBAR', ...(screenPostSignIn ? [screenPostSignIn] : [])]);
  }
  // Only onSuccess is handled, so without a success nothing is stored and the page stays, with
  // both answers still to be given.
  const [accept, { isLoading }] = useAsync(() => askForBiometrics(t('common.connect')), {
    onSuccess: () => finish(true),
  });

  return (
    <WhitePage
      outsideTabNavigation
      style={{
        justifyContent: 'center',
        gap: scaleUsingHeight(20),
        paddingHorizontal: scaleUsingWidth(24),
      }}
    >
      <Fingerprint size={54} color={THEME.primary.default} />
      <PageTitle text={t('screens.biometrics.title')} />
      <Typography.Text text={t('screens.biometrics.question')} family="MUKTA_REGULAR" weight="H4" centered />
      <Buttons.Primary
        label={t('common.yes')}
        withoutSpacing
        noMargin
        loading={isLoading}
        onPress={accept}
        style={{ alignSelf: 'stretch' }}
      />
      <Buttons.Secondary
        label={t('common.notForNow')}
        withoutSpacing
        disabled={isLoading}
        onPress={() => finish(false)}
        style={{ alignSelf: 'stretch' }}
      />
      <Typography.Text
        text={t('screens.biometrics.info')}
        family="MUKTA_LIGHT"
        weight="H5"
        color={THEME.info[500]}
        centered
      />
    </WhitePage>
  );
}
