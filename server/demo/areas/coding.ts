import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {PolicyTagLists} from '@/types';
import {joinAccount} from '../../accounts/joinAccount';
import {findExpenseChat} from '../../records/reportPlaces';
import {createWorkspace} from '../../records/workspace';
import {addDemoReport, type DemoExpense} from '../expenses';
import {DAY_MINUTES, type DemoArea} from '../stage';

const {POLICY, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

export const BAKERY_ID = 'BA4E21C0D5F60718';
export const BUILDERS_ID = 'B0117DE25AF60718';
export const ACCOUNTANT = 'nora@example.com';

function buildLists(tagsByList: Record<string, readonly string[]>): PolicyTagLists {
    const lists = Object.entries(tagsByList).map(([name, tags], orderWeight) => [
        name,
        {name, orderWeight, required: orderWeight === 0, tags: Object.fromEntries(tags.map((tag) => [tag, {name: tag, enabled: true}]))},
    ]);
    return Object.fromEntries(lists);
}

/** An accountant with two workspaces of her own: one with a single list of tags, one with several that don't depend on each other. */
export const addCoding: DemoArea = ({services, records, ago, day}) => {
    const {accounts, database, files, store} = services;
    const owner = accounts.ensure(ACCOUNTANT);
    const {accountID} = owner;
    database.run('UPDATE accounts SET isValidated = 1 WHERE accountID = ?', accountID);
    store.setDetails(accountID, {accountID, login: ACCOUNTANT, displayName: 'Nora Brandt', firstName: 'Nora', lastName: 'Brandt', avatar: '', validated: true});
    const created = ago(50 * DAY_MINUTES);
    const own = records.as(accountID);
    joinAccount({accounts, now: created, recordsOf: () => own}, accounts.get(accountID));
    own.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: true});

    const begin = (policyID: string, name: string, lists: PolicyTagLists, expenses: DemoExpense[]) => {
        createWorkspace(own, {policyID, name, currency: CONST.CURRENCY.USD, owner}, created);
        own.merge(memberKey(POLICY, policyID), {
            type: CONST.POLICY.TYPE.CORPORATE,
            areTagsEnabled: true,
            areRulesEnabled: true,
            requiresTag: true,
            hasMultipleTagLists: Object.keys(lists).length > 1,
        });
        own.merge(memberKey(POLICY_TAGS, policyID), lists);
        const chat = findExpenseChat(store, policyID, accountID);
        if (chat) {
            addDemoReport(own, {files, chat, ownerAccountID: accountID, managerID: accountID, created: ago(5 * DAY_MINUTES), expenses});
        }
    };
    begin(BAKERY_ID, 'Morning Bakery', buildLists({Tag: ['Shop', 'Market stall', 'Weddings']}), [
        {merchant: 'Mill & Sons', amount: 8400, category: 'Materials', day: day(6), tag: 'Shop'},
        {merchant: 'Market office', amount: 4500, category: 'Fees', day: day(7), tag: 'Market stall'},
    ]);
    begin(
        BUILDERS_ID,
        'Kestrel Builders',
        buildLists({Site: ['Harbour', 'School'], Trade: ['Carpentry', 'Masonry', 'Roofing'], Phase: ['Shell', 'Interior']}),
        [{merchant: 'Timber yard', amount: 32_000, category: 'Materials', day: day(8), tag: 'Harbour:Carpentry:Shell'}],
    );
};
