import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Keyboard } from 'react-native';
import { useTrackEventOnce } from '@/business/user/hooks/useTrackEventOnce';
import { useUpdatePhoneNumber } from '@/business/user/hooks/useUpdatePhoneNumber';
import {
  fromInternational,
  isComplete,
  NO_PHONE,
  type Phone,
  toInternational,
} from '@/business/user/screens/phone/phone';
import { UserApi } from '@/business/user/UserApi';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { useTranslation } from '@/core/texts/I18n';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/** The number that the user types, filled in beforehand when one is known. */
export function useUpdatePhoneNumberForm({ goToNextPage, onFocus }: StepPageProps) {
  const { t } = useTranslation();
  const [phone, setPhone] = useState(NO_PHONE);
  const [refused, setRefused] = useState<Phone>();
  const [touched, setTouched] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const [sendCode, { isLoading }] = useUpdatePhoneNumber(goToNextPage);

  useFocusEffect(
    useCallback(() => {
      onFocus();
      // The field stays as it is without an answer, and whatever the user has typed stays too.
      UserApi.getUser()
        .then(({ phoneNumber }) => {
          const known = fromInternational(phoneNumber);
          if (known) setPhone((typed) => (typed === NO_PHONE ? known : typed));
        })
        .catch(() => {})
        .finally(() => setIsReady(true));
    }, [onFocus]),
  );

  const isStarted = phone.phoneNumber !== NO_PHONE.phoneNumber || phone.countryCode !== NO_PHONE.countryCode;
  useTrackEventOnce(isStarted, EnumTrackedEvents.PHONE_FORM_STARTED);
  const isRefused = !isComplete(phone) || phone === refused;

  function submit() {
    // The error shows once the field has lost the focus.
    Keyboard.dismiss();
    setTouched(true);
    if (isRefused || isLoading) return;
    const phoneNumber = toInternational(phone);
    if (phoneNumber) sendCode(phoneNumber);
    else setRefused(phone);
  }

  return {
    phone,
    setPhone,
    /** True once it is known what to begin with. */
    isReady,
    error: isRefused ? t('errors.front.phone_invalid') : undefined,
    touched,
    /** An empty field may lose the focus to a modal before anything was typed, which is no mistake. */
    touch: () => phone.phoneNumber && setTouched(true),
    canSubmit: isStarted && !isRefused,
    submit,
    processing: isLoading,
  };
}
