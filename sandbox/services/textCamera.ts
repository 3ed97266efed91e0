import { addControl, button } from '../controls';
import { html } from '../html';
import type { Service } from '../service';
import { defineState } from '../world';
import { makeIban } from './bank/iban';

/** What lies before the lens of a browser: part of an account's details, as banks print them. */
const paper = defineState('paper', () => ({
  text: `Relevé d’identité bancaire
Titulaire : Atelier Lenoir
IBAN ${makeIban('99902', '00417', '30055501').replace(/.{4}/g, '$& ')}`,
}));

addControl({
  title: 'Paper before the camera in the browser',
  render: () =>
    button('set-paper', 'Set', {}, html`<textarea name="text" rows="4" cols="40">${paper().text}</textarea>`),
  actions: {
    'set-paper': ({ text }) => {
      // Browsers send both characters of a line's end.
      paper().text = text.replaceAll('\r', '');
    },
  },
});

export function addTextCamera(service: Service): void {
  service.get('/', { token: 'refused' }, paper);
}
