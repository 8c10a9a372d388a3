/**
 * Returns the selection after an option was pressed. A category is added and
 * removed together with its sub-categories.
 */
export function toggleCategorySelection<Sub extends object>(
  chosen: readonly Sub[],
  touched: Sub & { sub_categories?: readonly Sub[] },
): Sub[] {
  const touchedToo = [...(touched.sub_categories ?? []), touched];
  const others = chosen.filter((one) => !touchedToo.includes(one));
  return chosen.includes(touched) ? others : [...others, ...touchedToo];
}
