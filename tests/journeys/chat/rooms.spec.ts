/*
 * Drives rooms, expense reports, groups and a person's profile through the browser, and checks the
 * outcome both on the screen and in the server's own store. Store lookups go through listReports,
 * which sees the reports of Maya's account, whoever is signed in; the ids found there build the
 * addresses that the tests open. The small helpers tie a click to one screen by its test id,
 * because the same words can stand on several. A click returns before the server has handled it,
 * so store checks that follow a change are polled.
 */
import type {Page} from '@playwright/test';
import {type App, describeSizes, expect, test} from '../app';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';

/**
 * The match must be exact: by default a name matches as a part, and 'Invite' would then also find
 * 'Invite members'.
 */
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const pressText = (page: Page, testID: string, text: string) => page.getByTestId(testID).getByText(text, {exact: true}).click();
const goBack = (page: Page, testID: string) => page.getByTestId(testID).getByRole('button', {name: 'Back', exact: true}).click();

/**
 * Waits until no 'Cancel' is left, which means that the dialog has closed; otherwise the next
 * click could land on it. That also holds when the answer is 'Cancel' itself.
 */
async function confirm(page: Page, answer: string): Promise<void> {
    await button(page, answer).click();
    await expect(page.getByText('Cancel', {exact: true})).toHaveCount(0);
}

/**
 * Reads the store directly, without a request, and looks the account up again on each call. If the
 * login isn't found, account 0 is asked for.
 */
function listReports({server}: App) {
    const {accounts, store} = server.services;
    return store.listReportsFor(accounts.findByLogin(MAYA)?.accountID ?? 0);
}

/**
 * The name must match in full, with the '#' of a room. It looks once and gives undefined if
 * nothing fits, so poll it after a change.
 */
const findReport = (app: App, name: string) => listReports(app).find(({reportName}) => reportName === name);

describeSizes('rooms and groups', (size) => {
    test('a room is made and filled, and who is removed from it leaves its screen', async ({app, openAnotherBrowser}) => {
        const {page} = app;
        await app.signIn(MAYA, 'new/room');
        // 'design' is taken by the '#design' room, so the first attempt has to fail and leave the
        // form open for the second name.
        await page.getByLabel('Room name').fill('design');
        await button(page, 'Create room').click();
        await expect(page.getByText('A room with this name already exists')).toBeVisible();
        await page.getByLabel('Room name').fill('Paper stock');
        await button(page, 'Create room').click();
        // 'Paper stock' is stored as '#paper-stock': lower case, a hyphen for the space and a '#'
        // in front. Without this wait the id below could be undefined, and the address check would
        // look for 'r/undefined'.
        await expect.poll(() => findReport(app, '#paper-stock')).toBeDefined();
        const reportID = findReport(app, '#paper-stock')?.reportID;
        await expect(page).toHaveURL(new RegExp(`r/${reportID}$`));

        await app.open(`r/${reportID}/details`);
        await pressText(page, 'ReportDetailsPage', 'Members');
        await page.getByRole('textbox', {name: 'Find member'}).fill('priya');
        await button(page, 'Invite members').click();
        await pressText(page, 'RoomInvitePage', PRIYA);
        await button(page, 'Invite').click();
        // The search held 'priya' before the invitation, so an empty field shows that it was reset
        // on the way back.
        await expect(page.getByRole('textbox', {name: 'Find member'})).toHaveValue('');

        const priya = await openAnotherBrowser();
        // Priya has the room open before she is removed, so the removal has to reach a screen that
        // is already showing it.
        await priya.signIn(PRIYA, `r/${reportID}`);
        await expect(priya.page.getByRole('heading', {name: /#paper-stock/}).first()).toBeVisible();
        await pressText(page, 'RoomMembersPage', PRIYA);
        await button(page, 'Remove from chat').click();
        await confirm(page, 'Remove');
        await expect(page.getByTestId('RoomMembersPage')).not.toContainText(PRIYA);
        // Without a '$' at the end, the pattern also rules out pages below the room, such as its
        // details.
        await expect(priya.page).not.toHaveURL(new RegExp(`r/${reportID}`));
        await expect(priya.page.getByText('#paper-stock')).toHaveCount(0);
    });

    test('a room is described, renamed and set up', async ({app}) => {
        const {page} = app;
        await app.signIn(MAYA, `r/${findReport(app, '#design')?.reportID}/details`);
        await pressText(page, 'ReportDetailsPage', 'Room description');
        await page.getByRole('textbox', {name: 'Room description'}).fill('Samples and *prices*');
        await button(page, 'Save').click();
        // The stars were markup, so the shown text no longer has them.
        await expect(page.getByTestId('ReportDetailsPage')).toContainText('Samples and prices');

        await pressText(page, 'ReportDetailsPage', 'Settings');
        await pressText(page, 'ReportSettingsPage', 'Room name');
        await page.getByRole('textbox', {name: 'Room name'}).fill('paper');
        await button(page, 'Save').click();
        // 'Immediately' is the present value of the notification setting; pressing it opens the
        // page where it is changed.
        await pressText(page, 'ReportSettingsPage', 'Immediately');
        await pressText(page, 'NotificationPreferencePage', 'Mute');
        await pressText(page, 'ReportSettingsPage', 'Who can post');
        await pressText(page, 'WriteCapabilityPage', 'Admins only');
        await pressText(page, 'ReportSettingsPage', 'Visibility');
        await pressText(page, 'VisibilityPage', 'Public');
        // Choosing 'Public' brings up a question. Turning it down leaves the visibility page open,
        // so that 'Private' can be pressed next.
        await confirm(page, 'Cancel');
        await pressText(page, 'VisibilityPage', 'Private');
        await expect(page.getByTestId('ReportSettingsPage')).toContainText('Mute');
        await expect.poll(() => findReport(app, '#paper')).toMatchObject({visibility: 'private', writeCapability: 'admins'});
    });

    test('an expense report gets a title of its own', async ({app}) => {
        const {page} = app;
        const report = listReports(app).find(({type}) => type === 'expense');
        await app.signIn(MAYA, `r/${report?.reportID}/details`);
        await pressText(page, 'ReportDetailsPage', 'Title');
        await page.getByRole('textbox', {name: 'Title'}).fill('Lisbon');
        await button(page, 'Save').click();
        await expect(page.getByTestId('ReportDetailsPage')).toContainText('Lisbon');
        await expect.poll(() => findReport(app, 'Lisbon')).toBeDefined();
    });

    test('a group gets a name and another admin, a refused invitation is closed, and its maker leaves', async ({app}) => {
        const {page} = app;
        // The id is taken before the renaming, since 'Studio lunch' finds nothing afterwards.
        const reportID = findReport(app, 'Studio lunch')?.reportID;
        await app.signIn(PRIYA, `r/${reportID}/settings`);
        await pressText(page, 'ReportSettingsPage', 'Group name');
        await page.getByRole('textbox', {name: 'Group name'}).fill('Noodle club');
        await button(page, 'Save').click();
        await goBack(page, 'ReportSettingsPage');
        await pressText(page, 'ReportDetailsPage', 'Members');

        const members = page.getByTestId('ReportParticipantsPage');
        // Wide screens change the role through a selected row and its menu, the others through the
        // member's own pages. Both ways must end on the members list, with two admins.
        if (size === 'wide') {
            // The search field takes the focus when the page opens. Waiting for that keeps it from
            // taking the focus off the row, where Space has to arrive.
            await expect(page.getByRole('textbox', {name: 'Find member'})).toBeFocused();
            await members.getByRole('option', {name: /^Maya/}).press('Space');
            await button(page, '1 selected').click();
            await page.getByText('Make admin', {exact: true}).click();
        } else {
            await pressText(page, 'ReportParticipantsPage', MAYA);
            await pressText(page, 'ReportParticipantDetails', 'Role');
            await pressText(page, 'ReportParticipantRolePage', 'Admin');
            await goBack(page, 'ReportParticipantDetails');
        }
        await expect(members.getByText('Admin', {exact: true})).toHaveCount(2);

        // Must be ordered before the click, and for one request only, so that it hits this
        // invitation.
        await app.order({do: 'refuse', command: 'InviteToGroupChat', times: 1});
        await button(page, 'Invite members').click();
        await page.getByRole('textbox', {name: 'Name, email, or phone number'}).fill('new@example.com');
        await page.getByTestId('InviteReportParticipantsPage').getByText('new@example.com').first().click();
        await button(page, 'Invite').click();
        await expect(members).toContainText('There was a problem adding this room member');
        await members.getByRole('button', {name: /^(Close|Dismiss)$/}).click();
        await expect(members).not.toContainText('new@example.com');

        await goBack(page, 'ReportParticipantsPage');
        await pressText(page, 'ReportDetailsPage', 'Leave');
        // The search stays inside the dialog, because the page beneath has a 'Leave' too.
        await page.getByRole('alertdialog', {name: 'Leave this group?'}).getByRole('button', {name: 'Leave'}).click();
        await expect(page).not.toHaveURL(new RegExp(`r/${reportID}`));
        // Priya's leaving takes one of the two admins away, so Maya stays as admin beside one
        // member. The order of the roles counts here.
        await expect.poll(() => Object.values(findReport(app, 'Noodle club')?.participants ?? {}).map(({role}) => role)).toEqual(['admin', 'member']);
    });

    test("a person's profile keeps a private note and leads to the chat, where a message is flagged", async ({app}) => {
        const {page, server} = app;
        const {accounts, store} = server.services;
        await app.signIn(MAYA, `a/${accounts.findByLogin('leo@example.com')?.accountID}`);
        await pressText(page, 'ProfilePage', 'Private notes');
        await page.getByRole('textbox', {name: 'Your note'}).fill('Likes lemon');
        await goBack(page, 'PrivateNotesEditPage');
        await pressText(page, 'ProfilePage', 'Private notes');
        // The note was left with 'Back' and not saved, so finding it again shows that the draft
        // was kept.
        await expect(page.getByRole('textbox', {name: 'Your note'})).toHaveText('Likes lemon');
        await button(page, 'Save').click();
        await pressText(page, 'ProfilePage', 'Private notes');
        await expect(page.getByTestId('PrivateNotesListPage')).toContainText('Likes lemon');
        await goBack(page, 'PrivateNotesListPage');

        await button(page, 'Message').click();
        const message = page.getByRole('article').getByText('Are you two still coming on Saturday?');
        await expect(message).toBeVisible();
        // The message is visible by now, so the address is already that of the chat: one ending in
        // 'r/123' gives '123'.
        const reportID = /r\/(\d+)/.exec(page.url())?.[1] ?? '';
        const flagged = store.actions.readPage(reportID, 10).actions.find((action) => JSON.stringify(action).includes('still coming'));
        // Encoding keeps the way back in one query value: '/r/123' becomes '%2Fr%2F123'.
        await app.open(`flag/${reportID}/${flagged?.reportActionID}?backTo=${encodeURIComponent(`/r/${reportID}`)}`);
        await pressText(page, 'FlagCommentPage', 'Harassment');
        await expect(page.getByText('Thank you. A moderator will look at the message.')).toBeVisible();
        // A neighbouring message proves that the chat has been drawn; on an empty page the count
        // of 0 below would mean nothing.
        await expect(page.getByRole('article').getByText('Shall we bring dessert?')).toBeVisible();
        await expect(message).toHaveCount(0);

        await app.open('dovetta');
        await expect(page.getByRole('heading', {name: /^Dovetta/})).toBeVisible();
    });
});
