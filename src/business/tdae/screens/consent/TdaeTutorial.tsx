/*
 * Builds the slides that explain the service, each from a centred text with a bold end and, for
 * some, a smaller note beneath. The logo header and the title are passed as children of the modal
 * and not as part of a slide.
 */
import { View } from 'react-native';
import { UrssafHeader } from '@/business/tdae/pictures/UrssafHeader';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { Typography } from '@/design-system/components/typography/Typography';
import { TutorialModal } from '@/ui/tutorial/TutorialModal';

const GROUP = 'screens.services.urssaf.tutorial';
/**
 * The step is a stem for text keys: step2 gives step2 and step2bold, and `under` names step2under.
 * For step1 `under` is undefined, so no note is drawn. `as const` keeps the literal names, from
 * which the keys are put together.
 */
const SLIDES = [
  { step: 'step1', under: undefined },
  { step: 'step2', under: 'step2under' },
  { step: 'step3', under: 'step3under' },
] as const;

/** How the declaration service works. */
export function TdaeTutorial() {
  const { t } = useTranslation();
  return (
    <TutorialModal
      slides={SLIDES.map(({ step, under }) => (
        <View key={step} style={{ gap: scaleUsingHeight(16) }}>
          <MixedText
            weight="H4"
            textFamily="MUKTA_REGULAR"
            style={{ textAlign: 'center' }}
            textArray={[
              { key: 'text', text: t(`${GROUP}.${step}`) },
              { key: 'bold', text: t(`${GROUP}.${step}bold`), textFamily: 'MUKTA_BOLD' },
            ]}
          />
          {under && (
            <Typography.Text
              text={t(`${GROUP}.${under}`)}
              family="MUKTA_LIGHT"
              weight="H5"
              color={THEME.info[500]}
              centered
            />
          )}
        </View>
      ))}
    >
      <View style={{ alignItems: 'center', gap: scaleUsingHeight(16), marginBottom: scaleUsingHeight(24) }}>
        <UrssafHeader />
        <Typography.Text text={t(`${GROUP}.title`)} role="heading" family="MUKTA_BOLD" weight="H3" centered />
      </View>
    </TutorialModal>
  );
}
