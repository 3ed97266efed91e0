/*
 * Edits the VAT part of the document settings through a react-hook-form control that the parent
 * owns. The toggle writes the vat value, and that value picks what stands under the divider: a
 * field for the rate, or the mention as read-only text. Saving is left to the owner of the form.
 */
import { type Control, useController, useWatch } from 'react-hook-form';
import { Keyboard, View } from 'react-native';
import { Divider } from '@/business/invoice/components/Divider';
import type { VatFormValues } from '@/business/invoice/hooks/useDocumentsVatForm';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { FormNumberField } from '@/ui/forms/FormNumberField';
import { List } from '@/ui/list/List';

const TEXTS = 'screens.documentsParametersVat';

/** Whether the company charges VAT, and its default rate or why it charges none. */
export function DocumentsParametersVatForm({ control }: { control: Control<VatFormValues> }) {
  const { t } = useTranslation();
  // Besides giving the toggle its value, this subscribes the component to vat, so a press swaps
  // the field below at once.
  const { field } = useController({ control, name: 'vat' });
  // Watched even while VAT is on, since a hook can't be called conditionally. No input here writes
  // the mention: the text shown is whatever the form holds.
  const mention = useWatch({ control, name: 'mention' });
  return (
    <View style={{ alignSelf: 'stretch' }}>
      <List.ItemToggle
        label={t(`${TEXTS}.toggle.label`)}
        desc={t(`${TEXTS}.toggle.desc`)}
        checked={field.value}
        onPress={() => field.onChange(!field.value)}
      />
      <Divider />
      <View style={{ padding: scaleUsingWidth(16) }}>
        {field.value ? (
          <FormNumberField
            control={control}
            name="rate"
            label={t(`${TEXTS}.form.rate.label`)}
            suffix="%"
            returnKeyType="done"
            onSubmitEditing={Keyboard.dismiss}
          />
        ) : (
          <FieldWrapper>
            <FieldLabel value={mention} editable={false}>
              {t(`${TEXTS}.form.mention.label`)}
            </FieldLabel>
            <FieldTextInput value={mention} editable={false} multiline onChangeText={() => {}} />
          </FieldWrapper>
        )}
      </View>
    </View>
  );
}
