/*
 * Checks the helpers behind a report's heading: where avatars lead, how the parent is opened, and
 * which title is shown. A direct chat, a message by another user, an emptied message and a thread
 * on the first message are put in the store before each test, since the navigation helpers look
 * them up by ID.
 */
import {screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {getCustomDisplayName} from '@/components/messages/heading/AvatarWithDisplayName';
import {getAvatarRoute, navigateToParentReport} from '@/components/messages/heading/headerNavigation';
import {ROUTES} from '@/ROUTES';
import {aComment, aDM, anExpense, anExpenseReport, anIOUReport, aThread, BEN, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp} from '../../../../tests/setup/renderInApp';

const chat = aDM();
const message = aComment('Hello', {reportActionID: '1', actorAccountID: BEN.accountID});
/**
 * A comment with no text stands for one that was deleted while its entry remains in the store.
 */
const deleted = aComment('', {reportActionID: '2'});
const thread = aThread(chat, message);

beforeEach(() => signInWith({reports: [chat, thread], actions: {[chat.reportID]: [message, deleted]}}));

test('the pictures lead to whom they show', () => {
    const expenseReport = {...anExpenseReport(), ownerAccountID: 7};
    // In order: an owner leads to the profile 7, no owner to the details, a request to its
    // participants, and a thread to the author of its first message. Action '9' isn't stored, so
    // no author is found and the last falls back to the details.
    const reports = [expenseReport, {...expenseReport, ownerAccountID: undefined}, anIOUReport(), thread, {...thread, parentReportActionID: '9'}];
    expect(reports.map(getAvatarRoute)).toEqual([
        'a/7',
        `r/${expenseReport.reportID}/details`,
        `r/${anIOUReport().reportID}/participants`,
        `a/${BEN.accountID}`,
        `r/${thread.reportID}/details`,
    ]);
});

// Message '1' exists and is part of the route; '2' is the emptied one, so the chat opens without a
// message.
test('the parent opens at the message of the thread, unless that is gone', () => {
    const {steps} = watchNavigation();
    navigateToParentReport(chat.reportID, '1', false);
    navigateToParentReport(chat.reportID, '2', false);
    expect(steps).toEqual([ROUTES.REPORT_WITH_ID.getRoute(chat.reportID, '1'), ROUTES.REPORT_WITH_ID.getRoute(chat.reportID)]);
});

// Just the expense report in search takes its stored name. The last row has a count of 0, so no
// expense is passed, and with no name either the default is expected.
test.each([
    ['outside search', false, anExpenseReport(), 1, 'Computed'],
    ['an expense report in search', true, {...anExpenseReport(), reportName: 'Stored'}, 1, 'Stored'],
    ['a request with expenses in search', true, anIOUReport(), 1, 'Computed'],
    ['one without expenses or a name', true, {...anIOUReport(), reportName: undefined}, 0, CONST.REPORT.DEFAULT_REPORT_NAME],
])('the title of %s', (_, isInSearch, report, count, expected) => {
    const expenses = count ? [anExpense(report)] : [];
    expect(getCustomDisplayName(isInSearch, report, 'Computed', expenses, null, null).props.fullTitle).toBe(expected);
});

// The angle brackets and the ampersand must come out as typed; parsed as HTML, '<North>' would be
// lost as a tag.
test('a title is text, never markup', async () => {
    await renderInApp(getCustomDisplayName(false, anExpenseReport(), 'Stage <North> & South', [], null, null));
    expect(screen.getByTestId('DisplayNames').textContent).toBe('Stage <North> & South');
});
