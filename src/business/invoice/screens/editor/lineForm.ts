import type { DocumentItem, DocumentsSettings } from '@/business/invoice/documentTypes';
import { toCents } from '@/business/invoice/mapToApi';
import { fromPercent, toPercent } from '@/business/invoice/percent';
import { transformValueToNumber } from '@/business/invoice/transformValueToNumber';
import { convertCents } from '@/core/format/amountFormat';
import { object, string } from '@/ui/forms/schema';

/** One line of a document as it is typed. */
export type LineValues = Record<
  'name' | 'description' | 'quantity' | 'unitPriceWithoutVAT' | 'unit' | 'VATRate',
  string
>;
type VatSettings = Pick<DocumentsSettings, 'hasVAT' | 'VATRate'>;

const write = (value?: number) => (value ? String(value) : '');

export const readLine = (line: DocumentItem | undefined, settings: VatSettings): LineValues => ({
  name: line?.name ?? '',
  description: line?.description ?? '',
  quantity: write(line?.quantity),
  unitPriceWithoutVAT: write(line?.unitPriceWithoutVAT),
  unit: line?.unit ?? '',
  VATRate: settings.hasVAT ? String(toPercent(line ? line.VATRate || 0 : settings.VATRate)) : '',
});

const isNumber = (text = '') => text.trim() !== '' && !Number.isNaN(transformValueToNumber(text));

const RATE = string().test('number', (text) => !text || isNumber(text));

export const getLineSchema = (hasVAT: boolean) =>
  object({
    name: string().required(),
    quantity: string()
      .required()
      .test('number', (text) => isNumber(text) && transformValueToNumber(text) >= 0),
    unitPriceWithoutVAT: string().required().test('number', isNumber),
    VATRate: hasVAT ? RATE.required() : RATE,
  });

type Amounts = Pick<LineValues, 'quantity' | 'unitPriceWithoutVAT' | 'VATRate'>;

/** In whole cents, as it will be sent: 1,000 copies at 0,005 € must not show half of what is invoiced. */
const readPrice = (text: string) => convertCents(toCents(transformValueToNumber(text)));

export const getTotalWithoutVAT = ({ quantity, unitPriceWithoutVAT }: Amounts): number =>
  quantity && unitPriceWithoutVAT
    ? transformValueToNumber(quantity) * readPrice(unitPriceWithoutVAT) || 0
    : 0;

/** With VAT; nothing as long as one of the three texts is missing, or isn't a number. */
export function getTotalVAT(amounts: Amounts): number | undefined {
  const { quantity, unitPriceWithoutVAT, VATRate } = amounts;
  if (!quantity || !unitPriceWithoutVAT || !VATRate) return undefined;
  return getTotalWithoutVAT(amounts) * (1 + transformValueToNumber(VATRate) / 100) || undefined;
}

export function buildLine(values: LineValues, id: string): DocumentItem {
  const totalWithoutVAT = getTotalWithoutVAT(values);
  const totalWithVAT = values.VATRate ? (getTotalVAT(values) ?? 0) : totalWithoutVAT;
  return {
    id,
    name: values.name,
    description: values.description,
    unit: values.unit,
    quantity: transformValueToNumber(values.quantity),
    unitPriceWithoutVAT: readPrice(values.unitPriceWithoutVAT),
    VATRate: fromPercent(transformValueToNumber(values.VATRate)),
    totalWithoutVAT,
    totalWithVAT,
    totalVAT: totalWithVAT - totalWithoutVAT,
  };
}
