import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Korund, type KorundUpdate, type MergeInput} from '@/korund';
import {removeTitleFieldFromReport} from '@/libs/model/OptimisticReportNames';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Report} from '@/types';
import {mergeReportUpdate} from './actionUpdates';

/** A refusal brings the old value back and says so under the field's key. */
export function buildFieldData(reportID: string, key: string, change: MergeInput<Report>, alongside: KorundUpdate[] = []) {
    const optimisticData = [mergeReportUpdate(reportID, {...change, pendingFields: {[key]: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}}), ...alongside];
    const errors = getMicroSecondKorundErrorWithTranslationKey(
        key === 'reportName' ? 'report.genericUpdateReportNameEditFailureMessage' : 'report.genericUpdateReportFieldFailureMessage',
    );
    return {
        optimisticData,
        successData: [mergeReportUpdate(reportID, {pendingFields: {[key]: null}, errorFields: {[key]: null}})],
        failureData: [...buildFailureUpdates(optimisticData), mergeReportUpdate(reportID, {errorFields: {[key]: errors}})],
    };
}

export function updateReportName(reportID: string, reportName: string): void {
    write(WRITE_COMMANDS.SET_REPORT_NAME, {reportID, reportName}, buildFieldData(reportID, 'reportName', {reportName}, removeTitleFieldFromReport(reportID)));
}

export function clearReportFieldKeyErrors(reportID: string, fieldKey: string): void {
    Korund.update([mergeReportUpdate(reportID, {pendingFields: {[fieldKey]: null}, errorFields: {[fieldKey]: null}})]);
}
