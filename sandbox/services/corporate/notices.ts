import type { FastifyRequest } from 'fastify';
import { originOf } from '../../files';
import { writePdf } from '../../pdf';
import { refuse } from '../../refuse';
import type { Service } from '../../service';

export const noticeUrl = (request: FastifyRequest, card: string) =>
  `${originOf(request)}/notices/${card}.pdf`;

/** The notices of insurances lie at an insurer's, who must not be sent a token. */
export function addNotices(service: Service): void {
  service.get('/:file', { token: 'refused' }, ({ params, reply }) => {
    const card = /^(blanche|noire)\.pdf$/.exec(params.file)?.[1] ?? refuse(404, 'notice_not_found');
    reply.type('application/pdf');
    return writePdf([
      `Notice d’information de la carte ${card}`,
      'Ce document remplace celui de l’assureur.',
    ]);
  });
}
