import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {RulesMaxExpenseAgePage} from '.';

testPages(
    {
        records: () => ({workspaces: [aWorkspace({areRulesEnabled: true, maxExpenseAge: 90})]}),
        read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID)),
    },
    [
        [
            'another age',
            RulesMaxExpenseAgePage,
            ['textbox Days = 30', 'button Save'],
            [['SetPolicyExpenseMaxAge', {maxExpenseAge: 30}]],
            /^back/,
            {maxExpenseAge: 30},
        ],
        ['the same age is sent too', RulesMaxExpenseAgePage, ['button Save'], [['SetPolicyExpenseMaxAge', {maxExpenseAge: 90}]], /^back/],
        [
            'no age turns the rule off',
            RulesMaxExpenseAgePage,
            ['textbox Days = ', 'button Save'],
            [['SetPolicyExpenseMaxAge', {maxExpenseAge: CONST.DISABLED_MAX_EXPENSE_VALUE}]],
            /^back/,
        ],
        ['what is no number stays in the field', RulesMaxExpenseAgePage, ['textbox Days = soon', 'button Save'], [], '', {maxExpenseAge: 90}],
    ],
);
