/*
 * Shows a PDF or an image from a uri in a modal, under a loader until it has loaded. The state
 * outcome decides what is drawn: undefined means loading, 'shown' takes the loader away, and
 * 'failed' puts an error with a retry in place of the view.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { Typography } from '@/design-system/components/typography/Typography';
import { PdfView } from '@/platform/pdf';
import { GenericError } from '@/ui/block/GenericError';
import { Cross } from '@/ui/icons/Cross';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalHeader } from '@/ui/modals/ModalHeader';

/** A receipt or a document in full size. */
export function ImagePreviewScreen({
  route: {
    params: { uri, isPdf = false },
  },
}: ScreenProps<'MODAL_IMAGE_PREVIEW'>) {
  const { t } = useTranslation();
  // Key of the view: going from 0 to 1 makes React mount a new one instead of reusing the one that
  // failed.
  const [attempt, setAttempt] = useState(0);
  // While this is undefined the view is mounted already, because only its own events end the
  // loading. Hence the loader lies over it instead of replacing it.
  const [outcome, setOutcome] = useState<'shown' | 'failed'>();
  // Shared by both kinds of view; one that reports neither event would stay under the loader.
  const listeners = { onLoad: () => setOutcome('shown'), onError: () => setOutcome('failed') };

  function retry() {
    // Brings back the view and the loader, which a failure had removed.
    setOutcome(undefined);
    setAttempt(attempt + 1);
  }
  return (
    <Modal backIcon={Cross} size={EnumModalSize.LARGE}>
      <ModalHeader>
        <Typography.Text
          text={t('common.preview')}
          role="heading"
          family="MONTSERRAT_BOLD"
          weight="H5"
          centered
          style={{ letterSpacing: 0.36 }}
        />
      </ModalHeader>
      <ModalBody padding={0}>
        {outcome === 'failed' && <GenericError onRefreshPress={retry} />}
        {outcome !== 'failed' && isPdf && <PdfView key={attempt} uri={uri} {...listeners} />}
        {outcome !== 'failed' && !isPdf && (
          <Image
            key={attempt}
            source={{ uri }}
            accessibilityLabel={t('common.preview')}
            resizeMode="cover"
            style={{ flex: 1, alignSelf: 'stretch' }}
            {...listeners}
          />
        )}
        {!outcome && (
          <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}>
            <PageLoader />
          </View>
        )}
      </ModalBody>
    </Modal>
  );
}
