/*
 * Builds the chat, phone and email rows from the signed-in user, the offer type, the account
 * status and the support links. The array holds the three rows whatever the state is, and `hidden`
 * marks those that must not be shown, so whoever uses it has to respect that flag. The email row
 * has no such flag and stays available to people who are not signed in.
 */
import { useSelector } from 'react-redux';
import { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import {
  selectSelectedOfferType,
  selectValidatedGlobalStatus,
} from '@/business/corporate/corporateSelectors';
import { useSupportLinks } from '@/business/corporate/hooks/useSupportLinks';
import { useOpenZendeskSupport } from '@/business/settings/hooks/useOpenZendeskSupport';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { EnumTypeAlert } from '@/core/alerts/alertSlice';
import { callPhone } from '@/core/navigation/callPhone';
import { type TextKey, useTranslation } from '@/core/texts/I18n';
import { Email } from '@/ui/icons/Email';
import { Phone } from '@/ui/icons/Phone';
import { SupportChat } from '@/ui/icons/SupportChat';
import { List } from '@/ui/list/List';
import type { ListItemData } from '@/ui/list/ListItems';

const TEXTS = 'screens.helpAndAssistance';

/** The ways to reach the support team. Only customers with an open account may chat or call. */
export function useContactRows(): ListItemData[] {
  const { t } = useTranslation();
  // Called even when the chat row is hidden, since hooks must run at each render. Through
  // `useIdentifyUser` it also tells the help centre who the user is as soon as the rows are
  // mounted.
  const openSupport = useOpenZendeskSupport();
  // Links keep the places of the ids asked for, so the single id gives its link, or undefined, in
  // the first place.
  const [phoneSupport] = useSupportLinks([EnumOfferServiceId.PHONE_SUPPORT]).supportLinks;
  const email = useSelector(selectAuthenticatedUser)?.email;
  // Becomes the end of a text key: `EXTENDED_CARD` looks up
  // `screens.helpAndAssistance.desc_phone.EXTENDED_CARD`, and an offer without such a text gets an
  // empty description.
  const offerType = useSelector(selectSelectedOfferType);
  const isValidated = useSelector(selectValidatedGlobalStatus);
  // Being a constant, it stays narrowed to a string inside the `onPress` closure, so `callPhone`
  // is not handed undefined.
  const phone = phoneSupport?.phone;

  return [
    {
      id: 'chat',
      component: List.Item,
      icon: SupportChat,
      label: t(`${TEXTS}.contactAppStaff`),
      onPress: openSupport,
      arrow: false,
      hidden: !email || !isValidated,
    },
    {
      id: 'phone_number',
      component: List.Item,
      icon: Phone,
      label: phone,
      // Not every offer has such a text.
      desc: t(`${TEXTS}.desc_phone.${offerType}` as TextKey, { defaultValue: '' }),
      onPress: phone ? () => callPhone(phone) : undefined,
      arrow: false,
      hidden: !phoneSupport || !isValidated,
    },
    {
      id: 'email',
      component: List.Item,
      icon: Email,
      label: t(`${TEXTS}.email`),
      copy: true,
      copyAlert: {
        type: EnumTypeAlert.Success,
        title: t('common.mailCopied'),
        message: t(`${TEXTS}.notifications.email.body`),
      },
      arrow: false,
    },
  ];
}
