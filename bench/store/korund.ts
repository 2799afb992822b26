import {type CollectionKey, createKorund, type KorundOptions, type KorundStore, memberKey} from '../../src/korund';
import {Audience, buildChanges, buildChats, buildMessages, type Chat, type Message, SINGLE_MERGES, watchedIDs} from './data';

export const CHATS = 'report_' as CollectionKey<Chat>;
const MESSAGES = 'reportActions_' as CollectionKey<Record<string, Message>>;
export const KEYS = {COLLECTION: {CHATS, MESSAGES}};

/** The records as an answer of the server brings them. */
function buildAnswer() {
    const chats = Object.fromEntries(buildChats().map((chat) => [memberKey(CHATS, chat.reportID), chat]));
    const messages = Object.fromEntries(
        [...buildMessages()].map(([id, list]) => [memberKey(MESSAGES, id), Object.fromEntries(list.map((message) => [message.reportActionID, message]))]),
    );
    return {chats, messages};
}

async function load(store: KorundStore) {
    const {chats, messages} = buildAnswer();
    const start = performance.now();
    void store.mergeCollection(CHATS, chats);
    await store.mergeCollection(MESSAGES, messages);
    return performance.now() - start;
}

function subscribe(store: KorundStore): Audience {
    const audience = new Audience();
    for (const id of watchedIDs) {
        store.connect({key: memberKey(CHATS, id), callback: (chat) => chat && audience.hearChat(id, chat)});
    }
    store.connect({key: CHATS, waitForCollectionCallback: true, callback: (chats) => audience.hearAll((id) => chats[memberKey(CHATS, id)]?.lastMessageText)});
    return audience;
}

export async function prepare(options: KorundOptions = {}) {
    const store = createKorund();
    store.init({keys: KEYS, ...options});
    const loadTime = await load(store);
    const audience = subscribe(store);
    await store.merge(memberKey(CHATS, 'none'), {});
    return {store, loadTime, audience};
}

export async function mergeAtOnce(store: KorundStore, audience: Audience) {
    const changes = buildChanges();
    const start = performance.now();
    let last: Promise<void> | undefined;
    for (const {id, patch} of changes) {
        last = store.merge(memberKey(CHATS, id), patch);
    }
    await last;
    const time = performance.now() - start;
    audience.check(changes);
    return time;
}

export async function mergeOneByOne(store: KorundStore, audience: Audience) {
    const changes = buildChanges().slice(0, SINGLE_MERGES);
    const start = performance.now();
    for (const {id, patch} of changes) {
        await store.merge(memberKey(CHATS, id), patch);
    }
    const time = performance.now() - start;
    audience.check(changes);
    return time;
}
