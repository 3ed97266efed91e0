import { oneOf } from '../../checks';
import type { Service } from '../../service';
import { documents } from './invoiceWorld';

export function addDocumentCalls(service: Service): void {
  service.get(
    '/documents',
    { query: { type: oneOf('INVOICE', 'ESTIMATE'), transactionLinked: oneOf('false') } },
    ({ query, user }) => ({
      data: documents()
        .filter(
          ({ corporateId, type, transactionLinked }) =>
            corporateId === user.corporateId && type === query.type && !transactionLinked,
        )
        .map(({ corporateId, transactionLinked, ...document }) => document),
    }),
  );
}
