/*
 * Shows a picture, a title, a text and one button for three routes that share this component. The
 * name of the current route picks the entry in a table, and the entry supplies the picture and the
 * translation keys. The same name decides where the button leads.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { PageHeading } from '@/ui/pages/PageHeading';
import { Clock } from '@/ui/pictures/Clock';
import { Validated } from '@/ui/pictures/Validated';
import { ChequePage } from './ChequePage';

/**
 * The keys must equal the route names under which the navigator registers this screen. `as const`
 * keeps the texts literal, so the translation keys built from them can be checked by type.
 */
const MESSAGES = {
  CHEQUE_PENDING: {
    picture: Clock,
    texts: 'cheque.depositRoot.pending',
    button: 'cheque.depositRoot.pending.button',
  },
  CHEQUE_CONFIRMATION_ONBOARDING: {
    picture: Validated,
    texts: 'cheque.depositRoot.confirmation.onboarding',
    button: 'common.noted',
  },
  CHEQUE_CONFIRMATION_PROCESSING: {
    picture: Validated,
    texts: 'cheque.depositRoot.confirmation.processing',
    button: 'common.noted',
  },
} as const;

/** How far a demand or a deposit has come. The customer has nothing to do here. */
export function ChequeMessageScreen({ route }: { route: { name: keyof typeof MESSAGES } }) {
  const { t } = useTranslation();
  const { goBack, navigate } = useNavigation<Navigation>();
  // For CHEQUE_PENDING the title key becomes `cheque.depositRoot.pending.title`.
  const { picture: Picture, texts, button } = MESSAGES[route.name];
  // The form replaces itself with a confirmation, so going back from there would lead to the
  // screen that opened the form; the confirmations go to the bank tab instead.
  const leave = () =>
    route.name === 'CHEQUE_PENDING' ? goBack() : navigate('TABBAR', { screen: 'TABBAR_BANK' });

  return (
    <ChequePage>
      <Picture style={{ marginTop: scaleUsingHeight(40) }} />
      <PageHeading text={t(`${texts}.title`)} />
      <Typography.Text
        text={t(`${texts}.desc`)}
        family="MUKTA_REGULAR"
        weight="H4"
        color={THEME.info[500]}
        centered
      />
      <Buttons.Primary
        label={t(button)}
        withoutSpacing
        noMargin
        style={{ alignSelf: 'stretch', marginTop: 'auto' }}
        onPress={leave}
      />
    </ChequePage>
  );
}
