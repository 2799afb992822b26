/*
 * Gives the parameter shapes for messages, reading, rooms, tasks and onboarding as five separate
 * maps from command to shape, joined at the end into one exported type. The maps hold types only,
 * and code that looks up a command in the joined type gets the shape from whichever group declares
 * it. Many commands require IDs of report actions or reports that are yet to be created, so the
 * caller must have those IDs before it builds the request.
 */
import type {FileObject, NotificationPreference, RoomVisibility, WriteCapability} from '@/types';
import type {READ_COMMANDS} from '../read';
import type {WRITE_COMMANDS} from '../write';
import type {CommaList, JsonText, NoParameters, Read, Write} from './shared';

/**
 * Most of these address a message by `reportID` and `reportActionID` together. Flagging, the
 * whispers and HORAVEL_REMOVE_OOO_EVENT take `reportActionID` without the report.
 */
type MessageParameters = {
    /** At least a text or a file. */
    [WRITE_COMMANDS.ADD_COMMENT]: {
        /**
         * Just the two IDs are required by the type. It also accepts a call with neither
         * `reportComment` nor `file`, so the caller has to keep the rule above.
         */
        reportID: string;
        reportActionID: string;
        /** HTML */
        reportComment?: string;
        file?: FileObject;
        timezone?: JsonText;
        clientCreatedTime?: string;
        idempotencyKey?: string;
    };
    [WRITE_COMMANDS.UPDATE_COMMENT]: {reportID: string; reportActionID: string /** HTML */; reportComment: string};
    [WRITE_COMMANDS.DELETE_COMMENT]: {reportID: string; reportActionID: string};
    [WRITE_COMMANDS.FLAG_COMMENT]: {severity: string; reportActionID: string; isDevRequest: boolean};
    /** `emojiCode` is the name of the emoji. */
    [WRITE_COMMANDS.ADD_EMOJI_REACTION]: {reportID: string; reportActionID: string; emojiCode: string; skinTone: number; createdAt: string};
    /**
     * Unlike adding, this takes no `skinTone`, so the parameters can't say which tone of the emoji
     * is meant.
     */
    [WRITE_COMMANDS.REMOVE_EMOJI_REACTION]: {reportID: string; reportActionID: string; emojiCode: string};
    [WRITE_COMMANDS.DISMISS_TRACK_EXPENSE_ACTIONABLE_WHISPER]: {reportActionID: string};
    [WRITE_COMMANDS.HORAVEL_REMOVE_OOO_EVENT]: {googleEventID: string; reportActionID: string};
} & Record<Write<'RESOLVE_ACTIONABLE_MENTION_WHISPER' | 'RESOLVE_ACTIONABLE_REPORT_MENTION_WHISPER'>, {reportActionID: string; resolution: string}>;

type ReadingParameters = {
    [WRITE_COMMANDS.OPEN_REPORT]: {
        /**
         * The one required field: `{reportID: '12'}` is a complete set of parameters. The groups
         * below are optional as a whole, and the type doesn't tie their members together, so a
         * half-filled group still compiles.
         */
        reportID: string;
        /** A message to open the chat at. */
        reportActionID?: string;
        /** For somebody who is not signed in. */
        skipReauthentication?: boolean;

        // Only for a chat that is being made
        createdReportActionID?: string;
        emailList?: CommaList;
        accountIDList?: CommaList;
        parentReportActionID?: string;
        parentReportID?: string;
        reportName?: string;
        chatType?: string;
        file?: FileObject;
        optimisticAccountIDList?: CommaList;
        shouldRetry?: boolean;

        // Only for the thread of an expense
        transactionID?: string;
        moneyRequestPreviewReportActionID?: string;
    };
    [WRITE_COMMANDS.READ_NEWEST_ACTION]: {reportID: string; lastReadTime: string};
    /**
     * Shares `lastReadTime` with READ_NEWEST_ACTION, but can also name a message.
     */
    [WRITE_COMMANDS.MARK_AS_UNREAD]: {reportID: string; lastReadTime: string; reportActionID?: string};
    [WRITE_COMMANDS.MARK_ALL_MESSAGES_AS_READ]: {reportIDList: string[]};
    [READ_COMMANDS.SEARCH_FOR_REPORTS]: {searchInput: string; canCancel: boolean};
    [READ_COMMANDS.SEARCH_FOR_ROOMS_TO_MENTION]: {query: string; policyID: string};
    [READ_COMMANDS.GET_REPORT_PRIVATE_NOTE]: {reportID: string};
    [READ_COMMANDS.OPEN_ROOM_MEMBERS_PAGE]: {reportID: string};
} & Record<Read<'GET_NEWER_ACTIONS' | 'GET_OLDER_ACTIONS'>, {reportID: string; reportActionID: string}>;

type RoomParameters = {
    [WRITE_COMMANDS.ADD_WORKSPACE_ROOM]: {
        policyID?: string;
        /**
         * Required together with `createdReportActionID`, so both IDs are chosen before the room
         * is requested, whereas even the name may be left out.
         */
        reportID: string;
        createdReportActionID: string;
        reportName?: string;
        visibility?: RoomVisibility;
        writeCapability?: WriteCapability;
        description?: string;
    };
    [WRITE_COMMANDS.TOGGLE_PINNED_CHAT]: {reportID: string; pinnedValue: boolean};
    [WRITE_COMMANDS.UPDATE_REPORT_NOTIFICATION_PREFERENCE]: {reportID: string; notificationPreference: NotificationPreference};
    [WRITE_COMMANDS.UPDATE_REPORT_WRITE_CAPABILITY]: {reportID: string; writeCapability: WriteCapability};
    [WRITE_COMMANDS.UPDATE_REPORT_PRIVATE_NOTE]: {reportID: string /** HTML */; privateNotes: string};
    [WRITE_COMMANDS.UPDATE_ROOM_VISIBILITY]: {reportID: string; visibility: RoomVisibility};
    [WRITE_COMMANDS.UPDATE_ROOM_DESCRIPTION]: {reportID: string /** HTML */; description: string; reportActionID: string};
    [WRITE_COMMANDS.UPDATE_ROOM_AVATAR]: {reportID: string; file?: FileObject; reportActionID: string};
    /**
     * The name travels as `policyRoomName` here, but as `reportName` for group chats and trip
     * rooms, which also send no report action ID.
     */
    [WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME]: {reportID: string; policyRoomName: string; renamedRoomReportActionID: string};
    [WRITE_COMMANDS.UPDATE_GROUP_CHAT_AVATAR]: {reportID: string; file?: FileObject};
    /** {accountID: role} */
    [WRITE_COMMANDS.UPDATE_GROUP_CHAT_MEMBER_ROLES]: {reportID: string; memberRoles: JsonText};
    /**
     * Account IDs go as a number array here and as a `CommaList` for group chats, so a list built
     * for one can't simply be reused for the other.
     */
    [WRITE_COMMANDS.REMOVE_FROM_ROOM]: {reportID: string; targetAccountIDs: number[]};
    [WRITE_COMMANDS.REMOVE_FROM_GROUP_CHAT]: {reportID: string; accountIDList: CommaList};
} & Record<Write<'UPDATE_GROUP_CHAT_NAME' | 'UPDATE_TRIP_ROOM_NAME'>, {reportID: string; reportName: string}> &
    Record<
        Write<'INVITE_TO_GROUP_CHAT' | 'INVITE_TO_ROOM'>,
        {
            reportID: string;
            inviteeEmails: string[];
            /** Only the accounts made up on this device, for people whom it has not met. */
            accountIDList?: CommaList;
        }
    > &
    Record<Write<'LEAVE_GROUP_CHAT' | 'LEAVE_ROOM'>, {reportID: string}>;

/**
 * Tasks are addressed by `taskReportID`, and every command also requires the ID of the report
 * action that records its change, under a name of its own.
 */
type TaskParameters = {
    [WRITE_COMMANDS.CREATE_TASK]: {
        taskReportID: string;
        createdTaskReportActionID: string;
        parentReportID: string;
        parentReportActionID: string;
        htmlTitle: string;
        description: string;
        assignee?: string;
        assigneeAccountID?: number;
        /** The chat with the assignee, where the task is told too. */
        assigneeChatReportID?: string;
        assigneeChatReportActionID?: string;
        assigneeChatCreatedReportActionID?: string;
    };
    /**
     * Title and description are each optional, so one can be sent without the other. The assignee
     * has a separate command because it brings the IDs of the assignee's chat along.
     */
    [WRITE_COMMANDS.EDIT_TASK]: {taskReportID: string; htmlTitle?: string; description?: string; editedTaskReportActionID: string};
    [WRITE_COMMANDS.EDIT_TASK_ASSIGNEE]: {
        taskReportID: string;
        assignee?: string;
        assigneeAccountID?: number;
        editedTaskReportActionID: string;
        assigneeChatReportID?: string;
        assigneeChatReportActionID?: string;
        assigneeChatCreatedReportActionID?: string;
    };
    [WRITE_COMMANDS.COMPLETE_TASK]: {taskReportID: string; completedTaskReportActionID: string};
    [WRITE_COMMANDS.REOPEN_TASK]: {taskReportID: string; reopenedTaskReportActionID: string};
    [WRITE_COMMANDS.CANCEL_TASK]: {taskReportID: string; cancelledTaskReportActionID: string};
};

type OnboardingParameters = {
    [WRITE_COMMANDS.COMPLETE_GUIDED_SETUP]: {
        engagementChoice: string;
        firstName: string;
        lastName: string;
        actorAccountID: number;
        /** The messages and tasks that the device has made already. */
        guidedSetupData: JsonText;
        paymentSelected?: string;
        companySize?: string;
        /**
         * The one field of this command that admits `null` besides being left out, so code that
         * reads it must handle both.
         */
        userReportedIntegration?: string | null;
        policyID?: string;
        selfDMReportID?: string;
        selfDMCreatedReportActionID?: string;
    };
    [WRITE_COMMANDS.DISMISS_PRODUCT_TRAINING]: {name: string; dismissedMethod: 'click' | 'x'};
    [WRITE_COMMANDS.SEND_SCHEDULE_CALL_NUDGE]: {accountID: number; reportID: string};
    [READ_COMMANDS.GET_GUIDE_CALL_AVAILABILITY_SCHEDULE]: {reportID: string};
} & Record<Write<'SELF_TOUR_VIEWED'>, NoParameters>;

/**
 * A command belongs in one group only. If two groups declared the same key, the intersection would
 * merge their shapes without an error here: `{value: string}` and `{value: number}` would leave
 * `value` as `never`, and no call could satisfy it.
 */
export type ChatParameters = MessageParameters & ReadingParameters & RoomParameters & TaskParameters & OnboardingParameters;
