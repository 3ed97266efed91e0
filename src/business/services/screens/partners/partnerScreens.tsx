/*
 * Declares one screen for each partner offer, and every one of them is a PartnerScreen that
 * differs only in its props. The id ties a screen to a service of the offer, while the other props
 * choose the texts, the picture width, the event and the route for details. The five insurances
 * share one partner, so they go through Insurance, which derives their texts from the id and adds
 * SimplisClosingText at the end of the details. A new partner normally needs no more than another
 * set of props here.
 */
import type { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { handleMansaYounitedBrokenLink } from '@/business/services/handleMansaYounitedBrokenLink';
import { useTranslation } from '@/core/texts/I18n';
import { PartnerScreen } from './PartnerScreen';
import { SimplisClosingText } from './SimplisClosingText';

export const ZettleScreen = () => (
  <PartnerScreen
    id="paymentTerminal"
    partner="Zettle"
    pictureSize={160}
    callToAction="screens.services.discover"
    amplitudeEvent="ZETTLE_INTEREST"
    detailsRoute="MODAL_SERVICES_OFFER_DETAILS"
  />
);

/**
 * This screen and the next name the same partner and pass no detailsRoute. Note that headline is a
 * short name, whereas callToAction is the whole path of a text.
 */
export const FinancingScreen = () => (
  <PartnerScreen
    id="financing"
    partner="Lumeno"
    pictureSize={145}
    headline="descriptionHeader"
    callToAction="screens.services.financing.callToAction"
    amplitudeEvent="FINANCING"
  />
);

export const OtherServicesOmbrelScreen = () => (
  <PartnerScreen
    id="otherServicesOMBREL"
    partner="Lumeno"
    pictureSize={160}
    headline="descriptionHeader"
    callToAction="screens.services.otherServicesOMBREL.callToAction"
    amplitudeEvent="OTHER_SERVICES_OMBREL"
  />
);

export const WebsiteCreationScreen = () => (
  <PartnerScreen
    id="websiteCreation"
    partner="Simplébo"
    pictureSize={136}
    headline="descriptionHeader"
    callToAction="screens.services.websiteCreation.callToAction"
    amplitudeEvent="WEBSITE_CREATION_INTEREST"
    pageTitle="heading"
    detailsRoute="MODAL_SERVICES_OFFER_DETAILS"
  />
);

export const DigitalVisibilityScreen = () => (
  <PartnerScreen
    id="digitalVisibility"
    partner="Partoo"
    pictureSize={136}
    headline="descriptionHeader"
    callToAction="screens.services.digitalVisibility.callToAction"
    amplitudeEvent="DIGITAL_VISIBILITY_INTEREST"
    pageTitle="heading"
    detailsRoute="MODAL_SERVICES_OFFER_DETAILS"
  />
);

export const FundaraScreen = () => (
  <PartnerScreen
    id="factoring"
    partner="Fundara"
    pictureSize={150}
    callToAction="screens.services.factoring.discover"
    amplitudeEvent="FUNDARA_INTEREST"
    detailsRoute="AFFACTURAGE_DETAILS"
  />
);

/**
 * Created once, outside the component, so that each render hands over the same object. The handler
 * returns false for a page that must not load in the webview.
 */
const MANSA_PAGE = { onShouldStartLoadWithRequest: handleMansaYounitedBrokenLink };

export const MansaScreen = () => (
  <PartnerScreen
    id="credit"
    partner="Mansa"
    pictureSize={160}
    callToAction="screens.services.credit.discover"
    amplitudeEvent="MANSA_INTEREST"
    webviewProps={MANSA_PAGE}
    detailsRoute="MANSA_DETAILS"
  />
);

/**
 * The one screen here that names a form, and the one without an amplitudeEvent.
 */
export const CcpmOfferScreen = () => (
  <PartnerScreen
    id="accounting"
    partner="Ça Compte Pour Moi"
    pictureSize={150}
    callToAction="screens.services.accounting.details.discover"
    form="CCPM_SIGNUP_FORM_MODAL"
    detailsRoute="MODAL_SERVICES_OFFER_DETAILS"
  />
);

/**
 * Extract drops a name that EnumOfferServiceId doesn't contain without an error. A misspelt id
 * therefore shows up only below, where a screen passes it to Insurance.
 */
type InsuranceId = Extract<
  EnumOfferServiceId,
  'tenYearGuarantee' | 'healthcare' | 'multiriskInsurance' | 'providentInsurance' | 'professionalLiability'
>;

/**
 * The id is part of each text path, so an insurance needs its texts under that very name:
 * healthcare reads screens.services.healthcare.title and screens.services.healthcare.discover.
 */
function Insurance({ id, amplitudeEvent }: { id: InsuranceId; amplitudeEvent: string }) {
  const { t } = useTranslation();
  return (
    <PartnerScreen
      id={id}
      partner="Simplis"
      pictureSize={130}
      callToAction={`screens.services.${id}.discover`}
      amplitudeEvent={amplitudeEvent}
      detailsRoute="SIMPLIS_OFFER_DETAILS"
      details={{
        title: t(`screens.services.${id}.title`),
        name: t('screens.services.simplis.name'),
        bottomText: <SimplisClosingText id={id} />,
      }}
    />
  );
}

/**
 * The event is passed beside the id because it can't be derived from it: tenYearGuarantee goes
 * with DECADE_GUARANTEE, providentInsurance with PREVOYANCE.
 */
export const SimplisDecadeGuarantee = () => (
  <Insurance id="tenYearGuarantee" amplitudeEvent="SIMPLIS_DECADE_GUARANTEE_INTEREST" />
);
export const SimplisHealthcare = () => (
  <Insurance id="healthcare" amplitudeEvent="SIMPLIS_HEALTHCARE_INTEREST" />
);
export const SimplisMultirisk = () => (
  <Insurance id="multiriskInsurance" amplitudeEvent="SIMPLIS_MULTIRISK_INTEREST" />
);
export const SimplisPrevoyance = () => (
  <Insurance id="providentInsurance" amplitudeEvent="SIMPLIS_PREVOYANCE_INTEREST" />
);
// The route and its event differ by a letter.
export const SimplisProfessionalResponsabilty = () => (
  <Insurance id="professionalLiability" amplitudeEvent="SIMPLIS_PROFESSIONAL_RESPONSABILITY_INTEREST" />
);
