/*
 * Gathers the customer's consent and then posts the mandate. The tick lives in this screen alone
 * and unlocks the button, which shows the request while it runs. The terms behind the link come
 * from the offered service and not from the texts, and the help button opens a section of the
 * support pages.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { useAdditionalServices } from '@/business/services/hooks/useAdditionalServices';
import { useOpenZendeskSection } from '@/business/settings/hooks/useOpenZendeskSection';
import { ZENDESK } from '@/business/settings/ZENDESK';
import { TdaeCard } from '@/business/tdae/components/TdaeCard';
import { usePostTdaeMandate } from '@/business/tdae/hooks/usePostTdaeMandate';
import { makeLink } from '@/business/tdae/urssafLink';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { openURL } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { InformationContainer } from '@/ui/block/InformationContainer';
import { CheckboxWithLabel } from '@/ui/forms/CheckboxWithLabel';
import { OkRounded } from '@/ui/icons/OkRounded';

/**
 * The label of the checkbox is one sentence in three pieces, cgu1 to cgu3, with the middle one as
 * the link to the terms. Translations have to keep that split.
 */
const GROUP = 'screens.services.urssaf.authorizationRequest';

/** Asks for the mandate by which we declare in the company's name. */
export function TdaeAuthorizationRequestScreen() {
  const { t } = useTranslation();
  // Starts unticked at each mount, so consent given on an earlier visit doesn't carry over.
  const [isAccepted, setIsAccepted] = useState(false);
  const [authorize, { isLoading }] = usePostTdaeMandate();
  const openSection = useOpenZendeskSection();
  // One id is asked for, so the first entry is the one wanted. It may be absent, hence the
  // optional steps in the next line.
  const [service] = useAdditionalServices([EnumOfferServiceId.URSSAF]).additionalServices;
  // While this is undefined the link is still shown, but a press on it does nothing. The checkbox
  // and the button don't depend on it.
  const termsUrl = service?.termsOfUse?.url;

  // With returnObjects the text under `informations` comes back as a list, and each entry becomes
  // a row with the same icon. A plain string there would break the call of map.
  return (
    <TdaeCard
      header={t(`${GROUP}.header.title`)}
      title={t(`${GROUP}.title`)}
      buttons={
        <>
          <View style={{ padding: scaleUsingWidth(12), borderRadius: 16, backgroundColor: THEME.info[90] }}>
            <CheckboxWithLabel
              value={isAccepted}
              onChange={setIsAccepted}
              label={({ color }) => (
                <MixedText
                  weight="H5"
                  textFamily="MUKTA_REGULAR"
                  textArray={[
                    { key: 'before', text: t(`${GROUP}.cgu1`), color },
                    makeLink(t(`${GROUP}.cgu2`), () => termsUrl && openURL(termsUrl)),
                    { key: 'after', text: t(`${GROUP}.cgu3`), color },
                  ]}
                />
              )}
            />
            <Buttons.Primary
              label={t(`${GROUP}.button`)}
              withoutSpacing
              noMargin
              disabled={!isAccepted}
              loading={isLoading}
              onPress={authorize}
            />
          </View>
          <Buttons.Ternary
            label={t('common.learnMore')}
            withoutSpacing
            onPress={() => openSection(ZENDESK.HelpSections.TDAE_URSSAF)}
          />
        </>
      }
    >
      <InformationContainer
        variant="primary"
        data={t(`${GROUP}.informations`, { returnObjects: true }).map((label) => ({
          icon: OkRounded,
          label,
        }))}
        style={{ marginVertical: 0, paddingVertical: 4 }}
      />
    </TdaeCard>
  );
}
