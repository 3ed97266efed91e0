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

/** The rate of a new line. One that the settings lack is for the user to type: 0 would be invoiced without VAT. */
export const writeUsualRate = ({ hasVAT, VATRate }: VatSettings) =>
  hasVAT && VATRate != null ? String(toPercent(VATRate)) : '';

export const readLine = (line: DocumentItem | undefined, settings: VatSettings): LineValues => ({
  name: line?.name ?? '',
  description: line?.description ?? '',
  quantity: write(line?.quantity),
  unitPriceWithoutVAT: write(line?.unitPriceWithoutVAT),
  unit: line?.unit ?? '',
  VATRate: writeUsualRate(line ? { ...settings, VATRate: line.VATRate || 0 } : settings),
});

/** The price's keyboard has a space bar on iPhones, for thousands. */
const dropSpaces = (text = '') => text.replace(/\s/g, '');

const isNumber = (text = '') => text.trim() !== '' && !Number.isNaN(transformValueToNumber(text));

const RATE = string().test('number', (text) => !text || isNumber(text));

export const getLineSchema = (hasVAT: boolean) =>
  object({
    name: string().required(),
    quantity: string()
      .required()
      .test('number', (text) => isNumber(text) && transformValueToNumber(text) >= 0),
    unitPriceWithoutVAT: string()
      .required()
      .test('number', (text) => isNumber(dropSpaces(text))),
    VATRate: hasVAT ? RATE.required() : RATE,
  });

type Amounts = Pick<LineValues, 'quantity' | 'unitPriceWithoutVAT' | 'VATRate'>;

const readRate = (text: string) => fromPercent(transformValueToNumber(text));

/** Cents. They are whole, as they will be sent: 1,000 copies at 0,005 € must not show half of what is invoiced. */
const readPrice = (text: string) => toCents(transformValueToNumber(dropSpaces(text)));

/** Cents, not rounded yet. */
const multiply = ({ quantity, unitPriceWithoutVAT }: Amounts) =>
  quantity && unitPriceWithoutVAT ? transformValueToNumber(quantity) * readPrice(unitPriceWithoutVAT) : 0;

/** As the server does it, which adds up whole cents: otherwise the total here would differ from the invoice's. */
const roundLine = (cents: number) => convertCents(Math.round(cents)) || 0;

export const getTotalWithoutVAT = (amounts: Amounts): number => roundLine(multiply(amounts));

/** With VAT; nothing as long as one of the three texts is missing, or isn't a number. */
export function getTotalVAT(amounts: Amounts): number | undefined {
  if (!amounts.VATRate) return undefined;
  return roundLine(multiply(amounts) * (1 + readRate(amounts.VATRate))) || undefined;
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
    unitPriceWithoutVAT: convertCents(readPrice(values.unitPriceWithoutVAT)),
    VATRate: readRate(values.VATRate),
    totalWithoutVAT,
    totalWithVAT,
    totalVAT: totalWithVAT - totalWithoutVAT,
  };
}
