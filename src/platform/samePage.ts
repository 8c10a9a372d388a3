/**
 * Whether two addresses lead to the same page. Phones and web sites change details of an address, which are ignored
 * here: capital letters and the default port in the host, a slash at the end, and everything after "?" or "#".
 */
export function isSamePage(one: string, other: string): boolean {
  const pageOf = (address: string) => {
    const { origin, pathname } = new URL(address);
    return origin + pathname.replace(/\/+$/, '');
  };
  try {
    return pageOf(one) === pageOf(other);
  } catch {
    return false;
  }
}
