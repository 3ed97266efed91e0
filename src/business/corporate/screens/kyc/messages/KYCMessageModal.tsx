/*
 * Shows one of four messages about the user's file, chosen by the name of the route that opened
 * the modal. One component can therefore serve several routes, and each message brings its own
 * picture and texts.
 */
import VERIFICATION_ANIMATION from '@assets/animations/verification.json';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { t } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { VectorAnimation } from '@/platform/animation';
import { type Message, MessageModal } from '@/ui/modals/MessageModal';
import { InfoCheckingGlass } from '@/ui/pictures/InfoCheckingGlass';
import { UserError } from '@/ui/pictures/UserError';

const TEXTS = 'screens.kyc.exceptions';

/**
 * The texts are looked up once, when the module loads, and not at each render. With satisfies,
 * every entry is checked as a Message while the exact keys are kept, so the type of the route
 * below accepts these four names only. A new route needs an entry here first.
 */
const MESSAGES = {
  MODAL_KYC_CONTACT_SUPPORT: {
    picture: UserError,
    title: t(`${TEXTS}.contactSupport.title`),
    text: t(`${TEXTS}.contactSupport.messageStrong`),
    note: t(`${TEXTS}.contactSupport.messageLight`),
  },
  MODAL_KYC_INFORMATIONS_REQUESTED: {
    picture: InfoCheckingGlass,
    title: t(`${TEXTS}.informationsRequested.title`),
    text: t(`${TEXTS}.informationsRequested.message`),
  },
  KYC_ONBOARDING_REFUSED: {
    picture: UserError,
    title: t(`${TEXTS}.onboardingRefused.title`),
    text: t(`${TEXTS}.onboardingRefused.message`),
  },
  MODAL_KYC_UNDER_REVIEW: {
    picture: (
      <VectorAnimation
        source={VERIFICATION_ANIMATION}
        width={scaleUsingWidth(200)}
        height={scaleUsingWidth(180)}
      />
    ),
    title: t(`${TEXTS}.underReview.title`),
    text: (
      <Typography.MixedText
        weight="H4"
        textFamily="MUKTA_REGULAR"
        style={{ textAlign: 'center' }}
        textArray={[
          { key: 'received', text: t(`${TEXTS}.underReview.message.part1`) },
          { key: 'delay', text: t(`${TEXTS}.underReview.message.part2`), textFamily: 'MUKTA_BOLD' },
          { key: 'email', text: t(`${TEXTS}.underReview.message.part3`) },
        ]}
      />
    ),
  },
} satisfies Record<string, Message>;

/** How the user's file fares. */
export function KYCMessageModal({ route }: { route: { name: keyof typeof MESSAGES } }) {
  // The button carries only a label, so what a press does is left to MessageModal.
  return <MessageModal {...MESSAGES[route.name]} buttons={[{ label: t('common.noted') }]} />;
}
