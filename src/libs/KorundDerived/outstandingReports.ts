import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isExpenseReport} from '@/libs/model/ReportUtils';
import type {OutstandingReportsByPolicyID, Report} from '@/types';
import {ComputedRecord} from './ComputedRecord';
import {createDerivedValueConfig} from './createDerivedValueConfig';

const {STATE_NUM} = CONST.REPORT;
const {REPORT} = KORUNDKEYS.COLLECTION;

function isOutstanding(report: Report | undefined): report is Report & {policyID: string} {
    return (
        isExpenseReport(report) &&
        !!report?.policyID &&
        report.pendingFields?.preview !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE &&
        (report.stateNum ?? STATE_NUM.OPEN) <= STATE_NUM.SUBMITTED
    );
}

const ofPolicies = new ComputedRecord<OutstandingReportsByPolicyID[string]>();

/** The outstanding reports of each workspace, and where each report was at the last computation. */
const reportsOfPolicies = new Map<string, ComputedRecord<Report>>();
const policyIDs = new Map<string, string>();

/** By workspace, the expense reports that still take expenses or wait for approval. */
export const outstandingReportsConfig = createDerivedValueConfig({
    key: KORUNDKEYS.DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID,
    dependencies: [REPORT],
    compute([reports = {}], {currentValue, changes}): OutstandingReportsByPolicyID {
        if (!currentValue) {
            ofPolicies.clear();
            reportsOfPolicies.clear();
            policyIDs.clear();
        }
        const changedPolicies = new Set<string>();
        const place = (policyID: string, key: string, report: Report | undefined) => {
            const ofPolicy = reportsOfPolicies.get(policyID) ?? new ComputedRecord<Report>();
            reportsOfPolicies.set(policyID, ofPolicy);
            ofPolicy.set(key, report);
            changedPolicies.add(policyID);
        };
        for (const key of currentValue ? (changes.get(REPORT) ?? []) : Object.keys(reports)) {
            const report = reports[key];
            const oldPolicyID = policyIDs.get(key);
            const policyID = isOutstanding(report) ? report.policyID : undefined;
            if (oldPolicyID && oldPolicyID !== policyID) {
                place(oldPolicyID, key, undefined);
                policyIDs.delete(key);
            }
            if (policyID) {
                place(policyID, key, report);
                policyIDs.set(key, policyID);
            }
        }
        for (const policyID of changedPolicies) {
            const ofPolicy = reportsOfPolicies.get(policyID);
            ofPolicies.set(policyID, ofPolicy?.size ? ofPolicy.toRecord() : undefined);
        }
        return ofPolicies.toRecord();
    },
});
