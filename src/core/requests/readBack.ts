/**
 * Reads a record whose order was answered with success, but without it. When this read is refused, the order isn't: the
 * refusal would have it sent a second time.
 */
export async function readBack<Reply>(read: () => Promise<Reply>): Promise<Reply> {
  try {
    return await read();
  } catch {
    throw new Error('what the order changed can’t be read');
  }
}
