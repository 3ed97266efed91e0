import { createNavigatorFactory } from '@react-navigation/native';
// biome-ignore lint/style/noRestrictedImports: this is the one place that takes it
import { createStackNavigator as createStack, type StackNavigatorProps } from '@react-navigation/stack';
import type { ReactElement } from 'react';
import { PageHoldProvider } from '@/core/navigation/pageHold';
import { returningRouter } from './returningRouter';
import { FrontPage } from './TouchRest';

const Stack = createStack();

/** A browser would let each page grow with its content, and no scroll view in it would have anything to scroll. */
const CARD = { flex: 1, overflow: 'hidden' } as const;

const holdable = ({ children }: { children: ReactElement }) => (
  <PageHoldProvider>{children}</PageHoldProvider>
);

function StackNavigator({ screenOptions, layout, ...props }: StackNavigatorProps) {
  return (
    <Stack.Navigator
      layout={(stack) => (
        <>
          <FrontPage pageKey={stack.state.routes[stack.state.index].key} />
          {layout?.(stack) ?? stack.children}
        </>
      )}
      UNSTABLE_router={returningRouter}
      screenLayout={holdable}
      screenOptions={(screen) => {
        const options = typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions;
        return { ...options, cardStyle: [CARD, options?.cardStyle] };
      }}
      {...props}
    />
  );
}

/** Every stack of the application is made here, so that `navigate` works the same way in all of them. */
export const createStackNavigator: typeof createStack = createNavigatorFactory(StackNavigator);
