import type { FastifyRequest } from 'fastify';
import { originOf } from './files';

/** The address of a page that stands for one of a partner's, as the caller can reach it. */
export function pageUrl(request: FastifyRequest, name: string): string {
  return `${originOf(request)}/pages/${encodeURIComponent(name)}`;
}
