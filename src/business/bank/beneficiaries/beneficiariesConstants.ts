export const EnumScanIbanTrackedEvents = {
  SCAN_IBAN_VALIDATED: 'SCAN_IBAN_VALIDATED',
  SCAN_IBAN_REFUSED: 'SCAN_IBAN_REFUSED',
} as const;
