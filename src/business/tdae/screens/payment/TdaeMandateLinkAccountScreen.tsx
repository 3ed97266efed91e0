/*
 * Asks for an account to be linked, and goes on by itself as soon as there is exactly one with an
 * IBAN. The button opens the accounting tour above this step; an effect watches the accounts
 * meanwhile, and takes the one that appears to the transmission of its IBAN.
 */
import { useEffect, useRef } from 'react';
import type { ScreenProps } from '@/app/routes/records';
import { useAccountsWithIban } from '@/business/tdae/hooks/useAccountsWithIban';
import { TransferLook } from '@/business/tdae/pictures/TransferLook';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { PaymentStep } from './PaymentStep';

const GROUP = 'screens.services.urssaf.tdaeMandateLinkAccount';

/** Without an account there is nothing to take the charges from. */
export function TdaeMandateLinkAccountScreen({
  navigation,
  route: {
    params: { sortKey },
  },
}: ScreenProps<'TDAE_DECLARATION_FUNNEL_LINK_ACCOUNT'>) {
  const { t } = useTranslation();
  const accounts = useAccountsWithIban();
  // A ref, as it has to outlast renders without causing one.
  const hasGoneOn = useRef(false);

  // Once: the step stays beneath the next ones, and the accounts are loaded again and again.
  useEffect(() => {
    const [account, other] = accounts;
    // Taking two entries is enough to tell the cases apart: none, and the step waits; one, and it
    // goes on; two or more, and it stays, as it doesn't choose between them.
    if (!account || other || hasGoneOn.current) return;
    hasGoneOn.current = true;
    // Closes what has brought the account, too.
    navigation.navigate('TDAE_DECLARATION_FUNNEL_ADD_RIB', { sortKey, account });
  }, [accounts, navigation, sortKey]);

  return (
    <PaymentStep
      picture={TransferLook}
      title={t(`${GROUP}.title`)}
      buttons={
        <>
          <Buttons.Primary
            label={t(`${GROUP}.linkAccount`)}
            withoutSpacing
            noMargin
            onPress={() => navigation.navigate('MODAL_PRODUCT_TOUR_ACCOUNTING')}
          />
          <Buttons.Secondary label={t('common.cancel')} withoutSpacing onPress={() => navigation.goBack()} />
        </>
      }
    >
      <Typography.Text text={t(`${GROUP}.content`)} family="MUKTA_REGULAR" weight="H4" centered />
    </PaymentStep>
  );
}
