import type {CONST} from '@/CONST';
import type {Errors, OfflineFeedback, ReceiptError} from './errors';
import type {OriginalMessage, ReportActionName} from './originalMessage';
import type {NotificationPreference, ReportStateNum, ReportStatusNum, ReportType} from './report';
import type {ValueOf} from './utils';

export type ModerationDecision = {
    decision: ValueOf<typeof CONST.MODERATION>;
    timestamp?: string;
};

/** A piece of a message, or of the name of its author. */
export type Message = {
    /** "TEXT" or "COMMENT"; older actions have more kinds. */
    type?: string;
    style?: string;
    text?: string;
    html?: string | null;
    /** The text in every language, where there is one. */
    translationKey?: string;
    isEdited?: boolean;
    /** The answer to a whisper's question. */
    resolution?: string;
    isDeletedParentAction?: boolean;
    isReversedTransaction?: boolean;
    deleted?: string | boolean;
    /** Only these accounts see the message. */
    whisperedTo?: number[];
    moderationDecision?: ModerationDecision;
    taskReportID?: string;
    reactions?: unknown;
    // Carried by the message of a cancelled payment
    cancellationReason?: string;
    expenseReportID?: string;
    amount?: number;
    currency?: string;
};

/** A message or event of a report. The form of `originalMessage` depends on the name. */
export type ReportAction<Name extends ReportActionName = ReportActionName> = Omit<OfflineFeedback, 'errors'> & {
    reportActionID: string;
    actionName: Name;
    originalMessage?: OriginalMessage<Name>;
    message?: Message[] | Message;
    /** The message as it was, while a change or a deletion waits for the server. */
    previousMessage?: Message[] | Message;
    created: string;
    lastModified?: string;
    reportID?: string;
    parentReportID?: string;
    /** Older form of `reportActionID`. */
    sequenceNumber?: number;
    previousReportActionID?: string;
    errors?: Errors<string | ReceiptError> | null;
    error?: string;

    // The author
    actorAccountID?: number;
    actorEmail?: string;
    person?: Message[];
    avatar?: string;
    automatic?: boolean;
    /** Who acted for the author, and the administrator who submitted in their place. */
    delegateAccountID?: number;
    adminAccountID?: number;
    accountID?: number;
    whisperedToAccountIDs?: number[];

    // How it is shown
    shouldShow?: boolean;
    isFirstItem?: boolean;
    isAttachmentOnly?: boolean;
    isAttachmentWithText?: boolean;
    isOptimisticAction?: boolean;
    attachmentInfo?: {uri?: string; name?: string; type?: string; size?: number; source?: string};
    linkMetadata?: LinkMetadata[];
    resolution?: string;

    // What hangs from it: a thread, a task or an expense report
    childReportID?: string;
    childReportName?: string;
    childType?: ReportType;
    childStateNum?: ReportStateNum;
    childStatusNum?: ReportStatusNum;
    childOwnerAccountID?: number;
    childManagerAccountID?: number;
    childReportNotificationPreference?: NotificationPreference;
    childVisibleActionCount?: number;
    childCommenterCount?: number;
    /** Account IDs parted by commas. */
    childOldestFourAccountIDs?: string;
    childLastVisibleActionCreated?: string;
    childLastReceiptTransactionIDs?: string;
    childLastActorAccountID?: number;
    childLastMoneyRequestComment?: string;
    childMoneyRequestCount?: number;
    /** By transaction ID, the time of the receipt. */
    childRecentReceiptTransactionIDs?: Record<string, string | null>;
};

export type LinkMetadata = {
    url?: string;
    image?: {height: number; width: number; url: string; type?: string};
    description?: string;
    title?: string;
    publisher?: string;
    logo?: {height: number; width: number; url: string};
};

/** The history of one report, by action ID. */
export type ReportActions = Record<string, ReportAction>;

/** What is being typed over messages that were sent before, by action ID. */
export type ReportActionDraft = {
    message: string;
    isTyped?: boolean;
    /** The text of the comment when the edit began. */
    original?: string;
};

export type ReportActionDrafts = Record<string, ReportActionDraft>;

/** What the user had written in a chat that is no longer open to them, by report ID. */
export type UnsentWords = Record<string, {chatName: string; text: string}>;

/** Who reacted with one emoji: by account ID, when and in which skin tones. */
export type EmojiReaction = OfflineFeedback & {
    createdAt: string;
    oldestTimestamp?: string;
    users: Record<string, EmojiReactionUser>;
};

export type EmojiReactionUser = OfflineFeedback & {
    id?: string;
    oldestTimestamp?: string;
    /** By skin tone; -1 is the tone that every emoji has. */
    skinTones: Record<string, string>;
};

/** The reactions to one message, by emoji name. */
export type ReportActionReactions = Record<string, EmojiReaction>;
