/** What a seller and her supplier agreed on: garments of the supplier are sold under it. */
export interface PartnerRelationRecord {
  id: number;
  /** Begins the SKU of each of its products. */
  sku: string;
  supplier: { id: number; user: { username: string } };
}
