/*
 * Draws the rows of a list in which a press on a value saves it, and the line between two rows.
 * Nothing is remembered here: the screen says which row is current and which is saving.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { ButtonLoader } from '@/design-system/components/loaders/ButtonLoader';
import { Typography } from '@/design-system/components/typography/Typography';

export function ChoiceSeparator() {
  return <View style={{ width: '100%', height: 1, backgroundColor: THEME.info[100] }} />;
}

type ChoiceRowProps = {
  /**
   * Without it the text starts right at the row's padding.
   */
  icon?: ReactElement;
  label: string;
  /**
   * When absent or empty, the label stands alone.
   */
  description?: string;
  /** Whether it was chosen before the list opened. */
  isCurrent: boolean;
  /**
   * Marks the row as busy for screen readers and adds a loader at its end. onPress stays attached
   * meanwhile.
   */
  isSaving: boolean;
  onPress: () => void;
};

/** A value to choose, which a press saves. */
export function ChoiceRow({ icon, label, description, isCurrent, isSaving, onPress }: ChoiceRowProps) {
  // A minimum height lets the row grow with a long description, and flex: 1 on the text pushes the
  // loader to the far edge.
  return (
    <TouchableScale
      aria-busy={isSaving}
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: scaleUsingWidth(16),
        minHeight: scaleUsingHeight(56),
        paddingVertical: scaleUsingHeight(12),
        paddingHorizontal: scaleUsingWidth(16),
      }}
    >
      {icon}
      <View style={{ flex: 1 }}>
        <Typography.Text
          text={label}
          family="MUKTA_BOLD"
          weight="H4"
          color={isCurrent ? THEME.primary.default : THEME.info[800]}
        />
        {description ? (
          <Typography.Text text={description} family="MUKTA_REGULAR" weight="H5" color={THEME.info[400]} />
        ) : null}
      </View>
      {isSaving && <ButtonLoader variant="secondary" />}
    </TouchableScale>
  );
}
