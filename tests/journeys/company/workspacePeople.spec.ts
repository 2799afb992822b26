/*
 * Follows one workspace with three people, each in a browser of their own: it is made offline,
 * reaches the server, gets an admin, loses an approver and changes its owner. The steps share the
 * three pages and the server's records, and each goes on from where the one before left them, so
 * they can't be reordered or run alone. Results are checked on the screens of the people concerned
 * and, where it matters, in the server's store as well.
 */
import type {Page} from '@playwright/test';
import {type RunningServer, TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';
import {waitUntilSaved} from '../disk';

const [MAYA, LEO, NOOR] = ['maya@example.com', 'leo@example.com', 'noor@example.com'] as const;
/**
 * The journey never learns the workspace's ID from the app, so this name is how it is found on the
 * screens and in the store.
 */
const NAME = 'Birch House';

const shown = (page: Page, testID: RegExp | string) => page.getByTestId(testID).filter({visible: true}).last();
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
const openTab = (page: Page, name: string) => page.getByRole('tab', {name}).filter({visible: true}).click();
const member = (page: Page, login: string) => shown(page, 'WorkspaceMembersPage').getByRole('option').filter({hasText: login});

/**
 * Gives undefined until the server has the workspace, so callers use `?.` and poll. It searches
 * among Maya's workspaces even after the handover, which works as long as she remains in it.
 */
const findWorkspace = ({services: {accounts, store}}: RunningServer) =>
    store
        .listPoliciesOf(accounts.findByLogin(MAYA)?.accountID ?? 0)
        .map((id) => store.getPolicy(id))
        .find((policy) => policy?.name === NAME);

/** The last one is typed and not chosen from the list, as somebody in a hurry does it. */
async function invite(page: Page, ...logins: string[]) {
    await press(page, 'Invite member');
    const picker = shown(page, 'WorkspaceInvitePage');
    for (const login of logins) {
        await picker.getByRole('textbox').fill(login);
        const row = picker.getByRole('option').filter({hasText: login});
        // For Leo and Noor, Leo's row is clicked, while Noor's is only waited for and her address
        // stays in the text box when "Next" is pressed.
        await (login === logins.at(-1) ? expect(row).toBeVisible() : row.click());
    }
    await press(page, 'Next');
    await page.getByRole('textbox', {name: 'Message'}).last().fill('Glad you are here');
    await press(page, 'Send invitation');
}

/**
 * The page for changing the owner must be open already; the last press sends the card.
 */
async function payWithNewCard(page: Page) {
    const fill = (name: string, value: string) => shown(page, 'WorkspaceOwnerChangeWrapperPage').getByRole('textbox', {name}).fill(value);
    await fill('Name on card', 'Noor Haddad');
    await fill('Card number', '4111 1111 1111 1111');
    await fill('Expiration date', '12/99');
    await fill('Security code', '123');
    await fill('Billing zip code', '10115');
    await press(page, 'Accept terms & add payment card');
}

describeSizes('the people of a workspace', (size) => {
    /** On a phone the menu of a workspace is a page of its own. */
    async function openPage(page: Page, name: string) {
        // `isVisible` below answers at once and doesn't wait, so one of the three pages has to be
        // there before it is asked.
        await expect(shown(page, /^Workspace(Initial|Overview|Members)Page$/)).toBeVisible();
        // From "Overview" or "Members" a phone has to go back to the menu first. When the menu is
        // on show already, going back would leave the workspace.
        if (size === 'phone' && !(await shown(page, 'WorkspaceInitialPage').isVisible())) {
            await press(page, 'Back');
        }
        await shown(page, 'WorkspaceInitialPage').getByText(name, {exact: true}).click();
    }
    async function openWorkspace(page: Page) {
        await openTab(page, 'Workspaces');
        await shown(page, 'WorkspacesListPage').getByText(NAME, {exact: true}).click();
    }

    test('one makes it offline and invites two; an admin is made, an approver removed, and the workspace handed over', async ({
        app,
        server,
        openAnotherBrowser,
    }) => {
        test.slow();
        const [leoApp, noorApp] = [await openAnotherBrowser(), await openAnotherBrowser()];
        const [maya, leo, noor] = [app.page, leoApp.page, noorApp.page];
        // `openPage` decides by one size for everybody, so the other two browsers must have the
        // same size as the first.
        await Promise.all([leo, noor].map((page) => page.setViewportSize(maya.viewportSize() ?? {width: 0, height: 0})));
        // Noor signs in later, when the workspace is on the server, and so meets it at her first
        // start.
        await Promise.all([app.signIn(MAYA), leoApp.signIn(LEO)]);

        // A first chat in the list shows that Maya's data has arrived before the connection is
        // cut.
        await expect(maya.getByTestId('OptionRowLHN').first()).toBeVisible();

        await test.step('offline', async () => {
            await app.goOffline();
            await app.reloadOffline();
            await app.open('workspace/confirmation');
            await press(maya, 'Confirm');
            await openPage(maya, 'Overview');
            await press(maya, /^Name/);
            await maya.getByRole('textbox', {name: 'Name'}).fill(NAME);
            await press(maya, 'Save');
            await expect(shown(maya, 'WorkspaceOverviewPage')).toContainText(NAME);

            await openPage(maya, 'Members');
            await invite(maya, LEO, NOOR);
            await expect(member(maya, LEO)).toBeVisible();
            await expect(member(maya, NOOR)).toBeVisible();

            // The expense goes to a workspace that the server has not heard of yet, so both have
            // to wait for the connection.
            await app.open('home');
            await maya.getByTestId('floating-action-button').click();
            await maya.getByRole('menuitem', {name: 'Create expense'}).first().click();
            await maya.getByRole('textbox', {name: 'Amount'}).last().fill('42');
            await press(maya, 'Next');
            await shown(maya, 'IOURequestStepParticipants').getByRole('option').filter({hasText: NAME}).first().click();
            await press(maya, /^Merchant/);
            await maya.getByRole('textbox', {name: 'Merchant'}).fill('Paper Mill');
            await press(maya, 'Save');
            await press(maya, /^Create .*\$42\.00/);
            await expect(maya.getByText('Paper Mill').filter({visible: true}).first()).toBeVisible();
        });

        await test.step('online it stands on the devices of all three', async () => {
            await app.goOnline();
            // What was done offline goes out only now, hence the polling. The order counts too:
            // the owner first, then the others as they were invited.
            await expect.poll(() => Object.keys(findWorkspace(server)?.employeeList ?? {})).toEqual([MAYA, LEO, NOOR]);
            // What has handed out the code offline would hold up the news of others.
            await maya.unrouteAll({behavior: 'ignoreErrors'});
            await app.open('home');
            await openWorkspace(leo);
            await openPage(leo, 'Members');
            await expect(member(leo, MAYA)).toContainText('Owner');
            await expectAccessible(leo);
            await noorApp.signIn(NOOR);
            await openWorkspace(noor);
            // A plain member has no "Categories" in the menu. Noor stays on this page, and the
            // next step waits for the entry to turn up here without a reload.
            await expect(shown(noor, 'WorkspaceInitialPage').getByText('Categories', {exact: true})).toHaveCount(0);
        });

        await test.step('an admin is made', async () => {
            await openWorkspace(maya);
            await openPage(maya, 'Members');
            await member(maya, NOOR).click();
            await press(maya, /^Role/);
            await maya.getByRole('option', {name: /^Admin/}).click();
            await expect(shown(maya, 'WorkspaceMemberDetailsPage').getByRole('button', {name: /^Role/})).toContainText('Admin');
            await press(maya, 'Back');
            await expect(shown(noor, 'WorkspaceInitialPage').getByText('Categories', {exact: true})).toBeVisible();
        });

        await test.step('an approver is removed', async () => {
            // Makes Leo the one who approves Noor's reports, by a request from another client of
            // Maya's and not through her page.
            const client = new TestClient(server.url);
            await client.signIn(MAYA);
            const policyID = findWorkspace(server)?.id;
            await client.send('CreateWorkspaceApproval', {policyID, employees: JSON.stringify([{email: NOOR, submitsTo: LEO}])});
            // Maya's app must have heard of the new approver before Leo is removed; otherwise its
            // dialog could leave out who takes over from him.
            await waitUntilSaved(maya, `"submitsTo":"${LEO}"`);
            await member(maya, LEO).click();
            await press(maya, 'Remove from workspace');
            await expect(maya.getByText('Maya Lindqvist, the workspace owner')).toBeVisible();
            await press(maya, 'Remove');
            await expect(member(maya, LEO)).toHaveCount(0);
            // Noor submitted to Leo, and with him gone her reports go to Maya, the owner. Only
            // this entry is compared; the rest of the list may hold more.
            await expect.poll(() => findWorkspace(server)?.employeeList).toMatchObject({[NOOR]: {submitsTo: MAYA}});
            await leoApp.open('workspaces');
            // The button proves that the list is drawn. Without this wait, the count of zero below
            // could pass on a page that is still empty.
            await expect(shown(leo, 'WorkspacesListPage').getByRole('button', {name: 'New workspace'})).toBeVisible();
            await expect(leo.getByText(NAME, {exact: true})).toHaveCount(0);
        });

        await test.step('and the workspace is handed over', async () => {
            await openPage(noor, 'Members');
            await member(noor, MAYA).click();
            await press(noor, 'Transfer owner');
            await payWithNewCard(noor);
            await expect(noor.getByText("You're now the owner of this workspace.")).toBeVisible();
            await press(noor, 'Got it');
            // Maya's list has been open since Leo was removed, so this also shows that the new
            // owner reaches her without a reload.
            await expect(member(maya, NOOR)).toContainText('Owner');
            // Needs no polling: Maya's screen could learn of the new owner only through the
            // server.
            expect(findWorkspace(server)).toMatchObject({owner: NOOR});
        });
    });
});
