/*
 * Runs a whole store against a disk that is a plain Map of JSON strings, and checks what reads,
 * computations, indexes and outlines give while records are written, loaded, cleared or changed by
 * another window. A test opens a store, wraps a read in a computation that logs its results,
 * writes, and then compares the log, the number of runs and the disk. The clock is faked, so timed
 * work happens when a test moves the time on, while promises and `setImmediate` go on as usual.
 * Stores are collected in one list and closed after the test that opened them.
 */
import {
    type CollectionKey,
    Computation,
    createKorund,
    type KorundKey,
    type KorundOptions,
    type KorundStorage,
    type KorundStore,
    memberKey,
    mergeUpdate,
} from '.';
import {createMemoryStorage} from './storage/memory';

type Chat = {name?: string; room?: string; parentID?: string; ownerID?: string};
type Messages = Record<string, {text: string; isPinned?: boolean}>;

const CHATS = 'chat_' as CollectionKey<Chat>;
const MESSAGES = 'messages_' as CollectionKey<Messages>;
const DRAFTS = 'draft_' as CollectionKey<string>;
const PEOPLE = 'people' as KorundKey<Record<string, {name?: string; login?: string}>>;
const NAMES = 'names' as KorundKey<Record<string, string>>;
const chat = (id: number | string) => memberKey(CHATS, id);
const messages = (id: number) => memberKey(MESSAGES, id);

/**
 * Exactly what `makeOutline` gives for `WHOLE`: message 1 is pinned and stays, message 2 is not
 * and drops out. A read that returns `PINNED` therefore came from the outline, and one that
 * returns `WHOLE` from the record itself.
 */
const PINNED = {1: {text: 'Rules', isPinned: true}};
const WHOLE = {...PINNED, 2: {text: 'Hello'}};
const makeOutline = (whole: Messages) => Object.fromEntries(Object.entries(whole).filter(([, message]) => message.isPinned));

const stores: KorundStore[] = [];

/**
 * Returns before anything is read from the storage, for tests that look at the time before loading
 * ends. Options are spread last, so one that is passed replaces the whole default of that name and
 * is not merged into it.
 */
function start(storage?: KorundStorage, options?: KorundOptions): KorundStore {
    const store = createKorund();
    store.init({
        keys: {CHATS, MESSAGES, DRAFTS},
        storage,
        lateKeys: [CHATS],
        evictableKeys: [MESSAGES, DRAFTS],
        outlines: {[MESSAGES]: {key: 'outline_', make: makeOutline, keptCount: 1}},
        ...options,
    });
    stores.push(store);
    return store;
}

async function open(storage?: KorundStorage, options?: KorundOptions): Promise<KorundStore> {
    const store = start(storage, options);
    await store.load();
    return store;
}

/**
 * Values are strings, as on the disk, so comparing a disk with such a map also compares the order
 * of properties inside a record. The order of the keys in the map itself doesn't matter.
 */
const diskWith = (records: Record<string, unknown>) => new Map(Object.entries(records).map(([key, value]) => [key, JSON.stringify(value)]));
/**
 * `setImmediate` is not faked, so this waits for a real turn of the event loop, and promise
 * callbacks that are already queued run before it. Work behind a timer stays where it is.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/** Two windows of one browser. */
async function openWindows(disk: Map<string, string>): Promise<[KorundStore, KorundStore]> {
    // A slot for each window, 0 and 1, so that `1 - own` is the other one. It is empty until that
    // window registers its listener, hence the optional call below.
    const listeners: Array<(keys: readonly string[]) => void> = [];
    const storageOf = (own: number): KorundStorage => {
        const storage = createMemoryStorage(disk);
        return {
            ...storage,
            // The other window is told after the write has ended, and gets just the keys. It has
            // to read the values from the shared map, which by then has them.
            write: (changes) => storage.write(changes).then(() => listeners[1 - own]?.([...changes.keys()])),
            onForeignWrite: (listener) => {
                listeners[own] = listener;
            },
        };
    };
    // The elements are awaited in turn, so the second window starts on a disk that the first has
    // finished loading from.
    return [await open(storageOf(0)), await open(storageOf(1))];
}

/** What a screen would show, and how often it was computed. */
function watch<Value>(compute: () => Value) {
    // The mock counts runs, and `shown` counts news. They differ when a run gives a result equal
    // to the last one: `run` goes up and `shown` stays as it is.
    const run = jest.fn(compute);
    const computation = new Computation(run);
    // The first value is read before the computation is watched, so `shown` begins with what was
    // known at the start, often undefined.
    const shown = [computation.get()];
    const stop = computation.watch(() => shown.push(computation.get()));
    return {shown, run, stop, get: () => computation.get()};
}

// The clock stands, so that work in slices takes no pause on a busy machine.
beforeEach(() => jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick']}));
// `splice(0)` empties the shared list while handing over its stores, so the next test doesn't
// close them again.
afterEach(async () => {
    await Promise.all(stores.splice(0).map((store) => store.close()));
    jest.useRealTimers();
});

describe.each([
    ['watched', true],
    ['unwatched', false],
])('a %s computation', (_name, isWatched) => {
    // Each function gets the store once and returns the read. The index or the computed entries
    // are thus made a single time, outside the computation, and have to follow the changes
    // themselves.
    test.each<[string, (store: KorundStore) => () => string | undefined]>([
        ['a record', (store) => () => store.get(chat(1))?.name],
        ['a field', (store) => () => store.getField(chat(1), 'name')],
        ['a collection', (store) => () => store.getAll(CHATS)[chat(1)]?.name],
        [
            'an index',
            (store) => {
                const byRoom = store.index(CHATS, ({room}) => room);
                return () => byRoom.get('hall')[0]?.name;
            },
        ],
        [
            'a computed entry',
            (store) => {
                const names = store.computeEach(CHATS, ({name}) => name);
                return () => names.get('1');
            },
        ],
        [
            'all computed entries',
            (store) => {
                const names = store.computeEach(CHATS, ({name}) => name);
                return () => names.getAll()[1];
            },
        ],
    ])('of %s is never stale', async (_what, makeRead) => {
        const disk = diskWith({[chat(1)]: {name: 'From disk', room: 'hall'}});
        let hearOfWrite = (_keys: readonly string[]) => {};
        const onForeignWrite = (listener: typeof hearOfWrite) => {
            hearOfWrite = listener;
        };
        // Not `open`: the first run has to happen while the record is still on its way, which is
        // the leading undefined in `shown`.
        const store = start({...createMemoryStorage(disk), onForeignWrite});
        const {get, shown, stop} = watch(makeRead(store));
        // Without a watcher nobody tells the computation to run again, so `get` itself must find
        // out that its last result is out of date.
        if (!isWatched) {
            stop();
        }
        await settle();
        expect(get()).toBe('From disk');

        // Merges of one turn may change one object in place.
        for (const name of ['A', 'B']) {
            store.merge(chat(1), {name: 'Unseen'});
            store.merge(chat(1), {name});
            expect(get()).toBe(name);
        }
        await settle();

        // Written past the store, which can't know of it until it hears the key.
        disk.set(chat(1), JSON.stringify({name: 'Other window', room: 'hall'}));
        hearOfWrite([chat(1)]);
        await settle();
        expect(get()).toBe('Other window');

        await store.clear();
        expect(get()).toBeUndefined();
        await store.set(chat(1), {name: 'Next person', room: 'hall'});
        expect(get()).toBe('Next person');
        // The loop has no pause, so its four merges belong to one turn, and a watcher hears the
        // last name, B, but neither A nor Unseen. The direct reads in the loop still saw A at
        // once. The unwatched log ends with its first value because it was stopped before the
        // record arrived.
        expect(shown).toEqual(isWatched ? [undefined, 'From disk', 'B', 'Other window', undefined, 'Next person'] : [undefined]);
    });
});

test('a computation runs again only for what it read last, and an equal result is no news', async () => {
    const store = await open();
    await store.multiSet({[chat(1)]: {ownerID: '7'}, [PEOPLE]: {7: {name: 'Ann'}, 8: {name: 'Ben'}}});
    // The array is a new object at each run, so results must be compared by content for an equal
    // one to count as no news.
    const {shown, run} = watch(() => [store.getField(PEOPLE, store.get(chat(1))?.ownerID ?? '')?.name]);

    await store.update([mergeUpdate(PEOPLE, {8: {name: 'Benno'}}), mergeUpdate(chat(2), {name: 'Other'})]);
    expect(run).toHaveBeenCalledTimes(1);
    await store.merge(PEOPLE, {7: {login: 'ann@example.com'}});
    await store.merge(chat(1), {ownerID: '8'});
    await store.merge(PEOPLE, {7: {name: 'Anna'}});
    // Run 2 came from Ann's login, as her entry was read, but its result was equal. Run 3 came
    // from the new owner. Anna's name caused none, because the last run had read entry 8 and no
    // longer entry 7.
    expect(run).toHaveBeenCalledTimes(3);
    await store.merge(PEOPLE, {8: {name: 'Ben'}});
    expect(shown).toEqual([['Ann'], ['Benno'], ['Ben']]);
});

test('records that share an ID are told apart, also while they do not exist', async () => {
    const store = await open();
    const draft = memberKey(DRAFTS, 1);
    await store.set(chat(1), {name: 'A'});
    const name = watch(() => store.getMember(CHATS, '1')?.name);
    const text = watch(() => store.get(draft));
    await store.set(draft, 'Hello');
    await store.set(memberKey(MESSAGES, 1), WHOLE);
    await store.set(chat(1), {name: 'B'});
    await store.set(draft, null);
    expect([name.shown, text.shown]).toEqual([
        ['A', 'B'],
        [undefined, 'Hello', undefined],
    ]);
    // The name ran for A and B, the text for undefined, Hello and undefined again. The write to
    // the messages with the same ID 1 added a run to neither.
    expect([name.run, text.run].map(({mock}) => mock.calls.length)).toEqual([2, 3]);
});

test.each([2, 3, 20])('of %i watchers of one record each is told, until it stops', async (count) => {
    const store = await open();
    const watchers = Array.from({length: count}, () => {
        const listener = jest.fn();
        return {listener, stop: new Computation(() => store.get(chat(1))).watch(listener)};
    });
    // One watcher leaves after each write, so the number of listeners shrinks from `count` to none
    // while the others must still be told.
    for (const [index, {stop}] of watchers.entries()) {
        await store.set(chat(1), {name: `Name ${index}`});
        stop();
    }
    await store.set(chat(1), {name: 'Unheard'});
    // The watcher at index 0 hears one write, the next one two, and so on: 1, 2, 3 for three
    // watchers. The last write comes after all have stopped and adds nothing.
    expect(watchers.map(({listener}) => listener.mock.calls.length)).toEqual(watchers.map((_watcher, index) => index + 1));
});

test('an index looks only at changed members, and its other lists keep their identity', async () => {
    const store = await open();
    const getRoom = jest.fn(({room}: Chat) => room);
    const byRoom = store.index(CHATS, getRoom);
    await store.multiSet({[chat(1)]: {room: 'hall'}, [chat(2)]: {room: 'hall'}, [chat(3)]: {room: 'attic'}, [chat(4)]: {}});
    // Writing members doesn't compute the index; that waits for the first `get`.
    expect(getRoom).not.toHaveBeenCalled();
    const attic = byRoom.get('attic');

    getRoom.mockClear();
    store.merge(chat(1), {room: 'cellar'});
    // Read in the same turn as the merge. Chat 4 has no room, yet the list for undefined is empty:
    // a member without a value is left out of the index.
    expect([byRoom.get('hall'), byRoom.get('cellar'), byRoom.get(undefined)]).toEqual([[{room: 'hall'}], [{room: 'cellar'}], []]);
    expect(byRoom.get('attic')).toBe(attic);
    expect(getRoom).toHaveBeenCalledTimes(1);

    await store.update([mergeUpdate(chat(4), {room: 'attic'}), mergeUpdate(chat(1), {room: 'attic', name: 'A'})]);
    // Chat 1 stands last although its key sorts first, so newcomers are put at the end of a list
    // in the order of their changes.
    expect(byRoom.get('attic')).toEqual([{room: 'attic'}, {room: 'attic'}, {room: 'attic', name: 'A'}]);
    await store.update([mergeUpdate(chat(3), {room: null}), mergeUpdate(chat(4), null), mergeUpdate(chat(2), {name: 'B'})]);
    // `byRoom.get` is handed over without its object, so it must work without `this`. Hall is
    // renewed although its membership is the same, since chat 2 itself has changed.
    expect(['attic', 'hall', 'cellar'].map(byRoom.get)).toEqual([[{room: 'attic', name: 'A'}], [{room: 'hall', name: 'B'}], []]);
});

test('an index of fields follows changed and removed entries', async () => {
    const store = await open();
    const byLogin = store.indexFields(PEOPLE, ({login}) => login);
    const {shown, run} = watch(() => byLogin.get('ann')[0]?.name);
    await store.set(PEOPLE, {7: {login: 'ann', name: 'Ann'}, 8: {login: 'ben'}});
    await store.merge(PEOPLE, {8: {name: 'Ben'}});
    // Ben's name changes an entry under another login, so the list for `ann` stays the same and
    // the second run remains the last one.
    expect(run).toHaveBeenCalledTimes(2);
    await store.merge(PEOPLE, {7: null, 8: {login: 'ann'}});
    await store.clear();
    expect(shown).toEqual([undefined, 'Ann', 'Ben', undefined]);
});

describe('computed entries', () => {
    async function openWithNames(options?: KorundOptions) {
        const store = await open(undefined, options);
        const computed: string[] = [];
        // The function asks for the name of the parent through the very entries it computes, so a
        // name depends on those above it. The declared return type is needed because TypeScript
        // can't infer `names` from a function that uses `names`.
        const names = store.computeEach(CHATS, ({name, parentID}, id): string => {
            computed.push(id);
            if (name === 'Odd') {
                throw new Error('An odd record');
            }
            return [names.get(parentID), name].filter(Boolean).join('/');
        });
        await store.multiSet({[chat(1)]: {name: 'A'}, [chat(2)]: {name: 'B', parentID: '1'}, [chat(3)]: {name: 'C'}});
        return {store, names, computed};
    }

    test('are computed when asked for, also under a key of the store', async () => {
        const {store, names, computed} = await openWithNames();
        store.deriveEntries(NAMES, names);
        expect(store.getField(NAMES, '2')).toBe('A/B');
        // The ID is noted before the parent is asked for, so 2 comes ahead of 1. Chat 3 was not
        // needed and not computed.
        expect(computed).toEqual(['2', '1']);

        const callback = jest.fn();
        store.connect({key: NAMES, callback});
        await settle();
        await store.merge(chat(3), {room: 'hall'});
        await store.clear();
        // The room of chat 3 is no part of a name, so that merge brings no call between the first
        // value and the empty one.
        expect(callback.mock.calls.map(([value]) => value)).toEqual([{1: 'A', 2: 'A/B', 3: 'C'}, {}]);
    });

    test('tell a subscriber just those that changed', async () => {
        const {store, names, computed} = await openWithNames();
        const told: unknown[] = [];
        const stop = names.subscribe((changes) => told.push(Object.fromEntries(changes)));
        await settle();
        computed.length = 0;
        await store.merge(chat(1), {name: 'X'});
        // Chat 2 was not written, but its name contains that of chat 1.
        expect(computed.sort()).toEqual(['1', '2']);
        await store.merge(chat(3), {room: 'hall'});
        await store.multiSet({[chat(1)]: null, [chat(4)]: {name: 'D'}});
        stop();
        await store.merge(chat(4), {name: 'E'});
        // The strict comparison matters: a removed entry must be told as a key with undefined,
        // which `toEqual` would not tell from a missing key. Chat 2 becomes plain B in the same
        // message, as its parent is gone.
        expect(told).toStrictEqual([
            {1: 'A', 2: 'A/B', 3: 'C'},
            {1: 'X', 2: 'X/B'},
            {1: undefined, 2: 'B', 4: 'D'},
        ]);
    });

    test('survive records that name each other, and one that cannot be computed', async () => {
        const log = jest.fn();
        const {store, names} = await openWithNames({log});
        await store.update([mergeUpdate(chat(1), {parentID: '2'}), mergeUpdate(chat(3), {name: 'Odd'})]);
        // Chats 1 and 2 are now each other's parents. Both still get an entry, whereas the one
        // whose function throws is left out and logged.
        expect(Object.keys(names.getAll())).toEqual(['1', '2']);
        expect(log).toHaveBeenCalledTimes(1);
        await store.update([mergeUpdate(chat(1), {parentID: null}), mergeUpdate(chat(3), {name: 'C'})]);
        expect(names.getAll()).toEqual({1: 'A', 2: 'A/B', 3: 'C'});
    });
});

test('a record on disk is fetched for whoever asks, and `load` waits for it', async () => {
    const store = await open(createMemoryStorage(diskWith({draft_1: 'One', draft_2: 'Two'})));
    // Drafts stay on disk at the start. This read returns undefined and at the same time asks for
    // the record, so nobody has to load draft 1 explicitly.
    const {shown} = watch(() => store.get(memberKey(DRAFTS, 1)));
    const areLoaded = watch(() => store.isLoaded(DRAFTS));
    await store.load([memberKey(DRAFTS, 2)]);
    expect(store.get(memberKey(DRAFTS, 2))).toBe('Two');
    await settle();
    // The collection counts as loaded when none of its members is on disk alone, so it turns true
    // once both drafts have come.
    expect([shown, areLoaded.shown]).toEqual([
        [undefined, 'One'],
        [false, true],
    ]);
});

describe('the first screen of a large account', () => {
    const FIRST = 'first' as KorundKey<readonly string[]>;
    const drawChat = (store: KorundStore, id: number) => () => {
        const byRoom = store.index(CHATS, ({room}) => room);
        const names = store.computeEach(CHATS, ({name, room}) => name && `${name}, ${byRoom.get(room).length}`);
        return [names.get(String(id)), store.get(messages(id))];
    };

    async function restart(first: unknown) {
        // 600 chats in 300 rooms, so two share each room: chat 7 is with chat 307, as 307 % 300 is
        // 7.
        const chats = Object.fromEntries(Array.from({length: 600}, (_, id) => [chat(id), {name: `Chat ${id}`, room: `${id % 300}`}]));
        const disk = diskWith({...chats, [messages(7)]: WHOLE, outline_7: PINNED, ...(first ? {[FIRST]: first} : {})});
        let show = () => {};
        const isShown = new Promise<void>((resolve) => {
            show = resolve;
        });
        const store = start(createMemoryStorage(disk), {firstScreen: {key: FIRST, isShown}});
        for (let turn = 0; turn < 3; turn++) {
            await settle();
        }
        const countLoaded = () => Object.keys(store.getAll(CHATS)).length;
        return {store, disk, show, countLoaded};
    }

    test('is read ahead of the others at the next start, with all that it was made of', async () => {
        const before = await restart(undefined);
        expect(before.countLoaded()).toBe(600);
        before.store.noteFirstScreen(drawChat(before.store, 7));
        await settle();
        const noted = JSON.parse(before.disk.get(FIRST) ?? '');
        // Chat 307 is noted because its room was counted for the name of chat 7. Of the messages
        // the outline is noted, not the record, as the outline is what was shown.
        expect(noted).toEqual([chat(307), chat(7), 'outline_7']);

        // The noted list may be older than the disk, so a key without a record must do no harm.
        const {store, show, countLoaded} = await restart([...noted, chat('gone')]);
        expect(drawChat(store, 7)()).toEqual(['Chat 7, 2', PINNED]);
        // Two chats are in memory, but the count already covers all 600 keys, and the collection
        // is not yet called loaded.
        expect([countLoaded(), store.count(CHATS), store.isLoaded(CHATS)]).toEqual([2, 600, false]);
        show();
        await store.load();
        expect([countLoaded(), store.isLoaded(CHATS)]).toEqual([600, true]);
    });

    test('holds up no record that somebody asks for or writes, and the others not for long', async () => {
        const {store, disk, countLoaded} = await restart([chat(7)]);
        const {shown} = watch(() => store.get(chat(8))?.name);
        const told = jest.fn();
        store.connect({key: chat(9), callback: told});
        await store.merge(chat(10), {room: 'hall'});
        await settle();
        expect(shown).toEqual([undefined, 'Chat 8']);
        expect(told.mock.calls).toEqual([[{name: 'Chat 9', room: '9'}, chat(9)]]);
        expect(JSON.parse(disk.get(chat(10)) ?? '')).toEqual({name: 'Chat 10', room: 'hall'});
        // Chat 7 was noted, 8 was read, 9 was connected to and 10 was merged into, which needed
        // its name from disk.
        expect(countLoaded()).toBe(4);
        await jest.advanceTimersByTimeAsync(1000);
        // `show` was never called here: after a second the rest is read anyway.
        expect(countLoaded()).toBe(600);
    });
});

describe('outlines', () => {
    const onDisk = (id: number) => ({[messages(id)]: WHOLE, [`outline_${id}`]: PINNED});

    test('are saved in one write with their record, answer for it after a restart, and go with it', async () => {
        const disk = new Map<string, string>();
        const storage = createMemoryStorage(disk);
        const write = jest.spyOn(storage, 'write');
        await (await open(storage)).set(messages(1), WHOLE);
        expect(write.mock.calls.map(([changes]) => [...changes.keys()])).toEqual([[messages(1), 'outline_1']]);

        const store = await open(storage);
        expect([store.get(messages(1)), store.isLoaded(messages(1))]).toEqual([PINNED, false]);
        // The collections passed here are the ones to keep, and their outlines stay with them, so
        // the disk is unchanged.
        await store.clear([MESSAGES]);
        expect(disk).toEqual(diskWith(onDisk(1)));
        store.clear();
        expect(store.get(messages(1))).toBeUndefined();
        await settle();
        expect(disk.size).toBe(0);
    });

    test('of many records fit what was written while they were made', async () => {
        const disk = new Map<string, string>();
        const store = await open(createMemoryStorage(disk));
        const heard: unknown[] = [];
        store.connect({key: messages(1), initWithStoredValues: false, callback: (value) => heard.push(value)});
        const many = Array.from({length: 600}, (_none, id) => id);
        const saving = store.multiSet(Object.fromEntries(many.map((id) => [messages(id), WHOLE])));
        // Lets the large write begin, so that the merge below falls into the middle of it.
        await Promise.resolve();
        const added = {3: {text: 'New', isPinned: true}};
        void store.merge(messages(1), added);
        await saving;
        expect(heard).toEqual([{...WHOLE, ...added}]);
        expect(disk).toEqual(diskWith({...Object.assign({}, ...many.map(onDisk)), [messages(1)]: {...WHOLE, ...added}, outline_1: {...PINNED, ...added}}));
    });

    test('a merge into a record on disk holds no read up, loses nothing, and is told and saved with the rest of its turn', async () => {
        const disk = diskWith(onDisk(1));
        const storage = createMemoryStorage(disk);
        const store = await open(storage);
        const write = jest.spyOn(storage, 'write');
        const added = {3: {text: 'New', isPinned: true}};
        const seen: unknown[] = [];
        // Reads the messages at the moment when the change of the chat is told, which shows
        // whether the merge into the record on disk was complete by then.
        store.connect({key: chat(1), initWithStoredValues: false, callback: () => seen.push(store.get(messages(1)))});

        const saving = store.merge(messages(1), added);
        store.merge(chat(1), {name: 'Later'});
        // In the same turn only the outline is in memory, so the added message is shown on top of
        // it. Message 2 appears once the record has been read.
        expect([store.get(messages(1)), store.get(chat(1))]).toEqual([{...PINNED, ...added}, {name: 'Later'}]);
        await saving;
        expect(seen).toEqual([{...WHOLE, ...added}]);
        expect(write).toHaveBeenCalledTimes(1);
        expect(disk).toEqual(diskWith({[messages(1)]: {...WHOLE, ...added}, outline_1: {...PINNED, ...added}, [chat(1)]: {name: 'Later'}}));
    });

    test('a sign-out while a merge waits for the disk brings nothing back', async () => {
        const disk = diskWith(onDisk(1));
        const store = await open(createMemoryStorage(disk));
        // The merge is called first and has to wait for the record; the clearing follows one
        // promise step later, while it waits.
        await Promise.all([store.merge(messages(1), {3: {text: 'New'}}), Promise.resolve().then(() => store.clear())]);
        await settle();
        expect([store.get(messages(1)), disk.size]).toEqual([undefined, 0]);
    });

    test('whole records leave memory unless they are shown or were used last', async () => {
        const store = await open(createMemoryStorage());
        const inMemory = () => [1, 2, 3, 4].filter((id) => store.isLoaded(messages(id)));
        const connection = store.connect({key: messages(1), callback: () => {}});
        const {shown} = watch(() => store.get(messages(2)));
        await store.multiSet(Object.fromEntries([1, 2, 3, 4].map((id) => [messages(id), WHOLE])));
        await jest.advanceTimersByTimeAsync(3000);
        // Record 1 stays for its connection, and 4 is the one that `keptCount` allows, being used
        // last. A computation doesn't hold a whole record, so 2 leaves although it is watched.
        expect(inMemory()).toEqual([1, 4]);
        // When the whole record leaves, the watcher falls back to the outline.
        expect(shown).toEqual([undefined, WHOLE, PINNED]);

        store.disconnect(connection);
        await jest.advanceTimersByTimeAsync(3000);
        expect(inMemory()).toHaveLength(1);
        await store.load([messages(2)]);
        expect(store.get(messages(2))).toEqual(WHOLE);
    });

    test('are made for a device that has none, and those without a record are removed', async () => {
        // Two halves that don't fit: a record without an outline, and an outline without a record.
        const disk = diskWith({[messages(1)]: WHOLE, outline_2: PINNED});
        const store = await open(createMemoryStorage(disk));
        const {get} = watch(() => store.get(messages(1)));
        await settle();
        expect([get(), store.isLoaded(messages(1))]).toEqual([PINNED, false]);
        expect(disk).toEqual(diskWith(onDisk(1)));
    });

    test('another window follows by the outline alone', async () => {
        const [first, second] = await openWindows(diskWith(onDisk(1)));
        const {shown} = watch(() => [second.get(messages(1)), second.get(messages(2))]);
        await first.update([mergeUpdate(messages(1), {1: {isPinned: null}}), mergeUpdate(messages(2), WHOLE)]);
        await settle();
        expect([shown.at(-1), second.isLoaded(messages(1)), second.isLoaded(messages(2))]).toEqual([[{}, PINNED], false, false]);

        await second.merge(messages(2), {3: {text: 'Reply'}});
        await settle();
        // The second window had just the outline of this record, without message 2. That it is
        // still there shows that the reply was merged into the whole record from disk.
        expect(Object.keys(first.get(messages(2)) ?? {})).toEqual(['1', '2', '3']);
        await first.clear();
        await settle();
        expect(shown.at(-1)).toEqual([undefined, undefined]);
    });
});
