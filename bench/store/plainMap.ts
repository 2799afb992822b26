import {Audience, buildChanges, buildChats, buildMessages, type Change, type Chat, type Message, SINGLE_MERGES, watchedIDs} from './data';

type Listener = (chat: Chat) => void;

/** Many times as fast as `{...record, ...patch}`. */
function lay<Value extends object>(record: Value | undefined, patch: Partial<Value>): Value {
    if (!record) {
        return patch as Value;
    }
    const next = {...record};
    for (const field in patch) {
        next[field] = patch[field] as Value[typeof field];
    }
    return next;
}

/** The least that the work can cost: maps, copied records and a list of listeners for each key. */
export async function runPlainMap() {
    const chats = new Map<string, Chat>();
    const messages = new Map<string, Record<string, Message>>();
    const newChats = buildChats();
    const newMessages = [...buildMessages()].map(([id, list]) => [id, Object.fromEntries(list.map((message) => [message.reportActionID, message]))] as const);
    let start = performance.now();
    for (const chat of newChats) {
        chats.set(chat.reportID, lay(chats.get(chat.reportID), chat));
    }
    for (const [id, list] of newMessages) {
        messages.set(id, lay(messages.get(id), list));
    }
    const loadTime = performance.now() - start;

    const audience = new Audience();
    const listeners = new Map<string, Set<Listener>>(watchedIDs.map((id) => [id, new Set([(chat: Chat) => audience.hearChat(id, chat)])]));
    const merge = ({id, patch}: Change) => {
        const chat = chats.get(id);
        if (chat) {
            chats.set(id, lay(chat, patch));
        }
    };
    const tell = (changed: ReadonlySet<string>) => {
        for (const id of changed) {
            const chat = chats.get(id);
            if (chat) {
                for (const listener of listeners.get(id) ?? []) {
                    listener(chat);
                }
            }
        }
        const copy = new Map(chats);
        audience.hearAll((id) => copy.get(id)?.lastMessageText);
    };

    const changes = buildChanges();
    start = performance.now();
    const changed = new Set<string>();
    for (const change of changes) {
        merge(change);
        changed.add(change.id);
    }
    tell(changed);
    const atOnce = performance.now() - start;
    audience.check(changes);

    const singleChanges = buildChanges().slice(0, SINGLE_MERGES);
    start = performance.now();
    for (const change of singleChanges) {
        merge(change);
        tell(new Set([change.id]));
    }
    const oneByOne = performance.now() - start;
    audience.check(singleChanges);
    return {loadTime, atOnce, oneByOne};
}
