import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {hasAccountingConnections} from '@/libs/model/PolicyUtils/facts/connections';
import {getTypeForInitialValue} from '@/libs/model/PolicyUtils/facts/reportFieldEdits';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import type {Policy, PolicyReportField, Report} from '@/types';
import {getOwn} from '../../records/workspaces/coding';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {type Call, command} from '../command';
import {anyText, flag, id, listOf, number, oneOf, optional, record, text} from '../parameters';
import {Refusal} from '../Refusal';
import {workspaceSetting} from '../settings';

const sentField = record({
    fieldID: text,
    name: text,
    type: oneOf(...Object.values(CONST.REPORT_FIELD_TYPES)),
    target: optional(text),
    defaultValue: optional(anyText),
    values: optional(listOf(text)),
    disabledOptions: optional(listOf(flag)),
    orderWeight: optional(number),
    deletable: optional(flag),
});

const reportFields = listOf(sentField);

type SentField = ReturnType<typeof sentField.read>;

function listOpenReports({store}: Call, policyID: string): Report[] {
    return store.listReportsOfPolicy(policyID).filter((report) => report.type === CONST.REPORT.TYPE.EXPENSE && !isPaid(report));
}

/** An accounting system says whether there is such a field, and what may be chosen in it. */
function requireOwnField(policy: Policy, field: PolicyReportField | undefined): void {
    if (field?.externalIDs?.length && hasAccountingConnections(policy)) {
        throw Refusal.notAllowed(`Workspace "${policy.id}" takes "${field.name}" from its accounting system.`);
    }
}

function createField(call: Call, policyID: string, {fieldID, defaultValue = '', values = [], disabledOptions = [], ...sent}: SentField): void {
    const policy = call.records.policyToManage(policyID);
    // These become names in records, and must not be what every object has.
    if (fieldID in {}) {
        throw new Refusal(`"${fieldID}" is no ID for a field.`);
    }
    const known = getOwn(policy.fieldList, fieldID);
    if (known) {
        throw known.name === sent.name ? Refusal.duplicateRecord() : new Refusal(`There is a field with the ID "${fieldID}" already.`);
    }
    const field: PolicyReportField = {
        ...sent,
        fieldID,
        defaultValue,
        values,
        disabledOptions,
        type: getTypeForInitialValue(sent.type, defaultValue),
        keys: [],
        externalIDs: [],
        isTax: false,
    };
    const change = {fieldList: {[fieldID]: field}};
    changeWorkspace(call.records, policyID, change, call.now);
    for (const {reportID} of listOpenReports(call, policyID)) {
        call.records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), change);
    }
}

/** A report keeps what has been filled in, but nobody is asked for the rest any more. */
function keepFields(call: Call, policyID: string, staying: readonly SentField[]): void {
    const policy = call.records.policyToManage(policyID);
    const {fieldList = {}} = policy;
    const gone = Object.keys(fieldList).filter((key) => !staying.some(({fieldID}) => fieldID === key));
    for (const key of gone) {
        requireOwnField(policy, fieldList[key]);
    }
    changeWorkspace(call.records, policyID, {fieldList: Object.fromEntries(gone.map((key) => [key, null]))}, call.now);
    for (const report of listOpenReports(call, policyID)) {
        const unfilled = gone.filter((key) => report.fieldList?.[key] && !report.fieldList[key]?.value);
        if (unfilled.length > 0) {
            const change = {fieldList: Object.fromEntries(unfilled.map((key) => [key, null]))};
            call.records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, report.reportID), change);
        }
    }
}

export const reportFieldCommands = [
    command({
        name: WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD,
        parameters: {policyID: id, reportFields},
        run: (call, {policyID, reportFields: fields}) => {
            for (const field of fields) {
                createField(call, policyID, field);
            }
        },
    }),
    /** The app names the fields that stay. */
    command({
        name: WRITE_COMMANDS.DELETE_POLICY_REPORT_FIELD,
        parameters: {policyID: id, reportFields},
        run: (call, {policyID, reportFields: staying}) => keepFields(call, policyID, staying),
    }),
    ...[
        WRITE_COMMANDS.UPDATE_WORKSPACE_REPORT_FIELD_INITIAL_VALUE,
        WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD_LIST_VALUE,
        WRITE_COMMANDS.REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE,
        WRITE_COMMANDS.ENABLE_WORKSPACE_REPORT_FIELD_LIST_VALUE,
    ].map((name) =>
        workspaceSetting(name, {reportFields}, ({reportFields: fields}, policy) => {
            const changes = fields.map(({fieldID, type, defaultValue = '', values = [], disabledOptions = []}) => {
                const field = getOwn(policy.fieldList, fieldID);
                if (!field) {
                    throw Refusal.notFound('report field', fieldID);
                }
                if (values.length !== field.values?.length) {
                    requireOwnField(policy, field);
                }
                return [fieldID, {type: getTypeForInitialValue(type, defaultValue), defaultValue, values, disabledOptions}];
            });
            return {fieldList: Object.fromEntries(changes)};
        }),
    ),
];
