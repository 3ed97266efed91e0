/** Adds to an address a question that tells the vendor to leave out its welcome. */
function skipWelcome(url: string): string {
  const [address, fragment] = url.split(/(?=#)/, 2);
  return `${address}${address.includes('?') ? '&' : '?'}typeform-welcome=0${fragment ?? ''}`;
}

/** A text or record for a script in a page: JSON, in which nothing can end the script's element. */
const forScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * A page that holds one form and posts "onSubmit" once it has been submitted. The page makes its form itself: phones
 * may report the end of a load several times, and a second form would wipe out the answers.
 */
export function buildTypeformPage(url: string, vendorScript: string): string {
  const options = { hideHeaders: true, hideFooter: true, hideScrollbars: true, opacity: 0 };
  return `<!doctype html>
<html lang="fr">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>body { margin: 0 }</style>
<script src="${encodeURI(vendorScript)}"></script>
<div id="typeform-embed" style="width: 100vw; height: 100vh"></div>
<script>
window.typeformEmbed?.makeWidget(document.getElementById('typeform-embed'), ${forScript(skipWelcome(url))}, {
  ...${forScript(options)},
  onSubmit: () => window.ReactNativeWebView.postMessage('onSubmit'),
});
</script>
</html>`;
}
