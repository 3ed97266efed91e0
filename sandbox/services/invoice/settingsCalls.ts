/*
 * Registers the calls that read and change a company's document settings, store or clear its logo,
 * and print a sample PDF. They work directly on the object that settingsOf hands out, so a later
 * read sees a change without any separate save. The logo is held as the name of a stored file and
 * becomes an address only while an answer is built.
 */
import type { FastifyRequest } from 'fastify';
import { boolean, file, number, optional, text, wholeNumber } from '../../checks';
import { fileAddress, storeFile } from '../../files';
import { writePdf } from '../../pdf';
import type { Service } from '../../service';
import { type DocumentSettings, settingsOf } from './settingsWorld';

/**
 * The logo has no entry here: it is set and cleared by calls of its own.
 */
const CHANGES = {
  header: optional(text),
  footer: optional(text),
  mainColor: optional(text),
  hasVAT: optional(boolean),
  exonerationVAT: optional(text),
  VATRate: optional(number),
  invoicePaymentDays: optional(wholeNumber),
  invoicePaymentTerms: optional(text),
  invoiceAdditionnalMention: optional(text),
  estimateAcceptationDays: optional(wholeNumber),
  estimateAcceptationTerms: optional(text),
  estimateAdditionnalMention: optional(text),
};

const describe = (request: FastifyRequest, settings: DocumentSettings) => ({
  ...settings,
  logo: settings.logo && fileAddress(request, settings.logo),
});

export function addInvoiceSettings(service: Service): void {
  service.get('/settings', {}, ({ user, request }) => describe(request, settingsOf(user.corporateId!)));

  // Object.assign returns its target, so the answer describes the stored settings after the
  // change.
  service.patch('/settings', { body: CHANGES }, ({ body, user, request }) =>
    describe(request, Object.assign(settingsOf(user.corporateId!), body)),
  );

  service.post('/settings/logo', { body: { logo: file } }, ({ body, user, request }) => {
    const settings = settingsOf(user.corporateId!);
    settings.logo = storeFile(body.logo.bytes);
    return { logo: describe(request, settings).logo };
  });

  service.delete('/settings/logo', {}, ({ user }) => {
    settingsOf(user.corporateId!).logo = '';
    return { logo: '' };
  });

  service.post(
    '/corporate/:corporateId/documents/settings/preview/pdf',
    { body: { logo: optional(file), mainColor: text } },
    async ({ params, body, request }) => {
      // Header and footer come from the stored settings, colour and logo from the body, so a look
      // can be tried without being saved.
      const { header, footer } = settingsOf(params.corporateId);
      const sample = await writePdf(
        [
          'Facture d’exemple',
          header,
          '',
          'Prestation : 1 x à 100,00 € HT',
          'Total HT : 100,00 €',
          '',
          footer,
        ],
        { color: body.mainColor, logo: body.logo?.bytes },
      );
      return { file: { url: fileAddress(request, storeFile(sample)) } };
    },
  );
}
