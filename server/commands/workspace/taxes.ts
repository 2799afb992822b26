import {WRITE_COMMANDS} from '@/COMMANDS';
import type {MergeInput} from '@/korund/types';
import {areTaxesImported} from '@/libs/model/PolicyUtils/facts/connections';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils/facts/customUnits';
import {canEditTaxRate} from '@/libs/model/PolicyUtils/facts/features';
import type {CustomUnitRate, Policy, TaxRate} from '@/types';
import {isWorkspaceReport} from '../../records/reports/moneyReports';
import {changeRules, getOwn} from '../../records/workspaces/coding';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {type Call, command} from '../command';
import {flag, id, listOf, percentage, record, text} from '../parameters';
import {Refusal} from '../Refusal';
import {workspaceSetting} from '../settings';

/** An accounting system from which taxes come says what they are. */
function requireOwnTaxes(policy: Policy): Policy {
    if (areTaxesImported(policy)) {
        throw Refusal.notAllowed(`Workspace "${policy.id}" takes its taxes from its accounting system.`);
    }
    return policy;
}

/** The two default rates stay as they are. */
function requireEditable(policy: Policy, taxCode: string): void {
    if (!canEditTaxRate(policy, taxCode)) {
        throw Refusal.notAllowed(`Tax rate "${taxCode}" is a default of its workspace. Choose another default first.`);
    }
}

function requireRate({taxRates}: Policy, taxCode: string): TaxRate {
    const rate = getOwn(taxRates?.taxes, taxCode);
    if (!rate) {
        throw Refusal.notFound('tax rate', taxCode);
    }
    return rate;
}

/** Whatever names the rate has its new code: defaults, distance rates, the rules of categories and expenses. */
function changeTaxCode({now, records, store}: Call, policyID: string, oldCode: string, newCode: string): void {
    const policy = requireOwnTaxes(records.policyToManage(policyID));
    const rate = requireRate(policy, oldCode);
    if (oldCode === newCode) {
        return;
    }
    if (getOwn(policy.taxRates?.taxes, newCode)) {
        throw new Refusal(`There is a tax rate with the code "${newCode}" already.`);
    }
    const {defaultExternalID, foreignTaxDefault} = policy.taxRates ?? {};
    const unit = getDistanceRateCustomUnit(policy);
    const taxedRates = Object.entries(unit?.rates ?? {}).filter(([, {attributes}]) => attributes?.taxRateExternalID === oldCode);
    const renamed: MergeInput<CustomUnitRate> = {attributes: {taxRateExternalID: newCode}};
    const expenseRules = (policy.rules?.expenseRules ?? []).map((rule) =>
        rule.tax?.field_id_TAX.externalID === oldCode ? {...rule, tax: {field_id_TAX: {externalID: newCode}}} : rule,
    );
    changeRules(records, policyID, {expenseRules});
    for (const {reportID} of store.listReportsOfPolicy(policyID).filter(isWorkspaceReport)) {
        for (const transactionID of store.listTransactionsOfReport(reportID)) {
            if (store.getTransaction(transactionID)?.taxCode === oldCode) {
                records.mergeExpense(transactionID, {taxCode: newCode});
            }
        }
    }
    const change: MergeInput<Policy> = {
        taxRates: {
            ...(defaultExternalID === oldCode && {defaultExternalID: newCode}),
            ...(foreignTaxDefault === oldCode && {foreignTaxDefault: newCode}),
            taxes: {[oldCode]: null, [newCode]: {...rate, code: newCode, previousTaxCode: oldCode}},
        },
        ...(unit && {customUnits: {[unit.customUnitID]: {rates: Object.fromEntries(taxedRates.map(([rateID]) => [rateID, renamed]))}}}),
    };
    changeWorkspace(records, policyID, change, now);
}

const rateFields = record({name: text, value: percentage, enabled: flag, taxCode: text});

export const taxCommands = [
    /** One that is there already stays as it is. */
    workspaceSetting(WRITE_COMMANDS.CREATE_POLICY_TAX, {taxFields: rateFields}, ({taxFields: {name, value, enabled, taxCode: code}}, policy) => {
        const {taxRates} = requireOwnTaxes(policy);
        const rate: TaxRate = getOwn(taxRates?.taxes, code) ?? {name, value, code, isDisabled: !enabled};
        return {taxRates: {taxes: {[code]: rate}}};
    }),
    workspaceSetting(WRITE_COMMANDS.RENAME_POLICY_TAX, {taxCode: text, newName: text}, ({taxCode, newName}, policy) => {
        requireRate(requireOwnTaxes(policy), taxCode);
        return {taxRates: {taxes: {[taxCode]: {name: newName}}}};
    }),
    workspaceSetting(WRITE_COMMANDS.UPDATE_POLICY_TAX_VALUE, {taxCode: text, taxRate: percentage}, ({taxCode, taxRate}, policy) => {
        requireRate(requireOwnTaxes(policy), taxCode);
        return {taxRates: {taxes: {[taxCode]: {value: taxRate}}}};
    }),
    command({
        name: WRITE_COMMANDS.UPDATE_POLICY_TAX_CODE,
        parameters: {policyID: id, oldTaxCode: text, newTaxCode: text},
        run: (call, {policyID, oldTaxCode, newTaxCode}) => changeTaxCode(call, policyID, oldTaxCode, newTaxCode),
    }),
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_TAXES_ENABLED, {taxFieldsArray: listOf(record({taxCode: text, enabled: flag}))}, ({taxFieldsArray}, policy) => {
        const changes = taxFieldsArray.map(({taxCode, enabled}): [string, MergeInput<TaxRate>] => {
            requireRate(policy, taxCode);
            if (!enabled) {
                requireEditable(policy, taxCode);
            }
            return [taxCode, {isDisabled: !enabled}];
        });
        return {taxRates: {taxes: Object.fromEntries(changes)}};
    }),
    // The app names rates here, not their codes. One that is gone already needs no deletion.
    workspaceSetting(WRITE_COMMANDS.DELETE_POLICY_TAXES, {taxNames: listOf(text)}, ({taxNames}, policy) => {
        requireOwnTaxes(policy);
        const codes = Object.entries(policy.taxRates?.taxes ?? {}).flatMap(([code, {name}]) => (taxNames.includes(name) ? [code] : []));
        for (const code of codes) {
            requireEditable(policy, code);
        }
        const unit = getDistanceRateCustomUnit(policy);
        const taxedRates = Object.entries(unit?.rates ?? {}).filter(([, {attributes}]) => codes.includes(attributes?.taxRateExternalID ?? ''));
        const withoutTax: MergeInput<CustomUnitRate> = {attributes: {taxRateExternalID: null, taxClaimablePercentage: null}};
        return {
            taxRates: {taxes: Object.fromEntries(codes.map((code) => [code, null]))},
            ...(unit && taxedRates.length > 0 && {customUnits: {[unit.customUnitID]: {rates: Object.fromEntries(taxedRates.map(([id]) => [id, withoutTax]))}}}),
        };
    }),
];
