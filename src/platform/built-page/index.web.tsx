import { useEffect, useEffectEvent, useRef } from 'react';
import type { BuiltPageProps } from './builtPageTypes';

/** What a phone gives to each page. */
const POST_TO_APPLICATION = `<script>
window.ReactNativeWebView = { postMessage: (text) => window.parent.postMessage(text, '*') };
</script>`;

/** Shows a page that the application has built itself, and hands on the texts that this page posts. */
export function BuiltPage({ html, onMessage }: BuiltPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  const handOn = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    // A page that the frame was led to has an origin of its own.
    const isBuiltPage = source === frame.current?.contentWindow && origin === window.location.origin;
    if (isBuiltPage) onMessage(String(data));
  });
  useEffect(() => {
    window.addEventListener('message', handOn);
    return () => window.removeEventListener('message', handOn);
  }, []);

  return (
    <iframe
      ref={frame}
      srcDoc={POST_TO_APPLICATION + html}
      title={document.title}
      style={{ flex: 1, border: 'none' }}
    />
  );
}
