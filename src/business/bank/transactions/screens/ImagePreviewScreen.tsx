import { Image } from 'react-native';
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { PdfView } from '@/platform/pdf';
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
        {isPdf ? (
          <PdfView uri={uri} />
        ) : (
          <Image
            source={{ uri }}
            accessibilityLabel={t('common.preview')}
            resizeMode="cover"
            style={{ flex: 1, alignSelf: 'stretch' }}
          />
        )}
      </ModalBody>
    </Modal>
  );
}
