/*
 * Asks where taxes are paid, with a checkbox each for France, the United States and other
 * countries, and one more confirmation for a company. The answers, the condition for submitting
 * and the update itself come from `useResidenceChoiceForm`; this screen draws them and passes
 * changes back. The company in the store chooses the wording and whether the confirmation appears.
 * Without a company nothing is drawn, and if it is missing at the start the screen is left.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useFirebaseLogEvent } from '@/core/analytics/useFirebaseLogEvent';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Message } from '@/ui/block/Message';
import { CheckboxWithLabel } from '@/ui/forms/CheckboxWithLabel';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import { ModalScrollView } from '@/ui/modals/ModalScrollView';
import { useResidenceChoiceForm } from './useResidenceChoiceForm';

const TEXTS = 'screens.kyc.identity.fiscalResidence';

/**
 * Each name is also the key of its answer in the form, so one loop can read `answers[name]` and
 * write `change({ [name]: value })`. `as const` keeps the names as literal types, which that
 * lookup relies on. The labels are translation keys, translated only when drawn.
 */
const COUNTRIES = [
  { name: 'isFRPerson', label: `${TEXTS}.france` },
  { name: 'isUSPerson', label: `${TEXTS}.unitedStates` },
  { name: 'hasOtherFiscalResidences', label: `${TEXTS}.otherCountry` },
] as const;

/** Where the user, or the company, pays taxes. */
export function ResidenceChoiceScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const corporate = useSelector(selectCorporate);
  const { logFirebaseEvent } = useFirebaseLogEvent();
  // This has to stand above the early return for a missing company, because React needs the same
  // hooks in the same order on every render. The form hook must therefore cope with an undefined
  // company.
  const { answers, change, canSubmit, submit, isLoading } = useResidenceChoiceForm(corporate);
  // Only at the start: a sign-out takes the company away too, and leads elsewhere itself.
  const start = useEffectEvent(() => {
    // Comes before the check for a company, so the event is logged even when the screen is left at
    // once.
    logFirebaseEvent('id_verification_started');
    if (!corporate) goBackWithRef();
  });
  // The empty list ties this to mounting. As an effect event, `start` still reads the current
  // company and logger without being a dependency; listing the company would send the user back
  // whenever it vanished later.
  useEffect(() => start(), []);

  // Covers the moment before the way back takes effect as well as a company that vanishes later.
  // Below this line `corporate` is certain to be there.
  if (!corporate) return null;
  const question = { weight: 'H4', centered: true } as const;
  // The two messages exclude each other, and the error wins: with both the United States and
  // another country ticked only the error is shown, with just another country only the first
  // message. The confirmation appears whenever `isPhysicalPerson` is not truthy, so a company
  // record without that value gets it too. The line above a row starts at the second one, which
  // leaves the top edge of the box free.
  return (
    <ModalScrollView
      containerStyle={{ flexGrow: 1, padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}
    >
      <View>
        <Typography.Text {...question} text={t(`${TEXTS}.desc.part1`)} family="MUKTA_BOLD" />
        <Typography.Text
          {...question}
          text={t(`${TEXTS}.desc.${corporate.isPhysicalPerson ? 'part2IsPhysicalPerson' : 'part2'}`)}
          family="MUKTA_REGULAR"
        />
      </View>
      <WhiteRoundedContainer radius={16} shadowed withDefaultPadding={false}>
        {COUNTRIES.map(({ name, label }, index) => (
          <CheckboxWithLabel
            key={name}
            value={answers[name]}
            onChange={(value) => change({ [name]: value })}
            label={() => <Typography.Text text={t(label)} family="MUKTA_BOLD" weight="H4" />}
            style={[
              {
                marginHorizontal: 0,
                paddingHorizontal: scaleUsingWidth(16),
                paddingTop: scaleUsingHeight(14),
              },
              index > 0 && { borderTopWidth: 1, borderTopColor: THEME.info[100] },
            ]}
          />
        ))}
      </WhiteRoundedContainer>
      {answers.hasOtherFiscalResidences && !answers.isUSPerson && (
        <Message
          title={t(`${TEXTS}.otherCountryAlert.title`)}
          content={t(`${TEXTS}.otherCountryAlert.message`)}
        />
      )}
      {answers.isUSPerson && (
        <Message
          variant="error"
          title={t(`${TEXTS}.isUSPersonAlert.title`)}
          content={t(`${TEXTS}.isUSPersonAlert.message`)}
        />
      )}
      {!corporate.isPhysicalPerson && (
        <View>
          <CheckboxWithLabel
            value={answers.confirm}
            onChange={(confirm) => change({ confirm })}
            label={() => (
              <Typography.Text
                text={t(`${TEXTS}.confirmNotFiscalActive`)}
                family="MUKTA_REGULAR"
                weight="H5"
                style={{ lineHeight: scaleUsingWidth(20) }}
              />
            )}
          />
          <Buttons.Ternary
            label={t('common.learnMore')}
            withoutSpacing
            onPress={() => navigation.navigate('KYC_RESIDENCE_CHOICE_INFORMATION')}
          />
        </View>
      )}
      <View style={{ marginTop: 'auto' }}>
        <Buttons.Primary
          label={t('common.next')}
          withoutSpacing
          noMargin
          disabled={!canSubmit}
          loading={isLoading}
          onPress={submit}
        />
      </View>
    </ModalScrollView>
  );
}
