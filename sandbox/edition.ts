import type { FastifyRequest } from 'fastify';
import { bearerOf, readToken } from './tokens';

interface Edition {
  /** Of the bank that keeps the own accounts, as its customers know it. */
  bankName: string;
  /** Whether the bank has advisers to meet, whose services are part of its offers. */
  hasAgencies: boolean;
}

const ZELTO: Edition = { bankName: 'Zelto', hasAgencies: false };

/** By the ids that the applications have at the identity provider. */
const EDITIONS: Record<string, Edition> = {
  'application-zelto': ZELTO,
  'application-keldra': { bankName: 'Strado', hasAgencies: false },
  'application-ombrel': { bankName: 'Lumeno', hasAgencies: true },
};

/** The edition that the sender of the request has signed in with; the control page's tokens name none. */
export const editionOf = (request: FastifyRequest): Edition =>
  EDITIONS[readToken(bearerOf(request), 'access')?.clientId ?? ''] ?? ZELTO;
