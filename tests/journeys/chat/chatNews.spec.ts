import {INSPIRATION_ROOM_ID as INSPIRATION} from '../../../server/demo/inspiration';
import {createID} from '../../../server/records/builders';
import {TestClient} from '../../../server/testing';
import {getLinkedTransactionID} from '../../../src/libs/model/ReportActionsUtils/facts/accessors';
import {expect, test} from '../app';
import {getBox, getRow} from '../chatSteps';
import {makeReport, OWNER_LOGIN} from '../expenseReports';

/** The page's notifications, the newest last. */
const SHOW_NOTIFICATIONS = `
    window.shown = [];
    window.Notification = class {
        static permission = 'granted';
        constructor(title, {body}) { window.shown.push(Object.assign(this, {title, body})); }
        close() {}
    };
`;

test('news in another chat come as a notification of the browser, which leads there', async ({app, server}) => {
    await app.page.addInitScript(SHOW_NOTIFICATIONS);
    await app.signIn('maya@example.com', 'settings');
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    // Until the app listens, what is said comes with its data and is no news.
    await expect(async () => {
        await tomas.send('AddComment', {reportID: INSPIRATION, reportActionID: createID(), reportComment: 'Look at <strong>this</strong>'});
        expect(await app.page.evaluate('window.shown[0] && [shown[0].title, shown[0].body]')).toEqual(['#inspiration', 'Tomas Okafor: Look at this']);
    }).toPass();
    await app.page.evaluate('shown[0].onclick()');
    await expect(app.page).toHaveURL(new RegExp(`/r/${INSPIRATION}`));
});

test('what is said about the only expense of a report is answered there, also from a notification', async ({app, server}) => {
    const {page} = app;
    await page.addInitScript(SHOW_NOTIFICATIONS);
    const expenses = ['Ferry Bar', 'Hotel Tejo'].map((merchant) => ({merchant, amount: 1850}));
    const {reportID, owner} = await makeReport(server, expenses, {isSubmitted: true});
    const {actions} = server.services.store.actions.readPage(reportID, 10);
    const [hotel, ferry] = actions.filter((action) => getLinkedTransactionID(action));
    const row = page.getByRole('button', {name: /^Lisbon \(/});

    // Beside another expense it has a page of its own. What was begun there stays in sight when the other one goes.
    await app.signIn(OWNER_LOGIN, `r/${ferry?.childReportID}`);
    await expect(page.getByTestId('MoneyRequestHeader')).toContainText('From Lisbon');
    await getBox(page).fill('By taxi');
    await owner.send('DeleteMoneyRequest', {transactionID: getLinkedTransactionID(hotel), reportActionID: hotel?.reportActionID});
    await expect(row).toHaveAccessibleName(/^Lisbon \(has a draft\) \$18.50/);
    await page.getByRole('button', {name: /^#errands/}).click();

    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    await maya.send('AddComment', {reportID: ferry?.childReportID, reportActionID: createID(), reportComment: 'How did you get there?'});
    await expect(row).toHaveAccessibleName(/^Lisbon \(unread, has a draft\)/);
    await expect.poll(() => page.evaluate('window.shown.length')).toBe(1);
    await page.evaluate('shown[0].onclick()');
    await expect(page).toHaveURL(new RegExp(`/r/${reportID}`));
    await expect(getRow(page, 'How did you get there?')).toBeInViewport({ratio: 1});
    await expect(getBox(page)).toHaveValue('By taxi');
    await getBox(page).press('Enter');
    await expect(row).toHaveCount(0);
});

test('news below an expense are told of once its details have been scrolled away, and never on top of them', async ({app, server}) => {
    const {page} = app;
    const {reportID, owner} = await makeReport(server, [{merchant: 'Ferry Bar', amount: 1850}], {isSubmitted: true});
    for (let number = 1; number <= 30; number++) {
        await owner.send('AddComment', {reportID, reportActionID: createID(), reportComment: `Note ${number}`});
    }
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    await maya.send('AddComment', {reportID, reportActionID: createID(), reportComment: 'Which ferry?'});

    await app.signIn(OWNER_LOGIN, `r/${reportID}`);
    const pill = page.getByRole('button', {name: 'New messages'});
    const list = page.getByTestId('report-actions-list');
    await expect(list.getByText('Ferry Bar')).toBeInViewport();
    await list.hover();
    const scrollUntil = (distance: number, isThere: () => Promise<boolean>) =>
        expect.poll(async () => (await isThere()) || page.mouse.wheel(0, distance), {intervals: [100]}).toBe(true);
    await scrollUntil(100, () => pill.isVisible());
    await expect(list.getByText('Ferry Bar')).not.toBeInViewport();
    await scrollUntil(-5000, () => list.evaluate(({scrollTop}) => scrollTop === 0));
    await expect(pill).toHaveCount(0);
});

for (const hasWritten of [true, false]) {
    const reader = hasWritten ? 'somebody whose device had only the last of them' : 'somebody who opens the report for the first time';
    test(`news below a report's expenses are not taken for seen by ${reader}`, async ({app, server}) => {
        const {page} = app;
        const expenses = ['Ferry Bar', 'Hotel Tejo'].map((merchant) => ({merchant, amount: 1850}));
        const {reportID, chatReportID, owner} = await makeReport(server, expenses, {isSubmitted: true});
        if (hasWritten) {
            const maya = new TestClient(server.url);
            await maya.signIn('maya@example.com');
            await maya.send('AddComment', {reportID, reportActionID: createID(), reportComment: 'Which ferry?'});
        }
        for (let number = 1; number <= 20; number++) {
            await owner.send('AddComment', {reportID, reportActionID: createID(), reportComment: `Note ${number}`});
        }

        await app.signIn('maya@example.com', `r/${chatReportID}`);
        const card = page.getByTestId('MoneyRequestReportPreview').filter({hasText: 'Lisbon', visible: true}).last();
        await expect(card).toBeVisible();
        const held = Promise.withResolvers<void>();
        await page.route(/OpenReport/, (route) => held.promise.then(() => route.continue()));
        await card.getByText('Lisbon').first().click();
        await expect(page.getByText('Note 20', {exact: true})).toBeInViewport();
        held.resolve();
        await expect(page.getByText('Note 1', {exact: true})).toBeAttached();
        await expect(page.getByText('Note 20', {exact: true})).not.toBeInViewport();
        await page.getByRole('button', {name: 'New messages'}).click();
        await expect(page.getByText('Note 20', {exact: true})).toBeInViewport();
    });
}

test('a question below more expenses than a page of the history holds is pointed to when the report is opened for the first time', async ({app, server}) => {
    const expenses = Array.from({length: 60}, (_, index) => ({merchant: `Shop ${index}`, amount: 1000 + index}));
    const {reportID, owner} = await makeReport(server, expenses, {isSubmitted: true});
    await owner.send('AddComment', {reportID, reportActionID: createID(), reportComment: 'Which ferry?'});
    await app.signIn('maya@example.com', `r/${reportID}`);
    await expect(app.page.getByRole('button', {name: 'New messages'})).toBeInViewport();
});
