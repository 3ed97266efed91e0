import { html, sendPage, TELL_ADDRESS } from '../html';
import type { Service } from '../service';

export function addPages(service: Service): void {
  // Any name gives a page: these stand for the web pages of partners that the application opens.
  service.get('/:name', { token: 'refused' }, ({ params: { name }, reply }) =>
    sendPage(
      reply,
      name,
      html`<h1>${name}</h1>
<p>Cette page remplace celle d’un partenaire.</p>
<p><a href="/pages/${encodeURIComponent(`${name} - suite`)}">Page suivante</a></p>
${TELL_ADDRESS}`,
    ),
  );
}
