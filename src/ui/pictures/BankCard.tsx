import type { IconProps } from '@/ui/icons/IconSvg';
import { PaymentCard } from './PaymentCard';

/** The card of the extended offer. */
export const BlackCard = (props: IconProps) => <PaymentCard isBlack {...props} />;

/** The card of the basic offer. */
export const WhiteCard = (props: IconProps) => <PaymentCard isBlack={false} {...props} />;
