import { tdaeNavigateTo } from '@/business/tdae/tdaeNavigateTo';
import { THEME } from '@/core/brand/theme';
import { t } from '@/core/texts/I18n';
import type { TextPiece } from '@/design-system/components/typography/MixedText';

const LINK = { textFamily: 'MUKTA_BOLD', color: THEME.primary.default } as const;

/** A link in the middle of a sentence. */
export const makeLink = (text: string, onPress: () => void): TextPiece => ({
  key: text,
  text,
  onPress,
  ...LINK,
});

/** The agency's site for the self-employed, by its address. */
export const makeUrssafLink = () =>
  makeLink(t('screens.services.urssaf.details.bottomText.account3'), tdaeNavigateTo.urssafWebsite);
