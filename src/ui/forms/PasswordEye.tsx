/*
 * Draws the button that toggles a password's visibility. It holds no state: the parent owns
 * `isHidden` and changes it in `onPress`.
 */
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ClosedEye } from '@/ui/icons/ClosedEye';
import { Eye } from '@/ui/icons/Eye';

type PasswordEyeProps = { isHidden: boolean; color: string; onPress: () => void };

/** Shows and hides the password of its field. */
export function PasswordEye({ isHidden, color, onPress }: PasswordEyeProps) {
  const { t } = useTranslation();
  // Icon and label tell what a press will do, so a hidden password gets the open eye.
  const Icon = isHidden ? Eye : ClosedEye;
  return (
    <Buttons.Icon
      icon={<Icon size={22} color={color} />}
      label={t(isHidden ? 'common.showPassword' : 'common.hidePassword')}
      onPress={onPress}
      style={{ padding: 10 }}
    />
  );
}
