import 'fake-indexeddb/auto';
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {type Collection, createKorund, type KorundOptions, type KorundStorage, type KorundStore, memberKey, mergeUpdate, setUpdate} from '.';
import {createIndexedDBStorage} from './storage/indexedDB';
import {createMemoryStorage} from './storage/memory';
import {createNodeSqliteStorage} from './storage/nodeSqlite';
import type {CollectionKey, KorundKey} from './types';

type Chat = {name?: string; pins?: string[]; owner?: {id?: number; tags?: Record<string, string>}};
type Draft = {text?: string; password?: string; cards?: {number?: string; label?: string}[]};

const DRAFT = 'draft' as KorundKey<Draft>;
const COUNT = 'count' as KorundKey<number>;
const CHATS = 'chat_' as CollectionKey<Chat>;
const CHAT_NOTES = 'chat_notes_' as CollectionKey<string>;
const KEYS = {DRAFT, COUNT, COLLECTION: {CHATS, CHAT_NOTES}};
const chat = (id: number | string) => memberKey(CHATS, id);

const folder = mkdtempSync(join(tmpdir(), 'korund-'));
const log = jest.fn();
let openStores: KorundStore[] = [];
let fileNumber = 0;

afterEach(async () => {
    await Promise.all(openStores.map((store) => store.close()));
    openStores = [];
    log.mockClear();
});
afterAll(() => rmSync(folder, {recursive: true, force: true}));

function start(options: KorundOptions = {}): KorundStore {
    const store = createKorund();
    store.init({keys: KEYS, log, ...options});
    openStores.push(store);
    return store;
}

/** The first value that a new subscriber gets. */
function read<Value>(store: KorundStore, key: KorundKey<Value>): Promise<Value | undefined> {
    return new Promise((resolve) => {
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

    beforeEach(() => {
        createStorage = createBackend();
        store = start({storage: createStorage()});
    });

    test('merges at every depth, removes null fields and replaces lists', async () => {
        await store.merge(chat(1), {name: 'Trip', pins: ['a', 'b'], owner: {id: 1, tags: {x: '1', y: '2'}}});
        await store.merge(chat(1), {pins: ['c'], owner: {id: undefined, tags: {x: null, z: '3'}}});
        expect(await read(store, chat(1))).toEqual({name: 'Trip', pins: ['c'], owner: {id: 1, tags: {y: '2', z: '3'}}});

        await store.merge(chat(1), {owner: null});
        expect(await read(store, chat(1))).toEqual({name: 'Trip', pins: ['c']});

        await store.merge(chat(1), undefined);
        expect(await read(store, chat(1))).toEqual({name: 'Trip', pins: ['c']});

        await store.merge(chat(1), null);
        expect(await read(store, chat(1))).toBeUndefined();
    });

    test('never keeps a null field, also where the record is new', async () => {
        await store.merge(chat(1), {name: null, owner: {id: 2, tags: {x: null}}});
        await store.set(DRAFT, {text: null, cards: [{label: 'a'}]} as never);
        expect(await read(store, chat(1))).toEqual({owner: {id: 2, tags: {}}});
        expect(Object.keys((await read(store, DRAFT)) ?? {})).toEqual(['cards']);
    });

    test('applies a list of changes in order and tells of them once', async () => {
        const heard: unknown[] = [];
        store.connect({key: chat(1), callback: (value) => heard.push(value)});
        await store.update([
            setUpdate(chat(1), {name: 'A', pins: ['x']}),
            mergeUpdate(chat(1), {name: 'B'}),
            {korundMethod: 'mergecollection', key: CHATS, value: {[chat(1)]: {pins: null}, [chat(2)]: {name: 'C'}}},
            setUpdate(COUNT, 0),
        ]);
        expect(heard.at(-1)).toEqual({name: 'B'});
        expect(heard.length).toBeLessThanOrEqual(2);
        expect(await readAll(store, CHATS)).toEqual({[chat(1)]: {name: 'B'}, [chat(2)]: {name: 'C'}});
        expect(await read(store, COUNT)).toBe(0);
    });

    test('refuses a list with an unknown method whole', async () => {
        const write = store.update([setUpdate(COUNT, 5), {korundMethod: 'append' as never, key: COUNT, value: 1}]);
        await expect(write).rejects.toThrow('"append"');
        expect(await read(store, COUNT)).toBeUndefined();
    });

    test('replaces and empties a collection without touching others', async () => {
        await store.mergeCollection(CHATS, {[chat(1)]: {name: 'A'}, [chat(2)]: {name: 'B'}});
        await store.set(memberKey(CHAT_NOTES, 1), 'note');
        await store.setCollection(CHATS, {[chat(2)]: {pins: []}, [chat(3)]: {name: 'C'}});
        expect(await readAll(store, CHATS)).toEqual({[chat(2)]: {pins: []}, [chat(3)]: {name: 'C'}});
        await store.setCollection(CHATS, {});
        expect(await readAll(store, CHATS)).toEqual({});
        expect(await readAll(store, CHAT_NOTES)).toEqual({[memberKey(CHAT_NOTES, 1)]: 'note'});
    });

    test('clears all but the kept keys and collections, back to what they give at first', async () => {
        const other = start({storage: createBackend()(), initialKeyStates: {[COUNT]: 7}});
        expect(await read(other, COUNT)).toBe(7);
        await other.multiSet({[COUNT]: 8, [DRAFT]: {text: 'x'}, [chat(1)]: {name: 'A'}, [memberKey(CHAT_NOTES, 1)]: 'note'});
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
        await read(store, DRAFT);
        expect(heard).toEqual([undefined]);

        const write = store.set(COUNT, 1);
        expect(heard).toEqual([undefined]);
        await write;
        expect(heard).toEqual([undefined, 1]);

        await store.set(COUNT, 1);
        store.disconnect(connection);
        await store.set(COUNT, 2);
        expect(heard).toEqual([undefined, 1]);
    });

    test('keeps the identity of everything that did not change', async () => {
        await store.multiSet({[chat(1)]: {name: 'A', owner: {id: 1}, pins: ['x']}, [chat(2)]: {name: 'B'}});
        const before = await readAll(store, CHATS);
        await store.update([setUpdate(chat(1), {name: 'A2', owner: {id: 1}, pins: ['x']}), mergeUpdate(chat(2), {name: 'B'})]);
        const after = await readAll(store, CHATS);
        expect(after).not.toBe(before);
        expect(after[chat(1)]?.owner).toBe(before[chat(1)]?.owner);
        expect(after[chat(1)]?.pins).toBe(before[chat(1)]?.pins);
        expect(after[chat(2)]).toBe(before[chat(2)]);
        expect(before[chat(1)]?.name).toBe('A');

        await store.set(chat(2), {name: 'B'});
        expect(await readAll(store, CHATS)).toBe(after);
    });

    test('never changes what a caller gave or a subscriber got', async () => {
        // Writing to a frozen record throws.
        const given = Object.freeze({name: 'A', owner: Object.freeze({id: 1})});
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
        store.merge(chat(1), {pins: ['x']});
        store.merge(chat(1), {pins: null});
        store.set(chat(2), given);
        await store.merge(chat(2), {owner: {id: 2}});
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
        expect(whole).toEqual([[2, CHATS, undefined]]);
        expect(members).toEqual([
            [chat(1), 'A'],
            [chat(2), 'B'],
        ]);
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
        await read(store, DRAFT);
        expect(heard).toEqual([]);
        await store.set(COUNT, 2);
        expect(heard).toEqual([2]);
    });

    test('drops writes to members that stand for no record', async () => {
        const other = start({storage: createBackend()(), skippableCollectionMemberIDs: ['undefined', '']});
        await other.multiSet({[chat('undefined')]: {name: 'A'}, [chat('')]: {name: 'B'}, [chat(1)]: {name: 'C'}});
        expect(await readAll(other, CHATS)).toEqual({[chat(1)]: {name: 'C'}});
    });

    test('goes on when a subscriber fails', async () => {
        const error = jest.spyOn(console, 'error').mockImplementation(() => {});
        const heard: unknown[] = [];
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

describe.each(Object.entries(backends).slice(1))('after a restart with %s', (_name, createBackend) => {
    let createStorage: ReturnType<typeof createBackend>;
    beforeEach(() => {
        createStorage = createBackend();
    });

    async function restart(store: KorundStore, options: KorundOptions = {}) {
        await store.close();
        openStores = openStores.filter((one) => one !== store);
        return start({storage: createStorage(), ...options});
    }

    test('finds what was written and not what was removed', async () => {
        const store = start({storage: createStorage(), memoryOnlyKeys: [DRAFT]});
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

    test('merges into records that were not in memory yet, in order', async () => {
        const store = start({storage: createStorage()});
        await store.multiSet({[chat(1)]: {name: 'A', pins: ['x']}, [chat(2)]: {name: 'B'}, [COUNT]: 1});
        const next = await restart(store, {evictableKeys: [CHATS]});
        next.merge(chat(1), {name: 'A2'});
        next.set(COUNT, 2);
        next.merge(chat(1), {owner: {id: 3}});
        await next.set(COUNT, 3);
        expect(await read(next, chat(1))).toEqual({name: 'A2', pins: ['x'], owner: {id: 3}});
        expect(await read(next, COUNT)).toBe(3);
        expect(Object.keys(await readAll(next, CHATS))).toEqual([chat(1), chat(2)]);
    });

    test('lets unused members leave memory and finds them again', async () => {
        const store = start({storage: createStorage(), evictableKeys: [CHATS], maxCachedKeysCount: 20});
        const heard: unknown[] = [];
        store.connect({key: chat(0), callback: (value) => heard.push(value?.name)});
        for (let id = 0; id < 100; id++) {
            await store.set(chat(id), {name: `chat ${id}`});
        }
        await store.merge(chat(1), {pins: ['late']});
        expect(await read(store, chat(1))).toEqual({name: 'chat 1', pins: ['late']});
        expect(heard.at(-1)).toBe('chat 0');
        const all = await readAll(store, CHATS);
        expect(Object.keys(all)).toHaveLength(100);
        expect(all[chat(50)]).toEqual({name: 'chat 50'});
    });

    test('reads the rest when one value is damaged, and reports it without its content', async () => {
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
        expect(JSON.stringify(log.mock.calls)).not.toContain('secr');
    });

    test('has secrets sealed on disk, by path, by name and whole', async () => {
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
        expect(seal).not.toHaveBeenCalled();
        await store.close();
        openStores = [];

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

        const withoutKey = await restart(next, {...secrets, sealer: Promise.reject(new Error('locked'))});
        expect(await read(withoutKey, DRAFT)).toEqual({text: 'still open', cards: [{label: 'blue'}]});
        await withoutKey.merge(DRAFT, {password: 'hush-5'});
        expect(await read(withoutKey, DRAFT)).toMatchObject({password: 'hush-5'});
    });
});

test('rejects writes while the disk is full, keeps them in memory and brings them to disk with the next write', async () => {
    const records = new Map<string, string>();
    const disk = createMemoryStorage(records);
    let isFull = true;
    const store = start({
        storage: {
            ...disk,
            write: (changes) => (isFull ? Promise.reject(new Error('[SqlExecutionError] database or disk is full')) : disk.write(changes)),
        },
    });
    await expect(store.set(COUNT, 1)).rejects.toThrow('[SqlExecutionError]');
    expect(await read(store, COUNT)).toBe(1);
    expect(records.size).toBe(0);
    isFull = false;
    await store.set(chat(1), {name: 'A'});
    expect([...records.keys()]).toEqual([COUNT, chat(1)]);
});

test('a value that is no JSON fails alone', async () => {
    const records = new Map<string, string>();
    const store = start({storage: createMemoryStorage(records)});
    const circle: Record<string, unknown> = {};
    circle.self = [circle];
    const failing = store.multiSet({[DRAFT]: circle, [COUNT]: 1});
    await expect(failing).rejects.toThrow('"draft"');
    expect([...records]).toEqual([[COUNT, '1']]);
    await store.set(COUNT, 2);
});

test('a file that SQLite cannot read is replaced, and its error says what failed', async () => {
    const {writeFileSync} = jest.requireActual<typeof import('node:fs')>('node:fs');
    const path = join(folder, 'damaged.db');
    writeFileSync(path, 'this is no database'.repeat(100));
    const store = start({storage: createNodeSqliteStorage(path)});
    await store.set(COUNT, 1);
    expect(await read(store, COUNT)).toBe(1);
    expect(log).toHaveBeenCalledWith(expect.stringContaining('replaced'), {});

    const unreachable = start({storage: createNodeSqliteStorage(join(folder, 'missing', 'file.db'))});
    await expect(unreachable.set(COUNT, 1)).rejects.toThrow('[SqlExecutionError]');
    openStores = [store];
    await expect(unreachable.close()).rejects.toThrow('[SqlExecutionError]');
});

test('windows of one browser see what the others write', async () => {
    const name = 'korund-windows';
    const [first, second] = [start({storage: createIndexedDBStorage(name)}), start({storage: createIndexedDBStorage(name)})];
    await Promise.all([read(first, COUNT), read(second, COUNT)]);
    const change = new Promise((resolve) => {
        second.connect({key: chat(1), callback: (value) => value && resolve(value)});
    });
    await first.set(chat(1), {name: 'A'});
    expect(await change).toEqual({name: 'A'});
    await second.merge(chat(1), {pins: ['x']});
    await new Promise((resolve) => {
        first.connect({key: chat(1), callback: (value) => value?.pins && resolve(value)});
    });
    expect(await read(first, chat(1))).toEqual({name: 'A', pins: ['x']});
});
