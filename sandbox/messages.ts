import { defineState } from './world';

interface Message {
  kind: 'SMS' | 'e-mail';
  /** Phone number or address. */
  to: string;
  text: string;
  /** Where its link leads on this server. */
  link?: string;
  sentAt: string;
}

/** Newest first. */
export const messages = defineState('messages', (): Message[] => []);

/** Nothing leaves this machine: whoever waits for the message reads it on the control page. */
export function sendMessage(kind: Message['kind'], to: string, text: string, link?: string): void {
  messages().unshift({ kind, to, text, link, sentAt: new Date().toISOString() });
}
