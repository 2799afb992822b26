/*
 * Changes the settings of a single category, and the default category of a custom unit. What the
 * category itself holds goes through `buildFieldUpdates`. Approver and tax lie in the workspace's
 * rules instead: the new rules are worked out from the stored ones, and `buildRulesUpdates` merges
 * them into the workspace but tells of a refusal at the category. Either way the lists go to
 * `write` with the command.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {parseFloatAnyLocale} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {buildFieldUpdates, type RowPlace, tellOfRefusal} from '@/libs/actions/settings/buildFieldUpdates';
import {inCategory, inCustomUnit} from '@/libs/actions/settings/workspacePlaces';
import {changeApprover, changeCategoryTax, getCategoryApproverRule} from '@/libs/model/CategoryUtils';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import {convertToBackendAmount} from '@/libs/text/CurrencyUtils';
import type {Policy} from '@/types';

export function setPolicyCategoryGLCode(policyID: string, categoryName: string, glCode: string): void {
    const error: PlainTranslationKey = 'workspace.categories.updateGLCodeFailureMessage';
    // The field in the store is called `GL Code`, with a space, while the server's parameter is
    // `glCode`.
    const lists = buildFieldUpdates(inCategory(policyID, categoryName), {'GL Code': glCode}, {error});
    write(WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_GL_CODE, {policyID, categoryName, glCode}, lists);
}

export function setPolicyCategoryPayrollCode(policyID: string, categoryName: string, payrollCode: string): void {
    const error: PlainTranslationKey = 'workspace.categories.updatePayrollCodeFailureMessage';
    // Here too the store's name for the field differs from the parameter's.
    const lists = buildFieldUpdates(inCategory(policyID, categoryName), {'Payroll Code': payrollCode}, {error});
    write(WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_PAYROLL_CODE, {policyID, categoryName, payrollCode}, lists);
}

/** A description that is not asked for needs no hint. */
export function setPolicyCategoryDescriptionRequired(policyID: string, categoryName: string, areCommentsRequired: boolean): void {
    // Spreading `false` adds nothing, so the hint is touched only when the description is no
    // longer required. The server is sent the switch alone.
    const change = {areCommentsRequired, ...(!areCommentsRequired && {commentHint: ''})};
    // The hint changes only as a consequence, so the mark goes to the switch that was used.
    const lists = buildFieldUpdates(inCategory(policyID, categoryName), change, {marks: ['areCommentsRequired']});
    write(WRITE_COMMANDS.SET_POLICY_CATEGORY_DESCRIPTION_REQUIRED, {policyID, categoryName, areCommentsRequired}, lists);
}

export function setWorkspaceCategoryDescriptionHint(policyID: string, categoryName: string, commentHint: string): void {
    const lists = buildFieldUpdates(inCategory(policyID, categoryName), {commentHint});
    write(WRITE_COMMANDS.SET_WORKSPACE_CATEGORY_DESCRIPTION_HINT, {policyID, categoryName, commentHint}, lists);
}

/** @param amount as typed. An empty text leaves the category without a limit of its own. */
export function setPolicyCategoryMaxAmount(policyID: string, categoryName: string, amount: string, expenseLimitType: string): void {
    // `null` stands for no limit, where 0 would be a limit of nothing. Only a wholly empty text
    // counts as none; anything else, such as `12,50`, goes through the parser, which takes either
    // decimal sign.
    const maxExpenseAmount = amount === '' ? null : convertToBackendAmount(parseFloatAnyLocale(amount));
    const lists = buildFieldUpdates(inCategory(policyID, categoryName), {maxExpenseAmount, expenseLimitType});
    write(WRITE_COMMANDS.SET_POLICY_CATEGORY_MAX_AMOUNT, {policyID, categoryName, maxExpenseAmount, expenseLimitType}, lists);
}

/** @param maxAmountNoReceipt in hundredths: 0 asks for receipts always, `DISABLED_MAX_EXPENSE_VALUE` never */
export function setPolicyCategoryReceiptsRequired(policyID: string, categoryName: string, maxAmountNoReceipt: number): void {
    const lists = buildFieldUpdates(inCategory(policyID, categoryName), {maxAmountNoReceipt});
    // The same number has two names: `maxAmountNoReceipt` in the store,
    // `maxExpenseAmountNoReceipt` for the server.
    write(WRITE_COMMANDS.SET_POLICY_CATEGORY_RECEIPTS_REQUIRED, {policyID, categoryName, maxExpenseAmountNoReceipt: maxAmountNoReceipt}, lists);
}

/** The workspace's own threshold holds again. */
export function removePolicyCategoryReceiptsRequired(policyID: string, categoryName: string): void {
    // It has to be `null`, because 0 would ask for a receipt every time.
    const lists = buildFieldUpdates(inCategory(policyID, categoryName), {maxAmountNoReceipt: null});
    write(WRITE_COMMANDS.REMOVE_POLICY_CATEGORY_RECEIPTS_REQUIRED, {policyID, categoryName}, lists);
}

/** The server's answer brings the rules as it has stored them. @param place of the category or tag whose rule it is, and which shows a refusal */
export function buildRulesUpdates<Fields>(policyID: string, rules: NonNullable<Policy['rules']>, place: RowPlace<Fields>): UpdateLists {
    // Two concerns are joined: the first list changes the rules and takes them back on refusal,
    // the second puts the error on the row where the choice was made. A caller passes only the
    // kind of rules it changes, so with `{expenseRules}` the approval rules stay out of the
    // update.
    return joinUpdateLists(
        takenBack([mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {rules})]),
        tellOfRefusal((errors) => place({}, {errors})),
    );
}

/** Choosing the present approver again leaves the category without one. */
export function setPolicyCategoryApprover(policyID: string, categoryName: string, approver: string): void {
    const rules = getPolicy(policyID)?.rules?.approvalRules;
    // If Ben approves the category now, choosing Ben gives `''`, and choosing Ada gives Ada.
    const chosen = getCategoryApproverRule(rules, categoryName)?.approver === approver ? '' : approver;
    const approvalRules = changeApprover(rules, CONST.POLICY.FIELDS.CATEGORY, categoryName, chosen);
    // The server is sent `chosen` and not `approver`; otherwise it would keep an approver whom the
    // store has just dropped.
    write(
        WRITE_COMMANDS.SET_POLICY_CATEGORY_APPROVER,
        {policyID, categoryName, approver: chosen},
        buildRulesUpdates(policyID, {approvalRules}, inCategory(policyID, categoryName)),
    );
}

export function setPolicyCategoryTax(policyID: string, categoryName: string, taxID: string): void {
    // Starts from all expense rules of the workspace, since the result takes the place of the list
    // and must still hold those of other categories.
    const expenseRules = changeCategoryTax(getPolicy(policyID)?.rules?.expenseRules, categoryName, taxID);
    write(
        WRITE_COMMANDS.SET_POLICY_CATEGORY_TAX,
        {policyID, categoryName, taxID},
        buildRulesUpdates(policyID, {expenseRules}, inCategory(policyID, categoryName)),
    );
}

/** The category that expenses counted in this unit get by themselves. */
export function setPolicyCustomUnitDefaultCategory(policyID: string, customUnitID: string, category: string): void {
    // The change belongs to the unit, so a refusal shows there and not at the category.
    const lists = buildFieldUpdates(inCustomUnit(policyID, customUnitID), {defaultCategory: category});
    write(WRITE_COMMANDS.SET_CUSTOM_UNIT_DEFAULT_CATEGORY, {policyID, customUnitID, category}, lists);
}
