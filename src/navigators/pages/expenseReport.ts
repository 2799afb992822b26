/*
 * Maps the screens for working on expense reports to their pages. The report views reuse
 * ReportScreen from the chat pages through now, and the rest come from one module imported on
 * demand. That module covers holding, rejecting, approvers, duplicates, merging and moving
 * expenses.
 */
import {ReportScreen} from '@/pages/chat';
import {SCREENS} from '@/SCREENS';
import {later, now, type PageTable} from '../laterPage';

const loadPages = () => import('@/pages/expenseReport');

/**
 * Holding and rejecting have two components each: HoldSelectedPage acts for the search report
 * screen, HoldReasonPage for MONEY_REQUEST.HOLD. ConfirmationPage belongs to merging, while
 * duplicates end in TransactionDuplicateConfirmationPage, so the two must not be swapped. The two
 * RIGHT_MODAL entries are not demanded by the record type in index.tsx, which excludes those
 * names; if they were removed, getPage would fall back to NotFoundPage.
 */
export const EXPENSE_REPORT_PAGES = {
    [SCREENS.RIGHT_MODAL.EXPENSE_REPORT]: now(ReportScreen),
    [SCREENS.RIGHT_MODAL.SEARCH_MONEY_REQUEST_REPORT]: now(ReportScreen),
    [SCREENS.SEARCH.MONEY_REQUEST_REPORT]: now(ReportScreen),
    [SCREENS.SEARCH.MONEY_REQUEST_REPORT_HOLD_TRANSACTIONS]: later(loadPages, 'HoldSelectedPage'),
    [SCREENS.SEARCH.MONEY_REQUEST_REPORT_REJECT_TRANSACTIONS]: later(loadPages, 'RejectSelectedPage'),
    [SCREENS.MONEY_REQUEST.HOLD]: later(loadPages, 'HoldReasonPage'),
    [SCREENS.MONEY_REQUEST.REJECT]: later(loadPages, 'RejectReasonPage'),
    [SCREENS.REPORT_DETAILS.EXPORT]: later(loadPages, 'ReportDetailsExportPage'),
    [SCREENS.CHANGE_POLICY_EDUCATIONAL_ROOT]: later(loadPages, 'ChangePolicyEducationalModal'),
    [SCREENS.REPORT_DETAILS.CHANGE_WORKSPACE]: later(loadPages, 'ReportChangeWorkspacePage'),
    [SCREENS.NEW_REPORT_WORKSPACE_SELECTION.ROOT]: later(loadPages, 'NewReportWorkspaceSelectionPage'),
    [SCREENS.REPORT_DETAILS.CHANGE_APPROVER]: later(loadPages, 'ReportChangeApproverPage'),
    [SCREENS.REPORT_DETAILS.ADD_APPROVER]: later(loadPages, 'ReportAddApproverPage'),
    [SCREENS.TRANSACTION_DUPLICATE.REVIEW]: later(loadPages, 'TransactionDuplicateReview'),
    [SCREENS.TRANSACTION_DUPLICATE.MERCHANT]: later(loadPages, 'ReviewMerchant'),
    [SCREENS.TRANSACTION_DUPLICATE.CATEGORY]: later(loadPages, 'ReviewCategory'),
    [SCREENS.TRANSACTION_DUPLICATE.TAG]: later(loadPages, 'ReviewTag'),
    [SCREENS.TRANSACTION_DUPLICATE.DESCRIPTION]: later(loadPages, 'ReviewDescription'),
    [SCREENS.TRANSACTION_DUPLICATE.TAX_CODE]: later(loadPages, 'ReviewTaxRate'),
    [SCREENS.TRANSACTION_DUPLICATE.BILLABLE]: later(loadPages, 'ReviewBillable'),
    [SCREENS.TRANSACTION_DUPLICATE.REIMBURSABLE]: later(loadPages, 'ReviewReimbursable'),
    [SCREENS.TRANSACTION_DUPLICATE.CONFIRMATION]: later(loadPages, 'TransactionDuplicateConfirmationPage'),
    [SCREENS.ADD_UNREPORTED_EXPENSE.ROOT]: later(loadPages, 'UnreportedExpensesSelectionPage'),
    [SCREENS.MERGE_TRANSACTION.LIST_PAGE]: later(loadPages, 'MergeTransactionsListPage'),
    [SCREENS.MERGE_TRANSACTION.RECEIPT_PAGE]: later(loadPages, 'ReceiptReviewPage'),
    [SCREENS.MERGE_TRANSACTION.DETAILS_PAGE]: later(loadPages, 'DetailsReviewPage'),
    [SCREENS.MERGE_TRANSACTION.CONFIRMATION_PAGE]: later(loadPages, 'ConfirmationPage'),
    [SCREENS.SUBMIT_EXPENSE]: later(loadPages, 'SubmitExpensePage'),
    [SCREENS.TRACK_EXPENSE]: later(loadPages, 'TrackExpensePage'),
} satisfies PageTable;
