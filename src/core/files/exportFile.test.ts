/*
 * Runs `exportFile` in a started application against a sandbox server, with the device's file
 * functions replaced by a fake that records in `shownFiles` what the user would see. The tests
 * share one application and that one list, so what a test leaves behind reaches the next.
 */
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { signOut } from '@/business/user/userActions';
import { deleteAlertMessage } from '@/core/alerts/alertSlice';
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
  // The slashes of the name become hyphens, as in a-b-c.pdf.
  await exportFile({ apiUrl: file, fileName: 'a/b/c', action: 'share', sharingOptions: sharedWith });
  expect(shownFiles).toEqual([{ name: 'a-b-c.pdf', address: expect.stringMatching(/^%PDF/), sharedWith }]);
});

test.each([
  ['nor fails over them', { delay: 200, status: 500 }],
  ['when it comes late', { replyDelay: 200 }],
])('what one user asked for is not opened for the next, %s', async (_case, failure) => {
  await app.signIn('camille@mail.example');
  // The first test left its shared file in the list, and an old alert would spoil the check at the
  // end.
  shownFiles.splice(0);
  app.store.dispatch(deleteAlertMessage());
  await app.sandbox.fail({ path: '/bank/accounts/*/rib', once: true, ...failure });
  const late = accountsApi.exportAccountDetails({ accountId: 'account-10000001' });
  // Signing out has to wait until the request has arrived; the 200 of delay then lets the answer
  // fall into the next user's session.
  while (!(await app.sandbox.requests()).some(({ path }) => path.endsWith('/rib')));
  app.store.dispatch(signOut());
  await app.signIn('thomas@mail.example');
  await late;
  expect([shownFiles, app.getState().alert.title]).toEqual([[], null]);
});
