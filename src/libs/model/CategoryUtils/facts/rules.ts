import {CONST} from '@/CONST';
import type {ApprovalRule, ExpenseRule, Maybe, RuleCondition} from '@/types';

/** The first rule that applies to expenses with this category or tag. */
export function findMatchingRule<Rule extends {applyWhen: RuleCondition[]}>(rules: Maybe<readonly Rule[]>, field: string, value: string): Rule | undefined {
    const matches = (one: RuleCondition) => one.condition === CONST.POLICY.RULE_CONDITIONS.MATCHES && one.field === field && one.value === value;
    return rules?.find(({applyWhen}) => applyWhen?.some(matches));
}

export function getCategoryApproverRule(rules: Maybe<readonly ApprovalRule[]>, category: string): ApprovalRule | undefined {
    return findMatchingRule(rules, CONST.POLICY.FIELDS.CATEGORY, category);
}

export function getCategoryExpenseRule(rules: Maybe<readonly ExpenseRule[]>, category: string): ExpenseRule | undefined {
    return findMatchingRule(rules, CONST.POLICY.FIELDS.CATEGORY, category);
}

/** Goes by the name alone, as setting a category's tax does. */
export function getCategoryDefaultTaxRate(rules: Maybe<readonly ExpenseRule[]>, category: string, defaultTaxCode?: string): string | undefined {
    const rule = rules?.find(({applyWhen}) => applyWhen?.some(({value}) => value === category));
    return rule?.tax?.field_id_TAX?.externalID || defaultTaxCode;
}
