import { patchSettings } from '@/business/invoice/documentActions';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { fromPercent, toPercent } from '@/business/invoice/percent';
import { t } from '@/core/texts/I18n';
import { boolean, number, object } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';

export type VatFormValues = {
  vat: boolean;
  /** In percent; null while the field is empty. */
  rate: number | null;
  /** Why the company charges no VAT; not changed here. */
  mention: string;
};

const SCHEMA = object({
  vat: boolean(),
  rate: number()
    .nullable()
    .typeError(t('errors.front.vat_rate'))
    .when('vat', ([vat], rate) => (vat ? rate.required() : rate)),
});

/** Without VAT its rate is forgotten; with it the mention stays as it is stored. */
const toSettings = ({ vat, rate, mention }: VatFormValues): Partial<DocumentsSettings> =>
  vat
    ? { hasVAT: true, VATRate: fromPercent(rate ?? 0) }
    : { hasVAT: false, VATRate: 0, exonerationVAT: mention };

type VatFormOptions = {
  initialValues: Pick<DocumentsSettings, 'hasVAT' | 'VATRate' | 'exonerationVAT'>;
  /** Runs once the settings are stored. After a failure the form stays as it is. */
  onSuccess: () => void;
};

/** The form that tells whether the company charges VAT, for `DocumentsParametersVatForm`. */
export function useDocumentsVatForm({ initialValues, onSuccess }: VatFormOptions) {
  const { hasVAT, VATRate, exonerationVAT } = initialValues;
  const defaultValues: VatFormValues = {
    vat: hasVAT,
    rate: VATRate == null ? null : toPercent(VATRate, 2),
    mention: exonerationVAT,
  };
  return useSavingForm({
    mode: 'all',
    schema: SCHEMA,
    defaultValues,
    save: (values) => patchSettings(toSettings(values)),
    onSuccess,
  });
}
