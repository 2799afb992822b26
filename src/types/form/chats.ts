/*
 * Names the inputs of the forms for rooms, chats, notes and tasks, and derives the type of each
 * form's values from those names. The last form is the exception: its input is known only at run
 * time, so it has no constants and accepts any key.
 */
import type {RoomVisibility, WriteCapability} from '../report';
import type {FormValues} from './values';

export const NewRoomFormInputIDs = {
    ROOM_NAME: 'roomName',
    REPORT_DESCRIPTION: 'reportDescription',
    POLICY_ID: 'policyID',
    WRITE_CAPABILITY: 'writeCapability',
    VISIBILITY: 'visibility',
} as const;
/**
 * Visibility and write capability are limited to the values that a report itself allows, so other
 * text is rejected when compiling.
 */
export type NewRoomForm = FormValues<typeof NewRoomFormInputIDs, {visibility: RoomVisibility; writeCapability: WriteCapability}>;

export const NewChatNameFormInputIDs = {NEW_CHAT_NAME: 'newChatName'} as const;
export type NewChatNameForm = FormValues<typeof NewChatNameFormInputIDs>;

export const RoomNameFormInputIDs = {ROOM_NAME: 'roomName'} as const;
export type RoomNameForm = FormValues<typeof RoomNameFormInputIDs>;

export const ReportDescriptionFormInputIDs = {REPORT_DESCRIPTION: 'reportDescription'} as const;
export type ReportDescriptionForm = FormValues<typeof ReportDescriptionFormInputIDs>;

export const PrivateNotesFormInputIDs = {PRIVATE_NOTES: 'privateNotes'} as const;
export type PrivateNotesForm = FormValues<typeof PrivateNotesFormInputIDs>;

export const NewTaskFormInputIDs = {TASK_TITLE: 'taskTitle', TASK_DESCRIPTION: 'taskDescription'} as const;
export type NewTaskForm = FormValues<typeof NewTaskFormInputIDs>;

/**
 * Named differently from the inputs for a new task: title here, taskTitle there. Values cannot be
 * passed between the two forms unchanged.
 */
export const EditTaskFormInputIDs = {TITLE: 'title', DESCRIPTION: 'description'} as const;
export type EditTaskForm = FormValues<typeof EditTaskFormInputIDs>;

/** One input, named by the key of the report field. */
export type ReportFieldsEditForm = Record<string, string>;
