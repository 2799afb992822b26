import type {SearchColumnType, SearchKey, SearchListItem, SearchQueryJSON} from '@/types';

/** What the list gives every row. It stays the same while rows are ticked: each row asks by itself whether it is. */
export type SearchRowProps<Item = SearchListItem> = {
    item: Item;
    queryJSONHash: number;
    searchKey?: SearchKey;
    columns: readonly SearchColumnType[];
    canSelectMultiple: boolean;
    /** On a phone, after a long press: a tap ticks and doesn't open. */
    isSelectionModeEnabled: boolean;
    /** Of the expenses or messages that have just come, the one that this row is or holds. */
    newTransactionID?: string;
    isTabStop: boolean;

    onSelectRow: (item: SearchListItem) => void;
    onCheckboxPress: (item: SearchListItem) => void;
    onLongPressRow: (item: SearchListItem) => void;
    onFocus: (key: string) => void;
    onDEWModalOpen: () => void;
    /** Asks for the expenses of a group, at least so many. */
    searchTransactions: (queryJSON: SearchQueryJSON, count: number) => Promise<void>;
};
