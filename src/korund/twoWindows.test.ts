/*
 * Runs two stores over one fake IndexedDB database, the way two windows of one browser would, and
 * checks that both end up with what is on disk. Writes are mostly started without waiting, so that
 * they cross each other, and `settle` is the point where a test waits, compares every store with
 * the disk and gets the records back. Two tests play fixed collisions with a known result; the
 * last draws its steps from a seeded generator and keeps its own tally of what must survive.
 */
import 'fake-indexeddb/auto';
import {type CollectionKey, createKorund, type KorundKey, type KorundStore, memberKey} from '.';
import {nextTask} from './nextTask';
import {createIndexedDBStorage} from './storage/indexedDB';
import {createMemoryStorage} from './storage/memory';

type Chat = Record<string, number | Record<string, number>>;

const CHATS = 'chat_' as CollectionKey<Chat>;
const SETTINGS = 'setting_' as CollectionKey<Chat>;
/** Most of them stay on disk, and only how many fields they have is in memory. */
const LETTERS = 'letter_' as CollectionKey<Chat>;
const SIZES = 'letterSize_' as CollectionKey<number>;
const LAST_CLEARING = 'lastClearing' as KorundKey<unknown>;
const KEYS = {LAST_CLEARING, COLLECTION: {CHATS, SETTINGS, LETTERS, SIZES}};
const chat = (id: number) => memberKey(CHATS, id);
const setting = (id: number) => memberKey(SETTINGS, id);
const letter = (id: number) => memberKey(LETTERS, id);
const getSize = (record: Chat) => Object.keys(record).length;

let databaseNumber = 0;
let database: string;
/**
 * Each test has to leave this empty, or the next cleanup closes a store twice.
 */
let openStores: KorundStore[] = [];

beforeEach(() => {
    // A new name for each test, so no record of an earlier one is found on disk.
    database = `two-windows-${++databaseNumber}`;
});
afterEach(() => Promise.all(openStores.splice(0).map((store) => store.close())));

async function open(): Promise<KorundStore> {
    // Belongs to this one store, so two opened stores share the database but not this map.
    const tab = new Map<string, string>();
    const store = createKorund();
    store.init({
        keys: KEYS,
        storage: {
            ...createIndexedDBStorage(database),
            ofWindow: {
                readAll: () => new Map(tab),
                write: (key, text) => void (text === null ? tab.delete(key) : tab.set(key, text)),
                longTexts: createMemoryStorage(),
            },
        },
        windowRecords: {keys: [], clearingKey: LAST_CLEARING},
        evictableKeys: [LETTERS],
        outlines: {[LETTERS]: {key: SIZES, make: getSize, keptCount: 0}},
    });
    // Listed before loading, so that a store whose loading fails is closed as well.
    openStores.push(store);
    await store.load();
    return store;
}

const readMemory = (store: KorundStore) => ({...store.getAll(CHATS), ...store.getAll(SETTINGS), ...store.getAll(SIZES), ...store.getAll(LETTERS)});

async function readDisk() {
    const storage = createIndexedDBStorage(database);
    const {values} = await storage.readAll([LAST_CLEARING]);
    await storage.close();
    return Object.fromEntries([...values].map(([key, text]) => [key, JSON.parse(text)]));
}

/** Waits until the windows have heard of everything, and gives what all of them and the disk then have. */
async function settle(...stores: KorundStore[]): Promise<Record<string, Chat>> {
    // Removes nothing, but comes after all other writes.
    await Promise.all(stores.map((store) => store.set(chat(0), null)));
    // A hundred tasks in a row must pass without a change in any store; one change starts the
    // count again.
    let quietTurns = 0;
    let before = '';
    while (quietTurns < 100) {
        await nextTask();
        const now = JSON.stringify(stores.map(readMemory));
        quietTurns = now === before ? quietTurns + 1 : 0;
        before = now;
    }
    const disk = await readDisk();
    for (const store of stores) {
        // Letters may be on disk only, so they are loaded before the comparison, which covers
        // whole records.
        await store.load([LETTERS]);
        expect(readMemory(store)).toEqual(disk);
    }
    return disk;
}

/** The records of a collection. */
function pick(records: Readonly<Record<string, unknown>>, collectionKey: string) {
    // The underscore that ends a collection key matters here: `letter_` doesn't match
    // `letterSize_1`.
    return Object.fromEntries(Object.entries(records).filter(([key]) => key.startsWith(collectionKey)));
}

test('changes of one record that two windows make at the same moment are both kept', async () => {
    const [first, second] = [await open(), await open()];
    await first.multiSet({[chat(1)]: {name: 1, owner: {id: 1}}, [chat(2)]: {name: 1}, [chat(3)]: {name: 1}});
    await settle(first, second);
    // None of these is awaited, so neither window has heard of the other's change when it makes
    // its own.
    void first.merge(chat(1), {name: 2, owner: {age: 3}});
    void second.merge(chat(1), {pins: 4, owner: {id: 5}});
    void first.set(chat(2), null);
    // The removal wins: a merge made at the same moment must not bring back a record with only
    // `pins`.
    void second.merge(chat(2), {pins: 1});
    void first.merge(chat(4), {name: 1});
    void second.merge(chat(4), {pins: 1});
    expect(await settle(first, second)).toEqual({
        [chat(1)]: {name: 2, pins: 4, owner: {id: 5, age: 3}},
        [chat(3)]: {name: 1},
        [chat(4)]: {name: 1, pins: 1},
    });
});

// The number of tasks decides how far the second window's writes have got when the first one
// clears.
test.each([0, 1, 2, 3, 5, 8, 13])('nothing from before a sign-out comes back, %i tasks after another window was written to', async (tasks) => {
    const [first, second] = [await open(), await open()];
    await first.multiSet({[chat(1)]: {owner: 1}, [chat(2)]: {owner: 1}, [setting(1)]: {size: 1}});
    await settle(first, second);
    void second.merge(chat(1), {draft: 1});
    void second.set(chat(2), {owner: 1, draft: 1});
    void second.set(chat(3), {owner: 1});
    void second.merge(setting(1), {color: 1});
    void second.set(setting(2), {size: 1});
    for (let task = 0; task < tasks; task++) {
        await nextTask();
    }
    void first.clear([SETTINGS]);
    void first.multiSet({[chat(1)]: {owner: 2}});
    // Chats 2 and 3 are gone and chat 1 has lost its `draft`, while the settings keep even what
    // was written just before.
    expect(await settle(first, second)).toEqual({[chat(1)]: {owner: 2}, [setting(1)]: {size: 1, color: 1}, [setting(2)]: {size: 1}});
});

/** The same numbers from 0 to below `limit` for the same seed. */
function createDice(seed: number): (limit: number) => number {
    let state = seed;
    return (limit) => {
        // The product stays below 2^53, so it is exact. Seed 7919 gives the state 382258049, and a
        // limit of 2 then gives 1. A seed of 0 would give 0 forever.
        state = (state * 48_271) % 2_147_483_647;
        return state % limit;
    };
}

test.each(Array.from({length: 12}, (_none, index) => index + 1))(
    'whatever two windows do, they and the disk agree and every change counts (%i)',
    async (seed) => {
        const dice = createDice(seed * 7_919);
        const earlier = await open();
        await earlier.multiSet(Object.fromEntries([0, 1, 2].map((id) => [letter(id), {}])));
        await earlier.close();
        // The earlier store is closed already, so the cleanup must not get it.
        openStores = [];
        const stores = [await open(), await open()];
        /** Settings and letters stay when the store is cleared. In each of them a window changes only fields of its own. */
        const changed: Record<string, Record<string, number>> = {[letter(0)]: {}, [letter(1)]: {}, [letter(2)]: {}};
        const work = async (store: KorundStore, own: string) => {
            for (let step = 1; step <= 60; step++) {
                const key = dice(2) === 0 ? setting(dice(6)) : letter(dice(6));
                const field = `${own}${dice(3)}`;
                // Letters are only merged, because a set builds on what `get` finds in memory, and
                // a letter may not be there.
                if (dice(2) === 0 || key.startsWith(LETTERS)) {
                    void store.merge(key, {[field]: step});
                } else {
                    void store.set(key, {...store.get(key), [field]: step});
                }
                // Noted in the same turn as the write, without waiting for it. Fields start with
                // `a` or `b`, so the windows never overwrite each other's entries.
                changed[key] = {...changed[key], [field]: step};

                const other = chat(1 + dice(12));
                const name = `field${dice(4)}`;
                // Both windows may change the same chat fields, and a clearing may remove them, so
                // for chats only agreement is checked, not a certain result.
                [
                    () => store.merge(other, {[name]: step, part: {[own]: step}}),
                    () => store.merge(other, {[name]: null}),
                    () => store.set(other, {[name]: step}),
                    () => store.set(other, null),
                    () => store.mergeCollection(CHATS, {[other]: {[name]: step}, [chat(1 + dice(12))]: {part: {[name]: step}}}),
                    () => (dice(4) === 0 ? store.clear([SETTINGS, LETTERS]) : store.merge(other, {part: null})),
                ][dice(6)]?.();
                // Between 0 and 6 tasks. The product is 0 for half of the draws, so many steps
                // follow each other without a pause.
                for (let tasks = dice(4) * dice(3); tasks > 0; tasks--) {
                    await nextTask();
                }
            }
        };
        await Promise.all(stores.map((store, index) => work(store, 'ab'[index] ?? '')));
        const disk = await settle(...stores);
        expect({...pick(disk, SETTINGS), ...pick(disk, LETTERS)}).toEqual(changed);
        // Turns `letter_3` into `letterSize_3`. A letter that no step touched counts 0 fields.
        const sizes = Object.entries(pick(changed, LETTERS)).map(([key, record]) => [key.replace(LETTERS, SIZES), getSize(record as Chat)]);
        // The clearing isn't told to keep the sizes, yet each letter must still have the right
        // one.
        expect(pick(disk, SIZES)).toEqual(Object.fromEntries(sizes));
    },
);
