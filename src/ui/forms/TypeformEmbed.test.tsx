import { runInNewContext } from 'node:vm';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { TypeformEmbed } from './TypeformEmbed';

async function showForm(url: string) {
  const onSubmit = jest.fn();
  await render(<TypeformEmbed url={url} onSubmit={onSubmit} />);
  const page = screen.UNSAFE_getByType(WebView as never);
  return { page, onSubmit };
}

/** Runs the page's own script, as a browser finds it, and tells what it asked the vendor for. */
function openPage(html: string) {
  const makeWidget = jest.fn();
  // Cut at the first closing tag, as a browser would do: an address that brought a raw `</script>`
  // into the code would break it here.
  const script = html.split('<script>')[1].split('</script>')[0];
  const postMessage = jest.fn();
  const window = { ReactNativeWebView: { postMessage }, typeformEmbed: { makeWidget } };
  // `getElementById` is `String`, so it returns the id itself and the test can compare the
  // container by name.
  runInNewContext(script, { window, document: { getElementById: String } });
  return { widget: makeWidget.mock.calls[0], postMessage };
}

// The parameter joins the query, before any `#`. A `?` behind the `#` is no query, and quotes,
// tags and backslashes must arrive unchanged.
it.each([
  ['https://forms.example/a', 'https://forms.example/a?typeform-welcome=0'],
  ['https://forms.example/a?b=1#c=d?e', 'https://forms.example/a?b=1&typeform-welcome=0#c=d?e'],
  ["https://forms.example/a#b=L'O</script>\\", "https://forms.example/a?typeform-welcome=0#b=L'O</script>\\"],
])('asks the vendor for the form %s without its welcome', async (url, address) => {
  const { page } = await showForm(url);
  const { widget, postMessage } = openPage(page.props.source.html);
  expect(widget.slice(0, 2)).toEqual(['typeform-embed', address]);
  expect(widget[2]).toMatchObject({ hideHeaders: true, hideFooter: true, hideScrollbars: true, opacity: 0 });
  widget[2].onSubmit();
  expect(postMessage).toHaveBeenCalledWith('onSubmit');
});

// Only the exact text, sent from `about:blank`, counts.
it.each([
  ['onSubmit', 'about:blank', 1],
  ['onsubmit', 'about:blank', 0],
  ['"onSubmit"', 'about:blank', 0],
  ['onSubmit', 'https://elsewhere.example/', 0],
])('hears %s from %s as %i submissions', async (data, url, submissions) => {
  const { page, onSubmit } = await showForm('https://forms.example/a');
  await fireEvent(page, 'message', { nativeEvent: { data, url } });
  expect(onSubmit).toHaveBeenCalledTimes(submissions);
});

it('never takes a script for the address of a form', async () => {
  await render(<TypeformEmbed url="javascript:alert(1)" onSubmit={jest.fn()} />);
  expect(screen.toJSON()).toBeNull();
});
