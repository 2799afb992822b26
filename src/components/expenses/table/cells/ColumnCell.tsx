import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {isKeyOf} from '@/common/isKeyOf';
import {Str} from '@/common/Str';
import {UserInfoCell} from '@/components/kit/avatars/UserInfoCell';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getShownRecord, useSnapshotHash} from '@/hooks/store/useSnapshotHash';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Translate} from '@/languages';
import {getOriginalMessage, isActionOfType, listActions} from '@/libs/model/ReportActionsUtils';
import {getBase62ReportID, getShownState, getSumText, isFinishedExport} from '@/libs/model/ReportUtils';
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
import type {ExpenseColumn, PersonalDetails, SearchColumnType} from '@/types';
import {ColumnName} from '../TableCell';
import {getMerchantName, isStoredNegated} from './cellTexts';
import {CategoryCell, CommentsCell, MerchantOrDescriptionCell, ReceiptCell, TagCell, TaxCell, TotalCell, TypeCell} from './expenseCells';
import {AmountText, DateCell, StatusCell, TextCell, WorkspaceCell} from './plainCells';
import type {TransactionRowItem} from './types';

const COLUMN = CONST.SEARCH.TABLE_COLUMNS;

type ReadText = (item: TransactionRowItem, translate: Translate) => string | undefined;

function ComputedCell({read, item, isAmount}: {read: ReadText; item: TransactionRowItem; isAmount: boolean}) {
    const {translate} = useLocalize();
    const text = useComputed(() => read(item, translate) ?? '', [read, item, translate]);
    return isAmount ? <AmountText text={text} /> : <TextCell text={text} />;
}

function PersonCell({person, name}: {person: PersonalDetails | undefined; name: string | undefined}) {
    return (
        !!person &&
        !!name && (
            <>
                <ColumnName />
                <UserInfoCell accountID={person.accountID} avatar={person.avatar} displayName={name} />
            </>
        )
    );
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

/** Cells that are more than a text. */
const CELLS = {
    [COLUMN.RECEIPT]: (item) => <ReceiptCell transactionItem={item} />,
    [COLUMN.TYPE]: (item) => <TypeCell transactionItem={item} />,
    [COLUMN.DATE]: (item) => <DateCell date={getCreated(item)} />,
    [COLUMN.SUBMITTED]: (item) => <DateCell date={item.submitted} />,
    [COLUMN.APPROVED]: (item) => <DateCell date={item.approved} />,
    [COLUMN.POSTED]: (item) => <DateCell date={item.posted} />,
    [COLUMN.EXPORTED]: (item) => <DateCell date={item.exported} />,
    [COLUMN.DESCRIPTION]: (item) => <MerchantOrDescriptionCell merchantOrDescription={getDescription(item)} isDescription />,
    [COLUMN.FROM]: (item) => <PersonCell person={item.from} name={item.formattedFrom} />,
    [COLUMN.TO]: (item) => <PersonCell person={item.to} name={item.formattedTo} />,
    [COLUMN.CATEGORY]: (item) => <CategoryCell transactionItem={item} />,
    [COLUMN.TAG]: (item) => <TagCell transactionItem={item} />,
    [COLUMN.POLICY_NAME]: (item) => <WorkspaceCell policyID={item.report?.policyID} report={item.report} />,
    [COLUMN.STATUS]: (item) => <StatusCell {...getShownState(item.report)} />,
    [COLUMN.EXPORTED_TO]: (item) => <ExportedToCell reportID={item.reportID} />,
    [COLUMN.COMMENTS]: (item) => <CommentsCell transactionItem={item} />,
    [COLUMN.TAX_AMOUNT]: (item) => <TaxCell transactionItem={item} />,
    [COLUMN.TOTAL_AMOUNT]: (item) => <TotalCell transactionItem={item} />,
} satisfies Partial<Record<SearchColumnType, (item: TransactionRowItem) => ReactNode>>;

/** Every other column that can be chosen. The row draws its button itself. */
const TEXTS: Readonly<Record<Exclude<ExpenseColumn, keyof typeof CELLS | typeof COLUMN.ACTION>, ReadText>> = {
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
    [COLUMN.BASE_62_REPORT_ID]: (item) => (isExpenseUnreported(item) ? '' : getBase62ReportID(item.reportID)),
    [COLUMN.TITLE]: (item) => Str.htmlDecode(item.report?.reportName ?? ''),
};

/** What stands in one column of an expense's row. */
export function ColumnCell({column, item}: {column: SearchColumnType; item: TransactionRowItem}) {
    if (isKeyOf(CELLS, column)) {
        return CELLS[column](item);
    }
    return isKeyOf(TEXTS, column) ? <ComputedCell read={TEXTS[column]} item={item} isAmount={column === COLUMN.ORIGINAL_AMOUNT} /> : null;
}
