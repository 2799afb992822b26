import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {UserInfoCell} from '@/components/kit/avatars/UserInfoCell';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getShownRecord, useSnapshotHash} from '@/hooks/store/useSnapshotHash';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Translate} from '@/languages';
import {getOriginalMessage, isActionOfType, listActions} from '@/libs/model/ReportActionsUtils';
import {getBase62ReportID, getSumText, isFinishedExport} from '@/libs/model/ReportUtils';
import {
    getBillable,
    getCardName,
    getCreated,
    getDescription,
    getExchangeRate,
    getOriginalAmountForDisplay,
    getOriginalCurrency,
    getReimbursable,
    getTaxName,
    isExpenseUnreported,
} from '@/libs/model/TransactionUtils';
import type {PersonalDetails, SearchColumnType} from '@/types';
import {getMerchantName, isStoredNegated} from './cellTexts';
import {CategoryCell, CommentsCell, MerchantOrDescriptionCell, ReceiptCell, TagCell, TaxCell, TotalCell, TypeCell} from './expenseCells';
import {AmountText, DateCell, StatusCell, TextCell, WorkspaceCell} from './plainCells';
import type {TransactionRowItem} from './types';

const COLUMN = CONST.SEARCH.TABLE_COLUMNS;

type ColumnCellProps = {column: SearchColumnType; item: TransactionRowItem};

const TEXTS: Partial<Record<SearchColumnType, (item: TransactionRowItem, translate: Translate) => string | undefined>> = {
    [COLUMN.MERCHANT]: getMerchantName,
    [COLUMN.CARD]: (item) => (item.cardID ? getCardName(item) : ''),
    [COLUMN.REIMBURSABLE]: (item, translate) => translate(getReimbursable(item) ? 'common.yes' : 'common.no'),
    [COLUMN.BILLABLE]: (item, translate) => translate(getBillable(item) ? 'common.yes' : 'common.no'),
    [COLUMN.TAX_RATE]: (item) => (item.taxCode ? (getTaxName(item.policy, item) ?? item.taxValue) : ''),
    [COLUMN.EXCHANGE_RATE]: getExchangeRate,
    [COLUMN.ORIGINAL_AMOUNT]: (item) =>
        getSumText(getOriginalAmountForDisplay(item, isStoredNegated(item)), getOriginalCurrency(item) || item.currency, [item]),
    [COLUMN.WITHDRAWAL_ID]: (item) => item.withdrawalID,
    [COLUMN.REPORT_ID]: (item) => (isExpenseUnreported(item) ? '' : item.reportID),
    [COLUMN.BASE_62_REPORT_ID]: (item) => (isExpenseUnreported(item) ? '' : getBase62ReportID(Number(item.reportID))),
    [COLUMN.TITLE]: (item) => Str.htmlDecode(item.report?.reportName ?? ''),
};

function ComputedCell({column, item}: ColumnCellProps) {
    const {translate} = useLocalize();
    const text = useComputed(() => TEXTS[column]?.(item, translate) ?? '', [column, item, translate]);
    return column === COLUMN.ORIGINAL_AMOUNT ? <AmountText text={text} /> : <TextCell text={text} />;
}

function PersonCell({person, name}: {person: PersonalDetails | undefined; name: string | undefined}) {
    return person && name ? <UserInfoCell accountID={person.accountID} avatar={person.avatar} displayName={name} /> : null;
}

/** Where a report has gone, each place once. */
export function ExportedToCell({reportID}: {reportID: string | undefined}) {
    const hash = useSnapshotHash();
    const text = useComputed(() => {
        const actions = reportID ? getShownRecord(hash, memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID)) : undefined;
        const places = listActions(actions).flatMap((action) => {
            if (!isFinishedExport(action)) {
                return [];
            }
            if (isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.EXPORTED_TO_INTEGRATION)) {
                return getOriginalMessage(action)?.label ?? [];
            }
            return 'CSV';
        });
        return [...new Set(places)].join(', ');
    }, [hash, reportID]);
    return <TextCell text={text} />;
}

/** What stands in one column of an expense's row. */
export function ColumnCell({column, item}: ColumnCellProps) {
    switch (column) {
        case COLUMN.RECEIPT:
            return <ReceiptCell transactionItem={item} />;
        case COLUMN.TYPE:
            return <TypeCell transactionItem={item} />;
        case COLUMN.DATE:
            return <DateCell date={getCreated(item)} />;
        case COLUMN.SUBMITTED:
        case COLUMN.APPROVED:
        case COLUMN.POSTED:
        case COLUMN.EXPORTED:
            return <DateCell date={item[column]} />;
        case COLUMN.DESCRIPTION:
            return <MerchantOrDescriptionCell merchantOrDescription={getDescription(item)} isDescription />;
        case COLUMN.FROM:
            return <PersonCell person={item.from} name={item.formattedFrom} />;
        case COLUMN.TO:
            return <PersonCell person={item.to} name={item.formattedTo} />;
        case COLUMN.CATEGORY:
            return <CategoryCell transactionItem={item} />;
        case COLUMN.TAG:
            return <TagCell transactionItem={item} />;
        case COLUMN.POLICY_NAME:
            return <WorkspaceCell policyID={item.report?.policyID} report={item.report} />;
        case COLUMN.STATUS:
            return <StatusCell report={item.report} />;
        case COLUMN.EXPORTED_TO:
            return <ExportedToCell reportID={item.reportID} />;
        case COLUMN.COMMENTS:
            return <CommentsCell transactionItem={item} />;
        case COLUMN.TAX_AMOUNT:
            return <TaxCell transactionItem={item} />;
        case COLUMN.TOTAL_AMOUNT:
            return <TotalCell transactionItem={item} />;
        default:
            return <ComputedCell column={column} item={item} />;
    }
}
