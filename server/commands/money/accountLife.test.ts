import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {listCards} from '@/libs/model/CardUtils/facts/cards';
import type {Policy} from '@/types';
import {CAPTAIN, FERRIES_ID} from '../../demo/areas/ferries';
import {FESTIVAL_ID} from '../../demo/festival';
import {findSetUp} from '../../records/banks/bankSetUps';
import {TRANSFER_STATE} from '../../records/banks/transfers';
import {createID} from '../../records/builders';
import {getSettlementKey} from '../../search/withdrawals';
import {control, findValue, type RunningServer, signInTo, startServer, TestClient} from '../../testing';

// Accounts come and go while others use them, and two admins go on with one set-up.

const DAY_MS = 24 * 60 * 60 * 1000;
const {OPEN, SETUP, VERIFYING} = CONST.BANK_ACCOUNT.STATE;
const CONSENTS = {agreeToTermsAndConditions: true, authorizedToBindClientToAgreement: true, consentToPrivacyNotice: true, provideTruthfulInformation: true};
const ACCOUNT = {accountNumber: 'DE89370400440532013000', accountHolderName: 'Reef Tours', bankName: 'Hafenbank', bankCountry: 'DE', bankCurrency: 'EUR'};

let server: RunningServer;
let maya: TestClient;
let priya: TestClient;

const signIn = () => Promise.all([maya.signIn('maya@example.com'), priya.signIn('priya@example.com')]);
beforeEach(async () => {
    server = await startServer({isDev: true});
    [maya, priya] = [new TestClient(server.url), new TestClient(server.url)];
    await signIn();
});
afterEach(() => server.close());

async function passDays(days: number): Promise<void> {
    await control(server.url, {do: 'moveClock', milliseconds: days * DAY_MS});
    await signIn();
}

async function send(client: TestClient, ...[command, parameters]: Parameters<TestClient['send']>) {
    const answer = await client.send(command, parameters);
    expect([command, answer.jsonCode, answer.message]).toEqual([command, 200, undefined]);
    return answer;
}

const getWorkspace = (policyID: string) => server.services.store.getPolicy(policyID);
const getState = (policyID: string) => getWorkspace(policyID)?.achAccount?.state;
const listAccounts = ({accountID}: TestClient) => Object.keys(server.services.store.getOwn(accountID, KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {}).map(Number);
const readSetUp = async (client: TestClient, policyID: string) => {
    const answer = await client.send('OpenReimbursementAccountPage', {stepToOpen: '', subStep: '', localCurrentStep: '', policyID});
    return findValue(answer, KORUNDKEYS.REIMBURSEMENT_ACCOUNT).achData as Record<string, unknown>;
};

/** Maya's workspace, with Priya as its other admin. */
async function openWorkspace() {
    const [policyID, chatReportID] = [createID(), createID()];
    const employees = JSON.stringify([{email: 'priya@example.com', role: 'admin'}]);
    const reportCreationData = JSON.stringify({'priya@example.com': {reportID: chatReportID, reportActionID: createID()}});
    await send(maya, 'CreateWorkspace', {policyID, policyName: 'Reef Tours', currency: 'EUR', type: 'corporate'});
    await send(maya, 'AddMembersToWorkspace', {policyID, employees, reportCreationData});
    return {policyID, chatReportID};
}

const create = (policyID: string, account: object = ACCOUNT) => ({inputs: JSON.stringify(account), isSavings: false, isWithdrawal: true, policyID});

async function beginAccount(policyID: string): Promise<number> {
    await send(maya, 'BankAccountCreateCorpay', create(policyID));
    const bankAccountID = findSetUp(server.services.store, policyID)?.achData.bankAccountID ?? 0;
    const inputs = JSON.stringify({signerFullName: 'Maya Lind'});
    await send(maya, 'SaveCorpayOnboardingDirectorInformation', {bankAccountID, inputs, signerCopyOfID: new File(['passport'], 'passport.pdf')});
    return bankAccountID;
}

const finish = (bankAccountID: number) => ({bankAccountID, inputs: JSON.stringify(CONSENTS)});

async function openAccount(policyID: string): Promise<number> {
    const bankAccountID = await beginAccount(policyID);
    await send(maya, 'FinishCorpayBankAccountOnboarding', finish(bankAccountID));
    await passDays(4);
    expect(getState(policyID)).toBe(OPEN);
    return bankAccountID;
}

test('what one admin has finished, another one who is late neither changes nor begins anew', async () => {
    const {policyID} = await openWorkspace();
    await send(maya, 'BankAccountCreateCorpay', create(policyID));
    await readSetUp(priya, policyID);
    const bankAccountID = await beginAccount(policyID);
    const shown = () => server.services.store.getOwn(priya.accountID, KORUNDKEYS.REIMBURSEMENT_ACCOUNT)?.achData;
    expect(shown()).toMatchObject({corpay: {signerFullName: 'Maya Lind'}});

    await send(maya, 'FinishCorpayBankAccountOnboarding', finish(bankAccountID));
    expect(shown()).toMatchObject({state: VERIFYING});
    const late = [
        await priya.send('BankAccountCreateCorpay', create(policyID, {...ACCOUNT, accountNumber: 'DE75512108001245126199'})),
        await priya.send('SaveCorpayOnboardingCompanyDetails', {bankAccountID, inputs: '{}'}),
        await priya.send('AskForCorpaySignerInformation', {bankAccountID, inputs: JSON.stringify({signerEmail: 'leo@example.com'})}),
    ];
    for (const answer of late) {
        expect(answer.jsonCode).toBe(403);
        expect(findValue(answer, KORUNDKEYS.REIMBURSEMENT_ACCOUNT)).toMatchObject({achData: {state: VERIFYING, accountNumber: 'XXXXXX3000'}});
    }
    await passDays(4);
    await send(priya, 'FinishCorpayBankAccountOnboarding', finish(bankAccountID));
    expect(getState(policyID)).toBe(OPEN);
});

test('each device hears of its own set-up, also when its owner is at another one elsewhere', async () => {
    const [one, two] = [await openWorkspace(), await openWorkspace()];
    await readSetUp(maya, one.policyID);
    await readSetUp(maya, two.policyID);
    const answer = await send(maya, 'BankAccountCreateCorpay', create(one.policyID));
    const bankAccountID = getWorkspace(one.policyID)?.achAccount?.bankAccountID;
    expect(findValue(answer, KORUNDKEYS.REIMBURSEMENT_ACCOUNT)).toMatchObject({achData: {bankAccountID, policyID: one.policyID}});
});

test('nothing is finished before those have signed who have to', async () => {
    const {policyID} = await openWorkspace();
    const bankAccountID = await beginAccount(policyID);
    const replacedSigners = ['maya@example.com'];
    await send(priya, 'AskForCorpaySignerInformation', {bankAccountID, inputs: JSON.stringify({signerEmail: 'leo@example.com', replacedSigners})});
    expect((await maya.send('FinishCorpayBankAccountOnboarding', finish(bankAccountID))).jsonCode).toBe(403);
});

test('a workspace never pays from an account in another currency than its own', async () => {
    const {policyID} = await openWorkspace();
    const changeTo = (currency: string) => maya.send('UpdateWorkspaceGeneralSettings', {policyID, workspaceName: 'Reef Tours', currency});
    const bankAccountID = await beginAccount(policyID);
    await send(maya, 'FinishCorpayBankAccountOnboarding', finish(bankAccountID));
    await changeTo('GBP');
    await passDays(4);
    expect(getState(policyID)).toBe(SETUP);
    expect((await maya.send('FinishCorpayBankAccountOnboarding', finish(bankAccountID))).jsonCode).toBe(403);
    await changeTo('EUR');
    await openAccount(policyID);
    expect((await changeTo('GBP')).jsonCode).toBe(403);
});

test('an account in another currency begins with its own numbers, whatever was told before', async () => {
    const {policyID} = await openWorkspace();
    const changeTo = (currency: string) => send(maya, 'UpdateWorkspaceGeneralSettings', {policyID, workspaceName: 'Reef Tours', currency});
    const tell = (change: object) => maya.send('BankAccountCreateCorpay', create(policyID, {...ACCOUNT, ...change}));
    const read = () => findSetUp(server.services.store, policyID);
    const hidden = 'XXXXXX3000';
    const toBank = {policyID, bankAccountID: 0, routingNumber: '011401533'};
    expect((await tell({})).jsonCode).toBe(200);
    expect((await tell({accountNumber: hidden, bankCountry: 'IT'})).jsonCode).not.toBe(200);
    await changeTo('GBP');
    expect((await tell({accountNumber: hidden, bankCountry: 'GB'})).jsonCode).not.toBe(200);

    await changeTo('USD');
    const {bankAccountID = 0} = read()?.achData ?? {};
    const inDollars = {...toBank, bankAccountID};
    expect((await maya.send('ConnectBankAccountManually', {...inDollars, accountNumber: hidden})).jsonCode).not.toBe(200);
    await send(maya, 'ConnectBankAccountManually', {...inDollars, accountNumber: '1111222233331111'});
    expect(read()?.triesLeft).toBeGreaterThan(0);
    await send(maya, 'UpdateBeneficialOwnersForBankAccount', {policyID, bankAccountID, ownsMoreThan25Percent: true, beneficialOwners: '[]'});
    const declarations = {isAuthorizedToUseBankAccount: true, certifyTrueInformation: true, acceptTermsAndConditions: true};
    await send(maya, 'AcceptACHContractForBankAccount', {policyID, bankAccountID, ...declarations});

    // Three deposits are on their way to the American account.
    await changeTo('EUR');
    const validate = {policyID, bankAccountID, validateCode: '.05,.17,.42'};
    expect((await maya.send('ValidateBankAccountWithTransactions', validate)).jsonCode).toBe(403);
    expect((await tell({})).jsonCode).toBe(200);
    expect(read()?.achData).toMatchObject({state: SETUP, currency: 'EUR', accountNumber: hidden});
});

test('who was asked to sign is asked once, and no longer when others sign or the set-up is over', async () => {
    const {policyID} = await openWorkspace();
    const bankAccountID = await beginAccount(policyID);
    const leo = new TestClient(server.url);
    await leo.signIn('leo@example.com');
    const {store} = server.services;
    const countRequests = (client: TestClient) => {
        const reportID = store.getOwn(client.accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '';
        return store.actions.listNamed(reportID, 'REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED').length;
    };
    const ask = (signerEmail: string, replacedSigners: string[] = []) =>
        send(maya, 'AskForCorpaySignerInformation', {bankAccountID, inputs: JSON.stringify({signerEmail, replacedSigners})});
    await ask('leo@example.com');
    await send(leo, 'SaveCorpayOnboardingDirectorInformation', {bankAccountID, inputs: '{}', signerCopyOfID: new File(['passport'], 'passport.pdf')});
    await ask('leo@example.com');
    expect(countRequests(leo)).toBe(1);

    await ask('priya@example.com', ['leo@example.com']);
    expect(countRequests(priya)).toBe(1);
    await ask('leo@example.com');
    expect(countRequests(priya)).toBe(0);
    await send(maya, 'ResetBankAccountSetup', {policyID});
    // What he has answered stays.
    expect(countRequests(leo)).toBe(1);
});

test('no workspace pays from an account that its owner has removed, and none comes back when its bank has looked at it', async () => {
    const {policyID} = await openWorkspace();
    await send(maya, 'DeletePaymentBankAccount', {bankAccountID: await openAccount(policyID)});
    expect([getWorkspace(policyID)?.achAccount, await readSetUp(priya, policyID)]).toEqual([undefined, {policyID}]);

    const bankAccountID = await beginAccount(policyID);
    await send(maya, 'FinishCorpayBankAccountOnboarding', finish(bankAccountID));
    await send(maya, 'DeletePaymentBankAccount', {bankAccountID});
    const deleted = await openWorkspace();
    const deletedID = await beginAccount(deleted.policyID);
    await send(maya, 'FinishCorpayBankAccountOnboarding', finish(deletedID));
    await send(maya, 'DeleteWorkspace', {policyID: deleted.policyID});
    await passDays(4);
    expect([getWorkspace(policyID)?.achAccount, getWorkspace(deleted.policyID)]).toEqual([undefined, undefined]);
    expect(listAccounts(maya)).not.toContain(bankAccountID);
    expect(listAccounts(maya)).not.toContain(deletedID);
});

test('an account stays with all others who use it', async () => {
    const [one, two] = [await openWorkspace(), await openWorkspace()];
    const bankAccountID = await openAccount(one.policyID);
    await send(maya, 'ShareBankAccount', {bankAccountID, emailList: 'priya@example.com'});
    await send(priya, 'DeletePaymentBankAccount', {bankAccountID});
    expect([getState(one.policyID), listAccounts(priya).includes(bankAccountID)]).toEqual([OPEN, false]);

    // What was begun for the second workspace gives way to the account that it takes.
    const begunID = await beginAccount(two.policyID);
    await send(maya, 'SetWorkspaceReimbursement', {policyID: two.policyID, reimbursementChoice: 'reimburseYes', bankAccountID});
    expect([await readSetUp(priya, two.policyID), listAccounts(maya).includes(begunID)]).toMatchObject([{bankAccountID, state: OPEN}, false]);
    await send(maya, 'ResetBankAccountSetup', {policyID: one.policyID});
    expect([getState(one.policyID), getState(two.policyID), listAccounts(maya).includes(bankAccountID)]).toEqual([undefined, OPEN, true]);
});

describe('a shared account goes with the role', () => {
    /** Priya manages a workspace with Maya, and has one of her own. */
    async function share() {
        const {policyID} = await openWorkspace();
        const bankAccountID = await openAccount(policyID);
        await send(maya, 'ShareBankAccount', {bankAccountID, emailList: 'priya@example.com'});
        const ownID = createID();
        await send(priya, 'CreateWorkspace', {policyID: ownID, policyName: 'Side job', currency: 'EUR', type: 'corporate'});
        return {policyID, ownID, bankAccountID};
    }
    const emailList = 'priya@example.com';
    const demoted = JSON.stringify([{email: emailList, role: 'user'}]);

    test.each<[how: string, end: (policyID: string, ownID: string) => Promise<unknown>, isCompanyPaying?: boolean]>([
        ['is removed', (policyID) => send(maya, 'DeleteMembersFromWorkspace', {policyID, emailList})],
        ['is demoted', (policyID) => send(maya, 'UpdateWorkspaceMembersRole', {policyID, employees: demoted})],
        ['leaves', (policyID) => send(priya, 'LeavePolicy', {policyID})],
        ['closes their account', (_, ownID) => send(priya, 'DeleteWorkspace', {policyID: ownID}).then(() => send(priya, 'CloseAccount'))],
        ['no longer has the workspace', (policyID) => send(maya, 'DeleteWorkspace', {policyID}), false],
        ['no longer has the owner of the account', () => send(maya, 'CloseAccount'), false],
    ])('when somebody %s', async (_how, end, isCompanyPaying = true) => {
        const {policyID, ownID, bankAccountID} = await share();
        await readSetUp(priya, policyID);
        await end(policyID, ownID);
        const {store} = server.services;
        expect({
            isShared: listAccounts(priya).includes(bankAccountID),
            papers: store.getOwn(priya.accountID, KORUNDKEYS.REIMBURSEMENT_ACCOUNT)?.achData?.accountNumber,
            companyState: getState(policyID),
        }).toEqual({companyState: isCompanyPaying ? OPEN : undefined, isShared: false});
    });

    test('and pays only for workspaces of its owner, not for those of the one who was let in', async () => {
        const {policyID, ownID, bankAccountID} = await share();
        // Anybody can invite the owner.
        await send(priya, 'AddMembersToWorkspace', {policyID: ownID, employees: JSON.stringify([{email: 'maya@example.com', role: 'admin'}])});
        const choose = (id: string) => priya.send('SetWorkspaceReimbursement', {policyID: id, reimbursementChoice: 'reimburseYes', bankAccountID});
        const answers = [
            await choose(ownID),
            await priya.send('ConfigureLedgerraCardsForPolicy', {policyID: ownID, bankAccountID}),
            await priya.send('SetInvoicingTransferBankAccount', {policyID: ownID, bankAccountID}),
        ];
        expect(answers.map(({reason}) => reason)).toEqual(Array(3).fill('sharedAccount'));
        expect((await choose(policyID)).jsonCode).toBe(200);
        const targetPolicyID = createID();
        await send(priya, 'DuplicateWorkspace', {policyID, targetPolicyID, policyName: 'Twin', parts: JSON.stringify(['workflows'])});
        expect([getState(ownID), getState(targetPolicyID), getState(policyID)]).toEqual([undefined, undefined, OPEN]);
        // Nor does it fill a wallet.
        expect((await priya.send('MakeDefaultPaymentMethod', {bankAccountID})).jsonCode).toBe(403);
    });

    test('and pays no invoice that its user owes', async () => {
        const {policyID, bankAccountID} = await share();
        const leo = new TestClient(server.url);
        await leo.signIn('leo@example.com');
        const senderWorkspaceID = createID();
        await send(leo, 'CreateWorkspace', {policyID: senderWorkspaceID, policyName: 'Kitchens', currency: 'EUR', type: 'corporate'});
        await send(leo, 'EnablePolicyInvoicing', {policyID: senderWorkspaceID, enabled: true});
        const bill = async () => {
            const invoiceReportID = createID();
            const ids = {transactionID: createID(), reportActionID: createID(), reportPreviewReportActionID: createID()};
            const fields = {amount: 90_000, currency: 'EUR', date: '2026-12-01', receiverEmail: 'priya@example.com', invoiceRoomReportID: createID()};
            await send(leo, 'SendInvoice', {...ids, ...fields, senderWorkspaceID, invoiceReportID});
            return invoiceReportID;
        };
        const reportID = await bill();
        const pay = (more: object) => priya.send('PayInvoice', {reportID, reportActionID: createID(), paymentMethodType: 'ledgerra', ...more});
        expect(await pay({bankAccountID})).toMatchObject({reason: 'noAccount'});
        await send(priya, 'SetNameValuePair', {name: KORUNDKEYS.NVP_ACTIVE_POLICY_ID, value: JSON.stringify(policyID)});
        expect((await pay({bankAccountID, payAsBusiness: true})).jsonCode).toBe(200);
    });
});

test('whoever may use an account of another stays who they are: under a new address, and in an account of theirs that takes this one over', async () => {
    const {policyID} = await openWorkspace();
    const bankAccountID = await openAccount(policyID);
    await send(maya, 'ShareBankAccount', {bankAccountID, emailList: 'priya@example.com'});
    server.services.accounts.addOtherLogin(priya.accountID, 'priya@home.example', true);
    await send(priya, 'SetContactMethodAsDefault', {partnerUserID: 'priya@home.example'});
    expect(server.services.store.getOwn(maya.accountID, KORUNDKEYS.BANK_ACCOUNT_LIST)?.[bankAccountID]?.accountData?.sharees).toEqual(['priya@home.example']);
    expect((await priya.send('ShareBankAccount', {bankAccountID, emailList: 'maya@example.com'})).jsonCode).toBe(403);
    expect((await maya.send('ShareBankAccount', {bankAccountID, emailList: 'maya@example.com'})).jsonCode).toBe(403);

    const leo = new TestClient(server.url);
    await leo.signIn('leo@example.com');
    await send(leo, 'GetValidateCodeForAccountMerge', {email: 'priya@home.example'});
    await send(leo, 'MergeWithValidateCode', {email: 'priya@home.example', validateCode: await leo.readCode('priya@home.example')});
    expect([listAccounts(leo).includes(bankAccountID), getState(policyID)]).toEqual([true, OPEN]);
    expect(server.services.store.getOwn(maya.accountID, KORUNDKEYS.BANK_ACCOUNT_LIST)?.[bankAccountID]?.accountData?.sharees).toEqual(['leo@example.com']);
    await send(maya, 'DeleteMembersFromWorkspace', {policyID, emailList: 'leo@example.com'});
    expect([listAccounts(leo).includes(bankAccountID), getState(policyID)]).toEqual([false, OPEN]);
});

const charge = (cardID: number, amount: number) =>
    control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: {cardID, merchant: 'Prop House', amount}});

test('an account that was chosen for cards stays only while there are any', async () => {
    const {policyID} = await openWorkspace();
    const bankAccountID = await openAccount(policyID);
    await send(maya, 'ConfigureLedgerraCardsForPolicy', {policyID, bankAccountID});
    await send(maya, 'DeletePaymentBankAccount', {bankAccountID});
    expect(listAccounts(maya)).not.toContain(bankAccountID);
});

test('an account stays until the last purchase of a closed card is paid from it', async () => {
    const {policyID} = await openWorkspace();
    const bankAccountID = await openAccount(policyID);
    await send(maya, 'ConfigureLedgerraCardsForPolicy', {policyID, bankAccountID});
    await maya.send('ResendValidateCode');
    const {workspaceAccountID: domainAccountID} = getWorkspace(policyID) ?? {};
    const card = {assigneeEmail: 'priya@example.com', limit: 50_000, limitType: 'fixed', cardTitle: 'Props', domainAccountID, policyID};
    const validateCode = await maya.readCode('maya@example.com');
    await send(maya, 'CreateAdminIssuedVirtualCard', {...card, validateCode});
    const cardID = Math.max(...Object.keys(server.services.store.getOwn(priya.accountID, KORUNDKEYS.CARD_LIST) ?? {}).map(Number));
    await charge(cardID, 6000);
    await send(maya, 'CardDeactivate', {cardID});
    expect(await maya.send('DeletePaymentBankAccount', {bankAccountID})).toMatchObject({reason: CONST.REFUSAL_REASON.PAYS_FOR_CARDS});
    await passDays(6);
    // What comes back after that is paid out too, and keeps the account no longer.
    await charge(cardID, -6000);
    await passDays(6);
    await send(maya, 'DeletePaymentBankAccount', {bankAccountID});
});

test('before a workspace goes, all of its cards are settled, also those that its domain pays for', async () => {
    const signe = await signInTo(server, CAPTAIN);
    const {store} = server.services;
    const cards = listCards(store.getOwn(signe.accountID, KORUNDKEYS.CARD_LIST));
    for (const {cardID} of cards) {
        await charge(cardID, 6000);
    }
    await send(signe, 'DeleteWorkspace', {policyID: FERRIES_ID});
    const charges = store.listTransactionsOfOwner(signe.accountID).flatMap((id) => store.getTransaction(id)?.chargeID ?? []);
    expect(charges.map((chargeID) => store.get(getSettlementKey(chargeID))?.accountNumber).sort()).toEqual(['XXXXXX5118', 'XXXXXX5126']);
});

test('who pays for a workspace as its admin does so no more once they are none', async () => {
    const {policyID} = await openWorkspace();
    await openAccount(policyID);
    await send(maya, 'SetWorkspacePayer', {policyID, reimburserEmail: 'priya@example.com'});
    await send(maya, 'UpdateWorkspaceMembersRole', {policyID, employees: JSON.stringify([{email: 'priya@example.com', role: 'user'}])});
    expect(getWorkspace(policyID)).toMatchObject({reimburser: 'maya@example.com', achAccount: {reimburser: 'maya@example.com'}});
});

test('what was set up for a company stays with it, and what was lent to it does not', async () => {
    const {policyID} = await openWorkspace();
    await send(priya, 'BankAccountCreateCorpay', create(policyID));
    const begunID = findSetUp(server.services.store, policyID)?.achData.bankAccountID ?? 0;
    await send(maya, 'DeleteMembersFromWorkspace', {policyID, emailList: 'priya@example.com'});
    expect([listAccounts(priya).includes(begunID), listAccounts(maya).includes(begunID)]).toEqual([false, true]);
    expect(findSetUp(server.services.store, policyID)?.ownerID).toBe(maya.accountID);
});

/** Priya has removed her account while money was on its way to it. */
async function payNowhere(): Promise<string> {
    const {policyID, chatReportID} = await openWorkspace();
    await openAccount(policyID);
    const reportID = createID();
    const expense = {amount: 2500, currency: 'EUR', merchant: 'Ropes', created: '2024-03-01', chatReportID, iouReportID: reportID};
    await send(priya, 'RequestMoney', {...expense, transactionID: createID(), reportActionID: createID()});
    await send(priya, 'SubmitReport', {reportID, reportActionID: createID()});
    await send(maya, 'ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
    await send(maya, 'PayMoneyRequest', {iouReportID: reportID, reportActionID: createID(), paymentMethodType: CONST.IOU.PAYMENT_TYPE.VBBA});
    for (const bankAccountID of listAccounts(priya)) {
        await send(priya, 'DeletePaymentBankAccount', {bankAccountID});
    }
    await passDays(6);
    return reportID;
}

test('money that nobody has received within a month goes back once, and waits for a person to pay it in another way', async () => {
    const iouReportID = await payNowhere();
    const {store} = server.services;
    const readBack = () => store.actions.listNamed(iouReportID, CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_DEQUEUED).map(({originalMessage}) => originalMessage);
    await passDays(25);
    expect(readBack()).toEqual([]);
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, store.getReport(iouReportID)?.policyID ?? '');
    store.set(key, {...(store.get(key) as Policy), shouldShowAutoReimbursementLimitOption: true, autoReimbursement: {limit: 100_000}});
    // The server has slept.
    await passDays(60);
    expect(readBack()).toEqual([expect.objectContaining({amount: 2500, currency: 'EUR'})]);
    expect(store.getReport(iouReportID)).toMatchObject({isWaitingOnBankAccount: false, statusNum: CONST.REPORT.STATUS_NUM.APPROVED});
    await send(maya, 'PayMoneyRequest', {iouReportID, reportActionID: createID(), paymentMethodType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE});
});

test('whoever removes their account while money is on its way to it is asked for another, and has the money there', async () => {
    const reportID = await payNowhere();
    const {store} = server.services;
    expect(store.getReport(reportID)).toMatchObject({isWaitingOnBankAccount: true, stateNum: CONST.REPORT.STATE_NUM.BILLING});
    expect(store.actions.listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_QUEUED)).toHaveLength(1);
    const account = {addressName: 'Checking', routingNumber: '011401533', accountNumber: '1111222233331111', isSavings: false};
    await send(priya, 'AddPersonalBankAccount', {...account, plaidAccountID: 'harbourChecking', plaidAccessToken: 'access-1', setupType: 'plaid'});
    expect(store.getReport(reportID)).toMatchObject({isWaitingOnBankAccount: false, stateNum: CONST.REPORT.STATE_NUM.AUTOREIMBURSED});
});

test('a mistyped IBAN is refused, for the company and for the person who is paid', async () => {
    const {policyID} = await openWorkspace();
    const mistyped = {...ACCOUNT, accountNumber: 'DE89370400440532013001'};
    const answers = [
        await maya.send('BankAccountCreateCorpay', create(policyID, mistyped)),
        await priya.send('BankAccountCreateCorpay', {...create('', mistyped), policyID: undefined}),
    ];
    expect(answers.map(({jsonCode}) => jsonCode)).not.toContain(200);
    expect(findValue(answers[0] ?? {}, KORUNDKEYS.REIMBURSEMENT_ACCOUNT)).toMatchObject({errorFields: {accountNumber: expect.anything()}});
    // As it was shown, with its first digits hidden.
    await beginAccount(policyID);
    await send(maya, 'BankAccountCreateCorpay', create(policyID, {...ACCOUNT, accountNumber: 'XXXXXX3000', bankName: 'Seebank'}));
});

test('what an invoice has brought waits until the workspace says to which account it goes', async () => {
    const {database, store} = server.services;
    const reportID = createID();
    const ids = {invoiceReportID: reportID, invoiceRoomReportID: createID(), reportPreviewReportActionID: createID()};
    const invoice = {amount: 9000, currency: 'USD', merchant: 'Stage', date: '2026-12-01', receiverEmail: 'priya@example.com', senderWorkspaceID: FESTIVAL_ID};
    await send(maya, 'SendInvoice', {...ids, ...invoice, transactionID: createID(), reportActionID: createID()});
    const [payment, reportActionID] = [{reportID, paymentMethodType: CONST.IOU.PAYMENT_TYPE.LEDGERRA}, createID()];
    // Not from just any account when the picked one has gone.
    expect((await priya.send('PayInvoice', {...payment, reportActionID: createID(), bankAccountID: 1})).jsonCode).not.toBe(200);
    await send(priya, 'PayInvoice', {...payment, reportActionID, bankAccountID: listAccounts(priya)[0]});
    const {accountData} = Object.values(store.getOwn(priya.accountID, KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {})[0] ?? {};
    const told = {payAsBusiness: false, lastFour: accountData?.accountNumber?.slice(-4)};
    expect(store.actions.get(reportActionID)?.action.originalMessage).toMatchObject(told);
    const readBalance = () => getWorkspace(FESTIVAL_ID)?.invoice?.bankAccount?.stripeConnectAccountBalance;
    expect(readBalance()).toBe(9000);
    const readState = () => database.get<{state: string}>('SELECT state FROM transfers WHERE reportID = ?', reportID)?.state;
    await passDays(6);
    expect([readState(), readBalance()]).toEqual([TRANSFER_STATE.WAITING, 9000]);
    const bankAccountID = listAccounts(maya)[0] ?? 0;
    await send(maya, 'SetInvoicingTransferBankAccount', {bankAccountID, policyID: FESTIVAL_ID});
    expect([readState(), store.getReport(reportID)?.stateNum, readBalance()]).toEqual([TRANSFER_STATE.ARRIVED, CONST.REPORT.STATE_NUM.AUTOREIMBURSED, 0]);
    await send(maya, 'DeletePaymentBankAccount', {bankAccountID});
    expect(getWorkspace(FESTIVAL_ID)?.invoice?.bankAccount?.transferBankAccountID).toBeUndefined();
});
