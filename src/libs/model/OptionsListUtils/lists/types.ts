import type {CONST} from '@/CONST';
import type {Maybe, OptionData, ValueOf} from '@/types';

/** A row as the lists of the kit take it. */
export type Option = OptionData & {keyForList: string; isDisabled?: boolean};

/** All that a picker may choose from. Its rows are entries (`entries.ts`): enough to find and to order them, not to draw them. */
export type OptionList = {reports: readonly Option[]; personalDetails: readonly Option[]};

/** What a picker offers. */
export type Options = {
    recentReports: Option[];
    personalDetails: Option[];
    userToInvite: Option | null;
    currentUserOption?: Option | null;
    workspaceChats?: Option[];
    selfDMChat?: Option;
};

/** What tells one chosen row from another. */
export type OptionIdentity = Partial<Pick<OptionData, 'accountID' | 'login' | 'reportID'>>;

/** A login, or a report's ID, is left out when it is marked true. */
export type LoginMarks = Readonly<Record<string, boolean>>;

export type PreviewConfig = {
    /** The second line is the last message, where there is one. */
    showChatPreviewLine?: boolean;
    /** A workspace's own chats keep their subtitle all the same. */
    forcePolicyNamePreview?: boolean;
};

type IOUAction = ValueOf<typeof CONST.IOU.ACTION>;

export type ValidReportConfig = {
    /** Without them, the user's own. */
    betas?: Maybe<readonly string[]>;
    /** Chats with people, and the people themselves. On by default. */
    includeP2P?: boolean;
    /** Groups and rooms. */
    includeMultipleParticipantReports?: boolean;
    includeOwnedWorkspaceChats?: boolean;
    includeThreads?: boolean;
    includeMoneyRequests?: boolean;
    includeTasks?: boolean;
    /** On by default. */
    includeReadOnly?: boolean;
    includeSelfDM?: boolean;
    includeInvoiceRooms?: boolean;
    includeDomainEmail?: boolean;
    /** Threads that the user doesn't follow. */
    excludeHiddenThreads?: boolean;
    excludeNonAdminWorkspaces?: boolean;
    isRestrictedToPreferredPolicy?: boolean;
    preferredPolicyID?: string;
    loginsToExclude?: LoginMarks;
    action?: IOUAction;
};

export type DisplayConfig = PreviewConfig & {
    action?: IOUAction;
    selectedOptions?: readonly OptionIdentity[];
    /** On by default. Otherwise only unread chats are bold. */
    shouldBoldTitleByDefault?: boolean;
    /** Expense chats go by the name of their workspace, and into a list of their own. */
    shouldSeparateWorkspaceChat?: boolean;
    isPerDiemRequest?: boolean;
    /** The red dot. On by default. */
    showRBR?: boolean;
    /** The green dot. */
    shouldShowGBR?: boolean;
    shouldUnreadBeBold?: boolean;
};

export type OrderConfig = {
    preferChatRoomsOverThreads?: boolean;
    /** The expense chat of the active workspace comes first. */
    preferPolicyExpenseChat?: boolean;
    preferRecentExpenseReports?: boolean;
};

export type InviteConfig = {
    /** On by default. */
    canInviteUser?: boolean;
    excludeLogins?: LoginMarks;
    loginsToExclude?: LoginMarks;
    selectedOptions?: readonly OptionIdentity[];
    /** A bare name will do, as for the attendees of an expense. */
    shouldAcceptName?: boolean;
};

export type GetOptionsConfig = ValidReportConfig &
    DisplayConfig &
    OrderConfig &
    InviteConfig & {
        /** On by default. Without it there are only people. */
        includeRecentReports?: boolean;
        /** False: only chats, as for a place to share something in. */
        includePeople?: boolean;
        includeCurrentUser?: boolean;
        includeUserToInvite?: boolean;
        /** The chosen rows stay in their places, marked. Otherwise they are left out. */
        includeSelectedOptions?: boolean;
        shouldSeparateSelfDMChat?: boolean;
        canShowProbewick?: boolean;
        searchString?: string;
        /** The most rows of chats and people together. Only those are written out, so a picker gives it and raises it as its list is scrolled. */
        maxElements?: number;
        /** The most chats, so that the people below them stay within reach. */
        maxRecentReportsToShow?: number;
    };
