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
  async download({ url, name, headers, isWanted }) {
    const reply = await fetch(url, { headers });
    if (!reply.ok) throw new Error(`the reply has the status ${reply.status}`);
    const content = await reply.blob();
    return isWanted() ? { address: URL.createObjectURL(content), name } : null;
  },
  open: handOver,
  share: handOver,
};
