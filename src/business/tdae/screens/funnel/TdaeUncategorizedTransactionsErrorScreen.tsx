/*
 * Shows a modal with a picture, a title and two paragraphs, and a single button that goes back to
 * the page before. It reads no declaration data and changes none, so closing it leaves the funnel
 * where it was.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { scale, scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { Modal } from '@/ui/modals/Modal';
import { PausedPhone } from '@/ui/pictures/PausedPhone';

const GROUP = 'screens.services.urssaf.declaration.notCategorizedTransactionList.errorModal';

/** The customer has to know the turnover of the account himself. */
export function TdaeUncategorizedTransactionsErrorScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Shared by the three texts. The title spreads it first and then sets its own family and weight,
  // which win because later props override earlier ones; the colour is kept. The const assertion
  // preserves the literal types.
  const look = { family: 'MUKTA_REGULAR', weight: 'H4', color: THEME.info[600] } as const;
  // A width scale of exactly 1 still gets the large modal, anything above it the small one. In the
  // scroll view, flexGrow lets short content be centred in the full height, while longer content
  // can still scroll.
  return (
    <Modal backIcon={Cross} size={scale.width <= 1 ? EnumModalSize.LARGE : EnumModalSize.SMALL}>
      <ScrollView
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: 'center',
          gap: scaleUsingHeight(16),
          padding: scaleUsingWidth(24),
        }}
      >
        <View style={{ alignItems: 'center' }}>
          <PausedPhone size={133} />
        </View>
        <Typography.Text
          {...look}
          text={t(`${GROUP}.title`)}
          role="heading"
          family="MUKTA_BOLD"
          weight="H3"
          style={{ lineHeight: scaleUsingWidth(30) }}
        />
        <Typography.Text {...look} text={t(`${GROUP}.body_1`)} />
        <Typography.Text {...look} text={t(`${GROUP}.body_2`)} />
      </ScrollView>
      <Buttons.Primary label={t('common.understood')} onPress={() => navigation.goBack()} />
    </Modal>
  );
}
