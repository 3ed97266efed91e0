/*
 * Turns the header and gesture settings of a page's record into options for the stack navigator. A
 * record has either no header, the transparent preset or a header described by its fields.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { PageHeader, PageOptions } from '@/app/routes/records';
import { t } from '@/core/texts/I18n';
import { TransparentHeader } from '@/ui/headers/headerPresets';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';

function headerOptions({ title, props, load, inBand = false }: PageHeader): StackNavigationOptions {
  return {
    headerTransparent: !inBand,
    header: () => {
      const Header = load?.() ?? NavBarLevel2;
      // `props` comes last, so a `title` in it would win over the translated one.
      return <Header title={title && t(title)} {...props} />;
    },
  };
}

/** The stack's options for a full screen, from its record. */
export function pageOptions({ header, gestureEnabled }: Omit<PageOptions, 'load'>): StackNavigationOptions {
  if (!header) return { headerShown: false, gestureEnabled };
  const options = header === 'transparent' ? TransparentHeader.headerOptions : headerOptions(header);
  return { ...options, gestureEnabled };
}
