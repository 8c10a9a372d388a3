import type { BrandRecord } from '~/base/records/catalogue';

interface Quantity {
  stock: number;
  /** The id of the brand. */
  brand: number;
}

export const noGarments = { brands: [] as BrandRecord[], quantities: [] as Quantity[] };

/** The brands of a supplier's garments, and how many she has of each. */
export function garmentsOf(
  { brands, quantities }: typeof noGarments,
  change: (news: Partial<typeof noGarments>) => void,
) {
  const stockOf = (id: number) => quantities.find(({ brand }) => brand === id)?.stock;
  return {
    brands,
    /** In the order in which they were typed. */
    quantities,
    total: quantities.reduce((sum, { stock }) => sum + stock, 0),
    stockOf: (id: number) => stockOf(id) ?? 0,
    choose: (brand: BrandRecord) => {
      if (!brands.some(({ id }) => id === brand.id)) change({ brands: [...brands, brand] });
    },
    count: (id: number, stock: number) =>
      change({
        quantities:
          stockOf(id) === undefined
            ? [...quantities, { stock, brand: id }]
            : quantities.map((one) => (one.brand === id ? { stock, brand: id } : one)),
      }),
    remove: (gone: number) =>
      change({
        brands: brands.filter(({ id }) => id !== gone),
        quantities: quantities.filter(({ brand }) => brand !== gone),
      }),
  };
}
export type Garments = ReturnType<typeof garmentsOf>;
