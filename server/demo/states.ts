import {CONST} from '@/CONST';
import {Records} from '../records/Records';
import type {Services} from '../Services';
import type {TableCopy} from '../storage/Database';
import {Changes} from '../updates/Changes';
import {fillLargeAccount} from './largeAccount';
import {fillManyExpenses} from './manyExpenses';
import {fillStudio} from './studio';

/** empty: nobody has signed up. demo: the studio. large: the studio, and somebody with thousands of chats. books: the studio, and somebody with 20,000 expenses. */
export const STATE_NAMES = ['empty', 'demo', 'large', 'books'] as const;

export type StateName = (typeof STATE_NAMES)[number];

export function isStateName(name: string): name is StateName {
    return STATE_NAMES.some((known) => known === name);
}

/** The demo's times count back from when it was made, so a copy that is much older would be another demo. */
const COPY_MS = 60_000;

let demo: {made: number; copy: TableCopy[]} | undefined;

/** Empties the server and fills it anew. Nobody is told, as nobody is signed in afterwards. */
export function fillState(services: Services, name: StateName): void {
    services.store.expenses.forgetAll();
    const now = services.clock.now();
    // Most tests begin with the demo. Making it takes a hundred times as long as copying it.
    if (name === 'demo' && demo && now >= demo.made && now < demo.made + COPY_MS) {
        services.database.restore(demo.copy);
        return;
    }
    services.database.clear();
    services.database.transaction(() => {
        addSystemAccounts(services);
        const records = new Records(services.store, new Changes(), 0);
        if (name !== 'empty') {
            fillStudio(services, records);
        }
        if (name === 'large') {
            fillLargeAccount(services, records);
        }
        if (name === 'books') {
            fillManyExpenses(services, records);
        }
    });
    if (name === 'demo') {
        demo = {made: now, copy: services.database.copy()};
    }
}

/** The app knows these by number. Nobody can sign in as one: they are not joined and get no codes. */
function addSystemAccounts({database, store}: Services): void {
    for (const [name, accountID] of Object.entries(CONST.ACCOUNT_ID)) {
        // Both tables have the same names.
        const login = CONST.EMAIL[name as keyof typeof CONST.ACCOUNT_ID];
        database.run('INSERT INTO accounts (accountID, login, isClosed) VALUES (?, ?, 1)', accountID, login);
        store.setDetails(accountID, {
            accountID,
            login,
            displayName: accountID === CONST.ACCOUNT_ID.DOVETTA ? CONST.DOVETTA_DISPLAY_NAME : `${name.charAt(0)}${name.slice(1).toLowerCase()}`,
            avatar: '',
        });
    }
}
