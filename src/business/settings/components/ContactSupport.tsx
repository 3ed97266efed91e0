/*
 * Lays out the help page in two parts, each opened by a Paragraph: a button to the help centre,
 * then a list of ways to reach someone. The component holds no state; two hooks supply the action
 * of the button and the rows of the list, so a change to what is offered belongs in them and not
 * in this layout.
 */
import { View } from 'react-native';
import { useContactRows } from '@/business/settings/hooks/useContactRows';
import { useOpenZendeskFAQ } from '@/business/settings/hooks/useOpenZendeskFAQ';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { ListCard } from '@/ui/list/ListCard';

const TEXTS = 'screens.helpAndAssistance';
/** That of the button between the texts. */
const MARGIN = scaleUsingWidth(16);

/**
 * Expects texts that are already translated, since it calls no translation itself.
 */
function Paragraph({ title, text }: { title: string; text: string }) {
  return (
    <View style={{ marginHorizontal: MARGIN, gap: scaleUsingHeight(8) }}>
      <Typography.Text text={title} family="MONTSERRAT_BOLD" weight="H4" />
      <Typography.Text text={text} family="MUKTA_REGULAR" weight="H4" color={THEME.info[500]} />
    </View>
  );
}

/** First the help centre, then those who answer in person. */
export function ContactSupport() {
  const { t } = useTranslation();
  const openFAQ = useOpenZendeskFAQ();
  // The rows go to the list unfiltered and in the order in which the hook returns them.
  const rows = useContactRows();

  return (
    <View style={{ alignSelf: 'stretch', paddingVertical: scaleUsingHeight(16) }}>
      <Paragraph title={t(`${TEXTS}.questions`)} text={t(`${TEXTS}.desc_questions`)} />
      <Buttons.Primary
        label={t(`${TEXTS}.button`)}
        onPress={openFAQ}
        style={{ marginTop: scaleUsingHeight(20), marginBottom: scaleUsingHeight(32) }}
      />
      <Paragraph title={t(`${TEXTS}.moreHelp`)} text={t(`${TEXTS}.desc_moreHelp`)} />
      <ListCard rows={rows} style={{ marginTop: scaleUsingHeight(20) }} />
    </View>
  );
}
