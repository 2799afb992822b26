/*
 * Finds and rewrites a workspace's approval and expense rules by the field and value that they
 * apply to. Every lookup ends in findMatchingRule. The functions that change rules take their
 * target from it and then compare by object identity, so a later rule with the same condition
 * stays as it was. They return new arrays and leave the given rules unmodified, and a missing list
 * reads as empty.
 */
import {CONST} from '@/CONST';
import type {ApprovalRule, ExpenseRule, Maybe, RuleCondition} from '@/types';

/** The first rule that applies to expenses with this category or tag. */
export function findMatchingRule<Rule extends {applyWhen: RuleCondition[]}>(rules: Maybe<readonly Rule[]>, field: string, value: string): Rule | undefined {
    const matches = (one: RuleCondition) => one.condition === CONST.POLICY.RULE_CONDITIONS.MATCHES && one.field === field && one.value === value;
    // One matching condition is enough, even when the rule has others.
    return rules?.find(({applyWhen}) => applyWhen?.some(matches));
}

export function getCategoryApproverRule(rules: Maybe<readonly ApprovalRule[]>, category: string): ApprovalRule | undefined {
    return findMatchingRule(rules, CONST.POLICY.FIELDS.CATEGORY, category);
}

export function getCategoryExpenseRule(rules: Maybe<readonly ExpenseRule[]>, category: string): ExpenseRule | undefined {
    return findMatchingRule(rules, CONST.POLICY.FIELDS.CATEGORY, category);
}

export function getCategoryDefaultTaxRate(rules: Maybe<readonly ExpenseRule[]>, category: string, defaultTaxCode?: string): string | undefined {
    // An empty externalID falls back to the default too, which ?? would let through.
    return getCategoryExpenseRule(rules, category)?.tax?.field_id_TAX?.externalID || defaultTaxCode;
}

const buildCondition = (field: string, value: string): RuleCondition => ({condition: CONST.POLICY.RULE_CONDITIONS.MATCHES, field, value});

/** The rules once a category or tag has a new name. Its first rule goes along. */
export function renameInRules<Rule extends {applyWhen: RuleCondition[]}>(
    rules: Maybe<readonly Rule[]>,
    field: string,
    oldName: string,
    newName: string,
): Rule[] {
    const found = findMatchingRule(rules, field, oldName);
    const rename = (one: RuleCondition) => (one.field === field && one.value === oldName ? {...one, value: newName} : one);
    // Without a match, found is undefined and equals no rule, so the result is a plain copy.
    return (rules ?? []).map((rule) => (rule === found ? {...rule, applyWhen: rule.applyWhen.map(rename)} : rule));
}

/** The rules once a category or tag has another approver, or none. */
export function changeApprover(rules: Maybe<readonly ApprovalRule[]>, field: string, name: string, approver: string | undefined): ApprovalRule[] {
    const found = findMatchingRule(rules, field, name);
    const others = (rules ?? []).filter((rule) => rule !== found);
    // The order of the spreads matters: an existing rule overrides the fresh applyWhen with its
    // own conditions, and the new approver then overrides the old one. The rule moves to the end
    // of the list. An empty approver removes it.
    return approver ? [...others, {applyWhen: [buildCondition(field, name)], ...found, approver}] : others;
}

export function changeCategoryTax(rules: Maybe<readonly ExpenseRule[]>, category: string, externalID: string): ExpenseRule[] {
    const found = getCategoryExpenseRule(rules, category);
    const tax = {field_id_TAX: {externalID}};
    // A changed rule keeps its place and a new one goes last. The tax object is replaced as a
    // whole, not merged.
    return found
        ? (rules ?? []).map((rule) => (rule === found ? {...rule, tax} : rule))
        : [...(rules ?? []), {applyWhen: [buildCondition(CONST.POLICY.FIELDS.CATEGORY, category)], tax}];
}
