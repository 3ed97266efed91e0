/*
 * Lists the user's personal details, taking a missing name from the company's requester. Once the
 * user is gone from the store, the page draws nothing and pops itself from its own navigator.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { InformationsPage } from '@/business/settings/components/InformationsPage';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { dayjs } from '@/core/format/frenchDates';
import { useTranslation } from '@/core/texts/I18n';

export function UserInfoScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const user = useSelector(selectAuthenticatedUser);
  const requester = useSelector(selectCorporate)?.requester;
  // As a boolean it changes only when the user comes or goes, so other changes to the user don't
  // run the effect again.
  const isSignedOut = !user;

  useEffect(() => {
    // Only within the settings: beneath them the sign-in may have opened already.
    if (isSignedOut) navigation.dispatch({ ...StackActions.pop(), target: navigation.getState()?.key });
  }, [isSignedOut, navigation]);

  // Has to stay below the effect, since hooks must run at each render, and the effect is what
  // leaves the emptied page.
  if (!user) return null;
  // Without a birth date its row is left out, as with the phone number; an empty name or email
  // keeps its row.
  const birthDate = requester?.identity?.birthDate;
  return (
    <InformationsPage
      data={[
        { label: t('common.lastname'), value: user.lastName || requester?.lastName || '' },
        { label: t('common.firstname'), value: user.firstName || requester?.firstName || '' },
        { label: t('common.email'), value: user.email || '' },
        ...(user.phoneNumber ? [{ label: t('common.phoneNumber'), value: user.phoneNumber }] : []),
        ...(birthDate
          ? [{ label: t('common.birthdate'), value: dayjs(birthDate).format('DD/MM/YYYY') }]
          : []),
      ]}
    />
  );
}
