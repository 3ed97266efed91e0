/*
 * Shows a message with two ways on: search again or type the amounts. It only renders and reports
 * the choice through its callbacks, so what a retry or typing by hand leads to is up to the
 * parent.
 */
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { MagnifyingGlass } from '@/ui/pictures/MagnifyingGlass';

const GROUP = 'screens.services.urssaf.declaration.notCategorizedTransactionList.searchFailed';

/**
 * Both are required, so the customer has a way on even if the search keeps failing.
 */
type TdaeSearchFailedProps = { onRetry: () => void; onTypeByHand: () => void };

/** Nobody knows what the account received: the customer may look again, or knows it himself. */
export function TdaeSearchFailed({ onRetry, onTypeByHand }: TdaeSearchFailedProps) {
  const { t } = useTranslation();
  // flexGrow takes up the free height, which lets justifyContent centre the message, and still
  // allows the view to be taller than that when the texts need more room.
  return (
    <View style={{ flexGrow: 1, justifyContent: 'center', gap: 16, padding: scaleUsingWidth(24) }}>
      <View style={{ alignItems: 'center' }}>
        <MagnifyingGlass size={150} />
      </View>
      <Typography.Text
        text={t(`${GROUP}.title`)}
        role="heading"
        family="MUKTA_BOLD"
        weight="H3"
        centered
        style={{ lineHeight: scaleUsingWidth(30) }}
      />
      <Typography.Text text={t(`${GROUP}.text`)} family="MUKTA_REGULAR" weight="H4" centered />
      <View style={{ gap: 12, marginTop: scaleUsingHeight(16) }}>
        <Buttons.Primary label={t(`${GROUP}.retry`)} withoutSpacing noMargin onPress={onRetry} />
        <Buttons.Secondary label={t(`${GROUP}.typeByHand`)} withoutSpacing onPress={onTypeByHand} />
      </View>
    </View>
  );
}
