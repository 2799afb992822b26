/*
 * Fills in and clears the workspace's own fields on an expense report. Both commands first go
 * through findField, which finds the field and checks the asker's right to it, and both write to
 * the report's fieldList and then refresh the report. Setting also tests the value with fits and
 * adds an action that tells of the change; clearing adds none.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getAvailableReportFields, isReportFieldDisabled, isReportFieldOfTypeTitle} from '@/libs/model/ReportUtils/facts/reportFields';
import type {PolicyReportField} from '@/types';
import {buildEvent} from '../../records/builders';
import {refreshExpenseReport} from '../../records/reports/refreshExpenseReport';
import {type Call, command} from '../command';
import {anyText, id, text} from '../parameters';
import {Refusal} from '../Refusal';

const {COLLECTION} = KORUNDKEYS;
const {DATE, LIST} = CONST.REPORT_FIELD_TYPES;

/** A field is filled in by the report's owner or approver until it is approved, and by the workspace's admins at any time. */
function findField(call: Call, reportID: string, fieldID: string): PolicyReportField {
    const report = call.records.report(reportID);
    // Without a workspace, or on another type of report, this stays undefined, and the field is
    // then answered as not found.
    const policy = report.type === CONST.REPORT.TYPE.EXPENSE && report.policyID ? call.store.get(memberKey(COLLECTION.POLICY, report.policyID)) : undefined;
    const field = getAvailableReportFields(report, Object.values(policy?.fieldList ?? {})).find((candidate) => candidate.fieldID === fieldID);
    // The title field is answered like one that does not exist.
    if (!policy || !field || isReportFieldOfTypeTitle(field)) {
        throw Refusal.notFound('field', fieldID);
    }
    const isAdmin = call.records.isAdminOf(policy.id);
    // The role is put into a copy of the workspace, so that isReportFieldDisabled judges by the
    // asker's standing.
    const role = isAdmin ? CONST.POLICY.ROLE.ADMIN : CONST.POLICY.ROLE.USER;
    // Two questions in one: whether the asker has a part in the report, and whether the field is
    // open to that role at present. Either one is enough to refuse.
    if (!(isAdmin || [report.ownerAccountID, report.managerID].includes(call.accountID)) || isReportFieldDisabled(report, field, {...policy, role})) {
        throw Refusal.notAllowed(`It is not for you to change the field "${field.name}" of report "${reportID}".`);
    }
    return field;
}

function fits({deletable, disabledOptions, type, values = []}: PolicyReportField, value: string): boolean {
    // An empty value means to clear the field, which is open to deletable ones alone.
    if (!value) {
        return !!deletable;
    }
    if (type === LIST) {
        // The disabled options stand in the order of the choices. With the values A and B and the
        // options false and true, A fits and B does not.
        return values.some((choice, index) => choice === value && !disabledOptions?.[index]);
    }
    // A date is tested for its form: 2026-12-01 fits and 1.12.2026 does not. Other types are held
    // to the length of a report's name.
    return type === DATE ? /^\d{4}-\d\d-\d\d$/.test(value) : value.length <= CONST.REPORT_NAME_LIMIT;
}

export const reportFieldCommands = [
    command({
        name: WRITE_COMMANDS.SET_REPORT_FIELD,
        parameters: {reportID: id, fieldID: text, value: anyText, reportActionID: id},
        knownBy: 'reportActionID',
        run: (call, {reportID, fieldID, value, reportActionID}) => {
            const field = findField(call, reportID, fieldID);
            if (!fits(field, value)) {
                throw new Refusal(`The field "${field.name}" cannot have that value.`);
            }
            // The field was read before the merge below, so its value is still the old one. The
            // type is the same on both sides, as setting a value doesn't change it.
            const details = {fieldName: field.name, newType: field.type, newValue: value, oldType: field.type, oldValue: field.value ?? ''};
            const words = `set ${field.name} to "${value}"`;
            call.records.addAction(reportID, buildEvent(call.now, call.accountID, CONST.REPORT.ACTIONS.TYPE.CHANGE_FIELD, words, details, reportActionID));
            // The whole field is kept on the report along with the value, so its name and type are
            // at hand there too.
            call.records.merge(memberKey(COLLECTION.REPORT, reportID), {fieldList: {[fieldID]: {...field, value}}});
            // Comes after the merge, so that the report is refreshed with the new value in place.
            refreshExpenseReport(call.records, reportID, call.now);
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_REPORT_FIELD,
        parameters: {reportID: id, fieldID: text},
        run: (call, {reportID, fieldID}) => {
            const field = findField(call, reportID, fieldID);
            // The same rule as for an empty value in fits.
            if (!field.deletable) {
                throw new Refusal(`Every report needs the field "${field.name}".`);
            }
            // Null stands for this one field; the merge doesn't mention the others of the report.
            call.records.merge(memberKey(COLLECTION.REPORT, reportID), {fieldList: {[fieldID]: null}});
            refreshExpenseReport(call.records, reportID, call.now);
        },
    }),
];
