/*
 * Draws the page of one guarantee by joining its fixed entry with the service that the offer has
 * under the same id. The entry decides which texts, modal button and sections there are; the
 * service supplies the web page, phone number and email, and a contact row without its value is
 * hidden. The web page appears in one of two places, depending on whether it serves for a claim or
 * an attestation.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useInsuranceServices } from '@/business/corporate/hooks/useInsuranceServices';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { callPhone } from '@/core/navigation/callPhone';
import { openURL } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { ClaimOnline } from '@/ui/icons/ClaimOnline';
import { Email } from '@/ui/icons/Email';
import { Phone } from '@/ui/icons/Phone';
import { ListCard } from '@/ui/list/ListCard';
import { WhitePage } from '@/ui/pages/WhitePage';
import type { Guarantee } from './guarantees';

const TEXT = { alignSelf: 'stretch', marginHorizontal: scaleUsingWidth(16) } as const;
/**
 * Shared by the headings of both tables, so that they look alike.
 */
const HEADING = { family: 'MONTSERRAT_SEMIBOLD', weight: 'H6', color: THEME.info.default } as const;

/** What a guarantee covers, and the ways to make use of it. */
export function InsuranceDetails({ guarantee }: { guarantee: Guarantee }) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  // A service that the offer lacks, or one without some of the fields, falls back to empty texts.
  // These are falsy, which is what hides the matching rows below.
  const { redirectionUrl = '', phone = '', email = '' } = useInsuranceServices()[guarantee.id] ?? {};
  // The row without its label, which each place adds. With `claim` it comes first among the
  // contacts; with `attestation` it gets a list of its own under a second heading; with
  // `undefined` it isn't drawn at all. `online` holds one value, so the row can't show twice.
  const online = {
    id: 'sinister',
    icon: ClaimOnline,
    hidden: !redirectionUrl,
    onPress: () => openURL(redirectionUrl),
  };

  return (
    <WhitePage outsideTabNavigation headerSize="large" style={{ gap: scaleUsingHeight(16) }}>
      <Typography.Text
        text={t(`screens.insurances.premium.${guarantee.texts}.desc`)}
        family="MUKTA_REGULAR"
        weight="H4"
        style={TEXT}
      />
      {guarantee.modal && (
        <Buttons.Ternary
          label={t(`screens.insurances.premium.${guarantee.texts}.button`)}
          withoutSpacing
          onPress={() => navigation.navigate(guarantee.modal.route)}
        />
      )}
      <Typography.Text
        {...HEADING}
        text={t(`screens.insurances.premium.${guarantee.texts}.titleTable`)}
        role="heading"
        style={TEXT}
      />
      <ListCard
        rows={[
          ...(guarantee.online === 'claim'
            ? [{ ...online, label: t(`screens.insurances.premium.${guarantee.texts}.sinisterOnline`) }]
            : []),
          {
            id: 'phone_number',
            icon: Phone,
            label: phone,
            desc: t(`screens.insurances.premium.${guarantee.texts}.desc_phone`),
            arrow: false,
            hidden: !phone,
            // The label and the call use the same value, so the user calls the number that is
            // shown.
            onPress: () => callPhone(phone),
          },
          { id: 'email', icon: Email, label: email, copy: true, hidden: !email },
        ]}
      />
      {guarantee.online === 'attestation' && (
        <>
          <Typography.Text
            {...HEADING}
            text={t(`screens.insurances.premium.${guarantee.texts}.titleTable2`)}
            role="heading"
            style={TEXT}
          />
          <Typography.Text
            text={t(`screens.insurances.premium.${guarantee.texts}.descTable2`)}
            family="MUKTA_REGULAR"
            weight="H4"
            style={TEXT}
          />
          <ListCard
            rows={[
              {
                ...online,
                label: t(`screens.insurances.premium.${guarantee.texts}.attestationOnline`),
              },
            ]}
          />
        </>
      )}
    </WhitePage>
  );
}
