/*
 * Draws one row: a bar in the colour of the status, the customer and title beside the price, and
 * below them the status with one date. It takes plain values and an id instead of a document, so
 * that memo can compare them shallowly; this works only if the caller passes the same onPress each
 * time. The pressed state is all that the row keeps itself.
 */
import { memo, useState } from 'react';
import { Pressable, View } from 'react-native';
import { DocumentPrice } from '@/business/invoice/components/DocumentPrice';
import type { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import { getDocumentColorFromStatus } from '@/business/invoice/getDocumentColorFromStatus';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

type ListItemInvoiceProps = {
  id: string;
  customerName: string;
  title?: string;
  status: EnumDocumentStatus;
  /** Euros, without tax. */
  amount: number;
  /** Both begin with DD/MM/YYYY. */
  createdDate: string;
  /**
   * Not read for a draft, so it may be an empty string there.
   */
  deadlineDate: string;
  /**
   * Decided by the caller: the row draws the dot whatever the status.
   */
  isLate: boolean;
  /**
   * Gets the id back, so that one function can serve all rows. Without it the row can't be
   * pressed.
   */
  onPress?: (id: string) => void;
  disabled?: boolean;
};

/**
 * Joins the bold name and the title on one line, with a dash only when both are there. A text that
 * is too long is cut at its end.
 */
function FormattedTitle({ customerName, title }: Pick<ListItemInvoiceProps, 'customerName' | 'title'>) {
  const { t } = useTranslation();
  // The placeholder stands in only when both are missing: an empty name with the title Cuisine
  // shows just Cuisine, while an empty name without a title shows Client à définir.
  const name = customerName || (title ? '' : t('customer.status.toDefine'));
  return (
    <Typography.Text
      numberOfLines={1}
      ellipsizeMode="tail"
      weight="H4"
      family="MUKTA_REGULAR"
      style={{ flex: 1 }}
      text={
        <>
          {name ? <Typography.Text text={name} family="MUKTA_BOLD" weight="H4" /> : null}
          {name && title ? ' - ' : null}
          {title}
        </>
      }
    />
  );
}

/** One quote or invoice in a list. Drawn anew only for other values: a list comes again each time that it is opened. */
export const ListItemInvoice = memo(function ListItemInvoice({
  id,
  customerName,
  title,
  status,
  amount,
  createdDate,
  deadlineDate,
  isLate,
  onPress,
  disabled = false,
}: ListItemInvoiceProps) {
  const { t } = useTranslation();
  const [isPressed, setIsPressed] = useState(false);
  // Gates the dimming as well as the press, so a row that becomes disabled while it is held goes
  // back to full opacity.
  const isActive = Boolean(onPress) && !disabled;
  // A draft shows when it was created, any other status its deadline. The slice drops the time:
  // 05/03/2026 09:00:00 becomes 05/03/2026.
  const date =
    status === 'DRAFT'
      ? t('document.date.create', { date: createdDate.slice(0, 10) })
      : t('document.date.deadline', { date: deadlineDate.slice(0, 10) });
  return (
    <Pressable
      role="button"
      disabled={!isActive}
      onPress={() => onPress?.(id)}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: scaleUsingWidth(12),
        minHeight: scaleUsingHeight(60),
        paddingHorizontal: scaleUsingWidth(16),
        paddingVertical: scaleUsingHeight(8),
        opacity: isActive && isPressed ? 0.5 : 1,
      }}
    >
      <View
        style={{
          width: scaleUsingWidth(3),
          height: scaleUsingWidth(24),
          borderRadius: 8,
          backgroundColor: getDocumentColorFromStatus(status),
        }}
      />
      <View style={{ flex: 1 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(8) }}>
          <FormattedTitle customerName={customerName} title={title} />
          <DocumentPrice price={amount} withTax={false} />
        </View>
        <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
          <Typography.Text
            text={t(`document.status.${status}`)}
            family="MUKTA_REGULAR"
            weight="H5"
            color={THEME.info[400]}
          />
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(6) }}>
            {isLate && (
              <View
                role="img"
                aria-label={t('screens.documentSummary.late')}
                style={{ width: 8, height: 8, borderRadius: 4, backgroundColor: THEME.danger.default }}
              />
            )}
            <Typography.Text text={date} family="MUKTA_REGULAR" weight="H5" color={THEME.info[400]} />
          </View>
        </View>
      </View>
    </Pressable>
  );
});
