/*
 * Shows either a confirmation or the list of norms that the password does not meet yet.
 * getErrorNormsPassword is asked at each render, so the result follows from the props and nothing
 * is kept here. displayError changes only the colour of the list, never its content.
 */
import { View } from 'react-native';
import { EnumSignupPasswordTestIds } from '@/business/user/signupTestIds';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Ok } from '@/ui/icons/Ok';
import { getErrorNormsPassword } from './passwordNorms';

type VerifyNormPasswordProps = {
  password: string;
  /** Shows what is missing as an error. */
  displayError: boolean;
};

const FONT = { family: 'MUKTA_REGULAR', weight: 'H5' } as const;

/** Tells while a password is typed what it still lacks. */
export function VerifyNormPassword({ password, displayError }: VerifyNormPasswordProps) {
  const { t } = useTranslation();
  // For abcdefg this gives number, upperCase and specialCharacter, in the order of EnumNorms.
  const missing = getErrorNormsPassword(password);

  if (missing.length === 0) {
    const { default: color } = THEME.success;
    return (
      <View
        testID={EnumSignupPasswordTestIds.passwordValidMsg}
        style={{ flexDirection: 'row', alignItems: 'center' }}
      >
        <Ok size={18} color={color} />
        <Typography.Text
          {...FONT}
          text={` ${t('screens.signup.password.normPassword.success')}`}
          color={color}
          style={{ flexShrink: 1 }}
        />
      </View>
    );
  }

  // Lines break between the norms only.
  const norms = missing
    .map((norm) => t(`screens.signup.password.normPassword.${norm}`).replace(/ /g, '\u00A0'))
    .join(' | ');
  // The spaces within a norm are non-breaking by now; those around the bars and before the first
  // norm are ordinary ones, where a line may end.
  return (
    <Typography.MixedText
      weight={FONT.weight}
      textFamily={FONT.family}
      textArray={[
        { key: 'desc', text: t('screens.signup.password.normPassword.desc'), color: THEME.info[500] },
        { key: 'norms', text: ` ${norms}`, color: displayError ? THEME.danger.default : THEME.info[800] },
      ]}
    />
  );
}
