/*
 * Tells the customer that a ceiling stops the card for now, and leads on to the support or to the
 * page where the ceilings can be raised. The subject in the route's params picks the set of texts.
 * Neither button goes back before it navigates.
 */
import type { ScreenProps } from '@/app/routes/records';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { AlertModal } from '@/ui/modals/AlertModal';

/** A ceiling is reached: the card can't pay, or can't withdraw money, for a while. */
export function CeilingAlertScreen({ navigation, route }: ScreenProps<'MODAL_CARD_CEILINGS_ALERT'>) {
  const { t } = useTranslation();
  // Params are optional: without a subject the title comes from
  // "screens.cardCeilingsAlert.spend.title". Each subject needs the same three texts under its own
  // key: title, temporaryBlock and waitOrRaiseLimits.
  const texts = `screens.cardCeilingsAlert.${route.params?.subject ?? 'spend'}` as const;
  return (
    <AlertModal
      backIcon={Cross}
      titleIcon={<Cross size={50} />}
      title={t(`${texts}.title`)}
      buttons={
        <>
          <Buttons.Ternary
            label={t('common.needHelp')}
            onPress={() => navigation.navigate('MODAL_CONTACT_SUPPORT')}
          />
          <Buttons.Primary
            label={t('screens.cardCeilingsAlert.raiseMyLimits')}
            withoutSpacing
            noMargin
            onPress={() => navigation.navigate('APP_CARD_CEILINGS')}
          />
        </>
      }
    >
      <Typography.Text
        text={t(`${texts}.temporaryBlock`)}
        family="MUKTA_REGULAR"
        weight="H4"
        centered
        style={{ marginTop: 24 }}
      />
      <Typography.Text
        text={t(`${texts}.waitOrRaiseLimits`)}
        family="MUKTA_REGULAR"
        weight="H4"
        color={THEME.info[400]}
        centered
        style={{ marginTop: 12 }}
      />
    </AlertModal>
  );
}
