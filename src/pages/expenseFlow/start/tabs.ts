import {CONST} from '@/CONST';
import type {IOUType} from '@/libs/actions/IOU';
import {canSubmitPerDiemExpenseFromWorkspace} from '@/libs/model/PolicyUtils';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {IOURequestType} from '@/types';
import {IOURequestStepAmount} from '../amount';
import {IOURequestStepDistance} from '../distance/IOURequestStepDistance';
import {PerDiemTab} from '../perDiem/IOURequestStepPerDiemWorkspace';
import {IOURequestStepScan} from '../scan/IOURequestStepScan';
import type {StartTab} from './StartPage';

const {REQUEST_TYPE, TYPE} = CONST.IOU;

/** In the order of the tab bar. */
export const START_TABS: readonly StartTab[] = [
    // Each page is made with `withStep`
    {name: REQUEST_TYPE.MANUAL, Page: IOURequestStepAmount},
    {name: REQUEST_TYPE.SCAN, Page: IOURequestStepScan},
    {name: REQUEST_TYPE.DISTANCE, Page: IOURequestStepDistance},
    {name: REQUEST_TYPE.PER_DIEM, Page: PerDiemTab},
];

const ONLY_BY_HAND: readonly IOUType[] = [TYPE.PAY, TYPE.SEND, TYPE.INVOICE];

export function isTabOffered(name: IOURequestType, iouType: IOUType, reportID: string): boolean {
    if (name !== REQUEST_TYPE.PER_DIEM) {
        return name === REQUEST_TYPE.MANUAL || !ONLY_BY_HAND.includes(iouType);
    }
    const report = getReport(reportID);
    const policies = report ? [getPolicy(report.policyID)] : Object.values(getAllPolicies());
    return ![...ONLY_BY_HAND, TYPE.SPLIT, TYPE.TRACK].includes(iouType) && policies.some(canSubmitPerDiemExpenseFromWorkspace);
}
