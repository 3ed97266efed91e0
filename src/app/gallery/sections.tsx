import type { ComponentType } from 'react';
import { THEME } from '@/core/brand/theme';
import { AccordionRowsSection } from './AccordionRowsSection';
import { AccordionSection } from './AccordionSection';
import { ActionsSheetSection } from './ActionsSheetSection';
import { AdaptiveModalSection, FullAdaptiveModalSection } from './AdaptiveModalSection';
import { AlertModalSection } from './AlertModalSection';
import { AmountsSection } from './AmountsSection';
import { BadgesSection } from './BadgesSection';
import { BlocksSection } from './BlocksSection';
import { BottomSheetSection, HighBottomSheetSection } from './BottomSheetSection';
import { ButtonsSection } from './ButtonsSection';
import { CeilingsSection } from './CeilingsSection';
import { ChoicesSection } from './ChoicesSection';
import { CodeSection } from './CodeSection';
import { ContainersSection } from './ContainersSection';
import { DefinitionsSection } from './DefinitionsSection';
import { DotsSection } from './DotsSection';
import { EmbeddedFormSection } from './EmbeddedFormSection';
import { FacesSection } from './FacesSection';
import { FieldsSection } from './FieldsSection';
import { FormSection } from './FormSection';
import { HelpInModalSection } from './HelpInModalSection';
import { HintsSection } from './HintsSection';
import { IconsSection } from './IconsSection';
import { LoadersSection } from './LoadersSection';
import { MaskedIbanSection } from './MaskedIbanSection';
import { MessageSection } from './MessageSection';
import { MessagesSection } from './MessagesSection';
import { ModalSection } from './ModalSection';
import { MonthsSection } from './MonthsSection';
import { MoreButtonsSection } from './MoreButtonsSection';
import { MoreFieldsSection } from './MoreFieldsSection';
import { PageSection } from './PageSection';
import { ProgressSection } from './ProgressSection';
import { RowsSection } from './RowsSection';
import { RowVariantsSection } from './RowVariantsSection';
import { ScreensSection } from './ScreensSection';
import { ScrollingPageSection } from './ScrollingPageSection';
import { SearchSection } from './SearchSection';
import { SkeletonsSection } from './SkeletonsSection';
import { StepperSection } from './StepperSection';
import { TabsSection } from './TabsSection';
import { TextsSection } from './TextsSection';
import { TogglesSection } from './TogglesSection';
import { TouchableFieldSection } from './TouchableFieldSection';
import { WebPageSection } from './WebPageSection';

/** What the gallery shows. The key is the section's name, and in the browser its address: #gallery/buttons. */
export const SECTIONS: Record<string, ComponentType> = {
  faces: FacesSection,
  texts: TextsSection,
  amounts: AmountsSection,
  buttons: ButtonsSection,
  'more-buttons': MoreButtonsSection,
  loaders: LoadersSection,
  badges: BadgesSection,
  definitions: DefinitionsSection,
  icons: IconsSection,
  'icons-large': () => <IconsSection size={60} color={THEME.danger.default} />,
  fields: FieldsSection,
  'more-fields': MoreFieldsSection,
  'touchable-field': TouchableFieldSection,
  'masked-iban': MaskedIbanSection,
  containers: ContainersSection,
  modal: ModalSection,
  'message-large': () => <MessageSection size="large" />,
  'message-small': () => <MessageSection size="small" />,
  'message-mini': () => <MessageSection size="mini" />,
  toggles: TogglesSection,
  rows: RowsSection,
  'row-variants': RowVariantsSection,
  'disabled-row-variants': () => <RowVariantsSection disabled />,
  'accordion-rows': AccordionRowsSection,
  months: MonthsSection,
  'actions-sheet': ActionsSheetSection,
  code: CodeSection,
  form: FormSection,
  choices: ChoicesSection,
  search: SearchSection,
  page: PageSection,
  'scrolling-page': ScrollingPageSection,
  screens: ScreensSection,
  progress: ProgressSection,
  messages: MessagesSection,
  blocks: BlocksSection,
  'adaptive-modal': AdaptiveModalSection,
  'full-adaptive-modal': FullAdaptiveModalSection,
  'alert-modal': AlertModalSection,
  'web-page': WebPageSection,
  tabs: TabsSection,
  ceilings: CeilingsSection,
  'embedded-form': EmbeddedFormSection,
  skeletons: SkeletonsSection,
  stepper: StepperSection,
  accordion: AccordionSection,
  'bottom-sheet': BottomSheetSection,
  'short-bottom-sheet': () => <BottomSheetSection isShort />,
  'high-bottom-sheet': HighBottomSheetSection,
  dots: DotsSection,
  hints: HintsSection,
  'help-in-modal': HelpInModalSection,
};
