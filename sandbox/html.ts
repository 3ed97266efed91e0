import type { FastifyReply } from 'fastify';

/** A piece of a page whose texts are already escaped. */
export class Html {
  constructor(readonly source: string) {}
}

type Content = Html | string | number | undefined | Content[];

export function html(pieces: TemplateStringsArray, ...contents: Content[]): Html {
  return new Html(String.raw({ raw: pieces }, ...contents.map(write)));
}

function write(content: Content): string {
  if (content === undefined) return '';
  if (content instanceof Html) return content.source;
  if (Array.isArray(content)) return content.map(write).join('');
  return String(content).replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

/** Answers with a page for customers. */
export function sendPage(reply: FastifyReply, title: string, content: Html): string {
  reply.type('text/html');
  return html`<!doctype html>
<html lang="fr"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
${content}</html>`.source;
}

/** For pages in a frame: a browser doesn't tell the application around it where the frame is. */
export const TELL_ADDRESS = html`<script>
window.parent.postMessage(JSON.stringify({ navigation: location.href }), '*');
</script>`;
