import type {CONST} from '@/CONST';
import type {Icon} from './options';
import type {PersonalDetails} from './people';
import type {Policy} from './policy';
import type {Report} from './report';
import type {ReportAction} from './reportAction';
import type {SearchGroupBy, SearchQueryJSON, SearchResultsSnapshot} from './search';
import type {Transaction, TransactionViolations} from './transaction';
import type {ValueOf} from './utils';

// What the server has found

export type SearchData = SearchResultsSnapshot['data'];
export type SearchKey = ValueOf<typeof CONST.SEARCH.SEARCH_KEYS>;
export type SearchTransactionAction = ValueOf<typeof CONST.SEARCH.ACTION_TYPES>;

export type SearchTransaction = Transaction & {
    /** Who spent the money. */
    accountID?: number;
    managerID?: number;
    policyID?: string;
    canDelete?: boolean;
    hash?: number;
    /** The amount, with its stored sign, in the currency in which the search adds up. */
    groupAmount?: number;
    groupCurrency?: string;
    groupExchangeRate?: number;
    withdrawalID?: string;
    isFromOneTransactionReport?: boolean;
    transactionThreadReportID?: string;
};

/** `accountID` is who gave the task. */
export type SearchTask = Report & {accountID?: number};

export type SearchReportAction = ReportAction & {accountID?: number; reportID?: string};

type GroupTotals = {
    count: number;
    /** As it is shown: what was spent is above zero. Left out while no amount of the group is known. */
    total?: number;
    currency: string;
};

export type SearchMemberGroup = GroupTotals & {accountID: number};
export type SearchCardGroup = GroupTotals & {accountID: number; cardID: number; bank: string; cardName: string; lastFourPAN: string};
export type SearchWithdrawalIDGroup = GroupTotals & {
    entryID: string;
    accountNumber: string;
    bankName: string;
    /** When the money left the account. */
    debitPosted: string;
    state?: ValueOf<typeof CONST.SEARCH.SETTLEMENT_STATUS>;
};

// The rows of the list

type Row = {keyForList: string};

type RowActions = {action: SearchTransactionAction; allActions: SearchTransactionAction[]};

/** Which dates show their year: one answer for all rows of a list, so that their columns line up. */
export type SearchYearFlags = {
    shouldShowYear: boolean;
    shouldShowYearSubmitted: boolean;
    shouldShowYearApproved: boolean;
    shouldShowYearExported: boolean;
};

export type SearchColumnFlags = SearchYearFlags & {
    shouldShowMerchant: boolean;
    shouldShowYearPosted: boolean;
    isAmountColumnWide: boolean;
    isTaxAmountColumnWide: boolean;
};

type RowPeople = {from: PersonalDetails; to: PersonalDetails; formattedFrom: string; formattedTo: string};

export type TransactionListItemType = SearchTransaction &
    Row &
    RowActions &
    RowPeople &
    SearchColumnFlags & {
        report?: Report;
        policy?: Policy;
        reportAction?: ReportAction;
        holdReportAction?: ReportAction;
        /** As it is shown, in hundredths. */
        formattedTotal: number;
        formattedMerchant: string;
        date: string;
        submitted?: string;
        approved?: string;
        /** "yyyy-MM-dd", or empty. */
        posted: string;
        exported: string;
        violations: TransactionViolations;
    };

export type TransactionReportGroupListItemType = Report &
    Row &
    RowActions &
    RowPeople &
    SearchYearFlags & {
        groupedBy: typeof CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT;
        formattedStatus: string;
        isAmountColumnWide: boolean;
        exported: string;
        transactions: TransactionListItemType[];
    };

export type ReportActionListItemType = SearchReportAction & Row & {from: PersonalDetails; formattedFrom: string; reportName: string; date: string};

export type TaskListItemType = SearchTask &
    Row & {
        /** Both as plain text on one line. */
        reportName: string;
        description: string;
        assignee: PersonalDetails;
        formattedAssignee: string;
        createdBy: PersonalDetails;
        formattedCreatedBy: string;
        shouldShowYear: boolean;
        report: Report;
        parentReportName?: string;
        parentReportIcon?: Icon;
    };

type GroupRow<Grouping extends SearchGroupBy> = Row & {
    groupedBy: Grouping;
    /** Empty when the row is built: they come with a search of their own. */
    transactions: TransactionListItemType[];
    transactionsQueryJSON?: SearchQueryJSON;
};

export type TransactionMemberGroupListItemType = GroupRow<typeof CONST.SEARCH.GROUP_BY.FROM> & PersonalDetails & SearchMemberGroup & {formattedFrom: string};

export type TransactionCardGroupListItemType = GroupRow<typeof CONST.SEARCH.GROUP_BY.CARD> &
    PersonalDetails &
    SearchCardGroup & {formattedCardName: string; formattedFeedName: string};

export type TransactionWithdrawalIDGroupListItemType = GroupRow<typeof CONST.SEARCH.GROUP_BY.WITHDRAWAL_ID> &
    SearchWithdrawalIDGroup & {formattedWithdrawalID: string};

/** A row that stands for several expenses. `groupedBy` tells the kinds apart. */
export type TransactionGroupListItemType =
    TransactionReportGroupListItemType | TransactionMemberGroupListItemType | TransactionCardGroupListItemType | TransactionWithdrawalIDGroupListItemType;

export type SearchListItem = TransactionListItemType | TransactionGroupListItemType | ReportActionListItemType | TaskListItemType;
