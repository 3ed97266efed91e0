import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { alertOf } from '@/core/alerts/alertOf';
import { showAlert } from '@/core/alerts/showAlert';
import { logErrorMessage } from '@/core/errors/logging';
import { getCredentials } from '@/core/requests/credentialsSource';
import { isServiceAddress } from '@/core/requests/serviceAddresses';
import { getStore } from '@/core/store/getStore';
import { files } from '@/platform/files';
import type { SavedFile, SharingOptions } from '@/platform/files/filesTypes';

/** The extension of the file that is asked for. */
export const EnumExportFileFormats = { PDF: 'pdf', CSV: 'csv' } as const;
type Format = (typeof EnumExportFileFormats)[keyof typeof EnumExportFileFormats];

const TYPES: Record<Format, string> = { pdf: 'application/pdf', csv: 'text/csv' };

type ExportFileOptions = {
  apiUrl: string;
  /** Without extension. */
  fileName: string;
  format?: Format;
  action?: 'open' | 'share';
  sharingOptions?: SharingOptions;
  /** False for an address that is open without one. */
  withAuthorizationBearer?: boolean;
  /** Asked once the file has come: the user may have gone on to something else. */
  isStillWanted?: () => boolean;
};

async function authorize(apiUrl: string): Promise<Record<string, string>> {
  if (!isServiceAddress(apiUrl)) return {};
  return { Authorization: `Bearer ${(await getCredentials()).accessToken}` };
}

function getUserId(): string | undefined {
  const state = getStore()?.getState();
  return state && selectAuthenticatedUser(state)?.id;
}

/**
 * Downloads a document and opens or shares it, if the user who asked for it is still there then. Of its failures they
 * learn through the banner; the caller only of missing credentials.
 */
export async function exportFile({
  apiUrl,
  fileName,
  format = EnumExportFileFormats.PDF,
  action = 'open',
  sharingOptions = {},
  withAuthorizationBearer = true,
  isStillWanted = () => true,
}: ExportFileOptions): Promise<void> {
  const userId = getUserId();
  const isWanted = () => getUserId() === userId && isStillWanted();
  const authorization = withAuthorizationBearer ? await authorize(apiUrl) : {};
  const name = `${fileName.replaceAll('/', '-')}.${format}`;
  try {
    const headers = { Accept: TYPES[format], ...authorization };
    const file = await files.download({ url: apiUrl, name, headers, isWanted });
    if (!file) return;
    if (action === 'share') await share(file, sharingOptions);
    else await files.open(file, TYPES[format]);
  } catch (error) {
    if (!isWanted()) return;
    logErrorMessage(error);
    showAlert(alertOf(error));
  }
}

/** Closing the share sheet without a choice is a failure for some phones. */
async function share(file: SavedFile, options: SharingOptions): Promise<void> {
  try {
    await files.share(file, options);
  } catch (error) {
    logErrorMessage('Error sharing file', { error });
  }
}
