/*
 * Tells the application which version its store offers, in the manner chosen on the control page.
 * `publish` keeps the version and the name of an entry in `ANSWERS`; a request runs that entry
 * first and builds its reply only if the entry comes to an end.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { text } from '../checks';
import { addControl, button, select } from '../controls';
import { html } from '../html';
import { pageUrl } from '../pageUrl';
import { refuse } from '../refuse';
import type { Service } from '../service';
import { defineState } from '../world';

/** How the application's store tells which version it offers. */
const ANSWERS: Record<string, () => unknown> = {
  'at once': () => {},
  'after 6 seconds': () => wait(6000),
  never: () => new Promise(() => {}),
  'as a failure': () => refuse(503, 'store_unavailable'),
};

// No newer one than the application itself, or it would always begin with an update.
const published = defineState('publishedVersion', () => ({ version: '1.0.0', answer: 'at once' }));

addControl({
  title: 'Version in the store',
  render: () =>
    html`<p>${published().version}, told ${published().answer}</p>${button(
      'publish',
      'Publish',
      {},
      html`<input name="version" value="${published().version}" size="8" required>
${select('answer', Object.keys(ANSWERS))}`,
    )}`,
  actions: {
    publish: ({ version, answer = 'at once' }) => {
      // `hasOwn` also turns away names that objects inherit, such as `toString`, which a plain
      // lookup would find.
      if (!Object.hasOwn(ANSWERS, answer)) refuse(400, 'unknown_value', 'answer');
      Object.assign(published(), { version, answer });
    },
  },
});

export function addStoreVersion(service: Service): void {
  service.get('/', { query: { package: text }, token: 'refused' }, async ({ request }) => {
    // The version is read after the wait, so one published during the 6 seconds is already the one
    // told.
    await ANSWERS[published().answer]();
    return { latestVersion: published().version, storeUrl: pageUrl(request, 'Mise à jour') };
  });
}
