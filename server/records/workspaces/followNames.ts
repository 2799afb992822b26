import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {readsChangeOfPolicy, readsPeople} from '@/libs/model/ReportTitleFormula/facts/reads';
import {getTitleReportField} from '@/libs/model/ReportUtils/facts/reportFields';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import type {Policy, Report} from '@/types';
import type {Changes} from '../../updates/Changes';
import type {Records} from '../Records';
import {isWorkspaceReport} from '../reports/moneyReports';
import {followNextSteps, refreshExpenseReport} from '../reports/refreshExpenseReport';
import {describeFaces} from './faces';

const {POLICY, REPORT_NAME_VALUE_PAIRS} = KORUNDKEYS.COLLECTION;

/** Members read a workspace's name in its record. All others are told for each report that they share with it. */
function tellOutsiders(records: Records, policyID: string): void {
    const {store} = records;
    const reportsOf = new Map<number, Report[]>();
    for (const report of [...store.listReportsOfPolicy(policyID), ...store.listRoomsOfPayer(policyID)]) {
        for (const accountID of store.listReportListeners(report.reportID)) {
            if (!store.getPolicyRole(policyID, accountID)) {
                reportsOf.set(accountID, [...(reportsOf.get(accountID) ?? []), report]);
            }
        }
    }
    for (const [accountID, reports] of reportsOf) {
        records.tell(accountID, ...describeFaces(store, accountID, reports));
    }
}

function refreshTitles(records: Records, reports: readonly Report[], isRead: (formula: string | undefined) => boolean, now: string): void {
    for (const {reportID} of reports.filter((report) => isWorkspaceReport(report) && !isPaid(report))) {
        if (isRead(records.store.get(memberKey(REPORT_NAME_VALUE_PAIRS, reportID))?.ledgerra_text_title?.defaultValue)) {
            refreshExpenseReport(records, reportID, now);
        }
    }
}

/** After each command: what is called after a workspace or a person gets their new name. */
export function followNames(changes: Changes, recordsOf: (accountID: number) => Records, now: string): void {
    for (const [policyID, actorID] of changes.listChangedWorkspaces()) {
        const records = recordsOf(actorID);
        const before = changes.getFormer(memberKey(POLICY, policyID))?.value;
        const after = records.store.getPolicy(policyID);
        if (!before || !after) {
            continue;
        }
        const isChanged = (field: keyof Policy) => JSON.stringify(before[field]) !== JSON.stringify(after[field]);
        if (isChanged('name') || isChanged('avatarURL')) {
            tellOutsiders(records, policyID);
        }
        if (readsChangeOfPolicy(getTitleReportField(after.fieldList)?.defaultValue, isChanged)) {
            refreshTitles(records, records.store.listReportsOfPolicy(policyID), () => true, now);
        }
    }
    for (const accountID of changes.renamedPeople) {
        const records = recordsOf(accountID);
        refreshTitles(records, records.store.listReportsFor(accountID), readsPeople, now);
        followNextSteps(records, accountID);
    }
}
