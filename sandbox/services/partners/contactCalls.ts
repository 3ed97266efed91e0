/*
 * Takes a request for a call back and appends it to contactRequests, a list that starts empty and
 * that the partner controls display.
 */
import { boolean, text, type Values } from '../../checks';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { defineState } from '../../world';

const CONTACT = {
  firstname: text,
  lastname: text,
  email: text,
  phoneNumber: text,
  isMicro: boolean,
  accountant: boolean,
};

/** Who wants the accounting partner to call back. */
export const contactRequests = defineState(
  'contactRequests',
  (): (Values<typeof CONTACT> & { corporateId: string })[] => [],
);

export function addContactCalls(service: Service): void {
  service.post('/notifications/:corporateId/ccpm/contact', { body: CONTACT }, ({ params, body }) => {
    // Only an empty text is refused; false passes for the two booleans. The loop runs before the
    // push, so a refused request leaves no entry.
    for (const [name, value] of Object.entries(body)) if (value === '') refuse(400, 'required', name);
    contactRequests().push({ corporateId: params.corporateId, ...body });
    return {};
  });
}
