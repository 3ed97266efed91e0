import type { Sandbox } from './startSandbox';

/** Has a user agree on their other phone to what it is asked next, once that is an operation of this type. */
export async function approveNext(sandbox: Sandbox, type: string): Promise<void> {
  for (;;) {
    const [latest] = await sandbox.state('approvals');
    if (latest?.operation.type === type && !latest.answer) {
      await sandbox.act('approve', { id: latest.id });
      return;
    }
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}
