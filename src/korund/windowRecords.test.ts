/*
 * Opens several stores in one process, each playing a browser window, and checks which records
 * stay with one window and which are shared. All stores of a test write to one map that stands for
 * the disk, while each gets its own map for its tab. Closing a store and opening another on the
 * same tab map plays a reload. The writes of one store are told to the others, so tests wait with
 * `nextTask` before they look at another window.
 */
import {type CollectionKey, createKorund, type KorundKey, type KorundStorage, type KorundStore, memberKey} from '.';
import {nextTask} from './nextTask';
import {createMemoryStorage} from './storage/memory';

type Letter = {to?: string; text?: string; password?: string};

const LETTER = 'letter' as KorundKey<Letter>;
const PAGES = 'page_' as CollectionKey<string>;
const NAME = 'name' as KorundKey<string>;
const LAST_CLEARING = 'lastClearing' as KorundKey<number>;
const KEYS = {LETTER, NAME, LAST_CLEARING, COLLECTION: {PAGES}};
const page = (id: number) => memberKey(PAGES, id);

/** What the browser keeps for a window, also after it has been closed. */
type Tab = Map<string, string>;

const log = jest.fn();
let disk: Map<string, string>;
let longTexts: Map<string, string>;
let hearWrites: Set<(keys: readonly string[]) => void>;
let openStores: KorundStore[] = [];

beforeEach(() => {
    disk = new Map();
    longTexts = new Map();
    hearWrites = new Set();
    log.mockClear();
});
// `splice(0)` empties the list while it hands out the stores, so the next test starts with none.
afterEach(() => Promise.all(openStores.splice(0).map((store) => store.close())));

/** Opens a window, or loads it anew when its tab is given. */
async function open(tab: Tab = new Map(), writeText = (key: string, text: string) => void tab.set(key, text)): Promise<KorundStore> {
    const memory = createMemoryStorage(disk);
    // Does nothing until the store registers its listener. `write` compares with it to leave out
    // the window that wrote.
    let hear = (_keys: readonly string[]) => {};
    const storage: KorundStorage = {
        ...memory,
        // The disk has the changes before the other windows hear of them, so one that reads at
        // once finds the new texts.
        write: async (changes) => {
            await memory.write(changes);
            for (const tell of [...hearWrites].filter((one) => one !== hear)) {
                tell([...changes.keys()]);
            }
        },
        onForeignWrite: (listener) => {
            hear = listener;
            hearWrites.add(listener);
        },
        // A closed window hears nothing more, so it learns of a later clearing only when its tab
        // is opened again.
        close: async () => void hearWrites.delete(hear),
        ofWindow: {
            // Hands out a copy: `WindowRecords` deletes entries from the map it gets, and the tab
            // must not lose them by that.
            readAll: () => new Map(tab),
            // Removing goes past `writeText`, so it still works in a test where writing throws.
            write: (key, text) => void (text === null ? tab.delete(key) : writeText(key, text)),
            longTexts: createMemoryStorage(longTexts),
        },
    };
    const store = createKorund();
    // Base64 can be undone by `open` and hides the plain word, which is enough to see whether a
    // password was sealed on its way to the tab.
    store.init({
        keys: KEYS,
        log,
        storage,
        windowRecords: {keys: [LETTER, PAGES], clearingKey: LAST_CLEARING},
        sealedFields: {[LETTER]: ['password']},
        sealer: {seal: (text) => Buffer.from(text).toString('base64'), open: (sealed) => Buffer.from(sealed, 'base64').toString()},
    });
    // Listed before loading, so `afterEach` closes it even when `load` fails.
    openStores.push(store);
    await store.load();
    return store;
}

async function close(store: KorundStore) {
    // Taken off the list first, so `afterEach` does not close it a second time.
    openStores = openStores.filter((one) => one !== store);
    await store.close();
}

test('each window has its own, and a reload finds them again', async () => {
    const tab: Tab = new Map();
    const otherTab: Tab = new Map();
    const [first, second] = [await open(tab), await open(otherTab)];
    await first.multiSet({[LETTER]: {to: 'Leo', password: 'secret'}, [page(1)]: 'one', [NAME]: 'Maya'});
    await second.merge(LETTER, {text: 'Hello'});
    await nextTask();
    expect([second.get(LETTER), second.getAll(PAGES), second.get(NAME)]).toEqual([{text: 'Hello'}, {}, 'Maya']);

    await second.multiSet({[LETTER]: null, [page(1)]: null, [NAME]: 'Ann'});
    await nextTask();
    expect([first.get(LETTER), first.get(page(1)), first.get(NAME)]).toEqual([{to: 'Leo', password: 'secret'}, 'one', 'Ann']);
    // The clearing key is there although nothing was cleared: the first window to start on an
    // empty disk writes it.
    expect([...disk.keys()].sort()).toEqual([LAST_CLEARING, NAME].sort());
    expect([...tab.values()].join()).not.toContain('secret');

    await close(first);
    const reloaded = await open(tab);
    expect([reloaded.get(LETTER), reloaded.getAll(PAGES)]).toEqual([{to: 'Leo', password: 'secret'}, {[page(1)]: 'one'}]);
    expect((await open(otherTab)).get(LETTER)).toBeUndefined();
});

test('a copied window begins with the same and goes its own way', async () => {
    const tab: Tab = new Map();
    const original = await open(tab);
    await original.set(LETTER, {to: 'Leo'});
    // The copied map carries the clearing mark too. It equals the one on disk, so the copy keeps
    // the texts.
    const copy = await open(new Map(tab));
    await copy.merge(LETTER, {to: 'Priya'});
    await nextTask();
    expect([original.get(LETTER), copy.get(LETTER)]).toEqual([{to: 'Leo'}, {to: 'Priya'}]);
});

test('clearing the store removes them from all windows, those too that are closed and opened again', async () => {
    const closedTab: Tab = new Map();
    const otherTab: Tab = new Map();
    const [first, other, closed] = [await open(), await open(otherTab), await open(closedTab)];
    await Promise.all([first, other, closed].map((store) => store.set(LETTER, {to: 'Leo'})));
    await close(closed);
    const clearing = first.clear([LETTER, NAME]);
    // Begun while the clearing is still under way and not awaited. It has to outlive the clearing,
    // as the last line of the test checks.
    void first.set(page(1), 'after');
    await clearing;
    await nextTask();
    // The closed tab still holds its letter and the old mark. On opening, the mark differs from
    // the one on disk, and all its texts are dropped.
    expect([first.get(LETTER), other.get(LETTER), (await open(closedTab)).get(LETTER)]).toEqual([undefined, undefined, undefined]);
    expect([...otherTab.keys()]).toEqual([LAST_CLEARING]);

    // What is begun afterwards counts.
    await other.set(LETTER, {to: 'Priya'});
    await close(other);
    expect((await open(otherTab)).get(LETTER)).toEqual({to: 'Priya'});
    expect(first.get(page(1))).toBe('after');
});

test('when the browser has emptied the disk, nobody knows whose they are', async () => {
    const tab: Tab = new Map();
    const store = await open(tab);
    await store.set(LETTER, {to: 'Leo'});
    await close(store);
    // Takes the clearing key away as well. Without it the window forgets its texts, even though
    // its own mark was never out of date.
    disk.clear();
    expect((await open(tab)).get(LETTER)).toBeUndefined();
});

test('what all windows have shared before belongs to the first that starts', async () => {
    // The first window copies the letter and the page into its tab and deletes them from the disk,
    // so the second finds only the name.
    disk.set(LETTER, '{"to":"Leo"}').set(page(1), '"one"').set(NAME, '"Maya"');
    const tab: Tab = new Map();
    const first = await open(tab);
    expect([first.get(LETTER), first.get(page(1)), first.get(NAME)]).toEqual([{to: 'Leo'}, 'one', 'Maya']);
    const second = await open();
    expect([second.get(LETTER), second.getAll(PAGES), second.get(NAME)]).toEqual([undefined, {}, 'Maya']);
    await close(first);
    expect((await open(tab)).get(LETTER)).toEqual({to: 'Leo'});
});

test('one that finds no room costs only itself, and a reload finds nothing rather than an older state', async () => {
    const tab: Tab = new Map();
    const store = await open(tab, (key, text) => {
        // The second letter holds 50 times 5 characters, 250 in all, and is refused. The short
        // texts and the clearing mark pass.
        if (text.length > 100) {
            throw new Error('QuotaExceededError');
        }
        tab.set(key, text);
    });
    await store.multiSet({[LETTER]: {text: 'short'}, [page(1)]: 'one'});
    await store.multiSet({[LETTER]: {text: 'long '.repeat(50)}, [page(1)]: 'two', [NAME]: 'Maya'});
    // One entry in the log means that the page and the name were written without trouble, and that
    // removing the older letter worked.
    expect(log.mock.calls).toEqual([[expect.stringContaining('no room'), expect.objectContaining({key: LETTER})]]);
    await close(store);
    const reloaded = await open(tab);
    expect([reloaded.get(LETTER), reloaded.get(page(1)), reloaded.get(NAME)]).toEqual([undefined, 'two', 'Maya']);
});

test('a long one lies apart and is found again, and goes with what takes its place and with all others', async () => {
    // 30,000 times 5 characters make 150,000, above the 100,000 from which a text lies apart.
    const text = 'long '.repeat(30_000);
    const tab: Tab = new Map();
    const otherTab: Tab = new Map();
    const [store, other] = [await open(tab), await open(otherTab)];
    await Promise.all([store.set(LETTER, {text}), other.set(LETTER, {text, to: 'Priya'})]);
    await store.merge(LETTER, {to: 'Leo'});
    // The merge stored the whole letter at a new place and removed the old one, so there is one
    // long text for each window, not three. The tab holds only a short reference.
    expect([longTexts.size, [...tab.values()].join('').length < 1000]).toEqual([2, true]);
    await close(store);
    const reloaded = await open(tab);
    expect([reloaded.get(LETTER), other.get(LETTER)]).toEqual([
        {text, to: 'Leo'},
        {text, to: 'Priya'},
    ]);

    await reloaded.set(LETTER, {text: 'short'});
    // The short letter replaces a reference, so the text behind it goes. The other window's text
    // is younger than a day and stays.
    expect(longTexts.size).toBe(1);
    // Closed before the clearing, so its long text has to be removed by the window that clears.
    await close(other);
    await reloaded.clear();
    await nextTask();
    expect([longTexts.size, (await open(otherTab)).get(LETTER)]).toEqual([0, undefined]);
});
