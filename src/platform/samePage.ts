/**
 * Whether two addresses are of one page. Phones write the host in small letters and leave out what a browser takes for
 * granted; a site may add a slash at the end, and a page what follows "?" and "#".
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
