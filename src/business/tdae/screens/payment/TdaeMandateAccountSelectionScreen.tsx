/*
 * Lets the customer choose one account from those with an IBAN, then hands it to the next funnel
 * screen together with the period's sortKey. The selection lives in local state, and the button
 * stays disabled while it is empty.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { isInternal } from '@/business/bank/accounts/accountsSelectors';
import { useAccountsWithIban } from '@/business/tdae/hooks/useAccountsWithIban';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Identity } from '@/ui/pictures/Identity';
import { PaymentStep } from './PaymentStep';
import { TdaeAccountItem } from './TdaeAccountItem';

const GROUP = 'screens.services.urssaf.tdaeMandateAccountSelection';

/** Which account's IBAN the agency gets. */
export function TdaeMandateAccountSelectionScreen({
  navigation,
  route,
}: ScreenProps<'TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION'>) {
  const { t } = useTranslation();
  const accounts = useAccountsWithIban();
  // The initializer runs on the first render only, and preselects the first internal account known
  // by then. If there is none, the customer has to choose.
  const [selected, setSelected] = useState(() => accounts.find(isInternal));
  const { sortKey = '' } = route.params;

  return (
    <PaymentStep
      picture={Identity}
      title={t(`${GROUP}.title`)}
      buttons={
        <Buttons.Primary
          label={t('screens.services.urssaf.tdaeMandateRibSelection.next')}
          withoutSpacing
          noMargin
          disabled={!selected}
          onPress={() =>
            selected && navigation.navigate('TDAE_DECLARATION_FUNNEL_ADD_RIB', { sortKey, account: selected })
          }
        />
      }
    >
      <Typography.Text text={t(`${GROUP}.content`)} family="MUKTA_REGULAR" weight="H4" centered />
      <View role="radiogroup" style={{ gap: scaleUsingWidth(8) }}>
        {accounts.map((account) => {
          // Accounts are compared by IBAN and not by reference, so the selection holds even if the
          // list is rebuilt with new objects. Pressing the selected account clears it, which
          // disables the button again.
          const isSelected = account.iban === selected?.iban;
          return (
            <TdaeAccountItem
              key={account.id}
              account={account}
              isSelected={isSelected}
              onPress={() => setSelected(isSelected ? undefined : account)}
            />
          );
        })}
      </View>
    </PaymentStep>
  );
}
