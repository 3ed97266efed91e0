/*
 * Offers a way on to somebody whose company the search didn't find. Two questions stand in one
 * frame, each with its own action: go back and search again, or open the modal for founding a
 * company. A button at the bottom closes the modal. It keeps no state and saves nothing; each way
 * out is a plain navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { Plus } from '@/ui/icons/Plus';
import { Search } from '@/ui/icons/Search';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { PageHeading } from '@/ui/pages/PageHeading';
import { MissingInformations } from '@/ui/pictures/MissingInformations';

/**
 * Prefix of the keys of the texts used here. The keys are put together at run time, so a search
 * for a full key such as `onboardingCorporate.notFound.headline` does not lead to this code.
 */
const TEXTS = 'onboardingCorporate.notFound';

/** What to do when the search doesn't find the company. */
export function OnboardingCorporateNotFound() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  // Both questions share this look. `as const` keeps the values as literals; as plain strings they
  // would be too wide for props that accept only certain names of fonts and weights.
  const question = { family: 'MUKTA_REGULAR', weight: 'H4', centered: true } as const;

  // The button for another search and the one that closes do the same: they go back to the page
  // beneath, which is the search when the modal was opened from there. The button for founding a
  // company goes forward instead, so this modal is not explicitly closed first.
  return (
    <Modal backIcon={Cross}>
      <ModalHeader />
      <ModalScrollView containerStyle={{ flexGrow: 1 }}>
        <ModalBody containerStyle={{ gap: scaleUsingHeight(16) }}>
          <MissingInformations />
          <PageHeading text={t(`${TEXTS}.headline`)} />
          <View
            style={{
              alignSelf: 'stretch',
              alignItems: 'center',
              gap: scaleUsingHeight(12),
              padding: scaleUsingWidth(16),
              borderWidth: 2,
              borderRadius: 16,
              borderColor: THEME.info[100],
            }}
          >
            <Typography.Text {...question} text={t(`${TEXTS}.noResult`)} />
            <Buttons.Ternary
              label={t(`${TEXTS}.actions.siren`)}
              icon={Search}
              iconSize={24}
              withoutSpacing
              onPress={goBackWithRef}
            />
            <Typography.Text {...question} text={t(`${TEXTS}.noSiren`)} />
            <Buttons.Ternary
              label={t(`${TEXTS}.actions.legalPlace`)}
              icon={Plus}
              iconSize={24}
              withoutSpacing
              onPress={() => navigation.navigate('MODAL_LEGAL_PLACE')}
            />
          </View>
        </ModalBody>
      </ModalScrollView>
      <Buttons.Secondary
        label={t('common.close')}
        onPress={goBackWithRef}
        style={{ marginBottom: scaleUsingHeight(16) }}
      />
    </Modal>
  );
}
