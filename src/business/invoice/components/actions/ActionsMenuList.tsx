/*
 * Lists the create actions as rows with an icon and a label. The rows and their handlers come from
 * useActions, which receives dismissModal; the list itself doesn't call it.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { Typography } from '@/design-system/components/typography/Typography';
import { useActions } from './useActions';

/**
 * firstRef is attached to the first row, so that the modal can move the screen reader there. With
 * no actions it is never filled.
 */
type ActionsMenuListProps = { dismissModal: () => void; firstRef: Ref<View> };

export function ActionsMenuList({ dismissModal, firstRef }: ActionsMenuListProps) {
  const { actions } = useActions(dismissModal);
  // Labels serve as keys and must differ. The line is drawn above each row but the first: three
  // actions get two lines.
  return actions.map(({ label, icon: Icon, onPress }, index) => (
    <View key={label}>
      {index > 0 && <View style={{ height: 1, backgroundColor: THEME.info[100] }} />}
      <TouchableDim
        ref={index === 0 ? firstRef : undefined}
        onPress={onPress}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: scaleUsingWidth(12),
          paddingVertical: scaleUsingHeight(16),
        }}
      >
        <Icon size={24} color={THEME.info[800]} />
        <Typography.Text text={label} family="MUKTA_BOLD" weight="H4" style={{ flex: 1 }} />
      </TouchableDim>
    </View>
  ));
}
