/*
 * Shows the step in which the user is sent to his main phone to approve an action: a text ending
 * with that phone's name in bold, a spinner, and a box that leads to the support for those who
 * lost access to the phone. It keeps no state and sends no request. Nothing in it ends the waiting
 * either, so whoever renders it has to replace it once the answer is there.
 */
import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { ScaStep } from '@/business/sca/components/ScaStep';
import { ScaActionTextKey, type ScaActionType } from '@/business/sca/scaConstants';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { SupportChat } from '@/ui/icons/SupportChat';
import { PhoneSecure } from '@/ui/pictures/PhoneSecure';

/**
 * `type` selects the sentence by way of `ScaActionTextKey`, so each action type needs an entry
 * there and a text under `sca.scaRequest.desc`. `mainDeviceName` is shown as it is, without
 * translation.
 */
type ActionRequestProps = { type: ScaActionType; mainDeviceName: string };

/** Stands there until the user's main phone has answered: see `useHandleAction`. */
export function ActionRequest({ type, mainDeviceName }: ActionRequestProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();

  return (
    <ScaStep
      picture={<PhoneSecure />}
      title={t('sca.scaRequest.title')}
      text={
        <Typography.MixedText
          weight="H4"
          textFamily="MUKTA_REGULAR"
          style={{ textAlign: 'center' }}
          textArray={[
            { key: 'request', text: t(`sca.scaRequest.desc.${ScaActionTextKey[type]}`) },
            { key: 'phone', text: mainDeviceName, textFamily: 'MUKTA_BOLD' },
          ]}
        />
      }
      footer={
        <View
          style={{
            alignItems: 'center',
            padding: scaleUsingWidth(12),
            borderWidth: 1,
            borderRadius: 8,
            borderColor: THEME.info[100],
          }}
        >
          <Typography.Text
            text={t('sca.scaRequest.lostAccess')}
            family="MUKTA_REGULAR"
            weight="H5"
            color={THEME.info[500]}
            centered
          />
          <Buttons.Ternary
            label={t('sca.scaRequest.button')}
            icon={SupportChat}
            iconSize={24}
            withoutSpacing
            onPress={() => navigate('MODAL_CONTACT_SUPPORT')}
          />
        </View>
      }
    >
      <ActivityIndicator size="large" color={THEME.primary.default} />
    </ScaStep>
  );
}
