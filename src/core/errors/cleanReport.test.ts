/*
 * Checks `cleanReport` on plain strings: a lower-case IBAN in a path, a spaced one and a sign-in
 * code go, an account id stays.
 */
import { cleanReport } from './cleanReport';

test.each([
  ['GET/accounts/rib/validate/be68539007547034', 'GET/accounts/rib/validate/[removed]'],
  ['the IBAN FR76 9990 2004 1700 0300 1124 502 is wrong', 'the IBAN [removed] is wrong'],
  ['/sign-in?code=123456&from=mail', '/sign-in?code=[removed]&from=mail'],
  ['/accounts/account-10000001/transactions', '/accounts/account-10000001/transactions'],
])('of "%s" leaves the application: "%s"', (text, left) => {
  expect(cleanReport(text)).toBe(left);
});
