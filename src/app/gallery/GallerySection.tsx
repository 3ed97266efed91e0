import { useEffect, useState } from 'react';
import { SECTIONS } from './sections';

export function GallerySection({ route }: { route: { params: { name: string } } }) {
  const Section = SECTIONS[route.params.name];
  // A modal asks once whether it can go back: at the first drawing the navigation can't answer yet.
  const [canAsk, setCanAsk] = useState(false);
  useEffect(() => setCanAsk(true), []);
  return canAsk && <Section />;
}
