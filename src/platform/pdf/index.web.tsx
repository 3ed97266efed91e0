import { useEffect, useEffectEvent, useState } from 'react';
import type { PdfViewProps } from './pdfViewTypes';

async function load(uri: string, signal: AbortSignal): Promise<string> {
  const reply = await fetch(uri, { signal });
  const file = await reply.blob();
  if (!reply.ok || file.type !== 'application/pdf') throw new Error('there is no PDF at this address');
  return URL.createObjectURL(file);
}

/** The browser's own viewer. It wouldn't tell of a missing file, so that the file is loaded first. */
export function PdfView({ uri, onLoad, onError }: PdfViewProps) {
  const [file, setFile] = useState<string>();
  const tell = useEffectEvent((hasFile: boolean) => (hasFile ? onLoad : onError)?.());
  useEffect(() => {
    const loading = new AbortController();
    let address: string | undefined;
    load(uri, loading.signal).then(
      (loaded) => {
        address = loaded;
        setFile(loaded);
        tell(true);
      },
      () => loading.signal.aborted || tell(false),
    );
    return () => {
      loading.abort();
      if (address) URL.revokeObjectURL(address);
    };
  }, [uri]);
  return file ? (
    // The pages alone, as on a phone: the screen has its own buttons.
    <iframe
      src={`${file}#toolbar=0&view=FitH`}
      title="PDF"
      style={{ flex: 1, alignSelf: 'stretch', border: 'none' }}
    />
  ) : null;
}
