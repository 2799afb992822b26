import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {convertToBackendAmount} from '@/common/currency';
import {parseFloatAnyLocale} from '@/common/NumberUtils';
import {buildFieldUpdates, type FieldChange} from '@/libs/actions/settings/buildFieldUpdates';
import {inReportField, inSpendGroup, inWorkspace, inWorkspacePart} from '@/libs/actions/settings/workspacePlaces';
import {Log} from '@/libs/base/Log';
import {getTitleField, REIMBURSABLE_SETTINGS, type ReimbursableChoice} from '@/libs/model/PolicyUtils';
import {getParsedComment} from '@/libs/model/ReportUtils';
import {read, write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, type UpdateLists} from '@/libs/records/updateLists';
import type {Policy, PolicyReportField, ValueOf} from '@/types';

const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {FIELD_LIST_TITLE} = CONST.POLICY.FIELDS;

export type ProhibitedExpense = ValueOf<typeof CONST.POLICY.PROHIBITED_EXPENSES>;

export function openPolicyRulesPage(policyID: string | undefined): void {
    if (!policyID) {
        Log.warn('Invalid params for openPolicyRulesPage', {policyID});
        return;
    }
    read(READ_COMMANDS.OPEN_POLICY_RULES_PAGE, {policyID});
}

/** Hundredths of an amount as typed. An empty text turns the rule off. */
const toLimit = (amount: string) => (amount ? convertToBackendAmount(parseFloatAnyLocale(amount)) : CONST.DISABLED_MAX_EXPENSE_VALUE);

/** @param amount as typed. An empty text turns the rule off. */
export function setPolicyMaxExpenseAmount(policyID: string, amount: string): void {
    const maxExpenseAmount = toLimit(amount);
    const lists = buildFieldUpdates(inWorkspace(policyID), {maxExpenseAmount});
    write(WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT, {policyID, maxExpenseAmount}, lists);
}

/** @param amount as typed, above which a receipt is needed. An empty text turns the rule off. */
export function setPolicyMaxExpenseAmountNoReceipt(policyID: string, amount: string): void {
    const maxExpenseAmountNoReceipt = toLimit(amount);
    const lists = buildFieldUpdates(inWorkspace(policyID), {maxExpenseAmountNoReceipt});
    write(WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AMOUNT_NO_RECEIPT, {policyID, maxExpenseAmountNoReceipt}, lists);
}

/** @param maxAge days as typed. An empty text turns the rule off. */
export function setPolicyMaxExpenseAge(policyID: string, maxAge: string): void {
    const maxExpenseAge = maxAge ? Number.parseInt(maxAge, 10) : CONST.DISABLED_MAX_EXPENSE_VALUE;
    const lists = buildFieldUpdates(inWorkspace(policyID), {maxExpenseAge});
    write(WRITE_COMMANDS.SET_POLICY_EXPENSE_MAX_AGE, {policyID, maxExpenseAge}, lists);
}

/** Allows a kind of expense that is forbidden, and forbids one that isn't. */
export function setPolicyProhibitedExpense(policyID: string, kind: ProhibitedExpense): void {
    const {pendingFields: _pending, errorFields: _errors, ...stored} = getPolicy(policyID)?.prohibitedExpenses ?? {};
    const isProhibited = !stored[kind];
    const lists = buildFieldUpdates(inWorkspacePart(policyID, 'prohibitedExpenses'), {[kind]: isProhibited});
    const prohibitedExpenses = JSON.stringify({...stored, [kind]: isProhibited});
    write(WRITE_COMMANDS.SET_POLICY_PROHIBITED_EXPENSES, {policyID, prohibitedExpenses}, lists);
}

export function setPolicyRequireCompanyCardsEnabled({id: policyID}: Policy, enabled: boolean): void {
    const lists = buildFieldUpdates(inWorkspace(policyID), {requireCompanyCardsEnabled: enabled});
    write(WRITE_COMMANDS.SET_POLICY_REQUIRE_COMPANY_CARDS_ENABLED, {policyID, enabled}, lists);
}

export function setPolicyAttendeeTrackingEnabled(policyID: string, enabled: boolean): void {
    const lists = buildFieldUpdates(inWorkspace(policyID), {isAttendeeTrackingEnabled: enabled});
    write(WRITE_COMMANDS.SET_POLICY_ATTENDEE_TRACKING_ENABLED, {policyID, enabled}, lists);
}

/** @param text as typed, in markdown */
export function updateCustomRules(policyID: string, text: string): void {
    const customRules = getParsedComment(text, {policyID});
    if (customRules !== getPolicy(policyID)?.customRules) {
        write(WRITE_COMMANDS.UPDATE_CUSTOM_RULES, {policyID, description: customRules}, buildFieldUpdates(inWorkspace(policyID), {customRules}));
    }
}

// What new expenses begin with

/** Billable and reimbursable expenses share a field. It shows as pending too, but the error stands at the setting itself. */
function markDisabledFields(policyID: string, lists: UpdateLists): UpdateLists {
    const mark = (value: typeof UPDATE | null) => inWorkspace(policyID)({}, {pendingFields: {disabledFields: value}});
    return joinUpdateLists(lists, {optimisticData: mark(UPDATE), successData: mark(null), failureData: mark(null)});
}

/** Lets members say whether an expense is billable. */
export function setPolicyBillableMode(policyID: string, defaultBillable: boolean): void {
    const disabledFields = {defaultBillable: false};
    const lists = buildFieldUpdates(inWorkspace(policyID), {defaultBillable, disabledFields}, {marks: ['defaultBillable']});
    const parameters = {policyID, defaultBillable, disabledFields: JSON.stringify(disabledFields)};
    write(WRITE_COMMANDS.SET_POLICY_BILLABLE_MODE, parameters, markDisabledFields(policyID, lists));
}

export function disableWorkspaceBillableExpenses(policyID: string): void {
    const lists = buildFieldUpdates(inWorkspace(policyID), {disabledFields: {defaultBillable: true}});
    write(WRITE_COMMANDS.DISABLE_POLICY_BILLABLE_MODE, {policyID}, lists);
}

export function setPolicyReimbursableMode(policyID: string, choice: ReimbursableChoice): void {
    const {defaultReimbursable, reimbursable} = REIMBURSABLE_SETTINGS[choice];
    const disabledFields = {reimbursable};
    const lists = buildFieldUpdates(inWorkspace(policyID), {defaultReimbursable, disabledFields}, {marks: ['defaultReimbursable']});
    const parameters = {policyID, defaultReimbursable, disabledFields: JSON.stringify(disabledFields)};
    write(WRITE_COMMANDS.SET_POLICY_REIMBURSABLE_MODE, parameters, markDisabledFields(policyID, lists));
}

/** The category of card charges from one group of merchants. */
export function setWorkspaceDefaultSpendCategory(policyID: string, groupID: string, category: string): void {
    const policy = getPolicy(policyID);
    if (!policy) {
        return;
    }
    const lists = policy.mccGroup ? buildFieldUpdates(inSpendGroup(policyID, groupID), {category, groupID}, {marks: ['category']}) : undefined;
    write(WRITE_COMMANDS.SET_WORKSPACE_DEFAULT_SPEND_CATEGORY, {policyID, groupID, category}, lists);
}

// Titles of reports

function buildTitleUpdates(policyID: string, change: FieldChange<PolicyReportField>): UpdateLists {
    const policy = getPolicy(policyID);
    const missing = policy?.fieldList?.[FIELD_LIST_TITLE] ? {} : getTitleField(policy);
    return buildFieldUpdates(inReportField(policyID, FIELD_LIST_TITLE), {...missing, ...change}, {marks: Object.keys(change)});
}

/** @param formula such as "{report:type} {report:startdate}" */
export function setPolicyDefaultReportTitle(policyID: string, formula: string): void {
    if (formula !== getTitleField(getPolicy(policyID)).defaultValue) {
        write(WRITE_COMMANDS.SET_POLICY_DEFAULT_REPORT_TITLE, {policyID, value: formula}, buildTitleUpdates(policyID, {defaultValue: formula}));
    }
}

/** @param enforced whether members have to leave the title as it is */
export function setPolicyPreventMemberCreatedTitle(policyID: string, enforced: boolean): void {
    if (!enforced !== getTitleField(getPolicy(policyID)).deletable) {
        write(WRITE_COMMANDS.SET_POLICY_PREVENT_MEMBER_CREATED_TITLE, {policyID, enforced}, buildTitleUpdates(policyID, {deletable: !enforced}));
    }
}
