import {createStore, type Store} from 'tinybase';
import {Audience, buildChanges, buildChats, buildMessages, SINGLE_MERGES, watchedIDs} from './data';

/** Laid over what is there, as an answer of the server is. */
function load(store: Store): number {
    const chats = buildChats();
    const messages = buildMessages();
    const start = performance.now();
    store.transaction(() => {
        for (const chat of chats) {
            store.setPartialRow('chats', chat.reportID, chat);
        }
        for (const [reportID, list] of messages) {
            for (const message of list) {
                store.setPartialRow('messages', message.reportActionID, {...message, reportID});
            }
        }
    });
    return performance.now() - start;
}

function subscribe(store: Store): Audience {
    const audience = new Audience();
    for (const id of watchedIDs) {
        store.addRowListener('chats', id, () => audience.hearChat(id, store.getRow('chats', id) as Parameters<Audience['hearChat']>[1]));
    }
    store.addTableListener('chats', () => {
        const chats = store.getTable('chats');
        audience.hearAll((id) => chats[id]?.lastMessageText as string | undefined);
    });
    return audience;
}

export async function runTinyBase() {
    const store = createStore();
    const loadTime = load(store);
    const audience = subscribe(store);

    const changes = buildChanges();
    let start = performance.now();
    store.transaction(() => {
        for (const {id, patch} of changes) {
            store.setPartialRow('chats', id, patch);
        }
    });
    const atOnce = performance.now() - start;
    audience.check(changes);

    const singleChanges = buildChanges().slice(0, SINGLE_MERGES);
    start = performance.now();
    for (const {id, patch} of singleChanges) {
        store.setPartialRow('chats', id, patch);
    }
    const oneByOne = performance.now() - start;
    audience.check(singleChanges);
    return {loadTime, atOnce, oneByOne};
}
