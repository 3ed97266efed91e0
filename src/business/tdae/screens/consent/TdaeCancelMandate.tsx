import { useDeleteTdaeMandate } from '@/business/tdae/hooks/useDeleteTdaeMandate';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';

const GROUP = 'screens.services.urssaf.cancelTdaeMandate.modal';

/** Asks before the mandate ends by which we declare for the company. */
export function TdaeCancelMandate() {
  const { t } = useTranslation();
  const [cancel, { isLoading }] = useDeleteTdaeMandate();
  return (
    <MessageModal
      size={EnumModalSize.SMALL}
      // The small card has to hold all of the text.
      picture={<BrokenCup size={80} />}
      title={t(`${GROUP}.title`)}
      text={t(`${GROUP}.text`)}
      buttons={[
        { label: t('common.cancel'), kind: 'Secondary' },
        {
          label: t(`${GROUP}.cta`),
          kind: 'Primary',
          color: 'danger',
          staysOpen: true,
          loading: isLoading,
          onPress: cancel,
        },
      ]}
    />
  );
}
