export type Chat = {
    reportID: string;
    reportName: string;
    type: string;
    isPinned: boolean;
    lastMessageText: string;
    lastActorAccountID: number;
    lastVisibleActionCreated: string;
    lastReadTime: string;
};

export type Message = {reportActionID: string; actorAccountID: number; created: string; text: string};

export const CHATS = 5_000;
const MESSAGES_OF_A_CHAT = 20;
export const MERGES = 10_000;
export const SINGLE_MERGES = 100;
export const WATCHED_CHATS = 500;

function timeOf(minute: number): string {
    return new Date(Date.UTC(2025, 0, 1, 0, minute)).toISOString().replace('T', ' ').slice(0, -1);
}

export const chatIDs = Array.from({length: CHATS}, (_, index) => String(1_000_000 + index));
export const watchedIDs = chatIDs.filter((_, index) => index % (CHATS / WATCHED_CHATS) === 0);

/** Made anew for every round: libraries keep the objects that they are given, and some change them. */
export function buildChats(): Chat[] {
    return chatIDs.map((reportID, index) => ({
        reportID,
        reportName: `Chat ${index}`,
        type: 'chat',
        isPinned: index % 50 === 0,
        lastMessageText: `Message ${MESSAGES_OF_A_CHAT - 1} of chat ${index}`,
        lastActorAccountID: index % 97,
        lastVisibleActionCreated: timeOf(index),
        lastReadTime: timeOf(index),
    }));
}

export function buildMessages(): Map<string, Message[]> {
    return new Map(
        chatIDs.map((reportID, chat) => [
            reportID,
            Array.from({length: MESSAGES_OF_A_CHAT}, (_, index) => ({
                reportActionID: `${reportID}${String(index).padStart(4, '0')}`,
                actorAccountID: (chat + index) % 97,
                created: timeOf(chat + index),
                text: `Message ${index} of chat ${chat}`,
            })),
        ]),
    );
}

export type Change = {id: string; patch: Pick<Chat, 'lastMessageText' | 'lastActorAccountID' | 'lastVisibleActionCreated'>};

/** Each chat gets two new messages, in an order that jumps about. */
export function buildChanges(): Change[] {
    return Array.from({length: MERGES}, (_, index) => ({
        id: chatIDs[(index * 1_237) % CHATS] ?? '',
        patch: {lastMessageText: `New message ${index}`, lastActorAccountID: index % 89, lastVisibleActionCreated: timeOf(100_000 + index)},
    }));
}

/** What subscribers have heard. Every contestant must come to the same. */
export class Audience {
    private readonly texts = new Map<string, string>();
    private textsOfAll: ((id: string) => string | undefined) | undefined;

    hearChat(id: string, chat: Chat) {
        this.texts.set(id, chat.lastMessageText);
    }

    /** Gets all chats as they are now. The subscriber keeps them and compares, so later writes must leave them alone. */
    hearAll(textOf: (id: string) => string | undefined) {
        this.textsOfAll = textOf;
    }

    check(changes: readonly Change[]) {
        const last = new Map(changes.map(({id, patch}) => [id, patch.lastMessageText]));
        const isWrong = [...last].some(([id, text]) => this.textsOfAll?.(id) !== text || (this.texts.has(id) && this.texts.get(id) !== text));
        if (isWrong) {
            throw new Error('The subscribers did not hear what was written last.');
        }
    }
}
