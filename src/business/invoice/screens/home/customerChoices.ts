export type CustomerChoice = 'update' | 'archive' | 'unarchive' | 'delete';

/** What can be done with a customer; a deleted one would be missing on the documents that name it. */
export function getCustomerChoices(isArchived: boolean, hasDocuments: boolean): CustomerChoice[] {
  const choices: CustomerChoice[] = ['update', isArchived ? 'unarchive' : 'archive'];
  return hasDocuments ? choices : [...choices, 'delete'];
}
