import { isError404 } from '@/core/errors/isError404';
import { ApiClient } from '@/core/requests/ApiClient';

/** What isn't there any more counts as deleted: an earlier answer may have got lost, or another phone was faster. */
export async function deleteRecord(address: string): Promise<void> {
  try {
    await ApiClient.delete(address);
  } catch (error) {
    if (!isError404(error)) throw error;
  }
}
