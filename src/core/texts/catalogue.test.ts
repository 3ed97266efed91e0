import * as catalogue from './catalogue';

/** The texts and lists of the catalogue by their full names, forms included. */
function entriesOf(tree: object, path = ''): [name: string, text: string | string[]][] {
  return Object.entries(tree).flatMap(([name, node]) =>
    typeof node === 'string' || Array.isArray(node)
      ? [[`${path}${name}`, node] as [string, string | string[]]]
      : entriesOf(node, `${path}${name}.`),
  );
}

test('no text lacks the form or the text that it goes with', () => {
  const entries = entriesOf(catalogue);
  const names = new Set(entries.map(([name]) => name));
  const expected = entries.flatMap(([name, text]) => [
    // Both bank editions word a text in their own way, or neither does.
    ...(name.includes('%') ? ['%keldra%', '%ombrel%'].map((variant) => name.replace(/%.*%/, variant)) : []),
    ...(/_(one|other)$/.test(name) ? ['_one', '_other'].map((form) => name.replace(/_[a-z]+$/, form)) : []),
    ...[...String(text).matchAll(/\$t\((.*?)\)/g)].map(([, reference]) => reference),
  ]);
  expect(names.size).toBeGreaterThan(150);
  expect(expected.filter((name) => !names.has(name))).toEqual([]);
});
