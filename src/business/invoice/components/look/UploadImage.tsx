import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { loadSettings } from '@/business/invoice/documentActions';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { alertOf } from '@/core/alerts/alertOf';
import { comesToFront } from '@/core/navigation/screenPosition';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { choosePicture, mayReadPictures } from '@/platform/pictures';
import { Plus } from '@/ui/icons/Plus';
import { List } from '@/ui/list/List';

/** Gives the address of the stored picture, or nothing when none was chosen. */
async function pickAndUpload(pageKey: string): Promise<string | undefined> {
  if (Platform.OS !== 'ios' && !(await mayReadPictures())) return undefined;
  const picture = await choosePicture({ quality: 1 });
  // Nothing closes an iPhone's pictures when the sign-out closes the page beneath them.
  if (picture.cancelled || !(await comesToFront(pageKey))) return undefined;
  return (await InvoiceApi.postLogo(picture.uri)).logo;
}

type UploadImageProps = {
  /** The address of the picture that is stored, if there is one. */
  image: string;
  onChange: (image: string) => void;
};

/** Shows the logo, and stores another one as soon as it is chosen. After a failure the former one stays. */
export function UploadImage({ image, onChange }: UploadImageProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { key } = useRoute();
  const [upload, { isLoading }] = useAsync(() => pickAndUpload(key), {
    onSuccess: (stored) => stored && onChange(stored),
    onError: (error) => dispatch(alertOf(error, 'errors.front.unknown_error')),
  });
  // One that was chosen here before is in no settings yet.
  useEffect(() => void dispatch(loadSettings()), [dispatch]);
  if (isLoading) {
    return (
      <View style={{ alignItems: 'center', justifyContent: 'center', minHeight: 75 }}>
        <PageLoader />
      </View>
    );
  }
  const row = { desc: t('document.parameters.uploadImage.desc'), onPress: upload };
  return image ? (
    <List.ItemEntity {...row} image={image} label={t('document.parameters.uploadImage.changeElement')} />
  ) : (
    <List.Item
      {...row}
      icon={Plus}
      iconSize={32}
      withBackgroundIcon={false}
      label={t('document.parameters.uploadImage.addElement')}
    />
  );
}
