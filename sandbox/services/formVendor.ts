/*
 * Serves a browser script that defines window.typeformEmbed, whose makeWidget builds a small form
 * inside the container it is given. The last part of the address's path becomes the title, and the
 * fragment is read like a query string, one paragraph per pair. Either button swaps the form for a
 * thank-you text and then calls onSubmit, once or twice, without arguments, so the typed answer
 * goes nowhere.
 */
import type { Service } from '../service';

/** Draws what the form's address hands over, one question, and both ways in which a form reports its submission. */
const SCRIPT = `window.typeformEmbed = {
  makeWidget(container, address, { onSubmit }) {
    const { pathname, hash } = new URL(address);
    const add = (parent, name, fields) => parent.appendChild(Object.assign(document.createElement(name), fields));

    container.style.cssText += '; box-sizing: border-box; overflow: auto; padding: 8px; font: 16px sans-serif';
    add(container, 'h1', { textContent: decodeURIComponent(pathname.split('/').pop()), style: 'font-size: 20px' });
    for (const [name, value] of new URLSearchParams(hash.slice(1))) {
      add(container, 'p', { textContent: name + ' : ' + value, style: 'margin: 4px 0; overflow-wrap: anywhere' });
    }
    const form = add(container, 'form');
    const label = add(form, 'label', { textContent: 'Votre réponse ' });
    add(label, 'input', { style: 'font: inherit; width: 100%; box-sizing: border-box; margin: 8px 0' });

    const submit = (reports) => {
      form.replaceWith('Merci pour votre réponse.');
      for (let report = 0; report < reports; report++) onSubmit();
    };
    for (const [reports, textContent] of [[1, 'Envoyer'], [2, 'Envoyer, signalé deux fois']]) {
      const button = add(form, 'button', { type: 'button', textContent, onclick: () => submit(reports) });
      button.style.cssText = 'font: inherit; padding: 8px 12px; margin: 0 8px 8px 0';
    }
  },
};
`;

/** Plays the vendor of the forms that the application shows inside itself. */
export function addFormVendor(service: Service): void {
  service.get('/embed.js', { token: 'refused' }, ({ reply }) => {
    // The script holds accented letters, such as the é of "réponse", which would show garbled if
    // the browser read it in another encoding.
    reply.type('text/javascript; charset=utf-8');
    return SCRIPT;
  });
}
