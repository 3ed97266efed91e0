// One line for each group of texts at the root.
export { default as common } from '@assets/texts/common.json';
export { default as customer } from '@assets/texts/customer.json';
export { default as document } from '@assets/texts/document.json';
export { default as errors } from '@assets/texts/errors.json';
export { default as headers } from '@assets/texts/headers.json';
export { default as layout } from '@assets/texts/layout.json';
export { default as mandates } from '@assets/texts/mandates.json';
export { default as menu } from '@assets/texts/menu.json';
export { default as notifications } from '@assets/texts/notifications.json';
export { default as offers } from '@assets/texts/offers.json';
export { default as onboardingAggregation } from '@assets/texts/onboardingAggregation.json';
export { default as onboardingCorporate } from '@assets/texts/onboardingCorporate.json';
export { default as onboardingSepa } from '@assets/texts/onboardingSepa.json';
export { default as phoneVerification } from '@assets/texts/phoneVerification.json';
export { default as sca } from '@assets/texts/sca.json';
export { default as subBank } from '@assets/texts/subBank.json';
export { default as success } from '@assets/texts/success.json';
export * as screens from './screenTexts';
