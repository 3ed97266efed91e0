import { useEffect, useState } from 'react';
import { whenInFront } from '@/core/app-state/whenInFront';
import { logException } from '@/core/errors/logging';
import { followLinks, getLaunchLink } from '@/platform/links';

/** The last link that was opened, the one that started the application included. Each opening gives a new object. */
export function useIncomingLink(): { url: string } | undefined {
  const [link, setLink] = useState<{ url: string }>();
  useEffect(() => {
    getLaunchLink()
      .then((url) => url && setLink((opened) => opened ?? { url }))
      .catch(logException);
    return followLinks((url) => whenInFront(() => setLink({ url })));
  }, []);
  return link;
}
