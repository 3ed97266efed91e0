/*
 * Centres a picture, a title and a text on the page, for the screens that have no declaration to
 * show.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Typography } from '@/design-system/components/typography/Typography';
import { PageHeading } from '@/ui/pages/PageHeading';
import { ExportSuccess } from '@/ui/pictures/ExportSuccess';

/**
 * A node is accepted beside a string so that a caller can put a link in the text, as
 * DeclarationMandateRefused does.
 */
type DeclarationNotAvailableProps = { title: string; text: string | ReactNode };

/** Stands where declarations would be. */
export function DeclarationNotAvailable({ title, text }: DeclarationNotAvailableProps) {
  // With flexGrow the content fills at least the height of the view, which centres a short notice,
  // yet it may grow past it and scroll.
  return (
    <ScrollView
      contentContainerStyle={{
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: scaleUsingHeight(16),
        padding: scaleUsingWidth(16),
      }}
    >
      <ExportSuccess />
      <PageHeading text={title} />
      <Typography.Text text={text} family="MUKTA_REGULAR" weight="H4" centered />
    </ScrollView>
  );
}
