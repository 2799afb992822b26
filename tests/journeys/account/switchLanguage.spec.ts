/*
 * Switches one signed-in person between English, German and Japanese and checks that errors, row
 * labels, amounts and dates follow, while a task title and a merchant stay as typed. The expense
 * report and a refused workspace are set up first, since the later readings look for them. Between
 * languages the app moves by history events without a reload, so texts already on show have to
 * change too. At the end a reload and a second browser show that the choice lasts.
 */
import type {Page} from '@playwright/test';
import {ERRANDS_ROOM_ID} from '../../../server/demo/tasks';
import {expect, test} from '../app';
import {makeReport} from '../expenseReports';

const MAYA = 'maya@example.com';
const TASK = 'Order paper samples for the menus';
/** The blanks between an amount and its sign don't break. */
const plain = (text: string) => text.replace(/[\u00A0\u202F]/g, ' ');

/** To another page without loading the app anew, as the browser's own buttons do. */
function goTo(page: Page, address: string): Promise<void> {
    // pushState alone fires no popstate, so the event is sent by hand to tell the app's router.
    return page.evaluate((path) => {
        history.pushState(null, '', `/${path}`);
        dispatchEvent(new PopStateEvent('popstate', {state: null}));
    }, address);
}

async function speak(page: Page, language: string, locale: string): Promise<void> {
    await goTo(page, 'settings/preferences/language');
    await page.getByTestId('LanguagePage').getByRole('option', {name: language}).click();
    // Both waits matter: without them the next step could still read the old language or meet the
    // open page.
    await expect(page.locator('html')).toHaveAttribute('lang', locale);
    await expect(page.getByTestId('LanguagePage')).toBeHidden();
}

/** Makes a workspace under the name that it is offered. */
async function makeWorkspace(page: Page, expectedName: string): Promise<void> {
    await goTo(page, 'workspace/confirmation');
    const form = page.getByTestId('WorkspaceConfirmationPage');
    await expect(form.getByRole('textbox').first()).toHaveValue(expectedName);
    await form.getByRole('button').last().click();
    await expect(form).toBeHidden();
}

test.use({viewport: {width: 1280, height: 800}});

test('somebody changes the language in mid-use, and everything follows but what people wrote', async ({app, openAnotherBrowser}) => {
    const {page} = app;
    const {reportID} = await makeReport(app.server, [{merchant: 'Hotel', amount: 123_450, created: '2024-03-05'}], {login: MAYA});
    await app.signIn(MAYA);
    // Refused once, the first workspace leaves an error to be read in three languages, while the
    // two German ones below go through.
    await app.order({do: 'refuse', command: 'CreateWorkspace', times: 1});
    await makeWorkspace(page, "Example's Workspace");

    const inbox = page.getByTestId('lhn-options-list');
    // Ends on the expense report and returns its text, so callers can match amount and date in one
    // go.
    const readPlaces = async (error: string, row: string) => {
        await goTo(page, 'workspaces');
        await expect(page.getByTestId('WorkspacesListPage').getByText(error)).toBeVisible();
        await goTo(page, `r/${ERRANDS_ROOM_ID}`);
        await expect(page.getByTestId('ReportScreen').getByText(TASK).first()).toBeVisible();
        await expect(inbox.getByText(row).first()).toBeVisible();
        await goTo(page, `r/${reportID}`);
        await expect(page.getByTestId('ReportScreen').getByText('Hotel').first()).toBeVisible();
        return plain(await page.getByTestId('ReportScreen').innerText());
    };

    // 123_450 is in cents, hence $1,234.50. The s flag lets the dot cross the line breaks between
    // amount and date.
    expect(await readPlaces('Something went wrong', 'You: ')).toMatch(/\$1,234\.50.*Mar 5, 2024/s);

    await speak(page, 'Deutsch', 'de');
    expect(await readPlaces('Etwas ist schiefgelaufen', 'Du: ')).toMatch(/1\.234,50 \$.*5\. März 2024/s);
    await makeWorkspace(page, 'Workspace von Example 1');
    // The number goes up because the first German workspace exists by now.
    await makeWorkspace(page, 'Workspace von Example 2');

    await speak(page, '日本語', 'ja');
    expect(await readPlaces('問題が発生し', 'あなた: ')).toMatch(/\$1,234\.50.*2024年3月5日/s);

    await speak(page, 'Deutsch', 'de');
    await app.open();
    await expect(inbox.getByText('Du: ').first()).toBeVisible();
    // This browser never chose a language, so German has to reach it with the account.
    const other = await openAnotherBrowser();
    await other.signIn(MAYA);
    await expect(other.page.locator('html')).toHaveAttribute('lang', 'de');
    await expect(other.page.getByTestId('NavigationTabBar')).toContainText('Posteingang');
});
