import { inner, modal, page } from '@/app/routes/records';
import type { Mandate, MandatesByStatus } from '@/business/bank/mandates/mandatesTypes';

const loadBlockMandate = () => require('./screens/BlockMandateModal').BlockMandateModal;

export const mandatesRoutes = {
  MODAL_MANDATE_DETAILS: modal<{ mandate: Mandate; tab: keyof MandatesByStatus }>(
    () => require('./screens/MandateModal').MandateModal,
  ),
  MODAL_MANDATE_REFUSE: modal<{ mandate: Mandate }>(loadBlockMandate),
  MODAL_MANDATE_SUSPEND: modal<{ mandate: Mandate }>(loadBlockMandate),
  MANDATE_ADD_MODAL: modal<undefined>(() => require('./screens/add/AddMandateModal').AddMandateModal),
  MANDATE_ADD_B2B: inner<undefined>(),
  MANDATE_ADD_CORE: inner<undefined>(),
  MANDATE_INFORMATION: modal<undefined>(
    () => require('./screens/MandateInformationModal').MandateInformationModal,
  ),
  MANDATES: page<undefined>({
    load: () => require('./screens/MandatesScreen').MandatesScreen,
    header: { load: () => require('./screens/MandateHeader').MandateHeader },
  }),
};
