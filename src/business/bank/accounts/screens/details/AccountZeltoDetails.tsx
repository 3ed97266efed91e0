/*
 * Shows the internal account in one of two forms, chosen by the company's global status. An open
 * account gets its bank, owner and IBAN, with a button that downloads the details. Otherwise a
 * single button leads to the steps that finish the opening. The name stands above both forms, with
 * the bank's common name in place of an empty one.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { exportAccountDetails } from '@/business/bank/accounts/accountsActions';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import { EnumGlobalStatus } from '@/business/corporate/corporateConstants';
import { selectCorporate, selectGlobalStatus } from '@/business/corporate/corporateSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { formatIBAN } from '@/core/format/formatIBAN';
import { useDownloadFileSaga } from '@/core/sagas/useDownloadFileSaga';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Definitions } from '@/design-system/components/definitions/Definitions';
import { DownloadArrow } from '@/ui/icons/DownloadArrow';
import { AccountName } from './AccountName';
import { DetailsContent } from './DetailsContent';

/** The customer's own account. Its bank details show once its opening is far enough. */
export function AccountZeltoDetails({ account }: { account: BankAccount }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // May be absent, in which case the owner is shown as an empty text.
  const company = useSelector(selectCorporate);
  const status = useSelector(selectGlobalStatus);
  // A partial validation is enough. Any other status, also a refusal or none yet, hides the IBAN
  // and offers to finish the opening.
  const isOpen = status === EnumGlobalStatus.validated || status === EnumGlobalStatus.partial;
  // The hook dispatches the export itself, and its loading state drives the button. The action
  // takes no input here, so the button passes undefined instead of letting the press event
  // through.
  const { isLoading, triggerDownload } = useDownloadFileSaga({ actionToDispatch: exportAccountDetails });

  return (
    <DetailsContent badge={<AccountBadge size={scaleUsingWidth(80)} />}>
      <AccountName name={account.name || t('common.bankName')} />
      {isOpen ? (
        <>
          <Definitions
            data={[
              { label: t('common.bank'), value: t('common.bankOrganization') },
              { label: t('common.owner'), value: company?.name ?? '' },
              {
                label: t('common.iban'),
                value: formatIBAN(account.iban),
                family: 'INCONSOLATA_REGULAR',
                withCopyButton: true,
              },
            ]}
          />
          <Buttons.Secondary
            label={t('screens.accountDetails.downloadRib')}
            icon={DownloadArrow}
            withoutSpacing
            loading={isLoading}
            onPress={() => triggerDownload(undefined)}
          />
        </>
      ) : (
        <Buttons.Primary
          label={t('common.finalizeAccountCreation')}
          withoutSpacing
          onPress={() => navigate('MODAL_KYC')}
        />
      )}
    </DetailsContent>
  );
}
