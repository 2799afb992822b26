/*
 * Sorts the expense reports that are open or submitted by their workspace. A computation per
 * report lets a report through or gives undefined, and the derived value groups what came through
 * into one record per policy ID.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {isExpenseReport} from '@/libs/model/ReportUtils';
import type {OutstandingReportsByPolicyID, Report} from '@/types';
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

/**
 * The type guard carries over to the results, which is why `compute` can use `policyID` as a key
 * without a check.
 */
const outstandingReports = Korund.computeEach(REPORT, (report) => (isOutstanding(report) ? report : undefined));

/** By workspace, the expense reports that still take expenses or wait for approval. Those of one workspace are among `getReportsOfPolicy`. */
export const outstandingReportsConfig = createDerivedValueConfig({
    key: KORUNDKEYS.DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID,
    compute() {
        const ofPolicies: OutstandingReportsByPolicyID = {};
        for (const [reportID, report] of Object.entries(outstandingReports.getAll())) {
            const ofPolicy = ofPolicies[report.policyID] ?? {};
            // The inner key is built anew from the collection and the report's ID.
            ofPolicy[memberKey(REPORT, reportID)] = report;
            ofPolicies[report.policyID] = ofPolicy;
        }
        return ofPolicies;
    },
});
