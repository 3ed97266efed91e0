/*
 * Lays out a page that presents a card offer: a picture on a dark gradient, and below it the
 * headline, the caller's content and a button. Callers choose the texts and the content, but not
 * the destination.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PageHeading } from '@/ui/pages/PageHeading';
import { WhitePage } from '@/ui/pages/WhitePage';
import { GradientBackround } from './GradientBackround';
import { ServiceLayout } from './ServiceLayout';

type CardOfferPageProps = {
  picture: ReactElement;
  headline: string;
  /** Label of the button, which leads on to the offers. */
  button: string;
  /**
   * Stands between the headline and the button, within a column that stretches its items to the
   * full width.
   */
  children: ReactNode;
};

/** Presents what comes with a bank card. */
export function CardOfferPage({ picture, headline, button, children }: CardOfferPageProps) {
  const navigation = useNavigation<Navigation>();
  // The gradient has to stay first, since later siblings are drawn over it. The light status bar
  // keeps its signs readable on that dark ground.
  return (
    <WhitePage headerSize="large" statusBarTheme="light" outsideTabNavigation>
      <GradientBackround />
      <ServiceLayout.Layout>
        <ServiceLayout.Top content={picture} />
        <ServiceLayout.Bottom
          content={
            <View style={{ alignItems: 'stretch', paddingTop: 16 }}>
              <PageHeading text={headline} />
              {children}
              <Buttons.Primary label={button} onPress={() => navigation.navigate('MODAL_KYC')} />
            </View>
          }
        />
      </ServiceLayout.Layout>
    </WhitePage>
  );
}
