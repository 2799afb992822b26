/*
 * Plays the first steps of a new account, from the login field to the inbox. Small helpers answer
 * one step apiece, and the tests chain them in the order in which the app asks. Browser and server
 * work together: a TestClient reads the codes that were mailed or acts as a second person, and the
 * server's services are read where the screen alone can't prove the result. Many tests close with
 * comeBack, which makes sure that the finished steps don't return.
 */
import type {Page} from '@playwright/test';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {createID} from '../../../server/records/builders';
import {TestClient} from '../../../server/testing';
import {type App, describeSizes, expect, test} from '../app';
import {getRow, say} from '../chatSteps';

/**
 * With a string, exact keeps "Continue" from matching a longer name that contains it. Playwright
 * ignores exact for a regular expression, so /#admins/ still matches a part of the name.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
/**
 * Without exact, a string matches any part of the heading and upper or lower case doesn't matter.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', {name});
const inbox = (page: Page) => page.getByTestId('BaseSidebarScreen');
const testDrive = (page: Page) => page.getByRole('dialog', {name: 'Take us for a test drive'});

/**
 * For a login that leads to the Join button; one that is known already goes through signInByCode.
 * It returns right after the click on Join, so the caller has to wait for the first step itself.
 * The path lets somebody arrive by a link, such as a profile, and sign up from there.
 */
async function signUp(app: App, login: string, path = ''): Promise<void> {
    const {page} = app;
    await app.open(path);
    await page.getByLabel('Email or phone number').fill(login);
    await button(page, 'Continue').click();
    await button(page, 'Join').click();
}

/** Somebody whom our server knows by now, from a sign-up page or an invitation, types the code of their mail. */
async function signInByCode(app: App, login: string): Promise<void> {
    const {page, server} = app;
    await app.open();
    await page.getByLabel('Email or phone number').fill(login);
    await button(page, 'Continue').click();
    await page.getByLabel('Magic code').focus();
    // The focus above waits until the field exists, so the code is asked for only after Continue
    // has led there. It is read once; typeCode is the helper that keeps asking until a code has
    // come.
    await page.keyboard.type(await new TestClient(server.url).readCode(login));
}

async function choose(page: Page, answer: string): Promise<void> {
    await page.getByRole('option', {name: answer, exact: true}).click();
    await button(page, 'Continue').click();
}

/**
 * Waiting for the heading lets this follow directly on a click that leads to the step. Enter sends
 * the name, so the step is tested without its button.
 */
async function tellName(page: Page, name: string): Promise<void> {
    await expect(heading(page, "What's your name?")).toBeVisible();
    await page.getByRole('textbox', {name: 'First name'}).fill(name);
    await page.keyboard.press('Enter');
}

/**
 * The button is looked up inside the dialog because the steps have a "Skip" of their own. The wait
 * for the dialog to be gone lets the caller go straight on with the page beneath it.
 */
async function declineTestDrive(page: Page): Promise<void> {
    await testDrive(page).getByRole('button', {name: 'Skip'}).click();
    await expect(testDrive(page)).toHaveCount(0);
}

/** The app as it is opened the next day: nothing of all this comes again. */
async function comeBack({page, server}: App): Promise<void> {
    await page.goto(server.url);
    await expect(inbox(page)).toBeVisible();
    // Longer than the app waits before it opens anything by itself.
    await page.waitForTimeout(1500);
    // Finding no dialog succeeds at once when none has opened yet, so this check and the next one
    // prove something only after the wait above.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect(new URL(page.url()).pathname).not.toMatch(/onboarding|test-drive/);
}

/** Whoever goes on after a restart finds the step at which they were. */
async function restartAt(page: Page, title: string): Promise<void> {
    // Without this wait the reload could hit the step before, and the test would then check the
    // wrong one. The same heading after the reload shows that the progress was kept.
    await expect(heading(page, title)).toBeVisible();
    await page.reload();
    await expect(heading(page, title)).toBeVisible();
}

async function typeCode({page, server}: App, login: string): Promise<void> {
    await page.getByLabel('Magic code').focus();
    // The mail may not be there yet when the field is. A failed read counts as an empty text,
    // which is not truthy, so the poll asks again until there is a code. Only then is it read once
    // more and typed.
    await expect.poll(() => new TestClient(server.url).readCode(login).catch(() => '')).toBeTruthy();
    await page.keyboard.type(await new TestClient(server.url).readCode(login));
}

describeSizes('the first ten minutes', (size) => {
    test('somebody with a private address is in after one choice and their name', async ({app, openAnotherBrowser}) => {
        const {page} = app;
        await signUp(app, 'ada@gmail.com');
        await restartAt(page, "What's your work email?");
        await button(page, 'Skip').click();
        await restartAt(page, 'What do you want to do today?');
        await button(page, 'Get paid back by my employer').click();
        await tellName(page, 'Ada');
        await declineTestDrive(page);
        await expect(getRow(page, 'Getting paid back is as easy as sending a message')).toBeVisible();
        await say(page, 'Hello there');
        await comeBack(app);

        // A second browser has nothing stored by the first. If comeBack passes here as well, the
        // finished steps are known to the account and not just to one device.
        const other = await openAnotherBrowser();
        await other.signIn('ada@gmail.com');
        await comeBack(other);
    });

    test('the Tab key stays in them', async ({app}) => {
        const {page} = app;
        await signUp(app, 'eva@gmail.com');
        await expect(heading(page, "What's your work email?")).toBeVisible();
        const steps = page.getByTestId('OnboardingWorkEmailPage');
        // The function runs in the page, where document exists. The body counts as inside, since
        // it is the active element whenever no control has the focus, for instance when Tab has
        // gone past the last one.
        const isInside = () => steps.evaluate((element) => element.contains(document.activeElement) || document.activeElement === document.body);
        // The check follows each press, so a focus that leaves the steps and wanders back in is
        // still noticed.
        for (let presses = 0; presses < 8; presses += 1) {
            await page.keyboard.press('Tab');
            expect(await isInside()).toBe(true);
        }
    });

    test('their address at work leads them to their colleagues', async ({app}) => {
        const {page} = app;
        await signUp(app, 'bo@gmail.com');
        // The private address itself is no answer to this question: the step stays and shows the
        // error. The next fill replaces the text, and the address at example.com gets through.
        await page.getByLabel('Work email').fill('bo@gmail.com');
        await button(page, 'Continue').click();
        await expect(page.getByText('Please enter a valid work email')).toBeVisible();
        await page.getByLabel('Work email').fill('bo@example.com');
        await button(page, 'Continue').click();
        await expect(heading(page, 'Find your colleagues')).toBeVisible();
        await typeCode(app, 'bo@example.com');
        await restartAt(page, 'Join a workspace');
        await button(page, 'Skip').click();
        await button(page, 'Chat and split expenses with friends').click();
        await tellName(page, 'Bo');
        await declineTestDrive(page);
        await expect(getRow(page, 'Start a chat')).toBeVisible();
        await say(page, 'Who had the soup?');
        await comeBack(app);
    });

    test('somebody of a company runs a team', async ({app}) => {
        const {page} = app;
        await signUp(app, 'olga@bakery.example');
        await button(page, "Manage my team's expenses").click();
        await expect(heading(page, 'How many people work with you?')).toBeVisible();
        // Going back has to show the purposes again, and the same choice has to open the same
        // question a second time.
        await page.goBack();
        await button(page, "Manage my team's expenses").click();
        await choose(page, '11 to 50');
        await restartAt(page, 'Do you use accounting software?');
        await choose(page, 'Xero');
        await expect(page.getByRole('checkbox', {name: 'Accounting'})).toBeChecked();
        // One click turns these two in opposite directions: Tags ends ticked and Company cards
        // ends unticked. A reload that fell back to the suggested selection would undo both, so
        // the two checks after restartAt would fail.
        await page.getByRole('checkbox', {name: 'Tags'}).click();
        await page.getByRole('checkbox', {name: 'Company cards'}).click();
        await restartAt(page, 'What would you like to use?');
        await expect(page.getByRole('checkbox', {name: 'Tags'})).toBeChecked();
        await expect(page.getByRole('checkbox', {name: 'Company cards'})).not.toBeChecked();
        await button(page, 'Continue').click();
        await declineTestDrive(page);
        await expect(getRow(page, 'Your free trial has started!')).toBeVisible();
        await expect(getRow(page, 'Connect to Xero')).toBeVisible();
        await say(page, 'What next?');
        await comeBack(app);
    });

    test('somebody tracks expenses in a workspace of their own, with a colleague', async ({app}) => {
        const {page, server} = app;
        await signUp(app, 'ines@studio.example');
        await button(page, 'Track and budget expenses').click();
        await tellName(page, 'Ines');
        await expect(heading(page, 'Name your workspace')).toBeVisible();
        await page.getByLabel('Workspace name').fill('Ines & Co');
        await button(page, 'Continue').click();
        await restartAt(page, 'Invite people');
        // The workspace has been named once by now. Going back and naming it again must change
        // that name and not make a second workspace, which the list read from the server at the
        // end proves.
        await button(page, 'Back').click();
        await page.getByLabel('Workspace name').fill('Ines and Partners');
        await button(page, 'Continue').click();
        await page.getByTestId('OnboardingWorkspaceInvitePage').getByRole('textbox').fill('kim@studio.example');
        await page.getByRole('option', {name: 'kim@studio.example'}).click();
        await button(page, 'Invite (1)').click();
        await declineTestDrive(page);
        await expect(getRow(page, 'Your workspace is ready')).toBeVisible();
        // Inviting somebody was the task, so it is ticked.
        await expect(getRow(page, 'Invite your accountant').getByRole('checkbox')).toBeChecked();
        await say(page, 'Done');
        // An unknown login gives the account number 0 here, and the comparison below then fails.
        // The whole list is compared, so a leftover "Ines & Co" would fail the test too.
        const policies = server.services.store.listPoliciesOf(server.services.accounts.findByLogin('ines@studio.example')?.accountID ?? 0);
        expect(policies.map((policyID) => server.services.store.getPolicy(policyID)?.name)).toEqual(['Ines and Partners']);
        await comeBack(app);
    });

    test('somebody asks to join the workspace of a colleague', async ({app}) => {
        const {page, server} = app;
        await signUp(app, 'noor@example.com');
        // The listener is set up before the name is sent, because an answer that came before it
        // would be missed and the wait would run out. finished() then waits for the whole answer,
        // after which the code can be read without polling.
        const isCodeSent = page.waitForResponse(/ResendValidateCode/);
        await tellName(page, 'Noor');
        await (await isCodeSent).finished();
        // Fetching the code from one's mail takes a moment, in which a phone may end the app. It counts all the same.
        const code = await new TestClient(server.url).readCode('noor@example.com');
        await page.waitForTimeout(1500);
        // The code was read before this reload and is typed after it. The test therefore fails if
        // coming back to the step makes the earlier code worthless.
        await restartAt(page, 'Find your colleagues');
        await page.getByLabel('Magic code').focus();
        await page.keyboard.type(code);
        // The workspaces on offer may be open to anybody or need a consent, so either wording will
        // do and the first one is taken.
        await page
            .getByRole('button', {name: /^(Ask to join|Join now), /})
            .first()
            .click();
        await declineTestDrive(page);
        await say(page, 'I asked to join');
        await comeBack(app);
    });

    test('somebody who is made an admin after trying the app alone is one as soon as their address is confirmed', async ({app}) => {
        const {page, server} = app;
        await signUp(app, 'noor@gmail.com');
        await button(page, 'Skip').click();
        await button(page, 'Get paid back by my employer').click();
        await tellName(page, 'Noor');
        await declineTestDrive(page);
        const maya = new TestClient(server.url);
        await maya.signIn('maya@example.com');
        // The list of employees travels as JSON text inside the parameters. Noor has finished the
        // steps by now but has not confirmed the address, which is the state this test is about.
        await maya.send('AddMembersToWorkspace', {policyID: WORKSPACE_ID, employees: JSON.stringify([{email: 'noor@gmail.com', role: 'admin'}])});
        const link = page.getByRole('link', {name: 'confirm your address'});
        await link.click();
        await typeCode(app, 'noor@gmail.com');
        await expect(heading(page, 'Confirm your account')).toHaveCount(0);
        // Whoever presses it once more stays where they are.
        await link.click();
        await expect(link).toBeVisible();
        // On a phone the chat covers the inbox, so Back comes first. At another size the
        // expression is just false, and awaiting that does nothing.
        await (size === 'phone' && button(page, 'Back').click());
        await expect(inbox(page).getByRole('button', {name: /#admins/})).toBeVisible();
    });

    // Pairs a purpose with the answers to the steps that follow it. Those who split expenses are
    // asked for their name; those who run a team give its size, the accounting software and the
    // features instead.
    const PURPOSES: Array<[string, (page: Page) => Promise<void>]> = [
        ['Chat and split expenses with friends', (page) => tellName(page, 'Nadia')],
        [
            "Manage my team's expenses",
            async (page) => {
                await choose(page, '11 to 50');
                await choose(page, 'None');
                await button(page, 'Continue').click();
            },
        ],
    ];
    for (const [purpose, answer] of PURPOSES) {
        test(`whoever has scanned the code of somebody finds them after the first steps: "${purpose}"`, async ({app}) => {
            const {page} = app;
            // The link names account 101 and its login. It has to survive all the steps, because
            // the profile is expected to be open as soon as the test drive is declined.
            await signUp(app, 'nadia@gmail.com', 'a/101?login=maya@example.com');
            await button(page, 'Skip').click();
            await button(page, purpose).click();
            await answer(page);
            await declineTestDrive(page);
            await page.getByTestId('ProfilePage').getByRole('button', {name: 'Message'}).click();
            await expect(page.getByTestId('HeaderView').last()).toContainText('maya', {ignoreCase: true});
            await say(page, 'We met at the fair');
        });
    }

    // What the sign-up page asked decides where the steps begin: "vsb" skips the size of the team,
    // "smb" still asks for it, and "individual" starts with the purposes. go answers the questions
    // up to the features; where it is undefined, the test takes the personal way.
    const FROM_SIGN_UP_PAGES = [
        {signupQualifier: 'vsb', title: 'Do you use accounting software?', go: (page: Page) => choose(page, 'None')},
        {
            signupQualifier: 'smb',
            title: 'How many people work with you?',
            go: async (page: Page) => {
                await choose(page, '51 to 100');
                await choose(page, 'Something else');
            },
        },
        {signupQualifier: 'individual', title: 'What do you want to do today?', go: undefined},
    ] as const;
    for (const {signupQualifier, title, go} of FROM_SIGN_UP_PAGES) {
        test(`the sign-up page of kind "${signupQualifier}" has asked something already`, async ({app}) => {
            const {page} = app;
            const login = `${signupQualifier}@mill.example`;
            await app.order({do: 'signUpOnSite', login, signupQualifier});
            await signInByCode(app, login);
            await restartAt(page, title);
            if (go) {
                await go(page);
                await button(page, 'Continue').click();
            } else {
                // restartAt has already seen the heading of this step, so a count of 0 means that
                // the choice is left out and not that the page is still loading.
                await expect(page.getByRole('button', {name: "Manage my team's expenses"})).toHaveCount(0);
                await button(page, 'Track my personal spend').click();
                await tellName(page, 'Uma');
                await button(page, 'Not now').click();
            }
            await declineTestDrive(page);
            // go also tells which task to expect: those who run a team get the free trial, the
            // individual gets the first expense.
            await expect(getRow(page, go ? 'Your free trial has started!' : 'Track an expense')).toBeVisible();
            await say(page, 'Here I am');
            await comeBack(app);
        });
    }

    test('somebody who was invited finds the one who wrote, and nothing else', async ({app}) => {
        const {page, server} = app;
        const maya = new TestClient(server.url);
        await maya.signIn('maya@example.com');
        // The client makes the ID of the chat itself. Both commands need the same one, and the
        // chat has to be opened before the comment can go into it.
        const reportID = createID();
        await maya.send('OpenReport', {reportID, emailList: 'rosa@gmail.com', createdReportActionID: createID()});
        await maya.send('AddComment', {reportID, reportActionID: createID(), reportComment: 'Rosa, come and see'});
        await signInByCode(app, 'rosa@gmail.com');
        await expect(inbox(page)).toBeVisible();
        // Runs before anything is pressed, so it shows that an invited person gets neither first
        // steps nor a test drive. The second call below repeats this once they have written.
        await comeBack(app);
        await inbox(page).getByRole('button', {name: /Maya/}).first().click();
        await say(page, 'Thank you for the invitation');
        await comeBack(app);
    });
});

test.describe('the test drive', () => {
    // The specialists' free hours are the same for everybody, in UTC.
    test.use({viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true, timezoneId: 'UTC'});

    const ticked = (page: Page, task: string) => getRow(page, task).getByRole('checkbox');

    test('shows the app to somebody who runs a team', async ({app}) => {
        const {page} = app;
        await app.order({do: 'signUpOnSite', login: 'vera@mill.example', signupQualifier: 'vsb'});
        await signInByCode(app, 'vera@mill.example');
        await choose(page, 'None');
        // Set up before the click, so that a quick answer isn't missed.
        const saved = page.waitForResponse(/api\/CompleteGuidedSetup/);
        await button(page, 'Continue').click();
        // Nobody has answered it yet, so the next start offers it again.
        await expect(testDrive(page)).toBeVisible();
        // Opening the app anew would cut off a request that is still on its way, and the next
        // start would then find the steps unfinished.
        await saved;
        await page.goto(app.server.url);
        await testDrive(page).getByRole('button', {name: 'Start test drive'}).click();
        await expect(page.frameLocator('iframe').getByText('Take a picture')).toBeVisible();
        await button(page, 'Get started').click();
        await comeBack(app);
        await inbox(page)
            .getByRole('button', {name: /#admins/})
            .click();
        await expect(ticked(page, 'Take a 2-minute test drive')).toBeChecked();

        // Whoever has questions after that talks to a specialist.
        await button(page, /#admins/).click();
        await button(page, 'Schedule call').click();
        await page.getByRole('button', {name: '10:30 AM'}).click();
        // The site for booking opens in a window of its own. The wait for it must begin before the
        // click, or the event could pass unheard.
        const booking = page.waitForEvent('popup');
        await button(page, 'Confirm').click();
        const site = await booking;
        await site.getByRole('button', {name: 'Book'}).click();
        await expect(site.getByText('Booked')).toBeVisible();
        await site.close();
        await button(page, /#admins/).click();
        await expect(page.getByText('Call scheduled')).toBeVisible();
        await expect(page.getByText(/10:30 AM/)).toBeVisible();
    });

    test('lets somebody show it to their boss', async ({app}) => {
        const {page, server} = app;
        await signUp(app, 'karl@bakery.example');
        await button(page, 'Get paid back by my employer').click();
        await tellName(page, 'Karl');
        const boss = testDrive(page).getByRole('textbox');
        // Maya has a workspace, so her address is refused and the dialog stays open. The second
        // address replaces hers in the same field.
        await boss.fill('maya@example.com');
        await testDrive(page).getByRole('button', {name: 'Start test drive'}).click();
        await expect(page.getByText('That member owns a workspace')).toBeVisible();
        await boss.fill('boss@bakery.example');
        await testDrive(page).getByRole('button', {name: 'Start test drive'}).click();
        await expect(page.getByTestId('IOURequestStepConfirmation').getByText('My test drive receipt')).toBeVisible();
        await page.getByRole('button', {name: /^Create .*\$20/}).click();
        // The screen may be ahead of the server, so this polls until the expense has arrived there
        // and the boss has an account.
        await expect.poll(() => server.services.accounts.findByLogin('boss@bakery.example')).toBeTruthy();
        await comeBack(app);
    });
});

test('an address at work whose account never got through its first steps goes on with them', async ({app, openAnotherBrowser}) => {
    // The second browser signs up with the address at work and stops at the purposes. This leaves
    // an account that exists but is unfinished, which the private account then runs into.
    const other = await openAnotherBrowser();
    await signUp(other, 'ola@bakery.example');
    await expect(heading(other.page, 'What do you want to do today?')).toBeVisible();
    const {page} = app;
    await signUp(app, 'ola@gmail.com');
    await page.getByLabel('Work email').fill('ola@bakery.example');
    await button(page, 'Continue').click();
    await expect(heading(page, 'Check your email')).toBeVisible();
    await typeCode(app, 'ola@bakery.example');
    await expect(heading(page, 'Check your email')).toHaveCount(0);
    await button(page, 'Get paid back by my employer').click();
    await tellName(page, 'Ola');
    await declineTestDrive(page);
    // What is answered in the last moment before a page is closed may be asked once more.
    const {accounts, store} = app.server.services;
    const readSteps = () => store.getOwn(accounts.findByLogin('ola@bakery.example')?.accountID ?? 0, KORUNDKEYS.NVP_ONBOARDING);
    await expect.poll(() => readSteps()?.testDriveModalDismissed).toBe(true);
    await comeBack(app);
});

test('an address at work that has an account already takes over, and the first steps are over', async ({app}) => {
    const {page} = app;
    await signUp(app, 'may@gmail.com');
    await page.getByLabel('Work email').fill('maya@example.com');
    await button(page, 'Continue').click();
    // An address with an account that somebody has used gets "Check your email". One that is new,
    // or was only invited, gets "Find your colleagues", as the next test shows.
    await expect(heading(page, 'Check your email')).toBeVisible();
    await typeCode(app, 'maya@example.com');
    await expect(inbox(page).getByRole('button', {name: /Leo/}).first()).toBeVisible();
    await expect(heading(page, 'Check your email')).toHaveCount(0);
    // The chat that lay beneath has gone with the account before.
    await page.reload();
    await expect(page.getByRole('article').first()).toBeVisible();
    await comeBack(app);
});

test('an address at work that was invited and never came is theirs by its code', async ({app}) => {
    const {page, server} = app;
    // Makes the account on the server without anybody signing up or signing in with it.
    server.services.accounts.ensure('karl@bakery.example');
    await signUp(app, 'karl@gmail.com');
    await page.getByLabel('Work email').fill('karl@bakery.example');
    await button(page, 'Continue').click();
    await expect(heading(page, 'Find your colleagues')).toBeVisible();
    await typeCode(app, 'karl@bakery.example');
    await expect(heading(page, 'What do you want to do today?')).toBeVisible();
});

describeSizes('an address at work that is refused stops nobody', () => {
    const goOnWithout = async ({page}: App) => {
        await restartAt(page, "We couldn't add this email");
        await button(page, 'Continue').click();
        await restartAt(page, 'What do you want to do today?');
        // Going back from the purposes must not lead to the question whose answer was refused.
        await page.goBack();
        await expect(heading(page, "What's your work email?")).toHaveCount(0);
    };

    test('when its account asks for a second factor', async ({app}) => {
        const {page, server} = app;
        // Set directly on the server, before the address is entered. The code typed later is the
        // right one, so it is the second factor that leads to the refusal.
        server.services.accounts.update(server.services.accounts.findByLogin('maya@example.com')?.accountID ?? 0, {isTwoFactorOn: 1});
        await signUp(app, 'may@gmail.com');
        await page.getByLabel('Work email').fill('maya@example.com');
        await button(page, 'Continue').click();
        await expect(heading(page, 'Check your email')).toBeVisible();
        await typeCode(app, 'maya@example.com');
        await goOnWithout(app);
    });
});

test('whoever was invited by their private address stays in the company when they confirm the one at work', async ({app}) => {
    const {page, server} = app;
    await signUp(app, 'nell@gmail.com');
    await page.getByLabel('Work email').fill('nell@reef.example');
    await button(page, 'Continue').click();
    // Skips the code, so the address at work stays on the account without being confirmed.
    await button(page, 'Skip').click();
    await button(page, 'Get paid back by my employer').click();
    await tellName(page, 'Nell');
    await declineTestDrive(page);
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    await maya.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email: 'nell@gmail.com'}])});

    await app.open('settings/profile/contact-methods');
    await page.getByRole('button', {name: /^nell@reef.example/}).click();
    await expect(heading(page, 'Confirm your account')).toBeVisible();
    await typeCode(app, 'nell@gmail.com');
    await expect(heading(page, 'nell@reef.example')).toBeVisible();
    await typeCode(app, 'nell@reef.example');
    await button(page, 'Set as default').click();
    const {accounts, store} = server.services;
    await expect.poll(() => accounts.findByPrimaryLogin('nell@reef.example')).toBeTruthy();
    // The account is looked up by the private address although the other is now the default, so
    // both must still belong to it. The invitation named no role, and "user" is what the member
    // has to keep.
    expect(store.getPolicyRole(FESTIVAL_ID, accounts.findByLogin('nell@gmail.com')?.accountID ?? 0)).toBe('user');
});

test('whoever merges their former account into one that is not confirmed yet is led to its code, and back', async ({app}) => {
    const {page} = app;
    await signUp(app, 'pri@gmail.com');
    await button(page, 'Skip').click();
    await button(page, 'Get paid back by my employer').click();
    await tellName(page, 'Priya');
    await declineTestDrive(page);
    // Opens the result page directly, without a merge before it. The link there names the address
    // of the current account, and its code has to lead back to the field for the other login.
    await app.open('settings/security/merge-accounts/result/accountUnvalidated');
    await page.getByRole('link', {name: 'confirm pri@gmail.com'}).click();
    await typeCode(app, 'pri@gmail.com');
    await expect(page.getByLabel('Email or phone number')).toBeVisible();
});
