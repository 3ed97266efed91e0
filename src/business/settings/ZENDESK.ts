import { BRAND, type Brand } from '@/core/brand/brand';

const OWN_ARTICLES: Record<Brand, Record<'SEPA' | 'NON_DIFFUSIBLE' | 'NON_ELIGIBLE', string>> = {
  zelto: { SEPA: '1000000000101', NON_DIFFUSIBLE: '1000000000102', NON_ELIGIBLE: '1000000000103' },
  keldra: { SEPA: '1000000000201', NON_DIFFUSIBLE: '1000000000202', NON_ELIGIBLE: '1000000000203' },
  ombrel: { SEPA: '1000000000301', NON_DIFFUSIBLE: '1000000000302', NON_ELIGIBLE: '1000000000303' },
};

/**
 * What the edition's help centre holds, by number. These numbers only stand in: whoever releases an edition fills in
 * those of its help centre.
 */
export const ZENDESK = {
  HelpArticles: { CHEQUES: '1000000000001', DSP2: '1000000000002', ...OWN_ARTICLES[BRAND] },
  HelpSections: { TDAE_URSSAF: 1000000000003 },
} as const;
