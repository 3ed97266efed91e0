/*
 * Draws a slot left open at its lower edge, a sheet hanging from it and a circle of radius 2
 * around (12, 12).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function AtmPaiement(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M6.5 10H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2h-1.5" />
      <Outline d="M7 6.75h10V19a2 2 0 0 1-2 2H9a2 2 0 0 1-2-2z" />
      <Outline d="M10 12a2 2 0 1 0 4 0a2 2 0 1 0-4 0zM10.5 17.5h3" />
    </IconSvg>
  );
}
