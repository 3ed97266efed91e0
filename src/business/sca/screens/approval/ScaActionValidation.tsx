/*
 * First step of answering a request: shows its title, origin and details with a warning against
 * fraud, and passes the user's choice on as `approve` to the step that checks the secret code.
 * Nothing is sent from here. A request that can't be read gets general texts and can be refused
 * but not accepted, as nobody should approve what they can't see.
 */
import { useFocusEffect } from '@react-navigation/native';
import { View } from 'react-native';
import { MessageDetails } from '@/business/sca/components/MessageDetails';
import { isReadable } from '@/business/sca/isReadable';
import { MDMessageTextKey, MDMessageType } from '@/business/sca/scaConstants';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { FraudulentOperation } from '@/business/sca/screens/approval/FraudulentOperation';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { PageHeading } from '@/ui/pages/PageHeading';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/** What is asked, and the two answers. */
export function ScaActionValidation({
  onFocus,
  goToNextPage,
  routeProps,
}: StepPageProps<object, { modirumMessage: ScaMessage }>) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  const { modirumMessage: message } = routeProps!;
  // Undefined for an unreadable request. This one value then switches the title, leaves out the
  // sentence on the origin and takes away the accept button.
  const segment = isReadable(message) ? MDMessageTextKey[message.type] : undefined;
  // The warning and the reject button exist for unreadable requests as well, hence a group of
  // texts of their own.
  const texts = `sca.operationValidation.${segment ?? 'unreadable'}` as const;
  const isSignIn = message.type === MDMessageType.CONNECTION;
  // The sentence ends with the name of the phone in bold, and is dropped when there is no name to
  // end it. A sign-in is the exception: its sentence stands alone, and a name that came along is
  // left out.
  const { deviceName } = message.signDataConverted ?? {};

  return (
    <ModalScrollView
      containerStyle={{
        flexGrow: 1,
        alignItems: 'center',
        gap: scaleUsingHeight(16),
        padding: scaleUsingWidth(20),
        paddingTop: 0,
      }}
    >
      <PageHeading
        text={t(
          segment
            ? `sca.operationValidation.${segment}.title`
            : 'sca.inAppNotification.connectionRequest.title',
        )}
      />
      {segment && (isSignIn || deviceName) ? (
        <Typography.MixedText
          weight="H4"
          textFamily="MUKTA_REGULAR"
          style={{ textAlign: 'center' }}
          textArray={[
            { key: 'request', text: t(`sca.operationValidation.${segment}.desc`) },
            { key: 'phone', text: (!isSignIn && deviceName) || '', textFamily: 'MUKTA_BOLD' },
          ]}
        />
      ) : null}
      <MessageDetails message={message} />
      <FraudulentOperation
        title={t(`${texts}.fraudulentOperation.title`)}
        desc={t(`${texts}.fraudulentOperation.desc`)}
      />
      <View
        style={{ alignSelf: 'stretch', flexGrow: 1, justifyContent: 'flex-end', gap: scaleUsingHeight(8) }}
      >
        <Buttons.Ternary
          label={t(`${texts}.rejectButton`)}
          color="danger"
          withoutSpacing
          onPress={() => goToNextPage({ approve: false })}
        />
        {segment && (
          <Buttons.Primary
            label={t(`sca.operationValidation.${segment}.acceptButton`)}
            withoutSpacing
            onPress={() => goToNextPage({ approve: true })}
          />
        )}
      </View>
    </ModalScrollView>
  );
}
