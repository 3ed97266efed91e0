import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FieldContextProvider } from './FieldContext';

type FieldWrapperProps = { children: ReactNode; visibleOverflow?: boolean };

/** One field of a form: holds a `FieldLabel`, an input such as `FieldTextInput`, and a `FieldLegend`. */
export function FieldWrapper({ children, visibleOverflow = false }: FieldWrapperProps) {
  return (
    <FieldContextProvider>
      <View
        style={{
          alignSelf: 'stretch',
          paddingTop: 4,
          paddingBottom: 5,
          overflow: visibleOverflow ? 'visible' : 'hidden',
        }}
      >
        {children}
      </View>
    </FieldContextProvider>
  );
}
