/*
 * Draws an expense report found by a search, as a line of table cells on a large screen and as a
 * card on a narrow one. The component prepares the ticks, the spend, the errors, the action and
 * the checkbox once, and both layouts place the same pieces. `ReportCell` maps a column to its
 * cell, while the action column is filled by the row itself. Messages about a failed export or
 * duplicate expenses go under the frame.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {AmountText, DateCell, ExportedToCell, getColumnSizes, StatusCell, TABLE_LINE, TextCell, WorkspaceCell} from '@/components/expenses/table';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Text} from '@/components/kit/basics/Text';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getBase62ReportID, getMoneyRequestSpendBreakdown, getShownState, getSumText, isReportFinished} from '@/libs/model/ReportUtils';
import {getReimbursable, isDuplicateViolation} from '@/libs/model/TransactionUtils';
import type {SearchColumnType, TransactionReportGroupListItemType} from '@/types';
import {ActionCell} from './ActionCell';
import {PersonCell, TableLine, TotalCell, UserInfoAndActionButtonRow} from './cells';
import {joinLabel, RowCheckbox, RowFrame} from './RowFrame';
import type {SearchRowProps} from './types';
import {useRowErrors} from './useRowErrors';
import {useRowTicks} from './useRowTicks';

const COLUMN = CONST.SEARCH.TABLE_COLUMNS;

type ReportRow = TransactionReportGroupListItemType;

/**
 * The breakdown and the formatted total are worked out together and recomputed when `item`
 * changes. The total cell, the narrow card and the accessibility label all take `totalText` from
 * here, so they can't show different sums.
 */
function useSpend(item: ReportRow) {
    return useComputed(() => {
        const spend = getMoneyRequestSpendBreakdown(item);
        return {...spend, totalText: getSumText(spend.totalDisplaySpend, item.currency, item.transactions)};
    }, [item]);
}

/**
 * Gets `spend` from the row instead of computing it, since several columns of one report need it.
 */
function ReportCell({column, item, spend}: {column: SearchColumnType; item: ReportRow; spend: ReturnType<typeof useSpend>}) {
    switch (column) {
        case COLUMN.AVATAR:
            return <Avatar source={item.from.avatar} avatarID={item.from.accountID} name={item.formattedFrom} type={CONST.ICON_TYPE_AVATAR} />;
        case COLUMN.DATE:
            return <DateCell date={item.created} />;
        case COLUMN.SUBMITTED:
            return <DateCell date={item.submitted} />;
        case COLUMN.APPROVED:
            return <DateCell date={item.approved} />;
        case COLUMN.EXPORTED:
            return <DateCell date={item.exported} />;
        case COLUMN.STATUS:
            return <StatusCell {...getShownState(item)} />;
        case COLUMN.TITLE:
            return <TextCell text={item.reportName} />;
        case COLUMN.FROM:
            return <PersonCell person={item.from} name={item.formattedFrom} />;
        // A report may have nobody to send to, so this cell stays empty without a formatted name.
        // The sender's cell has no such check.
        case COLUMN.TO:
            return item.formattedTo ? <PersonCell person={item.to} name={item.formattedTo} /> : null;
        case COLUMN.POLICY_NAME:
            return <WorkspaceCell policyID={item.policyID} report={item} />;
        // The expenses handed over are filtered to match the total. With three expenses of which
        // two are reimbursable, this cell gets those two and the non-reimbursable one gets the
        // third.
        case COLUMN.REIMBURSABLE_TOTAL:
            return <TotalCell total={spend.reimbursableSpend} currency={item.currency} transactions={item.transactions.filter(getReimbursable)} />;
        case COLUMN.NON_REIMBURSABLE_TOTAL:
            return (
                <TotalCell
                    total={spend.nonReimbursableSpend}
                    currency={item.currency}
                    transactions={item.transactions.filter((expense) => !getReimbursable(expense))}
                />
            );
        case COLUMN.TOTAL:
            return <AmountText testID="TotalCell" text={spend.totalText} />;
        case COLUMN.REPORT_ID:
            return <TextCell text={item.reportID} />;
        case COLUMN.BASE_62_REPORT_ID:
            return <TextCell text={getBase62ReportID(item.reportID)} />;
        case COLUMN.EXPORTED_TO:
            return <ExportedToCell reportID={item.reportID} />;
        // A column without a case leaves its cell empty. ACTION has none either, because the row
        // draws it before it would get here.
        default:
            return null;
    }
}

/** The title of a report's card, with its status and the number of its expenses. */
function ReportSearchHeader({report}: {report: ReportRow}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View testID="ReportSearchHeader" style={[styles.flex1, styles.gap1]}>
            <TextCell text={report.reportName} isLargeScreenWidth={false} />
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
                <StatusCell {...getShownState(report)} />
                <DateCell date={report.created} isLargeScreenWidth={false} />
                <Text numberOfLines={1} style={[styles.textLabelSupporting, styles.flexShrink1]}>
                    {translate('searchPage.expenseCount', {count: report.transactions.length})}
                </Text>
            </View>
        </View>
    );
}

export function ExpenseReportListItem(props: SearchRowProps<ReportRow>) {
    const {item, queryJSONHash, columns, canSelectMultiple, isSelectionModeEnabled, newTransactionID, onSelectRow, onCheckboxPress} = props;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isLargeScreenWidth} = useResponsiveLayout();
    const ticks = useRowTicks(item);
    const spend = useSpend(item);
    // Both the report and its expenses are passed, and the result is spread on the
    // `OfflineWithFeedback` around the whole row.
    const errors = useRowErrors(queryJSONHash, item, item.transactions);
    // A report that is being deleted stays in view, but its frame, checkbox and action are all
    // disabled by this flag.
    const isDisabled = item.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    const open = () => onSelectRow(item);
    // Selection mode disables the action but not the frame, whose press then ticks the row if
    // several can be selected. The action's `goToItem` is the same opening that the frame uses.
    const action = <ActionCell {...props} isDisabled={isDisabled || isSelectionModeEnabled} goToItem={open} />;
    const checkbox = canSelectMultiple && <RowCheckbox ticks={ticks} isDisabled={isDisabled} onPress={() => onCheckboxPress(item)} />;
    // All three conditions must hold. A report with an export error that has since been exported
    // shows no message, nor does one whose next action is no longer the export.
    const hasFailedExport = item.action === CONST.SEARCH.ACTION_TYPES.EXPORT_TO_ACCOUNTING && !!item.hasExportError && !item.isExportedToIntegration;
    // One marked expense is enough, and three still give a single message. Finished reports are
    // left out. `violations` may be undefined, which counts as having none.
    const hasDuplicates = !isReportFinished(item) && item.transactions.some(({violations}) => violations?.some(isDuplicateViolation));
    // `as const` keeps each key a literal type, not a plain string, so that `translate` can check
    // it. A key occurs at most once, so it can also serve as the React key below.
    const problems = [
        ...(hasFailedExport ? ['searchPage.exportFailed' as const] : []),
        ...(hasDuplicates ? ['violations.duplicatedTransaction' as const] : []),
    ];
    // `joinLabel` drops empty parts: a name "Trip", a status "Paid", no sender and a total "$5"
    // read "Trip, Paid, $5".
    const label = joinLabel(item.reportName, item.formattedStatus, item.formattedFrom, spend.totalText);

    // The messages are placed beside `RowFrame`, not in it, so they lie outside the area that
    // opens the report.
    return (
        <OfflineWithFeedback pendingAction={item.pendingAction} {...errors} style={[styles.ph5, styles.pb2]}>
            <RowFrame {...props} testID="SearchReportRow" label={label} ticks={ticks} isDisabled={isDisabled} isHighlighted={!!newTransactionID} onPress={open}>
                {isLargeScreenWidth ? (
                    <TableLine
                        columns={columns}
                        sizes={getColumnSizes(item)}
                        before={checkbox}
                        renderCell={(column) => (column === COLUMN.ACTION ? action : <ReportCell column={column} item={item} spend={spend} />)}
                    />
                ) : (
                    <>
                        <UserInfoAndActionButtonRow {...item} action={action} />
                        <View style={[TABLE_LINE, styles.p3]}>
                            {checkbox}
                            <ReportSearchHeader report={item} />
                            <AmountText testID="TotalCell" text={spend.totalText} />
                        </View>
                    </>
                )}
            </RowFrame>
            {problems.map((key) => (
                <DotIndicatorMessage key={key} type="error" messages={{[key]: translate(key)}} style={[styles.ph3, styles.pt1]} />
            ))}
        </OfflineWithFeedback>
    );
}
