/** Each item followed by those in its `key` list, at every depth: a question, its replies, their replies. */
export const flatArr = <Item extends object>(list: Item[] | null | undefined, key: keyof Item): Item[] =>
  (list ?? []).flatMap((item) => {
    const children = item[key];
    return [item, ...(Array.isArray(children) ? flatArr(children as Item[], key) : [])];
  });
