import type { StackHeaderProps, StackNavigationOptions } from '@react-navigation/stack';
import { EnumHeaderTheme, Header, type HeaderProps } from './Header';

type PresetProps = StackHeaderProps & Omit<HeaderProps, 'route'>;

/** A header without a shadow; the content begins below it. */
const headerStyle = { shadowOpacity: 0, elevation: 0 };

const WhiteHeaderComponent = (props: PresetProps) => <Header theme={EnumHeaderTheme.white} {...props} />;
const TransparentHeaderComponent = (props: PresetProps) => (
  <Header theme={EnumHeaderTheme.transparent} {...props} />
);

type HeaderPreset = { Component: typeof WhiteHeaderComponent; headerOptions: StackNavigationOptions };

/** The tab stacks begin with these options and change some of them. */
export const WhiteHeader: HeaderPreset = {
  Component: WhiteHeaderComponent,
  headerOptions: { headerStyle, header: WhiteHeaderComponent },
};

/** The screen goes on beneath it. */
export const TransparentHeader: HeaderPreset = {
  Component: TransparentHeaderComponent,
  headerOptions: {
    headerStyle,
    headerTransparent: true,
    header: TransparentHeaderComponent,
  },
};
