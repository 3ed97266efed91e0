/*
 * Lists the contents of an offer as groups of rows that unfold. The offer type and the selected
 * service ids go into describeOffer, and its groups come back as one card each, with plain texts
 * passed on and lists of lines drawn first. For offers other than STRICTLY_MANAGEMENT_TOOLS a last
 * card opens the modal on what the package leaves out.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { EnumOfferType } from '@/business/corporate/corporateConstants';
import { selectSelectedOfferPackagesIds } from '@/business/corporate/corporateSelectors';
import { describeOffer, type OfferLine } from '@/business/settings/describeOffer';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { DocumentText } from '@/ui/icons/DocumentText';
import { OkRounded } from '@/ui/icons/OkRounded';
import { ListCard } from '@/ui/list/ListCard';
import { ListGroupTitle } from '@/ui/list/ListGroupTitle';
import { ListItemAccordeon } from '@/ui/list/ListItemAccordeon';
import { ListItemsAccordeon } from '@/ui/list/ListItemsAccordeon';

/**
 * Start of the two text keys that are put together below, so a search for a full key won't find
 * its use here.
 */
const OUT_PACKAGE_TEXTS = 'screens.kyc.card.selectOffer.information.outPackageDetails';

/**
 * Draws a row's information when describeOffer gives lines instead of a string. The keys come from
 * the lines and must differ within one row.
 */
const drawLines = (lines: OfferLine[]) => (
  <View>
    {lines.map(({ key, text, isBold, isSpaced }) => (
      <Typography.Text
        key={key}
        text={text}
        family={isBold ? 'MUKTA_BOLD' : 'MUKTA_REGULAR'}
        weight="H4"
        color={THEME.info[500]}
        style={isSpaced && { marginBottom: 20 }}
      />
    ))}
  </View>
);

/** All that an offer includes; one row is open at a time. */
export function ProfileInformationOffer({ activeOffer }: { activeOffer: EnumOfferType }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const services = useSelector(selectSelectedOfferPackagesIds);

  // All groups sit in one ListItemsAccordeon. A group's title serves as its React key, so two
  // groups of an offer can't share one; a group with an empty title gets no heading.
  return (
    <View style={{ alignSelf: 'stretch', gap: scaleUsingHeight(24), marginBottom: 80 }}>
      <ListItemsAccordeon>
        {describeOffer(activeOffer, services).map(({ title, rows }) => (
          <View key={title}>
            {title ? <ListGroupTitle title={title} /> : null}
            <ListCard
              rows={rows.map(({ information, ...row }) => ({
                ...row,
                component: ListItemAccordeon,
                icon: OkRounded,
                information: typeof information === 'string' ? information : drawLines(information),
              }))}
            />
          </View>
        ))}
      </ListItemsAccordeon>
      {activeOffer !== EnumOfferType.STRICTLY_MANAGEMENT_TOOLS && (
        <ListCard
          rows={[
            {
              id: 'outPackageDetails',
              icon: DocumentText,
              label: t(`${OUT_PACKAGE_TEXTS}.title`),
              desc: t(`${OUT_PACKAGE_TEXTS}.desc`),
              onPress: () => navigate('MODAL_OUT_PACKAGE_DETAILS'),
            },
          ]}
        />
      )}
    </View>
  );
}
