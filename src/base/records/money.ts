/** A user's account money. */
export interface BalanceRecord {
  total: number;
  /** Can be withdrawn, or spent in the marketplace. */
  ready: number;
  /** Can only be spent in the marketplace. */
  cooldown: number;
  cooldownFromSales: number;
  cooldownFromChanges: number;
  /** From sales that aren't finished yet. */
  pending: number;
}

/** A movement of the account. */
export interface FinancialRecord {
  type: 'Sale' | 'Purchase' | 'Refund' | 'Withdrawal' | 'Sanction' | 'Adjustment';
  /** Negative if money left the account. The values of all movements add up to the balance. */
  value: number;
  state?: 'PENDING' | 'COOLDOWN' | 'READY' | null;
  message?: string | null;
  purchase_order?: { id?: number } | null;
  /** Only withdrawals have it. */
  financial_record_out?: { status: 'CREATED' | 'PROCESSING' | 'REJECTED' | 'ACCREDITED' } | null;
  datetime: string;
  /** Whether it belongs to the programme of resellers and suppliers. */
  zof_pro: boolean;
}
