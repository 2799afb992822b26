/*
 * Follows chat rooms in a browser from several sides: somebody with a screen reader, a visitor
 * without an account, one who signs in through a company, and a member who is removed. `findRoom`
 * looks a room up by its name with a separate client of Maya's. That client can then write in the
 * room or change it while the browser looks on, so what appears there has come from outside.
 * Several steps depend on order: the page has to show the room before Maya acts.
 */
import {TestClient} from '../../../server/testing';
import {CONST} from '../../../src/CONST';
import {KORUNDKEYS} from '../../../src/KORUNDKEYS';
import {memberKey} from '../../../src/korund/types';
import type {Report} from '../../../src/types';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';
const LEO = 'leo@example.com';
const ROOM_WITH_EVERY_KIND = 'r/7000000000000002';

/** One of Maya's rooms, with her own device that has found it. */
async function findRoom({server}: App, name: string) {
    const maya = new TestClient(server.url);
    await maya.signIn(MAYA);
    const {korundData = []} = await maya.send('OpenApp');
    // The answer holds records in two shapes. Under 'report_' comes a whole collection, of which
    // the values are taken; under other keys the value itself is taken as one record. Those that
    // aren't reports do no harm, as they are searched by `reportName`. An unknown room gives an
    // empty ID.
    const records = korundData.flatMap(({key, value}): Array<Partial<Report>> => (key === 'report_' ? Object.values(value ?? {}) : [value ?? {}]));
    return {maya, reportID: records.find(({reportName}) => reportName === name)?.reportID ?? ''};
}

describeSizes('the screen of a chat', (size) => {
    test('has no violation for people with a screen reader, and says what arrives', async ({app}) => {
        const {page} = app;
        await app.signIn(PRIYA, ROOM_WITH_EVERY_KIND);
        // Waits for the room's messages first, so that Maya's comes as news and not as part of
        // what was loaded.
        await expect(page.getByRole('article').last()).toBeVisible();
        const {maya, reportID} = await findRoom(app, '#inspiration');
        await maya.send('AddComment', {reportID, reportActionID: '7300000001', reportComment: 'Lunch <em>at one</em>?'});
        // The announcement is plain text: the `<em>` of the message must not be read out.
        await expect(page.getByTestId('MessageAnnouncer')).toHaveText(/^Maya.*: Lunch at one\?$/);

        // Also what is written while the stored rows show, and the server has not answered yet
        await page.route(
            /api\/OpenReport/,
            async (route) => {
                await expect(page.getByRole('article').last()).toBeVisible();
                // The request is held back until the message is on the server, so the answer may
                // already bring it along with the history. It still has to be announced as new.
                await maya.send('AddComment', {reportID, reportActionID: '7300000002', reportComment: 'Or at two?'});
                await route.continue();
            },
            {times: 1},
        );
        await page.reload();
        await expect(page.getByTestId('MessageAnnouncer')).toHaveText(/^Maya.*: Or at two\?$/);
        await expectAccessible(page, '[data-testid="ReportScreen"]');
    });

    test('a visitor reads a public room, and then signs in by the link of a mail', async ({app}) => {
        const {page, server} = app;
        const {maya, reportID} = await findRoom(app, '#open-studio');
        await app.open(`r/${reportID}`);
        await expect(page.getByRole('article').getByText('There will be cake')).toBeVisible();
        await expect(page.getByTestId('ReportScreen').getByRole('button', {name: 'Sign in'})).toBeVisible();
        await app.open();
        await page.getByTestId('BaseSidebarScreen').getByText('#open-studio').click();
        await expect(page.getByRole('article').getByText('There will be cake')).toBeVisible();

        await maya.send('AddComment', {reportID, reportActionID: '7500000001', reportComment: 'And lemonade'});
        // The click waits for Maya's message, so it also shows that a visitor gets new messages
        // without reloading.
        await page.getByRole('article').getByText('And lemonade').click({button: 'right'});
        // Reading is open to everybody, but a reaction needs an account, so the visitor is led to
        // sign in. The list of participants, opened further down, does the same.
        await page.getByRole('dialog').getByRole('button', {name: 'React with 🔥'}).click();
        await expect(page.getByRole('textbox', {name: /email/i})).toBeVisible();
        await expect(page).toHaveURL(/sign-in-modal/);

        await app.open(`r/${reportID}/participants`);
        await expect(page).toHaveURL(/sign-in-modal/);

        const client = new TestClient(server.url);
        await client.send('BeginSignIn', {email: LEO});
        // This is the link from the mail, made of the account's ID and the code that was just
        // issued. `BeginSignIn` therefore has to come first.
        await app.open(`v/${server.services.accounts.findByLogin(LEO)?.accountID}/${await client.readCode(LEO)}`);
        await expect(page).not.toHaveURL(/\/v\//);
        await expect(page.getByTestId('NavigationTabBar')).toBeVisible();
        await expect(page.getByRole('button', {name: 'Sign in'})).toHaveCount(0);
        // Attached and not visible, because the sidebar may be covered by another screen at some
        // sizes.
        await expect(page.getByTestId('BaseSidebarScreen').getByText('Maya Lindqvist').first()).toBeAttached();

        await app.open(`r/${reportID}`);
        // Signing in doesn't make a member of Leo. He still has to join, and the button goes once
        // he has.
        await page.getByRole('button', {name: 'Join'}).click();
        await expect(page.getByRole('button', {name: 'Join'})).toHaveCount(0);
    });

    test('a visitor whose company signs them in is back in the room afterwards', async ({app}) => {
        const {page} = app;
        const {reportID} = await findRoom(app, '#open-studio');
        // Has to be set before he enters his address, since that is when the app learns how he
        // signs in.
        await app.order({do: 'person', login: LEO, singleSignOn: 'required'});
        await app.open(`r/${reportID}`);
        await page.getByTestId('ReportScreen').getByRole('button', {name: 'Sign in'}).click();
        await page.getByRole('textbox', {name: /email/i}).fill(LEO);
        await page.getByRole('button', {name: 'Continue'}).click();
        // The company's own page sits in a frame, and its first button confirms the person.
        await page.frameLocator('iframe').getByRole('button').first().click();
        await expect(page.getByTestId('SignInModal')).toHaveCount(0);
        // 'Join' shows two things: he is back in the room, and he is signed in without being a
        // member.
        await expect(page.getByRole('button', {name: 'Join'})).toBeVisible();
        await expect(page.getByTestId('BaseSidebarScreen').getByText('Maya Lindqvist').first()).toBeAttached();
    });

    test('whoever is removed from a room leaves its screen, and finds it no more', async ({app, openAnotherBrowser}) => {
        const {page, server} = app;
        const {maya, reportID} = await findRoom(app, '#design');
        const priyaID = server.services.accounts.findByLogin(PRIYA)?.accountID ?? 0;
        // Private before the removal, as the end of the test expects that somebody outside can't
        // open it by its link.
        await maya.send('UpdateRoomVisibility', {reportID, visibility: CONST.REPORT.VISIBILITY.PRIVATE});
        await app.signIn(PRIYA, `r/${reportID}`);
        await expect(page.getByRole('article').getByText('Just right.')).toBeVisible();
        if (size === 'wide') {
            // A pin reaches the server, and the app returns to the chat that was open last
            await page.getByRole('button', {name: 'Pin'}).click();
            // The pin is stored with Priya's own data about the room and not in the report that
            // everybody shares.
            await expect.poll(() => server.services.store.getOwn(priyaID, memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID))?.isPinned).toBe(true);
            await app.open('r');
            await expect(page).toHaveURL(new RegExp(`/r/${reportID}$`));
            await expect(page.getByRole('article').getByText('Just right.')).toBeVisible();
        }

        // Sent while she has the room open, so its screen has to close by itself and give way to
        // another chat.
        await maya.send('RemoveFromRoom', {reportID, targetAccountIDs: `${priyaID}`});
        await expect(page.getByRole('heading', {name: /^Dovetta/})).toBeVisible();
        // A new browser has nothing stored from before, so the missing page can't be a leftover of
        // the first one's state.
        const other = await openAnotherBrowser();
        await other.signIn(PRIYA, `r/${reportID}`);
        await expect(other.page.getByText("We can't find this page")).toBeVisible();
    });
});
