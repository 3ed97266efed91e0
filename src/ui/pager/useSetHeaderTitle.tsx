/*
 * Installs a header for the current screen through its navigation options: a title bar that holds
 * a progress bar. The options are set again when the title, the progress or the translation
 * function changes.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { ProgressBar } from '@/ui/pages/ProgressBar';
/** Gives the calling screen a header with a bar that shows how far the user is, from 0 to 1. */
export function useSetHeaderTitle(
  title: string | undefined,
  progress: number,
  onClose: (leave: () => void) => void,
): void {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Presses reach the latest `onClose`, though it is no dependency below: an inline function from
  // the caller doesn't set the header anew on each render.
  const close = useEffectEvent(onClose);
  useLayoutEffect(() => {
    // Without a title it draws nothing, yet still takes the place of the navigator's own header.
    const header = () =>
      title ? (
        <NavBarLevel2 title={title} onClose={(leave) => close(leave)}>
          <ProgressBar
            percent={progress}
            label={t('common.progress')}
            style={{
              alignSelf: 'center',
              width: scaleUsingWidth(160),
              height: scaleUsingHeight(5),
              marginTop: scaleUsingHeight(6),
            }}
          />
        </NavBarLevel2>
      ) : null;
    navigation.setOptions({ headerTransparent: true, header });
  }, [navigation, title, progress, t]);
}
