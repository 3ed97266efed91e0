import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';

const REST = 500;

/**
 * For the buttons of a page that tells an outcome: they take no press while the page comes to rest. A last tap that was
 * meant for the page before would lead on, and the outcome would be gone unread.
 */
export function OnceAtRest({ style, ...viewProps }: ViewProps) {
  const [isAtRest, setIsAtRest] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsAtRest(true), REST);
    return () => clearTimeout(timer);
  }, []);
  return <View {...viewProps} style={[{ pointerEvents: isAtRest ? 'auto' : 'none' }, style]} />;
}
