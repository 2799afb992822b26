/*
 * Takes tasks through their life in the browser: made, assigned, completed, reopened, edited and
 * deleted. In the first test Maya and Tomas are signed in side by side, and what one does must
 * show up on the other's screen, down to the green dot in the list of chats. The second works
 * alone on a demo task and has the server refuse one completion.
 */
import type {Page} from '@playwright/test';
import {DEMO_TASK_IDS} from '../../../server/demo/tasks';
import {describeSizes, expect, test} from '../app';

const TITLE = 'Send the invoices';

/**
 * A locator is looked up anew at each use, so one dot can be kept while Tomas moves between pages.
 * The chat's name must match in full.
 */
const greenDot = (page: Page, chatName: string) =>
    page
        .getByTestId('OptionRowLHN')
        .filter({has: page.getByText(chatName, {exact: true})})
        .getByTestId('OptionRowLHN-greenDot');
const box = (page: Page, name = TITLE) => page.getByRole('checkbox', {name});
/**
 * A name matches as a part here, so 'Assignee' still finds a button whose label goes on with a
 * value.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name});

describeSizes('a task', () => {
    test('is assigned from the create menu, completed by its assignee and reopened, and the green dot agrees', async ({app, openAnotherBrowser}) => {
        const [{page}, tomas] = [app, await openAnotherBrowser()];
        await Promise.all([app.signIn('maya@example.com'), tomas.signIn('tomas@example.com')]);

        await page.getByTestId('floating-action-button').click();
        await page.getByRole('menuitem', {name: 'Assign task'}).click();
        await page.getByRole('textbox', {name: 'Title'}).fill(TITLE);
        await button(page, 'Next').click();
        // Confirmed too early on purpose: no place to share has been chosen yet, and the form must
        // say so and stay open.
        await button(page, 'Confirm task').click();
        await expect(page.getByTestId('NewTaskPage').getByText('Please select where you want to share this task')).toBeVisible();
        await button(page, 'Assignee').click();
        const people = page.getByTestId('TaskAssigneeSelectorModal').getByRole('option');
        await expect(people.first()).toContainText('Maya Lindqvist');
        await people.filter({hasText: 'Tomas Okafor'}).click();
        // Choosing the assignee has also filled in the place to share, which was missing before.
        await expect(button(page, 'Share, Tomas Okafor')).toBeVisible();
        await button(page, 'Confirm task').click();
        await expect(box(page)).not.toBeChecked();

        const dot = greenDot(tomas.page, 'Maya Lindqvist');
        await dot.click();
        await box(tomas.page).click();
        await expect(box(page)).toBeChecked();
        await tomas.open('home');
        // The list must be drawn first; on an empty page the dot would count as hidden as well.
        await expect(tomas.page.getByTestId('OptionRowLHN').first()).toBeVisible();
        await expect(dot).toBeHidden();

        await page.getByRole('link', {name: `Task: ${TITLE}`}).click();
        await button(page, 'Mark as incomplete').click();
        await expect(button(page, 'Mark as complete')).toBeVisible();
        await expect(dot).toBeVisible();
    });

    test('is edited and deleted by its owner, and a refused completion unticks the box', async ({app}) => {
        const {page} = app;
        await app.signIn('tomas@example.com', `r/${DEMO_TASK_IDS.unassigned}`);
        await button(page, /^Title/).click();
        await page.getByRole('textbox', {name: 'Title'}).fill(TITLE);
        await button(page, 'Save').click();
        await button(page, 'Description').click();
        await page.getByRole('textbox', {name: 'Description'}).fill('Before *Friday*');
        await button(page, 'Save').click();
        await expect(button(page, 'Description, Before Friday')).toBeVisible();

        // The box must not stay ticked once the server has refused the completion. One refusal is
        // ordered, for the click below.
        await app.order({do: 'refuse', command: 'CompleteTask', times: 1});
        await box(page).click();
        await expect(page.getByTestId('report-actions-list').getByText("You don't have permission to take the requested action")).toBeVisible();
        await expect(box(page)).not.toBeChecked();

        await page.getByTestId('ReportHeaderTitle').click();
        await button(page, 'Delete task').click();
        // The question may come as either kind of dialog, so both roles are accepted.
        await page.getByRole('alertdialog').or(page.getByRole('dialog')).getByRole('button', {name: 'Delete', exact: true}).click();
        await expect(page.getByTestId('HeaderView').last()).toContainText('#errands');
        // Another task's box proves that the room's messages are there, which gives the hidden box
        // below its meaning.
        await expect(box(page, 'Renew the font licences')).toBeChecked();
        await expect(box(page)).toBeHidden();
    });
});
