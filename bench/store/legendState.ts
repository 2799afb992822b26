import {batch, mergeIntoObservable, type Observable, observable} from '@legendapp/state';
import {Audience, buildChanges, buildChats, buildMessages, type Chat, type Message, SINGLE_MERGES, watchedIDs} from './data';

type State = {chats: Record<string, Chat>; messages: Record<string, Record<string, Message>>};

/** Laid over what is there, as an answer of the server is. */
function load(state: Observable<State>): number {
    const answer: State = {
        chats: Object.fromEntries(buildChats().map((chat) => [chat.reportID, chat])),
        messages: Object.fromEntries(
            [...buildMessages()].map(([id, list]) => [id, Object.fromEntries(list.map((message) => [message.reportActionID, message]))]),
        ),
    };
    const start = performance.now();
    mergeIntoObservable(state, answer);
    return performance.now() - start;
}

function subscribe(state: Observable<State>): Audience {
    const audience = new Audience();
    for (const id of watchedIDs) {
        state.chats[id]?.onChange(({value}) => audience.hearChat(id, value));
    }
    state.chats.onChange(({value}) => {
        const chats = {...value};
        audience.hearAll((id) => chats[id]?.lastMessageText);
    });
    return audience;
}

export async function runLegendState() {
    const state = observable<State>({chats: {}, messages: {}});
    const loadTime = load(state);
    const audience = subscribe(state);

    const changes = buildChanges();
    let start = performance.now();
    batch(() => {
        for (const {id, patch} of changes) {
            state.chats[id]?.assign(patch);
        }
    });
    const atOnce = performance.now() - start;
    audience.check(changes);

    const singleChanges = buildChanges().slice(0, SINGLE_MERGES);
    start = performance.now();
    for (const {id, patch} of singleChanges) {
        state.chats[id]?.assign(patch);
    }
    const oneByOne = performance.now() - start;
    audience.check(singleChanges);
    return {loadTime, atOnce, oneByOne};
}
