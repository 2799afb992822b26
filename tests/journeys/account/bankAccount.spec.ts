import type {Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';
import {answerYes, choose, confirm, next, nextDay, openWorkspace, press} from '../bankSteps';

const BANK_DAYS_MS = 6 * 24 * 60 * 60 * 1000;

const SUMMARY = /^Is this information correct/;

async function nextAddress(page: Page) {
    await choose(page, /^State/, 'Alaska');
    await next(page, {'Street address': '12 Mill Lane', City: 'Juneau', 'Zip code': '99801'});
}

/** One person's details, from the name to the summary. */
async function tellPerson(page: Page, first: string, last: string) {
    await next(page, {'Legal first name': first, 'Legal last name': last});
    await nextDay(page, 'Date of birth');
    await next(page, {'Last 4 digits of SSN': '1234'});
    await nextAddress(page);
}

async function tellCompany(page: Page) {
    await next(page, {'Legal business name': 'Paper Boats'});
    await next(page, {'Tax ID number': '12-3456789'});
    await next(page);
    await next(page, {'Phone number': '(503) 555-0142'});
    await nextAddress(page);
    await choose(page, /^Business type/, 'LLC');
    await next(page);
    await nextDay(page, 'Incorporation date');
    await choose(page, /^Incorporation state/, 'Alaska');
    await next(page);
    await page.getByRole('option', {name: /^21 /}).click();
    await next(page);
    await page.getByRole('checkbox', {name: /I confirm/}).click();
}

const refuseOnce = (app: App, trouble: string) => app.order({do: 'troubleOutside', system: 'bank', trouble, times: 1});

describeSizes('a bank account in US dollars', (size) => {
    test('from an empty workspace to a paid member, with each step refused once', async ({app, server}) => {
        test.slow();
        const {page} = app;
        const {policyID, reportID, read} = await openWorkspace(server);
        const sent: Record<string, number> = {};
        page.on('request', (request) => {
            const [, command] = /\/api\/(\w*(?:BankAccount|MoneyRequest)\w*)/.exec(request.url()) ?? [];
            if (command) {
                sent[command] = (sent[command] ?? 0) + 1;
            }
        });
        await app.signIn('maya@example.com', `bank-account?policyID=${policyID}&backTo=%2Fr%2F${reportID}`);

        if (size === 'phone') {
            await press(page, /^Type the account numbers/);
            await next(page);
            await refuseOnce(app, 'unknownAccount');
            await next(page, {'Routing number': '011401533', 'Account number': '1111222233334711'});
            await expect(page.getByText('Please enter a valid account number.')).toBeVisible();
            await next(page);
        } else {
            await press(page, /^Sign in to your bank/);
            await next(page);
            await page.frameLocator('iframe').getByRole('button', {name: 'Sign in'}).first().click();
            await page.getByRole('radio', {name: /^Everyday checking/}).click();
            await next(page);
        }

        await tellPerson(page, 'Maya', 'Lindqvist');
        await refuseOnce(app, 'unknownPerson');
        await confirm(page, SUMMARY);
        await confirm(page, /last four digits of your/, {'Last 4 digits of SSN': '4321'});
        await confirm(page, SUMMARY);
        const check = page.frameLocator('iframe');
        await check.getByRole('button', {name: 'The passport is unreadable'}).click();
        await press(page, 'Try again');
        await check.getByRole('button', {name: 'Send'}).click();

        await tellCompany(page);
        await refuseOnce(app, 'unknownCompany');
        await confirm(page, SUMMARY);
        await confirm(page, /business tax ID/, {'Tax ID number': '98-7654321'});
        await confirm(page, SUMMARY);

        await answerYes(page, /^Do you own/);
        await answerYes(page, /^Does anyone else own/);
        await tellPerson(page, 'Leo', 'Brandt');
        await refuseOnce(app, 'unknownOwner');
        await confirm(page, SUMMARY);
        await page.getByRole('radio', {name: 'No'}).click();
        await confirm(page, /^Are there more/);
        await confirm(page, /^These people own/);
        await confirm(page, /last four digits of the owner/, {'Last 4 digits of SSN': '9876'});
        await confirm(page, SUMMARY);
        await confirm(page, /^These people own/);

        for (const name of [/authorized/, /terms/, /certify/]) {
            await page.getByRole('checkbox', {name}).click();
        }
        await expectAccessible(page);
        await confirm(page, /agreements/);

        await next(page, {'Transaction 1': '0.05', 'Transaction 2': '0,17', 'Transaction 3': '0.43'}, 'Validate');
        await expect(page.getByText("These aren't the amounts")).toBeVisible();
        await next(page, {'Transaction 3': '.42'}, 'Validate');
        await expect(page.getByText('All set!')).toBeVisible();
        expect(server.services.store.getPolicy(policyID)?.achAccount).toMatchObject({state: CONST.BANK_ACCOUNT.STATE.OPEN});

        await press(page, 'Done');
        await press(page, /^Approve/);
        await press(page, /^Pay \$25/);
        await expect.poll(() => read()?.stateNum).toBe(CONST.REPORT.STATE_NUM.BILLING);
        await app.order({do: 'moveClock', milliseconds: BANK_DAYS_MS});
        expect(read()?.stateNum).toBe(CONST.REPORT.STATE_NUM.AUTOREIMBURSED);
        // Each answer went out with its step forward, and each step was confirmed once more after its refusal.
        expect(sent).toEqual({
            ...(size === 'phone' ? {ConnectBankAccountManually: 2} : {OpenPlaidBankAccountSelector: 1, ConnectBankAccountWithPlaid: 1}),
            UpdatePersonalInformationForBankAccount: 4 + 2,
            VerifyIdentityForBankAccount: 2,
            UpdateCompanyInformationForBankAccount: 9 + 2,
            UpdateBeneficialOwnersForBankAccount: 2,
            AcceptACHContractForBankAccount: 1,
            ValidateBankAccountWithTransactions: 2,
            ApproveMoneyRequest: 1,
            PayMoneyRequest: 1,
        });
    });
});

test('a set-up that was left goes on at the same question on another device', async ({app, openAnotherBrowser}) => {
    const address = `bank-account?policyID=${WORKSPACE_ID}`;
    await app.signIn('maya@example.com', address);
    await press(app.page, /^Type the account numbers/);
    await next(app.page);
    await next(app.page, {'Routing number': '011401533', 'Account number': '1111222233334711'});
    await next(app.page, {'Legal first name': 'Maya', 'Legal last name': 'Lindqvist'});
    await nextDay(app.page, 'Date of birth');
    const question = /last four digits of your Social Security Number/;
    await expect(app.page.getByRole('heading', {name: question})).toBeVisible();

    const other = await openAnotherBrowser();
    await other.signIn('maya@example.com', address);
    await press(other.page, 'Continue setup');
    await expect(other.page.getByRole('heading', {name: question})).toBeVisible();

    await app.page.reload();
    await expect(app.page.getByRole('heading', {name: question})).toBeVisible();
});

describeSizes('a set-up that starts over', () => {
    test('says so when it may not, and begins at the beginning when it may', async ({app, server}) => {
        const {page} = app;
        const maya = new TestClient(server.url);
        await maya.signIn('maya@example.com');
        const account = {routingNumber: '011401533', accountNumber: '1111222233334711', isSavings: false};
        await maya.send('ConnectBankAccountManually', {...account, bankAccountID: 0, policyID: WORKSPACE_ID});
        await app.signIn('maya@example.com', `bank-account?policyID=${WORKSPACE_ID}`);
        await app.order({do: 'refuse', command: 'ResetBankAccountSetup', times: 1});
        await press(page, 'Start over');
        await press(page, 'Yes, start over');
        await expect(page.getByText(/^Something went wrong/)).toBeVisible();
        await expect(page.getByRole('button', {name: 'Continue setup'})).toBeVisible();
        await press(page, 'Start over');
        await press(page, 'Yes, start over');
        await expect(page.getByRole('button', {name: /^Type the account numbers/})).toBeVisible();
    });
});

test("a person's own account is found by signing in to the bank", async ({app}) => {
    const {page} = app;
    await app.signIn('tomas@example.com', 'settings/wallet/add-us-bank-account');
    const bank = page.frameLocator('iframe');
    await bank.getByRole('button', {name: 'Leave'}).waitFor();
    await bank.getByRole('button', {name: 'Sign in'}).first().click();
    await page.getByRole('radio', {name: /^Rainy days/}).click();
    await press(page, 'Save');
    await expect(page.getByText('Personal bank account added!')).toBeVisible();
    await press(page, 'Continue');
    await expect(page.getByTestId('AddPersonalBankAccountPage')).toBeHidden();
});
