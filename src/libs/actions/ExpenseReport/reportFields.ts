/*
 * Sets or deletes one field of a report, on the device and by a command to the server. Both
 * exported functions derive the field's key, let `buildFieldData` make the update lists and hand
 * these to `write`. Setting a value also records a report action and, where the value fills a
 * required field, clears that violation and predicts the report's next step.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {withNextStep} from '@/libs/actions/IOU/workflow/step';
import {mergeActionUpdate} from '@/libs/actions/Report/actionUpdates';
import {buildFieldData} from '@/libs/actions/Report/reportFields';
import {buildOptimisticChangeFieldAction, getReportFieldKey} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {PolicyReportField, Report} from '@/types';

const MOST_RECENT_VALUES = 5;
const {FIELD_REQUIRED} = CONST.REPORT_VIOLATIONS;

/**
 * The newest value comes first, and the `Set` drops its older copy. With a, b, c, d, e stored,
 * choosing c gives c, a, b, d, e, while a new f pushes e out.
 */
function rememberValue(key: string, value: string): KorundUpdate {
    const recent = Korund.get(KORUNDKEYS.RECENTLY_USED_REPORT_FIELDS)?.[key] ?? [];
    return mergeUpdate(KORUNDKEYS.RECENTLY_USED_REPORT_FIELDS, {[key]: [...new Set([value, ...recent])].slice(0, MOST_RECENT_VALUES)});
}

/** With its last gap filled, a report may go on by itself. */
function predictStepOf(reportID: string, fieldList: Record<string, PolicyReportField>): {change: MergeInput<Report>; updates: KorundUpdate[]} {
    const report = getReport(reportID);
    if (!report) {
        return {change: {}, updates: []};
    }
    // The stored report still has the gap, so the step is worked out on a copy that has the new
    // value in its field list.
    const {report: filled, update} = withNextStep({...report, fieldList: {...report.fieldList, ...fieldList}}, getPolicy(report.policyID));
    // The nulls come first and the new step overrides them. Without them, a merge would keep the
    // old actor or time wherever the new step names none.
    return {change: {nextStep: {actorAccountID: null, eta: null, ...filled.nextStep}}, updates: [update]};
}

/** @param field as the report shows it now */
export function updateReportField(reportID: string, field: PolicyReportField, value: string): void {
    const key = getReportFieldKey(field.fieldID);
    const changed = {...field, value};
    const entry = buildOptimisticChangeFieldAction(changed, field);
    const violationsKey = memberKey(KORUNDKEYS.COLLECTION.REPORT_VIOLATIONS, reportID);
    // An empty value fills nothing, and neither does a change to a field that has no violation
    // stored. In both cases the next step is left alone.
    const fillsGap = !!value && !!Korund.get(violationsKey)?.[FIELD_REQUIRED]?.[field.fieldID];
    const step = fillsGap ? predictStepOf(reportID, {[key]: changed}) : undefined;
    const data = buildFieldData(reportID, key, {...step?.change, fieldList: {[key]: changed}}, [
        ...(step?.updates ?? []),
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
