/*
 * Edits the turnover of one place by type and shows the charges that it would make. The record,
 * the estimate and the memory give the initial values; what is typed then lives in
 * useTurnoverValues and is built into typedRecord, which feeds both the charge request and the
 * total. Charges are asked for when the page comes into view, when the initial values change and
 * when a field is left. The record is patched only by the button, and success moves the pager on.
 */
import { useEffect, useEffectEvent } from 'react';
import { Keyboard, View } from 'react-native';
import { HorizontalSeparator } from '@/business/tdae/components/HorizontalSeparator';
import { TdaeDeclarationSummaryTotal } from '@/business/tdae/components/TdaeDeclarationSummaryTotal';
import { useBeginAnew } from '@/business/tdae/hooks/useBeginAnew';
import { useGetTdaeAccountChargeEstimate } from '@/business/tdae/hooks/useGetTdaeAccountChargeEstimate';
import { usePatchTdaeRecord } from '@/business/tdae/hooks/usePatchTdaeRecord';
import { TdaeDeclarationFormField } from '@/business/tdae/screens/funnel/turnover/TdaeDeclarationFormField';
import { useTurnoverValues } from '@/business/tdae/screens/funnel/turnover/useTurnoverValues';
import { type EnumTdaeAccountTypes, EnumTdaeTurnoverTypes } from '@/business/tdae/tdaeConstants';
import { tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import type { TdaeMemory, TdaeRecord, TdaeTurnoverSet } from '@/business/tdae/tdaeTypes';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import type { PagerProps } from '@/ui/pager/PagerContext';

type TdaeDeclarationFormProps = Pick<PagerProps, 'goToNextPage' | 'isInViewPort'> & {
  tdaeRecord: TdaeRecord;
  accountType: EnumTdaeAccountTypes;
  /** Of the account, if it is one that we know. */
  accountId?: string;
  /**
   * Missing when there is nothing to suggest; the fields then hide their estimate line and nothing
   * is remembered for the account.
   */
  turnoverEstimate?: TdaeTurnoverSet;
  memory?: TdaeMemory;
};

/** The turnover of one place, by type, with the charges that it makes. */
export function TdaeDeclarationForm({
  goToNextPage,
  isInViewPort,
  tdaeRecord,
  accountType,
  accountId,
  turnoverEstimate,
  memory,
}: TdaeDeclarationFormProps) {
  const { t } = useTranslation();
  useBeginAnew({ isInViewPort });
  const [save, saving] = usePatchTdaeRecord(tdaeRecord, { onSuccess: goToNextPage });
  // Spread into each call that builds values or a record, so that they all speak of the same
  // place.
  const place = { accountType, accountId, tdaeRecord };
  const { initial, values, setValue } = useTurnoverValues(
    tdaeDeclaration.buildTdaeDeclarationInitialValue({ ...place, turnoverEstimate, memory }),
    saving.isLoading,
  );
  // False as soon as one value has a fraction: 1200 and 12.5 block the button and the request on
  // blur, while 1200 and 0 pass.
  const areWhole = Object.values(values).every(Number.isInteger);
  const typedRecord = tdaeDeclaration.buildRecordObject({ ...place, tdaeTurnover: values });
  const { fetchChargeEstimate, updateChargeEstimate, chargeEstimate, isChargeEstimateLoading, error } =
    useGetTdaeAccountChargeEstimate({ accountType, accountId, tdaeRecord: typedRecord });

  // Reads the newest typed values when it is called without being a dependency of the effect.
  // Typing alone therefore doesn't run the effect, which would ask for an estimate at each key.
  const estimateInView = useEffectEvent(updateChargeEstimate);
  // biome-ignore lint/correctness/useExhaustiveDependencies: also when the form in view is filled in anew
  useEffect(() => {
    if (isInViewPort) estimateInView();
  }, [isInViewPort, initial]);

  // isRunning is called at the moment of the blur, whereas isLoading only tells the state of the
  // last render. That matters when the button both saves and closes the keyboard in one press.
  function handleBlur() {
    // A field that is left because the page was must not take the place of the next page's request.
    if (isInViewPort && !saving.isRunning() && areWhole) updateChargeEstimate();
  }

  return (
    <View>
      {Object.values(EnumTdaeTurnoverTypes).map((turnoverType) => (
        <TdaeDeclarationFormField
          key={turnoverType}
          turnoverType={turnoverType}
          value={values[turnoverType]}
          turnoverEstimateAmount={turnoverEstimate?.[turnoverType]?.ht}
          onValueChange={setValue}
          onBlur={handleBlur}
        />
      ))}
      <HorizontalSeparator />
      <TdaeDeclarationSummaryTotal
        tdaeRecord={typedRecord}
        accountType={accountType}
        accountId={accountId}
        isLoading={isChargeEstimateLoading}
        chargeEstimate={chargeEstimate}
        error={error}
        fetchChargeEstimate={fetchChargeEstimate}
      />
      <Buttons.Primary
        label={t('screens.services.urssaf.declaration.form.next')}
        disabled={isChargeEstimateLoading || !!error || !areWhole}
        loading={saving.isLoading}
        withoutSpacing
        onPress={() => {
          // Builds on the record that save hands over, not on the one of this render: tdaeRecord
          // comes after the spread and so replaces the one in place. The second argument is keyed
          // by account; a place without an id has nothing to remember and passes an empty object.
          save(
            (record) =>
              tdaeDeclaration.buildRecordObject({ ...place, tdaeRecord: record, tdaeTurnover: values }),
            accountId
              ? { [accountId]: turnoverEstimate && tdaeDeclaration.remember(values, turnoverEstimate) }
              : {},
          );
          // Has to stay after save. Closing the keyboard takes the focus from the field and so
          // leads to handleBlur, which asks whether a save is running before it requests an
          // estimate.
          Keyboard.dismiss();
        }}
        style={{ marginTop: scaleUsingHeight(24) }}
      />
    </View>
  );
}
