import { Path, type PathProps } from 'react-native-svg';

/** The line that all icons are drawn with. It sets no fill, so that a fill given to the icon reaches it. */
export function Outline(props: PathProps) {
  return (
    <Path stroke="currentColor" strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" {...props} />
  );
}
