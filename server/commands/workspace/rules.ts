import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {MergeInput} from '@/korund/types';
import {getAutoApprovalSettings, getAutoReimbursementSettings} from '@/libs/model/PolicyUtils/facts/automaticSteps';
import {getTitleField} from '@/libs/model/PolicyUtils/facts/expenseDefaults';
import type {Policy, PolicyReportField} from '@/types';
import {getOwn} from '../../records/workspaces/coding';
import {amount, anyText, flag, html, number, optional, type Parameter, record, text} from '../parameters';
import {Refusal} from '../Refusal';
import {aboutMoney, workspaceSetting} from '../settings';

const {AUTO_REIMBURSEMENT_MAX_LIMIT_CENTS, FIELDS, PROHIBITED_EXPENSES} = CONST.POLICY;

const enabled = {enabled: flag};

/** A limit that is off has a value of its own, which is no amount. */
const limit: Parameter<number> = {
    ...amount,
    read: (sent) => (sent === String(CONST.DISABLED_MAX_EXPENSE_VALUE) ? CONST.DISABLED_MAX_EXPENSE_VALUE : amount.read(sent)),
};

const prohibitedExpenses = record(Object.fromEntries(Object.values(PROHIBITED_EXPENSES).map((kind) => [kind, optional(flag)])));

const changeTitle = (policy: Policy, change: Partial<PolicyReportField>): MergeInput<Policy> => ({
    fieldList: {[FIELDS.FIELD_LIST_TITLE]: {...getTitleField(policy), ...change}},
});

export const ruleCommands = [
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AGE, {maxExpenseAge: number}, ({maxExpenseAge}) => ({maxExpenseAge})),
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT, {maxExpenseAmount: limit}, ({maxExpenseAmount}) => ({maxExpenseAmount})),
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT_NO_RECEIPT, {maxExpenseAmountNoReceipt: limit}, (sent) => sent),
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_PROHIBITED_EXPENSES, {prohibitedExpenses}, (sent): MergeInput<Policy> => sent),
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_REQUIRE_COMPANY_CARDS_ENABLED, enabled, (sent) => ({requireCompanyCardsEnabled: sent.enabled})),
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_ATTENDEE_TRACKING_ENABLED, enabled, (sent) => ({isAttendeeTrackingEnabled: sent.enabled})),
    workspaceSetting(WRITE_COMMANDS.UPDATE_CUSTOM_RULES, {description: html}, ({description}) => ({customRules: description})),

    // What new expenses begin with
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_BILLABLE_MODE, {defaultBillable: flag, disabledFields: record({defaultBillable: flag})}, (sent) => sent),
    workspaceSetting(WRITE_COMMANDS.DISABLE_POLICY_BILLABLE_MODE, {}, () => ({disabledFields: {defaultBillable: true}})),
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_REIMBURSABLE_MODE, {defaultReimbursable: flag, disabledFields: record({reimbursable: flag})}, (sent) => sent),
    workspaceSetting(WRITE_COMMANDS.SET_WORKSPACE_DEFAULT_SPEND_CATEGORY, {groupID: text, category: anyText}, ({groupID, category}, {mccGroup}) => {
        if (groupID in {}) {
            throw Refusal.notFound('merchant group', groupID);
        }
        return {mccGroup: {[groupID]: {...getOwn(mccGroup, groupID), category, groupID}}};
    }),

    // Titles of reports
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_DEFAULT_REPORT_TITLE, {value: anyText}, ({value}, policy) => changeTitle(policy, {defaultValue: value})),
    workspaceSetting(WRITE_COMMANDS.SET_POLICY_PREVENT_MEMBER_CREATED_TITLE, {enforced: flag}, ({enforced}, policy) =>
        changeTitle(policy, {deletable: !enforced}),
    ),

    // What a workspace approves and pays by itself
    ...aboutMoney([
        workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_AUTO_APPROVAL_OPTIONS, enabled, (sent) => getAutoApprovalSettings(sent.enabled)),
        workspaceSetting(WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_LIMIT, {limit: amount}, (sent) => ({autoApproval: sent})),
        workspaceSetting(WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_RATE, {auditRate: number}, ({auditRate}) => {
            if (auditRate < 0 || auditRate > 1) {
                throw new Refusal('The share of reports to be looked at is a number from 0 to 1.');
            }
            return {autoApproval: {auditRate}};
        }),
        workspaceSetting(WRITE_COMMANDS.ENABLE_POLICY_AUTO_REIMBURSEMENT_LIMIT, enabled, (sent) => getAutoReimbursementSettings(sent.enabled)),
        workspaceSetting(WRITE_COMMANDS.SET_POLICY_AUTO_REIMBURSEMENT_LIMIT, {limit: amount}, (sent) => {
            if (sent.limit > AUTO_REIMBURSEMENT_MAX_LIMIT_CENTS) {
                throw new Refusal(`No more than ${AUTO_REIMBURSEMENT_MAX_LIMIT_CENTS} hundredths can be paid without somebody who looks at them.`);
            }
            return {autoReimbursement: sent};
        }),
        workspaceSetting(WRITE_COMMANDS.SET_POLICY_PREVENT_SELF_APPROVAL, {preventSelfApproval: flag}, (sent) => sent),
    ]),
];
