import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { refuse } from './refuse';
import type { Service } from './service';
import { defineState } from './world';

const KINDS = [
  { extension: 'pdf', type: 'application/pdf', start: /^%PDF/ },
  { extension: 'png', type: 'image/png', start: /^\x89PNG/ },
  { extension: 'jpg', type: 'image/jpeg', start: /^\xff\xd8\xff/ },
  { extension: 'gif', type: 'image/gif', start: /^GIF8/ },
  { extension: 'webp', type: 'image/webp', start: /^RIFF.{4}WEBP/s },
  { extension: 'heic', type: 'image/heic', start: /^.{4}ftyp(heic|heix|mif1)/s },
];
const UNKNOWN = { extension: 'bin', type: 'application/octet-stream' };

interface StoredFile {
  type: string;
  base64: string;
}

const files = defineState('files', (): Record<string, StoredFile> => ({}));

/** Keeps a file under a name of its own, with the extension of what it truly is, and gives that name. */
export function storeFile(bytes: Buffer): string {
  const start = bytes.subarray(0, 16).toString('latin1');
  const { extension, type } = KINDS.find((kind) => kind.start.test(start)) ?? UNKNOWN;
  const name = `${randomUUID()}.${extension}`;
  files()[name] = { type, base64: bytes.toString('base64') };
  return name;
}

export const storedFile = (name: string): Buffer => Buffer.from(files()[name].base64, 'base64');

/** The address of this sandbox as the caller knows it: a phone reaches this machine by another name. */
export const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

/** Opens for everybody who knows the address, and must not be sent a token. */
export const fileAddress = (request: FastifyRequest, name: string) => `${originOf(request)}/files/${name}`;

export function addFiles(service: Service): void {
  service.get('/:name', { token: 'refused' }, ({ params, reply }) => {
    const { type, base64 } = files()[params.name] ?? refuse(404, 'file_not_found', params.name);
    reply.type(type);
    return Buffer.from(base64, 'base64');
  });
}
