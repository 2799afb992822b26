import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {removeTitleFieldFromReport} from '@/libs/model/OptimisticReportNames';
import {buildOptimisticChangeFieldAction, getReportFieldKey} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {PolicyReportField, Report} from '@/types';
import {mergeActionUpdate, mergeReportUpdate} from './actionUpdates';

const MOST_RECENT_VALUES = 5;
const {FIELD_REQUIRED} = CONST.REPORT_VIOLATIONS;

/** A refusal brings the old value back and says so under the field's key. */
function buildFieldData(reportID: string, key: string, change: MergeInput<Report>, alongside: KorundUpdate[] = []) {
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

function rememberValue(key: string, value: string): KorundUpdate {
    const recent = Korund.get(KORUNDKEYS.RECENTLY_USED_REPORT_FIELDS)?.[key] ?? [];
    return mergeUpdate(KORUNDKEYS.RECENTLY_USED_REPORT_FIELDS, {[key]: [...new Set([value, ...recent])].slice(0, MOST_RECENT_VALUES)});
}

/** @param field as the report shows it now */
export function updateReportField(reportID: string, field: PolicyReportField, value: string): void {
    const key = getReportFieldKey(field.fieldID);
    const changed = {...field, value};
    const entry = buildOptimisticChangeFieldAction(changed, field);
    const violationsKey = memberKey(KORUNDKEYS.COLLECTION.REPORT_VIOLATIONS, reportID);
    const fillsGap = !!value && !!Korund.get(violationsKey)?.[FIELD_REQUIRED]?.[field.fieldID];
    const data = buildFieldData(reportID, key, {fieldList: {[key]: changed}}, [
        mergeActionUpdate(reportID, entry.reportActionID, entry),
        ...(value && field.type === CONST.REPORT_FIELD_TYPES.LIST ? [rememberValue(key, value)] : []),
        ...(fillsGap ? [mergeUpdate(violationsKey, {[FIELD_REQUIRED]: {[field.fieldID]: null}})] : []),
    ]);
    write(
        WRITE_COMMANDS.SET_REPORT_FIELD,
        {reportID, fieldID: key, value, reportActionID: entry.reportActionID},
        {...data, successData: [...data.successData, mergeActionUpdate(reportID, entry.reportActionID, {pendingAction: null})]},
    );
}

export function deleteReportField(reportID: string, reportField: PolicyReportField): void {
    const key = getReportFieldKey(reportField.fieldID);
    write(WRITE_COMMANDS.DELETE_REPORT_FIELD, {reportID, fieldID: key}, buildFieldData(reportID, key, {fieldList: {[key]: null}}));
}

export function clearReportFieldKeyErrors(reportID: string, fieldKey: string): void {
    Korund.update([mergeReportUpdate(reportID, {pendingFields: {[fieldKey]: null}, errorFields: {[fieldKey]: null}})]);
}
