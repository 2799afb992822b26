import {WRITE_COMMANDS} from '@/COMMANDS';
import type {ApiRequest, ConflictActionData} from '@/types';

export type RequestMatcher = (request: ApiRequest) => boolean;

/** A request that has been tried may have reached the server, where nothing on this device can change it any more. */
function isUntried(request: ApiRequest): boolean {
    return !request.isRollback;
}

/** Keeps one request of a kind: the new one takes the place of the first that matches, and further ones go. */
export function resolveDuplicationConflictAction(persistedRequests: readonly ApiRequest[], matcher: RequestMatcher): ConflictActionData {
    const [first, ...others] = persistedRequests.flatMap((request, index) => (matcher(request) ? [index] : []));
    if (first === undefined) {
        return {conflictAction: {type: 'push'}};
    }
    if (others.length === 0) {
        return {conflictAction: {type: 'replace', index: first}};
    }
    return {conflictAction: {type: 'delete', indices: others, pushNewRequest: false, nextAction: {type: 'replace', index: first}}};
}

/** Switching a feature on and off again while nothing is sent leaves it as it was. */
export function resolveEnableFeatureConflicts(
    command: string,
    persistedRequests: readonly ApiRequest[],
    parameters: Readonly<Record<string, unknown>>,
): ConflictActionData {
    const index = persistedRequests.findIndex((request) => request.command === command && request.data?.policyID === parameters.policyID);
    const earlier = persistedRequests[index];
    if (!earlier) {
        return {conflictAction: {type: 'push'}};
    }
    if (earlier.data?.enabled === parameters.enabled) {
        return {conflictAction: {type: 'replace', index}};
    }
    // Behind what was written between the two, which may need the feature as it was.
    return {conflictAction: {type: 'delete', indices: [index], pushNewRequest: !isUntried(earlier)}};
}

/** Commands that only make sense while the comment is there. */
const COMMENT_COMMANDS: ReadonlySet<string> = new Set([
    WRITE_COMMANDS.ADD_COMMENT,
    WRITE_COMMANDS.UPDATE_COMMENT,
    WRITE_COMMANDS.ADD_EMOJI_REACTION,
    WRITE_COMMANDS.REMOVE_EMOJI_REACTION,
]);

/**
 * For deleting a comment. What still waits for it need not be sent; when the comment itself is among that, deleting it need not be either.
 * A thread that was opened on the comment stays, and needs the comment on the server.
 */
export function resolveCommentDeletionConflicts(
    persistedRequests: readonly ApiRequest[],
    reportActionID: string,
    originalReportID: string,
): ConflictActionData {
    const hasThread = persistedRequests.some(({command, data}) => command === WRITE_COMMANDS.OPEN_REPORT && data?.parentReportActionID === reportActionID);
    const indices = persistedRequests.flatMap((request, index) => {
        const {command, data} = request;
        const isAboutComment = data?.reportActionID === reportActionID && (data.reportID === undefined || data.reportID === originalReportID);
        return isAboutComment && COMMENT_COMMANDS.has(command) && isUntried(request) ? [index] : [];
    });
    const isAdding = (index: number) => persistedRequests[index]?.command === WRITE_COMMANDS.ADD_COMMENT;
    const isAddingAmongThem = indices.some(isAdding);
    if (isAddingAmongThem && !hasThread) {
        return {conflictAction: {type: 'delete', indices}};
    }
    const removable = indices.filter((index) => !isAdding(index));
    return {conflictAction: removable.length ? {type: 'delete', indices: removable, pushNewRequest: true} : {type: 'push'}};
}

/** For editing a comment that has not been sent yet: the comment is sent with its new text in the first place. */
export function resolveEditCommentWithNewAddCommentRequest(
    persistedRequests: readonly ApiRequest[],
    parameters: Readonly<Record<string, unknown>>,
    reportActionID: string,
    addCommentIndex: number,
): ConflictActionData {
    const adding = persistedRequests[addCommentIndex];
    const earlierEdits = persistedRequests.flatMap((request, index) =>
        createUpdateCommentMatcher(reportActionID)(request) && isUntried(request) ? [index] : [],
    );
    if (!adding || !isUntried(adding)) {
        return {conflictAction: earlierEdits.length ? {type: 'delete', indices: earlierEdits, pushNewRequest: true} : {type: 'push'}};
    }
    const request: ApiRequest = {...adding, data: {...adding.data, reportComment: parameters.reportComment}};
    const replacement = {type: 'replace', index: addCommentIndex, request} as const;
    // Edits stand behind the comment, so taking them out leaves its place as it is.
    return {conflictAction: earlierEdits.length ? {type: 'delete', indices: earlierEdits, nextAction: replacement} : replacement};
}

/** Accepts a waiting edit of one comment. */
export function createUpdateCommentMatcher(reportActionID: string): RequestMatcher {
    return ({command, data}) => command === WRITE_COMMANDS.UPDATE_COMMENT && data?.reportActionID === reportActionID;
}
