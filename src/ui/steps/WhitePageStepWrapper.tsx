/*
 * Lays a funnel out as a white page: a stretched header with title, progress and back arrow, and
 * below it the steps, which fill the rest. The header stands outside the steps, so it follows the
 * navigator's `state` instead of belonging to one card.
 */
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { t } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { WhitePage } from '@/ui/pages/WhitePage';
import type { StepWrapperProps } from './createStepNavigator';
import { StepHeading } from './StepHeading';

/**
 * `renderWrapper` hands over no `withBackArrow`, so a funnel that wants no arrow passes a function
 * of its own that sets it to false.
 */
type WhitePageStepWrapperProps = StepWrapperProps & { withBackArrow?: boolean };

/** A funnel on a full page. Nothing leads back from its first step. */
export function WhitePageStepWrapper({
  state,
  title,
  step,
  withBackArrow = true,
  children,
}: WhitePageStepWrapperProps) {
  // The arrow is placed absolutely, over the header's left edge and centred in its height, so it
  // takes no room from the heading and the title doesn't shift when it appears at index 1.
  return (
    <WhitePage outsideTabNavigation headerSize="minimal">
      <ModalHeader style={{ alignSelf: 'stretch' }}>
        <StepHeading title={title} step={step} />
        {withBackArrow && state.index > 0 && (
          <View
            style={{
              position: 'absolute',
              top: 0,
              bottom: 0,
              left: scaleUsingWidth(4),
              justifyContent: 'center',
            }}
          >
            <Buttons.Icon
              icon={<ArrowLeft size={32} color={THEME.info[800]} />}
              label={t('common.goBack')}
              onPress={goBackWithRef}
              style={{
                width: scaleUsingWidth(50),
                height: scaleUsingWidth(50),
                alignItems: 'center',
                justifyContent: 'center',
              }}
            />
          </View>
        )}
      </ModalHeader>
      <View style={{ flex: 1, alignSelf: 'stretch' }}>{children}</View>
    </WhitePage>
  );
}
