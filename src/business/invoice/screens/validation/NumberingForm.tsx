/*
 * Lets the user choose the number and the days of a document, then previews or validates it. Both
 * requests take their body from getPayload and run through press, which keeps what was refused.
 * Their success handlers lead on, to the file viewer or to the summary. The numberings in refused
 * and failed are compared with the present one by identity, so an edit has to make a new object.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { SectionTitle } from '@/business/invoice/components/SectionTitle';
import { previewDocument, validateDocument } from '@/business/invoice/documentActions';
import { DOCUMENT_NUMBER_TAKEN } from '@/business/invoice/documentConstants';
import { selectDocumentsCount, selectDocumentsSettings } from '@/business/invoice/documentSelectors';
import type { PreviewOutcome, ValidationOutcome } from '@/business/invoice/documentTypes';
import { findNextDocumentNumber } from '@/business/invoice/findNextDocumentNumber';
import { useDocumentType } from '@/business/invoice/hooks/useDocumentType';
import { useEditorField } from '@/business/invoice/hooks/useEditorField';
import { MAX_DAYS_LENGTH, readDays } from '@/business/invoice/readDays';
import { TERMS_SETTINGS } from '@/business/invoice/termsSettings';
import { useSurvicateTriggerEvent } from '@/business/settings/hooks/useSurvicateTriggerEvent';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { isOlderThan } from '@/core/format/dateHelpers';
import { dayjs } from '@/core/format/frenchDates';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { NumberingField } from './NumberingField';
import { buildValidation, isNumberingValid, type Numbering, readNumber } from './numbering';

const TEXTS = 'screens.documentValidation';
const DATE = 'DD/MM/YYYY';
const KINDS = { INVOICE: 'invoice', ESTIMATE: 'estimate' } as const;
/** The company's age in days from which its user is asked what they think. */
const SURVEY_AGE = 20;

/** Asks those who know the application for their opinion. Whom, is decided before the lists hold the new document. */
function useInvoicingSurvey() {
  const createdAt = useSelector(selectCorporate)?.createdAt;
  const count = useSelector(selectDocumentsCount);
  // The && stops before isOlderThan when there is no creation date, so the `!` holds. With a count
  // of 1 the condition is false whatever the age.
  return useSurvicateTriggerEvent({
    actionName: BRAND_CONFIG.survicateEvents.INVOICING,
    additionalCheckCondition: Boolean(createdAt) && isOlderThan(createdAt!, SURVEY_AGE) && count >= 2,
  });
}

/** The number and the days of a document, with which it is issued, or looked at before. */
export function NumberingForm({ lastDocumentNumber }: { lastDocumentNumber: string }) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const type = useDocumentType();
  const documentId = useEditorField('id') ?? '';
  const settings = useSelector(selectDocumentsSettings);
  const { triggerEvent } = useInvoicingSurvey();

  // Fixed at the first render, so the day shown is the day sent. With the form opened on the 31st
  // at 23:59 and confirmed at 00:01, the order still carries the 31st, but with the time 00:01.
  const [issuedOn] = useState(() => dayjs());
  // Filled in once: a last number or settings that change later don't overwrite what the user has
  // typed. Settings without a number of days give an empty field.
  const [numbering, setNumbering] = useState<Numbering>(() => ({
    documentNumber: findNextDocumentNumber(lastDocumentNumber),
    days: String(settings[TERMS_SETTINGS[type].validity] ?? ''),
  }));
  /** What the server has refused. Any change is worth another try. */
  const [refused, setRefused] = useState<Numbering>();
  /** The first that failed. Its order may have been carried out all the same, without what was changed since. */
  const [failed, setFailed] = useState<Numbering>();
  const [isTouched, setIsTouched] = useState(false);
  const { documentNumber, days } = numbering;
  const number = readNumber(numbering);
  // After a refusal both buttons stay disabled until the numbering is another object. Typing a
  // letter and deleting it again is enough.
  const isValid = numbering !== refused && isNumberingValid(numbering, lastDocumentNumber);
  const getPayload = () => ({ documentId, documentValidation: buildValidation(type, numbering, issuedOn) });

  const [validate, validation] = useAsync(() => validateDocument(getPayload()), {
    onSuccess(outcome: ValidationOutcome) {
      // A failure comes in as an Error among the outcomes. The oldest one is kept: if A fails and
      // then B, failed remains A.
      if (outcome instanceof Error) setFailed(failed ?? numbering);
      if (!('id' in outcome)) return;
      // Suppose an order with 30 days fails, the user types 45, and the server answers with the
      // earlier order: the message then says that the document was already validated. Pressed
      // again without an edit, numbering is still the failed object and the message is the usual
      // one.
      const wasChanged = outcome.isEarlierOrder && numbering !== failed;
      const title = t(`screens.documentSummary.${wasChanged ? 'alreadyValidated' : 'notificationMessage'}`);
      dispatch(setAlertMessage({ title, type: wasChanged ? EnumTypeAlert.Info : EnumTypeAlert.Success }));
      navigation.navigate('INVOICE_DOCUMENT_SUMMARY');
    },
  });
  // The document beneath is being issued: what is changed there now would be lost.
  useNoWayBack(validation);
  // The validation button stays usable during a preview, so a preview can come back while a
  // validation runs. The handler then drops the file.
  const [preview, previewing] = useAsync(() => previewDocument(getPayload()), {
    onSuccess(outcome: PreviewOutcome) {
      // The validation would end unseen beneath the file.
      if (!('base64PDF' in outcome) || validation.isRunning()) return;
      // The viewer knows a preview by the `data:` at its start, and then doesn't load the stored
      // file.
      const uri = `data:application/pdf;base64,${outcome.base64PDF}`;
      navigation.navigate('INVOICE_DOCUMENT_FILE_VIEWER', { source: { uri } });
    },
  });

  async function press(run: () => Promise<ValidationOutcome | PreviewOutcome | null>) {
    // A second tap while the next page comes would issue the document again.
    if (!navigation.isFocused()) return;
    setIsTouched(true);
    const outcome = await run();
    // This is the numbering of the render in which the button was pressed: an edit made while
    // waiting is a new object and isn't blocked. An outcome without an `error` key leaves the same
    // numbering free for another try.
    if (outcome && 'error' in outcome) setRefused(numbering);
    if (outcome && 'id' in outcome) triggerEvent();
  }

  // A refusal comes first. After FA-0199, typing "FA-0199 " is an error too, as the number is
  // compared without its outer spaces. An empty number gets the same text, but the field then has
  // no legend to show it in.
  function describeNumberError() {
    if (numbering === refused) return t(`errors.back.${DOCUMENT_NUMBER_TAKEN}`);
    const isWrong = number === '' || number === lastDocumentNumber;
    return isWrong ? t(`${TEXTS}.numberTaken`) : undefined;
  }
  // Makes a new object even when the text is the same, which is what lifts a refusal.
  const change = (part: Partial<Numbering>) => setNumbering({ ...numbering, ...part });
  const label = (name: 'lastNumber' | 'nextNumber' | 'period' | 'dueDate') =>
    t(`${TEXTS}.${KINDS[type]}.${name}`);

  // Days that can't be read count as 0 for the due date, which then equals the day of issue.
  // Issued on 01/03 with 30 days, the document is due on 31/03.
  return (
    <>
      <SectionTitle text={t(`${TEXTS}.numerotation`)} />
      {lastDocumentNumber ? <NumberingField label={label('lastNumber')} value={lastDocumentNumber} /> : null}
      <NumberingField
        label={label('nextNumber')}
        value={documentNumber}
        onChangeText={(text) => change({ documentNumber: text })}
        error={describeNumberError()}
        touched={isTouched}
        withLegend={number !== ''}
        autoCapitalize="words"
        returnKeyType="done"
        onSubmitEditing={Keyboard.dismiss}
      />
      <SectionTitle text={t(`${TEXTS}.validationDate`)} style={{ marginTop: scaleUsingHeight(20) }} />
      <NumberingField label={t(`${TEXTS}.emissionDate`)} value={issuedOn.format(DATE)} />
      <NumberingField
        label={label('period')}
        value={days}
        onChangeText={(text) => change({ days: text })}
        error={Number.isNaN(readDays(days)) ? 'invalid' : undefined}
        touched={isTouched}
        keyboardType="numeric"
        maxLength={MAX_DAYS_LENGTH}
      />
      <NumberingField
        label={label('dueDate')}
        value={issuedOn.add(readDays(days) || 0, 'day').format(DATE)}
      />
      <Buttons.Secondary
        label={t(`${TEXTS}.preview`)}
        withoutSpacing
        disabled={!isValid || validation.isLoading}
        loading={previewing.isLoading}
        onPress={() => press(preview)}
        style={{ marginTop: scaleUsingHeight(24), marginBottom: scaleUsingHeight(12) }}
      />
      <Buttons.Primary
        label={t(`screens.addEditDocument.${type}.button`)}
        withoutSpacing
        disabled={!isValid}
        loading={validation.isLoading}
        onPress={() => press(validate)}
      />
    </>
  );
}
