import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {findSetUp} from '../../records/banks/bankSetUps';
import {listFundsPaidFrom} from '../../records/banks/sharedAccounts';
import {createID} from '../../records/builders';
import {control, findValue, type RunningServer, startServer, TestClient} from '../../testing';

// Priya has managed a company with Maya, who owns it. She has prepared for the day on which she has to go, and Leo helps her.

const DAY_MS = 24 * 60 * 60 * 1000;
const {OPEN} = CONST.BANK_ACCOUNT.STATE;
const CONSENTS = {agreeToTermsAndConditions: true, authorizedToBindClientToAgreement: true, consentToPrivacyNotice: true, provideTruthfulInformation: true};
const ACCOUNT = {accountNumber: 'DE89370400440532013000', accountHolderName: 'Reef Tours', bankName: 'Hafenbank', bankCountry: 'DE', bankCurrency: 'EUR'};
const OTHER_ACCOUNT = {...ACCOUNT, accountNumber: 'DE75512108001245126199'};
const CARD = {cardNumber: '4111111111111111', cardMonth: '12', cardYear: '2030', addressName: 'Priya', addressZip: '97204', currency: 'USD'};

type Name = 'leo' | 'maya' | 'priya';
const loginOf = (name: Name) => `${name}@example.com`;

let server: RunningServer;
let people: Record<Name, TestClient>;
let companyID: string;

const signIn = () => Promise.all((['leo', 'maya', 'priya'] as const).map((name) => people[name].signIn(loginOf(name))));

async function send(name: Name, ...[command, parameters]: Parameters<TestClient['send']>) {
    const answer = await people[name].send(command, parameters);
    expect([command, answer.jsonCode, answer.message]).toEqual([command, 200, undefined]);
    return answer;
}

const invite = (name: Name, policyID: string, other: Name) =>
    send(name, 'AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: loginOf(other), role: 'admin'}])});

async function openWorkspace(name: Name, ...admins: Name[]): Promise<string> {
    const policyID = createID();
    await send(name, 'CreateWorkspace', {policyID, policyName: `Tours of ${name}`, currency: 'EUR', type: 'corporate'});
    for (const admin of admins) {
        await invite(name, policyID, admin);
    }
    return policyID;
}

async function openAccount(name: Name, policyID: string, account: object = ACCOUNT): Promise<number> {
    await send(name, 'BankAccountCreateCorpay', {inputs: JSON.stringify(account), isSavings: false, isWithdrawal: true, policyID});
    const bankAccountID = findSetUp(server.services.store, policyID)?.achData.bankAccountID ?? 0;
    const signerCopyOfID = new File(['passport'], 'passport.pdf');
    await send(name, 'SaveCorpayOnboardingDirectorInformation', {bankAccountID, inputs: JSON.stringify({signerFullName: 'Maya Lind'}), signerCopyOfID});
    await send(name, 'FinishCorpayBankAccountOnboarding', {bankAccountID, inputs: JSON.stringify(CONSENTS)});
    await control(server.url, {do: 'moveClock', milliseconds: 4 * DAY_MS});
    await signIn();
    expect(server.services.store.getPolicy(policyID)?.achAccount?.state).toBe(OPEN);
    return bankAccountID;
}

const payFrom = (name: Name, policyID: string, bankAccountID: number) =>
    people[name].send('SetWorkspaceReimbursement', {policyID, reimbursementChoice: 'reimburseYes', bankAccountID});
const payCardsFrom = (name: Name, policyID: string, bankAccountID: number) => people[name].send('ConfigureLedgerraCardsForPolicy', {policyID, bankAccountID});
const share = (bankAccountID: number, other: Name, name: Name = 'maya') => send(name, 'ShareBankAccount', {bankAccountID, emailList: loginOf(other)});

/** Nobody goes before somebody else pays. */
async function remove(login = loginOf('priya')): Promise<void> {
    await send('maya', 'SetWorkspacePayer', {policyID: companyID, reimburserEmail: loginOf('maya')});
    await send('maya', 'DeleteMembersFromWorkspace', {policyID: companyID, emailList: login});
}

async function merge(name: Name, other: Name): Promise<void> {
    await send(name, 'GetValidateCodeForAccountMerge', {email: loginOf(other)});
    await send(name, 'MergeWithValidateCode', {email: loginOf(other), validateCode: await people[name].readCode(loginOf(other))});
}

/** Who has the account, and what is paid from it. */
function findUses(bankAccountID: number): string[] {
    const {database, store} = server.services;
    const holders = database
        .all<{login: string}>(
            "SELECT login FROM ownRecords JOIN accounts USING (accountID) WHERE key = ? AND json_extract(value, '$.' || ?) IS NOT NULL",
            KORUNDKEYS.BANK_ACCOUNT_LIST,
            `"${bankAccountID}"`,
        )
        .map(({login}) => login);
    const workspaces = store.listKeys(KORUNDKEYS.COLLECTION.POLICY).flatMap((key) => {
        const policy = store.getPolicy(key.slice(KORUNDKEYS.COLLECTION.POLICY.length));
        return policy?.achAccount?.bankAccountID === bankAccountID ? [policy.name] : [];
    });
    const cards = listFundsPaidFrom(store, bankAccountID).map(({policyID = ''}) => `cards of ${store.getPolicy(policyID)?.name}`);
    return [...holders, ...workspaces, ...cards].sort();
}

const KEPT = ['Tours of maya', 'maya@example.com'];

beforeEach(async () => {
    server = await startServer({isDev: true});
    people = {leo: new TestClient(server.url), maya: new TestClient(server.url), priya: new TestClient(server.url)};
    await signIn();
    companyID = await openWorkspace('maya', 'priya');
});
afterEach(() => server.close());

/** Gives the account on which everybody has an eye, and what else remains of it, if not just the company and its owner. */
type Way = () => Promise<[bankAccountID: number, left?: string[]]>;

const WAYS: Record<string, Way> = {
    'by a workspace of hers, into which she had invited Maya': async () => {
        const ownID = await openWorkspace('priya', 'maya');
        const bankAccountID = await openAccount('maya', companyID);
        await share(bankAccountID, 'priya');
        expect(await payFrom('priya', ownID, bankAccountID)).toMatchObject({reason: 'sharedAccount'});
        await remove();
        expect((await payFrom('priya', ownID, bankAccountID)).jsonCode).not.toBe(200);
        return [bankAccountID];
    },
    'by a workspace that became Maya’s when its owner closed their account': async () => {
        const bankAccountID = await openAccount('maya', companyID);
        await share(bankAccountID, 'priya');
        const trapID = await openWorkspace('leo', 'maya', 'priya');
        await send('leo', 'CloseAccount');
        await remove();
        expect((await payFrom('priya', trapID, bankAccountID)).jsonCode).not.toBe(200);
        return [bankAccountID];
    },
    'by the workspace of a friend, which pays from the account that she had set up': async () => {
        const bankAccountID = await openAccount('priya', companyID);
        const friendsID = await openWorkspace('leo', 'priya', 'maya');
        await payFrom('priya', friendsID, bankAccountID);
        await payCardsFrom('priya', friendsID, bankAccountID);
        await remove();
        return [bankAccountID];
    },
    'by a friend with whom she had shared it': async () => {
        const bankAccountID = await openAccount('priya', companyID);
        const friendsID = await openWorkspace('priya', 'leo');
        await share(bankAccountID, 'leo', 'priya');
        await remove();
        await invite('leo', friendsID, 'maya');
        expect((await payFrom('leo', friendsID, bankAccountID)).jsonCode).not.toBe(200);
        return [bankAccountID];
    },
    'because the company had begun to pay from another account': async () => {
        const bankAccountID = await openAccount('priya', companyID);
        const twinID = await openWorkspace('maya');
        await payFrom('maya', companyID, await openAccount('maya', twinID, OTHER_ACCOUNT));
        await remove();
        return [bankAccountID, ['maya@example.com']];
    },
    'because she had begun a new set-up, while a workspace of hers still paid from the account': async () => {
        const bankAccountID = await openAccount('priya', companyID);
        await payFrom('priya', await openWorkspace('priya'), bankAccountID);
        await send('priya', 'ResetBankAccountSetup', {policyID: companyID});
        await remove();
        return [bankAccountID, ['maya@example.com']];
    },
    'because the company has deleted its workspace': async () => {
        const bankAccountID = await openAccount('priya', companyID);
        await payFrom('priya', await openWorkspace('priya'), bankAccountID);
        await send('maya', 'DeleteWorkspace', {policyID: companyID});
        return [bankAccountID, ['maya@example.com']];
    },
    'by a twin of the company': async () => {
        const bankAccountID = await openAccount('priya', companyID);
        const targetPolicyID = createID();
        await send('priya', 'DuplicateWorkspace', {policyID: companyID, targetPolicyID, policyName: 'Twin', parts: JSON.stringify(['workflows'])});
        await remove();
        return [bankAccountID];
    },
    'by an account of hers into which she had merged the one that Maya knew': async () => {
        const bankAccountID = await openAccount('priya', companyID);
        await payFrom('priya', await openWorkspace('priya'), bankAccountID);
        await merge('leo', 'priya');
        await remove(loginOf('leo'));
        return [bankAccountID];
    },
    'by closing her account, and leaving her workspace to a friend': async () => {
        const bankAccountID = await openAccount('priya', companyID);
        await payFrom('priya', await openWorkspace('priya', 'leo'), bankAccountID);
        await send('priya', 'CloseAccount');
        return [bankAccountID];
    },
    'by making the company hers, and removing Maya': async () => {
        const bankAccountID = await openAccount('maya', companyID);
        await send('priya', 'AddBillingCardAndRequestWorkspaceOwnerChange', {policyID: companyID, ...CARD});
        await send('priya', 'SetWorkspacePayer', {policyID: companyID, reimburserEmail: loginOf('priya')});
        await send('priya', 'DeleteMembersFromWorkspace', {policyID: companyID, emailList: loginOf('maya')});
        return [bankAccountID, ['maya@example.com']];
    },
    'by leaving, and being invited again without the role': async () => {
        const bankAccountID = await openAccount('maya', companyID);
        await share(bankAccountID, 'priya');
        const ownID = await openWorkspace('priya', 'maya');
        await send('priya', 'LeavePolicy', {policyID: companyID});
        await send('maya', 'AddMembersToWorkspace', {policyID: companyID, employees: JSON.stringify([{email: loginOf('priya')}])});
        expect((await payFrom('priya', ownID, bankAccountID)).jsonCode).not.toBe(200);
        return [bankAccountID];
    },
};

test('an account is offered to those who manage a workspace of its owner, or one that it pays for', async () => {
    const bankAccountID = await openAccount('maya', companyID);
    await openWorkspace('leo', 'maya');
    const listOffered = async () => JSON.stringify(findValue(await send('maya', 'OpenBankAccountSharePage'), KORUNDKEYS.SHARE_BANK_ACCOUNT));
    expect(await listOffered()).toContain(loginOf('priya'));
    expect(await listOffered()).not.toContain(loginOf('leo'));
    expect((await people.maya.send('ShareBankAccount', {bankAccountID, emailList: loginOf('leo')})).jsonCode).toBe(403);
});

test('what customers pay no longer goes to the private account of a former admin', async () => {
    const {store} = server.services;
    const [bankAccountID] = Object.keys(store.getOwn(people.priya.accountID, KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {});
    const readPlace = () => store.getPolicy(companyID)?.invoice?.bankAccount?.transferBankAccountID;
    await send('priya', 'SetInvoicingTransferBankAccount', {policyID: companyID, bankAccountID});
    expect(readPlace()).toBe(Number(bankAccountID));
    await remove();
    expect(readPlace()).toBeUndefined();
});

test('who gives a company away keeps the account that was theirs, once it pays from another', async () => {
    const bankAccountID = await openAccount('maya', companyID);
    const {store} = server.services;
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, companyID);
    const company = store.getPolicy(companyID);
    store.set(key, company && {...company, owner: loginOf('priya'), ownerAccountID: people.priya.accountID});
    await payFrom('priya', companyID, await openAccount('priya', await openWorkspace('priya'), OTHER_ACCOUNT));
    expect(findUses(bankAccountID)).toEqual(['maya@example.com']);
});

async function issueCard(name: Name, policyID: string): Promise<void> {
    const domainAccountID = server.services.store.getPolicy(policyID)?.workspaceAccountID;
    await send(name, 'ResendValidateCode');
    const validateCode = await people[name].readCode(loginOf(name));
    const card = {assigneeEmail: loginOf(name), limit: 10_000, limitType: 'monthly', cardTitle: 'Fuel', domainAccountID, policyID, validateCode};
    await send(name, 'CreateAdminIssuedVirtualCard', card);
}

describe('Maya has given the company away and left, and Priya, with whom she has shared her account,', () => {
    let bankAccountID: number;
    const ALL = ['Tours of maya', 'cards of Tours of maya', 'maya@example.com', 'priya@example.com'];

    beforeEach(async () => {
        bankAccountID = await openAccount('maya', companyID);
        await payCardsFrom('maya', companyID, bankAccountID);
        await send('maya', 'SetInvoicingTransferBankAccount', {policyID: companyID, bankAccountID});
        await share(bankAccountID, 'priya');
        await send('priya', 'AddBillingCardAndRequestWorkspaceOwnerChange', {policyID: companyID, ...CARD});
        await issueCard('priya', companyID);
        await send('priya', 'SetWorkspacePayer', {policyID: companyID, reimburserEmail: loginOf('priya')});
        await send('maya', 'LeavePolicy', {policyID: companyID});
    });

    test('goes on paying from there for the company and nothing else, until Maya ends that', async () => {
        expect(findUses(bankAccountID)).toEqual(ALL);
        expect(server.services.store.actions.listHolding('still pays from your bank account ending in 3000')).toHaveLength(1);
        // What customers pay is the company's.
        expect(server.services.store.getPolicy(companyID)?.invoice?.bankAccount?.transferBankAccountID).toBeUndefined();
        expect(await payFrom('priya', await openWorkspace('priya'), bankAccountID)).toMatchObject({reason: 'sharedAccount'});
        await send('maya', 'DeletePaymentBankAccount', {bankAccountID});
        expect(findUses(bankAccountID)).toEqual([]);
    });

    test.each<[string, () => Promise<unknown>, unknown[]]>([
        ['gives the account back', () => send('priya', 'DeletePaymentBankAccount', {bankAccountID}), ['maya@example.com']],
        ['leaves too', leaveToLeo, ['maya@example.com']],
        ['chooses another one', chooseAnother, ['maya@example.com', 'priya@example.com']],
        ['hears that Maya has closed hers', () => send('maya', 'CloseAccount'), [expect.stringContaining('closed')]],
    ])('%s: nobody else pays from it', async (_, end, left) => {
        await end();
        expect(findUses(bankAccountID)).toEqual(left);
    });
});

async function chooseAnother(): Promise<void> {
    const otherID = await openAccount('priya', await openWorkspace('priya'), OTHER_ACCOUNT);
    await payFrom('priya', companyID, otherID);
    await payCardsFrom('priya', companyID, otherID);
}

async function leaveToLeo(): Promise<void> {
    await invite('priya', companyID, 'leo');
    await send('leo', 'AddBillingCardAndRequestWorkspaceOwnerChange', {policyID: companyID, ...CARD});
    await send('leo', 'SetWorkspacePayer', {policyID: companyID, reimburserEmail: loginOf('leo')});
    await send('priya', 'LeavePolicy', {policyID: companyID});
}

test.each(Object.entries(WAYS))('a former admin does not get at the company’s money %s', async (_, goThatWay) => {
    const [bankAccountID, left = KEPT] = await goThatWay();
    expect(findUses(bankAccountID)).toEqual(left);
});
