import type {Page} from '@playwright/test';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {TestClient} from '../../../server/testing';
import {type App, describeSizes, expect, test, WITH_MOTION} from '../app';

test.use(WITH_MOTION);

const MAYA = 'maya@example.com';

async function expectPath(app: App, path: string): Promise<void> {
    await expect.poll(() => new URL(app.page.url()).pathname).toBe(path);
}

/** Presses the back button of the page in front. */
async function goBack({page}: App, testID: string): Promise<void> {
    await page.getByTestId(testID).last().getByRole('button', {name: 'Back'}).click();
}

describeSizes('navigation', (size) => {
    test.beforeEach(async ({app}) => {
        await app.signIn(MAYA);
    });

    test('the tabs lead to their areas and back', async ({app}) => {
        const {page} = app;
        const tabs = [
            ['Reports', 'SearchPage'],
            ['Workspaces', 'WorkspacesListPage'],
            ['Account', 'InitialSettingsPage'],
            ['Inbox', 'BaseSidebarScreen'],
        ] as const;
        for (const [name, testID] of tabs) {
            await page.getByRole('tab', {name}).click();
            await expect(page.getByTestId(testID)).toBeVisible();
            await expect(page.getByRole('tab', {name, selected: true})).toBeVisible();
        }
        await page.goBack();
        await expect(page.getByTestId('InitialSettingsPage')).toBeVisible();
    });

    test('a link opens a panel with its own page beneath, which closing leads to', async ({app}) => {
        const {page} = app;
        await app.open('settings/preferences/theme');
        await expect(page.getByTestId('ThemePage')).toBeVisible();
        await goBack(app, 'ThemePage');
        await expect(page.getByTestId('ThemePage')).toBeHidden();
        await expect(page.getByTestId('PreferencesPage')).toBeVisible();
        await expectPath(app, '/settings/preferences');
        await expect(page).toHaveTitle(/Preferences – Ledgerra$/);
    });

    test('the browser goes back and forward through panels, and a reload stays where it was', async ({app}) => {
        const {page} = app;
        await app.open('settings/preferences');
        await page.getByRole('button', {name: /Language/}).click();
        await expect(page.getByTestId('LanguagePage')).toBeVisible();
        await page.goBack();
        await expect(page.getByTestId('LanguagePage')).toBeHidden();
        await page.getByRole('button', {name: /Theme/}).click();
        await expect(page.getByTestId('ThemePage')).toBeVisible();
        await page.goBack();
        await expectPath(app, '/settings/preferences');
        await page.goForward();
        await expect(page.getByTestId('ThemePage')).toBeVisible();
        await page.reload();
        await expect(page.getByTestId('ThemePage')).toBeVisible();
        await expectPath(app, '/settings/preferences/theme');
    });

    test('a page opened from a panel page joins the panel, and going back leads through both', async ({app}) => {
        const {page} = app;
        await app.open('settings/preferences/theme');
        await expect(page.getByTestId('ThemePage')).toBeVisible();
        await page.keyboard.press('Control+j');
        const shortcuts = page.getByTestId('KeyboardShortcutsPage');
        await expect(shortcuts).toBeVisible();
        await goBack(app, 'KeyboardShortcutsPage');
        await expect(shortcuts).toBeHidden();
        await goBack(app, 'ThemePage');
        await expect(page.getByTestId('ThemePage')).toBeHidden();
        await expectPath(app, '/settings/preferences');
    });

    test('Escape closes the panel, and the keyboard goes on where it was', async ({app}) => {
        const {page} = app;
        await app.open('settings/preferences');
        const row = page.getByTestId('PreferencesPage').getByRole('button', {name: /Theme/});
        await row.focus();
        await page.keyboard.press('Enter');
        await expect(page.getByTestId('ThemePage')).toBeVisible();
        await page.keyboard.press('Escape');
        await expect(page.getByTestId('ThemePage')).toBeHidden();
        await expectPath(app, '/settings/preferences');
        await expect(row).toBeFocused();
    });

    test('an address that leads nowhere says so, and the way out works', async ({app}) => {
        const {page} = app;
        await app.open('no/such/page');
        await expect(page.getByText("We can't find this page")).toBeVisible();
        await page.getByText('Go to your inbox').click();
        await expect(page.getByTestId('BaseSidebarScreen')).toBeVisible();
    });

    test('another window size keeps the panel that is open', async ({app}) => {
        const {page} = app;
        const [other, own] =
            size === 'wide'
                ? [
                      {width: 390, height: 844},
                      {width: 1280, height: 800},
                  ]
                : [
                      {width: 1280, height: 800},
                      {width: 390, height: 844},
                  ];
        await app.open('settings/preferences/theme');
        await expect(page.getByTestId('ThemePage')).toBeVisible();
        for (const viewport of [other, own]) {
            await page.setViewportSize(viewport);
            await expect(page.getByTestId('ThemePage')).toBeVisible();
            await expectPath(app, '/settings/preferences/theme');
        }
        await page.setViewportSize(other);
        await goBack(app, 'ThemePage');
        await expect(page.getByTestId('PreferencesPage')).toBeVisible();
    });

    test('the chosen theme shows at once and stays after a reload', async ({app}) => {
        const {page} = app;
        await app.open('settings/preferences/theme');
        await page.getByText('Dark', {exact: true}).click();
        await expect(page.getByRole('button', {name: /Dark/})).toBeVisible();
        await page.reload();
        await expect(page.getByRole('button', {name: /Dark/})).toBeVisible();
    });
});

test.describe('the way back after the window has changed its size', () => {
    const PHONE = {width: 390, height: 844};
    test.use({viewport: {width: 1280, height: 800}});
    test.beforeEach(({app}) => app.signIn(MAYA));

    test('the chat that was opened beside the inbox is left for the inbox', async ({app}) => {
        const {page} = app;
        await expect(page.getByTestId('HeaderView')).toBeVisible();
        await page.setViewportSize(PHONE);
        await goBack(app, 'ReportScreen');
        await expectPath(app, '/home');
        await page.getByRole('tab', {name: 'Account'}).click();
        await expectPath(app, '/settings');
    });

    test('a page that came with its menu is left for the menu, and the browser still knows the tab before', async ({app}) => {
        const {page} = app;
        await page.getByRole('tab', {name: 'Workspaces'}).click();
        await page.getByRole('tab', {name: 'Account'}).click();
        await expectPath(app, '/settings/profile');
        await page.setViewportSize(PHONE);
        await page.getByRole('button', {name: 'Back'}).click();
        await expectPath(app, '/settings');
        await page.goBack();
        await expectPath(app, '/workspaces');
        await expect(page.getByTestId('WorkspacesListPage')).toBeVisible();
    });
});

test.describe('on a device so busy that the browser takes long for a step back', () => {
    test.use({viewport: {width: 390, height: 844}, hasTouch: true});

    test('whatever is opened meanwhile stays open', async ({app}) => {
        const {page} = app;
        await page.addInitScript(() => {
            const step = history.go.bind(history);
            history.go = (distance) => {
                setTimeout(() => step(distance), 1300);
            };
            history.back = () => history.go(-1);
            addEventListener('popstate', () => document.body.setAttribute('data-steps', `${Number(document.body.getAttribute('data-steps')) + 1}`));
        });
        const expectSteps = (count: number) => expect(page.locator('body')).toHaveAttribute('data-steps', `${count}`);
        await app.signIn(MAYA);
        const rows = page.getByTestId('OptionRowLHN').filter({visible: true});
        await rows.first().click();
        await goBack(app, 'ReportScreen');
        await rows.filter({hasText: 'Leo Marchetti'}).first().click();
        await expectSteps(1);
        await page.getByRole('button', {name: 'Add to this chat'}).click();
        const assignTask = page.getByRole('menuitem', {name: 'Assign task'});
        await expect(assignTask).toBeVisible();
        await expect(page.getByTestId('HeaderView').filter({visible: true})).toHaveText([/Leo Marchetti/]);

        await assignTask.click();
        await expect(page.getByTestId('NewTaskDetailsPage')).toBeVisible();
        await expectSteps(2);
        await page.getByRole('textbox', {name: 'Title'}).fill('Water the plants');
        await page.getByRole('button', {name: 'Next'}).click();
        await expect(page.getByTestId('NewTaskPage')).toBeVisible();
    });
});

test.describe('the browser’s back button', () => {
    test.use({viewport: {width: 1280, height: 800}});
    test.beforeEach(({app}) => app.signIn(MAYA));

    test('leads to the tab before, however many were pressed', async ({app}) => {
        const {page} = app;
        for (const name of [...Array.from({length: 7}, () => ['Reports', 'Account']).flat(), 'Workspaces', 'Inbox']) {
            await page.getByRole('tab', {name}).click();
            await expect(page.getByRole('tab', {name, selected: true})).toBeVisible();
        }
        await page.goBack();
        await expectPath(app, '/workspaces');
    });

    test('knows nothing of a year that was chosen inside a calendar', async ({app}) => {
        const {page} = app;
        await page.setViewportSize({width: 390, height: 844});
        await page.getByRole('tab', {name: 'Account'}).click();
        await page.getByText('Profile', {exact: true}).click();
        await page.getByText('Date of birth').click();
        await page.getByRole('textbox', {name: 'Date of birth'}).click({force: true});
        await page.getByTestId('calendar-year-button').click();
        await page.getByRole('dialog', {name: 'Year'}).getByTestId('selection-list-text-input').fill('2006');
        await page.getByRole('option', {name: '2006'}).click();
        await expect(page.getByRole('dialog', {name: 'Year'})).toHaveCount(0);
        await page.getByTestId('date-picker-calendar').getByRole('button', {name: '17', exact: true}).click();
        await page.getByRole('button', {name: 'Save'}).click();
        await expectPath(app, '/settings/profile');
        await page.goBack();
        await expectPath(app, '/settings');
    });
});

test.describe('on a wide window', () => {
    test.use({viewport: {width: 1280, height: 800}});

    test('a page that fills the window has a way back', async ({app}) => {
        await app.signIn(MAYA, 'a/1/avatar');
        await app.page.getByRole('button', {name: 'Close'}).click();
        await expect(app.page.getByTestId('BaseSidebarScreen')).toBeVisible();
    });

    test('somebody who is not signed in can close the test tools, and reload the console', async ({app}) => {
        const {page} = app;
        await app.open('test-tools');
        await expect(page.getByRole('button', {name: 'Back'})).toBeVisible();
        await page.keyboard.press('Escape');
        await expectPath(app, '/');

        await app.open('troubleshoot/console');
        await expect(page.getByRole('heading', {name: /console/i})).toBeVisible();
        await page.reload();
        await expect(page.getByRole('heading', {name: /console/i})).toBeVisible();
    });
});

describeSizes('a link opened before signing in', () => {
    test('asks a visitor of a public room to sign in, and leads to its page afterwards', async ({app, server}) => {
        const {page} = app;
        const maya = server.services.accounts.ensure(MAYA).accountID;
        const room = server.services.store.listReportsFor(maya).find(({reportName}) => reportName === '#open-studio');
        await app.open(`r/${room?.reportID}`);
        await expect(page.getByRole('article').getByText('There will be cake')).toBeVisible();
        await app.open('dovetta');
        await goBack(app, 'SignInModal');
        await expect(page.getByTestId('BaseSidebarScreen')).toBeVisible();
        await expect(page.getByTestId('OptionRowLHN')).toHaveCount(1);

        await app.open('settings/preferences/theme#dark');
        await page.getByTestId('SignInModal').getByRole('textbox').first().fill(MAYA);
        await page.getByRole('button', {name: 'Continue'}).first().click();
        await expect(page.getByText('Check your inbox')).toBeVisible();
        await page.keyboard.type(await new TestClient(server.url).readCode(MAYA));
        await expect(page.getByTestId('ThemePage')).toBeVisible();
        await expectPath(app, '/settings/preferences/theme');
    });

    test('leads there afterwards, and signing out leads back to the sign-in page', async ({app}) => {
        const {page} = app;
        await app.open('settings/preferences');
        await page.getByRole('textbox').first().fill(MAYA);
        await page.getByRole('button', {name: 'Continue'}).first().click();
        await expect(page.getByText('Check your inbox')).toBeVisible();
        await page.keyboard.type(await new TestClient(app.server.url).readCode(MAYA));
        await expect(page.getByTestId('PreferencesPage')).toBeVisible();
        await expectPath(app, '/settings/preferences');

        await app.open('settings');
        await page.getByRole('button', {name: 'Sign out'}).click();
        await expect(page.getByRole('button', {name: 'Continue'}).first()).toBeVisible();
        await expect(page.getByTestId('NavigationTabBar')).toBeHidden();
    });
});

/** Links whose pages decide by what is known of the person. */
const FIRST_LINKS: ReadonlyArray<readonly [link: string, outcome: string, see: (page: Page) => Promise<void>]> = [
    [
        'settings/profile/display-name',
        'keeps the last name when the first is changed',
        async (page) => {
            await page.getByRole('textbox', {name: 'First name'}).fill('Anna');
            await page.getByRole('button', {name: 'Save'}).click();
            await expect(page.getByTestId('ProfilePage')).toContainText('Anna Lindqvist');
        },
    ],
    [
        'track-expense',
        'leads to an expense of their own',
        async (page) => {
            await page.getByRole('textbox', {name: 'Amount'}).fill('12');
            await page.getByRole('button', {name: 'Next'}).click();
            await expect(page.getByTestId('IOURequestStepConfirmation')).toContainText('(you)');
        },
    ],
    ['missing-personal-details', 'asks for nothing that is known', (page) => expect(page.getByText('Is this right?')).toBeVisible()],
    [
        `workspaces/${WORKSPACE_ID}/join?email=somebody.who.has.left%40example.com`,
        'lets a member in',
        (page) => expect(page.getByTestId('WorkspaceInitialPage')).toContainText('Larkspur Studio'),
    ],
];
for (const [link, outcome, see] of FIRST_LINKS) {
    test(`${link.replace(/\?.*/, '')} ${outcome}, also while the data of a new device are on their way`, async ({app}) => {
        await app.order({do: 'delay', command: 'OpenApp', milliseconds: 1500});
        await app.signIn(MAYA, link);
        await see(app.page);
    });
}
