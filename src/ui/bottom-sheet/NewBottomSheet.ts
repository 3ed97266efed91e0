/*
 * Groups the three parts under one name: a Container, with a Top and a Bottom inside.
 */
import { NewBottomSheetBottom } from './NewBottomSheetBottom';
import { NewBottomSheetContainer } from './NewBottomSheetContainer';
import { NewBottomSheetTop } from './NewBottomSheetTop';

export const NewBottomSheet = {
  Container: NewBottomSheetContainer,
  Top: NewBottomSheetTop,
  Bottom: NewBottomSheetBottom,
};
