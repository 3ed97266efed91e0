import type { Files, SavedFile } from './filesTypes';

const TIME_TO_SAVE = 60_000;

/** A window opened after a wait would be blocked; a link that downloads is not. */
async function handOver({ address, name }: SavedFile): Promise<void> {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(address), TIME_TO_SAVE);
}

export const files: Files = {
  async download({ url, name, headers }) {
    const reply = await fetch(url, { headers });
    if (!reply.ok) throw new Error(`the reply has the status ${reply.status}`);
    return { address: URL.createObjectURL(await reply.blob()), name };
  },
  open: handOver,
  share: handOver,
};
