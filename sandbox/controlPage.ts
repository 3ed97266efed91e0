/*
 * Serves a page for steering the sandbox by hand, and routes through which programs do the same.
 * Importing this module is enough to register its controls; `serveControlPage` then adds the
 * routes to the server. Each control renders a section from the current state and may bring
 * actions. A button posts the name of an action, the route finds the action by that name and runs
 * it, and the browser is sent back to a freshly rendered page.
 */
import type { FastifyInstance } from 'fastify';
import { answerApproval, approvalStatus, approvals } from './approvals';
import { anything, text } from './checks';
import { addControl, button, checkbox, controls, findAction, table } from './controls';
import { FAILURE, failures, letGo } from './failures';
import { html } from './html';
import { messages } from './messages';
import { emailOf, findUser, users } from './personas';
import { refuse } from './refuse';
import { requestLog } from './requestLog';
import { createService } from './service';
import { issueToken } from './tokens';
import { readState, resetWorld } from './world';

addControl({
  title: 'World',
  // The button's first argument has to match a key in `actions`. Actions are looked up by name
  // alone, across all controls, so a name should be used once.
  render: () => button('reset', 'Reset'),
  actions: { reset: resetWorld },
});

addControl({
  title: 'Users',
  render: () =>
    table(
      ['E-mail', 'Password', 'Situation'],
      users().map((user) => [user.email, user.password, user.description]),
    ),
});

addControl({
  title: 'SMS codes and e-mails',
  // Messages with a link show their text as that link, opened in a new tab so that this page
  // stays.
  render: () =>
    table(
      ['Sent', 'Kind', 'To', 'Text'],
      messages().map(({ sentAt, kind, to, text, link }) => [
        sentAt,
        kind,
        to,
        link ? html`<a href="${link}" target="_blank">${text}</a>` : text,
      ]),
    ),
});

addControl({
  title: 'Waiting for approval',
  // The status is worked out at each rendering, so an approval older than its five minutes leaves
  // the table although nobody answered it.
  render: () =>
    table(
      ['User', 'Operation', ''],
      approvals()
        .filter((approval) => approvalStatus(approval) === 'PENDING')
        .map(({ id, userId, operation }) => [
          emailOf(userId),
          Object.values(operation).join(', '),
          html`${button('approve', 'Approve', { id })}${button('refuse', 'Refuse', { id })}${button('expire', 'Let expire', { id })}`,
        ]),
    ),
  actions: {
    // A page left open may still show buttons for an approval that has since been answered or has
    // expired; `answerApproval` then refuses with 409.
    approve: ({ id }) => answerApproval(id, 'VALIDATED'),
    refuse: ({ id }) => answerApproval(id, 'REFUSED'),
    expire: ({ id }) => answerApproval(id, 'EXPIRED'),
  },
});

addControl({
  title: 'Failures on purpose',
  // `what` is everything but method and path. JSON leaves out undefined members, so a row shows
  // only what was set for that failure.
  render: () => html`
${table(
  ['Request', 'What happens'],
  failures().map(({ method, path, ...what }) => [`${method ?? 'Any'} ${path}`, JSON.stringify(what)]),
)}
${button(
  'fail',
  'Add',
  {},
  html`<input name="method" placeholder="method: any" size="10">
<input name="path" placeholder="path, such as /bank/*" required>
<select name="what">
<option value="error">fails</option>
<option value="late">is carried out late</option>
<option value="replied-late">is carried out at once, and answered late</option>
<option value="never">is never answered</option>
<option value="nonsense">is answered with nonsense</option>
<option value="incomplete">is answered without some members</option>
<option value="lost">loses its connection</option>
</select>
<input name="status" type="number" min="400" max="599" placeholder="status: 500">
<input name="code" placeholder="error code">
<input name="lacks" placeholder="members, such as data.name">
<input name="delay" type="number" min="0" placeholder="delay in ms">
${checkbox('once', 'once')} ${checkbox('carriedOut', 'but is carried out')}`,
)}
${button('stop-failing', 'Remove all')}`,
  actions: {
    // Turns the form's texts into a failure. An empty or zero number falls back: 'late' without a
    // delay waits 5000 ms, 'error' without a status answers 500. For 'replied-late' the delay goes
    // into `replyDelay` and `delay` stays undefined; the other kinds take a given delay as
    // `delay`. An empty method becomes undefined, which the table shows as 'Any'. Only 'error'
    // gets a status and code.
    fail: ({ method, path, what, status, code, lacks, delay, once, carriedOut }) =>
      void failures().push({
        method: method || undefined,
        path,
        ...(what === 'error' && { status: Number(status) || 500, code: code || undefined }),
        delay: what === 'replied-late' ? undefined : Number(delay) || (what === 'late' ? 5000 : undefined),
        replyDelay: what === 'replied-late' ? Number(delay) || 5000 : undefined,
        never: what === 'never' || undefined,
        nonsense: what === 'nonsense' || undefined,
        lacks: what === 'incomplete' ? lacks : undefined,
        lost: what === 'lost' || undefined,
        once: Boolean(once),
        carriedOut: Boolean(carriedOut) || undefined,
      }),
    'let-go': letGo,
    'stop-failing': () => void failures().splice(0),
  },
});

const SHOWN_REQUESTS = 50;

addControl({
  title: 'Last requests',
  // `slice` makes a copy, so `reverse` puts the newest on top without turning the log itself
  // round. Times are cut from the ISO text, as in 12:34:56.789, and are therefore in UTC.
  render: () =>
    table(
      ['Time', 'Request', 'Status', 'ms'],
      requestLog()
        .slice(-SHOWN_REQUESTS)
        .reverse()
        .map(({ method, path, status, startedAt, duration }) => [
          new Date(startedAt).toISOString().slice(11, 23),
          `${method} ${path}`,
          status ?? 'waiting',
          duration,
        ]),
    ),
});

export function serveControlPage(app: FastifyInstance): void {
  const control = createService(app);

  // The sections are rendered anew for every request, so reloading is enough to see the present
  // state.
  control.get('/', { token: 'unchecked' }, ({ reply }) => {
    reply.type('text/html');
    return html`<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Sandbox</title><link rel="icon" href="data:,">
<style>body{font:14px sans-serif;margin:1em auto;max-width:70em;padding:0 1em}td,th{text-align:left;padding:.2em 1em .2em 0;
vertical-align:top}form{display:inline}</style>
<h1>Sandbox</h1>
<p>The back end of the application on this machine. <a href="/">Refresh</a></p>
${controls.map(({ title, render }) => html`<h2>${title}</h2>${render()}\n`)}</html>`.source;
  });

  control.post(
    '/control/actions/:name',
    { token: 'unchecked', body: anything },
    async ({ params, body, request, reply }) => {
      // An unknown name is refused before anything runs.
      const action = findAction(params.name) ?? refuse(404, 'unknown_action', params.name);
      // Without a body the action gets an empty object, since actions that destructure their
      // argument would throw on null. It is awaited so that the page shown after the redirect
      // already has its effect.
      await action((body ?? {}) as Record<string, string>);
      // A button of the page leads back to it.
      if (request.headers['content-type']?.includes('urlencoded')) return reply.redirect('/', 303);
    },
  );

  // Takes a failure as `FAILURE` describes it, without the defaults that the form's action fills
  // in.
  control.post(
    '/control/failures',
    { token: 'unchecked', body: FAILURE },
    ({ body }) => void failures().push(body),
  );
  // Gives the whole log, not just the part that the page shows.
  control.get('/control/requests', { token: 'unchecked' }, requestLog);
  // Only null and undefined lead to the 404; an empty list is a state like any other and is
  // returned.
  control.get('/control/state/:name', { token: 'unchecked' }, ({ params }) => ({
    value: readState(params.name) ?? refuse(404, 'unknown_state', params.name),
  }));
  // Gives a token for a user by e-mail alone, so a caller can skip the sign-in.
  control.post('/control/tokens', { token: 'unchecked', body: { email: text } }, ({ body }) => ({
    token: issueToken(findUser(body.email)),
  }));
}
