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

/** Runs the page's own script, as a browser finds it, and tells what it asked the vendor for, if it was there. */
function openPage(html: string, makeWidget?: jest.Mock) {
  const script = html.split('<script>')[1].split('</script>')[0];
  const postMessage = jest.fn();
  const window = { ReactNativeWebView: { postMessage }, typeformEmbed: makeWidget && { makeWidget } };
  runInNewContext(script, { window, document: { getElementById: String } });
  return { widget: makeWidget?.mock.calls[0], postMessage };
}

it.each([
  ['https://forms.example/a', 'https://forms.example/a?typeform-welcome=0'],
  ['https://forms.example/a?b=1#c=d?e', 'https://forms.example/a?b=1&typeform-welcome=0#c=d?e'],
  ["https://forms.example/a#b=L'O</script>\\", "https://forms.example/a?typeform-welcome=0#b=L'O</script>\\"],
])('asks the vendor for the form %s without its welcome', async (url, address) => {
  const { page } = await showForm(url);
  const { widget, postMessage } = openPage(page.props.source.html, jest.fn());
  expect(widget.slice(0, 2)).toEqual(['typeform-embed', address]);
  expect(widget[2]).toMatchObject({ hideHeaders: true, hideFooter: true, hideScrollbars: true, opacity: 0 });
  widget[2].onSubmit();
  expect(postMessage).toHaveBeenCalledWith('onSubmit');
});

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

it('says when the vendor can’t be reached, and tries again', async () => {
  const { page } = await showForm('https://forms.example/a');
  const { postMessage } = openPage(page.props.source.html);
  const [data] = postMessage.mock.calls[0];
  await fireEvent(page, 'message', { nativeEvent: { data, url: 'about:blank' } });
  expect(screen.UNSAFE_queryByType(WebView as never)).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  screen.UNSAFE_getByType(WebView as never);
});

it('never takes a script for the address of a form', async () => {
  await render(<TypeformEmbed url="javascript:alert(1)" onSubmit={jest.fn()} />);
  expect(screen.toJSON()).toBeNull();
});
