/*
 * Picks the icon for the category of an expense and passes size and other icon properties through,
 * with the primary colour as default.
 */
import type { ComponentType } from 'react';
import type { EnumTransactionDebitCategoryLabel } from '@/business/bank/transactions/transactionsConstants';
import { THEME } from '@/core/brand/theme';
import { GasStation } from '@/ui/icons/GasStation';
import { Hotel } from '@/ui/icons/Hotel';
import type { IconProps } from '@/ui/icons/IconSvg';
import { Plane } from '@/ui/icons/Plane';
import { Restaurant } from '@/ui/icons/Restaurant';
import { ShapesObjects } from '@/ui/icons/ShapesObjects';
import { ShoppingBag } from '@/ui/icons/ShoppingBag';
import { Taxi } from '@/ui/icons/Taxi';

/**
 * The keys are the labels themselves, accents included. Being a Record over the label type, the
 * table fails to compile when a label is added there without an icon here.
 */
const ICONS: Record<EnumTransactionDebitCategoryLabel, ComponentType<IconProps>> = {
  Achat: ShoppingBag,
  Carburant: GasStation,
  Hébergement: Hotel,
  Repas: Restaurant,
  Taxi,
  Voyage: Plane,
  Autre: ShapesObjects,
};

type TransactionDebitCategoryIconProps = IconProps & { category?: EnumTransactionDebitCategoryLabel };

/** Nothing for a category that only the server knows. */
export function TransactionDebitCategoryIcon({
  category,
  color = THEME.primary.default,
  ...iconProps
}: TransactionDebitCategoryIconProps) {
  // The types promise an icon for each label, but a value from the server may have none; rendering
  // undefined as a component would throw.
  const Icon = category && ICONS[category];
  return Icon ? <Icon color={color} {...iconProps} /> : null;
}
