/*
 * Fills the place of failed content with a picture, a heading, a text and a button that asks for
 * another try. The wording comes from the props, or from the common translations for what is left
 * out. The retry itself belongs to the caller, as the button only calls the handler it was given.
 */
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Text } from '@/design-system/components/typography/Text';
import { Refresh } from '@/ui/icons/Refresh';
import { BrokenCup } from '@/ui/pictures/BrokenCup';

type GenericErrorProps = {
  onRefreshPress: () => void;
  title?: string;
  body?: string;
  /** Label of the button. */
  cta?: string;
};

/** Stands in place of a list that could not be loaded. */
export function GenericError({ onRefreshPress, title, body, cta }: GenericErrorProps) {
  // The fallbacks below use ??, so they apply to undefined and null only: an empty title stays
  // empty instead of bringing back the common one.
  const { t } = useTranslation();
  return (
    <View style={{ alignItems: 'center', justifyContent: 'center' }}>
      <BrokenCup width={scaleUsingWidth(80)} height={scaleUsingWidth(80)} />
      <Text
        text={title ?? t('common.genericError.title')}
        role="heading"
        family="MUKTA_BOLD"
        weight="H3"
        centered
        style={{ marginVertical: scaleUsingHeight(8), lineHeight: scaleUsingWidth(30) }}
      />
      <Text
        text={body ?? t('common.genericError.body')}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
        style={{ marginBottom: scaleUsingHeight(16), lineHeight: scaleUsingWidth(22) }}
      />
      <Buttons.Ternary
        label={cta ?? t('common.genericError.cta')}
        icon={Refresh}
        iconSize={24}
        withoutSpacing
        onPress={onRefreshPress}
      />
    </View>
  );
}
