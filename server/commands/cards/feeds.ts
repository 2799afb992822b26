/*
 * Lets admins see, request, link, set up and delete the card feeds of a workspace. What concerns
 * one existing feed goes through requireFeed, whose answer gives the domain and the feed's name;
 * together these lead to the settings and the card list. A requested feed starts as pending and is
 * handed to the issuer, while the feed of a linked bank is imported with its accounts. Deleting
 * needs the card list to the end, since the holders' cards are found through it.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, setUpdate} from '@/korund/types';
import {listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import type {CombinedCardFeed} from '@/types';
import {mendConnection, setUpFeed} from '../../outside/cardIssuer';
import {listPeopleOf} from '../../records/audiences';
import {changeFeed, listFeedsOf, requireRoomForFeed, takeCard} from '../../records/cards/companyCards';
import {importLinkedFeed} from '../../records/cards/linkedFeeds';
import {describePeople} from '../../records/views';
import {type Call, command} from '../command';
import {anyText, asJSON, id, listOf, number, oneOf, optional, type ParameterShape, type ParametersOf, record, text, withExample} from '../parameters';
import {Refusal} from '../Refusal';

const {SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;
const {AMEX, MASTER_CARD, VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const {STATEMENT_CLOSE_DATE} = CONST.COMPANY_CARDS;
/**
 * The last day that every month has, so a statement can close on the same day all year.
 */
const LAST_CLOSE_DAY = 28;

const requestedFeed = withExample(text, `${VISA}7`);
const closeDate = {statementPeriodEnd: optional(oneOf(...Object.values(STATEMENT_CLOSE_DATE))), statementPeriodEndDay: optional(number)};

/** A feed that this admin of the workspace may manage. A domain's feed is for the admins of the domain. */
export function requireFeed({accountID, records, store}: Call, policyID: string, feed: string): CombinedCardFeed {
    // The result isn't needed here; the call is made for its check of the caller's rights in the
    // workspace.
    records.policyToManage(policyID);
    const found = listFeedsOf(store, policyID).find((one) => one.feed === feed);
    // Managing the workspace isn't enough, since the feed may belong to a domain: the caller also
    // has to be among the people of that domain's record. Otherwise the feed counts as not found.
    if (!found || !listPeopleOf(store, memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, found.domainID)).includes(accountID)) {
        throw Refusal.notFound('card feed', feed);
    }
    return found;
}

/**
 * A day by number goes before a named date, and undefined comes back if neither was sent. 28
 * passes while 0 and 29 are refused.
 */
function readCloseDate({statementPeriodEnd, statementPeriodEndDay}: ParametersOf<typeof closeDate>): number | string | undefined {
    if (statementPeriodEndDay !== undefined && (statementPeriodEndDay < 1 || statementPeriodEndDay > LAST_CLOSE_DAY)) {
        throw new Refusal(`A statement closes on a day from 1 to ${LAST_CLOSE_DAY}.`);
    }
    return statementPeriodEndDay ?? statementPeriodEnd;
}

/** What an admin sees of the feeds: their settings, and the cards of each. */
function describeFeeds({store}: Call, feeds: readonly CombinedCardFeed[]) {
    // Several feeds can belong to one domain, whose record is sent only once.
    const accountIDs = [...new Set(feeds.map(({domainID}) => domainID))];
    const keys = [
        ...accountIDs.map((accountID) => memberKey<unknown>(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID)),
        ...feeds.map(({domainID, feed}) => getFeedListKey(domainID, feed)),
    ];
    // The holders are described along with the cards, so that the app has their details too. A
    // card without an account adds nobody.
    const holderIDs = feeds.flatMap(({domainID, feed}) => listCards(store.get(getFeedListKey(domainID, feed))).flatMap((card) => card.accountID ?? []));
    // Keys without a value in the store are left out, so the answer holds no updates that set
    // nothing.
    return {korundData: [describePeople(store, holderIDs), ...keys.flatMap((key) => (store.get(key) ? [setUpdate(key, store.get(key))] : []))]};
}

type FeedParameters = {policyID: string; bankName: string};

/** A setting of a feed. */
const feedSetting = <
    Name extends 'SetCompanyCardFeedName' | 'SetCompanyCardTransactionLiability' | 'SetFeedStatementPeriodEndDay',
    Shape extends ParameterShape,
>(
    name: Name,
    parameters: Shape,
    getChange: (sent: ParametersOf<Shape>) => Parameters<typeof changeFeed>[3],
) => ({
    name,
    isPublic: false as const,
    movesMoney: true,
    parameters: {policyID: id, bankName: withExample(text, VISA), ...parameters},
    run: (call: Call, sent: FeedParameters & ParametersOf<Shape>) => {
        // Comes before getChange, so a caller who may not manage the feed is refused before the
        // new value is even worked out.
        const {domainID, feed} = requireFeed(call, sent.policyID, sent.bankName);
        changeFeed(call.records, domainID, feed, getChange(sent));
    },
});

export const feedCommands = [
    command({
        name: READ_COMMANDS.OPEN_POLICY_COMPANY_CARDS_PAGE,
        parameters: {policyID: id},
        run: (call, {policyID}) => {
            call.records.policyToManage(policyID);
            // Feeds of domains that the caller doesn't belong to are quietly left out of this
            // page, whereas the pages for a single feed refuse.
            const feeds = listFeedsOf(call.store, policyID);
            return describeFeeds(
                call,
                feeds.filter(({domainID}) => listPeopleOf(call.store, memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domainID)).includes(call.accountID)),
            );
        },
    }),
    ...[READ_COMMANDS.OPEN_ASSIGN_FEED_CARD_PAGE, READ_COMMANDS.OPEN_POLICY_COMPANY_CARDS_FEED].map((name) =>
        command({
            name,
            parameters: {policyID: id, feed: withExample(text, VISA)},
            run: (call, {policyID, feed}) => describeFeeds(call, [requireFeed(call, policyID, feed)]),
        }),
    ),

    command({
        name: WRITE_COMMANDS.REQUEST_FEED_SETUP,
        movesMoney: true,
        parameters: {policyID: id, feedType: requestedFeed, feedDetails: anyText, ...closeDate},
        run: (call, {policyID, feedType: feed, feedDetails, ...sent}) => {
            const {workspaceAccountID} = call.records.policyToManage(policyID);
            // The feed has to be a known kind followed by a number without a leading zero: the
            // VISA kind with 7 behind it passes, but with 07 or with nothing it doesn't. The
            // workspace's account is needed as well, because the new feed is stored under it.
            if (!workspaceAccountID || ![VISA, MASTER_CARD, AMEX].some((kind) => new RegExp(`^${kind}[1-9]\\d*$`).test(feed))) {
                throw new Refusal(`No issuer sends a feed "${feed}".`);
            }
            // Both cases end in one refusal, and the details decide its words: if they are empty,
            // the text asks for them, even when the feed exists already.
            if (!feedDetails || listFeedsOf(call.store, policyID).some((one) => one.feed === feed)) {
                throw new Refusal(feedDetails ? `The workspace has a feed "${feed}" already.` : 'The issuer has to know which cards are meant.');
            }
            // Stands before the first write, so a workspace whose plan has no room isn't left with
            // a pending feed.
            requireRoomForFeed(call.store, policyID);
            // From "cardTitle: Reserve, Bank, bankID: 1" the nickname becomes "Reserve, Bank",
            // because the match runs on to the next comma that is followed by a word and a colon,
            // or to the end. Without a cardTitle it is null. A closing day out of range throws
            // while these settings are put together, so before anything is saved.
            changeFeed(call.records, workspaceAccountID, feed, {
                settings: {pending: true, preferredPolicy: policyID, statementPeriodEndDay: readCloseDate(sent)},
                // The name that somebody has typed stands among the details, and may hold commas itself.
                nickname: /(?:^|, )cardTitle: (.*?)(?=, \w+: |$)/.exec(feedDetails)?.[1] ?? null,
            });
            // The feed is already stored as pending when the issuer is asked to set it up.
            setUpFeed(call, policyID, feed, call.accountID);
        },
    }),

    /** The cards of a bank that was linked by the linking service. Without a token of a new sign-in the feed's own is used. */
    command({
        name: WRITE_COMMANDS.IMPORT_PLAID_ACCOUNTS,
        movesMoney: true,
        parameters: {
            publicToken: anyText,
            feed: withExample(text, 'harbour'),
            feedName: anyText,
            country: anyText,
            domainName: text,
            plaidAccounts: asJSON(listOf(record({id: optional(anyText), name: optional(anyText), mask: optional(anyText)}))),
            statementPeriodEnd: optional(anyText),
            statementPeriodEndDay: optional(anyText),
            plaidAccessToken: optional(anyText),
        },
        run: (call, {domainName, plaidAccounts, statementPeriodEnd, statementPeriodEndDay, publicToken, plaidAccessToken, ...linked}) => {
            // The request names no workspace, so its ID is taken out of the domain name and put
            // into capitals, the form used for the lookups below.
            const policyID = CONST.REGEX.LEDGERRA_POLICY_DOMAIN_NAME.exec(domainName)?.[1]?.toUpperCase() ?? '';
            call.records.policyToManage(policyID);
            if (!publicToken && !plaidAccessToken) {
                throw new Refusal('Nobody has signed in to the bank.');
            }
            // The day goes before the named date, as in readCloseDate.
            const closes = statementPeriodEndDay ?? statementPeriodEnd;
            const feed = importLinkedFeed(call.records, {...linked, policyID, accounts: plaidAccounts, statementPeriodEndDay: closes, time: call.clock.now()});
            // Needs the feed's name that the import gives back. Linking a bank once more thereby
            // also repairs a feed whose connection was broken.
            mendConnection(call.records, policyID, feed, call.now);
        },
    }),

    feedSetting(WRITE_COMMANDS.SET_COMPANY_CARD_FEED_NAME, {domainAccountID: number, userDefinedName: text}, ({userDefinedName: nickname}) => ({nickname})),
    feedSetting(
        WRITE_COMMANDS.SET_COMPANY_CARD_TRANSACTION_LIABILITY,
        {liabilityType: oneOf(...Object.values(CONST.TRANSACTION.LIABILITY_TYPE))},
        (settings) => ({
            settings: {liabilityType: settings.liabilityType},
        }),
    ),
    feedSetting(WRITE_COMMANDS.SET_FEED_STATEMENT_PERIOD_END_DAY, {domainAccountID: number, ...closeDate}, (sent) => ({
        settings: {statementPeriodEndDay: readCloseDate(sent)},
    })),

    command({
        name: WRITE_COMMANDS.DELETE_COMPANY_CARD_FEED,
        movesMoney: true,
        parameters: {domainAccountID: number, policyID: id, bankName: withExample(text, VISA)},
        run: (call, {policyID, bankName}) => {
            // The domain is the one that the feed was found under, not the domainAccountID that
            // was sent.
            const {domainID, feed} = requireFeed(call, policyID, bankName);
            // The cards are taken one by one while the list still exists, because that also clears
            // them out of their holders' wallets. Removing the list first would leave nothing to
            // go through.
            for (const card of listCards(call.store.get(getFeedListKey(domainID, feed)))) {
                takeCard(call.records, domainID, feed, card, call.now);
            }
            changeFeed(call.records, domainID, feed, {settings: null, nickname: null, connection: null});
            call.records.remove(getFeedListKey(domainID, feed));
        },
    }),
];
