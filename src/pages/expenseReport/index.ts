export {ReportAddApproverPage, ReportChangeApproverPage} from './approver';
export {
    ReviewBillable,
    ReviewCategory,
    ReviewDescription,
    ReviewMerchant,
    ReviewReimbursable,
    ReviewTag,
    ReviewTaxRate,
    TransactionDuplicateConfirmationPage,
    TransactionDuplicateReview,
} from './duplicates';
export {ReportDetailsExportPage} from './export';
export {SubmitExpensePage, TrackExpensePage} from './links';
export {ConfirmationPage, DetailsReviewPage, MergeTransactionsListPage, ReceiptReviewPage} from './merge';
export {HoldReasonPage, RejectReasonPage} from './reasons';
export {ChangePolicyEducationalModal} from './training/ChangePolicyEducationalModal';
export {UnreportedExpensesSelectionPage} from './unreported';
export {HoldSelectedPage, RejectSelectedPage} from './view';
export {NewReportWorkspaceSelectionPage, ReportChangeWorkspacePage} from './workspace';
