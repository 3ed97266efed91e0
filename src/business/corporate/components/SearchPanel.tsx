import { type ReactElement, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { FocusElementWrapper } from '@/ui/forms/FocusElementWrapper';
import { PageHeading } from '@/ui/pages/PageHeading';

type SearchPanelProps = {
  picture?: ReactElement;
  title: string;
  /** Stands between the title and the field. */
  note: ReactElement;
  /** The field and its results. With the keyboard they take the place of what stands above them. */
  children: ReactNode;
};

export function SearchPanel({ picture, title, note, children }: SearchPanelProps) {
  const [top, setTop] = useState(0);
  return (
    <FocusElementWrapper delta={top - scaleUsingHeight(10)}>
      <View
        style={{ alignItems: 'center', gap: scaleUsingHeight(8), paddingHorizontal: scaleUsingWidth(16) }}
      >
        {picture}
        <PageHeading text={title} />
        {note}
      </View>
      <View
        onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}
        style={{ flex: 1, marginTop: scaleUsingHeight(8) }}
      >
        {children}
      </View>
    </FocusElementWrapper>
  );
}
