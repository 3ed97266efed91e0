/*
 * Draws an operation that waits for approval as a list item and passes the whole message on to the
 * validation modal when pressed. The message type picks the segment of the translation keys, and
 * describe turns the sign data into the bold subject. Where either is missing, the item falls back
 * to a general title or goes without a description, but can still be pressed.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { CURRENCIES_SYMBOL } from '@/business/bank/transactions/transactionsConstants';
import { MDMessageTextKey, MDMessageType } from '@/business/sca/scaConstants';
import type { ScaMessage, ScaSignData } from '@/business/sca/scaTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { ListItemButton } from '@/ui/list/ListItemButton';
import { Clock } from '@/ui/pictures/Clock';

/** What the user can recognise the operation by. */
function describe(type: MDMessageType, signData: ScaSignData): string | undefined {
  // For everything but an online payment, the name of the device is all there is to show, and it
  // may be missing.
  if (type !== MDMessageType.ONLINE_PAYMENT) return signData.deviceName;
  const { amount, currency = 'EUR', merchantName } = signData;
  // A currency without a symbol is shown by its code: amount 25 in "XYZ" gives "25XYZ". Without an
  // amount there is no price, so no currency stands alone.
  const price = amount && `${amount}${CURRENCIES_SYMBOL[currency] ?? currency}`;
  // Leaves out what is missing, so no dash is left over: "25XYZ - Shop", or just "Shop". With
  // neither, the result is empty and the item has no description.
  return [price, merchantName].filter(Boolean).join(' - ');
}

/** An operation that waits for approval on this phone. Of one that can't be read, only the next screen may say more. */
export function ScaRequestOperation({ message }: { message: ScaMessage }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const { type, signDataConverted } = message;
  // Stays undefined for a message without a type and for a type without a text key; the title then
  // uses "connectionRequest".
  const segment = type && MDMessageTextKey[type];
  // Needs the segment too, as the description builds its translation key from it.
  const subject = segment && signDataConverted && describe(type, signDataConverted);
  return (
    <ListItemButton
      label={t(`sca.inAppNotification.${segment ?? 'connectionRequest'}.title`)}
      desc={
        subject ? (
          <Typography.MixedText
            weight="H5"
            textArray={[
              {
                key: 'description',
                text: t(`sca.inAppNotification.${segment}.desc`),
                textFamily: 'MUKTA_REGULAR',
                color: THEME.info[400],
              },
              { key: 'subject', text: subject, textFamily: 'MUKTA_BOLD', color: THEME.info[600] },
            ]}
            style={{ marginTop: scaleUsingWidth(4), lineHeight: scaleUsingWidth(20) }}
          />
        ) : undefined
      }
      imageSrc={Clock}
      onPress={() => navigate('MODAL_SCA_ACTION_VALIDATION', { modirumMessage: message })}
    />
  );
}
