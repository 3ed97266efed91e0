import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { exportFile } from '@/core/files/exportFile';
import { shownFiles } from '@/testing/deviceFiles';
import { type Application, startApplication } from '@/testing/startApplication';

jest.mock('@/platform/files', () => require('@/testing/deviceFiles'));

let app: Application;
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());

test('a document at an open address is shared without the user’s token, which that address refuses', async () => {
  await app.signIn('camille@mail.example');
  const { file } = await accountsApi.getOpeningCertificate('account-10000001');
  const sharedWith = { email: 'client@mail.example', subject: 'Attestation' };
  await exportFile({ apiUrl: file, fileName: 'a/b/c', action: 'share', sharingOptions: sharedWith });
  expect(shownFiles).toEqual([{ name: 'a-b-c.pdf', address: expect.stringMatching(/^%PDF/), sharedWith }]);
});
