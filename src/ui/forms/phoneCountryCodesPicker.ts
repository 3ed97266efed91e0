/** The dialling codes of France and of the places overseas where customers live. */
export const phoneCountryCodesPicker = [
  { label: '+33', value: 'FR' },
  { label: '+262', value: 'RE' },
  { label: '+269', value: 'KM' },
  { label: '+508', value: 'PM' },
  { label: '+590', value: 'GP' },
  { label: '+594', value: 'GF' },
  { label: '+596', value: 'MQ' },
  { label: '+681', value: 'WF' },
  { label: '+687', value: 'NC' },
  { label: '+689', value: 'PF' },
] as const;
