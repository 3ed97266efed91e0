import type { ScreenProps } from '@/app/routes/records';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { joinWords } from '@/core/texts/joinWords';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ImageInCircle } from '@/ui/containers/ImageInCircle';
import { GenericMessageModal } from '@/ui/modals/GenericMessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';

const TEXTS = {
  MODAL_TAVIX_SERVICE_UNAVAILABLE: {
    title: 'screens.tavixCantConnect.title',
    before: 'screens.tavixCantConnect.desc.part1',
    after: 'screens.tavixCantConnect.desc.part2',
    minor: 'screens.tavixCantConnect.desc.part3',
  },
  MODAL_TAVIX_FAILED: {
    title: 'screens.tavixFailed.title',
    before: 'screens.tavixFailed.desc.part1',
    after: 'screens.tavixFailed.desc.part2',
    minor: 'screens.tavixFailed.retryLater',
  },
  MODAL_TAVIX_TOO_MANY_ATTEMPTS: {
    title: 'screens.tavixTooManyAttempts.title',
    before: 'screens.tavixTooManyAttempts.desc.part1',
    after: 'screens.tavixTooManyAttempts.desc.part2',
    minor: 'screens.tavixTooManyAttempts.retryLater',
  },
} as const;

/** Tells why a bank could not be connected, for each of the routes above. */
export function TavixFailureModal({ route }: ScreenProps<keyof typeof TEXTS>) {
  const { t } = useTranslation();
  const { name, logo } = route.params ?? {};
  const texts = TEXTS[route.name];
  return (
    <GenericMessageModal
      header={
        logo ? (
          <ImageInCircle imageProps={{ source: { uri: logo } }}>
            <BrokenCup
              size={56}
              style={{ position: 'absolute', right: -scaleUsingWidth(28), bottom: -scaleUsingWidth(12) }}
            />
          </ImageInCircle>
        ) : undefined
      }
      title={t(texts.title)}
      messageStrong={joinWords(t(texts.before), name, t(texts.after))}
      messageLight={t(texts.minor)}
      buttons={[
        {
          buttonKey: 'understood_button',
          buttonComponent: Buttons.Primary,
          buttonLabel: t('common.understood'),
          buttonOnClick: goBackWithRef,
        },
      ]}
    />
  );
}
