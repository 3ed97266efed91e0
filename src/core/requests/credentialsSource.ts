type Credentials = { accessToken: string };
type CredentialsSource = () => Promise<Credentials>;

let source: CredentialsSource | undefined;

/** The user domain hands in how to get the user's credentials: it imports the requests, so they can't import it. */
export function setCredentialsSource(getFreshCredentials: CredentialsSource): void {
  source = getFreshCredentials;
}

export async function getCredentials(): Promise<Credentials> {
  if (!source) throw new Error('nobody gives credentials yet');
  return source();
}
