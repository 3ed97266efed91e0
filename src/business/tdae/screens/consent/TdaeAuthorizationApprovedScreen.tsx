/*
 * Confirms the authorization on a card whose single button leads back; it reads no business state
 * and sends nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { TdaeCard } from '@/business/tdae/components/TdaeCard';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Validated } from '@/ui/pictures/Validated';

const GROUP = 'screens.services.urssaf.authorizationApproved';

/** We may declare for the company from now on. */
export function TdaeAuthorizationApprovedScreen() {
  const { t } = useTranslation();
  // The button names no target, so the customer lands on whatever lies beneath. The screen
  // therefore has to be opened on top of another one.
  const navigation = useNavigation();
  return (
    <TdaeCard
      header={t(`${GROUP}.header.title`)}
      picture={Validated}
      title={t(`${GROUP}.title`)}
      buttons={
        <Buttons.Primary
          label={t(`${GROUP}.cta`)}
          withoutSpacing
          noMargin
          onPress={() => navigation.goBack()}
        />
      }
    >
      <Typography.Text text={t(`${GROUP}.body`)} family="MUKTA_REGULAR" weight="H4" centered />
    </TdaeCard>
  );
}
