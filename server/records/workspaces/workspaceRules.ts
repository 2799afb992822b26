import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund/types';
import {findExpensesOfCategories, findExpensesOfSettings, findExpensesOfTags} from '@/libs/model/PolicyUtils/facts/judgingSettings';
import {getTagArrayFromName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getSortedTagKeys} from '@/libs/model/PolicyUtils/facts/tags';
import {isFinishedReport} from '@/libs/model/ReportUtils/facts/states';
import type {Policy, PolicyCategories, PolicyTagLists, Report} from '@/types';
import {passOn} from '../people/vacations';
import type {ExpensePlace} from '../RecordStore';
import type {Records} from '../Records';
import {findFirstApprover} from '../reports/expenseReports';
import {isWorkspaceReport} from '../reports/moneyReports';
import {refreshExpenseReport} from '../reports/refreshExpenseReport';

// Expenses are judged by their workspace's settings, so a change of those is a change of these too.

const {COLLECTION} = KORUNDKEYS;

/** What says where a report goes next. */
const GUIDING_SETTINGS: ReadonlyArray<keyof Policy> = [
    'approvalMode',
    'areReportFieldsEnabled',
    'autoReporting',
    'autoReportingFrequency',
    'autoReportingOffset',
    'fieldList',
    'harvesting',
    'reimbursementChoice',
    'reimburser',
];

/** What says who approves for whom. */
const SETTINGS_OF_APPROVERS: ReadonlyArray<keyof Policy> = ['approvalMode', 'approver', 'employeeList'];

/** Works out anew what the workspace's rules say of its reports. */
export function refreshReportsOfWorkspace(records: Records, policyID: string, now: string): void {
    for (const {reportID} of records.store.listReportsOfPolicy(policyID).filter(isWorkspaceReport)) {
        refreshExpenseReport(records, reportID, now, []);
    }
}

/** The expenses that lie on a report of the workspace. */
function keepThoseOf({store}: Records, policyID: string, expenses: readonly ExpensePlace[]): ExpensePlace[] {
    const ofWorkspace = new Set(
        [...new Set(expenses.map(({reportID}) => reportID))].filter((reportID) => {
            const report = store.getReport(reportID);
            return report?.policyID === policyID && isWorkspaceReport(report);
        }),
    );
    return expenses.filter(({reportID}) => ofWorkspace.has(reportID));
}

export function listExpensesOfCategories(records: Records, policyID: string, names: readonly string[]): ExpensePlace[] {
    return keepThoseOf(records, policyID, records.store.listTransactionsOfCategories(names));
}

/** The expenses that name one of these tags on a level. */
export function listExpensesOfTags(records: Records, policyID: string, level: number, names: readonly string[]): ExpensePlace[] {
    const wanted = new Set(names);
    const tags = records.store.listUsedTags().filter((tag) => wanted.has(getTagArrayFromName(tag)[level] ?? ''));
    return keepThoseOf(records, policyID, records.store.listTransactionsOfTags(tags));
}

/**
 * Expenses hold their tags in the order of the lists, so those behind a list that goes move up. What was approved or paid stays as it was. To be called
 * before the lists go.
 */
export function moveTagsUp(records: Records, policyID: string, gone: readonly string[]): void {
    const levels = getSortedTagKeys(records.store.get(memberKey(COLLECTION.POLICY_TAGS, policyID)));
    const isGone = levels.map((name) => gone.includes(name));
    if (!isGone.includes(true)) {
        return;
    }
    const moved = new Map<string, string>();
    for (const tag of records.store.listUsedTags()) {
        const staying = getTagArrayFromName(tag).filter((_, level) => !isGone[level]);
        const next = staying.slice(0, staying.findLastIndex(Boolean) + 1).join(CONST.COLON);
        if (next !== tag) {
            moved.set(tag, next);
        }
    }
    for (const {reportID, transactionID} of keepThoseOf(records, policyID, records.store.listTransactionsOfTags([...moved.keys()]))) {
        if (!isFinishedReport(records.store.getReport(reportID))) {
            records.mergeExpense(transactionID, {tag: moved.get(records.store.getTransaction(transactionID)?.tag ?? '') ?? ''});
        }
    }
}

function refreshReportsOf(records: Records, expenses: readonly ExpensePlace[], now: string): void {
    for (const reportID of new Set(expenses.map((expense) => expense.reportID))) {
        refreshExpenseReport(records, reportID, now, []);
    }
}

/** What nobody has submitted yet goes to whoever approves for its owner from now on. The one before has nothing to do with it any more. */
function passOnDrafts(records: Records, policyID: string, changePolicy: () => void, now: string): void {
    const {store} = records;
    const findApprover = ({ownerAccountID = 0}: Report) => {
        const policy = store.getPolicy(policyID);
        return policy && findFirstApprover(records, policy, ownerAccountID);
    };
    const drafts = store
        .listReportsOfPolicy(policyID)
        .filter((report) => isWorkspaceReport(report) && report.statusNum === CONST.REPORT.STATUS_NUM.OPEN && report.managerID === findApprover(report));
    changePolicy();
    for (const draft of drafts) {
        const approverID = findApprover(draft);
        if (approverID && approverID !== draft.managerID) {
            passOn(records, draft, approverID, now);
        }
    }
}

/** Changes a workspace's settings, and with them what is said of its expenses. */
export function changeWorkspace(records: Records, policyID: string, change: MergeInput<Policy>, now: string): void {
    const changePolicy = () => records.merge(memberKey(COLLECTION.POLICY, policyID), change);
    if (SETTINGS_OF_APPROVERS.some((setting) => setting in change)) {
        passOnDrafts(records, policyID, changePolicy, now);
    } else {
        changePolicy();
    }
    if (findExpensesOfSettings(change).length > 0 || GUIDING_SETTINGS.some((setting) => setting in change)) {
        refreshReportsOfWorkspace(records, policyID, now);
    }
}

/** Changes categories by their names. One that becomes null is gone. Only the reports with expenses that name one are looked at. */
export function changeCategories(records: Records, policyID: string, change: MergeInput<PolicyCategories>, now: string): void {
    records.merge(memberKey(COLLECTION.POLICY_CATEGORIES, policyID), change);
    for (const {categories = []} of findExpensesOfCategories(change)) {
        refreshReportsOf(records, listExpensesOfCategories(records, policyID, categories), now);
    }
}

/** Changes tags by the names of their lists. */
export function changeTagLists(records: Records, policyID: string, change: MergeInput<PolicyTagLists>, now: string): void {
    const key = memberKey(COLLECTION.POLICY_TAGS, policyID);
    const levels = getSortedTagKeys(records.store.get(key));
    records.merge(key, change);
    for (const {tags} of findExpensesOfTags(levels, change)) {
        if (tags) {
            refreshReportsOf(records, listExpensesOfTags(records, policyID, tags.level, tags.names), now);
        } else {
            refreshReportsOfWorkspace(records, policyID, now);
        }
    }
}
