import { DocumentsConfigurationStorage } from '@/business/invoice/DocumentsConfigurationStorage';
import { logException } from '@/core/errors/logging';

/** Where the user stopped in the set-up of their documents; at its beginning when the phone can't tell. */
export async function readConfigurationStep(): Promise<number> {
  try {
    return await DocumentsConfigurationStorage.getStep();
  } catch (error) {
    logException(error);
    return 0;
  }
}
