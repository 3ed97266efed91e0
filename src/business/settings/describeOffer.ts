import { EnumOfferServiceId, EnumOfferType } from '@/business/corporate/corporateConstants';
import { type TextKey, t } from '@/core/texts/I18n';

/** What an open row shows below, line by line. */
type Body = {
  lines: string[];
  /** Titles are bold in any case. */
  bold?: string[];
  /** Those with room below them. */
  spaced?: string[];
};

type Row = {
  id: string;
  /** The path of its texts in those of the offer. */
  texts: string;
  /** Of these services the offer has at least one; without them the row always counts. */
  services?: EnumOfferServiceId[];
  isExtendedOnly?: boolean;
  /** The texts are the same for all offers. */
  isCommon?: boolean;
  /** Without it the body is one text, if there is any. */
  body?: Body;
};

type Group = { title: string; isCommon?: boolean; rows: Row[] };

export type OfferLine = { key: string; text: string; isBold: boolean; isSpaced: boolean };
export type OfferRow = { id: string; label: string; desc: string; information: string | OfferLine[] };
export type OfferGroup = { title: string; rows: OfferRow[] };

const {
  BASIC_CARD,
  EXTENDED_CARD,
  CHECK,
  CARD_FRAUD,
  TRAVEL_ABROAD_HEALTH_GUARANTEES,
  TRAVEL_ABROAD_OTHER_GUARANTEES,
  PHONE_SUPPORT,
  EMAIL_SUPPORT,
  HOSPITALIZATION_GUARANTEE,
  MATERIAL_GUARANTEE,
  MANUFACTURE_WARRANTY,
  ADMINISTRATIVE_ASSISTANCE,
  BANKING_AGGREGATION,
  MANAGEMENT_PLATFORM,
  URSSAF,
} = EnumOfferServiceId;

/** A row named after its service. */
const insurance = (id: EnumOfferServiceId, texts: string, options: Partial<Row> = {}): Row => ({
  id,
  texts: `assurances.${texts}`,
  services: [id],
  ...options,
});
const tool = (id: string, service: EnumOfferServiceId): Row => ({
  id,
  texts: `tools.${id}`,
  services: [service],
  isCommon: true,
});

const TWO_PARTS = ['title1', 'desc1', 'title2', 'desc2'];

const GROUPS: Group[] = [
  {
    title: 'proAccount.title',
    rows: [
      { id: 'frIban', texts: 'proAccount.frenchIban' },
      { id: 'basicCard', texts: 'proAccount.visaCard', services: [BASIC_CARD, EXTENDED_CARD] },
      { id: CHECK, texts: 'proAccount.incomeCheque', services: [CHECK] },
    ],
  },
  {
    title: 'assurances.title',
    rows: [
      insurance(CARD_FRAUD, 'fraudGuarantee'),
      insurance(TRAVEL_ABROAD_HEALTH_GUARANTEES, 'travelGuarantee', { body: { lines: TWO_PARTS } }),
      insurance(TRAVEL_ABROAD_OTHER_GUARANTEES, 'transportGuarantee', {
        body: { lines: TWO_PARTS, spaced: ['desc1'] },
      }),
      insurance(PHONE_SUPPORT, 'phoneSupport'),
      insurance(EMAIL_SUPPORT, 'emailSupport'),
      insurance(HOSPITALIZATION_GUARANTEE, 'hospitalGuarantee', { isExtendedOnly: true }),
      insurance(MATERIAL_GUARANTEE, 'materialGuarantee', { isExtendedOnly: true }),
      insurance(MANUFACTURE_WARRANTY, 'constructorGuarantee', { isExtendedOnly: true }),
      insurance(ADMINISTRATIVE_ASSISTANCE, 'juridiqueAssistance', {
        isExtendedOnly: true,
        body: {
          lines: [...TWO_PARTS, 'title3', 'desc3', 'title4', 'title5'],
          bold: ['desc2'],
          spaced: ['desc1', 'desc2', 'desc3', 'title4'],
        },
      }),
    ],
  },
  {
    title: 'tools.title',
    isCommon: true,
    rows: [
      { id: BANKING_AGGREGATION, texts: 'tools.connectBanks', services: [BANKING_AGGREGATION] },
      tool('invoices', MANAGEMENT_PLATFORM),
      tool('documents', MANAGEMENT_PLATFORM),
      tool('accounting', MANAGEMENT_PLATFORM),
      tool('urssaf', URSSAF),
    ],
  },
];

/**
 * All that an offer includes, in words. What has no text for this offer is left out: that of another one would promise
 * a card or an account.
 */
export function describeOffer(offerType: EnumOfferType, services: EnumOfferServiceId[]): OfferGroup[] {
  // Both offers without a card are described alike.
  const ownTexts =
    offerType === EnumOfferType.MANAGEMENT_TOOLS ? EnumOfferType.STRICTLY_MANAGEMENT_TOOLS : offerType;
  const read = (path: string, isCommon = false) => {
    const group = `screens.kyc.card.selectOffer.information.${isCommon ? '' : `${ownTexts}.`}`;
    return t(`${group}${path}` as TextKey, { defaultValue: '' });
  };

  const isIncluded = ({ services: wanted, isExtendedOnly }: Row) =>
    (!wanted || wanted.some((id) => services.includes(id))) &&
    (!isExtendedOnly || offerType === EnumOfferType.EXTENDED);

  const describeRow = ({ id, texts, isCommon, body }: Row): OfferRow => ({
    id,
    label: read(`${texts}.title`, isCommon),
    desc: read(`${texts}.desc`, isCommon),
    information: body
      ? body.lines.map((key) => ({
          key,
          text: read(`${texts}.information.${key}`),
          isBold: key.startsWith('title') || !!body.bold?.includes(key),
          isSpaced: !!body.spaced?.includes(key),
        }))
      : read(`${texts}.information`, isCommon),
  });

  return GROUPS.map(({ title, isCommon, rows }) => ({
    title: read(title, isCommon),
    rows: rows
      .filter(isIncluded)
      .map(describeRow)
      .filter(({ label }) => label),
  })).filter(({ rows }) => rows.length > 0);
}
