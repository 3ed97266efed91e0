import type { ComponentType, ReactElement } from 'react';
import type { EnumOfferServiceCategory } from '@/business/corporate/corporateConstants';
import type { IconProps } from '@/ui/icons/IconSvg';

/** One service of the offer as the list shows it. */
export type ServiceCardItem = {
  category: EnumOfferServiceCategory;
  title: string;
  /** Shown when there is no title. */
  label: string;
  desc: string;
  image?: ComponentType<IconProps>;
  onPress: () => void;
};

/** The services of one kind. None is empty. */
export type ServicesCategory = {
  category: EnumOfferServiceCategory;
  /** Its place among the categories that are shown. */
  index: number;
  data: ServiceCardItem[];
};

/** The chip that leads to a category. */
export type ServicesFilter = {
  id: EnumOfferServiceCategory;
  label: string;
  onChange: (id: string) => void;
};

/** What a partner's screen hands to the modal that tells more. It holds an action, so it is for memory only. */
export type OfferDetailsParams = {
  /** The service, where `name` is that of the partner. */
  title?: string;
  name?: string;
  descriptionHeader?: string;
  pricing1?: string;
  pricing2?: string;
  logo?: ReactElement;
  /** Presents the partner. */
  description?: string;
  offerDescription?: string;
  /** Shown in a bar at the foot, above `priceDetails`. */
  price?: string;
  /** With it there is such a bar. */
  priceDetails?: string;
  bottomText?: ReactElement;
  ctaText?: string;
  ctaAction?: () => void;
};
