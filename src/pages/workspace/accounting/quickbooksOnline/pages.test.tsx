import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {QBOConfig} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../../../../tests/builders';
import {testPages} from '../../../../../tests/pages/testPages';
import {QuickbooksAutoSyncPage, QuickbooksOutOfPocketExpenseAccountSelectPage} from '.';

const [CHECKING, SAVINGS] = [
    {id: '1', name: 'Checking', glCode: '1000'},
    {id: '2', name: 'Savings'},
];

const withConfig = (config: QBOConfig) => () => ({
    workspaces: [aWorkspace({areConnectionsEnabled: true, connections: {quickbooksOnline: {config, data: {bankAccounts: [CHECKING, SAVINGS]}}}})],
});
const read = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.connections?.quickbooksOnline?.config;

describe('settings', () => {
    testPages(
        {read, records: withConfig({reimbursableExpensesExportDestination: 'check', reimbursableExpensesAccount: CHECKING, autoSync: {enabled: false}})},
        [
            [
                'another account',
                QuickbooksOutOfPocketExpenseAccountSelectPage,
                ['option Savings'],
                [['UpdateQuickbooksOnlineReimbursableExpensesAccount', {settingValue: JSON.stringify(SAVINGS)}]],
                /out-of-pocket-expense$/,
                {reimbursableExpensesAccount: SAVINGS, pendingFields: {reimbursableExpensesAccount: 'update'}},
            ],
            ['the same account', QuickbooksOutOfPocketExpenseAccountSelectPage, ['option Checking'], [], /out-of-pocket-expense$/],
            [
                'auto-sync on, and its method',
                QuickbooksAutoSyncPage,
                ['switch Auto-sync', 'button When to Export Accrual'],
                [['UpdateQuickbooksOnlineAutoSync', {settingValue: 'true'}]],
                /accounting-method$/,
                {autoSync: {enabled: true}},
            ],
        ],
    );
});

describe('without accounts for the chosen kind of export', () => {
    testPages({read, records: withConfig({reimbursableExpensesExportDestination: 'journalEntry'})}, [
        ['there is nothing to choose', QuickbooksOutOfPocketExpenseAccountSelectPage, ['heading No accounts found'], [], ''],
    ]);
});
