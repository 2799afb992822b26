/*
 * Lets two people write to each other in two browsers and checks after the steps which signs of
 * news Leo sees. Tomas mostly acts, and Leo either has the chat in question open or looks away
 * first, which decides whether a message counts as unread. The page's signs are read as one object
 * and compared as a whole, so a sign too many fails just like one too few. The steps share both
 * browsers and build on each other: the room, its edited message and the thread are used again
 * further down, so their order matters.
 */
import type {Page} from '@playwright/test';
import {describeSizes, expect, test} from '../app';
import {choose, chooseToCreate, getBox, getRow, openMenu, say, startChat} from '../chatSteps';

const LEO = 'leo@example.com';
/**
 * The names under which Leo finds the direct chat, the group and the room in his inbox. The room
 * is typed in as "paper" and shown with the sign in front.
 */
const [CHAT, GROUP, ROOM] = ['Tomas Okafor', 'Leo, Priya, Tomas', '#paper'];
const TASK = 'Order the samples';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
/**
 * Takes the last visible header, so that a chat beneath the open one is not read by mistake.
 */
const getHeader = (page: Page) => page.getByTestId('HeaderView').filter({visible: true}).last();

/** All that tells somebody of news, read in one moment. On a phone the inbox lies beneath the open chat. */
function readSigns(page: Page) {
    // This function runs inside the browser and sees nothing of this module, so its helpers are
    // defined within it and it returns plain data only.
    return page.evaluate(() => {
        const findAll = (selector: string, root: ParentNode = document) => [...root.querySelectorAll(selector)];
        const rows = findAll('[data-testid="OptionRowLHN"]');
        const nameOf = (row: Element) => row.querySelector('[data-testid="OptionRowLHN-name"]') ?? row;
        // A chat that is found twice counts once, and the names come out sorted. Expected lists
        // must be in that order too, such as "Order the samples" before "Tomas Okafor".
        const names = (some: Element[]) => [...new Set(some.map((row) => nameOf(row).textContent))].sort();
        // An element can be in the document and still be hidden by its visibility style, which
        // checkVisibility regards only when asked to.
        const line = findAll('[data-action-id][role="separator"]').find((element) => element.checkVisibility({visibilityProperty: true}));
        const messages = findAll('[role="article"]');
        // The message belonging to the line either contains it or sits with it in the same parent.
        // The first match in document order wins.
        const below = line && messages.find((row) => row.contains(line) || line.parentElement?.contains(row));
        // A title that starts with "(3)" gives 3, and one without a number gives 0. For the line,
        // undefined means there is none, while "no message" means a line that stands by no
        // message, so a stray line cannot pass for no line.
        return {
            bold: names(rows.filter((row) => Number(getComputedStyle(nameOf(row)).fontWeight) >= 600)),
            countInTitle: Number(/^\((\d+)\)/.exec(document.title)?.[1] ?? 0),
            dotted: names(rows.filter((row) => row.querySelector('[data-testid="OptionRowLHN-greenDot"]'))),
            hasTabDot: findAll('[role="tab"][aria-label^="Inbox"] [data-testid="TabIndicator"]').length > 0,
            lineAbove: line ? (below?.getAttribute('aria-label') ?? 'no message') : undefined,
        };
    });
}

/** What is not named must not show. */
async function expectSigns(page: Page, {bold, dotted = [], lineAbove}: {bold?: string; dotted?: string[]; lineAbove?: string}) {
    // Polls because news arrives after a delay. From bold and dotted it derives the rest: {bold:
    // CHAT} expects one bold row, a 1 in the title, no dots and no line. An expectation of no
    // signs can hold before the news has even arrived, so callers first wait for something else
    // that shows it has.
    await expect
        .poll(() => readSigns(page))
        .toEqual({
            bold: bold ? [bold] : [],
            countInTitle: bold ? 1 : 0,
            dotted,
            hasTabDot: dotted.length > 0,
            lineAbove: lineAbove && expect.stringContaining(lineAbove),
        });
}

describeSizes('two people', (size) => {
    const getInbox = (page: Page) => page.getByTestId('lhn-options-list').filter({visible: true});

    async function showInbox(page: Page) {
        // On a phone each Back uncovers one page, so this repeats until the address ends in "/" or
        // "/home". In a wide window the loop does not run.
        while (size === 'phone' && !/\/(home)?$/.test(page.url())) {
            const address = page.url();
            await button(page, 'Back').last().click();
            // Without this wait the next round could read the old address again and press Back
            // once too often.
            await expect(page).not.toHaveURL(address);
        }
    }

    async function open(page: Page, name: string) {
        await showInbox(page);
        await getInbox(page).getByText(name, {exact: true}).click();
        await expect(getHeader(page)).toContainText(name);
        // Header and address must both have arrived at the chat before the caller goes on.
        await expect(page).toHaveURL(/\/r\/\d+/);
    }

    /** A wide window always has some chat open. */
    const lookAway = (page: Page) => (size === 'wide' ? open(page, 'Dovetta') : showInbox(page));

    test('talk in a chat, a group and a room, and bold row, dots and unread line agree throughout', async ({app, openAnotherBrowser}) => {
        // Two browsers and some sixty steps
        test.slow();
        const other = await openAnotherBrowser();
        const [tomas, leo] = [other.page, app.page];
        // Both browsers get the same size, because helpers such as showInbox decide by the one
        // size of the whole run.
        await tomas.setViewportSize(leo.viewportSize() ?? {width: 0, height: 0});
        await Promise.all([other.signIn('tomas@example.com'), app.signIn(LEO)]);
        await open(leo, 'Dovetta');
        await expectSigns(leo, {lineAbove: "I'm Dovetta"});
        await open(leo, 'Priya Raman');
        await lookAway(leo);
        // Both chats have now been visited and no sign is left, so whatever shows up later comes
        // from the steps below.
        await expectSigns(leo, {});

        await test.step('a new chat, and typing', async () => {
            await startChat(tomas, LEO);
            await say(tomas, 'Hello Leo');
            await expectSigns(leo, {bold: CHAT});
            await open(leo, CHAT);
            await expectSigns(leo, {lineAbove: 'Hello Leo'});

            // The note about typing may be gone before it is read. Each round therefore presses
            // another key and gives the note one second.
            await expect(async () => {
                await getBox(tomas).press('x');
                await expect(leo.getByTestId('ComposerStatusLine').filter({visible: true})).toHaveText(/^Tomas.*is typing\.\.\.$/, {timeout: 1000});
            }).toPass();
            await say(tomas, 'Do you know paper?');
            await expect(getRow(leo, 'Do you know paper?')).toBeVisible();
            // The new message came while Leo had the chat open, so it makes no row bold, and the
            // line stays where it was when he came in.
            await expectSigns(leo, {lineAbove: 'Hello Leo'});
            await say(leo, 'A little');
            await expect(getRow(tomas, 'A little')).toBeVisible();
            await lookAway(leo);
            await expectSigns(leo, {});
        });

        await test.step('a group', async () => {
            await showInbox(tomas);
            await chooseToCreate(tomas, 'Start chat');
            const people = tomas.getByTestId('NewChatSelectorPage').getByRole('option');
            await people.filter({hasText: 'Priya Raman'}).getByText('Add to group').click();
            // Once the first person is in the group, a press on the row itself adds the next one.
            await people.filter({hasText: 'Leo Marchetti'}).click();
            await button(tomas, 'Next').click();
            await button(tomas, 'Start group').click();
            await expect(getHeader(tomas)).toContainText(GROUP);
            await say(tomas, 'Hello both');
            // An ordinary message makes the row bold but brings no dot. The mention further down
            // brings both.
            await expectSigns(leo, {bold: GROUP});
            await open(leo, GROUP);
            await expectSigns(leo, {lineAbove: 'Hello both'});
            await lookAway(leo);
        });

        await test.step('a room, and a message with formatting, a mention and an emoji', async () => {
            await other.open('new/room');
            await tomas.getByLabel('Room name').fill('paper');
            await button(tomas, 'Create room').click();
            await expect(getHeader(tomas)).toContainText(ROOM);
            await say(tomas, `Here comes @${LEO} here`, 'Here comes');
            // Leo is mentioned before he belongs to the room, which brings up an offer to invite
            // him. The pattern accepts "Invite", "Invite them" and "Invite to chat only".
            await button(tomas, /^Invite( them| to chat only)?$/).click();
            await open(leo, ROOM);
            await expect(getRow(leo, 'Here comes')).toBeVisible();
            await lookAway(leo);
            await expectSigns(leo, {});

            // Typed key by key, so that the box itself can turn the emoji's short name into the
            // character. The next line waits for that before the message is sent.
            await getBox(tomas).pressSequentially(`*Samples* for @${LEO} :tada:`);
            await expect(getBox(tomas)).toHaveValue(/🎉/);
            await button(tomas, 'Send').last().click();
            await expectSigns(leo, {bold: ROOM, dotted: [ROOM]});
            await open(leo, ROOM);
            await expectSigns(leo, {lineAbove: 'Samples'});
            await expect(getRow(leo, 'Samples')).toContainText(/Samples for @.*leo.* 🎉/i);
            await expect(getRow(leo, 'Samples').getByText('Samples', {exact: true})).toHaveCSS('font-weight', '700');
        });

        await test.step('an edit and a reaction are no news', async () => {
            await lookAway(leo);
            await choose(tomas, 'Samples', 'Edit message');
            await tomas.getByRole('textbox', {name: 'Edit message'}).fill('Swatches on Friday');
            await tomas.getByRole('article').getByRole('button', {name: /^Save/}).click();
            // The new text in Leo's inbox proves that the edit has arrived. Only then does it mean
            // something that no sign appears.
            await expect(leo.getByTestId('OptionRowLHN').filter({hasText: 'Swatches on Friday'})).toBeVisible();
            await expectSigns(leo, {});
            await open(leo, ROOM);
            await expect(getRow(leo, 'Swatches on Friday')).toContainText('(edited)');
            await openMenu(leo, 'Swatches');
            await leo.getByRole('dialog').getByRole('button', {name: 'React with 🔥'}).click();
            await expect(button(tomas, '🔥 1 reaction')).toBeVisible();
            await expectSigns(leo, {});
        });

        await test.step('a thread', async () => {
            await choose(leo, 'Swatches', 'Reply in thread');
            await expect(getHeader(leo)).toContainText(`From ${ROOM}`);
            await say(leo, 'Which Friday?');
            await lookAway(leo);
            await tomas.getByRole('link', {name: /^1 reply/}).click();
            await expect(getRow(tomas, 'Which Friday?')).toBeVisible();
            await say(tomas, 'This one');
            // The thread goes by the text of the message it hangs on, in its edited form. The room
            // itself gets no bold row from a reply.
            await expectSigns(leo, {bold: 'Swatches on Friday'});
            await open(leo, 'Swatches on Friday');
            await expectSigns(leo, {lineAbove: 'This one'});
            await lookAway(leo);
        });

        await test.step('a deleted message takes its signs along, and one that is marked unread brings them', async () => {
            await open(tomas, ROOM);
            await say(tomas, `Wrong room @${LEO} sorry`, 'Wrong room');
            // Establishes both signs first, so that their disappearance after the deletion can be
            // told from their never having come.
            await expectSigns(leo, {bold: ROOM, dotted: [ROOM]});
            await choose(tomas, 'Wrong room', 'Delete message');
            await button(tomas, 'Delete').click();
            await expectSigns(leo, {});
            await open(leo, ROOM);
            await expect(getRow(leo, 'Swatches')).toBeVisible();
            await expect(getRow(leo, 'Wrong room')).toHaveCount(0);
            await expectSigns(leo, {});

            await choose(leo, 'Swatches', 'Mark as unread');
            // The room is open and its row is bold all the same: marking as unread counts even for
            // the chat in sight.
            await expectSigns(leo, {bold: ROOM, lineAbove: 'Swatches'});
        });

        await test.step('removed from the room', async () => {
            await tomas.getByTestId('ReportHeaderTitle').filter({visible: true}).click();
            await tomas.getByTestId('ReportDetailsPage').getByText('Members', {exact: true}).click();
            await tomas.getByTestId('RoomMembersPage').getByText(LEO, {exact: true}).click();
            await button(tomas, 'Remove from chat').click();
            await button(tomas, 'Remove').click();
            // Leo presses nothing here. The room he has open must give way to another chat by
            // itself, and its bold row must go with it.
            await expect(getHeader(leo)).toContainText('Dovetta');
            await expect(leo.getByText(ROOM, {exact: true})).toHaveCount(0);
            await lookAway(leo);
            await expectSigns(leo, {});
        });

        await test.step('a task is assigned, completed and reopened', async () => {
            await other.open('home');
            await chooseToCreate(tomas, 'Assign task');
            await tomas.getByRole('textbox', {name: 'Title'}).fill(TASK);
            await button(tomas, 'Next').click();
            await button(tomas, /^Assignee/).click();
            await tomas.getByTestId('TaskAssigneeSelectorModal').getByRole('option').filter({hasText: 'Leo Marchetti'}).click();
            await button(tomas, 'Confirm task').click();
            // The message in the chat makes only the chat bold, but the open task puts a dot on
            // its own row and on the chat's.
            await expectSigns(leo, {bold: CHAT, dotted: [TASK, CHAT]});
            await open(leo, CHAT);
            // Reading takes away the bold row and leaves the dots, which stay until the task is
            // done.
            await expectSigns(leo, {dotted: [TASK, CHAT], lineAbove: TASK});

            await leo.getByRole('checkbox', {name: TASK}).click();
            await expectSigns(leo, {lineAbove: TASK});
            await lookAway(leo);
            // Tomas must see the tick before he presses. Pressed earlier, the box would be ticked
            // rather than cleared.
            await expect(tomas.getByRole('checkbox', {name: TASK})).toBeChecked();
            await tomas.getByRole('checkbox', {name: TASK}).click();
            // Reopening is news in the task and not in the chat, so this time the task's row is
            // bold, while both dots return.
            await expectSigns(leo, {bold: TASK, dotted: [TASK, CHAT]});
            await open(leo, TASK);
            await expectSigns(leo, {dotted: [TASK, CHAT], lineAbove: 'incomplete'});
        });
    });
});
