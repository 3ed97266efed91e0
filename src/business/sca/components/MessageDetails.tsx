/*
 * Shows an approval request as boxed facts chosen by its type. Text and amounts come from the
 * signed data; the time comes from the message itself. A beneficiary gets a list of facts, while
 * the other types get a single `ScaInfo`, and a type that isn't named here falls back to the
 * device name.
 */
import { CURRENCIES_SYMBOL } from '@/business/bank/transactions/transactionsConstants';
import { transformValueToNumber } from '@/business/invoice/transformValueToNumber';
import { ScaInfo } from '@/business/sca/components/ScaInfo';
import { ScaInfoList } from '@/business/sca/components/ScaInfoList';
import { isReadable } from '@/business/sca/isReadable';
import { MDMessageType } from '@/business/sca/scaConstants';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { dayjs } from '@/core/format/frenchDates';
import { useTranslation } from '@/core/texts/I18n';

/** What the user has to recognise before they answer. */
export function MessageDetails({ message }: { message: ScaMessage }) {
  const { t } = useTranslation();
  const time = dayjs(message.timestamp).format(t('sca.info.dateFormat'));
  // The signed data can be absent, so this return has to come before it is taken apart. The time
  // is all that is shown then.
  if (!isReadable(message)) return <ScaInfo title={time} />;

  const {
    beneficiaryName = '',
    merchantName = '',
    amount,
    currency = 'EUR',
    ...data
  } = message.signDataConverted;
  // No amount and no number come out as one that isn't shown.
  const price = transformValueToNumber(amount ?? '');
  switch (message.type) {
    case MDMessageType.ADD_BENEFECIARY:
      return (
        <ScaInfoList
          infoList={[
            { title: t('sca.info.beneficiary'), desc: beneficiaryName },
            { title: t('sca.info.iban'), desc: data.iban },
            { title: t('sca.info.bic'), desc: data.bic },
          ]}
        />
      );
    case MDMessageType.NEW_TRANSFER:
      return <ScaInfo title={beneficiaryName} desc={time} price={price} />;
    // A currency without a known symbol is shown by its code, and a missing one counts as EUR.
    case MDMessageType.ONLINE_PAYMENT:
      return (
        <ScaInfo
          title={merchantName}
          desc={time}
          price={price}
          currency={CURRENCIES_SYMBOL[currency] ?? currency}
        />
      );
    default:
      return <ScaInfo title={t('sca.info.deviceName')} desc={data.deviceName} />;
  }
}
