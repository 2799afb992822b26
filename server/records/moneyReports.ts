import {CONST} from '@/CONST';
import type {Policy, Report} from '@/types';
import type {RecordStore} from './RecordStore';

const {TYPE} = CONST.REPORT;

/** Money goes to workspaces in expense reports, and between people in IOU reports. */
export function isWorkspaceReport({type}: Report): boolean {
    return type === TYPE.EXPENSE || type === TYPE.INVOICE;
}

export function isMoneyReport(report: Report): boolean {
    return isWorkspaceReport(report) || report.type === TYPE.IOU;
}

/** On workspace reports money is kept the other way round. */
export function toStoredAmount(report: Report, amount: number): number {
    return isWorkspaceReport(report) ? -amount : amount;
}

export function policyOf({store}: {store: RecordStore}, {policyID}: Report): Policy | undefined {
    return policyID ? store.getPolicy(policyID) : undefined;
}
