import { useEffect, useEffectEvent } from 'react';
import { type TutorialKey, TutorialsStorage } from '@/core/storage/TutorialsStorage';

/** Opens a tutorial over a screen that has just opened, unless this phone has shown it before. */
export function useFirstTutorial(key: TutorialKey, open: () => void): void {
  const openTutorial = useEffectEvent(open);
  useEffect(() => {
    let isCurrent = true;
    TutorialsStorage.hasSeen(key).then(
      (hasSeen) => isCurrent && !hasSeen && openTutorial(),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [key]);
}
