/*
 * Draws a form question with two radio buttons, yes and no, and binds them to one field of a
 * react-hook-form form. A press hands a boolean to the form, and the value that comes back from
 * the form decides which button is filled, so the component holds no state of its own.
 */
import type { ReactElement } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Form } from '@/ui/forms/Form';

type YesOrNoProps<Values extends FieldValues> = {
  control: Control<Values>;
  name: FieldPath<Values>;
  label: string;
  /** Stands beside the question. */
  help?: ReactElement;
};

/** A question of a form that has no answer at first. */
export function YesOrNo<Values extends FieldValues>({ control, name, label, help }: YesOrNoProps<Values>) {
  const { t } = useTranslation();
  // The buttons compare this value strictly with true and false, so undefined or null fills
  // neither, and an unanswered question stays distinct from a "no".
  const { field } = useController({ control, name });
  return (
    <View role="radiogroup" aria-label={label} style={{ gap: scaleUsingHeight(8) }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(8) }}>
        <Typography.Text text={label} family="MUKTA_BOLD" weight="H4" style={{ flexShrink: 1 }} />
        {help}
      </View>
      {[true, false].map((answer) => (
        <Form.RadioButtonWithLabel
          key={String(answer)}
          label={t(answer ? 'common.yes' : 'common.no')}
          isFilled={field.value === answer}
          onPress={() => field.onChange(answer)}
        />
      ))}
    </View>
  );
}
