/*
 * Adds, changes or deletes one line of the document in a modal. The route may carry a line: with
 * one the form starts from its values, without one it starts a new line. The form works on its own
 * copy of the values, and the document changes only when saving or deleting dispatches to the
 * store, after which the modal leads back to the editor. Because a save of the document can run
 * meanwhile, the line's current id is looked up on each render and not taken from the route.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { type UseFormReturn, useWatch } from 'react-hook-form';
import { Keyboard, Platform, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Navigation, ScreenProps } from '@/app/routes/records';
import { Divider } from '@/business/invoice/components/Divider';
import { LoadedSettings } from '@/business/invoice/components/LoadedSettings';
import { SectionTitle } from '@/business/invoice/components/SectionTitle';
import { TotalRow } from '@/business/invoice/components/TotalRow';
import {
  addDocumentEditorService,
  deleteDocumentEditorService,
  updateDocumentEditorService,
} from '@/business/invoice/documentSlice';
import type { DocumentItem, DocumentsSettings } from '@/business/invoice/documentTypes';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { replaceCommasWithDots } from '@/business/invoice/replaceCommasWithDots';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { createUuid } from '@/core/ids/createUuid';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Fonts } from '@/design-system/components/typography/Fonts';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FormTextField } from '@/ui/forms/FormTextField';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { Cross } from '@/ui/icons/Cross';
import { DeleteTrash } from '@/ui/icons/DeleteTrash';
import { List } from '@/ui/list/List';
import { Modal } from '@/ui/modals/Modal';
import { ModalTitle } from '@/ui/modals/ModalTitle';
import {
  buildLine,
  getLineSchema,
  getTotalVAT,
  getTotalWithoutVAT,
  type LineValues,
  readLine,
  writeUsualRate,
} from './lineForm';

const TEXTS = 'screens.addEditDocumentService';

/** Fills the field of the rate when VAT is switched on in its settings, and empties it when it is switched off. */
function useVatUpkeep(form: UseFormReturn<LineValues>, settings: DocumentsSettings) {
  // The effect below depends on these two values, so it runs on mounting and whenever one of them
  // changes, for example after a visit to the VAT settings.
  const { hasVAT, VATRate } = settings;
  // An effect event sees the latest settings and form without being a dependency, so typing in the
  // form does not start the effect again.
  const follow = useEffectEvent(() => {
    // With VAT on, a rate already typed wins: '10' stays '10', and '' becomes the usual rate. With
    // VAT off the typed text is ignored, and writeUsualRate alone decides.
    const text = (hasVAT && form.getValues('VATRate')) || writeUsualRate(settings);
    // An unchanged text is checked, too: without VAT an empty one is right.
    form.setValue('VATRate', text, { shouldDirty: true, shouldValidate: true });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a rate that the user empties stays empty until then
  useEffect(() => follow(), [hasVAT, VATRate]);
}

/** The line's id in the document. A save that ends meanwhile may bring new ids, but leaves the lines in their places. */
function useLineId(line?: DocumentItem): string | undefined {
  const items = useEditorField('items') ?? [];
  // Keeps the list as it was when the modal opened; useState ignores the later lists passed to it.
  const [opened] = useState(items);
  // For a new line nothing matches and the place is -1, which yields no id below.
  const place = opened.findIndex(({ id }) => id === line?.id);
  // Say the second of three lines was opened: its place is 1, and after a save items[1] gives the
  // new id. If the count differs, places no longer correspond, and the original id is used. That
  // matters once the line itself is deleted, because items[1] would then be the line after it.
  return items.length === opened.length ? items[place]?.id : line?.id;
}

/**
 * Here line supplies the initial values, while id decides between updating and adding. They are
 * separate because the id can change while the form is open.
 */
type LineFormProps = { line?: DocumentItem; id?: string; settings: DocumentsSettings; close: () => void };

function LineForm({ line, id, settings, close }: LineFormProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  // Decides whether the field for the unit is rendered, and with it where the keyboard's next key
  // ends.
  const [hasUnit, setHasUnit] = useState(false);
  const { hasVAT } = settings;
  // The schema depends on hasVAT because what counts as a valid rate differs: an empty one is
  // right only without VAT.
  const { control, form, submit, canSubmit, isSaving } = useSavingForm({
    mode: 'all',
    schema: getLineSchema(hasVAT),
    defaultValues: readLine(line, settings),
    // An existing line keeps its id so that the update finds it, and a new one gets a fresh uuid.
    // The dispatch comes before closing, so the editor already shows the result when it is back in
    // front.
    save(values) {
      if (id) dispatch(updateDocumentEditorService(buildLine(values, id)));
      else dispatch(addDocumentEditorService(buildLine(values, createUuid())));
      close();
    },
  });
  useVatUpkeep(form, settings);
  // Follows every field, so the totals below are recalculated while the user types. The cast is
  // needed because useWatch types its values as possibly missing.
  const values = useWatch({ control }) as LineValues;
  // Undefined hides the row of the total with VAT further down.
  const totalWithVAT = getTotalVAT(values);

  // Undefined while the field is hidden, so that no other field tries to move the focus to it.
  const unit = hasUnit ? 'unit' : undefined;
  // Builds the props the fields have in common, and chains them through next. With VAT on and the
  // unit shown, the price leads to VATRate and that to unit; with VAT off, the price skips the
  // rate, which cannot be edited then. A field without a next one shows 'done'.
  const field = (name: keyof LineValues, next?: keyof LineValues) =>
    ({
      control,
      name,
      withLegend: false,
      isErrorShownWhenEmpty: false,
      maxLength: 150,
      autoCapitalize: 'none',
      returnKeyType: next ? 'next' : 'done',
      submitBehavior: next ? 'submit' : 'blurAndSubmit',
      // Together with submitBehavior 'submit', which does not blur the field, this moves the focus
      // without the keyboard closing in between.
      onSubmitEditing: () => (next ? form.setFocus(next) : Keyboard.dismiss()),
    }) as const;

  return (
    <>
      <SectionTitle text={t(`${TEXTS}.details`)} />
      <FormTextField {...field('name', 'description')} label={t(`${TEXTS}.form.name`)} />
      <FormTextField {...field('description', 'quantity')} label={t(`${TEXTS}.form.description`)} />
      <FormTextField
        {...field('quantity', 'unitPriceWithoutVAT')}
        label={t(`${TEXTS}.form.quantity`)}
        keyboardType="numeric"
      />
      <FormTextField
        {...field('unitPriceWithoutVAT', hasVAT ? 'VATRate' : unit)}
        label={t(`${TEXTS}.form.unitPriceWithoutVAT`)}
        // A deposit is deducted by a negative price, and the numeric keyboard of iPhones has no minus.
        keyboardType={Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric'}
      />
      <FormTextField
        {...field('VATRate', unit)}
        label={t(`${TEXTS}.advancedOptions.form.VAT`)}
        keyboardType="numeric"
        editable={hasVAT}
        format={replaceCommasWithDots}
      />
      <Typography.Link
        text={t(`${TEXTS}.form.${hasVAT ? 'notSubjectToVat' : 'subjectToVat'}`)}
        onPress={() => navigation.navigate('PARAMETERS_VAT')}
        style={{ paddingVertical: scaleUsingHeight(8), fontFamily: Fonts.FAMILIES.MUKTA_REGULAR }}
      />
      <List.ItemToggle
        label={t(`${TEXTS}.form.specifyUnit`)}
        checked={hasUnit}
        onPress={() => setHasUnit(!hasUnit)}
        style={{ marginHorizontal: scaleUsingWidth(-20) }}
      />
      {hasUnit && (
        <>
          <FormTextField {...field('unit')} label={t(`${TEXTS}.advancedOptions.form.unit`)} />
          <Typography.Text
            text={t(`${TEXTS}.form.timeDayPieceUnit`)}
            family="MUKTA_REGULAR"
            weight="H6"
            color={THEME.info[400]}
            style={{ marginLeft: scaleUsingWidth(14) }}
          />
        </>
      )}
      <View style={{ marginVertical: scaleUsingHeight(12) }}>
        <Divider />
      </View>
      <TotalRow label={t(`${TEXTS}.ht`)} amount={getTotalWithoutVAT(values)} theme="primary" />
      {totalWithVAT !== undefined && <TotalRow label={t(`${TEXTS}.ttc`)} amount={totalWithVAT} />}
      <Buttons.Primary
        label={t('common.save')}
        withoutSpacing
        disabled={!canSubmit}
        loading={isSaving}
        onPress={submit}
        style={{ marginTop: scaleUsingHeight(16) }}
      />
    </>
  );
}

/** Writes one line of the document in the editor: a new one, or that of the parameters. */
export function DocumentManagerServiceScreen({
  navigation,
  route,
}: ScreenProps<'MODAL_DOCUMENT_MANAGER_SERVICE'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Undefined when the screen was opened to add a line.
  const line = route.params;
  const id = useLineId(line);
  // Names the editor as its target instead of taking one step back, so a second call, as after a
  // double tap, still ends there.
  const close = () => navigation.navigate('APP', { screen: 'INVOICE_DOCUMENT_MANAGER' });

  // The bin is rendered only when there is an id, so a new line cannot get here. The parameter
  // hides the outer id, which may be undefined.
  function remove(id: string) {
    dispatch(deleteDocumentEditorService(id));
    close();
  }

  return (
    <Modal backIcon={Cross}>
      <ModalTitle
        text={t(`${TEXTS}.title`)}
        actionRight={
          id ? (
            <Buttons.Icon
              icon={<DeleteTrash color={THEME.danger.default} />}
              label={t('common.delete')}
              onPress={() => remove(id)}
            />
          ) : undefined
        }
      />
      <KeyboardAwareScrollViewWrapper contentContainerStyle={{ padding: scaleUsingWidth(20) }}>
        <LoadedSettings>
          {(settings) => <LineForm line={line} id={id} settings={settings} close={close} />}
        </LoadedSettings>
      </KeyboardAwareScrollViewWrapper>
    </Modal>
  );
}
