/*
 * Makes the rows and pages for how far exported expense reports, vendor bills and journal entries
 * are approved, all from one table. `listApprovalEntries` gives the advanced page its rows, and
 * `approvalLevelPage` makes the page for each kind. Both take the option and its levels from the
 * same table entry, so a row and its page agree on the setting. A kind added to the table gets its
 * row by itself, but its page has to be exported here as well.
 */
import {CONST} from '@/CONST';
import {updateNetSuiteExportJournalsTo, updateNetSuiteExportReportsTo, updateNetSuiteExportVendorBillsTo} from '@/libs/actions/connections/netsuite';
import {ROUTES} from '@/ROUTES';
import {type Entry, selectionPage} from '../kinds';
import {getAdvancedRoute, NETSUITE, type Page} from './parts';
import {shouldHideExportJournalsTo, shouldHideExportVendorBillsTo, shouldHideReportsExportTo} from './rules';

const {SYNC_OPTIONS} = CONST.NETSUITE_CONFIG;

/** How far an export is approved when it arrives, by what it becomes there. */
const APPROVALS = {
    expenseReportApproval: {
        option: SYNC_OPTIONS.EXPORT_REPORTS_TO,
        levels: 'expenseReportApprovalLevels',
        values: Object.values(CONST.NETSUITE_REPORTS_APPROVAL_LEVEL),
        route: ROUTES.POLICY_ACCOUNTING_NETSUITE_EXPENSE_REPORT_APPROVAL_LEVEL_SELECT,
        save: updateNetSuiteExportReportsTo,
        isHidden: shouldHideReportsExportTo,
    },
    vendorBillApproval: {
        option: SYNC_OPTIONS.EXPORT_VENDOR_BILLS_TO,
        levels: 'vendorBillApprovalLevels',
        values: Object.values(CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL),
        route: ROUTES.POLICY_ACCOUNTING_NETSUITE_VENDOR_BILL_APPROVAL_LEVEL_SELECT,
        save: updateNetSuiteExportVendorBillsTo,
        isHidden: shouldHideExportVendorBillsTo,
    },
    journalEntryApproval: {
        option: SYNC_OPTIONS.EXPORT_JOURNALS_TO,
        levels: 'journalEntryApprovalLevels',
        values: Object.values(CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL),
        route: ROUTES.POLICY_ACCOUNTING_NETSUITE_JOURNAL_ENTRY_APPROVAL_LEVEL_SELECT,
        save: updateNetSuiteExportJournalsTo,
        isHidden: shouldHideExportJournalsTo,
    },
} as const;

type Approval = keyof typeof APPROVALS;

/**
 * The level is both the stored value and a part of the key of its text. The `as never` is needed
 * because the key's type also pairs each table with the levels of the others.
 */
function listApprovalLevels({translate}: Page, approval: Approval): Array<{value: string; label: string}> {
    const {levels, values} = APPROVALS[approval];
    // Each table has a text for each of its own levels.
    return values.map((value) => ({value, label: translate(`workspace.netsuite.advancedConfig.${levels}.${value}.label` as never)}));
}

export function listApprovalEntries(page: Page): Entry[] {
    const {config, policyID, translate} = page;
    // The rows come in the order of the table, as `Object.keys` keeps it for such names. It
    // returns plain strings, hence the cast.
    return (Object.keys(APPROVALS) as Approval[]).map((approval) => {
        const {isHidden, option, route} = APPROVALS[approval];
        // A level that is not set, or is not among the table's values, finds no match, and the row
        // then says that it is not configured.
        const level = listApprovalLevels(page, approval).find(({value}) => value === config.syncOptions?.[option]);
        return (
            !isHidden(config) && {
                settings: [option],
                description: translate(`workspace.netsuite.advancedConfig.${approval}`),
                title: level?.label ?? translate('workspace.connection.notConfigured'),
                route: route.getRoute(policyID),
            }
        );
    });
}

/**
 * The key of the table entry also names the page's texts: 'vendorBillApproval' takes its title
 * from that key and its explanation from 'vendorBillApprovalDescription'. A new entry needs both.
 */
const approvalLevelPage = (testID: string, approval: Approval) =>
    selectionPage(NETSUITE, testID, (page) => {
        const {option, save} = APPROVALS[approval];
        return {
            title: page.translate(`workspace.netsuite.advancedConfig.${approval}`),
            text: page.translate(`workspace.netsuite.advancedConfig.${approval}Description`),
            choices: listApprovalLevels(page, approval),
            value: page.config.syncOptions?.[option],
            settings: [option],
            backTo: getAdvancedRoute(page),
            onChoose: (level) => save(page.policyID, level),
        };
    });

export const NetSuiteExpenseReportApprovalLevelSelectPage = approvalLevelPage('NetSuiteExpenseReportApprovalLevelSelectPage', 'expenseReportApproval');
export const NetSuiteVendorBillApprovalLevelSelectPage = approvalLevelPage('NetSuiteVendorBillApprovalLevelSelectPage', 'vendorBillApproval');
export const NetSuiteJournalEntryApprovalLevelSelectPage = approvalLevelPage('NetSuiteJournalEntryApprovalLevelSelectPage', 'journalEntryApproval');
