/*
 * Drives the store through its public interface and checks what subscribers, the log and the disk
 * get to see. A table of backends makes the same group of tests run without a storage, in memory,
 * on SQLite and on IndexedDB, and a second group closes and reopens the store over the same
 * records. The tests after these build a storage of their own, often the memory one with a single
 * method replaced, to bring about a failure or an exact order of events. Stores are made by
 * `start`, which lists them in `openStores` so that the hook after each test can close them. A
 * test that closes a store itself, or expects its closing to fail, has to take it off that list.
 */
import 'fake-indexeddb/auto';
import {mkdtempSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {type Collection, createKorund, type KorundOptions, type KorundStorage, type KorundStore, memberKey, mergeUpdate, setUpdate} from '.';
import {keepIdentity} from './merge';
import {nextTask} from './nextTask';
import {createIndexedDBStorage} from './storage/indexedDB';
import {createMemoryStorage} from './storage/memory';
import {createNodeSqliteStorage, openNodeConnection} from './storage/nodeSqlite';
import {createSqliteStorage} from './storage/sqlite';
import type {CollectionKey, KorundKey} from './types';

type Chat = {name?: string; pins?: string[]; owner?: {id?: number; tags?: Record<string, string>}};
type Draft = {text?: string; password?: string; cards?: {number?: string; label?: string}[]};

const DRAFT = 'draft' as KorundKey<Draft>;
const COUNT = 'count' as KorundKey<number>;
const SHEET = 'sheet' as KorundKey<object>;
const CHATS = 'chat_' as CollectionKey<Chat>;
/**
 * This prefix begins with the one of CHATS, so a comparison by `startsWith` alone would take notes
 * for chats. Tests that read, replace or clear CHATS therefore look at the notes too.
 */
const CHAT_NOTES = 'chat_notes_' as CollectionKey<string>;
const KEYS = {DRAFT, COUNT, SHEET, COLLECTION: {CHATS, CHAT_NOTES}};
const chat = (id: number | string) => memberKey(CHATS, id);

const folder = mkdtempSync(join(tmpdir(), 'korund-'));
const log = jest.fn();
let openStores: KorundStore[] = [];
/**
 * Counts for SQLite files and IndexedDB names alike. The databases of fake-indexeddb live as long
 * as the process, so a name used twice would bring one test the records of another.
 */
let fileNumber = 0;

afterEach(async () => {
    // One rejected `close` fails the hook, and with it the test that has just run.
    await Promise.all(openStores.map((store) => store.close()));
    openStores = [];
    log.mockClear();
});
afterAll(() => rmSync(folder, {recursive: true, force: true}));

function start(options: KorundOptions = {}): KorundStore {
    const store = createKorund();
    // The options come last, so that a test can replace even `keys` and `log`.
    store.init({keys: KEYS, log, ...options});
    openStores.push(store);
    return store;
}

/** The first value that a new subscriber gets. */
function read<Value>(store: KorundStore, key: KorundKey<Value>): Promise<Value | undefined> {
    return new Promise((resolve) => {
        // The callback uses `connection`, which has no value until `connect` has returned. This
        // works because the store calls back in a later turn; a call from within `connect` would
        // throw a ReferenceError.
        const connection = store.connect({
            key,
            callback: (value) => {
                store.disconnect(connection);
                resolve(value);
            },
        });
    });
}

function readAll<Value>(store: KorundStore, key: CollectionKey<Value>): Promise<Collection<Value>> {
    return new Promise((resolve) => {
        // With `waitForCollectionCallback` the first call brings all members at once. Without it
        // the promise would resolve with the first member alone.
        const connection = store.connect({
            key,
            waitForCollectionCallback: true,
            callback: (value) => {
                store.disconnect(connection);
                resolve(value);
            },
        });
    });
}

/** Each makes a storage anew over the same records, as a restart does. */
const backends: Record<string, () => () => KorundStorage | undefined> = {
    'no storage': () => () => undefined,
    memory: () => {
        // The map is made in the outer function and so outlives each storage that the inner one
        // returns. That is what stands for the disk here, as the path and the database name do
        // below.
        const records = new Map<string, string>();
        return () => createMemoryStorage(records);
    },
    SQLite: () => {
        const path = join(folder, `${++fileNumber}.db`);
        return () => createNodeSqliteStorage(path);
    },
    IndexedDB: () => {
        const name = `korund-${++fileNumber}`;
        return () => createIndexedDBStorage(name);
    },
};

describe.each(Object.entries(backends))('with %s', (_name, createBackend) => {
    let createStorage: ReturnType<typeof createBackend>;
    let store: KorundStore;

    // Every test gets a backend of its own, so no records pass from one test to the next.
    beforeEach(() => {
        createStorage = createBackend();
        store = start({storage: createStorage()});
    });

    test('merges at every depth, removes null fields and replaces lists', async () => {
        await store.merge(chat(1), {name: 'Trip', pins: ['a', 'b'], owner: {id: 1, tags: {x: '1', y: '2'}}});
        // Three rules meet here: a list is replaced and not joined, `undefined` leaves the field
        // as it is, and `null` removes it at any depth. So `id` stays 1, `x` goes, `y` stays and
        // `z` is added.
        await store.merge(chat(1), {pins: ['c'], owner: {id: undefined, tags: {x: null, z: '3'}}});
        expect(await read(store, chat(1))).toEqual({name: 'Trip', pins: ['c'], owner: {id: 1, tags: {y: '2', z: '3'}}});

        await store.merge(chat(1), {owner: null});
        expect(await read(store, chat(1))).toEqual({name: 'Trip', pins: ['c']});

        // As for a field, `undefined` for the whole record changes nothing, whereas `null` removes
        // the record.
        await store.merge(chat(1), undefined);
        expect(await read(store, chat(1))).toEqual({name: 'Trip', pins: ['c']});

        await store.merge(chat(1), null);
        expect(await read(store, chat(1))).toBeUndefined();
    });

    test('never keeps a null field, also where the record is new', async () => {
        await store.merge(chat(1), {name: null, owner: {id: 2, tags: {x: null}}});
        // The types forbid `null` in a plain set, hence the cast. Callers may still pass it, and
        // the store has to drop it as a merge does.
        await store.set(DRAFT, {text: null, cards: [{label: 'a'}]} as never);
        expect(await read(store, chat(1))).toEqual({owner: {id: 2, tags: {}}});
        // `toEqual` takes a field that is undefined for one that is absent, so only the list of
        // keys proves that `text` is really gone.
        expect(Object.keys((await read(store, DRAFT)) ?? {})).toEqual(['cards']);
    });

    test('applies a list of changes in order and tells of them once', async () => {
        const heard: unknown[] = [];
        store.connect({key: chat(1), callback: (value) => heard.push(value)});
        // Chat 1 goes from name A with pins to name B with pins, and then to name B alone. Only
        // this last state may be left, which shows that the changes were applied in the order of
        // the list.
        await store.update([
            setUpdate(chat(1), {name: 'A', pins: ['x']}),
            mergeUpdate(chat(1), {name: 'B'}),
            {korundMethod: 'mergecollection', key: CHATS, value: {[chat(1)]: {pins: null}, [chat(2)]: {name: 'C'}}},
            setUpdate(COUNT, 0),
        ]);
        expect(heard.at(-1)).toEqual({name: 'B'});
        // One call may bring the first value and one the change. A call for each of the three
        // steps on chat 1 would make it more.
        expect(heard.length).toBeLessThanOrEqual(2);
        expect(await readAll(store, CHATS)).toEqual({[chat(1)]: {name: 'B'}, [chat(2)]: {name: 'C'}});
        // Zero is a value like others and must not be taken for a removal.
        expect(await read(store, COUNT)).toBe(0);
    });

    test('refuses a list with an unknown method whole', async () => {
        // The valid change stands first on purpose: if the list were checked only while being
        // applied, COUNT would already be 5 when the unknown method is met.
        const write = store.update([setUpdate(COUNT, 5), {korundMethod: 'append' as never, key: COUNT, value: 1}]);
        await expect(write).rejects.toThrow('"append"');
        expect(await read(store, COUNT)).toBeUndefined();
    });

    test('replaces and empties a collection without touching others', async () => {
        await store.mergeCollection(CHATS, {[chat(1)]: {name: 'A'}, [chat(2)]: {name: 'B'}});
        await store.set(memberKey(CHAT_NOTES, 1), 'note');
        // Chat 1 is missing from the new collection and is removed. Chat 2 is replaced, not
        // merged, so its name B is gone and only the empty list remains.
        await store.setCollection(CHATS, {[chat(2)]: {pins: []}, [chat(3)]: {name: 'C'}});
        expect(await readAll(store, CHATS)).toEqual({[chat(2)]: {pins: []}, [chat(3)]: {name: 'C'}});
        await store.setCollection(CHATS, {});
        expect(await readAll(store, CHATS)).toEqual({});
        expect(await readAll(store, CHAT_NOTES)).toEqual({[memberKey(CHAT_NOTES, 1)]: 'note'});
    });

    test('clears all but the kept keys and collections, back to what they give at first', async () => {
        // `createBackend()()` opens a new place, apart from the one that the store of `beforeEach`
        // uses.
        const other = start({storage: createBackend()(), initialKeyStates: {[COUNT]: 7}});
        expect(await read(other, COUNT)).toBe(7);
        await other.multiSet({[COUNT]: 8, [DRAFT]: {text: 'x'}, [chat(1)]: {name: 'A'}, [memberKey(CHAT_NOTES, 1)]: 'note'});
        // A collection key in the list keeps all its members. COUNT is not kept and falls back
        // from 8 to its initial state 7, not to undefined.
        await other.clear([DRAFT, CHAT_NOTES]);
        expect(await read(other, COUNT)).toBe(7);
        expect(await read(other, DRAFT)).toEqual({text: 'x'});
        expect(await readAll(other, CHATS)).toEqual({});
        expect(await readAll(other, CHAT_NOTES)).toEqual({[memberKey(CHAT_NOTES, 1)]: 'note'});
    });

    test('calls back in a later turn, for an absent value too, and no more after disconnect', async () => {
        const heard: unknown[] = [];
        const connection = store.connect({key: COUNT, callback: (value) => heard.push(value)});
        expect(heard).toEqual([]);
        // Reading another key passes the time in which the pending first call is made. Other tests
        // use the same way to wait.
        await read(store, DRAFT);
        expect(heard).toEqual([undefined]);

        const write = store.set(COUNT, 1);
        // The write has been asked for but nobody has been told yet. Subscribers have heard of it
        // once the promise of the write is fulfilled.
        expect(heard).toEqual([undefined]);
        await write;
        expect(heard).toEqual([undefined, 1]);

        // An equal value is no change, so nothing is added to `heard`.
        await store.set(COUNT, 1);
        store.disconnect(connection);
        await store.set(COUNT, 2);
        expect(heard).toEqual([undefined, 1]);
    });

    test('keeps the identity of everything that did not change', async () => {
        await store.multiSet({[chat(1)]: {name: 'A', owner: {id: 1}, pins: ['x']}, [chat(2)]: {name: 'B'}});
        const before = await readAll(store, CHATS);
        // Only the name of chat 1 differs. Its owner and pins are new objects with equal content,
        // for which the store has to keep the old ones, and the merge into chat 2 changes nothing.
        await store.update([setUpdate(chat(1), {name: 'A2', owner: {id: 1}, pins: ['x']}), mergeUpdate(chat(2), {name: 'B'})]);
        const after = await readAll(store, CHATS);
        expect(after).not.toBe(before);
        expect(after[chat(1)]?.owner).toBe(before[chat(1)]?.owner);
        expect(after[chat(1)]?.pins).toBe(before[chat(1)]?.pins);
        expect(after[chat(2)]).toBe(before[chat(2)]);
        // The earlier collection is a snapshot: a write makes new objects along the changed path
        // and leaves the old ones as they were.
        expect(before[chat(1)]?.name).toBe('A');

        await store.set(chat(2), {name: 'B'});
        // When no member has changed, the collection itself is the same object too, so a
        // subscriber can compare by identity alone.
        expect(await readAll(store, CHATS)).toBe(after);
    });

    test('never changes what a caller gave or a subscriber got', async () => {
        // Writing to a frozen record throws.
        const given = Object.freeze({name: 'A', owner: Object.freeze({id: 1})});
        // Limits the writes that the callback makes in answer to its own changes. The last merge
        // wins in each round, so the name goes from A to AC, ACC and ACCC while `rounds` falls to
        // 0, which is also the last owner id.
        let rounds = 3;
        store.connect({
            key: chat(1),
            callback: (value) => {
                Object.freeze(value);
                if (value && rounds-- > 0) {
                    store.merge(chat(1), {name: `${value.name}B`});
                    store.merge(chat(1), {name: `${value.name}C`, owner: {id: rounds}});
                }
            },
        });
        store.connect({key: CHATS, waitForCollectionCallback: true, callback: (value) => Object.values(value).forEach(Object.freeze)});
        store.merge(chat(1), given);
        // These merges follow the frozen `given` without waiting. If the store took the given
        // object as its own record and changed it in place, one of them would throw.
        store.merge(chat(1), {pins: ['x']});
        store.merge(chat(1), {pins: null});
        store.set(chat(2), given);
        await store.merge(chat(2), {owner: {id: 2}});
        // Nobody awaits the merges made inside the callback, so these reads give them time to come
        // to an end before the result is checked.
        await Promise.all([1, 2, 3].map(() => read(store, DRAFT)));
        expect(await read(store, chat(1))).toEqual({name: 'ACCC', owner: {id: 0}});
        expect(await read(store, chat(2))).toEqual({name: 'A', owner: {id: 2}});
    });

    test('gives whole collections in one call with the changed members, or member by member', async () => {
        await store.mergeCollection(CHATS, {[chat(1)]: {name: 'A'}, [chat(2)]: {name: 'B'}});
        const whole: unknown[] = [];
        const members: unknown[] = [];
        store.connect({key: CHATS, waitForCollectionCallback: true, callback: (value, key, changes) => whole.push([Object.keys(value).length, key, changes])});
        store.connect({key: CHATS, callback: (value, key) => members.push([key, value?.name])});
        await read(store, DRAFT);
        // The first call names no changes, as all is new to the subscriber. Later calls name the
        // changed members in the third argument.
        expect(whole).toEqual([[2, CHATS, undefined]]);
        expect(members).toEqual([
            [chat(1), 'A'],
            [chat(2), 'B'],
        ]);
        // Chat 1 disappears, chat 3 is new, and chat 2 is given with equal content. So two members
        // are reported and chat 2 is not, although the whole collection was set.
        await store.setCollection(CHATS, {[chat(2)]: {name: 'B'}, [chat(3)]: {name: 'C'}});
        expect(whole.slice(1)).toEqual([[2, CHATS, {[chat(1)]: undefined, [chat(3)]: {name: 'C'}}]]);
        expect(members.slice(2)).toEqual([
            [chat(1), undefined],
            [chat(3), 'C'],
        ]);
    });

    test('reports only later changes when asked to start without the stored value', async () => {
        await store.set(COUNT, 1);
        const heard: unknown[] = [];
        store.connect({key: COUNT, initWithStoredValues: false, callback: (value) => heard.push(value)});
        // Leaves time for a first call, which would then show in `heard`.
        await read(store, DRAFT);
        expect(heard).toEqual([]);
        await store.set(COUNT, 2);
        expect(heard).toEqual([2]);
    });

    test('reports the removal of a value that the subscriber was never given', async () => {
        await store.set(COUNT, 1);
        const callback = jest.fn();
        store.connect({key: COUNT, initWithStoredValues: false, callback});
        // The subscriber never got the 1, so a comparison with the last value it was given would
        // find undefined on both sides and keep silent. The removal has to be reported all the
        // same.
        await store.set(COUNT, null);
        expect(callback.mock.calls).toEqual([[undefined, COUNT, undefined]]);
    });

    test('names every changed member, also one that a subscriber wrote while others were being told', async () => {
        const changed: string[] = [];
        // This subscriber writes chat 2 while the change of chat 1 is still being passed round.
        // The collection subscriber below must learn of both, be it in one call or in two.
        store.connect({key: chat(1), callback: (value) => value && store.merge(chat(2), {name: 'answer'})});
        store.connect({key: CHATS, waitForCollectionCallback: true, callback: (_chats, _key, changes = {}) => changed.push(...Object.keys(changes))});
        // Lets the first calls pass before the write. The one for the collection has no changes,
        // for which its callback has the default `{}`.
        await read(store, COUNT);
        await store.set(chat(1), {name: 'question'});
        expect(changed).toEqual([chat(1), chat(2)]);
    });

    test('drops writes to members that stand for no record', async () => {
        const other = start({storage: createBackend()(), skippableCollectionMemberIDs: ['undefined', '']});
        // Members with a listed id are left out without an error, and the rest of the same call is
        // written.
        await other.multiSet({[chat('undefined')]: {name: 'A'}, [chat('')]: {name: 'B'}, [chat(1)]: {name: 'C'}});
        expect(await readAll(other, CHATS)).toEqual({[chat(1)]: {name: 'C'}});
    });

    test('goes on when a subscriber fails', async () => {
        const error = jest.spyOn(console, 'error').mockImplementation(() => {});
        const heard: unknown[] = [];
        // Connected first, so that its error is thrown before the healthy subscriber below has its
        // turn.
        store.connect({
            key: COUNT,
            callback: () => {
                throw new Error('faulty');
            },
        });
        store.connect({key: COUNT, callback: (value) => heard.push(value)});
        await store.set(COUNT, 1);
        expect(heard.at(-1)).toBe(1);
        expect(error).toHaveBeenCalled();
        error.mockRestore();
    });
});

// Skips the first backend, which has no storage and so nothing to find after a restart. This
// relies on 'no storage' being the first entry of `backends`.
describe.each(Object.entries(backends).slice(1))('after a restart with %s', (_name, createBackend) => {
    let createStorage: ReturnType<typeof createBackend>;
    beforeEach(() => {
        createStorage = createBackend();
    });

    async function restart(store: KorundStore, options: KorundOptions = {}) {
        // The old store has to be closed before the same place is opened again, since closing lets
        // pending work reach the disk. It then leaves the list, or the hook would close it a
        // second time. Options are not carried over: the caller passes again what the next store
        // needs.
        await store.close();
        openStores = openStores.filter((one) => one !== store);
        return start({storage: createStorage(), ...options});
    }

    test('finds what was written and not what was removed', async () => {
        // A key that is only for memory must not reach the disk, so the draft set below is
        // undefined after the restart.
        const store = start({storage: createStorage(), memoryOnlyKeys: [DRAFT]});
        // Quotes, a null character and a surrogate pair are texts that a storage could cut short
        // or change on the way to the disk and back.
        store.merge(chat(1), {name: 'Zoë "A" \u0000 \ud83d\ude00', owner: {id: 1}});
        store.merge(chat(1), {owner: null});
        store.set(chat(2), {name: 'B'});
        store.set(COUNT, 0);
        store.set(DRAFT, {text: 'x'});
        await store.set(chat(2), null);
        const next = await restart(store);
        expect(await readAll(next, CHATS)).toEqual({[chat(1)]: {name: 'Zoë "A" \u0000 \ud83d\ude00'}});
        expect(await read(next, COUNT)).toBe(0);
        expect(await read(next, DRAFT)).toBeUndefined();
    });

    // Rows of unequal length, an empty row and a null in place of a row have to come back in their
    // positions. The undefined `note` may be lost, as `toEqual` makes no difference between that
    // and an absent field.
    test.each([{cells: [['a', '"b"'], [], null, ['c']], note: undefined, count: 1}, {cells: [['a']]}])('finds a table as it was: %j', async (table) => {
        const store = start({storage: createStorage()});
        await store.set(SHEET, table);
        expect(await read(await restart(store), SHEET)).toEqual(table);
    });

    test('merges into records that were not in memory yet, in order', async () => {
        const store = start({storage: createStorage()});
        await store.multiSet({[chat(1)]: {name: 'A', pins: ['x']}, [chat(2)]: {name: 'B'}, [COUNT]: 1});
        const next = await restart(store, {evictableKeys: [CHATS]});
        // The record of chat 1 is still on disk only. Both merges have to wait for it and then
        // apply in order, while the writes to COUNT between them must also end with the later one,
        // 3.
        next.merge(chat(1), {name: 'A2'});
        next.set(COUNT, 2);
        next.merge(chat(1), {owner: {id: 3}});
        await next.set(COUNT, 3);
        expect(await read(next, chat(1))).toEqual({name: 'A2', pins: ['x'], owner: {id: 3}});
        expect(await read(next, COUNT)).toBe(3);
        // Chat 2 was not touched since the restart and still belongs to the collection.
        expect(Object.keys(await readAll(next, CHATS))).toEqual([chat(1), chat(2)]);
    });

    test('what has gone from a record on disk stays gone', async () => {
        const store = start({storage: createStorage()});
        await store.set(chat(1), {name: 'A'});
        const next = await restart(store, {evictableKeys: [CHATS]});
        // `knownDepth` tells how many levels the change takes for existing. Chat 1 has no owner on
        // disk, so at depth 2 the owner is not brought back and just the name becomes B. Chat 2 is
        // absent as a whole, so at depth 1 it is not created.
        await next.update([
            {...mergeUpdate(chat(1), {name: 'B', owner: {id: 3}}), knownDepth: 2},
            {...mergeUpdate(chat(2), {name: 'C'}), knownDepth: 1},
        ]);
        expect(await readAll(next, CHATS)).toEqual({[chat(1)]: {name: 'B'}});
    });

    test('gives the whole collection at its first change to a subscriber who started without it', async () => {
        const store = start({storage: createStorage()});
        await store.set(chat(1), {name: 'A'});
        const next = await restart(store, {lateKeys: [CHATS]});
        // The subscriber asked for no stored values, yet its first call has to hold chat 1 as
        // well, which is on disk and was not part of the change.
        const heard = new Promise((resolve) => next.connect({key: CHATS, waitForCollectionCallback: true, initWithStoredValues: false, callback: resolve}));
        await next.set(chat(2), {name: 'B'});
        expect(await heard).toEqual({[chat(1)]: {name: 'A'}, [chat(2)]: {name: 'B'}});
    });

    test('lets unused members leave memory and finds them again', async () => {
        // A hundred members are written with room for 20 keys, so most of them have to leave
        // memory. Chat 0 has a subscriber throughout.
        const store = start({storage: createStorage(), evictableKeys: [CHATS], maxCachedKeysCount: 20});
        const heard: unknown[] = [];
        store.connect({key: chat(0), callback: (value) => heard.push(value?.name)});
        for (let id = 0; id < 100; id++) {
            await store.set(chat(id), {name: `chat ${id}`});
        }
        // Chat 1 may have left memory long ago. The merge has to fetch it first, or the name would
        // be lost and only the pins written.
        await store.merge(chat(1), {pins: ['late']});
        expect(await read(store, chat(1))).toEqual({name: 'chat 1', pins: ['late']});
        expect(heard.at(-1)).toBe('chat 0');
        const all = await readAll(store, CHATS);
        expect(Object.keys(all)).toHaveLength(100);
        expect(all[chat(50)]).toEqual({name: 'chat 50'});
    });

    test('reads the rest when one value is damaged, and reports it without its content', async () => {
        // Writes past the store, which would never produce a text that is cut off.
        const storage = createStorage();
        await storage?.write(
            new Map([
                [chat(1), '{"name":"secr'],
                [chat(2), '{"name":"B"}'],
            ]),
        );
        await storage?.close();
        const store = start({storage: createStorage()});
        expect(await readAll(store, CHATS)).toEqual({[chat(2)]: {name: 'B'}});
        expect(log).toHaveBeenCalledWith(expect.stringContaining('damaged'), expect.objectContaining({key: chat(1)}));
        // The error of a JSON parser may quote the text it failed on, so passing it on to the log
        // would give away content of the record.
        expect(JSON.stringify(log.mock.calls)).not.toContain('secr');
    });

    test('has secrets sealed on disk, by path, by name and whole', async () => {
        // Reversing a text twice gives it back, so one mock serves for sealing and for opening.
        // The word searched for on disk would appear there as 'hsuh' once sealed.
        const seal = jest.fn((text: string) => [...text].reverse().join(''));
        const secrets: KorundOptions = {
            sealer: Promise.resolve({seal, open: seal}),
            sealedFields: {[DRAFT]: ['password', 'cards.*.number'], [CHATS]: (field) => field === 'tags', [CHAT_NOTES]: true},
        };
        const store = start({storage: createStorage(), ...secrets});
        const draft = {text: 'open', password: 'hush-1', cards: [{number: 'hush-2', label: 'blue'}]};
        await store.multiSet({[DRAFT]: draft, [chat(1)]: {name: 'A', owner: {tags: {x: 'hush-3'}}}, [memberKey(CHAT_NOTES, 1)]: 'hush-4'});
        seal.mockClear();
        await store.merge(DRAFT, {text: 'still open'});
        // The merge changes an open field only. The sealed texts are reused as they are, which
        // spares the cost of sealing them again on each write.
        expect(seal).not.toHaveBeenCalled();
        await store.close();
        openStores = [];

        // Reads the raw texts without a store. An empty list of exceptions asks for the values of
        // all records.
        const storage = createStorage();
        const onDisk = JSON.stringify([...((await storage?.readAll([]))?.values ?? [])]);
        await storage?.close();
        expect(onDisk).toContain('still open');
        expect(onDisk).toContain('blue');
        expect(onDisk).not.toContain('hush');

        const next = start({storage: createStorage(), ...secrets});
        expect(await read(next, DRAFT)).toEqual({...draft, text: 'still open'});
        expect(await read(next, chat(1))).toEqual({name: 'A', owner: {tags: {x: 'hush-3'}}});
        expect(await read(next, memberKey(CHAT_NOTES, 1))).toBe('hush-4');

        // Without a key the sealed fields are missing and the rest of the record is still given.
        // The store also goes on taking new values for them.
        const withoutKey = await restart(next, {...secrets, sealer: Promise.reject(new Error('locked'))});
        expect(await read(withoutKey, DRAFT)).toEqual({text: 'still open', cards: [{label: 'blue'}]});
        await withoutKey.merge(DRAFT, {password: 'hush-5'});
        expect(await read(withoutKey, DRAFT)).toMatchObject({password: 'hush-5'});
    });
});

test('rejects writes while the disk is full, keeps them in memory and brings them to disk with the next write', async () => {
    const disk = openNodeConnection(':memory:');
    const storage = createSqliteStorage({open: async () => disk, removeDamagedFile: async () => {}});
    const store = start({storage});
    const draft = {text: 'long '.repeat(10_000)};
    // The draft has 50,000 characters, while five pages of SQLite's usual 4096 bytes hold 20,480.
    await disk.all('PRAGMA max_page_count = 5');
    await expect(store.multiSet({[COUNT]: 1, [DRAFT]: draft})).rejects.toThrow(/\[SqlExecutionError].*disk is full/);
    expect(await read(store, DRAFT)).toEqual(draft);
    // COUNT would have fitted, but a write takes all changes or none.
    expect((await storage.readAll([])).keys).toEqual([]);
    await disk.all('PRAGMA max_page_count = 1000');
    // This write names chat 1 alone. The store has to add the two records that it still owes the
    // disk from the failed write.
    await store.set(chat(1), {name: 'A'});
    expect((await storage.readAll([])).keys).toEqual([COUNT, DRAFT, chat(1)]);
});

test('a disk that could not be read at the start keeps its records for the next one', async () => {
    const records = new Map([[DRAFT, '{"text":"kept"}']]);
    // Only `readAll` fails; `write` would work. The store still must not use it, because it does
    // not know what the record holds, and writing the merged draft would replace the text that is
    // kept on disk.
    const store = start({storage: {...createMemoryStorage(records), readAll: () => Promise.reject(new Error('database is locked'))}});
    await expect(store.merge(DRAFT, {password: 'new'})).rejects.toThrow('locked');
    expect(await read(store, DRAFT)).toEqual({password: 'new'});
    expect([...records]).toEqual([[DRAFT, '{"text":"kept"}']]);
    // Emptied beforehand, as this store rejects on closing and would make the hook fail.
    openStores = [];
    await expect(store.close()).rejects.toThrow('locked');
});

test('a value that is no JSON fails alone', async () => {
    const records = new Map<string, string>();
    const store = start({storage: createMemoryStorage(records)});
    const circle: Record<string, unknown> = {};
    // `JSON.stringify` throws on an object that contains itself.
    circle.self = [circle];
    const failing = store.multiSet({[DRAFT]: circle, [COUNT]: 1});
    await expect(failing).rejects.toThrow('"draft"');
    expect([...records]).toEqual([[COUNT, '1']]);
    // The error belongs to the earlier write and must not make later ones reject.
    await store.set(COUNT, 2);
});

test('a file that SQLite cannot read is replaced, and its error says what failed', async () => {
    const path = join(folder, 'damaged.db');
    writeFileSync(path, 'this is no database'.repeat(100));
    const store = start({storage: createNodeSqliteStorage(path)});
    await store.set(COUNT, 1);
    expect(await read(store, COUNT)).toBe(1);
    expect(log).toHaveBeenCalledWith(expect.stringContaining('replaced'), {});

    // The folder does not exist, so SQLite cannot create a file there and a replacement cannot
    // help either. The error has to reach the caller of the write and of `close`.
    const unreachable = start({storage: createNodeSqliteStorage(join(folder, 'missing', 'file.db'))});
    await expect(unreachable.set(COUNT, 1)).rejects.toThrow('[SqlExecutionError]');
    openStores = [store];
    await expect(unreachable.close()).rejects.toThrow('[SqlExecutionError]');
});

test.each([
    ['at the start', []],
    ['later', [CHATS]],
])('a damaged page of a SQLite file that is read %s costs only the record on it', async (_when, lateKeys) => {
    const path = join(folder, `${++fileNumber}.db`);
    const first = start({storage: createNodeSqliteStorage(path)});
    await first.multiSet({[chat(1)]: {name: 'long '.repeat(10_000)}, [chat(2)]: {name: 'B'}, [COUNT]: 1});
    // Takes the only store off the list and closes it, so that the file is complete before its
    // bytes are changed.
    await openStores.pop()?.close();
    // The long record fills the last pages of the file.
    const content = readFileSync(path);
    // Overwrites two pages, from the fifth to the fourth before the end. The long record takes
    // more than twelve pages of 4096 bytes, so both lie within it and the other records stay
    // readable.
    writeFileSync(path, content.fill(0xff, content.length - 5 * 4096, content.length - 3 * 4096));

    const store = start({storage: createNodeSqliteStorage(path), lateKeys});
    expect(await readAll(store, CHATS)).toEqual({[chat(2)]: {name: 'B'}});
    expect(await read(store, COUNT)).toBe(1);
    // Compares all calls, so that a second report or one about another record would fail the test.
    expect(log.mock.calls).toEqual([[expect.stringContaining('damaged'), expect.objectContaining({key: chat(1)})]]);
    await store.set(chat(1), {name: 'A'});
});

test('windows of one browser see what the others write', async () => {
    const name = 'korund-windows';
    const [first, second] = [start({storage: createIndexedDBStorage(name)}), start({storage: createIndexedDBStorage(name)})];
    // Both have finished starting, so the second can learn of the write only by being told of it,
    // not by its first reading.
    await Promise.all([read(first, COUNT), read(second, COUNT)]);
    const change = new Promise((resolve) => {
        second.connect({key: chat(1), callback: (value) => value && resolve(value)});
    });
    await first.set(chat(1), {name: 'A'});
    expect(await change).toEqual({name: 'A'});
    await second.merge(chat(1), {pins: ['x']});
    await new Promise((resolve) => {
        // The first call may still bring the record without pins, which is passed over.
        first.connect({key: chat(1), callback: (value) => value?.pins && resolve(value)});
    });
    expect(await read(first, chat(1))).toEqual({name: 'A', pins: ['x']});
});

test('other windows are told of a write before the browser confirms it, as its window may be closed by then', async () => {
    const storage = createIndexedDBStorage('korund-closing');
    await storage.readAll([]);
    const post = jest.spyOn(BroadcastChannel.prototype, 'postMessage');
    const writing = storage.write(new Map([[COUNT, '1']]));
    // Lets one round of promise callbacks go by, and no more. By then the keys must have been
    // posted, though the write itself is awaited only further down.
    await Promise.resolve();
    expect(post).toHaveBeenCalledWith([COUNT]);
    post.mockRestore();
    await writing;
    await storage.close();
});

test('a window takes over what another one wrote between its own write and the confirmation of it', async () => {
    const records = new Map<string, string>();
    const disk = createMemoryStorage(records);
    let tell: (keys: readonly string[]) => void = () => {};
    // The other window removes COUNT after this write is on disk but before its promise is
    // fulfilled. A store that took the notice for an echo of its own write, or set its value again
    // on confirmation, would keep 1.
    const write: KorundStorage['write'] = async (changes) => {
        await disk.write(changes);
        records.delete(COUNT);
        tell([COUNT]);
    };
    const store = start({storage: {...disk, write, onForeignWrite: (listener) => (tell = listener)}});
    await store.set(COUNT, 1);
    await nextTask();
    expect(await read(store, COUNT)).toBeUndefined();
});

test('a window that is starting does not miss what another one writes meanwhile', async () => {
    const records = new Map([[COUNT, '1']]);
    const disk = createMemoryStorage(records);
    let tell: (keys: readonly string[]) => void = () => {};
    // `found` is read before the other window removes COUNT and is out of date when it is
    // returned. The store must be listening by then and read the key again, or it would start with
    // 1.
    const readAll: KorundStorage['readAll'] = async (withoutValuesOf) => {
        const found = await disk.readAll(withoutValuesOf);
        records.delete(COUNT);
        tell([COUNT]);
        return found;
    };
    const store = start({storage: {...disk, readAll, onForeignWrite: (listener) => (tell = listener)}});
    expect(await read(store, COUNT)).toBeUndefined();
});

describe('a slow reading of what another window wrote', () => {
    /** Another window has written 1. This one has taken it from the disk, and gets no further until `finish` is called. */
    async function startReading() {
        const records = new Map<string, string>();
        const disk = createMemoryStorage(records);
        const {promise: slow, resolve: release} = Promise.withResolvers<void>();
        // Holds back the first `readMany` alone. Later calls get undefined from `shift` and finish
        // without waiting, and so can overtake it.
        const waits = [slow];
        let tell: (keys: readonly string[]) => void = () => {};
        const store = start({
            storage: {
                ...disk,
                // The disk is read at once and only the answer is delayed, so the slow reading
                // carries the 1 even if 2 has been written since.
                readMany: (keys) => Promise.all([disk.readMany(keys), waits.shift()]).then(([values]) => values),
                onForeignWrite: (listener) => {
                    tell = listener;
                },
            },
        });
        const writeElsewhere = async (count: number) => {
            records.set(COUNT, String(count));
            tell([COUNT]);
            await nextTask();
        };
        // Waits until the store has started, so that the notice below leads to a `readMany` and is
        // not covered by the first reading.
        await read(store, COUNT);
        await writeElsewhere(1);
        // After the release one more task goes by, in which the store can deal with the late
        // answer.
        return {store, writeElsewhere, finish: () => Promise.all([release(), nextTask()])};
    }

    test('does not undo what that window wrote next', async () => {
        const {store, writeElsewhere, finish} = await startReading();
        // This second reading is not held back and brings 2. The 1 arrives after it and has to be
        // discarded.
        await writeElsewhere(2);
        await finish();
        expect(await read(store, COUNT)).toBe(2);
    });

    test('does not undo what this window wrote meanwhile', async () => {
        const {store, finish} = await startReading();
        // Here the newer value comes from this window itself, so the late 1 must not replace it
        // either.
        await store.set(COUNT, 2);
        await finish();
        expect(await read(store, COUNT)).toBe(2);
    });
});

test('what a selector makes anew keeps its identity, also with a field that has no value', () => {
    const selected = {name: 'A', avatar: undefined};
    expect(keepIdentity(selected, {...selected})).toBe(selected);
    // Both objects have two fields, and looking up `pins` in the old one gives undefined as well.
    // Equal counts and equal values are thus not enough; the field itself has to exist on both
    // sides.
    expect(keepIdentity(selected, {name: 'A', pins: undefined})).not.toBe(selected);
});
