import { ZeltoStorage } from '@/core/storage/ZeltoStorage';

const DOCUMENTS_CONFIGURATION_STEP_KEY = 'DOCUMENTS_CONFIGURATION_STEP';

/** How far the phone's user came in the set-up of their documents. */
export const DocumentsConfigurationStorage = {
  /** Steps count from 1: the next one is where to go on. */
  setStepDone: (step: number) => ZeltoStorage.setItem(DOCUMENTS_CONFIGURATION_STEP_KEY, step + 1),
  async getStep(): Promise<number> {
    const step = await ZeltoStorage.getItem(DOCUMENTS_CONFIGURATION_STEP_KEY);
    return Number.parseInt(String(step), 10) || 0;
  },
};
