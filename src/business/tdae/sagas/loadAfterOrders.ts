import { type CallEffect, race, take } from 'redux-saga/effects';
import { tdaeOrderDone } from '@/business/tdae/tdaeActions';

/** Begins anew when an order is carried out meanwhile: the reply may tell how things stood before it. */
export function* loadAfterOrders<Reply>(load: CallEffect<Reply>): Generator<unknown, Reply> {
  while (true) {
    const { reply, order } = (yield race({ reply: load, order: take(tdaeOrderDone.type) })) as {
      reply: Reply;
      order?: object;
    };
    if (!order) return reply;
  }
}
