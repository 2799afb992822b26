import type {Transaction, TransactionListItemType} from '@/types';

/** A stored expense, or a row of the search, which brings more along. */
export type TransactionRowItem = Transaction & Partial<Omit<TransactionListItemType, keyof Transaction>>;

export type TransactionCellProps = {transactionItem: TransactionRowItem; shouldUseNarrowLayout?: boolean};
