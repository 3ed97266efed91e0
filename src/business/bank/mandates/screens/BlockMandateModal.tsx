import type { ScreenProps } from '@/app/routes/records';
import { useRefuseMandate, useSuspendMandate } from '@/business/bank/mandates/hooks/useMandateActions';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';

const KINDS = {
  MODAL_MANDATE_REFUSE: { texts: 'mandates.actions.refuse', useBlock: useRefuseMandate },
  MODAL_MANDATE_SUSPEND: { texts: 'mandates.actions.suspend', useBlock: useSuspendMandate },
} as const;

/** The last question before the bank refuses a creditor's next debits. */
export function BlockMandateModal({ route }: ScreenProps<keyof typeof KINDS>) {
  const { t } = useTranslation();
  const { texts, useBlock } = KINDS[route.name];
  const [block, blocking] = useBlock(route.params.mandate);
  useNoWayBack(blocking);
  return (
    <MessageModal
      size={EnumModalSize.SMALL}
      picture={<BrokenCup size={110} />}
      title={t(`${texts}.title`)}
      text={t(`${texts}.details`)}
      buttons={[
        {
          label: t(`${texts}.confirm`),
          color: 'danger',
          loading: blocking.isLoading,
          staysOpen: true,
          onPress: block,
        },
        { label: t('common.cancel'), kind: 'Secondary', disabled: blocking.isLoading },
      ]}
    />
  );
}
