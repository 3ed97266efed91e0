/*
 * Repeats a group of title bone and white box. The rows come from the caller, and the look context
 * decides whether the boxes are drawn.
 */
import type { ReactNode } from 'react';
import { useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import { Bone } from './Bone';
import { repeat } from './repeat';
import { SkeletonLookContext } from './SkeletonLook';

/**
 * Used twice with opposite signs: each group adds it above itself and the list takes it off once,
 * so three groups have two gaps.
 */
const SPACE = scaleUsingHeight(10);

type SkeletonListProps = {
  number?: number;
  withoutTitle?: boolean;
  /**
   * Applied after the list's own margin, so a marginTop given here replaces the negative one and
   * moves the first group.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** The rows of each group, placeholders themselves. */
  children?: ReactNode;
};

/** Groups of rows in white boxes, each under its title. */
export function SkeletonList({
  number = 1,
  withoutTitle = false,
  containerStyle,
  children,
}: SkeletonListProps) {
  // Bones hide themselves, but the white box is not a bone and would stay behind as an empty card
  // without this check.
  const { isLoading = true } = useContext(SkeletonLookContext);
  return (
    // The first group begins where the list does.
    <View style={[{ marginTop: -SPACE }, containerStyle]}>
      {repeat(
        number,
        <View style={{ marginTop: SPACE }}>
          {!withoutTitle && (
            <Bone
              width={scaleUsingWidth(110)}
              height={scaleUsingWidth(24)}
              style={{ marginLeft: scaleUsingWidth(7), marginTop: scaleUsingHeight(5) }}
            />
          )}
          {children && isLoading && (
            <WhiteRoundedContainer
              radius={16}
              shadowed
              withDefaultPadding={false}
              containerStyle={{ marginTop: withoutTitle ? 0 : scaleUsingHeight(8) }}
            >
              {children}
            </WhiteRoundedContainer>
          )}
        </View>,
      )}
    </View>
  );
}
