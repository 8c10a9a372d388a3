/** A user's account money. */
export interface BalanceRecord {
  total: number;
  /** To withdraw or to pay with. */
  ready: number;
  /** Only to pay with. */
  cooldown: number;
  cooldownFromSales: number;
  cooldownFromChanges: number;
  /** Of sales on their way. */
  pending: number;
}

/** A movement of the account. */
export interface FinancialRecord {
  type: 'Sale' | 'Purchase' | 'Refund' | 'Withdrawal' | 'Sanction' | 'Adjustment';
  /** With its sign: all of them add up to the balance. */
  value: number;
  state?: 'PENDING' | 'COOLDOWN' | 'READY' | null;
  message?: string | null;
  purchase_order?: { id?: number } | null;
  /** Only at a withdrawal. */
  financial_record_out?: { status: 'CREATED' | 'PROCESSING' | 'REJECTED' | 'ACCREDITED' } | null;
  datetime: string;
  /** Of the programme of resellers and suppliers. */
  zof_pro: boolean;
}
