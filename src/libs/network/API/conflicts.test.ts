/*
 * Tests how a new request is reconciled with those already waiting in the queue. The resolvers
 * return a description of what to do rather than a new queue, so a small interpreter here carries
 * it out, and the tests compare the resulting queues. That way the cases check the outcome and its
 * order, whichever action a resolver chose to get there.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import type {ApiRequest, ConflictActionData} from '@/types';
import {
    createUpdateCommentMatcher,
    resolveCommentDeletionConflicts,
    resolveDuplicationConflictAction,
    resolveEditCommentWithNewAddCommentRequest,
    resolveEnableFeatureConflicts,
} from './conflicts';

const {ADD_COMMENT, UPDATE_COMMENT, ADD_EMOJI_REACTION, OPEN_REPORT, OPEN_APP, ENABLE_POLICY_TAGS, DELETE_COMMENT} = WRITE_COMMANDS;

/** What the queue holds after an action of its own has been applied, told by command and text. */
function apply({conflictAction}: ConflictActionData, waiting: ApiRequest[], added: ApiRequest): ApiRequest[] {
    switch (conflictAction.type) {
        case 'push':
            return [...waiting, added];
        case 'replace':
            // Without a request of its own, the action puts the added one in that place. The copy
            // made here leaves the waiting list untouched.
            return waiting.with(conflictAction.index, conflictAction.request ?? added);
        case 'delete': {
            // The indices refer to the queue before anything is taken out, so all of them are
            // removed in one pass.
            const left = waiting.filter((_request, index) => !conflictAction.indices.includes(index));
            const pushed = conflictAction.pushNewRequest ? [...left, added] : left;
            // The next action sees the shortened queue, so its index has to be right after the
            // removal.
            return conflictAction.nextAction ? apply({conflictAction: conflictAction.nextAction}, pushed, added) : pushed;
        }
        default:
            return waiting;
    }
}

/**
 * The rollback mark is left out altogether when false, so that the strict parts of a comparison
 * don't trip over a false value.
 */
const request = (command: string, data: ApiRequest['data'] = {}, isRollback = false): ApiRequest => ({command, data, ...(isRollback && {isRollback})});
const other = request(OPEN_REPORT, {reportID: '9'});

// In the last case the matches are at 0, 2 and 3. Those at 2 and 3 are deleted, then 0 is
// replaced, so the new request stands ahead of the other one.
test.each([
    ['none waits', [other], [other, 'new']],
    ['one waits', [other, request(OPEN_APP, {old: true})], [other, 'new']],
    ['several wait', [request(OPEN_APP), other, request(OPEN_APP), request(OPEN_APP)], ['new', other]],
])('of one kind a single request stays: %s', (_name, waiting, expected) => {
    const added = request(OPEN_APP, {isNew: true});
    const result = apply(
        resolveDuplicationConflictAction(waiting, ({command}) => command === OPEN_APP),
        waiting,
        added,
    );
    expect(result).toEqual(expected.map((one) => (one === 'new' ? added : one)));
});

// The columns are the earlier value, whether that request was tried, the expected place of the new
// one, and its value, false if not given.
test.each([
    ['off and on again leaves nothing to send', true, false, 'nothing'],
    ['the same twice is sent once', true, false, 'new', true],
    ['a switch that may have arrived is followed by its contrary', true, true, 'last'],
])('%s', (_name, wasEnabled, wasTried, expected, isEnabled = false) => {
    // The request for workspace 2 has the same command and must survive in each case, which shows
    // that the workspace is matched too.
    const waiting = [request(ENABLE_POLICY_TAGS, {policyID: '1', enabled: wasEnabled}, wasTried), request(ENABLE_POLICY_TAGS, {policyID: '2', enabled: true})];
    const added = request(ENABLE_POLICY_TAGS, {policyID: '1', enabled: isEnabled});
    const result = apply(resolveEnableFeatureConflicts(ENABLE_POLICY_TAGS, waiting, added.data ?? {}), waiting, added);
    // 'new' means in the place of the earlier request, 'last' means at the end, and 'nothing'
    // means that both are gone.
    expect(result).toEqual([...(expected === 'new' ? [added] : []), waiting[1], ...(expected === 'last' ? [added] : [])]);
});

const comment = request(ADD_COMMENT, {reportID: '1', reportActionID: '5', reportComment: 'Helo'});
const edit = request(UPDATE_COMMENT, {reportID: '1', reportActionID: '5', reportComment: 'Hallo'});
/**
 * Carries no report ID, so it has to be matched by the comment's ID alone.
 */
const reaction = request(ADD_EMOJI_REACTION, {reportActionID: '5'});
const otherComment = request(ADD_COMMENT, {reportID: '1', reportActionID: '6'});

// The outcome depends on whether the request that adds the comment is waiting, untried and without
// a thread. If so, the deletion itself is dropped as well; otherwise it goes to the end of the
// queue.
test.each<[string, ApiRequest[], (ApiRequest | 'deletion')[]]>([
    ['a comment that was never sent just goes', [otherComment, comment, edit, reaction], [otherComment]],
    ['a comment on the server is deleted there, and its edits need not be sent', [edit, otherComment], [otherComment, 'deletion']],
    ['a comment that may have arrived is deleted there', [{...comment, isRollback: true}], [{...comment, isRollback: true}, 'deletion']],
    [
        'a comment with a thread is sent first',
        [comment, request(OPEN_REPORT, {parentReportActionID: '5'})],
        [comment, request(OPEN_REPORT, {parentReportActionID: '5'}), 'deletion'],
    ],
])('deleting: %s', (_name, waiting, expected) => {
    const deletion = request(DELETE_COMMENT, {reportActionID: '5'});
    expect(apply(resolveCommentDeletionConflicts(waiting, '5', '1'), waiting, deletion)).toEqual(expected.map((one) => (one === 'deletion' ? deletion : one)));
});

test('a comment that waits is sent with its new text, whatever edits wait behind it', () => {
    const added = request(UPDATE_COMMENT, {reportID: '1', reportActionID: '5', reportComment: 'Hello'});
    const waiting = [comment, otherComment, edit];
    // The edit at 2 is removed first, which leaves the comment at 0, where it is replaced by a
    // copy with the text 'Hello'. The added edit is not queued.
    const result = apply(resolveEditCommentWithNewAddCommentRequest(waiting, added.data ?? {}, '5', 0), waiting, added);
    expect(result).toEqual([{...comment, data: {...comment.data, reportComment: 'Hello'}}, otherComment]);
    // The matcher passes over the request that adds the same comment, because the command has to
    // fit as well as the ID.
    expect(waiting.filter(createUpdateCommentMatcher('5'))).toEqual([edit]);
});
