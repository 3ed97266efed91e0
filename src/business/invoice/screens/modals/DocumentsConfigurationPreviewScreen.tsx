/*
 * Shows the PDF whose address comes with the route, in a frame of A4 proportions. A single outcome
 * drives what the frame holds: a loader over the PDF at first, then the PDF alone, or an error
 * with a retry.
 */
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { PdfView } from '@/platform/pdf';
import { GenericError } from '@/ui/block/GenericError';
import { Message } from '@/ui/block/Message';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { ModalTitle } from '@/ui/modals/ModalTitle';

const TEXTS = 'screens.documentsConfiguration.preview';
const MARGIN = scaleUsingWidth(24);
/** Height to width. */
const A4_RATIO = Math.SQRT2;

/** A sample document in the look that was chosen. */
export function DocumentsConfigurationPreviewScreen({
  navigation,
  route,
}: ScreenProps<'MODAL_DOCUMENTS_CONFIGURATION_PREVIEW'>) {
  const { t } = useTranslation();
  // Measured once, when the screen mounts, so later changes of the window don't resize the frame.
  // With a window 375 wide and a margin of 24, the width is 375 - 48 = 327 and the height 327 ×
  // 1.414, about 462.
  const [width] = useState(() => Dimensions.get('window').width - 2 * MARGIN);
  // Undefined means that the PDF is still loading. The view is mounted in that state already,
  // beneath the loader, since it is what reports the load or the error. After a failure the error
  // block takes its place; a retry sets the outcome back to undefined, which mounts a new view and
  // so starts another load.
  const [outcome, setOutcome] = useState<'shown' | 'failed'>();
  return (
    <Modal backIcon={Cross}>
      <ModalTitle text={t(`${TEXTS}.title`)} />
      <ModalScrollView containerStyle={{ alignItems: 'center' }}>
        <View
          style={{
            width,
            height: width * A4_RATIO,
            justifyContent: 'center',
            borderWidth: 1,
            borderColor: THEME.info[100],
          }}
        >
          {outcome === 'failed' ? (
            <GenericError onRefreshPress={() => setOutcome(undefined)} />
          ) : (
            <PdfView
              uri={route.params.uri}
              onLoad={() => setOutcome('shown')}
              onError={() => setOutcome('failed')}
            />
          )}
          {!outcome && (
            <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}>
              <PageLoader />
            </View>
          )}
        </View>
        <Message withIcon content={t(`${TEXTS}.helper`)} style={{ width, marginTop: scaleUsingHeight(8) }} />
      </ModalScrollView>
      <Buttons.Secondary
        label={t(`${TEXTS}.close`)}
        onPress={navigation.goBack}
        style={{ marginVertical: scaleUsingHeight(8) }}
      />
    </Modal>
  );
}
