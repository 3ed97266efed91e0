/*
 * Maps route names to the screens that manage saved beneficiaries and scan an IBAN, some as modals
 * and some as pages. Each entry holds a loader that calls `require` when it is invoked, so
 * importing this table doesn't evaluate the screens. The type argument describes a route's
 * parameters, which for the two scan modals include callbacks.
 */
import { modal, page } from '@/app/routes/records';

/**
 * Two route names share this loader and so open the same form.
 */
const loadForm = () => require('./screens/add/AddBeneficiaryModal').AddBeneficiaryModal;

/** The steps that add a beneficiary belong to the funnel of a transfer. */
export const beneficiariesRoutes = {
  MODAL_NEW_BENEFICIARY: modal<undefined>(loadForm),
  MODAL_ADD_BENEFICIARY: modal<undefined>(loadForm),
  MODAL_UPDATE_BENEFICIARY: modal<{ nameAccount: string }>(
    () => require('./screens/book/UpdateBeneficiaryScreen').UpdateBeneficiaryScreen,
  ),
  MODAL_BENEFICIARY_DELETION_CONFIRMATION: modal<undefined>(
    () => require('./screens/book/DeleteBeneficiaryConfirmationScreen').DeleteBeneficiaryConfirmationScreen,
  ),
  MODAL_SCAN_IBAN: modal<{ setIban: (iban: string) => void }>(
    () => require('./screens/scan/ScanIbanScreen').ScanIbanScreen,
  ),
  MODAL_SCAN_IBAN_FOUND: modal<{ iban: string; setIban: (iban: string) => void; resetIban: () => void }>(
    () => require('./screens/scan/ScanIbanFoundScreen').ScanIbanFoundScreen,
  ),
  BENEFICIARY_LIST: page<undefined>({
    load: () => require('./screens/book/BeneficiaryListScreen').BeneficiaryListScreen,
    header: { title: 'screens.transfer.myBeneficiaries', inBand: true },
  }),
  BENEFICIARY_DETAILS: page<undefined>({
    load: () => require('./screens/book/BeneficiaryDetailsScreen').BeneficiaryDetailsScreen,
    header: { title: 'screens.beneficiaryDetails.title', inBand: true },
  }),
};
