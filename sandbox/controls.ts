import { type Html, html } from './html';

type Fields = Record<string, string>;

/** A section of the control page. */
interface Control {
  title: string;
  render: () => Html;
  /** What its buttons do, each under a name of its own in the whole sandbox. A promise is awaited. */
  actions?: Record<string, (fields: Fields) => unknown>;
}

export const controls: Control[] = [];

export function addControl(control: Control): void {
  for (const name of Object.keys(control.actions ?? {})) {
    if (findAction(name)) throw new Error(`Two controls have an action called "${name}".`);
  }
  controls.push(control);
}

export function findAction(name: string) {
  return controls.find((control) => Object.hasOwn(control.actions ?? {}, name))?.actions?.[name];
}

/** A form around the given inputs, whose button runs the action with their values and the fixed fields. */
export function button(action: string, label: string, fields: Fields = {}, inputs?: Html): Html {
  const hidden = Object.entries(fields).map(
    ([name, value]) => html`<input type="hidden" name="${name}" value="${value}">`,
  );
  return html`<form method="post" action="/control/actions/${action}">${hidden}${inputs} <button>${label}</button></form>`;
}

export const options = (values: readonly (string | number)[], chosen?: string) =>
  values.map((value) =>
    value === chosen ? html`<option selected>${value}</option>` : html`<option>${value}</option>`,
  );

export const select = (name: string, values: readonly (string | number)[], chosen?: string) =>
  html`<select name="${name}">${options(values, chosen)}</select>`;

export const checkbox = (name: string, label: string, isChecked?: boolean) =>
  html`<label><input type="checkbox" name="${name}"${isChecked ? html` checked` : ''}> ${label}</label>`;

export function table(head: string[], rows: (Html | string | number | undefined)[][]): Html {
  if (rows.length === 0) return html`<p>None.</p>`;
  return html`<table>
<tr>${head.map((cell) => html`<th>${cell}</th>`)}</tr>
${rows.map((row) => html`<tr>${row.map((cell) => html`<td>${cell}</td>`)}</tr>\n`)}</table>`;
}
