/*
 * Shows a heading with an explanation and a button that opens the contact with the support. Both
 * the change of phone and the forgotten code use it, and only their texts differ. It brings no
 * modal of its own, so the caller has to provide one around it.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { SupportChat } from '@/ui/icons/SupportChat';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { SettingHeading } from './SettingHeading';

/** Something that only the support can change. */
export function AskSupport({ title, desc }: { title: string; desc: string }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // The button stands outside the scroll view, so it stays in reach when a long text scrolls. Its
  // label is the same for every caller.
  return (
    <View
      style={{
        flex: 1,
        alignSelf: 'stretch',
        padding: scaleUsingWidth(20),
        paddingTop: 0,
        gap: scaleUsingHeight(8),
      }}
    >
      <ModalScrollView>
        <SettingHeading icon={SupportChat} title={title} desc={desc} />
      </ModalScrollView>
      <Buttons.Primary
        label={t('screens.userSettings.security.scaDevice.changeDevice.cta')}
        withoutSpacing
        noMargin
        onPress={() => navigate('MODAL_CONTACT_SUPPORT')}
      />
    </View>
  );
}
