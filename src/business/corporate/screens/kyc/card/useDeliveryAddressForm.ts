/*
 * Runs the address form between the store and the page. Its first values are read once from the
 * store, and the address is written back both on saving and on leaving the page. The company noted
 * at the start guards the second way, so that an address stays with its owner.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { selectCorporate, selectDeliveryAddress } from '@/business/corporate/corporateSelectors';
import { setDeliveryAddress } from '@/business/corporate/corporateSlice';
import { t } from '@/core/texts/I18n';
import { regexWithAcceptedCharacters } from '@/ui/forms/inputPatterns';
import { nameRule, object, string } from '@/ui/forms/schema';
import { useSavingForm } from '@/ui/forms/useSavingForm';
import { getInitialAddress } from './deliveryAddress';

const ERRORS = 'screens.kyc.card.address.form.error';

/**
 * An empty value skips the pattern, so it gets the message for a missing name and not the one
 * about letters.
 */
const name = (missing: string) =>
  nameRule(missing).matches(regexWithAcceptedCharacters, {
    message: t(`${ERRORS}.onlyLetters`),
    excludeEmptyString: true,
  });

/**
 * `line2` has no rule because it may stay empty. For the postcode, `3300` fails the pattern and an
 * empty value fails `required`, each with its own message.
 */
const SCHEMA = object({
  firstName: name(t(`${ERRORS}.firstName`)),
  lastName: name(t(`${ERRORS}.lastName`)),
  line1: nameRule(t(`${ERRORS}.line1`)),
  zipCode: string()
    .matches(/^\d{5}$/, { message: t(`${ERRORS}.zipCodeInvalid`), excludeEmptyString: true })
    .required(t(`${ERRORS}.zipCode`)),
  city: nameRule(t(`${ERRORS}.city`)),
});

type State = Parameters<typeof selectCorporate>[0];

/** The form of the card's address. Whatever was typed is there again at the next visit, whether it was sent or not. */
export function useDeliveryAddressForm(goToNextPage: () => void) {
  // The store is read when needed, not subscribed to, so the cleanup sees the company of that
  // moment.
  const { getState, dispatch } = useStore<State>();
  const [{ companyId, defaultValues }] = useState(() => {
    const corporate = selectCorporate(getState());
    const typed = selectDeliveryAddress(getState());
    return { companyId: corporate?.id, defaultValues: getInitialAddress(typed, corporate) };
  });
  const saving = useSavingForm({
    mode: 'all',
    schema: SCHEMA,
    defaultValues,
    // The address is stored before the next page opens, so that page can already read it.
    save(address) {
      dispatch(setDeliveryAddress(address));
      goToNextPage();
    },
  });

  const { getValues } = saving.form;
  useFocusEffect(
    useCallback(
      () => () => {
        // After a sign-out the next customer's card would go to this address.
        const isSameCompany = companyId && companyId === selectCorporate(getState())?.id;
        // These values are stored unchecked, half-typed ones included. Without a company at the
        // start nothing is stored.
        if (isSameCompany) dispatch(setDeliveryAddress(getValues()));
      },
      [companyId, getState, dispatch, getValues],
    ),
  );
  return saving;
}
