import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getMember} from '@/libs/records/getMember';
import {getPolicy} from '@/libs/records/policies';
import type {PolicyReportField} from '@/types';

export function getReportFieldsByPolicyID(policyID: string | undefined): Record<string, PolicyReportField> | undefined {
    return getPolicy(policyID)?.fieldList;
}

/** Whether the server has found fault with a field of the report. */
export function hasReportViolations(reportID: string | undefined): boolean {
    return Object.values(getMember(KORUNDKEYS.COLLECTION.REPORT_VIOLATIONS, reportID) ?? {}).some((fields) => !isEmptyObject(fields));
}
