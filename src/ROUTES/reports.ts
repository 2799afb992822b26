/*
 * Builds the addresses of reports, chats, rooms, profiles, tasks and attachments. Most entries
 * hand a pattern and a naming function to `defineRoute`, often one shared from `values`. Two need
 * rules of their own: the attachment route drops all its parameters when there is no source, and
 * the report route drops the message when there is no report. Both are prepared above the table
 * and then placed in it, so callers use `getRoute` in the same way everywhere.
 */
import {defineRoute, type PathValue, type RouteObject, withQuery} from './defineRoute';
import {byReport, byReportWithBackTo, withBackTo} from './values';
/** Everything that an opened attachment is shown with. The values come from messages of other people too, so each one is encoded. */
export type AttachmentRouteParams = {
    /**
     * An empty string or 0 counts as no source.
     */
    source?: string | number;
    type?: string;
    reportID?: string;
    attachmentID?: string;
    accountID?: PathValue;
    /**
     * Only true reaches the address. False and undefined both leave the parameter out, so a reader
     * has to take its absence as false.
     */
    isAuthTokenRequired?: boolean;
    /**
     * May hold `&` and `=`. A file named `a&isAuthTokenRequired=true` is written as
     * `a%26isAuthTokenRequired%3Dtrue`, so its name can't set another parameter.
     */
    originalFileName?: string;
    attachmentLink?: string;
    hashKey?: PathValue;
};

/** Without a source there is nothing to show, so the bare route is left as it is. */
export function getAttachmentModalScreenRoute(url: string, params?: AttachmentRouteParams): string {
    // The other parameters go too: `{source: '', reportID: '1'}` gives just `attachment`.
    if (!params?.source) {
        return url;
    }
    // The fields are picked by name, so extra properties on the object never get into the address.
    // A field added to the type has to be added here and in the call below as well.
    const {source, type, reportID, attachmentID, accountID, isAuthTokenRequired, originalFileName, attachmentLink, hashKey} = params;
    // Undefined values are left out, and the rest keep the order of this object. Changing the
    // order changes the address, which the tests compare as a whole string.
    return withQuery(url, {
        source,
        type,
        reportID,
        attachmentID,
        accountID,
        isAuthTokenRequired: isAuthTokenRequired || undefined,
        originalFileName,
        attachmentLink,
        hashKey,
    });
}

/**
 * One constant serves the type, the pattern and the builder, so the three can't drift apart.
 */
const REPORT_ATTACHMENTS_PATH = 'attachment';

/**
 * Written out instead of made by `defineRoute`, because its builder has to apply the rule about a
 * missing source. The last type argument describes what the page reads back: an address holds only
 * text, so a numeric source or an account ID comes back as a string, and any of them may be
 * absent.
 */
const REPORT_ATTACHMENTS: RouteObject<
    typeof REPORT_ATTACHMENTS_PATH,
    [params?: AttachmentRouteParams],
    Partial<Record<keyof AttachmentRouteParams, string>>
> = {
    route: REPORT_ATTACHMENTS_PATH,
    // Without parameters this is the bare `attachment`.
    getRoute: (params) => getAttachmentModalScreenRoute(REPORT_ATTACHMENTS_PATH, params),
};

/**
 * `referrer` and `backTo` have no segment in the pattern, so they go into the query: `123`, `456`,
 * `a&b` and `/search` give `r/123/456?referrer=a%26b&backTo=%2Fsearch`. An empty reportID is
 * reported with the message below, but a path is still returned. `getReportRoute` wraps this
 * builder, and its regular expression adds the slash only to an `r` that has none, so `('',
 * '456')` ends as `r/` and `r/123` stays as it is.
 */
const REPORT_WITH_ID = defineRoute(
    'r/:reportID?/:reportActionID?',
    (reportID: PathValue, reportActionID?: string, referrer?: string, backTo?: string) => ({reportID, reportActionID, referrer, backTo}),
    [{needs: ['reportID'], message: 'Invalid reportID is used to build the REPORT_WITH_ID route'}],
);

/** Without a report there is no message to show, and its ID would be read as that of a report. */
const getReportRoute: typeof REPORT_WITH_ID.getRoute = (reportID, reportActionID, referrer, backTo) =>
    REPORT_WITH_ID.getRoute(reportID, reportID ? reportActionID : undefined, referrer, backTo).replace(/^r(?!\/)/, 'r/');

/**
 * In REPORT_WITH_ID the new `getRoute` must stand after the spread, or the unwrapped builder would
 * win. Arguments are positional, and PROFILE takes `backTo` before `login`, although it names them
 * the other way round. Some fixed paths also fit a wider pattern: `r/1/participants/invite` fits
 * REPORT_PARTICIPANTS_DETAILS with `invite` as the accountID, and `r/1/details` fits
 * REPORT_WITH_ID. A new fixed segment should therefore be a word that can't be an ID.
 */
export const REPORTS_ROUTES = {
    HOME: 'home',
    /** The first segment of every report's path. */
    REPORT: 'r',
    REPORT_WITH_ID: {...REPORT_WITH_ID, getRoute: getReportRoute},
    DOVETTA: 'dovetta',
    TRACK_EXPENSE: 'track-expense',
    SUBMIT_EXPENSE: 'submit-expense',
    REPORT_ATTACHMENTS,
    REPORT_ADD_ATTACHMENT: defineRoute('r/:reportID/attachment/add', byReportWithBackTo),
    REPORT_AVATAR: defineRoute('r/:reportID/avatar', (reportID: PathValue, policyID?: string) => ({reportID, policyID})),
    PROFILE_AVATAR: defineRoute('a/:accountID/avatar', (accountID: PathValue, backTo?: string) => ({accountID, backTo})),
    NEW_CHAT: 'new/chat',
    NEW_ROOM: 'new/room',
    PROFILE: defineRoute('a/:accountID', (accountID: PathValue, backTo?: string, login?: string) => ({accountID, login, backTo})),
    NEW: 'new',
    NEW_CHAT_CONFIRM: 'new/chat/confirm',
    NEW_CHAT_EDIT_NAME: 'new/chat/confirm/name/edit',
    REPORT_WITH_ID_DETAILS: defineRoute('r/:reportID/details', byReportWithBackTo),
    REPORT_WITH_ID_DETAILS_SHARE_CODE: defineRoute('r/:reportID/details/share-code', byReportWithBackTo),
    REPORT_WITH_ID_DETAILS_EXPORT: defineRoute(
        'r/:reportID/details/export/:connectionName',
        (reportID: PathValue, connectionName: PathValue, backTo?: string) => ({reportID, connectionName, backTo}),
    ),
    REPORT_DESCRIPTION: defineRoute('r/:reportID/description', byReportWithBackTo),
    REPORT_VERIFY_ACCOUNT: defineRoute('r/:reportID/verify-account', byReport),
    REPORT_WITH_ID_CHANGE_WORKSPACE: defineRoute('r/:reportID/change-workspace', byReportWithBackTo),
    REPORT_CHANGE_APPROVER: defineRoute('r/:reportID/change-approver', byReportWithBackTo),
    REPORT_CHANGE_APPROVER_ADD_APPROVER: defineRoute('r/:reportID/change-approver/add', byReportWithBackTo),
    REPORT_SETTINGS: defineRoute('r/:reportID/settings', byReportWithBackTo),
    REPORT_SETTINGS_NAME: defineRoute('r/:reportID/settings/name', byReportWithBackTo),
    REPORT_SETTINGS_NOTIFICATION_PREFERENCES: defineRoute('r/:reportID/settings/notification-preferences', byReportWithBackTo),
    REPORT_SETTINGS_WRITE_CAPABILITY: defineRoute('r/:reportID/settings/who-can-post', byReportWithBackTo),
    REPORT_SETTINGS_VISIBILITY: defineRoute('r/:reportID/settings/visibility', byReportWithBackTo),
    REPORT_SETTINGS_REPORT_LAYOUT: defineRoute('r/:reportID/settings/report-layout', byReportWithBackTo),
    REPORT_PARTICIPANTS: defineRoute('r/:reportID/participants', byReportWithBackTo),
    REPORT_PARTICIPANTS_INVITE: defineRoute('r/:reportID/participants/invite', byReportWithBackTo),
    REPORT_PARTICIPANTS_DETAILS: defineRoute('r/:reportID/participants/:accountID', (reportID: PathValue, accountID: PathValue, backTo?: string) => ({
        reportID,
        accountID,
        backTo,
    })),
    REPORT_PARTICIPANTS_ROLE: defineRoute('r/:reportID/participants/:accountID/role', (reportID: PathValue, accountID: PathValue, backTo?: string) => ({
        reportID,
        accountID,
        backTo,
    })),
    ROOM_MEMBERS: defineRoute('r/:reportID/members', byReportWithBackTo),
    ROOM_INVITE: defineRoute('r/:reportID/members/invite', byReportWithBackTo),
    ROOM_MEMBER_DETAILS: defineRoute('r/:reportID/members/:accountID', (reportID: PathValue, accountID: PathValue, backTo?: string) => ({
        reportID,
        accountID,
        backTo,
    })),
    PRIVATE_NOTES_LIST: defineRoute('r/:reportID/notes', byReportWithBackTo),
    PRIVATE_NOTES_EDIT: defineRoute('r/:reportID/notes/:accountID/edit', (reportID: PathValue, accountID: PathValue, backTo?: string) => ({
        reportID,
        accountID,
        backTo,
    })),
    FLAG_COMMENT: defineRoute('flag/:reportID/:reportActionID', (reportID: PathValue, reportActionID: PathValue, backTo?: string) => ({
        reportID,
        reportActionID,
        backTo,
    })),
    NEW_TASK: defineRoute('new/task', withBackTo),
    NEW_TASK_DETAILS: defineRoute('new/task/details', withBackTo),
    NEW_TASK_TITLE: defineRoute('new/task/title', withBackTo),
    NEW_TASK_DESCRIPTION: defineRoute('new/task/description', withBackTo),
    NEW_TASK_ASSIGNEE: defineRoute('new/task/assignee', withBackTo),
    NEW_TASK_SHARE_DESTINATION: 'new/task/share-destination',
    TASK_TITLE: defineRoute('r/:reportID/title', byReportWithBackTo),
    TASK_ASSIGNEE: defineRoute('r/:reportID/assignee', byReportWithBackTo),
    SCHEDULE_CALL_BOOK: defineRoute('r/:reportID/schedule-call/book', byReport),
    SCHEDULE_CALL_CONFIRMATION: defineRoute('r/:reportID/schedule-call/confirmation', byReport),
} as const;
