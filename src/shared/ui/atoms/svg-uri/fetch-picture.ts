/** The text behind an address. A local file answers with status 0. */
export async function fetchPicture(uri: string) {
  const answer = await fetch(uri);
  const isLocal = answer.status === 0 && uri.startsWith('file://');
  if (!answer.ok && !isLocal) throw new Error(`Fetching ${uri} failed with status ${answer.status}`);
  return answer.text();
}
