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
