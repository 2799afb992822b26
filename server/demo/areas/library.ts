/*
 * Seeds a small workspace with three people and a paid subscription. The accounts join first, then
 * the first of them creates the workspace and adds the others, and payEachMonth records the card
 * and the bills. Workspace and subscription share one starting moment, SUBSCRIBED_DAYS ago, so the
 * subscription never begins before there is a workspace.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {joinAccount} from '../../accounts/joinAccount';
import {addMembers, createWorkspace} from '../../records/workspaces/workspace';
import {finishFirstSteps} from '../finishFirstSteps';
import {DAY_MINUTES, type DemoArea} from '../stage';
import {payEachMonth, SUBSCRIBED_DAYS} from './subscriptions';

export const LIBRARY_ID = '11B1A17C0DE5F607';
export const LIBRARY_PEOPLE = {
    /** Owns it and pays for it, from month to month. */
    ines: 'ines@example.com',
    otto: 'otto@example.com',
    wren: 'wren@example.com',
} as const;

/**
 * The keys must match those of LIBRARY_PEOPLE, because join looks up both the login and the name
 * with the same key.
 */
const NAMES = {ines: 'Ines Faro', otto: 'Otto Lindgren', wren: 'Wren Abara'} as const;

/** A library on the lower plan, with a card that pays the bills. */
export const addLibrary: DemoArea = ({services, records, ago}) => {
    const {accounts, clock, database, store} = services;
    const created = ago(SUBSCRIBED_DAYS * DAY_MINUTES);
    const join = (person: keyof typeof NAMES) => {
        const login = LIBRARY_PEOPLE[person];
        const account = accounts.ensure(login);
        // The first two words become first and last name. A third word would be missing from
        // lastName, though displayName would still have it.
        const [firstName = '', lastName = ''] = NAMES[person].split(' ');
        const {accountID} = account;
        // This has to come before accounts.get below, which hands the account to joinAccount after
        // the change.
        database.run('UPDATE accounts SET isValidated = 1 WHERE accountID = ?', accountID);
        store.setDetails(accountID, {accountID, login, displayName: NAMES[person], firstName, lastName, avatar: '', validated: true});
        const own = records.as(accountID);
        joinAccount({accounts, now: created, recordsOf: () => own}, accounts.get(accountID));
        finishFirstSteps(own);
        return account;
    };
    const [ines, otto, wren] = [join('ines'), join('otto'), join('wren')];
    const own = records.as(ines.accountID);
    const policy = createWorkspace(own, {policyID: LIBRARY_ID, name: 'Lantern Library', currency: CONST.CURRENCY.USD, owner: ines}, created);
    addMembers(own, policy, [otto, wren], created);
    own.setOwn(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, LIBRARY_ID);

    payEachMonth(own, {addressName: NAMES.ines, addressZip: '02139', cardNumber: '5555555555554444'}, created, clock.text());
};
