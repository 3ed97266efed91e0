/*
 * Draws a white card that stretches across its parent, and leaves radius, shadow and padding to
 * `WhiteRoundedContainer`.
 */
import { WhiteRoundedContainer, type WhiteRoundedContainerProps } from './WhiteRoundedContainer';

type ListItemsContainerProps = Pick<
  WhiteRoundedContainerProps,
  'shadowed' | 'style' | 'containerStyle' | 'radius' | 'withDefaultPadding' | 'children'
>;

/**
 * Stands before the caller's styles in both arrays, so an `alignSelf` given there wins.
 */
const STRETCHED = { alignSelf: 'stretch' } as const;

/** The white card around a list of rows. */
export function ListItemsContainer({ style, containerStyle, ...props }: ListItemsContainerProps) {
  return (
    <WhiteRoundedContainer
      {...props}
      style={[STRETCHED, style]}
      containerStyle={[STRETCHED, containerStyle]}
    />
  );
}
