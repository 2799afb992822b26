import {removeTextMark} from '@/common/textMark';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund/types';
import {changeApprover} from '@/libs/model/CategoryUtils/facts/rules';
import {hasAccountingConnections, isImportedEntry} from '@/libs/model/PolicyUtils/facts/connections';
import type {ApprovalRule, Policy, PolicyCategories, PolicyCategory, PolicyTag, PolicyTagLists, RuleCondition} from '@/types';
import {Refusal} from '../../commands/Refusal';
import {createID} from '../builders';
import type {Records} from '../Records';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

/** People name categories and tags as they like, also "constructor". */
export function getOwn<Value>(entries: Readonly<Record<string, Value>> | undefined, name: string): Value | undefined {
    return entries && Object.hasOwn(entries, name) ? entries[name] : undefined;
}

/** The code of a line in a sheet. An empty one says nothing about an entry that never had any. */
export function readSheetCode(cell: string, before: PolicyCategory | PolicyTag | undefined): {'GL Code'?: string} {
    const code = removeTextMark(cell);
    return code || before?.['GL Code'] ? {'GL Code': code} : {};
}

/** Whole files of entries are for workspaces without an accounting system, which brings its own. */
export function requireOwnCoding(policy: Policy): Policy {
    if (hasAccountingConnections(policy)) {
        throw Refusal.notAllowed(`Workspace "${policy.id}" takes its categories and tags from its accounting system.`);
    }
    return policy;
}

/** What comes from an accounting system is renamed and deleted over there. */
export function requireOwnEntries(policy: Policy, entries: Readonly<Record<string, PolicyCategory | PolicyTag>>, names: readonly string[]): void {
    const imported = names.find((name) => isImportedEntry(policy, getOwn(entries, name)));
    if (imported !== undefined) {
        throw Refusal.notAllowed(`Workspace "${policy.id}" takes "${imported}" from its accounting system.`);
    }
}

export const getCategories = ({store}: Records, policyID: string): PolicyCategories => store.get(memberKey(POLICY_CATEGORIES, policyID)) ?? {};
export const getTagListsOf = ({store}: Records, policyID: string): PolicyTagLists => store.get(memberKey(POLICY_TAGS, policyID)) ?? {};

/** Puts other tags in the place of all that were there. */
export function replaceTagLists(records: Records, policyID: string, lists: PolicyTagLists): void {
    const key = memberKey(POLICY_TAGS, policyID);
    records.merge(key, Object.fromEntries(Object.keys(getTagListsOf(records, policyID)).map((name) => [name, null])));
    records.merge(key, lists);
}

type Rules = NonNullable<Policy['rules']>;

const withID = <Rule extends Pick<ApprovalRule, 'id'>>(rule: Rule): Rule => (rule.id && rule.id !== '-1' ? rule : {...rule, id: createID()});

/** Everybody is told the rules as they are stored, with the IDs that the server has given them. */
export function changeRules(records: Records, policyID: string, {approvalRules, expenseRules}: Rules): void {
    const rules: MergeInput<Rules> = {
        ...(approvalRules && {approvalRules: approvalRules.map(withID)}),
        ...(expenseRules && {expenseRules: expenseRules.map(withID)}),
    };
    records.merge(memberKey(POLICY, policyID), {rules});
}

/** Every rule that names a category or tag has its new name. */
export function renameInAllRules(records: Records, policyID: string, field: string, oldName: string, newName: string): void {
    const rename = <Rule extends {applyWhen: RuleCondition[]}>(rules: readonly Rule[] = []) =>
        rules.map((rule) => ({
            ...rule,
            applyWhen: rule.applyWhen.map((one) => (one.field === field && one.value === oldName ? {...one, value: newName} : one)),
        }));
    const {approvalRules, expenseRules} = records.policy(policyID).rules ?? {};
    changeRules(records, policyID, {approvalRules: rename(approvalRules), expenseRules: rename(expenseRules)});
}

/** Categories or tags are gone. Others that get their names later begin without an approver and a tax that nobody has given them. */
export function endRules(records: Records, policyID: string, field: string, names: readonly string[]): void {
    const {approvalRules, expenseRules} = records.policy(policyID).rules ?? {};
    const isEnding = ({applyWhen}: {applyWhen: RuleCondition[]}) => applyWhen.some((one) => one.field === field && names.includes(one.value));
    const keep = <Rule extends {applyWhen: RuleCondition[]}>(rules: readonly Rule[] | undefined) =>
        rules?.some(isEnding) ? rules.filter((rule) => !isEnding(rule)) : undefined;
    const [approvals, taxes] = [keep(approvalRules), keep(expenseRules)];
    if (approvals || taxes) {
        changeRules(records, policyID, {approvalRules: approvals, expenseRules: taxes});
    }
}

/** The member who approves what has a category or tag, or nobody. */
export function setApprover(records: Records, policyID: string, field: string, name: string, approver: string | undefined): void {
    const {employeeList, rules} = records.policyToManage(policyID);
    if (approver && !getOwn(employeeList, approver)) {
        throw Refusal.notFound('member', approver);
    }
    changeRules(records, policyID, {approvalRules: changeApprover(rules?.approvalRules, field, name, approver)});
}
