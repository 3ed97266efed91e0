import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentType, useContext } from 'react';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { canGoBack, goBackWithRef } from '@/core/navigation/navigationHelpers';
import { getPosition } from '@/core/navigation/screenPosition';
import { useTranslation } from '@/core/texts/I18n';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { Cross } from '@/ui/icons/Cross';
import type { IconProps } from '@/ui/icons/IconSvg';

export type ModalBackIconProps = {
  /** Icon of the button that closes the modal or goes back a step; no button without it. */
  backIcon?: ComponentType<IconProps>;
  colorBackIcon?: string;
  /** Runs after the way back. */
  additionalBackAction?: () => void;
};

type PlacedProps = ModalBackIconProps & { top?: number; testID?: string };

/** The button in the top left corner of a modal card. */
export function ModalBackIcon({
  backIcon: BackIcon,
  colorBackIcon = THEME.info[800],
  additionalBackAction,
  top = 0,
  testID,
}: PlacedProps) {
  const { t } = useTranslation();
  const routeKey = useContext(NavigationRouteContext)?.key;
  if (!BackIcon || !canGoBack()) return null;

  function goBack() {
    // A second press, already on its way when the modal closes, would close what lies beneath, too.
    if (routeKey && getPosition(routeKey) === 'closed') return;
    goBackWithRef();
    additionalBackAction?.();
  }

  return (
    <TouchableDim
      testID={testID}
      aria-label={t(BackIcon === Cross ? 'common.close' : 'common.goBack')}
      onPress={goBack}
      style={{
        position: 'absolute',
        top,
        left: scaleUsingWidth(4),
        zIndex: 1,
        width: scaleUsingWidth(50),
        height: scaleUsingHeight(50),
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <BackIcon size={32} color={colorBackIcon} />
    </TouchableDim>
  );
}
