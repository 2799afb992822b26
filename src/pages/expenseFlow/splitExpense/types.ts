import type {CONST} from '@/CONST';
import type {SplitExpense} from '@/types';

export type SplitMode = typeof CONST.TAB.SPLIT.AMOUNT | typeof CONST.TAB.SPLIT.PERCENTAGE;

export type SplitRouteProps = {route: {params: {reportID: string; transactionID: string; splitExpenseTransactionID?: string; backTo?: string}}};

/** A row of the draft, with all that it shows. */
export type SplitRow = SplitExpense & {
    keyForList: string;
    /** Counted from 1. Screen readers tell the rows apart by it. */
    place: number;
    headerText: string;
    /** The description, category and tag in one line. */
    detailsText: string;
    merchant: string;
    originalAmount: number;
    currency: string;
    percentage: number;
    isSelected: boolean;
    isEditable: boolean;
    /** The message at the bottom is about this row. */
    hasError?: boolean;
};

export type SplitListItemType = SplitRow & {
    mode: SplitMode;
    /** Gets the text as it stands in the field. */
    onSplitExpenseValueChange: (transactionID: string, text: string, mode: SplitMode) => void;
};
