import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {WORKSPACE_ID} from '../../demo/studio';
import {saveBankAccount} from '../../records/banks/bankAccounts';
import {findSetUp} from '../../records/banks/bankSetUps';
import {getWalletBalance, hasMoneyOnItsWay, listWalletMovements, moveTransfers} from '../../records/banks/transfers';
import {createID} from '../../records/builders';
import {Records} from '../../records/Records';
import {control, findValue, type RunningServer, readPDF, startServer, TestClient} from '../../testing';
import {Changes} from '../../updates/Changes';

const DAY_MS = 24 * 60 * 60 * 1000;
const {STATE, STEP} = CONST.BANK_ACCOUNT;

let server: RunningServer;
const people: Record<string, TestClient> = {};

beforeEach(async () => {
    server = await startServer({isDev: true});
    for (const name of ['maya', 'tomas', 'priya', 'leo']) {
        people[name] = new TestClient(server.url);
    }
    await signEverybodyIn();
});
afterEach(() => server.close());

const as = (name: string): TestClient => people[name] as TestClient;
/** A record of one person, whose fields are compared or sent on. */
const readOwn = (name: string, key: string) =>
    (server.services.store.listOwn(as(name).accountID).find((record) => record.key === key)?.value ?? {}) as Record<string, unknown>;
const signEverybodyIn = () => Promise.all(Object.entries(people).map(([name, client]) => client.signIn(`${name}@example.com`)));
const balanceOf = (name: string) => getWalletBalance(server.services.store, as(name).accountID);

/** Tokens don't last that long. */
async function passDays(days: number): Promise<void> {
    await control(server.url, {do: 'moveClock', milliseconds: days * DAY_MS});
    await signEverybodyIn();
}

/** Sends steps of which each has to be accepted, or refused where it says so. */
async function walk(
    client: TestClient,
    steps: ReadonlyArray<readonly [Parameters<TestClient['send']>[0], Record<string, string | number | boolean | File>, number?]>,
) {
    for (const [command, parameters, code = 200] of steps) {
        const {jsonCode, message} = await client.send(command, parameters);
        expect([command, jsonCode, code === 200 ? message : undefined]).toEqual([command, code, undefined]);
    }
}

const bankDetails = {routingNumber: '011401533', accountNumber: '1111222233334711', bank: 'Harbour Bank'};
const person = {firstName: 'Maya', lastName: 'Lind', dob: '1990-01-31', ssnLast4: '1234'};
const company = {companyName: 'Northlight Studio', companyTaxID: '123456789', industryCode: '541430', hasNoConnectionToCannabis: true};
const declarations = {isAuthorizedToUseBankAccount: true, certifyTrueInformation: true, acceptTermsAndConditions: true};

async function sendMoney(from: string, to: string, total: number): Promise<string> {
    const iouReportID = createID();
    const details = {total, currency: 'USD', recipientEmail: `${to}@example.com`, merchant: 'Tickets'};
    await walk(as(from), [
        [
            'SendMoneyWithWallet',
            {
                chatReportID: createID(),
                createdReportActionID: createID(),
                iouReportID,
                reportActionID: createID(),
                transactionID: createID(),
                reportPreviewReportActionID: createID(),
                paymentMethodType: CONST.IOU.PAYMENT_TYPE.LEDGERRA,
                newIOUReportDetails: JSON.stringify(details),
            },
        ],
    ]);
    return iouReportID;
}

test('a workspace connects an account in US dollars, goes on with it on another device, and pays a member from it', async () => {
    const maya = as('maya');
    const begun = await maya.send('ConnectBankAccountManually', {...bankDetails, bankAccountID: 0, policyID: WORKSPACE_ID});
    const {bankAccountID} = findValue(begun, KORUNDKEYS.REIMBURSEMENT_ACCOUNT).achData as {bankAccountID: number};
    const account = {bankAccountID, policyID: WORKSPACE_ID};
    await walk(maya, [
        ['UpdatePersonalInformationForBankAccount', {...account, ...person, confirm: true}],
        ['VerifyIdentityForBankAccount', {...account, onfidoData: '{"outcome": "unreadable"}'}, 400],
        ['VerifyIdentityForBankAccount', {...account, onfidoData: '{"outcome": "clear"}'}],
        ['AcceptACHContractForBankAccount', {...account, ...declarations}, 403],
        ['UpdateCompanyInformationForBankAccount', {...account, ...company, confirm: true}],
    ]);

    const other = new TestClient(server.url);
    await other.signIn('maya@example.com');
    const opened = await other.send('OpenReimbursementAccountPage', {stepToOpen: '', subStep: '', localCurrentStep: '', policyID: WORKSPACE_ID});
    expect(findValue(opened, KORUNDKEYS.REIMBURSEMENT_ACCOUNT).achData).toMatchObject({
        currentStep: STEP.BENEFICIAL_OWNERS,
        state: STATE.SETUP,
        accountNumber: 'XXXXXX4711',
        companyName: company.companyName,
        firstName: 'Maya',
    });
    await walk(other, [
        ['UpdateBeneficialOwnersForBankAccount', {...account, ownsMoreThan25Percent: true, beneficialOwners: '[]'}],
        ['AcceptACHContractForBankAccount', {...account, ...declarations}],
        ['ValidateBankAccountWithTransactions', {...account, validateCode: '.05,.17,.43'}, 400],
        ['ValidateBankAccountWithTransactions', {...account, validateCode: '.42,.05,.17'}],
    ]);
    expect(server.services.store.getPolicy(WORKSPACE_ID)?.achAccount).toMatchObject({bankAccountID, state: STATE.OPEN, accountNumber: 'XXXXXX4711'});
    expect(readOwn('maya', KORUNDKEYS.BANK_ACCOUNT_LIST)[bankAccountID]).toMatchObject({accountData: {state: STATE.OPEN, type: 'BUSINESS'}});
    const rows = server.services.database.all('SELECT value FROM records UNION ALL SELECT value FROM ownRecords');
    expect(JSON.stringify(rows)).not.toMatch(/1111222233334711|"ssnLast4"/);

    const {store} = server.services;
    const report = store
        .listReportsOfPolicy(WORKSPACE_ID)
        .find(({ownerAccountID, statusNum}) => ownerAccountID === as('priya').accountID && statusNum === CONST.REPORT.STATUS_NUM.SUBMITTED);
    const reportID = report?.reportID ?? '';
    await walk(other, [
        ['ApproveMoneyRequest', {reportID, approvedReportActionID: createID()}],
        ['PayMoneyRequest', {iouReportID: reportID, reportActionID: createID(), paymentMethodType: CONST.IOU.PAYMENT_TYPE.VBBA}],
    ]);
    expect(store.getReport(reportID)?.stateNum).toBe(CONST.REPORT.STATE_NUM.BILLING);
    await passDays(6);
    expect(store.getReport(reportID)?.stateNum).toBe(CONST.REPORT.STATE_NUM.AUTOREIMBURSED);
});

test('whoever has gone back to the account stays there, and need not type its number again', async () => {
    const maya = as('maya');
    const open = async (localCurrentStep: string) =>
        findValue(
            await maya.send('OpenReimbursementAccountPage', {stepToOpen: '', subStep: 'manual', localCurrentStep, policyID: WORKSPACE_ID}),
            KORUNDKEYS.REIMBURSEMENT_ACCOUNT,
        ).achData as {bankAccountID: number; currentStep?: string};
    expect(await open(STEP.BANK_ACCOUNT)).toEqual({policyID: WORKSPACE_ID, currentStep: STEP.BANK_ACCOUNT, subStep: 'manual'});
    await walk(maya, [['ConnectBankAccountManually', {...bankDetails, bankAccountID: 0, policyID: WORKSPACE_ID}]]);
    const {bankAccountID, currentStep} = await open('');
    expect([currentStep, (await open(STEP.BANK_ACCOUNT)).currentStep, (await open(STEP.COMPANY)).currentStep]).toEqual([
        STEP.REQUESTOR,
        STEP.BANK_ACCOUNT,
        STEP.REQUESTOR,
    ]);
    const account = {bankAccountID, policyID: WORKSPACE_ID, routingNumber: bankDetails.routingNumber};
    await walk(maya, [
        ['ConnectBankAccountManually', {...account, accountNumber: 'XXXXXX4711'}],
        ['ConnectBankAccountManually', {...account, accountNumber: 'XXXXXX4712'}, 400],
    ]);
});

test('an account in euros opens when the provider has looked at it, and nobody but an admin or the invited one answers for it', async () => {
    const maya = as('maya');
    const inputs = {accountNumber: 'DE89370400440532013000', accountHolderName: 'Northlight', bankName: 'Hafenbank', bankCountry: 'DE', bankCurrency: 'EUR'};
    const created = {inputs: JSON.stringify(inputs), isSavings: false, isWithdrawal: true, policyID: WORKSPACE_ID};
    const {achData} = findValue(await maya.send('BankAccountCreateCorpay', created), KORUNDKEYS.REIMBURSEMENT_ACCOUNT) as {achData: {bankAccountID: number}};
    const {bankAccountID} = achData;
    const consents = {agreeToTermsAndConditions: true, authorizedToBindClientToAgreement: true, consentToPrivacyNotice: true, provideTruthfulInformation: true};
    const signer = {bankAccountID, inputs: JSON.stringify({signerFullName: 'Leo Brandt'}), signerCopyOfID: new File(['passport'], 'passport.pdf')};
    await walk(as('leo'), [['SaveCorpayOnboardingDirectorInformation', signer, 404]]);
    await walk(maya, [
        ['SaveCorpayOnboardingCompanyDetails', {bankAccountID, inputs: JSON.stringify({companyName: 'Northlight'})}],
        ['SaveCorpayOnboardingBeneficialOwner', {bankAccountID, inputs: '{}'}],
        ['AskForCorpaySignerInformation', {bankAccountID, inputs: JSON.stringify({signerEmail: 'leo@example.com'})}],
    ]);
    // Papers that got lost on their way are no papers.
    await walk(as('leo'), [
        ['SaveCorpayOnboardingDirectorInformation', {...signer, signerCopyOfID: '[object Object]'}, 400],
        ['SaveCorpayOnboardingDirectorInformation', signer],
    ]);
    await walk(maya, [
        ['FinishCorpayBankAccountOnboarding', {bankAccountID, inputs: JSON.stringify({...consents, consentToPrivacyNotice: false})}, 403],
        ['FinishCorpayBankAccountOnboarding', {bankAccountID, inputs: JSON.stringify(consents)}],
    ]);
    await walk(as('leo'), [['SaveCorpayOnboardingDirectorInformation', signer, 404]]);
    const getState = () => server.services.store.getPolicy(WORKSPACE_ID)?.achAccount?.state;
    expect(getState()).toBe(STATE.VERIFYING);
    await passDays(4);
    expect(getState()).toBe(STATE.OPEN);
});

test('two directors sign for an account in Australian dollars, and nobody signs in the place of another', async () => {
    const maya = as('maya');
    const priya = as('priya');
    const policyID = createID();
    const employees = JSON.stringify([{email: 'priya@example.com', role: 'admin'}]);
    const account = {accountNumber: '12345678', accountHolderName: 'Reef Tours', bankName: 'Harbour Bank', bankCountry: 'AU', bankCurrency: 'AUD'};
    await walk(maya, [
        ['CreateWorkspace', {policyID, policyName: 'Reef Tours', currency: 'AUD', type: 'corporate'}],
        ['AddMembersToWorkspace', {policyID, employees, reportCreationData: '{}'}],
        ['BankAccountCreateCorpay', {inputs: JSON.stringify(account), isSavings: false, isWithdrawal: true, policyID}],
    ]);
    const readSetUp = () => findSetUp(server.services.store, policyID)?.achData;
    const {bankAccountID = 0} = readSetUp() ?? {};
    const sign = (signerFullName: string) => ({
        bankAccountID,
        inputs: JSON.stringify({signerFullName}),
        proofOfDirectors: new File(['extract'], 'extract.pdf'),
    });
    await walk(maya, [['SaveCorpayOnboardingDirectorInformation', sign('Maya')]]);
    await walk(priya, [
        ['OpenReimbursementAccountPage', {stepToOpen: '', subStep: '', localCurrentStep: '', policyID}],
        ['SaveCorpayOnboardingDirectorInformation', sign('Priya')],
    ]);
    expect(readSetUp()?.corpay).toMatchObject({signerFullName: 'Maya', secondSignerFullName: 'Priya'});
    for (const name of ['maya', 'priya']) {
        expect(readOwn(name, KORUNDKEYS.REIMBURSEMENT_ACCOUNT)).toMatchObject({achData: {corpay: {secondSignerFullName: 'Priya'}}});
    }

    // Priya has signed while Maya was asking for somebody else. Only whoever has seen that can want another in her place.
    const askForLeo = (replacedSigners: string[]) =>
        walk(maya, [['AskForCorpaySignerInformation', {bankAccountID, inputs: JSON.stringify({secondSignerEmail: 'leo@example.com', replacedSigners})}]]);
    await askForLeo(['maya@example.com']);
    expect(readSetUp()?.corpay).toMatchObject({signerFullName: 'Maya', secondSignerFullName: 'Priya'});
    await askForLeo(['maya@example.com', 'priya@example.com']);
    expect(readSetUp()?.corpay).toMatchObject({signerFullName: 'Maya', secondSignerEmail: 'leo@example.com'});
    expect(readSetUp()?.corpay?.secondSignerFullName).toBeUndefined();
});

test('whoever is paid by a workspace and has no account is asked for one, and is paid once they have it', async () => {
    const {store} = server.services;
    const reportID = createID();
    const chat = store
        .listReportsOfPolicy(FESTIVAL_ID)
        .find(({chatType, ownerAccountID}) => chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT && ownerAccountID === as('tomas').accountID);
    const expense = {amount: 1234, currency: 'USD', merchant: 'Ropes', created: '2026-03-01', chatReportID: chat?.reportID ?? '', iouReportID: reportID};
    await walk(as('tomas'), [
        ['RequestMoney', {...expense, transactionID: createID(), reportActionID: createID()}],
        ['SubmitReport', {reportID, reportActionID: createID()}],
    ]);
    await walk(as('maya'), [
        ['ApproveMoneyRequest', {reportID, approvedReportActionID: createID()}],
        ['PayMoneyRequest', {iouReportID: reportID, reportActionID: createID(), paymentMethodType: CONST.IOU.PAYMENT_TYPE.VBBA}],
    ]);
    const {REIMBURSEMENT_QUEUED} = CONST.REPORT.ACTIONS.TYPE;
    expect(store.actions.listNamed(reportID, REIMBURSEMENT_QUEUED)).toMatchObject([{originalMessage: {paymentType: CONST.IOU.PAYMENT_TYPE.VBBA}}]);
    await passDays(6);
    expect(store.getReport(reportID)).toMatchObject({isWaitingOnBankAccount: true, stateNum: CONST.REPORT.STATE_NUM.BILLING});
    const account = {addressName: 'Checking', routingNumber: '011401533', accountNumber: '1111222233331111', isSavings: false};
    await walk(as('tomas'), [['AddPersonalBankAccount', {...account, plaidAccountID: 'harbourChecking', plaidAccessToken: 'access-1', setupType: 'plaid'}]]);
    expect(store.getReport(reportID)).toMatchObject({isWaitingOnBankAccount: false, stateNum: CONST.REPORT.STATE_NUM.AUTOREIMBURSED});
});

test('Dovetta tells on the first of a month where the statement of the last one is', async () => {
    await sendMoney('maya', 'priya', 1000);
    await passDays(40);
    const {store} = server.services;
    const {actions} = store.actions.readPage(store.getOwn(as('priya').accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '', 10);
    expect(JSON.stringify(actions)).toMatch(/statements\/\d{6}/);
});

test('somebody enables the wallet, finds there what a friend has paid meanwhile, and moves it to their bank', async () => {
    await sendMoney('maya', 'tomas', 2500);
    await passDays(6);
    expect([balanceOf('maya'), balanceOf('tomas')]).toEqual([0, 0]);

    const details = {legalFirstName: 'Tomas', legalLastName: 'Reyes', phoneNumber: '4155552671', dob: '1988-05-02', ssn: '1234'};
    const address = {addressStreet: '12 Harbour Lane', addressCity: 'Boston', addressState: 'MA', addressZip: '02110'};
    const account = {addressName: 'Checking', routingNumber: '011401533', accountNumber: '1111222233331111', isSavings: false};
    await control(server.url, {do: 'troubleOutside', system: 'identityCheck', trouble: 'questions', times: 1});
    await walk(as('tomas'), [
        ['OpenEnablePaymentsPage', {}],
        ['AddPersonalBankAccount', {...account, plaidAccountID: 'harbourChecking', plaidAccessToken: 'access-1', setupType: 'plaid'}],
        ['AcceptWalletTerms', {hasAcceptedTerms: true, reportID: ''}, 403],
        ['UpdatePersonalDetailsForWallet', {...details, ...address}],
    ]);
    const {idNumber} = readOwn('tomas', KORUNDKEYS.WALLET_ADDITIONAL_DETAILS);
    await walk(as('tomas'), [
        ['AnswerQuestionsForWallet', {idologyAnswers: '[{"question": "carColor", "answer": "Green"}]', idNumber: String(idNumber)}],
        ['VerifyIdentity', {onfidoData: '{"outcome": "clear", "applicantID": "102"}'}],
        ['AcceptWalletTerms', {hasAcceptedTerms: true, reportID: ''}],
    ]);
    expect(readOwn('tomas', KORUNDKEYS.USER_WALLET)).toMatchObject({tierName: 'GOLD', currentBalance: 2500});

    const bankAccountID = Number(Object.keys(readOwn('tomas', KORUNDKEYS.BANK_ACCOUNT_LIST))[0]);
    await control(server.url, {do: 'troubleOutside', system: 'bank', trouble: 'returnedPayment', times: 1});
    await walk(as('tomas'), [
        ['TransferWalletBalance', {bankAccountID}],
        ['TransferWalletBalance', {bankAccountID}, 403],
    ]);
    expect(balanceOf('tomas')).toBe(0);
    await passDays(6);
    expect(readOwn('tomas', KORUNDKEYS.USER_WALLET)).toMatchObject({currentBalance: 2500});
    await walk(as('tomas'), [['TransferWalletBalance', {bankAccountID}]]);
    await passDays(6);
    expect(readOwn('tomas', KORUNDKEYS.USER_WALLET)).toMatchObject({currentBalance: 0});
    const movements = listWalletMovements(server.services.store, as('tomas').accountID);
    expect(movements.map(({amount}) => amount)).toEqual([2500, -2500, 2500, -2500]);
});

test('a friend who never enables a wallet is still owed the money after a month, and whoever has sent it has it again', async () => {
    const {store} = server.services;
    await sendMoney('maya', 'priya', 4000);
    await passDays(6);
    const reportID = await sendMoney('priya', 'tomas', 1500);
    expect(balanceOf('priya')).toBe(2500);
    await passDays(40);
    expect([balanceOf('priya'), balanceOf('tomas'), store.getReport(reportID)?.statusNum]).toEqual([4000, 0, CONST.REPORT.STATUS_NUM.SUBMITTED]);
});

test.each([
    ['goes back to the bank of somebody who has closed their wallet meanwhile', false, [1500, -1500, 1500, -1500]],
    ['goes on waiting where they have no bank account either', true, [1500, -1500]],
])('what a friend has not received %s', async (_, hasRemovedAccount, movements) => {
    await sendMoney('maya', 'priya', 1500);
    await passDays(6);
    const {accountID} = as('priya');
    await sendMoney('priya', 'tomas', 1500);
    const bankAccountID = Number(Object.keys(readOwn('priya', KORUNDKEYS.BANK_ACCOUNT_LIST))[0]);
    await walk(as('priya'), [...(hasRemovedAccount ? [['DeletePaymentBankAccount', {bankAccountID}] as const] : []), ['CloseAccount', {}]]);
    delete people.priya;
    await passDays(40);
    const {store} = server.services;
    expect(listWalletMovements(store, accountID).map(({amount}) => amount)).toEqual(movements);
    expect(hasMoneyOnItsWay(store, as('tomas').accountID)).toBe(hasRemovedAccount);
});

test('a payment that the bank sends back opens the debt again, one from a balance arrives at once, and joined accounts join their wallets', async () => {
    await control(server.url, {do: 'troubleOutside', system: 'bank', trouble: 'returnedPayment', times: 1});
    const returnedID = await sendMoney('maya', 'priya', 1000);
    const getStatus = () => server.services.store.getReport(returnedID)?.statusNum;
    expect(getStatus()).toBe(CONST.REPORT.STATUS_NUM.REIMBURSED);
    await passDays(6);
    expect([getStatus(), balanceOf('priya')]).toEqual([CONST.REPORT.STATUS_NUM.SUBMITTED, 0]);

    await sendMoney('maya', 'priya', 4000);
    await passDays(6);
    await sendMoney('priya', 'leo', 1500);
    expect([balanceOf('priya'), balanceOf('leo')]).toEqual([2500, 1500]);

    const {clock, store} = server.services;
    moveTransfers(new Records(store, new Changes(), as('leo').accountID), as('priya').accountID, clock.text());
    expect([balanceOf('priya'), readOwn('leo', KORUNDKEYS.USER_WALLET).currentBalance]).toEqual([0, 4000]);
});

test('a business account is shared with admins only, and stays while cards are paid from it', async () => {
    const {store} = server.services;
    const {achAccount, workspaceAccountID = 0} = store.getPolicy(FESTIVAL_ID) ?? {};
    const bankAccountID = achAccount?.bankAccountID ?? 0;
    const records = new Records(store, new Changes(), as('maya').accountID);
    const accountNumber = achAccount?.accountNumber ?? '';
    saveBankAccount(records, {bankAccountID, accountNumber, isBusiness: true, additionalData: {country: 'US', currency: 'USD'}});
    store.set(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, workspaceAccountID), {paymentBankAccountID: bankAccountID});
    await walk(as('maya'), [
        ['ShareBankAccount', {bankAccountID, emailList: 'leo@example.com'}, 403],
        ['ShareBankAccount', {bankAccountID, emailList: 'tomas@example.com'}],
        ['DeletePaymentBankAccount', {bankAccountID}, 403],
        ['DeletePaymentBankAccount', {bankAccountID: 73_390}, 404],
        ['DeletePaymentBankAccount', {bankAccountID: 71_107}],
    ]);
    expect(Object.keys(readOwn('tomas', KORUNDKEYS.BANK_ACCOUNT_LIST))).toEqual([String(bankAccountID)]);
    expect(readOwn('maya', KORUNDKEYS.USER_WALLET)).not.toHaveProperty('walletLinkedAccountID');
});

test('the statement leads from one balance to the next, for its owner only', async () => {
    await sendMoney('maya', 'priya', 4000);
    await passDays(6);
    const period = server.services.clock.text().slice(0, 7).replace('-', '');
    const open = (token = '') => fetch(`${server.url}wallet/statement?period=${period}`, {headers: {cookie: `authToken=${token}`}});
    const page = await (await open(as('priya').authToken)).text();
    expect(page).toContain('$40.00');
    await as('priya').send('UpdatePreferredLocale', {value: 'de'});
    expect(await (await open(as('priya').authToken)).text()).toMatch(/lang="de".*Anfangssaldo.*\b40,00\s\$.*Endsaldo.*Ausgabe einreichen/s);
    const copilot = server.services.sessions.createTokens('delegate', as('priya').accountID, as('leo').accountID);
    expect([(await open('wrong')).status, (await open(copilot.authToken)).status]).toEqual([404, 404]);
    const {jsonCode} = await as('priya').send('GetStatementPDF', {period});
    const path = String(readOwn('priya', KORUNDKEYS.WALLET_STATEMENT)[period]);
    expect([jsonCode, path]).toEqual([200, expect.stringMatching(/^\/files\/.*\.pdf$/)]);
    const paper = await fetch(new URL(`${path}?authToken=${as('priya').authToken}`, server.url));
    expect(readPDF(new Uint8Array(await paper.arrayBuffer())).join()).toMatch(/^Wallet-Auszug Priya.* Endsaldo 40,00\s\$$/);
    expect((await fetch(new URL(`${path}?authToken=${as('leo').authToken}`, server.url))).status).toBe(404);
});

test('nobody pays from an account or a wallet that is not there', async () => {
    const [chatReportID, iouReportID] = [createID(), createID()];
    const debt = {amount: 2500, currency: 'USD', merchant: 'Tickets', created: '2026-12-01', debtorEmail: 'tomas@example.com', chatReportID, iouReportID};
    await walk(as('maya'), [['RequestMoney', {...debt, transactionID: createID(), reportActionID: createID(), createdChatReportActionID: createID()}]]);
    const pay = (paymentMethodType: string) => as('tomas').send('PayMoneyRequest', {iouReportID, chatReportID, reportActionID: createID(), paymentMethodType});
    expect((await pay(CONST.IOU.PAYMENT_TYPE.LEDGERRA)).jsonCode).toBe(403);
    expect(balanceOf('maya')).toBe(0);
    expect((await pay(CONST.IOU.PAYMENT_TYPE.ELSEWHERE)).jsonCode).toBe(200);
});
