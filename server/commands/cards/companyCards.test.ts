/*
 * Sends the company card commands to a fresh server for each test and checks both the answers and
 * what lies in the store. The helpers play the world around the commands: pass moves the server's
 * clock, payWith lets the issuer report a charge, and handIn sends a receipt. Maya acts as the
 * admin and Priya as the holder in most stories. Records are read again after a step, because the
 * commands and the passing of time change them.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import {getDomainNameForPolicy} from '@/libs/model/PolicyUtils/facts/domains';
import type {DomainMember, Transaction} from '@/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {WORKSPACE_ID} from '../../demo/studio';
import {FESTIVAL_FUND_ID, TOMAS_CARD_ID} from '../../demo/year';
import {createID} from '../../records/builders';
import {listFeedsOf} from '../../records/cards/companyCards';
import {control, findValue, type RunningServer, startServer, TestClient} from '../../testing';

const {CHASE, VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const DAY_MS = 24 * 60 * 60 * 1000;

let server: RunningServer;
let maya: TestClient;
let priya: TestClient;

beforeEach(async () => {
    server = await startServer({isDev: true});
    maya = new TestClient(server.url);
    priya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    await priya.signIn('priya@example.com');
});
afterEach(() => server.close());

const pass = (milliseconds: number) => control(server.url, {do: 'moveClock', milliseconds});
/**
 * Read anew at each call, so a test can hold the list from before a command against the one after
 * it.
 */
const getList = (feed: string = VISA) => server.services.store.get(getFeedListKey(FESTIVAL_FUND_ID, feed));
/**
 * Looks among Priya's transactions alone, so a charge to another holder's card doesn't show up. An
 * undefined cardID would match the transactions that have no card, which is why a test needs a
 * card that was found.
 */
const listPaidWith = (cardID: number | undefined): Transaction[] => {
    const {store} = server.services;
    return store
        .listTransactionsOfOwner(priya.accountID)
        .flatMap((id) => store.getTransaction(id) ?? [])
        .filter((one) => one.cardID === cardID);
};

async function assign(cardNumber: string, startDate = '', email = 'priya@example.com') {
    // The list leads from a card's number to the value that the command expects. A number that
    // isn't offered is sent as it stands, which is how a test names a card that the bank doesn't
    // know.
    const encryptedCardNumber = getList()?.cardList?.[cardNumber] ?? cardNumber;
    const sent = {policyID: FESTIVAL_ID, bankName: VISA, encryptedCardNumber, cardName: "Priya's card", email, startDate};
    return maya.send('AssignCompanyCard', {...sent, reportActionID: createID()});
}

test('an assigned card lies in the wallet of its holder, whose expenses come in: announced first, and booked days later', async () => {
    const {lastUpdateID} = await priya.send('OpenApp');
    // Counted from the server's clock, because the server compares the start with its own today.
    // The slice leaves year, month and day.
    const start = new Date(server.services.clock.now() - 10 * DAY_MS).toISOString().slice(0, 10);
    expect((await assign('411111XXXXXX7788', start)).jsonCode).toBe(200);
    const card = listCards(getList()).find(({accountID}) => accountID === priya.accountID);
    const told = await priya.send('GetMissingKorundMessages', {updateIDFrom: Number(lastUpdateID)});
    expect(findValue(told, 'cardList')).toMatchObject({[card?.cardID ?? 0]: {lastFourPAN: '7788'}});

    await pass(10_000);
    const describe = () =>
        listPaidWith(card?.cardID)
            .map(({merchant, amount, status, reimbursable}) => [merchant, -amount, status, reimbursable])
            .sort();
    // Of what was paid earlier only what lies behind the chosen day.
    expect(describe()).toEqual([
        ['Harbour Taxi', 2350, 'Pending', false],
        ['Ledger & Quill', 3290, 'Posted', false],
    ]);
    const [expense] = listPaidWith(card?.cardID);
    expect(server.services.store.getReport(expense?.reportID ?? '')).toMatchObject({policyID: FESTIVAL_ID, ownerAccountID: priya.accountID, statusNum: 0});
    // Within three days the pending taxi ride is booked too; the one that was posted from the
    // start stays so.
    await pass(3 * DAY_MS);
    expect(describe().map(([, , status]) => status)).toEqual(['Posted', 'Posted']);
});

test('a charge of somebody who has never signed in can be taken off its report, and is there when they come', async () => {
    const {accounts, clock, store} = server.services;
    const email = 'nadia@example.com';
    // Nadia joins the workspace first, since assigning a card puts its holder through
    // requireCardholder for that workspace.
    await maya.send('AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees: JSON.stringify([{email}]), welcomeNote: ''});
    expect((await assign('411111XXXXXX7788', new Date(clock.now() - 10 * DAY_MS).toISOString().slice(0, 10), email)).jsonCode).toBe(200);
    await pass(10_000);
    // Her account is found by login although she has never signed in. Its ID leads to her charges.
    const nadiaID = accounts.findByLogin(email)?.accountID ?? 0;
    const [transactionID = ''] = store.listTransactionsOfOwner(nadiaID);
    // A move to the unreported ID takes the expense off its report. The thread data is empty, so
    // the server gets no IDs of actions or threads from the sender.
    const removal = {transactionList: transactionID, reportID: CONST.REPORT.UNREPORTED_REPORT_ID, transactionIDToReportActionAndThreadData: '{}'};
    expect((await maya.send('ChangeTransactionsReport', removal)).jsonCode).toBe(200);

    await new TestClient(server.url).signIn(email);
    // The expense has to lie in her self chat, and signing in must not have opened a second one
    // beside it.
    expect(store.findActionOfExpense(transactionID)?.reportID).toBe(store.findSelfChat(nadiaID));
    expect(store.listReportsFor(nadiaID).filter(({chatType}) => chatType === CONST.REPORT.CHAT_TYPE.SELF_DM)).toHaveLength(1);
});

test.each([
    ['a card that somebody has', '411111XXXXXX5561'],
    ['a card that the bank does not know', '411111XXXXXX0000'],
])('%s is not given away', async (_name, cardNumber) => {
    const before = getList();
    expect((await assign(cardNumber)).jsonCode).toBe(400);
    // A 400 alone wouldn't show that nothing was given out before the refusal, so the whole list
    // is compared.
    expect(getList()).toEqual(before);
});

/** Priya hands in a receipt, which is read. */
async function handIn(details: object = {}): Promise<string> {
    const chat = server.services.store
        .listReportsOfPolicy(FESTIVAL_ID)
        .find(({ownerAccountID, chatType}) => ownerAccountID === priya.accountID && chatType === 'policyExpenseChat');
    const transactionID = createID();
    const receipt = new File([new Uint8Array([1])], 'receipt.png', {type: 'image/png'});
    const scanned = {transactionID, reportActionID: createID(), amount: 0, currency: 'USD', created: new Date().toISOString().slice(0, 10), receipt};
    // The chat and the empty merchant come after the details, so a caller can add a category but
    // can't set a merchant. With an amount of 0 as well, both values have to come from reading the
    // receipt.
    expect((await priya.send('RequestMoney', {...scanned, ...details, chatReportID: chat?.reportID, merchant: ''} as never)).jsonCode).toBe(200);
    await pass(10_000);
    return transactionID;
}

/**
 * The amount is given as a positive number and comes back negative on the transaction: 1280 is
 * stored as -1280.
 */
const payWith = (cardID: number | undefined, merchant: string, amount: number) =>
    control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: {cardID, merchant, amount}});

test('a receipt joins the charge that was quicker, with what its owner has said of it', async () => {
    const [card] = listCards(getList(CHASE));
    // Two charges at the same merchant that differ by 1, so a receipt matched by merchant alone
    // could land on the wrong one.
    await payWith(card?.cardID, 'Corner Coffee Ltd', 1280);
    await payWith(card?.cardID, 'Corner Coffee Ltd', 1281);
    const transactionID = await handIn({category: 'Production'});
    // The charge was there first, so it survives and the receipt's own transaction goes.
    expect(server.services.store.getTransaction(transactionID)).toBeUndefined();
    // Amounts are negative, so sorting downwards puts -1280 before -1281 and the charge that fits
    // the receipt comes first.
    const [charge, other] = listPaidWith(card?.cardID).sort((one, another) => another.amount - one.amount);
    expect(charge).toMatchObject({amount: -1280, category: 'Production', receipt: {source: expect.any(String)}});
    expect(other?.receipt?.source).toBeUndefined();
    // -1280 and -1281 make -2561. A receipt that still counted as an expense of its own would show
    // in both numbers.
    expect(server.services.store.getReport(charge?.reportID ?? '')).toMatchObject({total: -2561, transactionCount: 2});
});

test('a charge joins the receipt that was handed in for it', async () => {
    const {store} = server.services;
    const transactionID = await handIn();
    // A function, because the violation is looked up twice: it is there while the receipt waits
    // and gone once the charge has come.
    const getWaiting = () =>
        store.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transactionID))?.find(({name}) => name === CONST.VIOLATIONS.RTER);
    // Her card is one of those whose connection is broken.
    expect(getWaiting()?.data?.rterType).toBe(CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION);

    const [card] = listCards(getList(CHASE));
    // The charge gets the amount that was read from the receipt, with its sign turned, so that the
    // two fit each other.
    const amount = -(Number(store.getTransaction(transactionID)?.amount) || 0);
    await payWith(card?.cardID, 'Corner Coffee Ltd', amount);
    // Exactly one transaction is left, under the receipt's ID and with the merchant of the charge.
    // It is the other way round when the charge comes first.
    expect(listPaidWith(card?.cardID)).toMatchObject([{transactionID, merchant: 'Corner Coffee Ltd', managedCard: true, status: 'Pending'}]);
    expect(getWaiting()).toBeUndefined();
});

test('a requested feed is set up by its issuer, who takes a day', async () => {
    // The name holds a comma itself, which shows that it ends at the next key and not at the first
    // comma.
    const feedDetails = 'cardTitle: Reserve, Bank, bankID: 1';
    const request = () => maya.send('RequestFeedSetup', {policyID: FESTIVAL_ID, feedType: `${VISA}1`, feedDetails, statementPeriodEndDay: 5});
    const find = () => listFeedsOf(server.services.store, FESTIVAL_ID).find(({feed}) => feed === `${VISA}1`);
    expect((await request()).jsonCode).toBe(200);
    expect(find()).toMatchObject({pending: true, statementPeriodEndDay: 5, customFeedName: 'Reserve, Bank'});
    // A feed that is still pending already blocks a second request for the same one.
    expect((await request()).jsonCode).toBe(400);
    await pass(DAY_MS);
    expect(find()?.pending).toBe(false);
    expect(Object.keys(getList(`${VISA}1`)?.cardList ?? {})).toHaveLength(4);
});

test('a bank connects a new feed, and mends a broken one without a second feed or a lost card', async () => {
    const {store} = server.services;
    // Plays the person at the bank's page: loads it, takes the purpose out of its form and posts
    // that back with the answer. The redirect isn't followed, so the location header can be read.
    const visit = async (bank: string, answer: string) => {
        const url = `${server.url}partners/banks/${bank}/oauth_callback.php?${new URLSearchParams({authToken: maya.authToken ?? '', domainName: getDomainNameForPolicy(FESTIVAL_ID)})}`;
        const purpose = /name="purpose" value="([^"]+)"/.exec(await (await fetch(url)).text())?.[1] ?? '';
        return fetch(url, {method: 'POST', body: new URLSearchParams({purpose, answer}), redirect: 'manual'});
    };
    const listNames = () => listFeedsOf(store, FESTIVAL_ID).map(({feed}) => feed);
    const before = listNames();
    expect((await visit('capital-one', 'refuse')).headers.get('location')).toBe('/bank-connection-complete');
    // The refusal ends with a redirect as well, so the list of feeds has to show that nothing was
    // connected.
    expect(listNames()).toEqual(before);

    await visit('capital-one', 'allow');
    expect(listNames()).toEqual([...before, CONST.COMPANY_CARD.FEED_BANK_NAME.CAPITAL_ONE]);

    const [card] = listCards(getList(CHASE));
    // The connection of this card is broken, so asking for news fails until the visit to its bank
    // below.
    expect((await maya.send('UpdateCompanyCard', {cardID: card?.cardID})).jsonCode).toBe(400);
    await visit('chase', 'allow');
    // The one feed more is that of Capital One; the visit to Chase has added none.
    expect(listNames()).toHaveLength(before.length + 1);
    // The card keeps its ID, so whatever refers to it still finds it after the mending.
    expect(listCards(getList(CHASE))).toMatchObject([{cardID: card?.cardID, lastScrapeResult: 200}]);
    expect((await maya.send('UpdateCompanyCard', {cardID: card?.cardID})).jsonCode).toBe(200);
});

test('cards of a linked bank come in once, however often they are sent', async () => {
    const accounts = JSON.stringify([{id: 'a', name: 'Business', mask: '8845'}]);
    const linked = {publicToken: 'public-summit', feed: 'summit', feedName: 'Summit Savings', country: 'US', domainName: getDomainNameForPolicy(FESTIVAL_ID)};
    const before = listFeedsOf(server.services.store, FESTIVAL_ID).length;
    // The second round sends the same account again and has to find the feed of the first instead
    // of adding one.
    for (let round = 0; round < 2; round++) {
        expect((await maya.send('ImportPlaidAccounts', {...linked, plaidAccounts: accounts})).jsonCode).toBe(200);
    }
    const feeds = listFeedsOf(server.services.store, FESTIVAL_ID);
    expect(feeds).toHaveLength(before + 1);
    // The feed's name is the sent one behind "plaid.", and an account is listed by name and mask:
    // Business and 8845 become "Business - 8845".
    expect(feeds.find(({feed}) => feed === 'plaid.summit')).toMatchObject({customFeedName: 'Summit Savings', accountList: ['Business - 8845']});
});

test('the lower plan has one feed, however a second one is asked for', async () => {
    const request = (number: number) => maya.send('RequestFeedSetup', {policyID: WORKSPACE_ID, feedType: `${VISA}${number}`, feedDetails: 'bankID: 1'});
    expect((await request(1)).jsonCode).toBe(200);
    expect((await request(2)).reason).toBe('needsUpperPlan');
    const linked = {publicToken: 'public-summit', feed: 'summit', feedName: 'Summit', country: 'US', domainName: getDomainNameForPolicy(WORKSPACE_ID)};
    // Linking a bank is the other way to a second feed and meets the same refusal, even with no
    // account in the request.
    expect((await maya.send('ImportPlaidAccounts', {...linked, plaidAccounts: '[]'})).reason).toBe('needsUpperPlan');
    await maya.send('UpgradeToCorporate', {policyID: WORKSPACE_ID});
    // The very request that was refused above passes after the upgrade, so the plan alone stood in
    // its way.
    expect((await request(2)).jsonCode).toBe(200);
});

test('a removed feed takes its cards out of the wallets; only an admin can do that', async () => {
    const removal = {policyID: FESTIVAL_ID, domainAccountID: FESTIVAL_FUND_ID, bankName: VISA};
    expect((await priya.send('DeleteCompanyCardFeed', removal)).jsonCode).not.toBe(200);
    expect((await maya.send('DeleteCompanyCardFeed', removal)).jsonCode).toBe(200);
    const {store} = server.services;
    // A removed feed has left three places: the settings of its domain, its card list, and the
    // wallet of a holder.
    const member = store.get(memberKey(KORUNDKEYS.COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, FESTIVAL_FUND_ID)) as DomainMember;
    expect(member.settings?.companyCards).not.toHaveProperty(VISA);
    expect(getList()).toBeUndefined();
    const tomas = server.services.accounts.findByLogin('tomas@example.com')?.accountID ?? 0;
    expect(store.getOwn(tomas, KORUNDKEYS.CARD_LIST)).not.toHaveProperty(String(TOMAS_CARD_ID));
});
