/*
 * Shows expenses as table rows, as cards and as choices in a list, together with the group head,
 * total, skeletons and empty state of a report's table. The sample expenses are built once when
 * the module loads and are shared between the examples. Rows turns them into a table or into
 * cards, depending on whether it is given columns, and the choice lists reuse the first two of
 * them.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {getColumnSizes, SearchTableHeader, TransactionItemRow, type TransactionItemRowProps, type TransactionRowItem} from '@/components/expenses/table';
import {SelectionList} from '@/components/kit/lists/SelectionList';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {MergeExpensesSkeleton} from '@/pages/expenseReport/merge/MergeExpensesSkeleton';
import {ExpenseChoice, type ExpenseChoiceItem} from '@/pages/expenseReport/parts';
import {UnreportedExpensesSkeleton} from '@/pages/expenseReport/unreported/UnreportedExpensesSkeleton';
import {MoneyRequestReportGroupHeader} from '@/pages/expenseReport/view/table/MoneyRequestReportGroupHeader';
import {ReportTotal} from '@/pages/expenseReport/view/table/ReportTotal';
import {ReportTableSkeleton, SearchMoneyRequestReportEmptyState} from '@/pages/expenseReport/view/table/withoutRows';
import type {SearchColumnType} from '@/types';
import {anExpenseAction} from '../../tests/builders/actions';
import {anExpense} from '../../tests/builders/expenses';
import {BEN, MAYA} from '../../tests/builders/people';
import {EXPENSE_REPORT, example} from '../chatExamples';
import type {Family} from '../types';

const COLUMN = CONST.SEARCH.TABLE_COLUMNS;
const {reportID} = EXPENSE_REPORT;
/**
 * The same sizes go to the header and to each row, which keeps their columns aligned.
 */
const SIZES = getColumnSizes({shouldShowYear: true, isAmountColumnWide: true});
const USUAL = [COLUMN.RECEIPT, COLUMN.TYPE, COLUMN.DATE, COLUMN.MERCHANT, COLUMN.DESCRIPTION, COLUMN.CATEGORY, COLUMN.TAG, COLUMN.TOTAL_AMOUNT];
const CHOSEN = [COLUMN.DATE, COLUMN.FROM, COLUMN.TO, COLUMN.POLICY_NAME, COLUMN.STATUS, COLUMN.REIMBURSABLE, COLUMN.TAX_AMOUNT, COLUMN.ACTION];

/**
 * Everything but the expense may be left out, since Rows supplies the report, columns and layout
 * itself.
 */
type Row = Partial<TransactionItemRowProps> & {transactionItem: TransactionRowItem};

/**
 * The props are spread last, so a transactionItem among them would replace the one built from the
 * fields.
 */
const row = (fields: Parameters<typeof anExpense>[1], props?: Partial<Row>): Row => ({transactionItem: anExpense(EXPENSE_REPORT, fields), ...props});

/**
 * Used by the first row, by FOUND and by GROUP. The first two spread it into new objects, so their
 * extra fields don't appear on this one.
 */
const LUNCH = anExpense(EXPENSE_REPORT, {category: 'Meals', tag: 'Lisbon'});
/**
 * The merchants must differ, because Rows uses them as React keys. Selection and violations are
 * props of the row and stand beside the expense, not within it.
 */
const ROWS: Row[] = [
    {transactionItem: {...LUNCH, reportAction: anExpenseAction(LUNCH, {childVisibleActionCount: 2})}},
    row({merchant: 'A refund, ticked', spend: -1250, comment: {}}, {isSelected: true}),
    row({merchant: 'The Grand Harbour Hotel and Conference Centre 🏨', spend: 123_456_789, currency: 'CAD', category: 'Travel: Hotels and lodging'}),
    row({merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT, spend: 0, comment: {}, receipt: {source: 'a.txt', state: CONST.IOU.RECEIPT_STATE.SCANNING}}),
    row({merchant: 'A card charge that is pending', bank: CONST.LEDGERRA_CARD.BANK, cardID: 1, status: CONST.TRANSACTION.STATUS.PENDING}),
    row({merchant: 'Breaks a rule'}, {violations: [{name: CONST.VIOLATIONS.MISSING_CATEGORY, type: CONST.VIOLATION_TYPES.VIOLATION}]}),
];
/**
 * Carries the people and the tax that the CHOSEN columns ask for and that the usual set leaves
 * out.
 */
const FOUND: Row = {transactionItem: {...LUNCH, taxAmount: -185, from: MAYA, formattedFrom: MAYA.displayName, to: BEN, formattedTo: BEN.displayName}};

/**
 * Columns decide the form. With them there is a header and no checkbox, and the layout is narrow
 * unless the screen is large. Without them there is no header, each row has a checkbox and the
 * layout is narrow on every screen.
 */
function Rows({rows, columns}: {rows: Row[]; columns?: SearchColumnType[]}) {
    const styles = useThemeStyles();
    const {isLargeScreenWidth} = useResponsiveLayout();
    // The sort settings affect the header alone; the rows keep the order of the array. In each row
    // the spread props come before the report, columns, checkbox and layout, so an entry in ROWS
    // can't override those four.
    return (
        <View style={styles.gap2}>
            {!!columns && (
                <SearchTableHeader
                    {...SIZES}
                    type={CONST.SEARCH.DATA_TYPES.EXPENSE}
                    columns={columns}
                    shouldShowSorting
                    sortBy={COLUMN.DATE}
                    sortOrder={CONST.SEARCH.SORT_ORDER.DESC}
                    containerStyles={styles.ph3}
                />
            )}
            {rows.map((props) => (
                <TransactionItemRow
                    key={props.transactionItem.merchant}
                    {...SIZES}
                    {...props}
                    report={EXPENSE_REPORT}
                    columns={columns}
                    shouldShowCheckbox={!columns}
                    shouldUseNarrowLayout={!columns || !isLargeScreenWidth}
                    style={[props.isSelected ? styles.activeComponentBG : styles.highlightBG, styles.br2]}
                />
            ))}
        </View>
    );
}

/**
 * Only the expense is taken from each row, so the tick on the refund is dropped and the first
 * choice, with key "0", is the selected one. The second has key "1".
 */
const CHOICES: ExpenseChoiceItem[] = ROWS.slice(0, 2).map(({transactionItem}, index) => ({
    keyForList: `${index}`,
    transaction: transactionItem,
    searchTexts: [],
    isSelected: index === 0,
}));

/**
 * The selection comes from CHOICES and onSelectRow does nothing, so a press leaves the data as it
 * is. The fixed height gives the list bounds within the page.
 */
function Choices({canSelectMultiple}: {canSelectMultiple: boolean}) {
    return (
        <View style={{height: 220}}>
            <SelectionList data={CHOICES} ListItem={ExpenseChoice} canSelectMultiple={canSelectMultiple} onSelectRow={() => {}} disableKeyboardShortcuts />
        </View>
    );
}

/**
 * The subtotal is written by hand and isn't summed from the transactions, so it needs changing
 * along with them.
 */
const GROUP = {groupKey: 'Meals', groupName: 'Meals', transactions: [LUNCH], subTotalAmount: 2500, isExpanded: true};

/**
 * Passing columns or leaving them out is what separates "In a table" from "As cards", which show
 * the same rows.
 */
export const expenseRows: Family = {
    name: 'ExpenseRows',
    examples: [
        example('In a table', <Rows rows={ROWS} columns={USUAL} />),
        example('With chosen columns', <Rows rows={[FOUND]} columns={CHOSEN} />),
        example('As cards', <Rows rows={ROWS} />),
        example(
            'Head of a group',
            <MoneyRequestReportGroupHeader group={GROUP} currency="USD" isGroupedByTag={false} isSelectionModeEnabled onToggleSelection={() => {}} />,
        ),
        example('One to choose', <Choices canSelectMultiple={false} />),
        example('Several to choose', <Choices canSelectMultiple />),
        example('Loading those to merge with', <MergeExpensesSkeleton fixedNumItems={2} />),
        example('Loading unreported ones', <UnreportedExpensesSkeleton fixedNumberOfItems={3} />),
        example('Total', <ReportTotal reportID={reportID} />),
        example('Loading', <ReportTableSkeleton reportID={reportID} />),
        example('Empty', <SearchMoneyRequestReportEmptyState reportID={reportID} />),
    ],
};
