import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

const rulePages = () => import('@/pages/workspace/rules');

/** How a workspace handles its expenses: rules, workflows, report fields, rates and invoices. */
export const RULE_PAGES: PageTable = {
    [SCREENS.WORKSPACE.RULES_MAX_EXPENSE_AGE]: later(rulePages, 'RulesMaxExpenseAgePage'),
};
