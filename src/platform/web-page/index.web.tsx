import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { WebPageProps } from './webPageTypes';

/** Pages tell the window around them where they are; a browser doesn't. */
function readAddress(message: unknown): string | undefined {
  try {
    return JSON.parse(String(message)).navigation;
  } catch {
    return undefined;
  }
}

/**
 * A frame. The browser lets nobody filter what is loaded in it, or add a script: a page that is meant for it passes on
 * its messages itself.
 */
export function WebPage({ source: { uri }, onError, onNavigationStateChange, onMessage }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [foundUri, setFoundUri] = useState<string>();

  const reportError = useEffectEvent((error: Error) =>
    onError?.({ nativeEvent: { code: 0, description: error.message, url: uri } }),
  );
  // A frame doesn't report that nobody answers, so that the address is tried first.
  useEffect(() => {
    let isCurrent = true;
    fetch(uri, { mode: 'no-cors' }).then(
      () => isCurrent && setFoundUri(uri),
      (error) => isCurrent && reportError(error),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  const followPage = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow) return;
    const url = readAddress(data);
    if (url) onNavigationStateChange?.({ url });
    else onMessage?.({ nativeEvent: { data: String(data) } });
  });
  useEffect(() => {
    window.addEventListener('message', followPage);
    return () => window.removeEventListener('message', followPage);
  }, []);

  if (foundUri !== uri) return null;
  return <iframe ref={frame} src={uri} title={new URL(uri).host} style={{ flex: 1, border: 'none' }} />;
}
