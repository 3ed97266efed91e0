/*
 * Builds the settings for signing in and for approving operations as sections of rows. The sign-in
 * section is drawn for everyone and holds the password reset and a biometrics toggle. The security
 * section comes only with hasMainPhone, the same condition under which a missing device name is
 * fetched. Both toggles run on one hook, each with its own pair of read and write functions, while
 * the device name lives in the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { getDevices } from '@/business/sca/scaActions';
import { selectDeviceName } from '@/business/sca/scaSelectors';
import { useBiometricsSwitch } from '@/business/settings/hooks/useBiometricsSwitch';
import {
  getScaBiometricsBoolean,
  getSignInBiometricsBoolean,
} from '@/business/user/identity/biometricsFlags';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { logException } from '@/core/errors/logging';
import { useFeatureFlipping } from '@/core/features/useFeatureFlipping';
import { useLoad } from '@/core/sagas/useLoad';
import { UserStorage } from '@/core/storage/UserStorage';
import { useTranslation } from '@/core/texts/I18n';
import { hasBiometrics } from '@/platform/biometrics';
import { Fingerprint } from '@/ui/icons/Fingerprint';
import { LockPad } from '@/ui/icons/LockPad';
import { MobileDevice } from '@/ui/icons/MobileDevice';
import { SupportChat } from '@/ui/icons/SupportChat';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { type CardRow, ListCard } from '@/ui/list/ListCard';
import { ListGroupTitle } from '@/ui/list/ListGroupTitle';
import { ListItemToggle } from '@/ui/list/ListItemToggle';
import { WhitePage } from '@/ui/pages/WhitePage';

const TEXTS = 'screens.userSettings';
/**
 * Built once at module level, so the hook gets the same object at each render. The write function
 * is handed over as a value and isn't called with UserStorage as its receiver, so it must not rely
 * on that.
 */
const SIGN_IN = { read: getSignInBiometricsBoolean, write: UserStorage.setSignInBiometricsActivated };
/**
 * Read and write must belong to the same setting: a mixed pair would show a switch that doesn't
 * follow what it stores.
 */
const SCA = { read: getScaBiometricsBoolean, write: UserStorage.setScaBiometricsActivated };

/**
 * Keeps a title and its card together as one child of the page, so that the page's gap falls
 * between sections and not between a title and its rows.
 */
function Section({ title, rows }: { title: string; rows: CardRow[] }) {
  return (
    <View style={{ alignSelf: 'stretch' }}>
      <ListGroupTitle title={title} />
      <ListCard rows={rows} />
    </View>
  );
}

/** How the user signs in and approves operations. */
export function UserSettingsScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();
  const isEnrolled = useSelector(selectAuthenticatedUser)?.isEnrolled;
  const deviceName = useSelector(selectDeviceName);
  // The strict comparison turns a missing user into false: with canUseSca true and isEnrolled
  // undefined, neither the fetch nor the security section takes place.
  const hasMainPhone = useFeatureFlipping().canUseSca && isEnrolled === true;
  // The sign-in doesn't wait for its name, and may have missed it.
  useLoad(getDevices, {
    isNeeded: hasMainPhone && !deviceName,
    // A failed fetch costs no more than the description: the device row stays, with deviceName
    // still empty.
    onError: () => dispatch(setAlertMessage({ title: t('sca.errors.generic'), type: EnumTypeAlert.Error })),
  });
  // False until the phone has answered, so the sign-in toggle starts hidden and appears late
  // rather than vanishing after it was shown.
  const [hasFingerprint, setHasFingerprint] = useState(false);
  const signIn = useBiometricsSwitch(SIGN_IN);
  const approval = useBiometricsSwitch(SCA);
  // The empty list asks the phone once per mount; a change made while the page stays open isn't
  // noticed. If the question fails, the error is logged and the sign-in toggle stays hidden.
  useEffect(() => {
    hasBiometrics().then(setHasFingerprint).catch(logException);
  }, []);

  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      contentContainerStyle={{ gap: scaleUsingHeight(24), paddingVertical: scaleUsingHeight(16) }}
    >
      <Section
        title={t(`${TEXTS}.signIn.title`)}
        rows={[
          {
            id: 'password_reset',
            icon: LockPad,
            label: t(`${TEXTS}.signIn.password.label`),
            desc: t(`${TEXTS}.signIn.password.desc`),
            variant: EnumListItemVariant.default,
            onPress: () => navigate('MODAL_RESET_PASSWORD_EMAIL'),
          },
          {
            id: 'biometrics_toggle',
            component: ListItemToggle,
            icon: Fingerprint,
            withBackgroundIcon: true,
            label: t('screens.biometrics.title'),
            variant: EnumListItemVariant.alert,
            preventSwitchTouch: true,
            checked: signIn.isOn,
            hidden: !hasFingerprint,
            onPress: signIn.toggle,
          },
        ]}
      />
      {hasMainPhone && (
        <Section
          title={t(`${TEXTS}.security.title`)}
          rows={[
            {
              id: 'sca_information',
              icon: MobileDevice,
              label: t(`${TEXTS}.security.scaDevice.label`),
              desc: deviceName,
              variant: EnumListItemVariant.default,
              onPress: () => navigate('MODAL_SCA_DEVICE'),
            },
            {
              id: 'sca_change_password',
              icon: SupportChat,
              label: t(`${TEXTS}.security.scaCodeForgot.label`),
              desc: t(`${TEXTS}.security.scaCodeForgot.subLabel`),
              variant: EnumListItemVariant.default,
              onPress: () => navigate('MODAL_SCA_CODE_FORGOT'),
            },
            {
              id: 'sca_biometrics_toggle',
              component: ListItemToggle,
              icon: Fingerprint,
              label: t(`${TEXTS}.security.scaBiometricToggle.label`),
              desc: t(`${TEXTS}.security.scaBiometricToggle.subLabel`),
              variant: EnumListItemVariant.transparent,
              preventSwitchTouch: true,
              checked: approval.isOn,
              onPress: approval.toggle,
            },
          ]}
        />
      )}
    </WhitePage>
  );
}
