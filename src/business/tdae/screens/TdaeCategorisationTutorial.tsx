import { useEffect } from 'react';
import { scale, scaleUsingHeight } from '@/core/brand/scaling';
import { TutorialsStorage } from '@/core/storage/TutorialsStorage';
import { useTranslation } from '@/core/texts/I18n';
import { Checklist } from '@/ui/pictures/Checklist';
import { TutorialModal } from '@/ui/tutorial/TutorialModal';
import { TutorialSlide } from '@/ui/tutorial/TutorialSlide';
import { IncomingMoney } from '../pictures/IncomingMoney';
import { PercentCoin } from '../pictures/PercentCoin';

const SLIDES = [
  { Picture: IncomingMoney, key: 1 },
  { Picture: Checklist, key: 2 },
  { Picture: PercentCoin, key: 3 },
] as const;

const PICTURE_WIDTH = scaleUsingHeight(300) / scale.width;

/** Tells once how to sort what comes in, so that the declaration of turnover fills itself. */
export function TdaeCategorisationTutorial() {
  const { t } = useTranslation();
  // Whoever closes it at once has seen it, too. If the phone can't remember it, it is shown once more.
  useEffect(() => {
    TutorialsStorage.setHasSeen('HAS_SEEN_TDAE_CATEGORISATION_TUTORIAL').catch(() => {});
  }, []);

  return (
    <TutorialModal
      slides={SLIDES.map(({ Picture, key }) => (
        <TutorialSlide
          key={key}
          picture={<Picture size={PICTURE_WIDTH} />}
          title={t(`screens.services.urssaf.categorisation.tutorial.title${key}`)}
          text={t(`screens.services.urssaf.categorisation.tutorial.text${key}`)}
        />
      ))}
    />
  );
}
