/*
 * Answers the application's calls about a company: searching for it, creating it, changing it, and
 * following its way to an account. Most handlers take the company from the path with findCompany,
 * which refuses an unknown id, change it in place and return its record. What to do next isn't
 * stored but worked out from the steps at each request, unless a tester has set it. The bare
 * import of companyControls is there for its effect: it registers the testers' panel.
 */
import type { FastifyRequest } from 'fastify';
import {
  anything,
  boolean,
  listOf,
  nullable,
  numberInText,
  oneOf,
  optional,
  record,
  text,
  type Values,
} from '../../checks';
import { editionOf } from '../../edition';
import { pageUrl } from '../../pageUrl';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { cards, findOwnAccount } from '../bank/bankWorld';
import { withPartners } from '../partners/partnerControls';
import { chooseCompany } from './chooseCompany';
import { type Company, currentOffer, findCompany, setStep, subscribe } from './companies';
import { COMPANY_REGISTER, toPlainLetters } from './companyRegister';
import { identityCheckUrl } from './identityCheck';
import { noticeUrl } from './notices';
import { servicesOf } from './offers';
import { openCompany } from './openCompany';
import './companyControls';

const REQUESTER = {
  firstName: optional(text),
  lastName: optional(text),
  isUniqueOwner: optional(boolean),
  isFRPerson: optional(boolean),
  isUSPerson: optional(boolean),
  hasOtherFiscalResidences: optional(boolean),
  birthplace: optional(record({ countryCode: text, zipCode: optional(text), cityName: optional(text) })),
  identity: optional(record({ birthDate: text })),
};

const DELIVERY_ADDRESS = {
  firstName: text,
  lastName: text,
  line1: text,
  line2: optional(text),
  zipCode: text,
  city: text,
  country: oneOf('FRANCE'),
};

/** The register may know less of an owner than the application asks for. */
const BENEFICIAL_OWNER = {
  firstName: optional(nullable(text)),
  lastName: optional(nullable(text)),
  birthdate: optional(nullable(text)),
};

/**
 * Every part is optional, so the application can send only what the user has just filled in.
 */
const CHANGES = {
  requester: optional(record(REQUESTER)),
  beneficialOwners: optional(listOf(record(BENEFICIAL_OWNER))),
  deliveryAddress: optional(record(DELIVERY_ADDRESS)),
  isDeclaredExisting: optional(boolean),
  offerId: optional(text),
};

/** A result of the search comes back with what the application added to it. */
const SEARCH_RESULT = {
  siren: text,
  name: optional(nullable(text)),
  city: optional(text),
  postalCode: optional(text),
  legalFormCode: optional(text),
  diffusible: optional(boolean),
  isLegalFormValid: optional(boolean),
  id: optional(text),
  isCorporateWithHiddenAttributes: optional(boolean),
  isMicroEntreprise: optional(boolean),
};

const NEW_COMPANY = {
  firstname: text,
  name: text,
  siren: text,
  isMicroEntreprise: boolean,
  legalFormCode: text,
  id: text,
  signUpInformation: record({ platform: text }),
};

/**
 * The offer id is split off because it isn't a field of the record: it becomes a new subscription.
 */
function change(company: Company, { requester, offerId, ...others }: Values<typeof CHANGES>): void {
  // Merged field by field, so earlier answers stay; a nested value such as birthplace is replaced
  // as a whole. Without a requester this does nothing.
  Object.assign(company.record.requester, requester);
  Object.assign(company.record, others);
  if (offerId) subscribe(company, offerId);
  // The step is done once the owner is known to be the only one or at least one owner is named. So
  // isUniqueOwner false with two owners gives "done", and with none "in_progress". A change that
  // mentions neither leaves the step alone.
  if (requester?.isUniqueOwner || others.beneficialOwners?.length) setStep(company, 'company', 'done');
  else if (requester?.isUniqueOwner === false) setStep(company, 'company', 'in_progress');
}

function hasCardToActivate({ record }: Company): boolean {
  const accountId = findOwnAccount(record.id)?.id;
  // Only the last card in the list for this account counts, so an older one waiting for activation
  // no longer matters once another follows.
  return cards().findLast((card) => card.accountId === accountId)?.statusCode === 'PRE';
}

/**
 * The order is the rule: what a tester has set wins, then a refusal of any step, then the first
 * step that still needs the user.
 */
function nextAction(company: Company): string {
  const { steps, nextAction: told } = company;
  const statuses = Object.values(steps);
  if (told) return told;
  if (statuses.includes('refused')) return 'onboarding_refused';
  if (steps.company !== 'done') return 'company';
  if (steps.activity === 'todo') return 'activity';
  // Any other unfinished status is passed on as it is: an identity under review answers
  // "under_review".
  if (steps.identity !== 'done') return steps.identity === 'todo' ? 'identity' : steps.identity;
  if (steps.card !== 'done') return 'card_order';
  return hasCardToActivate(company) ? 'activate_card' : 'empty';
}

function describeOffer(company: Company, request: FastifyRequest) {
  const offer = currentOffer(company);
  const { id, reference, offerType, monthlyPrice, VATRate, trialDuration, offerPackages } = offer;
  const services = servicesOf(offer, editionOf(request).hasAgencies);
  // The price with VAT is rounded to cents through text and back to a number: 9.9 at a rate of 0.2
  // would give 11.88. For each service a notice wins over a page as the place to go, and a service
  // with neither has no address.
  return {
    id,
    title: reference,
    offerType,
    trialDuration,
    planFee: {
      monthly: { withoutVAT: monthlyPrice, withVAT: Number((monthlyPrice * (1 + VATRate)).toFixed(2)) },
    },
    services: withPartners(company.record.id, services).map(({ page, notice, terms, ...service }) => ({
      ...service,
      termsOfUse: terms && { name: terms.name, url: terms.page && pageUrl(request, terms.page) },
      reference: service.id,
      redirectionUrl: notice ? noticeUrl(request, notice) : page && pageUrl(request, page),
    })),
    offerPackages,
  };
}

export function addCompanyCalls(service: Service): void {
  service.get(
    '/corporates/search',
    { query: { text, resultsPerPage: numberInText, page: numberInText } },
    ({ query }) => {
      const wanted = toPlainLetters(query.text);
      // A siren matches from its start, a name anywhere in it. A company without a name can be
      // found by its siren only.
      const found = COMPANY_REGISTER.filter(
        ({ name, siren }) => siren.startsWith(wanted) || (name && toPlainLetters(name).includes(wanted)),
      );
      // Pages count from 1. A search for 00001 finds 105 companies, so page 3 of 50 starts at 100
      // and holds the last five; a page beyond the end is empty.
      const start = (query.page - 1) * query.resultsPerPage;
      return {
        results: found
          .slice(start, start + query.resultsPerPage)
          .map(({ siren, name, city, postalCode, legalFormCode, diffusible, isLegalFormValid }) => ({
            siren,
            name,
            city,
            postalCode,
            legalFormCode,
            diffusible,
            isLegalFormValid,
          })),
      };
    },
  );

  service.post('/corporates', { body: NEW_COMPANY }, ({ body, user }) => {
    if (user.corporateId) refuse(409, 'corporate_already_exists');
    // Set before the company is opened, since a new company takes its id from its owner. The user
    // "user-jade" gets "corporate-user-jade".
    user.corporateId = `corporate-${user.id}`;
    const company = openCompany(user);
    chooseCompany(company, body);
    return company.record;
  });

  service.get('/corporates/:corporateId', {}, ({ params }) => findCompany(params.corporateId).record);

  service.patch('/corporates/:corporateId', { body: CHANGES }, ({ params, body }) => {
    const company = findCompany(params.corporateId);
    change(company, body);
    return company.record;
  });

  service.patch(
    '/corporates/:corporateId/company-informations',
    { body: SEARCH_RESULT },
    ({ params, body }) => {
      const company = findCompany(params.corporateId);
      chooseCompany(company, body);
      return company.record;
    },
  );

  service.get('/corporates/:corporateId/offers', {}, ({ params, request }) =>
    describeOffer(findCompany(params.corporateId), request),
  );

  service.patch('/corporates/:corporateId/offers', { body: { offerId: text } }, ({ params, body }) => {
    const company = findCompany(params.corporateId);
    subscribe(company, body.offerId);
    // Whoever had the management tools until now has yet to order the card that opens the account.
    if (!findOwnAccount(company.record.id) && company.steps.card === 'done') setStep(company, 'card', 'todo');
    return company.record;
  });

  service.patch(
    '/corporates/:corporateId/checks-wallet',
    { body: { status: oneOf('RESET', 'PENDING', 'VALIDATED') } },
    ({ params, body }) => {
      const company = findCompany(params.corporateId);
      // Replaces the whole wallet, whatever its status was; no order of statuses is enforced.
      company.record.checksWallet = body;
      return company.record;
    },
  );

  service.patch(
    '/corporates/:corporateId/sub-bank',
    { body: { subBankId: anything } },
    ({ params, body }) => {
      const company = findCompany(params.corporateId);
      // Only null and undefined count as missing. A number is stored as text, so 3 becomes "3".
      company.record.subBankId = String(body.subBankId ?? refuse(400, 'required', 'subBankId'));
      return company.record;
    },
  );

  service.get('/corporates/:corporateId/status', {}, ({ params }) => ({
    globalStatus: findCompany(params.corporateId).globalStatus,
  }));

  service.get('/corporates/:corporateId/lifecycle', {}, ({ params }) => {
    const company = findCompany(params.corporateId);
    return {
      KYCStepStatus: company.steps,
      nextAction: nextAction(company),
      services: { tdae: company.tdae },
    };
  });

  service.get('/corporates/:corporateId/onboarding/activity/url', {}, ({ request }) => ({
    uri: pageUrl(request, 'Questionnaire d’activité'),
  }));

  service.post('/corporates/:corporateId/onboarding/activity/submitted', {}, ({ params }) => {
    // If the other steps are already done, this also validates the company.
    setStep(findCompany(params.corporateId), 'activity', 'done');
  });

  // A new company has no wallet yet and is answered with RESET.
  service.get(
    '/corporates/:corporateId/checks/forms-url',
    { query: { form: oneOf('onboarding', 'deposit') } },
    ({ params, query, request }) => ({
      uri: pageUrl(request, query.form === 'deposit' ? 'Dépôt de chèque' : 'Ouverture du service de chèques'),
      walletStatus: findCompany(params.corporateId).record.checksWallet?.status ?? 'RESET',
    }),
  );

  // There is no company in this path, so it is the user's own; before one is chosen the answer is
  // 404.
  service.get('/identification-session', {}, ({ request, user }) => ({
    identificationSessionUrl: identityCheckUrl(
      request,
      user.corporateId ?? refuse(404, 'corporate_not_found'),
    ),
  }));
}
