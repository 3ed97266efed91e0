/*
 * Shows a checkbox in a message block, with a label whose middle part is a link to the terms. It
 * holds no state: the tick and its changes belong to the parent.
 */
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { Message } from '@/ui/block/Message';
import { CheckboxWithLabel } from '@/ui/forms/CheckboxWithLabel';

type TermsCheckboxProps = {
  /**
   * A prefix, not a full key: `.part1`, `.part2` and `.part3` are added to it, so a new value
   * needs all three translations.
   */
  texts: 'cheque.termsOfUse.conditions' | 'cheque.termsOfUse.lemonwayCondition';
  value: boolean;
  onChange: (value: boolean) => void;
  /**
   * Called by a press on the middle part of the label, apart from `onChange`.
   */
  openTerms: () => void;
};

export function TermsCheckbox({ texts, value, onChange, openTerms }: TermsCheckboxProps) {
  const { t } = useTranslation();
  return (
    <Message
      style={{ alignSelf: 'stretch' }}
      content={
        <CheckboxWithLabel
          value={value}
          onChange={onChange}
          style={{ paddingBottom: 0 }}
          label={() => (
            <MixedText
              textArray={[
                { key: 'start', text: t(`${texts}.part1`) },
                {
                  key: 'link',
                  text: t(`${texts}.part2`),
                  color: THEME.primary.default,
                  onPress: openTerms,
                },
                { key: 'end', text: t(`${texts}.part3`) },
              ]}
              textFamily="MUKTA_REGULAR"
              weight="H5"
            />
          )}
        />
      }
    />
  );
}
