import {CONFIG} from '@/CONFIG';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, setUpdate} from '@/korund';

/** What may still change while nobody is signed in. Everything else would belong to the last user. */
const KEYS_WITHOUT_ACCOUNT: ReadonlySet<string> = new Set<string>([
    KORUNDKEYS.NVP_TRY_NUVO,
    KORUNDKEYS.NVP_TRY_FOCUS_MODE,
    KORUNDKEYS.PREFERRED_THEME,
    KORUNDKEYS.NVP_PREFERRED_LOCALE,
    KORUNDKEYS.ARE_TRANSLATIONS_LOADING,
    KORUNDKEYS.SESSION,
    KORUNDKEYS.IS_LOADING_APP,
    KORUNDKEYS.HAS_LOADED_APP,
    KORUNDKEYS.CREDENTIALS,
    KORUNDKEYS.IS_SIDEBAR_LOADED,
    KORUNDKEYS.ACCOUNT,
    KORUNDKEYS.IS_CHECKING_PUBLIC_ROOM,
    KORUNDKEYS.MODAL,
    KORUNDKEYS.NETWORK,
    KORUNDKEYS.SHOULD_SHOW_COMPOSE_INPUT,
    KORUNDKEYS.PRESERVED_USER_SESSION,
]);

/**
 * Answers to writes wait here until the write queue has been emptied. Applied one by one, an early answer would undo on the screen
 * what the user has done since. They are on disk too: the requests that they answer are not there any more.
 */
let heldBackUpdates: KorundUpdate[] = [];

let accountID: number | undefined;

Korund.connectWithoutView({
    key: KORUNDKEYS.SESSION,
    callback: (session) => {
        accountID = session?.accountID;
    },
});

const initialization = new Promise<void>((resolve) => {
    const connection = Korund.connectWithoutView({
        key: KORUNDKEYS.HELD_BACK_KORUND_UPDATES,
        callback: (storedUpdates) => {
            Korund.disconnect(connection);
            heldBackUpdates = [...(storedUpdates ?? []), ...heldBackUpdates];
            resolve();
        },
    });
});

/** Resolves when the answers of the last run have been read. */
export function whenRead(): Promise<void> {
    return initialization;
}

export function queueKorundUpdates(updates: readonly KorundUpdate[]): Promise<void> {
    heldBackUpdates = [...heldBackUpdates, ...updates];
    Korund.set(KORUNDKEYS.HELD_BACK_KORUND_UPDATES, heldBackUpdates);
    return Promise.resolve();
}

export function isEmpty(): boolean {
    return heldBackUpdates.length === 0;
}

export function flushQueue(): Promise<void> {
    if (isEmpty()) {
        return Promise.resolve();
    }
    const isTestBuild = CONFIG.IS_TEST_ENV || CONFIG.E2E_TESTING;
    const updates = accountID || isTestBuild ? heldBackUpdates : heldBackUpdates.filter(({key}) => KEYS_WITHOUT_ACCOUNT.has(key));
    heldBackUpdates = [];
    // One update, so that the disk has either the list or what was in it.
    return Korund.update([...updates, setUpdate(KORUNDKEYS.HELD_BACK_KORUND_UPDATES, null)]);
}

/** Forgets what was held back for somebody who is gone. */
export function clear(): void {
    heldBackUpdates = [];
    Korund.set(KORUNDKEYS.HELD_BACK_KORUND_UPDATES, null);
}
