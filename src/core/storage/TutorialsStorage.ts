import { ZeltoStorage } from '@/core/storage/ZeltoStorage';

/** The hints that are shown once on each installation; phones already hold these names, misspelt as one is. */
export type TutorialKey =
  | 'HAS_SEEN_REVIEW_ZELTO_STORE_MODAL'
  | 'HAS_SEEN_TDAE_CATEGORISATION_TUTORIAL'
  | 'HAS_SEEN_TRANSACTION_DEBIT_TUTORIAL_V2'
  | 'HAS_SEEN_NEW_SCAN_IBAN'
  | 'AGGREGATED_ACCOUNTS_TDAE_NEW_FEATURE'
  | 'TRANSFR_NEW_FEATURES_TUTORIAL';

/** Remembers which hints have been seen. Nothing forgets it, whoever signs in. */
export const TutorialsStorage = {
  hasSeen: async (key: TutorialKey) => Boolean(await ZeltoStorage.getItem(key)),
  setHasSeen: (key: TutorialKey) => ZeltoStorage.setItem(key, true),
};
