/*
 * Fixes the partner name, so that callers pass no props.
 */
import { PartnerLogo } from '@/ui/pictures/PartnerLogo';

export const UrssafLogo = () => <PartnerLogo partner="Urssaf" />;
