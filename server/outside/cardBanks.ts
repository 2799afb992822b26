import {CONST} from '@/CONST';
import {listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import {buildPage} from '../dev/page';
import {escapeHTML} from '../records/builders';
import {changeFeed, listFeedsOf, requireRoomForFeed} from '../records/cards/companyCards';
import {getNextExpiration, importLinkedFeed} from '../records/cards/linkedFeeds';
import type {Records} from '../records/Records';
import type {Services} from '../Services';
import {sealForAddress, unsealFromAddress} from './addressTokens';
import {mendConnection, setConnection} from './cardIssuer';
import {type OutsideSystem, type PageReply, readSent, type Visit} from './system';

const {BANK_CONNECTIONS: CONNECTIONS, BANKS} = CONST.COMPANY_CARDS;
const {FEED_BANK_NAME: FEED} = CONST.COMPANY_CARD;

const FEEDS: Readonly<Record<string, string>> = {
    [CONNECTIONS.AMEX]: FEED.AMEX_DIRECT,
    [CONNECTIONS.BANK_OF_AMERICA]: FEED.BANK_OF_AMERICA,
    [CONNECTIONS.BREX]: FEED.BREX,
    [CONNECTIONS.CAPITAL_ONE]: FEED.CAPITAL_ONE,
    [CONNECTIONS.CHASE]: FEED.CHASE,
    [CONNECTIONS.CITI_BANK]: FEED.CITIBANK,
    [CONNECTIONS.WELLS_FARGO]: FEED.WELLS_FARGO,
};

/** Where the app learns that a bank has nothing more to ask. */
const END = {goTo: '/bank-connection-complete'};
const CARD_ENDS = ['6607', '6615', '6623'];

const STYLE = `button { padding: 14px 20px; border: 1px solid var(--line); border-radius: 24px; background: var(--button); width: 100%; margin-top: 12px; }
button[value=allow] { background: var(--main); color: var(--on-main); border: 0; font-weight: 700; }`;

type Purpose = {bank: string; policyID: string; accountID: number};

const readPolicyID = (domainName: string | null) => CONST.REGEX.LEDGERRA_POLICY_DOMAIN_NAME.exec(domainName ?? '')?.[1]?.toUpperCase();

/** Who wants to connect a bank, and for which workspace. The app sends the token of its session along, which may be that of a copilot. */
function readPurpose({accounts, sessions}: Services, {searchParams}: URL, bank: string): Purpose | undefined {
    const {accountID = 0, actorID = 0} = sessions.findSession(searchParams.get('authToken') ?? '') ?? {};
    const isTrusted = actorID === accountID || accounts.getDelegateRole(accountID, actorID) === CONST.DELEGATE_ROLE.ALL;
    const policyID = readPolicyID(searchParams.get('domainName'));
    return accountID && isTrusted && policyID ? {bank, policyID, accountID} : undefined;
}

/** The bank lets its cards be read. Where it did so before, that goes on, with all cards where they are. */
function connect(records: Records, {bank, policyID}: Purpose, time: number, now: string): void {
    const {workspaceAccountID = 0} = records.policyToManage(policyID);
    const feed = FEEDS[bank] ?? '';
    const known = listFeedsOf(records.store, policyID).find((one) => one.feed === feed);
    if (!known) {
        requireRoomForFeed(records.store, policyID);
    }
    const accountID = known?.domainID ?? workspaceAccountID;
    const taken = listCards(records.store.get(getFeedListKey(accountID, feed))).flatMap(({cardName}) => cardName ?? []);
    const accountList = known?.accountList ?? [...new Set([...taken, ...CARD_ENDS.map((end) => `CREDIT CARD...${end}`)])];
    changeFeed(records, accountID, feed, {settings: {errors: null}, connection: {accountList, expiration: getNextExpiration(time)}});
    setConnection(records, accountID, feed, false, now);
}

function openSignIn({services, url, path: {bank = ''}}: Visit): PageReply {
    const purpose = readPurpose(services, url, bank);
    const [key] = Object.entries(CONNECTIONS).find(([, connection]) => connection === bank) ?? [];
    if (!purpose || !key || !FEEDS[bank]) {
        return undefined;
    }
    const body = `<h1>${escapeHTML(BANKS[key as keyof typeof BANKS])}</h1>
        <p class="soft">A stand-in of the local server. You are signed in already.</p>
        <p style="margin-top: 16px">Ledgerra asks to read the expenses of your company's cards.</p>
        <form method="post"><input type="hidden" name="purpose" value="${sealForAddress(services, 'cardBank', purpose)}">
        <button name="answer" value="allow">Allow</button><button name="answer" value="refuse">Refuse</button></form>`;
    return {html: buildPage('Your bank', body, STYLE)};
}

function answerSignIn(visit: Visit): PageReply {
    const {services, change} = visit;
    if (readSent(visit, 'answer') === 'allow') {
        const purpose = unsealFromAddress<Purpose>(services, 'cardBank', readSent(visit, 'purpose'));
        if (!purpose) {
            return undefined;
        }
        change((recordsOf, now) => connect(recordsOf(purpose.accountID), purpose, services.clock.now(), now));
    }
    return END;
}

/** Takes over a bank that was linked by the linking service, and asks nothing. */
function takeOver({services, url, change}: Visit): PageReply {
    const purpose = readPurpose(services, url, 'plaid');
    if (!purpose) {
        return undefined;
    }
    const [feed = '', feedName = '', country = '', accounts = '[]'] = ['feed', 'feedName', 'country', 'plaidAccounts'].map(
        (name) => url.searchParams.get(name) ?? undefined,
    );
    change((recordsOf, now) => {
        const records = recordsOf(purpose.accountID);
        records.policyToManage(purpose.policyID);
        const name = importLinkedFeed(records, {
            policyID: purpose.policyID,
            feed,
            feedName,
            country,
            accounts: JSON.parse(accounts),
            time: services.clock.now(),
        });
        mendConnection(records, purpose.policyID, name, now);
    });
    return END;
}

/** The banks' own pages, on which a company lets its cards be read. */
export const cardBanks: OutsideSystem = {
    name: 'cardBanks',
    pages: [
        {path: '/partners/banks/plaid/oauth_callback.php', open: takeOver},
        {path: '/partners/banks/:bank/oauth_callback.php', open: openSignIn, answer: answerSignIn},
    ],
};
