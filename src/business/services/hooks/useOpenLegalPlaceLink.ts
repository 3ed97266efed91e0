import { useSelector } from 'react-redux';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { PartnersLinks } from '@/core/brand/externalLinks';
import { openURL } from '@/core/navigation/navigationHelpers';

/** Opens the partner's form for a new company in the browser, with the user's address filled in. */
export function useOpenLegalPlaceLink() {
  const { email = '' } = useSelector(selectAuthenticatedUser) ?? {};
  return () => {
    // The partner takes ordinary addresses as they are typed. Unencoded, a "+" would arrive as a space.
    const user = encodeURIComponent(email).replaceAll('%40', '@');
    openURL(`${PartnersLinks.LEGALPLACE}?user=${user}`);
  };
}
