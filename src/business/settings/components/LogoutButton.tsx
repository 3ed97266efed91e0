/*
 * Draws an icon and a label in the danger colour as one touchable, which dispatches signOut when
 * pressed. It navigates nowhere itself: whatever follows the sign-out has to come from the
 * handling of that action.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { EnumSettingsTestIds } from '@/business/settings/EnumSettingsTestIds';
import { signOut } from '@/business/user/userActions';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import { Logout } from '@/ui/icons/Logout';

/** Signs out at once, without a question. */
export function LogoutButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // The testID is shared with automated tests, so it must stay on the element that takes the
  // press. The caller's style comes last and therefore wins over the defaults.
  return (
    <TouchableScale
      testID={EnumSettingsTestIds.LOGOUT_BTN}
      onPress={() => dispatch(signOut())}
      style={[
        { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 8, padding: 12 },
        style,
      ]}
    >
      <Logout size={24} color={THEME.danger.default} />
      <Typography.Text
        text={t('screens.signin.disconnect')}
        numberOfLines={1}
        family="MONTSERRAT_BOLD"
        weight="H5"
        color={THEME.danger.default}
      />
    </TouchableScale>
  );
}
