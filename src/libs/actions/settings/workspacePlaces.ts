import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, type MergeInput, memberKey, mergeUpdate} from '@/korund';
import type {
    CustomUnit,
    CustomUnitRate,
    MccGroup,
    Policy,
    PolicyCategory,
    PolicyEmployee,
    PolicyReportField,
    PolicyTag,
    PolicyTagList,
    PolicyTaxRates,
    TaxRate,
    UberReceiptPartner,
} from '@/types';
import type {Place, RowPlace} from './buildFieldUpdates';
import {withPendingRow, withRowErrors} from './marks';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

const changeWorkspace = (policyID: string, value: MergeInput<Policy>): KorundUpdate[] => [mergeUpdate(memberKey(POLICY, policyID), value)];

export function inWorkspace(policyID: string): Place<Policy> {
    return (change, marks) => changeWorkspace(policyID, {...change, ...marks});
}

type WorkspacePart = 'autoApproval' | 'autoReimbursement' | 'invoice' | 'prohibitedExpenses';

/** Several settings in one field of a workspace. The field itself tells which of them wait, and the workspace what is wrong with the field. */
export function inWorkspacePart<Part extends WorkspacePart>(policyID: string, part: Part): Place<NonNullable<Policy[Part]>> {
    return (change, {errorFields, ...marks} = {}) => {
        const errors = errorFields && {errorFields: {[part]: Object.values(errorFields)[0]}};
        return changeWorkspace(policyID, {[part]: {...change, ...marks}, ...errors});
    };
}

export function inMember(policyID: string, login: string): RowPlace<PolicyEmployee> {
    return (change, marks) => changeWorkspace(policyID, {employeeList: {[login]: change && {...change, ...withRowErrors(marks)}}});
}

/** The same change for each of some entries, in one update: there may be thousands. */
const forEach = <Change>(names: readonly string[], change: Change) => Object.fromEntries(names.map((name) => [name, change]));

/** One category, or several that change in the same way. */
export function inCategory(policyID: string, ...names: readonly string[]): RowPlace<PolicyCategory> {
    return (change, marks) => [mergeUpdate(memberKey(POLICY_CATEGORIES, policyID), forEach(names, change && {...change, ...withRowErrors(marks)}))];
}

/** One level of tags, or several that change in the same way. */
export function inTagList(policyID: string, ...listNames: readonly string[]): RowPlace<PolicyTagList> {
    return (change, marks) => [mergeUpdate(memberKey(POLICY_TAGS, policyID), forEach(listNames, change && {...change, ...marks}))];
}

/** One tag, or several of a level that change in the same way. */
export function inTag(policyID: string, listName: string, ...names: readonly string[]): RowPlace<PolicyTag> {
    return (change, marks) => inTagList(policyID, listName)({tags: forEach(names, change && {...change, ...withRowErrors(marks)})});
}

/** The category of card charges from one group of merchants. */
export function inSpendGroup(policyID: string, groupID: string): RowPlace<MccGroup> {
    return (change, marks) => changeWorkspace(policyID, {mccGroup: {[groupID]: change && {...change, ...withRowErrors(marks)}}});
}

/** The name of the workspace's taxes, and which of them is taken by default. */
export function inTaxSettings(policyID: string): Place<PolicyTaxRates> {
    return (change, marks) => changeWorkspace(policyID, {taxRates: {...change, ...marks}});
}

export function inTaxRate(policyID: string, code: string): RowPlace<TaxRate> {
    return (change, marks) => inTaxSettings(policyID)({taxes: {[code]: change && {...change, ...withPendingRow(marks)}}});
}

/** The workspace's way to count distances or days. */
export function inCustomUnit(policyID: string, customUnitID: string): RowPlace<CustomUnit> {
    return (change, marks) => changeWorkspace(policyID, {customUnits: {[customUnitID]: change && {...change, ...marks}}});
}

export function inCustomUnitRate(policyID: string, customUnitID: string, rateID: string): RowPlace<CustomUnitRate> {
    return (change, marks) => inCustomUnit(policyID, customUnitID)({rates: {[rateID]: change && {...change, ...marks}}});
}

/** The workspace itself tells what is wrong with a report field. @param fieldKey what `getReportFieldKey` makes of the field's ID */
export function inReportField(policyID: string, fieldKey: string): RowPlace<PolicyReportField> {
    return (change, marks) => {
        const {errors, ...row} = withRowErrors(marks);
        const errorFields = errors !== undefined && {errorFields: {[fieldKey]: errors}};
        return changeWorkspace(policyID, {fieldList: {[fieldKey]: change && {...change, ...row}}, ...errorFields});
    };
}

export function inUber(policyID: string): RowPlace<UberReceiptPartner> {
    return (change, marks) => changeWorkspace(policyID, {receiptPartners: {uber: change && {...change, ...marks}}});
}
