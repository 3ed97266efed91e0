import { type Company, describeInformation } from './companies';
import { findInRegister } from './companyRegister';

const DEFAULT_SUB_BANK = '1';

/** The register knows more of a company than the application sends. */
export function chooseCompany(
  { record: company }: Company,
  chosen: { siren: string; [name: string]: unknown },
): void {
  const registered = findInRegister(chosen.siren);
  const { siren, name, legalFormCode, isMicroEntreprise } = chosen;
  company.information = registered
    ? describeInformation(registered)
    : { siren, name, legalFormCode, isMicroEntreprise };
  // Whoever said that he is no customer of a regional bank would be asked again and again.
  company.subBankId ??= DEFAULT_SUB_BANK;
}
