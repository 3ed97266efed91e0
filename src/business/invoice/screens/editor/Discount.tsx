/*
 * Edits the discount rate of the document in the editor and shows the totals that follow from it.
 * Text and switch live in local state that is filled from the store once, on mounting. From then
 * on data runs one way: the text is read into a rate, an effect dispatches that rate, and the
 * amounts shown come back out of the store.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { TotalRow } from '@/business/invoice/components/TotalRow';
import { computeDiscountAmount } from '@/business/invoice/computeTotals';
import { setDocumentEditorDiscount } from '@/business/invoice/documentSlice';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { toPercent } from '@/business/invoice/percent';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Price } from '@/design-system/components/typography/Price';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { List } from '@/ui/list/List';
import { readDiscountRate } from './readDiscountRate';

const TEXTS = 'screens.addEditDocument';

/** The discount on the whole document, and its totals. What was typed stays while the discount is switched off. */
export function Discount() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const items = useEditorField('items');
  const storedRate = useEditorField('discountRate');
  const totalWithoutVAT = useEditorField('totalWithoutVAT') ?? 0;
  const totalWithVAT = useEditorField('totalWithVAT') ?? 0;
  // A stored rate of 0 or none starts with the switch off and the field empty. Later changes of
  // the stored rate do not reach these states.
  const [hasDiscount, setHasDiscount] = useState(Boolean(storedRate));
  const [text, setText] = useState(storedRate ? String(toPercent(storedRate)) : '');
  const [isTouched, setIsTouched] = useState(false);

  // Undefined means that the text cannot be read as a rate.
  const typedRate = readDiscountRate(text);
  // Unreadable text counts as no discount: with the switch on and typedRate undefined, the result
  // is 0. The switch being off gives 0 as well, whatever the text says.
  const rate = (hasDiscount && typedRate) || 0;
  // Depends on the rate and not on the text, so typing that leaves the rate unchanged dispatches
  // nothing. It also runs on mounting, when it writes back the rate the text was filled with.
  useEffect(() => {
    dispatch(setDocumentEditorDiscount(rate));
  }, [dispatch, rate]);

  // Label and input share this status, and it becomes touched at the first blur.
  const status = { error: typedRate === undefined ? 'invalid' : undefined, touched: isTouched };
  return (
    <>
      <List.ItemToggle
        label={t(`${TEXTS}.discount.title`)}
        checked={hasDiscount}
        onPress={() => setHasDiscount(!hasDiscount)}
      />
      <View style={{ paddingHorizontal: scaleUsingWidth(20), paddingBottom: scaleUsingHeight(12) }}>
        {hasDiscount && (
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(16) }}>
            <View style={{ flex: 1 }}>
              <FieldWrapper>
                <FieldLabel {...status} value={text}>
                  {t(`${TEXTS}.discount.form.discountPercent`)}
                </FieldLabel>
                <FieldTextInput
                  {...status}
                  value={text}
                  onChangeText={setText}
                  onBlur={() => setIsTouched(true)}
                  keyboardType="numeric"
                  returnKeyType="next"
                  maxLength={5}
                  autoCapitalize="none"
                />
              </FieldWrapper>
            </View>
            <Price amount={computeDiscountAmount(items ?? [], storedRate)} noBackground />
          </View>
        )}
        <TotalRow label={t(`${TEXTS}.totalWithoutVAT`)} amount={totalWithoutVAT} theme="primary" />
        <TotalRow label={t(`${TEXTS}.totalWithVAT`)} amount={totalWithVAT} />
      </View>
    </>
  );
}
