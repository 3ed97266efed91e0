/*
 * Lays out a fixed information modal: a heading, then a centred logo and three rows of icon and
 * text that scroll below it. `Paragraph` gives the rows one shape, and the screen hands it a ready
 * icon element and an already translated text. No data is fetched and no state is kept here.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Cross } from '@/ui/icons/Cross';
import { FrenchFlag } from '@/ui/icons/FrenchFlag';
import { Keldra } from '@/ui/icons/Keldra';
import { LockPad } from '@/ui/icons/LockPad';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { QuennelLogo } from '@/ui/pictures/QuennelLogo';

/**
 * Takes the icon as an element, not as a component, so its size is settled by the caller. `flex:
 * 1` gives the text the width that the icon and the gap leave; without it a long text could run
 * past the edge of the row instead of wrapping.
 */
function Paragraph({ icon, text }: { icon: ReactElement; text: string }) {
  return (
    <View style={{ flexDirection: 'row', gap: scaleUsingWidth(16) }}>
      {icon}
      <Typography.Text
        text={text}
        family="MUKTA_REGULAR"
        weight="H4"
        color={THEME.info[500]}
        style={{ flex: 1, lineHeight: scaleUsingWidth(22) }}
      />
    </View>
  );
}

/**
 * Built once when the module loads, as it depends on no props, so its sizes are the ones computed
 * at that moment. The radius of 15 is half the side of 30, which turns the square into a circle;
 * change both together.
 */
const lock = (
  <View
    style={{
      width: scaleUsingWidth(30),
      height: scaleUsingWidth(30),
      borderRadius: scaleUsingWidth(15),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: THEME.primary.default,
    }}
  >
    <LockPad size={10} color={THEME.white} />
  </View>
);

/** Presents the company behind the connector before the customer is sent to it. */
export function QuennelInformationsScreen() {
  const { t } = useTranslation();
  return (
    <Modal backIcon={Cross}>
      <ModalHeader>
        <Typography.Text
          text={t('screens.addAggregatedAccount.quennelInformations.title')}
          role="heading"
          family="MONTSERRAT_BLACK"
          weight="H4"
        />
      </ModalHeader>
      <ModalScrollView containerStyle={{ gap: scaleUsingHeight(24), padding: scaleUsingWidth(20) }}>
        <View style={{ alignItems: 'center' }}>
          <QuennelLogo />
        </View>
        <Paragraph
          icon={<Keldra size={30} />}
          text={t('screens.addAggregatedAccount.quennelInformations.description')}
        />
        <Paragraph
          icon={<FrenchFlag size={30} />}
          text={t('screens.addAggregatedAccount.quennelInformations.certification')}
        />
        <Paragraph icon={lock} text={t('screens.addAggregatedAccount.quennelInformations.encryption')} />
      </ModalScrollView>
    </Modal>
  );
}
