import {CONST} from '@/CONST';
import {arePaymentsEnabled, getApprovalWorkflow, getCorrectedAutoReportingFrequency} from '@/libs/model/PolicyUtils/facts/workflow';
import type {OriginalMessagePolicyChangeLog, Policy} from '@/types';
import {type Change, compareLists, type Entry} from './entry';

const {POLICY_CHANGE_LOG: LOG} = CONST.REPORT.ACTIONS.TYPE;
const {APPROVAL_MODE, COLLECTION_KEYS, EXPENSE_REPORT_RULES, TYPE} = CONST.POLICY;
const NO_LIMIT = CONST.DISABLED_MAX_EXPENSE_VALUE;

/** What can be switched on, by the names that the app knows. */
const FEATURES: Readonly<Record<string, (policy: Policy) => boolean | undefined>> = {
    accounting: (policy) => policy.areConnectionsEnabled,
    categories: (policy) => policy.areCategoriesEnabled,
    'company cards': (policy) => policy.areCompanyCardsEnabled,
    'distance rates': (policy) => policy.areDistanceRatesEnabled,
    invoicing: (policy) => policy.areInvoicesEnabled,
    'Ledgerra Cards': (policy) => policy.areLedgerraCardsEnabled,
    'per diem': (policy) => policy.arePerDiemRatesEnabled,
    'receipt partners': (policy) => policy.receiptPartners?.enabled,
    'report fields': (policy) => policy.areReportFieldsEnabled,
    rules: (policy) => policy.areRulesEnabled,
    tags: (policy) => policy.areTagsEnabled,
    'tax tracking': (policy) => policy.tax?.trackingEnabled,
    travel: (policy) => policy.isTravelEnabled,
    workflows: (policy) => policy.areWorkflowsEnabled,
};

type Setting<Value> = {
    actionName: Entry['actionName'];
    read: (policy: Policy) => Value;
    tell: (oldValue: Value, newValue: Value, policy: Policy) => OriginalMessagePolicyChangeLog;
    /** Switching this feature changes the setting along. */
    feature?: (policy: Policy) => boolean | undefined;
};

/** Puts the type of the value out of sight, so that all fit into one list. */
const setting =
    <Value>({actionName, read, tell, feature}: Setting<Value>) =>
    ({before, after}: Change<Policy>): Entry[] => {
        const [oldValue, newValue] = [read(before), read(after)];
        const isPartOfSwitch = !!feature && !!feature(before) !== !!feature(after);
        return oldValue === newValue || isPartOfSwitch ? [] : [{actionName, details: tell(oldValue, newValue, after)}];
    };

const field = <Value extends string | number>(updatedField: string, read: Setting<Value>['read'], feature?: Setting<Value>['feature']) =>
    setting<Value>({actionName: LOG.UPDATE_FIELD, read, tell: (oldValue, newValue) => ({updatedField, oldValue, newValue}), feature});

const {areRulesEnabled, areWorkflowsEnabled} = {
    areRulesEnabled: (policy: Policy) => policy.areRulesEnabled,
    areWorkflowsEnabled: (policy: Policy) => policy.areWorkflowsEnabled,
};

/** With a second approver the mode becomes another one by itself. The approver is the news. */
function readApprovalMode(policy: Policy) {
    const mode = getApprovalWorkflow(policy);
    return mode === APPROVAL_MODE.ADVANCED ? APPROVAL_MODE.BASIC : mode;
}

const SETTINGS = [
    setting({actionName: LOG.UPDATE_NAME, read: ({name}) => name, tell: (oldName, newName) => ({oldName, newName})}),
    setting({
        actionName: LOG.UPDATE_DESCRIPTION,
        read: ({description = ''}) => description,
        tell: (oldDescription, newDescription) => ({oldDescription, newDescription}),
    }),
    setting({actionName: LOG.UPDATE_CURRENCY, read: ({outputCurrency}) => outputCurrency, tell: (oldCurrency, newCurrency) => ({oldCurrency, newCurrency})}),
    setting({
        actionName: LOG.UPDATE_DEFAULT_BILLABLE,
        read: ({defaultBillable}) => (defaultBillable ? 'billable' : 'non-billable'),
        tell: (oldDefaultBillable, newDefaultBillable) => ({oldDefaultBillable, newDefaultBillable}),
    }),
    setting({
        actionName: LOG.UPDATE_DEFAULT_REIMBURSABLE,
        read: ({defaultReimbursable}) => (defaultReimbursable === false ? 'non-reimbursable' : 'reimbursable'),
        tell: (oldDefaultReimbursable, newDefaultReimbursable) => ({oldDefaultReimbursable, newDefaultReimbursable}),
        feature: areRulesEnabled,
    }),
    setting({
        actionName: LOG.UPDATE_MAX_EXPENSE_AMOUNT,
        read: ({maxExpenseAmount = NO_LIMIT}) => maxExpenseAmount,
        tell: (oldMaxExpenseAmount, newMaxExpenseAmount, {outputCurrency: currency}) => ({oldMaxExpenseAmount, newMaxExpenseAmount, currency}),
        feature: areRulesEnabled,
    }),
    setting({
        actionName: LOG.UPDATE_MAX_EXPENSE_AMOUNT_NO_RECEIPT,
        read: ({maxExpenseAmountNoReceipt = NO_LIMIT}) => maxExpenseAmountNoReceipt,
        tell: (oldMaxExpenseAmountNoReceipt, newMaxExpenseAmountNoReceipt, {outputCurrency: currency}) => ({
            oldMaxExpenseAmountNoReceipt,
            newMaxExpenseAmountNoReceipt,
            currency,
        }),
        feature: areRulesEnabled,
    }),
    field(EXPENSE_REPORT_RULES.MAX_EXPENSE_AGE, ({maxExpenseAge = NO_LIMIT}) => String(maxExpenseAge), areRulesEnabled),
    field(EXPENSE_REPORT_RULES.PREVENT_SELF_APPROVAL, ({preventSelfApproval}) => String(!!preventSelfApproval), areRulesEnabled),
    field(COLLECTION_KEYS.APPROVAL_MODE, readApprovalMode, areWorkflowsEnabled),
    setting({
        actionName: LOG.UPDATE_AUTO_REPORTING_FREQUENCY,
        read: getCorrectedAutoReportingFrequency,
        tell: (oldFrequency, newFrequency) => ({oldFrequency, newFrequency}),
        feature: areWorkflowsEnabled,
    }),
    // A workspace that has never chosen a day submits on the first one.
    field(COLLECTION_KEYS.AUTOREPORTING_OFFSET, ({autoReportingOffset = 1}) => autoReportingOffset),
    setting({
        actionName: LOG.UPDATE_MANUAL_APPROVAL_THRESHOLD,
        read: ({autoApproval}) => autoApproval?.limit ?? 0,
        tell: (oldLimit, newLimit, {outputCurrency: currency}) => ({oldLimit, newLimit, currency}),
    }),
    setting({
        actionName: LOG.UPDATE_AUDIT_RATE,
        read: ({autoApproval}) => autoApproval?.auditRate ?? 0,
        tell: (oldAuditRate, newAuditRate) => ({oldAuditRate, newAuditRate}),
    }),
    setting({actionName: LOG.UPDATE_REIMBURSEMENT_ENABLED, read: arePaymentsEnabled, tell: (_, enabled) => ({enabled}), feature: areWorkflowsEnabled}),
];

function describeConnections({before, after}: Change<Policy>): Entry[] {
    const {added, removed} = compareLists<unknown>({before: before.connections, after: after.connections});
    return [
        ...removed.map(([connectionName]) => ({actionName: LOG.DELETE_INTEGRATION, details: {connectionName}})),
        ...added.map(([connectionName]) => ({actionName: LOG.ADD_INTEGRATION, details: {connectionName}})),
    ];
}

export function describeSettings(change: Change<Policy>): Entry[] {
    const {before, after} = change;
    // A plan brings its settings along.
    if (before.type !== after.type) {
        return [{actionName: after.type === TYPE.CORPORATE ? LOG.CORPORATE_UPGRADE : LOG.TEAM_DOWNGRADE, details: {}}];
    }
    const switched = Object.entries(FEATURES).filter(([, isOn]) => !!isOn(before) !== !!isOn(after));
    return [
        ...describeConnections(change),
        ...switched.map(([featureName, isOn]) => ({actionName: LOG.UPDATE_FEATURE_ENABLED, details: {featureName, enabled: !!isOn(after)}})),
        ...SETTINGS.flatMap((describe) => describe(change)),
    ];
}
