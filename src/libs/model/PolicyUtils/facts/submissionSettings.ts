import {CONST} from '@/CONST';
import type {AutoReportingFrequency, Maybe, Policy} from '@/types';

// What changes together when a workspace submits its reports in another way, on the device and on the server.

const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES: FREQUENCIES, REIMBURSEMENT_CHOICES} = CONST.POLICY;

/** Submission by hand is stored as the daily frequency without its schedule. Any other choice needs the schedule. */
export function getFrequencySettings(policy: Maybe<Policy>, frequency: AutoReportingFrequency): Pick<Policy, 'autoReportingFrequency' | 'harvesting'> {
    if (frequency === FREQUENCIES.MANUAL) {
        return {autoReportingFrequency: FREQUENCIES.IMMEDIATE, harvesting: {enabled: false}};
    }
    return {autoReportingFrequency: frequency, ...(!policy?.harvesting?.enabled && {harvesting: {enabled: true}})};
}

/** Without workflows nobody approves, and nobody is paid. */
export const SETTINGS_WITHOUT_WORKFLOWS = {
    approvalMode: APPROVAL_MODE.OPTIONAL,
    autoReporting: false,
    autoReportingFrequency: FREQUENCIES.INSTANT,
    harvesting: {enabled: false},
    reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO,
} as const satisfies Partial<Policy>;
