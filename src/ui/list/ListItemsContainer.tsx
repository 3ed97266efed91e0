import { WhiteRoundedContainer, type WhiteRoundedContainerProps } from './WhiteRoundedContainer';

type ListItemsContainerProps = Pick<
  WhiteRoundedContainerProps,
  'shadowed' | 'style' | 'containerStyle' | 'radius' | 'withDefaultPadding' | 'children'
>;

/** The white card around a list of rows. */
export function ListItemsContainer(props: ListItemsContainerProps) {
  return <WhiteRoundedContainer {...props} />;
}
