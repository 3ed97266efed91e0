/*
 * Gathers the list components in one object, so that a screen can write `<List.Item>` or
 * `<List.ItemToggle>` after a single import. The row components lose their `List` prefix here; the
 * components that hold rows keep their full names.
 */
import { ListGroup } from './ListGroup';
import { ListItem } from './ListItem';
import { ListItemAccordeon } from './ListItemAccordeon';
import { ListItemButton } from './ListItemButton';
import { ListItemEntity } from './ListItemEntity';
import { ListItems } from './ListItems';
import { ListItemsAccordeon } from './ListItemsAccordeon';
import { ListItemsContainer } from './ListItemsContainer';
import { ListItemToggle } from './ListItemToggle';

export const List = {
  ListItems,
  ListItemsAccordeon,
  ListGroup,
  ListItemsContainer,
  ItemToggle: ListItemToggle,
  ItemButton: ListItemButton,
  ItemEntity: ListItemEntity,
  ItemAccordeon: ListItemAccordeon,
  Item: ListItem,
};
