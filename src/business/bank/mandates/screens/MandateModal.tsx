import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { useActivateMandate } from '@/business/bank/mandates/hooks/useMandateActions';
import { EnumMandateStatus } from '@/business/bank/mandates/mandatesConstants';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { ListItemMandate } from './ListItemMandate';

const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ borderBottomWidth: 1, borderColor: THEME.info[100] }}>{children}</View>
);

function InformationItem({ label, description }: { label: string; description: string }) {
  return (
    <Row>
      <View style={{ paddingVertical: scaleUsingHeight(10) }}>
        <Typography.Text text={label.toUpperCase()} family="MUKTA_BOLD" weight="H6" color={THEME.info[400]} />
        <Typography.Text text={description} family="MUKTA_REGULAR" weight="H4" selectable />
      </View>
    </Row>
  );
}

/** What is known of a mandate, and what its owner can decide. */
export function MandateModal({ navigation, route }: ScreenProps<'MODAL_MANDATE_DETAILS'>) {
  const { t } = useTranslation();
  const { mandate, tab } = route.params;
  const { status, creditorName, creditorId, mandateId, lastCollectionDate } = mandate;
  const [activate, activating] = useActivateMandate(mandate);
  useNoWayBack(activating);
  const canActivate = tab === 'refused' && status !== EnumMandateStatus.CLOSED;

  return (
    <Modal backIcon={Cross}>
      <ModalHeader />
      <ModalScrollView containerStyle={{ paddingHorizontal: scaleUsingWidth(20) }}>
        <Row>
          <ListItemMandate
            label={t('mandates.modal.status')}
            labelColor={THEME.info[400]}
            status={status}
            style={{ paddingHorizontal: 0 }}
          />
        </Row>
        <InformationItem label={t('mandates.modal.beneficiary')} description={creditorName} />
        {lastCollectionDate ? (
          <InformationItem label={t('mandates.modal.lastCollectionDate')} description={lastCollectionDate} />
        ) : null}
        <InformationItem label={t('mandates.modal.rum')} description={mandateId} />
        <InformationItem label={t('mandates.modal.ics')} description={creditorId} />
      </ModalScrollView>
      <View style={{ padding: scaleUsingWidth(20), gap: scaleUsingHeight(12) }}>
        {tab === 'awaiting' && (
          <>
            <Buttons.Primary
              label={t('mandates.actions.autorise.action')}
              loading={activating.isLoading}
              withoutSpacing
              noMargin
              onPress={activate}
            />
            <Buttons.Secondary
              label={t('mandates.actions.refuse.action')}
              color="danger"
              // Of two orders side by side the slower answer would stay, not the later wish.
              disabled={activating.isLoading}
              withoutSpacing
              onPress={() => navigation.replace('MODAL_MANDATE_REFUSE', { mandate })}
            />
          </>
        )}
        {tab === 'active' && (
          <Buttons.Secondary
            label={t('mandates.actions.suspend.action')}
            color="danger"
            withoutSpacing
            onPress={() => navigation.replace('MODAL_MANDATE_SUSPEND', { mandate })}
          />
        )}
        {canActivate && (
          <Buttons.Secondary
            label={t('mandates.actions.activate.action')}
            loading={activating.isLoading}
            withoutSpacing
            onPress={activate}
          />
        )}
      </View>
    </Modal>
  );
}
