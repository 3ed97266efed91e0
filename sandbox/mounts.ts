import type { Service } from './service';
import { addGeneral } from './services/general';
import { addPages } from './services/pages';
import { addTools } from './services/tools';

type Mount = [path: string, addCalls: (service: Service) => void];

/** Which module answers under which address; several may share one. */
export const MOUNTS: Mount[] = [
  ['/general', addGeneral],
  ['/tools', addTools],
  ['/pages', addPages],
];
