/*
 * Hosts the wizard: three steps in a nested navigator, with a progress bar above them. The
 * navigator reports changes through onStepChange to useStepNavigatorDeprecated, whose step feeds
 * the bar and whose isFirstStep decides the header. A stored step from the route params becomes a
 * list of later steps, which the VAT step receives and opens on top of itself.
 */
import { useLayoutEffect, useState } from 'react';
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { StepNavigatorProgressBar } from '@/ui/pages/StepNavigatorProgressBar';
import { WhitePage } from '@/ui/pages/WhitePage';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { type StepRoute, useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';
import { DocumentsAppearanceConfigurationScreen } from './DocumentsAppearanceConfigurationScreen';
import { DocumentsInvoicesConfigurationScreen } from './DocumentsInvoicesConfigurationScreen';
import { DocumentsVatConfigurationScreen } from './DocumentsVatConfigurationScreen';
import { getLaterSteps } from './getLaterSteps';

const COMMON = { title: '', withTitle: true, withProgressBar: true };
const FIRST = 'DOCUMENTS_VAT_CONFIGURATION';
/**
 * The step values are the filled share of the bar: one third, two thirds, full. A step added here
 * shifts all of them.
 */
const STEPS: StepRoute[] = [
  { ...COMMON, route: FIRST, component: DocumentsVatConfigurationScreen, step: 1 / 3 },
  {
    ...COMMON,
    route: 'DOCUMENTS_INVOICES_CONFIGURATION',
    component: DocumentsInvoicesConfigurationScreen,
    step: 2 / 3,
  },
  {
    ...COMMON,
    route: 'DOCUMENTS_APPEARANCE_CONFIGURATION',
    component: DocumentsAppearanceConfigurationScreen,
    step: 1,
  },
];
/**
 * The order matters: getLaterSteps takes the first name for the one that is open anyway, so the
 * route named FIRST has to stay at index 0.
 */
const NAMES = STEPS.map(({ route }) => route);

/** Leads through VAT, terms and look, for somebody who starts to write documents. */
export function DocumentsConfigurationScreen({
  navigation,
  route,
}: ScreenProps<'INVOICE_DOCUMENTS_CONFIGURATION'>) {
  const { t } = useTranslation();
  // Worked out once, at mount, so the routes stay the same objects and a later change of
  // initialStep has no effect. With initialStep 1 the VAT step gets just
  // DOCUMENTS_INVOICES_CONFIGURATION, with 2 both later names.
  const [steps] = useState(() => {
    const laterSteps = getLaterSteps(NAMES, route.params?.initialStep);
    return STEPS.map((step) => (step.route === FIRST ? { ...step, props: { laterSteps } } : step));
  });
  const { step, isFirstStep, onStepChange } = useStepNavigatorDeprecated(steps);

  // A layout effect runs before the screen is painted, so the header does not show the state of
  // the former step for a moment. On the first step there is no step to go back to: the arrow
  // gives way to a close button that opens the exit modal.
  useLayoutEffect(() => {
    const exit = () => navigation.navigate('MODAL_DOCUMENTS_CONFIGURATION_EXIT');
    navigation.setOptions({
      header: () => (
        <NavBarLevel2
          title={t('screens.documentsConfiguration.header.title')}
          noBackArrow={isFirstStep}
          onClose={isFirstStep ? exit : undefined}
        />
      ),
    });
  }, [navigation, isFirstStep, t]);

  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <StepNavigatorProgressBar step={step} />
      <StepNavigatorDeprecated routes={steps} onStepChange={onStepChange} />
    </WhitePage>
  );
}
