/*
 * Creates the accountant, her bakery and builders workspaces with their tags, and the baker who
 * works for her. Other areas look these up by the exported IDs and logins, so this one has to run
 * before them. The accountant joins first and owns both workspaces, then the baker joins and is
 * added to the bakery. Each workspace gets a report of hers, and the bakery also gets one of his.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {PolicyTagLists} from '@/types';
import {joinAccount} from '../../accounts/joinAccount';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {addMembers, createWorkspace, type Person} from '../../records/workspaces/workspace';
import {addDemoReport, type DemoExpense} from '../expenses';
import {finishFirstSteps} from '../finishFirstSteps';
import {DAY_MINUTES, type DemoArea, type Stage} from '../stage';

const {POLICY, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

export const BAKERY_ID = 'BA4E21C0D5F60718';
export const BUILDERS_ID = 'B0117DE25AF60718';
export const ACCOUNTANT = 'nora@example.com';
/** Works at the bakery. */
export const BAKER = 'emil@example.com';

/**
 * Turns names into tag lists, numbered in the order given. {Site, Trade, Phase} get the weights 0,
 * 1 and 2, and the first alone is required. JavaScript moves keys that look like whole numbers to
 * the front, so a list named '2' would upset that order.
 */
function buildLists(tagsByList: Record<string, readonly string[]>): PolicyTagLists {
    const lists = Object.entries(tagsByList).map(([name, tags], orderWeight) => [
        name,
        {name, orderWeight, required: orderWeight === 0, tags: Object.fromEntries(tags.map((tag) => [tag, {name: tag, enabled: true}]))},
    ]);
    return Object.fromEntries(lists);
}

/**
 * Makes a validated account with details that has joined and finished its first steps, and returns
 * it for use as an owner or member. The ferry area uses it too. The joining is dated fifty days
 * ago, so a workspace should not be dated earlier than that.
 */
export function join({services, records, ago}: Stage, login: string, firstName: string, lastName: string): Person {
    const {accounts, database, store} = services;
    const account = accounts.ensure(login);
    const {accountID} = account;
    database.run('UPDATE accounts SET isValidated = 1 WHERE accountID = ?', accountID);
    store.setDetails(accountID, {accountID, login, displayName: `${firstName} ${lastName}`, firstName, lastName, avatar: '', validated: true});
    const own = records.as(accountID);
    // Reads the account anew, because the UPDATE came after the first read.
    joinAccount({accounts, now: ago(50 * DAY_MINUTES), recordsOf: () => own}, accounts.get(accountID));
    finishFirstSteps(own);
    return account;
}

/** An accountant with two workspaces of her own: one with a single list of tags, one with several that don't depend on each other. */
export const addCoding: DemoArea = (stage) => {
    const {services, records, ago, day} = stage;
    const {files, store} = services;
    const owner = join(stage, ACCOUNTANT, 'Nora', 'Brandt');
    const {accountID} = owner;
    const own = records.as(accountID);
    const created = ago(50 * DAY_MINUTES);

    // Makes one workspace with its tags and a report by the accountant. The workspace comes first,
    // as the merges and the search for her expense chat build on it.
    const begin = (policyID: string, name: string, lists: PolicyTagLists, expenses: DemoExpense[]) => {
        createWorkspace(own, {policyID, name, currency: CONST.CURRENCY.USD, owner}, created);
        // One list, as in the bakery, gives hasMultipleTagLists false; the builders' three give
        // true.
        own.merge(memberKey(POLICY, policyID), {
            type: CONST.POLICY.TYPE.CORPORATE,
            areTagsEnabled: true,
            areRulesEnabled: true,
            requiresTag: true,
            hasMultipleTagLists: Object.keys(lists).length > 1,
        });
        // The tag lists have a key of their own beside the policy, so they need a second merge.
        own.merge(memberKey(POLICY_TAGS, policyID), lists);
        const chat = findExpenseChat(store, policyID, accountID);
        if (chat) {
            // She is both owner and manager of this report. No steps are passed, so nothing here
            // submits or approves it.
            addDemoReport(own, {files, chat, ownerAccountID: accountID, managerID: accountID, created: ago(5 * DAY_MINUTES), expenses});
        }
    };
    begin(BAKERY_ID, 'Morning Bakery', buildLists({Tag: ['Shop', 'Market stall', 'Weddings']}), [
        {merchant: 'Mill & Sons', amount: 8400, category: 'Materials', day: day(6), tag: 'Shop'},
        {merchant: 'Market office', amount: 4500, category: 'Fees', day: day(7), tag: 'Market stall'},
    ]);
    // A tag for several lists joins one entry from each with colons, in the order of the lists.
    // 'Harbour:Carpentry:Shell' is Site, Trade and Phase, so reordering the lists means rewriting
    // the tags.
    begin(
        BUILDERS_ID,
        'Kestrel Builders',
        buildLists({Site: ['Harbour', 'School'], Trade: ['Carpentry', 'Masonry', 'Roofing'], Phase: ['Shell', 'Interior']}),
        [{merchant: 'Timber yard', amount: 32_000, category: 'Materials', day: day(8), tag: 'Harbour:Carpentry:Shell'}],
    );

    const baker = join(stage, BAKER, 'Emil', 'Lund');
    // Read back from the store, since begin doesn't return the workspace it creates.
    const bakery = store.getPolicy(BAKERY_ID);
    if (bakery) {
        addMembers(own, bakery, [baker], created);
        // The two defaults refer to keys of taxes. Whoever renames a rate's key has to change them
        // too.
        own.merge(memberKey(POLICY, BAKERY_ID), {
            tax: {trackingEnabled: true},
            taxRates: {
                name: 'Tax',
                defaultExternalID: 'id_SALES',
                foreignTaxDefault: 'id_EXEMPT',
                taxes: {id_SALES: {name: 'Sales tax', value: '8%'}, id_FOOD: {name: 'Food', value: '2%'}, id_EXEMPT: {name: 'Exempt', value: '0%'}},
            },
        });
    }
    // The baker has a place in the bakery only since addMembers, so this search can't move further
    // up.
    const chat = findExpenseChat(store, BAKERY_ID, baker.accountID);
    if (chat) {
        const expenses = [{merchant: 'Corner florist', amount: 1800, category: 'Advertising', day: day(4), tag: 'Weddings', hasReceipt: false}];
        // Written as the baker, with the accountant as manager. Like hers, it has no steps, and
        // its one expense has no receipt.
        addDemoReport(records.as(baker.accountID), {
            files,
            chat,
            ownerAccountID: baker.accountID,
            managerID: accountID,
            created: ago(4 * DAY_MINUTES),
            expenses,
        });
    }
};
