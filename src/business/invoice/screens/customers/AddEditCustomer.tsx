/*
 * Shows the form for a customer and saves it, as a new one or over an existing one. The customer
 * is flattened into strings for the fields by readCustomer, and put together again by
 * buildCustomer. The saving form gets an action from `save`, and after success the screen closes.
 * Whether a customer was found for the route's id decides between editing and creating.
 */
import { Keyboard, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { SectionTitle } from '@/business/invoice/components/SectionTitle';
import { addAndSelectCustomer, addCustomer, editCustomer } from '@/business/invoice/customerActions';
import { EnumFields, FORM } from '@/business/invoice/customerForm';
import { type State, selectCustomerById } from '@/business/invoice/customerSelectors';
import type { Customer, NewCustomer } from '@/business/invoice/customerTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { FormTextField } from '@/ui/forms/FormTextField';
import { nameRule, object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalTitle } from '@/ui/modals/ModalTitle';

/**
 * All fields are strings, also the optional ones: an empty field is '', not undefined.
 */
type Values = Record<EnumFields, string>;

/**
 * Fields without an entry here, such as country or phone, don't keep the form from being saved.
 */
const SCHEMA = object({
  name: nameRule(),
  address: string().required(),
  zipCode: string().required(),
  city: string().required(),
  email: string().trim().email(),
});

/**
 * The fields of all sections in one row. A field's `order` counts from 1 and the index from 0, so
 * FIELDS[order] is the next field: the one with order 1 leads to FIELDS[1]. After the last there
 * is none, and the keyboard closes. The orders in FORM must therefore run on across the sections.
 */
const FIELDS = FORM.flatMap(({ fields }) => fields);

/**
 * Some names differ between form and customer: `address` is the street, `sirenSiret` is
 * sirenOrSiret and `vat` is VATNumber. A change here needs its counterpart in buildCustomer.
 */
const readCustomer = (customer?: Customer): Values => ({
  name: customer?.name ?? '',
  address: customer?.address?.street ?? '',
  addressAdditional: customer?.address?.addressAdditional ?? '',
  zipCode: customer?.address?.zipCode ?? '',
  city: customer?.address?.city ?? '',
  country: customer?.address?.country ?? '',
  sirenSiret: customer?.sirenOrSiret ?? '',
  vat: customer?.VATNumber ?? '',
  email: customer?.email ?? '',
  phone: customer?.phone ?? '',
});

/**
 * Emptied fields are passed on as '' rather than left out, so that they replace the former value
 * when an edited customer is merged.
 */
const buildCustomer = (values: Values): NewCustomer => ({
  name: values.name,
  email: values.email,
  phone: values.phone,
  address: {
    street: values.address,
    addressAdditional: values.addressAdditional,
    zipCode: values.zipCode,
    city: values.city,
    country: values.country,
  },
  sirenOrSiret: values.sirenSiret,
  VATNumber: values.vat,
});

/** Creates a customer, for the book or for the document in the editor, or edits one. */
export function AddEditCustomer({ navigation, route }: ScreenProps<'MODAL_ADD_EDIT_CUSTOMER'>) {
  const { t } = useTranslation();
  const { id, fromDocumentCreation } = route.params ?? {};
  // Without an id in the route the form begins empty and creates a customer.
  const edited = useSelector((state: State) => selectCustomerById(state, { id }));

  const { control, form, submit, saving, isSaving, canSubmit } = useSavingForm({
    mode: 'all',
    schema: SCHEMA,
    defaultValues: readCustomer(edited),
    save(values) {
      const customer = buildCustomer(values);
      // The spread keeps what the form doesn't show, such as the id. It isn't deep: the address is
      // replaced as a whole.
      if (edited) return editCustomer({ ...edited, ...customer });
      return fromDocumentCreation ? addAndSelectCustomer(customer) : addCustomer(customer);
    },
    onSuccess() {
      // Going back would lead to the customer selection, which opened this form. The new customer
      // is already chosen, so the way leads straight to the document.
      if (!edited && fromDocumentCreation) navigation.navigate('INVOICE_DOCUMENT_MANAGER');
      else navigation.goBack();
    },
  });
  // The document beneath could be issued meanwhile, to its former customer.
  useNoWayBack(saving);

  // Writes each value back unchanged, just to mark its field as touched, and then submits.
  function save() {
    // What is missing shows up in fields that were never touched, too.
    for (const { id: name } of FIELDS) form.setValue(name, form.getValues(name), { shouldTouch: true });
    submit();
  }

  // The button depends on whether anything was changed. With changes, the form must be fit to
  // submit. Without any, an existing customer can still be saved, while an empty new form can't.
  return (
    <Modal backIcon={Cross}>
      <ModalTitle text={t(edited ? 'screens.addEditCustomer.edit' : 'screens.addEditCustomer.title')} />
      <ModalBody padding={0} containerStyle={{ alignItems: 'stretch' }}>
        <KeyboardAwareScrollViewWrapper contentContainerStyle={{ padding: scaleUsingWidth(20) }}>
          {FORM.map(({ title, fields }) => (
            <View key={title} style={{ marginBottom: scaleUsingHeight(16) }}>
              <SectionTitle text={title} />
              {fields.map(({ id: name, placeholder, order }) => (
                <FormTextField
                  key={name}
                  control={control}
                  name={name}
                  label={placeholder}
                  withLegend={name === EnumFields.email}
                  autoFocus={order === 1}
                  keyboardType={name === EnumFields.email ? 'email-address' : 'default'}
                  autoCapitalize={name === EnumFields.email ? 'none' : 'words'}
                  returnKeyType="next"
                  enablesReturnKeyAutomatically
                  submitBehavior="submit"
                  onSubmitEditing={() =>
                    FIELDS[order] ? form.setFocus(FIELDS[order].id) : Keyboard.dismiss()
                  }
                  awayFromKeyboard={70}
                />
              ))}
            </View>
          ))}
          <Buttons.Primary
            label={t('common.save')}
            withoutSpacing
            disabled={!(form.formState.isDirty ? canSubmit : id)}
            loading={isSaving}
            onPress={save}
          />
        </KeyboardAwareScrollViewWrapper>
      </ModalBody>
    </Modal>
  );
}
