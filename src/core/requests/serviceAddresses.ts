import { SETTINGS } from '@/settings';

export const ServiceName = {
  BANK: 'BANK',
  BANK_V2: 'BANK_V2',
  CORPORATE: 'CORPORATE',
  INVOICE: 'INVOICE',
  CONFIG: 'CONFIG',
  TOOLS: 'TOOLS',
  SERVICES: 'SERVICES',
  SCA: 'SCA',
  BILLING: 'BILLING',
  GENERAL: 'GENERAL',
} as const;

export type ServiceName = (typeof ServiceName)[keyof typeof ServiceName];

export function getApiServiceUrl(service: ServiceName): string | undefined {
  return SETTINGS[`${service}_API_HOST`];
}

/** Whether an address belongs to one of our services: only these may see the user's token. */
export function isServiceAddress(url: string): boolean {
  return Object.values(ServiceName).some((service) => {
    const base = getApiServiceUrl(service);
    // The match must end with the address, or "https://bank.example.evil" would pass for "https://bank.example".
    return !!base && url.startsWith(base) && ['', '/', '?'].includes(url.charAt(base.length));
  });
}
