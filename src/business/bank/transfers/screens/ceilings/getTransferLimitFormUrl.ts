import type { Corporate } from '@/business/corporate/corporateTypes';
import type { AuthenticatedUser } from '@/business/user/userTypes';

/** The form takes the customer's details from the end of its address, without their spaces. */
export function getTransferLimitFormUrl(
  form: string,
  user: Partial<AuthenticatedUser> | null,
  company: Partial<Corporate> | null,
): string {
  const details = {
    email: user?.email,
    company_name: company?.name,
    first_name: user?.firstName,
    last_name: user?.lastName,
    corporate_id: user?.corporateId,
  };
  const fields = Object.entries(details).map(
    ([name, value]) => `${name}=${encodeURIComponent((value ?? '').replace(/\s/g, ''))}`,
  );
  return `${form}#${fields.join('&')}`;
}
