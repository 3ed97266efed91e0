import { html } from '../html';
import type { Service } from '../service';

export function addPages(service: Service): void {
  // Any name gives a page: these stand for the web pages of partners that the application opens.
  service.get('/:name', { token: 'refused' }, ({ params, reply }) => {
    reply.type('text/html');
    return html`<!doctype html>
<html lang="fr"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${params.name}</title>
<h1>${params.name}</h1>
<p>Cette page remplace celle d’un partenaire.</p>
<p><a href="/pages/${encodeURIComponent(`${params.name} - suite`)}">Page suivante</a></p>
<script>
// A browser doesn't tell the application around a frame where the frame is.
window.parent.postMessage(JSON.stringify({ navigation: location.href }), '*');
</script></html>`.source;
  });
}
