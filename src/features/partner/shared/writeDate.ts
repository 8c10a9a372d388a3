/** The digits that were typed, with slashes where the mask has them: "032" becomes "03/2" for "MM/YYYY". */
export function writeDate(typed: string, mask: string): string {
  let digits = typed.replace(/\D/g, '');
  const parts = mask.split('/').map(({ length }) => {
    const part = digits.slice(0, length);
    digits = digits.slice(length);
    return part;
  });
  return parts.filter(Boolean).join('/');
}
