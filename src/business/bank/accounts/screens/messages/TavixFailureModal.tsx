/*
 * Serves several failure routes with one modal. The route's name picks a set of text keys from
 * `TEXTS`, and the optional params add the bank's name and logo. Keys are translated during
 * rendering, so the table itself holds no displayed text.
 */
import type { ScreenProps } from '@/app/routes/records';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { joinWords } from '@/core/texts/joinWords';
import { ImageInCircle } from '@/ui/containers/ImageInCircle';
import { MessageModal } from '@/ui/modals/MessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';

/**
 * The keys here are also the route names that the component accepts, through `keyof typeof TEXTS`,
 * so an entry must be spelled exactly like its route. `as const` keeps each text key a literal
 * type instead of a plain string.
 */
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
  // A route opened without params yields undefined for both: the picture is left out, and
  // `joinWords` receives undefined between the two parts of the sentence.
  const { name, logo } = route.params ?? {};
  const texts = TEXTS[route.name];
  return (
    <MessageModal
      picture={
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
      text={joinWords(t(texts.before), name, t(texts.after))}
      note={t(texts.minor)}
      buttons={[{ label: t('common.understood') }]}
    />
  );
}
