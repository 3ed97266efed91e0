import type { ComponentType } from 'react';
import { THEME } from '@/core/brand/theme';
import { AmountsSection } from './AmountsSection';
import { BadgesSection } from './BadgesSection';
import { ButtonsSection } from './ButtonsSection';
import { ContainersSection } from './ContainersSection';
import { DefinitionsSection } from './DefinitionsSection';
import { FacesSection } from './FacesSection';
import { FieldsSection } from './FieldsSection';
import { IconsSection } from './IconsSection';
import { LoadersSection } from './LoadersSection';
import { MaskedIbanSection } from './MaskedIbanSection';
import { MessageSection } from './MessageSection';
import { ModalSection } from './ModalSection';
import { MoreButtonsSection } from './MoreButtonsSection';
import { MoreFieldsSection } from './MoreFieldsSection';
import { PageSection } from './PageSection';
import { ProgressSection } from './ProgressSection';
import { ScrollingPageSection } from './ScrollingPageSection';
import { TextsSection } from './TextsSection';
import { TogglesSection } from './TogglesSection';
import { TouchableFieldSection } from './TouchableFieldSection';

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
  page: PageSection,
  'scrolling-page': ScrollingPageSection,
  progress: ProgressSection,
};
