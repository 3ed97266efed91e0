/*
 * Lists the mandates from the store as a group of radio buttons, and passes the chosen one on to
 * the recap. The choice lives in this step alone until the button puts it into the route's params,
 * next to the record's sort key.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { HorizontalSeparator } from '@/business/tdae/components/HorizontalSeparator';
import { selectTdaeMandates } from '@/business/tdae/tdaeSelectors';
import type { TdaeMandate } from '@/business/tdae/tdaeTypes';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Identity } from '@/ui/pictures/Identity';
import { PaymentStep } from './PaymentStep';
import { TdaeMandateItem } from './TdaeMandateItem';

const GROUP = 'screens.services.urssaf.tdaeMandateRibSelection';

/**
 * Tests that the four texts are there, not that they are well formed: an IBAN of "FR76" passes, an
 * empty one doesn't. A mandate that lacks one can be selected, but the button stays disabled.
 */
const isComplete = ({ accountOwnerName, bankName, iban, rum }: TdaeMandate) =>
  !!accountOwnerName && !!bankName && !!iban && !!rum;

/** Which of the accounts that the agency knows pays. */
export function TdaeMandateRibSelectionScreen({
  navigation,
  route: {
    params: { sortKey },
  },
}: ScreenProps<'TDAE_DECLARATION_FUNNEL_RIB_SELECTION'>) {
  const { t } = useTranslation();
  const mandates = useSelector(selectTdaeMandates);
  // Holds the whole mandate, not its position, since the recap needs all of it. Undefined until
  // the first press, and again when the selected one is pressed once more.
  const [selected, setSelected] = useState<TdaeMandate>();

  return (
    <PaymentStep
      picture={Identity}
      title={t(`${GROUP}.title`)}
      buttons={
        <Buttons.Primary
          label={t(`${GROUP}.next`)}
          withoutSpacing
          noMargin
          disabled={!selected || !isComplete(selected)}
          onPress={() =>
            selected &&
            navigation.navigate('TDAE_DECLARATION_FUNNEL_PAYMENT_REQUESTED', { sortKey, mandate: selected })
          }
        />
      }
    >
      <Typography.Text text={t(`${GROUP}.mainContent`)} family="MUKTA_REGULAR" weight="H4" centered />
      <Typography.Text text={t(`${GROUP}.secondaryContent`)} family="MUKTA_BOLD" weight="H4" centered />
      <View role="radiogroup" style={{ marginTop: 16 }}>
        {mandates.map((mandate, index) => {
          // Compared by IBAN and not as objects, so the mark stays when the store replaces the
          // list by equal entries.
          const isSelected = mandate.iban === selected?.iban;
          // The index makes the key unique even if two mandates share a `rum`.
          return (
            <View key={`${index} ${mandate.rum}`}>
              {index > 0 && <HorizontalSeparator />}
              <TdaeMandateItem
                {...mandate}
                isSelected={isSelected}
                onPress={() => setSelected(isSelected ? undefined : mandate)}
              />
            </View>
          );
        })}
      </View>
    </PaymentStep>
  );
}
