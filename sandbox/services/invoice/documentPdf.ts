/*
 * Turns a document into lines of French text and has writePdf set them with the company's colour
 * and logo. The helpers return arrays of lines, so a part that is missing, such as the customer or
 * the terms, adds nothing, while the '' entries in printDocument are wanted blank lines. Amounts
 * stay in cents until they are printed.
 */
import { storedFile } from '../../files';
import { writePdf } from '../../pdf';
import { findCompany } from '../corporate/companies';
import type { InvoiceDocument } from './invoiceWorld';
import { settingsOf } from './settingsWorld';
import { addUp } from './totals';

const KINDS = { INVOICE: 'Facture', ESTIMATE: 'Devis' };

/**
 * Takes cents: 7499 prints as 74,99 €.
 */
const euros = (cents: number) =>
  (cents / 100).toLocaleString('fr-FR', { style: 'currency', currency: 'EUR' });
/**
 * Rates are fractions: 0.1 prints as 10 %.
 */
const percent = (rate: number) => `${(rate * 100).toLocaleString('fr-FR')} %`;
/**
 * Fixed to UTC, or the printed day would depend on the time zone of the machine. A missing date
 * prints as nothing.
 */
const day = (date?: string) => (date ? new Date(date).toLocaleDateString('fr-FR', { timeZone: 'UTC' }) : '');

function describeCompany(corporateId: string): string[] {
  const { information } = findCompany(corporateId).record;
  return information ? [`${information.name}, SIREN ${information.siren}`] : [];
}

function describeCustomer({ customer }: InvoiceDocument): string[] {
  if (!customer) return [];
  const { street, addressAdditional, zipCode, city, country } = customer.address ?? {};
  return [
    `Client : ${customer.name}`,
    [street, addressAdditional, `${zipCode ?? ''} ${city ?? ''}`.trim(), country].filter(Boolean).join(', '),
  ];
}

/** What the company's settings print on such a document, besides its header. */
function describeTerms({ type, corporateId }: InvoiceDocument): string[] {
  const settings = settingsOf(corporateId);
  const own =
    type === 'INVOICE'
      ? [settings.invoicePaymentTerms, settings.invoiceAdditionnalMention]
      : [settings.estimateAcceptationTerms, settings.estimateAdditionnalMention];
  // The exemption text is printed only for a company without VAT. Settings left empty are dropped
  // here, so they leave no blank lines.
  return [settings.hasVAT ? '' : settings.exonerationVAT, ...own, settings.footer].filter(Boolean);
}

export async function printDocument(document: InvoiceDocument): Promise<Buffer> {
  const { type, title, documentNumber = '(brouillon)', items, discountRate } = document;
  const { logo, mainColor, header } = settingsOf(document.corporateId);
  // The discount goes into these totals only. The item lines print their own totals, made without
  // it, so on a discounted document they need not add up to the total below them.
  const totals = addUp(items, discountRate);
  return writePdf(
    [
      `${KINDS[type]} ${documentNumber}`,
      ...(header ? [header] : []),
      ...describeCompany(document.corporateId),
      '',
      ...describeCustomer(document),
      `Date : ${day(document.validatedAt)}   Échéance : ${day(document.dueDate)}`,
      ...(title ? [`Objet : ${title}`] : []),
      '',
      ...items.flatMap(
        ({ name, description, quantity, unit, unitPriceWithoutVAT, VATRate, totalWithoutVAT }) => [
          `${name} : ${quantity.toLocaleString('fr-FR')} ${unit || 'x'} à ${euros(unitPriceWithoutVAT)} = ` +
            `${euros(totalWithoutVAT)} HT, TVA ${percent(VATRate)}`,
          ...(description ? [`    ${description}`] : []),
        ],
      ),
      '',
      ...(discountRate ? [`Remise : ${percent(discountRate)}`] : []),
      `Total HT : ${euros(totals.totalWithoutVAT)}`,
      `TVA : ${euros(totals.totalVAT)}`,
      `Total TTC : ${euros(totals.totalWithVAT)}`,
      '',
      ...describeTerms(document),
    ],
    { color: mainColor, logo: logo ? storedFile(logo) : undefined },
  );
}
