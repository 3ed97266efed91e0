import { ListItemToggle } from './ListItemToggle';

export const List = { ItemToggle: ListItemToggle };
