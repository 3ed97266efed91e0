/*
 * Fetches the accounts and shows the internal one with its name, its owner and its IBAN, which can
 * be copied or downloaded. useLoad follows the request, while the account itself is read from the
 * store; Loaded brings the two together and hands the account to its child function. The button to
 * the next page sits inside that function, so it comes only with the account.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Image, View } from 'react-native';
import { useSelector } from 'react-redux';
import { exportAccountDetails, fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatIBAN } from '@/core/format/formatIBAN';
import { useDownloadFileSaga } from '@/core/sagas/useDownloadFileSaga';
import { useLoad } from '@/core/sagas/useLoad';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Definitions } from '@/design-system/components/definitions/Definitions';
import { Typography } from '@/design-system/components/typography/Typography';
import { Loaded } from '@/ui/containers/Loaded';
import { DownloadArrow } from '@/ui/icons/DownloadArrow';
import { PicturePage } from '@/ui/pages/PicturePage';
import { favicon } from '@/ui/pictures/favicon';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/**
 * Also sets the rounding of the picture, a fifth of its side: a side of 80 gives corners of 16.
 */
const SIZE = scaleUsingWidth(80);

/** The new account with its IBAN. */
export function KYCCardIbanScreen({ onFocus, goToNextPage }: StepPageProps) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  // Spread into Loaded before `data`, so the account from the store wins over any data that the
  // hook might bring along.
  const load = useLoad(fetchAccounts);
  const ownAccount = useSelector(selectInternalAccount);
  // Read apart from the account: without a company the owner's row stays, with an empty value.
  const company = useSelector(selectCorporate);
  // Keeps a loading state of its own, shown on the download button alone. The button to the next
  // page doesn't wait for it, so the user can go on while the file is on its way.
  const download = useDownloadFileSaga({ actionToDispatch: exportAccountDetails });

  // The titles are put in capitals by the rules of French, whatever the language of the device.
  return (
    <Loaded {...load} data={ownAccount}>
      {(account) => (
        <PicturePage
          picture={<Image source={favicon} style={{ width: SIZE, height: SIZE, borderRadius: SIZE / 5 }} />}
          title={t('screens.kyc.card.rib.title').toLocaleUpperCase('fr')}
          text={
            <View style={{ alignSelf: 'stretch' }}>
              <Typography.Text
                text={t('screens.kyc.iban.transfer.rib.subtitle').toLocaleUpperCase('fr')}
                family="MUKTA_REGULAR"
                weight="H5"
                color={THEME.info[400]}
                centered
              />
              <Definitions
                borderTopBottom={false}
                style={{ paddingHorizontal: 0 }}
                data={[
                  { label: t('common.bank'), value: account.name },
                  { label: t('common.owner'), value: company?.name ?? '' },
                  {
                    label: t('common.iban'),
                    value: formatIBAN(account.iban),
                    family: 'INCONSOLATA_REGULAR',
                    withCopyButton: true,
                  },
                ]}
              />
            </View>
          }
        >
          <Buttons.Secondary
            label={t('screens.kyc.card.rib.downloadRIB')}
            icon={DownloadArrow}
            withoutSpacing
            loading={download.isLoading}
            onPress={() => download.triggerDownload(undefined)}
          />
          <Buttons.Primary label={t('common.next')} withoutSpacing noMargin onPress={() => goToNextPage()} />
        </PicturePage>
      )}
    </Loaded>
  );
}
