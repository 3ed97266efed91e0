/*
 * Builds a fixed list of icons with labels and hands it to `InformationContainer`. It takes no
 * props; the one thing that varies comes from the corporate state in the store.
 */
import { useSelector } from 'react-redux';
import { selectCorporateIsEIEIRL } from '@/business/corporate/corporateSelectors';
import { useTranslation } from '@/core/texts/I18n';
import { InformationContainer } from '@/ui/block/InformationContainer';
import { Chart } from '@/ui/icons/Chart';
import { DownloadArrow } from '@/ui/icons/DownloadArrow';
import { MoneyCoins } from '@/ui/icons/MoneyCoins';
import { SendMail } from '@/ui/icons/SendMail';

/** What the product does with an account. Sole traders can also have their turnover declared. */
export function InternalAccountInformation() {
  const { t } = useTranslation();
  const isSoleTrader = useSelector(selectCorporateIsEIEIRL);
  // The order here is the order handed on for display. Three entries are fixed, and the spread
  // adds a fourth for sole traders or nothing at all, which leaves no empty slot in the array.
  const data = [
    { icon: MoneyCoins, label: t('screens.firstAccountScreen.informationList.income') },
    { icon: Chart, label: t('screens.firstAccountScreen.informationList.manage') },
    { icon: DownloadArrow, label: t('screens.firstAccountScreen.informationList.export') },
    ...(isSoleTrader
      ? [{ icon: SendMail, label: t('screens.firstAccountScreen.informationList.tdae') }]
      : []),
  ];
  return <InformationContainer data={data} style={{ marginVertical: 0 }} />;
}
