import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {testWriters} from '../../../../tests/network/refusals/testWriters';
import {updateQuickbooksOnlineAutoSync, updateQuickbooksOnlineReimbursableExpensesAccount} from './quickbooksOnline';

const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, ID);
const config = {autoSync: {enabled: true}, reimbursableExpensesAccount: {id: '1', name: 'Checking', glCode: '1000'}};
const errorAt = (field: string) => `policy_#.connections.quickbooksOnline.config.errorFields.${field}`;
const {UPDATE_QUICKBOOKS_ONLINE_AUTO_SYNC, UPDATE_QUICKBOOKS_ONLINE_REIMBURSABLE_EXPENSES_ACCOUNT} = WRITE_COMMANDS;

testWriters(
    () => Korund.set(key, aWorkspace({connections: {quickbooksOnline: {config}}})),
    [
        [UPDATE_QUICKBOOKS_ONLINE_AUTO_SYNC, () => updateQuickbooksOnlineAutoSync(ID, false), errorAt('autoSync')],
        [
            UPDATE_QUICKBOOKS_ONLINE_REIMBURSABLE_EXPENSES_ACCOUNT,
            () => updateQuickbooksOnlineReimbursableExpensesAccount(ID, {id: '2', name: 'Savings'}),
            errorAt('reimbursableExpensesAccount'),
        ],
    ],
);

test('nothing of the account before stays with the new one', () => {
    updateQuickbooksOnlineReimbursableExpensesAccount(ID, {id: '2', name: 'Savings'});
    expect(Korund.get(key)?.connections?.quickbooksOnline?.config.reimbursableExpensesAccount).toEqual({id: '2', name: 'Savings'});
});
