/*
 * Lists a company's monthly subscription invoices and prints one of them on request. No invoice is
 * stored: the list is worked out from the start of the first subscription and today's date, and
 * the second call builds it again to find the number asked for.
 */
import { fileAddress, storeFile } from '../../files';
import { writePdf } from '../../pdf';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { currentOffer, findCompany } from '../corporate/companies';

/** One for each full month since the first subscription, newest first. */
function invoicesOf(corporateId: string) {
  const { record } = findCompany(corporateId);
  const started = record.subscriptions[0].startedAt;
  const month = new Date();
  // Without this, a step back from 31 March would land on 31 February, which overflows into March
  // again.
  month.setUTCDate(1);
  const invoices = [];
  while (true) {
    month.setUTCMonth(month.getUTCMonth() - 1);
    const [year, monthNumber] = month.toISOString().split('-');
    // The month of the start still counts: with a start on 2024-03-15, 2024-03 is listed and
    // 2024-02 ends the loop.
    if (`${year}-${monthNumber}` < started.slice(0, 'YYYY-MM'.length)) return invoices;
    // The slash and the space show an application that doesn't encode what it puts into an address.
    invoices.push({ corporateId, documentNumber: `ABO ${year}/${monthNumber}`, year, month: monthNumber });
  }
}

export function addSubscriptionInvoices(service: Service): void {
  service.get('/monthly/:corporateId/documents', {}, ({ params }) => ({
    data: invoicesOf(params.corporateId),
  }));

  service.get('/monthly/:corporateId/documents/:documentNumber/url', {}, async ({ params, request }) => {
    const { corporateId, documentNumber } = params;
    const invoice = invoicesOf(corporateId).find((each) => each.documentNumber === documentNumber);
    if (!invoice) refuse(404, 'invalid_resource_id', documentNumber);
    // Older invoices are printed with the current offer's price too.
    const { reference, monthlyPrice, VATRate } = currentOffer(findCompany(corporateId));
    const price = (monthlyPrice * (1 + VATRate)).toFixed(2).replace('.', ',');
    const pdf = await writePdf([
      `Facture d’abonnement ${documentNumber}`,
      `${reference}, ${invoice.month}/${invoice.year} : ${price} € TTC`,
    ]);
    return { fileUrl: fileAddress(request, storeFile(pdf)) };
  });
}
