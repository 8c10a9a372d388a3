/** The chosen categories and sub-categories after one was touched: a category comes and goes with all it holds. */
export function toggleCategorySelection<Sub extends object>(
  chosen: readonly Sub[],
  touched: Sub & { sub_categories?: readonly Sub[] },
): Sub[] {
  const touchedToo = [...(touched.sub_categories ?? []), touched];
  const others = chosen.filter((one) => !touchedToo.includes(one));
  return chosen.includes(touched) ? others : [...others, ...touchedToo];
}
