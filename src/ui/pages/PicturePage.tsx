/*
 * Lays out a full page in two parts: a picture, heading and optional text centred in a scroll
 * view, and below it the caller's buttons.
 */
import type { ReactElement, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { TextOrElement } from '@/design-system/components/typography/TextOrElement';
import { PageHeading } from '@/ui/pages/PageHeading';

type PicturePageProps = {
  picture: ReactElement;
  title: string;
  text?: string | ReactElement;
  /** The buttons at the bottom. */
  children: ReactNode;
};

/** A step that says or asks one thing. */
export function PicturePage({ picture, title, text, children }: PicturePageProps) {
  // The children stand outside the scroll view and so stay put while long text scrolls. `flexGrow:
  // 1` stretches short content to the full height, which lets it be centred.
  return (
    <View style={{ flex: 1, width: '100%', padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}>
      <ScrollView
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          gap: scaleUsingHeight(16),
        }}
      >
        {picture}
        <PageHeading text={title} />
        <TextOrElement text={text} family="MUKTA_REGULAR" weight="H4" centered />
      </ScrollView>
      {children}
    </View>
  );
}
