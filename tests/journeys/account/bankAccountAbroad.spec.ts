import type {Page, Request} from '@playwright/test';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {DOUBLE_PRESS_MS} from '@/libs/ui/strayPresses/rule';
import {writePages} from '../../../server/demo/writePages';
import {findSetUp} from '../../../server/records/banks/bankSetUps';
import {type RunningServer, TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';
import {answerYes, choose, confirm, fill, next, nextDay, openWorkspace, press} from '../bankSteps';

const BANK_DAYS_MS = 6 * 24 * 60 * 60 * 1000;
const SUMMARY = /^Is this information correct/;

const findID = ({services}: RunningServer, name: string) => services.accounts.findByLogin(`${name}@example.com`)?.accountID ?? 0;

/** The requests of a command that go out while something is done, and in the second after it. */
async function countWhile(page: Page, command: string, act: () => Promise<void>): Promise<string[]> {
    const sent: string[] = [];
    const note = (request: Request) => void (request.url().includes(`/api/${command}`) && sent.push(command));
    page.on('request', note);
    await act();
    await page.waitForTimeout(1000);
    page.off('request', note);
    return sent;
}

const refuseOnce = (app: App, trouble: string) => app.order({do: 'troubleOutside', system: 'corpay', trouble, times: 1});

async function upload(page: Page, button: RegExp | string, name: string) {
    const chooser = page.waitForEvent('filechooser');
    await press(page, button);
    await (await chooser).setFiles({name, mimeType: 'application/pdf', buffer: Buffer.from(writePages([[name]]))});
    await expect(page.getByRole('button', {name: `Remove: ${name}`})).toBeVisible();
}

async function tellBank(page: Page) {
    await next(page, {
        IBAN: 'DE89 3704 0044 0532 0130 00',
        'SWIFT/BIC code': 'COBADEFF',
        'Bank name': 'Hafenbank',
        "Bank's address": 'Am Kai 1',
        "Bank's city": 'Hamburg',
    });
    await expect(page.getByRole('button', {name: /Germany/})).toBeVisible();
    await next(page, {
        "Account holder's name": 'Paper Boats',
        "Account holder's address": 'Mill Lane 12',
        "Account holder's city": 'Hamburg',
        "Account holder's postal code": '20095',
    });
}

async function tellCompany(page: Page) {
    await next(page, {'Legal business name': 'Paper Boats'});
    await next(page, {'Business website': 'boats.example.com'});
    await next(page, {'Street address': 'Mill Lane 12', City: 'Hamburg', 'State or region': 'Hamburg', 'Postal code': '20095'});
    await next(page, {'Phone number': '+49 30 901820'});
    await next(page, {'Company registration number': 'HRB 12345 B'});
    await next(page, {'EU VAT': 'DE 129 273 398'});
    await next(page);
    await choose(page, /^Business category/, 'Software');
    await choose(page, /^Legal form/, 'Limited company');
    await choose(page, /^Business type/, 'Private');
    await next(page);
    await choose(page, /^Payments in a year/, 'Less than 100,000');
    await next(page);
    await choose(page, /^Average reimbursement/, 'Less than 1,000');
    await next(page);
}

/** The details of an owner who lives where the account is. */
async function tellOwner(page: Page, first: string, last: string, percentage: string) {
    await next(page, {'Legal first name': first, 'Legal last name': last});
    await press(page, /^Nationality/);
    await fill(page, 'Search for a country', 'Germ');
    await page.getByRole('option', {name: 'Germany'}).click();
    await next(page);
    await next(page, {'Ownership percentage': percentage});
    await nextDay(page, 'Date of birth');
    await next(page, {'Street address': 'Mill Lane 12', City: 'Hamburg', 'State or region': 'Hamburg', 'Postal code': '20095'});
    await upload(page, /Proof of ownership/, `shares-${first}.pdf`);
    await upload(page, /Proof of address/, `bill-${first}.pdf`);
    await next(page);
}

async function agree(page: Page) {
    for (const name of [/authorized/, /certify/, /terms/, /privacy/]) {
        await page.getByRole('checkbox', {name}).click();
    }
}

describeSizes('a bank account in euros', () => {
    test('from nothing to a member who is paid, with each step refused once', async ({app, server}) => {
        test.slow();
        const {page} = app;
        const {policyID, reportID, read} = await openWorkspace(server, 'EUR');
        const sent: Record<string, number> = {};
        page.on('request', (request) => {
            const [, command] = /\/api\/(\w*Corpay\w*)/.exec(request.url()) ?? [];
            if (command && !command.startsWith('Get')) {
                sent[command] = (sent[command] ?? 0) + 1;
            }
        });
        await app.signIn('maya@example.com', `bank-account?policyID=${policyID}&backTo=%2Fr%2F${reportID}`);
        await press(page, /^Type the account numbers/);
        await choose(page, /^Country/, 'Germany');
        await next(page);

        await tellBank(page);
        await refuseOnce(app, 'refusedAccount');
        await confirm(page, SUMMARY);
        await expect(page.getByText('Please enter a valid account number.')).toBeVisible();
        await confirm(page, /numbers of the account/, {IBAN: 'DE89370400440532013000'});
        await confirm(page, SUMMARY);

        await tellCompany(page);
        await refuseOnce(app, 'refusedCompany');
        await confirm(page, SUMMARY);
        await confirm(page, /EU VAT/, {'EU VAT': 'DE136695976'});
        await confirm(page, SUMMARY);

        await answerYes(page, /^Do you own/);
        await tellOwner(page, 'Maya', 'Lindqvist', '66,6 %');
        await confirm(page, SUMMARY);
        await answerYes(page, /^Does anyone else own/);
        await tellOwner(page, 'Leo', 'Brandt', '33.4');
        await refuseOnce(app, 'refusedOwner');
        await confirm(page, SUMMARY);
        await confirm(page, /^These people own/);
        await expect(page.getByText('Please select a valid date of birth.')).toBeVisible();
        await press(page, 'Confirm');
        await confirm(page, SUMMARY);
        await confirm(page, /^These people own/);

        await answerYes(page, /^Are you a director/);
        await next(page, {'Job title': 'Managing director'});
        await upload(page, /Copy of an ID/, 'passport.pdf');
        // What somebody has shown as an owner needs no second copy.
        await expect(page.getByRole('button', {name: 'Remove: bill-Maya.pdf'})).toBeVisible();
        await expectAccessible(page);
        await next(page);
        await refuseOnce(app, 'refusedSigner');
        await confirm(page, SUMMARY);
        await expect(
            page
                .getByRole('alert')
                .or(page.getByText(/went wrong|try again/i))
                .first(),
        ).toBeVisible();
        await confirm(page, SUMMARY);

        await agree(page);
        await confirm(page, /agreements/);
        await expect(page.getByText("We're reviewing your information")).toBeVisible();
        await app.order({do: 'moveClock', milliseconds: BANK_DAYS_MS});
        await expect(page.getByText('All set!')).toBeVisible();
        expect(server.services.store.getPolicy(policyID)?.achAccount).toMatchObject({state: CONST.BANK_ACCOUNT.STATE.OPEN});

        await press(page, 'Done');
        await press(page, /^Approve/);
        await press(page, /^Pay €25/);
        await expect.poll(() => read()?.stateNum).toBe(CONST.REPORT.STATE_NUM.BILLING);
        await app.order({do: 'moveClock', milliseconds: BANK_DAYS_MS});
        expect(read()?.stateNum).toBe(CONST.REPORT.STATE_NUM.AUTOREIMBURSED);
        // Each step was sent once, and once more after its refusal.
        expect(sent).toEqual({
            BankAccountCreateCorpay: 2,
            SaveCorpayOnboardingCompanyDetails: 2,
            SaveCorpayOnboardingBeneficialOwner: 2,
            SaveCorpayOnboardingDirectorInformation: 2,
            FinishCorpayBankAccountOnboarding: 1,
        });
    });
});

test('a set-up that was left goes on on another device, and two directors sign from their own', async ({app, server, openAnotherBrowser}) => {
    test.slow();
    const {policyID} = await openWorkspace(server, 'AUD');
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const account = {accountNumber: '12345678', accountHolderName: 'Paper Boats', bankName: 'Harbour Bank', bankCountry: 'AU', bankCurrency: 'AUD'};
    await maya.send('BankAccountCreateCorpay', {inputs: JSON.stringify(account), isSavings: false, isWithdrawal: true, policyID});
    const bankAccountID = server.services.store.getPolicy(policyID)?.achAccount?.bankAccountID ?? 0;
    await maya.send('SaveCorpayOnboardingCompanyDetails', {bankAccountID, inputs: JSON.stringify({companyName: 'Paper Boats'})});

    const {page} = app;
    await app.signIn('maya@example.com', `bank-account?policyID=${policyID}`);
    await press(page, 'Continue setup');
    const sayNo = (where: Page) => where.getByRole('radio', {name: 'No'}).click();
    await expect(page.getByText(/^Do you own/)).toBeVisible();
    await sayNo(page);
    await press(page, 'Confirm');
    await expect(page.getByText(/^Does anyone else own/)).toBeVisible();
    await sayNo(page);
    await page.waitForTimeout(DOUBLE_PRESS_MS);
    // The second press of an impatient finger sends nothing more.
    const {length} = await countWhile(page, 'SaveCorpayOnboardingBeneficialOwner', () => page.getByRole('button', {name: 'Confirm'}).dblclick());
    expect(length).toBe(1);
    await expect(page.getByText(/^Are you a director/)).toBeVisible();

    const other = await openAnotherBrowser();
    await other.signIn('maya@example.com', `bank-account?policyID=${policyID}`);
    await press(other.page, 'Continue setup');
    await expect(other.page.getByText(/^Are you a director/)).toBeVisible();
    await sayNo(other.page);
    await press(other.page, 'Confirm');
    await next(other.page, {'Email of the director 1': 'leo@example.com', 'Email of the director 2': 'priya@example.com'});
    await expect(other.page.getByText('Waiting for a director')).toBeVisible();

    for (const name of ['leo', 'priya']) {
        const director = await openAnotherBrowser();
        await director.signIn(`${name}@example.com`, `r/${server.services.store.getOwn(findID(server, name), KORUNDKEYS.DOVETTA_REPORT_ID)}`);
        await press(director.page, 'Enter your details');
        await next(director.page, {'Legal full name': name});
        await next(director.page, {'Job title': 'Director'});
        await nextDay(director.page, 'Date of birth');
        await next(director.page, {'Street address': '1 Quay Street', City: 'Perth', State: 'WA', 'Postal code': '6000'});
        await upload(director.page, /Proof of the directors/, 'register.pdf');
        await upload(director.page, /Copy of an ID/, 'passport.pdf');
        await upload(director.page, /Proof of address/, 'bill.pdf');
        await director.page.getByRole('checkbox', {name: /Financial Services Guide/}).click();
        await next(director.page);
        await confirm(director.page, SUMMARY);
        await expect(director.page.getByRole('heading', {name: 'Thank you!'})).toBeVisible();
    }

    // With both signatures there, the way back leads past them.
    await expect(other.page.getByText(/agreements below/)).toBeVisible();
    await press(other.page, 'Back');
    await expect(other.page.getByText(/^Do you own/)).toBeVisible();
    await sayNo(other.page);
    await press(other.page, 'Confirm');
    await expect(other.page.getByText(/^Does anyone else own/)).toBeVisible();
    await sayNo(other.page);
    await press(other.page, 'Confirm');

    await agree(other.page);
    await next(other.page);
    await upload(other.page, 'Upload the signed form', 'authorization.pdf');
    await press(other.page, 'Confirm');
    await expect(other.page.getByText("We're reviewing your information")).toBeVisible();
});

const HOLDER = {"Account holder's address": 'Mill Lane 12', "Account holder's city": 'Hull', "Account holder's postal code": 'HU1 1AA'};

for (const [currency, numbers, routingCode] of [
    ['AUD', {'Account number': '1234 5678', BSB: '062-000'}, '062-000'],
    ['CAD', {'Account number': '123 4567', 'Transit number': '00412', 'Institution number': '003'}, '00412'],
    ['GBP', {'Account number': '3192 6819', 'Sort code': '60 16 13'}, '601613'],
] as const) {
    test(`numbers of an account in ${currency} are typed as they are written there, and another admin sees them`, async ({app, server, openAnotherBrowser}) => {
        const {policyID} = await openWorkspace(server, currency);
        const maya = new TestClient(server.url);
        await maya.signIn('maya@example.com');
        await maya.send('UpdateWorkspaceMembersRole', {policyID, employees: JSON.stringify([{email: 'priya@example.com', role: 'admin'}])});
        const other = await openAnotherBrowser();
        for (const [{page}, name] of [[other, 'priya'] as const, [app, 'maya'] as const]) {
            await (page === app.page ? app : other).signIn(`${name}@example.com`, `bank-account?policyID=${policyID}`);
            await press(page, /^Type the account numbers/);
            await next(page);
            await expect(page.getByRole('heading', {name: /numbers of the account/})).toBeVisible();
        }
        const {page} = app;
        await next(page, {...numbers, 'SWIFT/BIC code': 'NWBK GB2L', 'Bank name': 'Harbour Bank', "Bank's address": '1 Quay Street', "Bank's city": 'Hull'});
        await fill(page, "Account holder's name", 'Paper Boats');
        if (currency === 'CAD') {
            await choose(page, /^Province/, 'Ontario');
        }
        await next(page, HOLDER);
        await confirm(page, SUMMARY);
        for (const admin of [page, other.page]) {
            await expect(admin.getByRole('heading', {name: /business name/})).toBeVisible();
        }
        expect(findSetUp(server.services.store, policyID)?.achData).toMatchObject({routingCode, currency});
    });
}

test('another currency or country on the way asks for its own account', async ({app, server, openAnotherBrowser}) => {
    test.slow();
    const {policyID} = await openWorkspace(server, 'AUD');
    const {page} = app;
    await app.signIn('maya@example.com', `bank-account?policyID=${policyID}`);
    await press(page, /^Type the account numbers/);
    await next(page);
    await expect(page.getByRole('textbox', {name: 'BSB'})).toBeVisible();
    await fill(page, 'Account number', '12345678');
    await press(page, 'Back');
    await page.getByText('Change the currency of the workspace').click();
    await page.getByRole('textbox').last().fill('EUR');
    await page.getByRole('option', {name: /^EUR/}).click();
    await expect(page.getByText('Where is your bank account?')).toBeVisible();
    await next(page);
    await expect(page.getByText('This field is required.')).toBeVisible();
    await choose(page, /^Country/, 'Germany');
    await next(page);
    await expect(page.getByRole('textbox', {name: 'IBAN'})).toHaveValue('');
    await tellBank(page);
    await confirm(page, SUMMARY);
    await expect(page.getByText("What's the business name?")).toBeVisible();

    // On a device that has typed nothing, the hidden number is that of the German account.
    const other = await openAnotherBrowser();
    await other.signIn('maya@example.com', `bank-account?policyID=${policyID}`);
    await press(other.page, 'Continue setup');
    await press(other.page, 'Back');
    await expect(other.page.getByText('XXXXXX3000')).toBeVisible();
    await press(other.page, 'Back');
    await press(other.page, 'Back');
    await press(other.page, 'Back');
    await choose(other.page, /^Country/, 'Italy');
    await next(other.page);
    await expect(other.page.getByRole('textbox', {name: 'IBAN'})).toHaveValue('');

    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    await maya.send('UpdateWorkspaceGeneralSettings', {policyID, workspaceName: 'Paper Boats', currency: 'GBP'});
    await expect(other.page.getByText('United Kingdom')).toBeVisible();
    await next(other.page);
    await expect(other.page.getByRole('textbox', {name: 'Sort code'})).toHaveValue('');
    await expect(other.page.getByRole('textbox', {name: 'Account number'})).toHaveValue('');
});

test('a director who is new here signs by the link of the mail, once the address has proved to be theirs', async ({app, server}) => {
    const {policyID} = await openWorkspace(server, 'EUR');
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const account = {accountNumber: 'DE89370400440532013000', accountHolderName: 'Paper Boats', bankName: 'Hafenbank', bankCountry: 'DE', bankCurrency: 'EUR'};
    await maya.send('BankAccountCreateCorpay', {inputs: JSON.stringify(account), isSavings: false, isWithdrawal: true, policyID});
    const bankAccountID = server.services.store.getPolicy(policyID)?.achAccount?.bankAccountID ?? 0;
    await maya.send('AskForCorpaySignerInformation', {bankAccountID, inputs: JSON.stringify({signerEmail: 'zoe@reef.example'})});
    const [mail] = await maya.readInbox('zoe@reef.example');

    const {page} = app;
    await app.open(mail?.link?.slice(1));
    await page.getByRole('textbox', {name: /email/i}).fill('zoe@reef.example');
    await press(page, 'Continue');
    await press(page, 'Join');
    await next(page, {'Legal full name': 'Zoe Lamb'});
    await next(page, {'Job title': 'Director'});
    await nextDay(page, 'Date of birth');
    await next(page, {'Street address': 'Am Kai 1', City: 'Hamburg', 'State or region': 'Hamburg', 'Postal code': '20095'});
    await upload(page, /Copy of an ID/, 'passport.pdf');
    await upload(page, /Proof of address/, 'bill.pdf');
    await next(page);
    await confirm(page, SUMMARY);
    await expect(page.getByText('Confirm your account')).toBeVisible();
    await expect.poll(() => maya.readCode('zoe@reef.example').catch(() => '')).toBeTruthy();
    await page
        .getByRole('textbox')
        .last()
        .pressSequentially(await maya.readCode('zoe@reef.example'));
    await confirm(page, SUMMARY);
    await expect(page.getByRole('heading', {name: 'Thank you!'})).toBeVisible();
    expect(findSetUp(server.services.store, policyID)?.achData.corpay).toMatchObject({signerFullName: 'Zoe Lamb', signerEmail: 'zoe@reef.example'});
});

test('a card in euros is confirmed with its bank before somebody takes over a workspace', async ({app, server}) => {
    const {policyID} = await openWorkspace(server, 'EUR');
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    await maya.send('UpdateWorkspaceMembersRole', {policyID, employees: JSON.stringify([{email: 'priya@example.com', role: 'admin'}])});
    const {page} = app;
    await app.signIn('priya@example.com', `workspaces/${policyID}/change-owner/${findID(server, 'priya')}/check`);
    await press(page, 'Transfer owner');
    await next(
        page,
        {'Name on card': 'Priya Raman', 'Card number': '4111111111111111', 'Expiration date': '12/99', 'Security code': '123', 'Billing zip code': '20095'},
        'Accept terms & add payment card',
    );
    const bank = page.frameLocator('iframe');
    await bank.getByRole('button', {name: 'Confirm'}).click();
    await expect(page.getByText('Woohoo! All set.')).toBeVisible();
    expect(server.services.store.getPolicy(policyID)?.owner).toBe('priya@example.com');
});
