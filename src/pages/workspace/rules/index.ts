export {
    RulesAutoApproveReportsUnderPage,
    RulesAutoPayReportsUnderPage,
    RulesMaxExpenseAmountPage,
    RulesReceiptRequiredAmountPage,
} from './limits';
export {ReportsDefaultTitlePage} from './ReportsDefaultTitlePage';
export {RulesBillableDefaultPage} from './RulesBillableDefaultPage';
export {RulesCustomPage} from './RulesCustomPage';
export {RulesMaxExpenseAgePage} from './RulesMaxExpenseAgePage';
export {RulesProhibitedDefaultPage} from './RulesProhibitedDefaultPage';
export {RulesRandomReportAuditPage} from './RulesRandomReportAuditPage';
export {RulesReimbursableDefaultPage} from './RulesReimbursableDefaultPage';
export {WorkspaceRulesPage} from './WorkspaceRulesPage';
