/*
 * Turns the state of an opening into the label, text and icon of its card. The checks run from the
 * first step to the last and the first match wins: steps the user can take come before a refusal
 * or a request for information, and the invitation is the answer when nothing else fits. It reads
 * no store, so the result depends on the arguments and the current language.
 */
import type { ComponentType } from 'react';
import {
  EnumBasicKycStepStatus,
  EnumCompanyAdditionalKycStepStatus,
  EnumHomePageCTAStatus,
  EnumIdentityAdditionalKycStepStatus,
  EnumOfferType,
} from '@/business/corporate/corporateConstants';
import type { CorporateLifecycle } from '@/business/corporate/corporateTypes';
import { getOpeningSteps } from '@/business/home/getOpeningSteps';
import { t } from '@/core/texts/I18n';
import { Bank } from '@/ui/icons/Bank';
import { Card } from '@/ui/icons/Card';
import { CrossRounded } from '@/ui/icons/CrossRounded';
import type { IconProps } from '@/ui/icons/IconSvg';
import { Pending } from '@/ui/icons/Pending';
import { Warning } from '@/ui/icons/Warning';

const { TODO, DONE, REFUSED } = EnumBasicKycStepStatus;
const { IN_PROGRESS } = EnumCompanyAdditionalKycStepStatus;
const { UNDER_REVIEW, INFORMATIONS_REQUESTED } = EnumIdentityAdditionalKycStepStatus;

type Opening = {
  lifecycle: CorporateLifecycle | null;
  offerType?: EnumOfferType;
  /** A sole trader has no company to describe: one step less. */
  isSoleTrader?: boolean;
};

type Look = { label: string; subText: string; icon: ComponentType<IconProps> };

type Special = 'waitingForValidation' | 'refused' | 'needInformation' | 'cardOrdered';

/**
 * One name picks both the title and the text, so a new situation needs a translation under each.
 */
const special = (situation: Special, icon: Look['icon']): Look => ({
  label: t(`screens.home.productTour.openProAccount.title.${situation}`),
  subText: t(`screens.home.productTour.openProAccount.steps.${situation}`),
  icon,
});

/** How far the opening of the account is, as its card on the home tab tells it. */
export function describeOpening({ lifecycle, offerType, isSoleTrader }: Opening): Look {
  const label = t('screens.home.productTour.openProAccount.title.default');
  const invitation: Look = {
    label,
    subText: t('screens.home.productTour.openProAccount.steps.freeTrial'),
    icon: Bank,
  };
  /** `number` is the step's place for a company. */
  const step = (number: number, name: 'company' | 'activity' | 'identity' | 'card'): Look => {
    // Identity is 3/4 for a company and 2/3 for a sole trader, the card 4/4 and 3/3. The `max`
    // keeps the first step at 1 instead of 0.
    const [place, total] = isSoleTrader ? [Math.max(number - 1, 1), 3] : [number, 4];
    const text = t(`screens.home.productTour.openProAccount.steps.${name}`);
    return { label, subText: `${place}/${total} - ${text}`, icon: Bank };
  };

  const steps = getOpeningSteps(lifecycle);
  // Without steps or with the management tools no opening has begun that could be described.
  if (!steps || !offerType || offerType === EnumOfferType.MANAGEMENT_TOOLS) return invitation;
  const { company, activity, identity, card } = steps;
  if (company === TODO) return invitation;
  if (company === IN_PROGRESS) return step(1, 'company');
  if (company === DONE && activity === TODO) return step(2, 'activity');
  if (company === DONE && activity === DONE) {
    if (identity === TODO || identity === IN_PROGRESS) return step(3, 'identity');
    // An identity under review does not hold up the card: as long as that is to do, the text reads
    // 4/4. Waiting is told only when the card is done too.
    if (identity === DONE || identity === UNDER_REVIEW) {
      if (card === TODO) return step(4, 'card');
      if (identity === UNDER_REVIEW && card === DONE) return special('waitingForValidation', Pending);
    }
  }
  // A refused company step skips the branches above and ends here. A refused card shows only once
  // the identity is no longer to do or in progress.
  if (Object.values(steps).includes(REFUSED)) return special('refused', CrossRounded);
  if (identity === INFORMATIONS_REQUESTED) return special('needInformation', Warning);
  const isOpen = Object.values(steps).every((status) => status === DONE);
  if (isOpen && lifecycle?.nextAction === EnumHomePageCTAStatus.ACTIVATE_CARD) {
    return special('cardOrdered', Card);
  }
  // Reached, for example, when each step is done and the next action is not the activation of a
  // card.
  return invitation;
}
