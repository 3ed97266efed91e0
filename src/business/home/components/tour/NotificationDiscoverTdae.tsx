/*
 * Shows one card for the declaration service, with a look and texts that follow the status of that
 * service in the lifecycle. A status found in `LOOKS` picks both its look and the texts of the
 * same name. Any other status, or none, falls back to `OFFER` and the general texts.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectCorporateLifecycle } from '@/business/corporate/corporateSelectors';
import {
  LocalNotification,
  type LocalNotificationProps,
} from '@/business/notifications/components/LocalNotification';
import { useTdaeServiceScreenRoute } from '@/business/services/hooks/useTdaeServiceScreenRoute';
import { useTranslation } from '@/core/texts/I18n';
import { Ok } from '@/ui/icons/Ok';
import { Pending } from '@/ui/icons/Pending';
import { User } from '@/ui/icons/User';
import { VatCalculator } from '@/ui/icons/VatCalculator';
import { Warning } from '@/ui/icons/Warning';

/**
 * The props that change with the status. Where `isCloseable` is left out, the card's own default
 * applies.
 */
type Look = Pick<LocalNotificationProps, 'theme' | 'icon' | 'isCloseable'>;

/** By how far the check of the user's identity is. As long as it asks for patience or an answer, the card stays. */
const LOOKS = {
  in_progress: { theme: 'primary', icon: User },
  under_review: { theme: 'primary', icon: Pending, isCloseable: false },
  additional_information_requested: { theme: 'warning', icon: Warning, isCloseable: false },
  refused: { theme: 'warning', icon: Warning },
  done: { theme: 'primary', icon: Ok },
} satisfies Record<string, Look>;

const OFFER: Look = { theme: 'primary', icon: VatCalculator };

/** Proposes to have the turnover declared. */
export function NotificationDiscoverTdae() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const { getTdaeScreenRoute } = useTdaeServiceScreenRoute();
  const status = useSelector(selectCorporateLifecycle)?.services?.tdae;
  // The status is checked while running, and only then is the cast to a key of `LOOKS` justified.
  const known = status && status in LOOKS ? (status as keyof typeof LOOKS) : undefined;
  const look: Look = known ? LOOKS[known] : OFFER;
  // With `refused` this ends in `discoverTdae.stepStatus.refused`, without a known status in
  // `discoverTdae`. Both get `.title` and `.description` added below, so a new entry in `LOOKS`
  // needs these two texts as well.
  const texts =
    `screens.home.productTour.discoverTdae${known ? (`.stepStatus.${known}` as const) : ''}` as const;

  return (
    <LocalNotification
      notificationKey="DISCOVER_TDAE_NOTIFICATION"
      variant="icon"
      {...look}
      label={t(`${texts}.title`)}
      subText={t(`${texts}.description`)}
      onPress={() => navigate('SERVICES_ROOT', { screen: getTdaeScreenRoute() })}
    />
  );
}
