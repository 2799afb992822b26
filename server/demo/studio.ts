/*
 * Builds the demo around four people and two workspaces. fillStudio first joins the people, as
 * their account IDs are needed for all that follows, then makes the workspaces and hands both to
 * the areas in one stage. All times count back from one reading of the clock and keep their order:
 * people join 60 days ago, the studio starts at 58, its members come at 57 and the festival at 56.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy} from '@/types';
import {joinAccount} from '../accounts/joinAccount';
import type {Records} from '../records/Records';
import {addMembers, createWorkspace, type Person} from '../records/workspaces/workspace';
import type {Services} from '../Services';
import {DEMO_AREAS} from './areas';
import {addFestival, buildDestination, buildUnit} from './festival';
import {finishFirstSteps} from './finishFirstSteps';
import {DEMO_PEOPLE, type DemoLogin} from './people';
import {DAY_MINUTES} from './stage';

const MINUTE_MS = 60_000;
/**
 * The people are numbered from here in the order of DEMO_PEOPLE, 101 to 104, so their IDs are the
 * same each time the demo is made.
 */
const FIRST_ACCOUNT_ID = 101;
export const WORKSPACE_ID = 'A1B2C3D4E5F60718';
const PER_DIEM_UNIT_ID = 'A1B2C3D4E5F60002';

/** The demo: a design studio of three with a workspace, a friend, and what the areas add for them. */
export function fillStudio(services: Services, records: Records): void {
    const now = services.clock.now();
    const ago = (minutes: number) => getDBTime(now - minutes * MINUTE_MS);
    // The first ten characters of the time are the date, without the hour.
    const day = (daysAgo: number) => ago(daysAgo * DAY_MINUTES).slice(0, 10);
    const ids = joinPeople(services, records, ago(60 * DAY_MINUTES));
    const person = (login: DemoLogin): Person => ({accountID: ids[login], login});
    const people = {
        maya: person('maya@example.com'),
        tomas: person('tomas@example.com'),
        priya: person('priya@example.com'),
        leo: person('leo@example.com'),
    };
    const studio = addWorkspace(records, people, ago);
    const festival = addFestival(records, people, ago(56 * DAY_MINUTES));
    // The areas share one stage and run in the order of the list, so a later one finds what the
    // earlier ones have stored.
    for (const fillArea of DEMO_AREAS) {
        fillArea({services, records, people, studio, festival, ago, day});
    }
    // Nobody here wonders any more why expenses are submitted by themselves.
    for (const {accountID} of services.database.all<{accountID: number}>('SELECT accountID FROM accounts')) {
        // The accounts are read from the table after the areas have run, which also covers those
        // that an area added and the system accounts.
        records.setOwn(KORUNDKEYS.NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION, true, accountID);
        // Some are in nearly as many chats as bring focus mode, and a few new expenses would empty their inbox.
        records.setOwn(KORUNDKEYS.NVP_TRY_FOCUS_MODE, true, accountID);
    }
}

function addWorkspace(records: Records, {maya, tomas, priya}: Record<'maya' | 'priya' | 'tomas', Person>, ago: (minutes: number) => string): Policy {
    const policy = createWorkspace(
        records,
        {policyID: WORKSPACE_ID, name: 'Larkspur Studio', currency: CONST.CURRENCY.USD, owner: maya},
        ago(58 * DAY_MINUTES),
    );
    // The members come a day after the workspace itself. One becomes an admin, and the other's
    // reports go to the owner.
    addMembers(
        records,
        policy,
        [
            {...tomas, role: CONST.POLICY.ROLE.ADMIN},
            {...priya, submitsTo: maya.login},
        ],
        ago(57 * DAY_MINUTES),
    );
    // The festival has per diems too, so that one is asked for which.
    const perDiems = {customUnitID: PER_DIEM_UNIT_ID, name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, defaultCategory: 'Travel'};
    // Merged into the policy that createWorkspace has stored, so it must come after it. The unit's
    // ID is both the key and a field within, and the two have to agree.
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID), {
        arePerDiemRatesEnabled: true,
        customUnits: {[PER_DIEM_UNIT_ID]: buildUnit(perDiems, [buildDestination('A1B2C3D4E5F60021', 'New England', CONST.CURRENCY.USD, 6000)])},
    });
    // The friend is left out, as he is no member of this workspace.
    for (const {accountID} of [maya, tomas, priya]) {
        records.setOwn(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, WORKSPACE_ID, accountID);
    }
    return policy;
}

/**
 * Creates the people's accounts and returns their IDs by login, which fillStudio uses to address
 * them.
 */
function joinPeople(services: Services, records: Records, joined: string): Record<DemoLogin, number> {
    const entries = DEMO_PEOPLE.map(({login, displayName, firstName, lastName, timezone}, index) => {
        const accountID = FIRST_ACCOUNT_ID + index;
        // Written directly to the table, because the ID is chosen here. The row has to exist
        // before `accounts.get` reads it for joinAccount below.
        services.database.run('INSERT INTO accounts (accountID, login, isValidated) VALUES (?, ?, 1)', accountID, login);
        services.store.setDetails(accountID, {
            accountID,
            login,
            displayName,
            firstName,
            lastName,
            avatar: '',
            timezone: {selected: timezone, automatic: true},
            validated: true,
        });
        // Joining comes before finishFirstSteps, and `recordsOf` gives it the records as seen by
        // this person.
        joinAccount({accounts: services.accounts, now: joined, recordsOf: () => records.as(accountID)}, services.accounts.get(accountID));
        // They have been here for a while.
        finishFirstSteps(records, accountID);
        return [login, accountID] as const;
    });
    // One entry for each of the people.
    return Object.fromEntries(entries) as Record<DemoLogin, number>;
}
