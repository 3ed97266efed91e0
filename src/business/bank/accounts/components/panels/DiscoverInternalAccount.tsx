/*
 * Invites the customer to open an internal account: a title, a paragraph with a stressed middle,
 * and a button that leads to the choice of an offer. Title and layout come from `InvitationPanel`,
 * which also sets the gap between paragraph and button, so the button drops its own spacing.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { InvitationPanel } from './InvitationPanel';

export function DiscoverInternalAccount() {
  const { t } = useTranslation();
  // The paragraph is split into three texts because only the middle one changes font. Each piece
  // needs its own `key`, and a translation must read on across all three in this order.
  const { navigate } = useNavigation<Navigation>();
  return (
    <InvitationPanel title={t('screens.discoverInternalAccount.title')}>
      <Typography.MixedText
        weight="H4"
        textFamily="MUKTA_REGULAR"
        textArray={[
          { key: '1', text: t('screens.discoverInternalAccount.descriptionPart1') },
          {
            key: 'bold',
            text: t('screens.discoverInternalAccount.descriptionBold'),
            textFamily: 'MUKTA_BOLD',
          },
          { key: '2', text: t('screens.discoverInternalAccount.descriptionPart2') },
        ]}
        style={{ lineHeight: scaleUsingWidth(22) }}
      />
      <Buttons.Primary
        label={t('screens.discoverInternalAccount.cta')}
        withoutSpacing
        noMargin
        onPress={() => navigate('KYC_SELECT_OFFER')}
      />
    </InvitationPanel>
  );
}
