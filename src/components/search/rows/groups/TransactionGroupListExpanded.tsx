/*
 * Draws the inside of an open group: column titles, the expenses up to the limit, and one closing
 * element that tells how complete they are. The rows come from the item, while the choice of
 * columns and the failure are read from the snapshot under the group's own hash. The component
 * keeps no state: limit, loading and retry belong to its parent, which it calls back for more.
 */
import {memo} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {getColumnSizes, SearchTableHeader} from '@/components/expenses/table';
import {Button} from '@/components/kit/buttons/Button';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {SearchHashContext} from '@/hooks/store/searchScope';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isEqual, Korund, memberKey} from '@/korund';
import {getColumnsToShow} from '@/libs/model/SearchUIUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {SearchColumnType} from '@/types';
import {ExpenseRow} from '../ExpenseRow';
import {ListNotice} from '../ListNotice';
import type {SearchRowProps} from '../types';
import {useFittingColumns} from '../useFittingColumns';
import type {GroupRow} from './GroupHeader';

const COLUMN = CONST.SEARCH.TABLE_COLUMNS;
/** What a row's box takes of its line. */
const CHECKBOX_ROOM = 22;

/**
 * The parent's render reaches a row only if isEqual finds its props changed; this replaces React's
 * check of each prop by identity.
 */
const GroupExpense = memo(ExpenseRow, isEqual);

type TransactionGroupListExpandedProps = SearchRowProps<GroupRow> & {
    transactionsVisibleLimit: number;
    isLoading: boolean;
    onShowMore: () => void;
    onRetry: () => void;
};

/** The expenses of an open group, which come with a search of their own. */
export function TransactionGroupListExpanded({
    item,
    transactionsVisibleLimit,
    isLoading,
    onShowMore,
    onRetry,
    newTransactionID,
    ...row
}: TransactionGroupListExpandedProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    // A group without a query of its own falls back to the hash of the search around it.
    const hash = item.transactionsQueryJSON?.hash ?? row.queryJSONHash;
    const {allColumns, hasFailed} = useComputed(() => {
        // Before the first answer there may be no snapshot. The columns are then worked out from
        // an empty record, and nothing counts as failed.
        const snapshot = Korund.get(memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash));
        // The arrow opens an expense, and the group's own line says whose it is.
        const needless: SearchColumnType[] = [COLUMN.ACTION, ...('accountID' in item ? [COLUMN.FROM] : [])];
        return {
            allColumns: getColumnsToShow(getCurrentUserAccountID(), snapshot?.data ?? {}).filter((column) => !needless.includes(column)),
            hasFailed: !!snapshot?.errors,
        };
    }, [hash, item]);
    const shown = item.transactions.slice(0, transactionsVisibleLimit);
    const columns = useFittingColumns(allColumns, shown);
    // Fewer rows are here than the limit and the count promise. With a limit of 20 and a count of
    // 50, 12 rows are short and 20 are not; with a count of 5, 5 are enough.
    const isShort = shown.length < Math.min(transactionsVisibleLimit, item.count);

    const renderEnd = () => {
        if (isShort && isOffline) {
            return <ListNotice text={translate('searchPage.groupOffline')} />;
        }
        // Stands before the check for failure, so that a retry shows the spinner even while the
        // snapshot still holds the old errors.
        if (isShort && isLoading) {
            return <ActivityIndicator style={styles.p4} />;
        }
        if (isShort && hasFailed) {
            return <ListNotice text={translate('searchPage.groupFailed')} onRetry={onRetry} />;
        }
        // Reached with no rows when the count is 0, or when nothing is loading and no error is
        // known.
        if (shown.length === 0) {
            return <ListNotice text={translate('searchPage.groupEmpty')} />;
        }
        // More is offered only once the present step is full: 20 of 50 shows the button, 50 of 50
        // shows nothing.
        return (
            !isShort &&
            shown.length < item.count && (
                <Button small text={translate('searchPage.showMore')} onPress={onShowMore} style={[styles.alignSelfStart, styles.m3]} />
            )
        );
    };

    // The titles need a first row, because their sizes are taken from it. In each expense, the
    // props after the spread must stay there to replace those of the group, such as its hash and
    // columns. newTransactionID is kept out of the spread and given only to the row that it names,
    // so the others keep equal props when it changes.
    return (
        <SearchHashContext value={hash}>
            <View style={[styles.borderTop, styles.mh3]} />
            {!!shown[0] && (
                <SearchTableHeader
                    {...getColumnSizes(shown[0])}
                    type={CONST.SEARCH.DATA_TYPES.EXPENSE}
                    groupBy={item.groupedBy}
                    isExpenseReportView
                    columns={columns}
                    checkbox={row.canSelectMultiple && <View style={{width: CHECKBOX_ROOM}} />}
                    hasArrowColumn
                    containerStyles={[styles.ph3, styles.pt3, styles.pb1]}
                />
            )}
            {shown.map((expense, index) => (
                <GroupExpense
                    {...row}
                    key={expense.keyForList}
                    item={expense}
                    hasBorder={index < shown.length - 1}
                    errorRowStyles={styles.ph3}
                    queryJSONHash={hash}
                    columns={columns}
                    isTabStop={false}
                    newTransactionID={newTransactionID === expense.transactionID ? newTransactionID : undefined}
                />
            ))}
            {renderEnd()}
        </SearchHashContext>
    );
}
