import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isCardActive, isLedgerraCard, listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey, parseFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import {getDomainNameForPolicy} from '@/libs/model/PolicyUtils/facts/domains';
import {isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {canGoToWorkspace, isLedgerraCardTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import type {Card, CardLimitType, CardNameValuePairs, CardState, ReportAction, Transaction} from '@/types';
import {REFUSAL_CODE, Refusal} from '../../commands/Refusal';
import type {Secrets} from '../../storage/Secrets';
import {buildEvent} from '../builders';
import {getNextTime, listRecentActions, updateLastMessage} from '../chats/chats';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {canConvert, convert} from '../reports/exchangeRates';
import {getStoredAmount, toStoredAmount} from '../reports/moneyReports';
import {createCardID} from './bankBooks';
import {changeCard, findCard} from './cards';
import {findPolicyOfFeed} from './companyCards';

// The app's own cards. They spend against a limit, and each is declined beyond it.

const {BANK, FRAUD_TYPES, LIMIT_TYPES, STATE} = CONST.LEDGERRA_CARD;
const {ACTIONABLE_CARD_FRAUD_ALERT} = CONST.REPORT.ACTIONS.TYPE;
const {FRAUD, RECOGNIZED} = CONST.CARD_FRAUD_ALERT_RESOLUTION;
const YEARS_VALID = 4;
const MONTHS = 12;

/** The last digit of a card's number, by which a typing mistake shows. */
function getCheckDigit(digits: string): number {
    const sum = [...digits].toReversed().reduce((total, digit, index) => {
        const value = Number(digit) * (index % 2 === 0 ? 2 : 1);
        return total + (value > 9 ? value - 9 : value);
    }, 0);
    return (10 - (sum % 10)) % 10;
}

/** What stands on a card. It is worked out from the server's key each time, so it lies in no record. A replaced card has new numbers. */
export function readCardNumbers(secrets: Secrets, {cardID, nameValuePairs}: Pick<Card, 'cardID' | 'nameValuePairs'>) {
    const changes = nameValuePairs?.statusChanges ?? [];
    const replacements = changes.filter(({status}) => status === STATE.STATE_DEACTIVATED).length;
    const digits = BigInt(`0x${secrets.hash(`card ${cardID} ${replacements}`)}`)
        .toString()
        .slice(-20);
    const begun = `400012${digits.slice(0, 9)}`;
    return {
        pan: `${begun}${getCheckDigit(begun)}`,
        cvv: digits.slice(9, 12),
        pin: digits.slice(12, 16),
    };
}

/** Until when a card pays. In time its holder gets the next one, with the same number. */
export function getExpiration({nameValuePairs}: Pick<Card, 'nameValuePairs'>, now: string): string {
    const changes = nameValuePairs?.statusChanges ?? [];
    const {date = now} = changes.findLast(({status}) => status === STATE.STATE_DEACTIVATED) ?? changes[0] ?? {};
    const [begun, today] = [date, now].map((day) => Number(day.slice(0, 4)) * MONTHS + Number(day.slice(5, 7)));
    const issued = Math.max(1, Math.ceil(((today ?? 0) - (begun ?? 0)) / (YEARS_VALID * MONTHS)));
    return `${date.slice(5, 7)}/${Number(date.slice(0, 4)) + issued * YEARS_VALID}`;
}

/** A smart limit opens again when expenses are approved, so it needs somebody who does that. */
export function requireLimitType(store: RecordStore, fundID: number, limitType: CardLimitType): void {
    if (limitType === LIMIT_TYPES.SMART && isSubmitAndClose(store.getPolicy(findPolicyOfFeed(store, fundID, BANK) ?? ''))) {
        throw Refusal.notAllowed('Without approvals a card with a smart limit would stop for good.');
    }
}

type NewCard = {policyID: string; fundID: number; holderID: number; state: CardState; nameValuePairs: CardNameValuePairs};

/** Puts a new card into the books and into its holder's wallet. */
export function issueCard(records: Records, secrets: Secrets, {policyID, fundID, holderID, state, nameValuePairs}: NewCard, now: string): Card {
    const card: Card = {
        cardID: createCardID(records.store),
        accountID: holderID,
        bank: BANK,
        fundID: String(fundID),
        state,
        domainName: getDomainNameForPolicy(policyID),
        availableSpend: nameValuePairs.unapprovedExpenseLimit ?? 0,
        nameValuePairs: {...nameValuePairs, statusChanges: [{date: now, status: state}]},
    };
    // The digits of a plastic card show that somebody has it in hand.
    const issued = nameValuePairs.isVirtual ? {...card, lastFourPAN: readCardNumbers(secrets, card).pan.slice(-4)} : card;
    records.merge(getFeedListKey(fundID, BANK), {[card.cardID]: issued});
    records.mergeOwn(KORUNDKEYS.CARD_LIST, {[card.cardID]: issued}, holderID);
    return issued;
}

/** Limits are in dollars, wherever somebody pays. */
const toCardCurrency = (amount: number, currency: string) => convert(amount, currency, CONST.CURRENCY.USD);

/** What was paid with a card, and with those whose place it took. What has been split counts by its parts. */
function listSpent(store: RecordStore, {accountID = 0, cardID, nameValuePairs}: Card): Transaction[] {
    const earlier = nameValuePairs?.replacedCardID && findCard(store, nameValuePairs.replacedCardID)?.card;
    const own = store.listTransactionsOfOwnerNaming(accountID, `"cardID":${cardID}`).flatMap((transactionID) => store.getTransaction(transactionID) ?? []);
    return [
        ...own.filter((expense) => expense.cardID === cardID && expense.reportID !== CONST.REPORT.SPLIT_REPORT_ID),
        ...(earlier ? listSpent(store, earlier) : []),
    ];
}

/** The day of an expense is the shop's, where another month may have begun, and its parts can have days of their own. */
const getAnnounced = ({announced, created}: Transaction) => announced ?? created;

/** What was paid once, in the order in which it was. The parts of an expense are converted together, so that none of them is rounded. */
function listPayments(store: RecordStore, card: Card): Transaction[][] {
    const spent = listSpent(store, card).toSorted((one, other) => getAnnounced(one).localeCompare(getAnnounced(other)));
    return [...Map.groupBy(spent, ({chargeID, transactionID}) => chargeID ?? transactionID).values()];
}

/**
 * What a card has spent: all that counts against its limit, and what nobody has approved yet. What comes back for something that no longer counts
 * doesn't lift the limit, neither now nor for what is bought next.
 */
function sumSpend(store: RecordStore, card: Card, now: string) {
    const reportOf = ({reportID = ''}: Transaction) => store.getReport(reportID);
    // The company approves what it has paid for, and nobody else can do that in its place.
    const isUnapproved = (expense: Transaction) =>
        (reportOf(expense)?.statusNum ?? 0) < CONST.REPORT.STATUS_NUM.APPROVED || !canGoToWorkspace(expense, reportOf(expense)?.policyID);
    const isOfMonth = (expense: Transaction) => getAnnounced(expense).slice(0, 7) === now.slice(0, 7);
    // A smart limit resets with each approval, a monthly one with the month, a fixed one never.
    const isCounted = {[LIMIT_TYPES.SMART]: isUnapproved, [LIMIT_TYPES.MONTHLY]: isOfMonth, [LIMIT_TYPES.FIXED]: () => true};
    const spend = {counted: 0, unapproved: 0};
    for (const parts of listPayments(store, card)) {
        const sum = (isWanted: (expense: Transaction) => boolean) =>
            toCardCurrency(
                parts.filter(isWanted).reduce((total, expense) => total + toStoredAmount(reportOf(expense), getStoredAmount(expense)), 0),
                getCurrency(parts[0]),
            );
        spend.counted = Math.max(0, spend.counted + sum(isCounted[card.nameValuePairs?.limitType ?? LIMIT_TYPES.FIXED]));
        spend.unapproved += sum(isUnapproved);
    }
    return spend;
}

const getLimit = ({nameValuePairs}: Card) => nameValuePairs?.unapprovedExpenseLimit ?? 0;

/** Says anew how much a card can still spend, and the one that has taken its place. Cards of banks have no limit here. */
export function refreshSpend(records: Records, cardID: number, now: string): void {
    const known = findCard(records.store, cardID);
    if (known && isLedgerraCard(known.card)) {
        const {counted, unapproved: unapprovedSpend} = sumSpend(records.store, known.card, now);
        const availableSpend = getLimit(known.card) - counted;
        if (availableSpend !== known.card.availableSpend || unapprovedSpend !== (known.card.unapprovedSpend ?? 0)) {
            changeCard(records, known, {availableSpend, unapprovedSpend});
        }
        const next = listCards(records.store.get(known.listKey)).find(({nameValuePairs}) => nameValuePairs?.replacedCardID === cardID);
        if (next) {
            refreshSpend(records, next.cardID, now);
        }
    }
}

/** Those of all workspaces, also the ones that pay no more. */
export const listOwnCards = (store: RecordStore): Card[] =>
    store.listKeys(KORUNDKEYS.COLLECTION.WORKSPACE_CARDS_LIST).flatMap((key) => {
        const {accountID, feed} = parseFeedListKey(key);
        return feed === BANK ? listCards(store.get(getFeedListKey(accountID, feed))) : [];
    });

/** With a new month monthly limits begin anew. */
export function refreshSpendOfAll(records: Records, now: string): void {
    for (const {cardID} of listOwnCards(records.store)) {
        refreshSpend(records, cardID, now);
    }
}

/** A workspace may have lost the account that pays for its cards. */
const isPaidFor = (store: RecordStore, {fundID = ''}: Card): boolean =>
    !!store.get(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, fundID))?.paymentBankAccountID;

/** After a step of the report on which the expenses of some cards stand. */
export function refreshSpendOfReport(records: Records, reportID: string, now: string): void {
    const expenses = records.store.listTransactionsOfReport(reportID).flatMap((transactionID) => records.store.getTransaction(transactionID) ?? []);
    for (const cardID of new Set(expenses.filter(isLedgerraCardTransaction).flatMap((expense) => expense.cardID ?? []))) {
        refreshSpend(records, cardID, now);
    }
}

/** A shop asks whether somebody can pay. What it gives back always arrives, even on a card that is closed. */
export function requireSpend(store: RecordStore, card: Card, {amount, currency = CONST.CURRENCY.USD}: {amount: number; currency?: string}, now: string): void {
    const isHolderLocked = !!store.accounts.find(card.accountID ?? 0)?.isLocked;
    const isUsable = card.state === STATE.OPEN && (card.fraud ?? FRAUD_TYPES.NONE) === FRAUD_TYPES.NONE && !isHolderLocked;
    // Nobody knows what it would come to in a currency without a rate.
    const isCovered = () => canConvert(currency, CONST.CURRENCY.USD) && toCardCurrency(amount, currency) <= getLimit(card) - sumSpend(store, card, now).counted;
    if (isLedgerraCard(card) && amount > 0 && !(isUsable && isPaidFor(store, card) && isCovered())) {
        throw new Refusal(`Card ${card.cardID} is declined.`, {jsonCode: REFUSAL_CODE.NOT_ALLOWED, httpStatus: REFUSAL_CODE.NOT_ALLOWED});
    }
}

/** A card that pays no more. It stays in the books, as its number may never come again. */
export function closeCard(records: Records, cardID: number, status: CardState, now: string): void {
    const known = findCard(records.store, cardID);
    if (!known) {
        return;
    }
    const {card} = known;
    const isClosing = isCardActive(card);
    const statusChanges = [...(card.nameValuePairs?.statusChanges ?? []), ...(isClosing ? [{date: now, status}] : [])];
    // Whole: the app that asked for it has let go of the card already.
    changeCard(records, known, {...card, state: isClosing ? status : card.state, nameValuePairs: {...card.nameValuePairs, statusChanges}});
    answerAboutCharge(records, card, true);
}

type SuspiciousCharge = {triggerMerchant: string; triggerAmount: number};

/** Somebody else may be paying with a card. It is held until its holder has answered. @param assistant the records as Dovetta changes them */
export function askAboutCharge(assistant: Records, card: Card, charge: SuspiciousCharge, now: string): void {
    const {accountID = 0, cardID, lastFourPAN = ''} = card;
    const known = findCard(assistant.store, cardID);
    const reportID = assistant.store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID);
    if (known && reportID) {
        changeCard(assistant, known, {fraud: FRAUD_TYPES.INDIVIDUAL});
        const details = {...charge, cardID, currency: CONST.CURRENCY.USD, maskedCardNumber: `XXXXXXXXXXXX${lastFourPAN}`};
        const time = getNextTime(assistant, reportID, now);
        assistant.addAction(reportID, buildEvent(time, CONST.ACCOUNT_ID.DOVETTA, ACTIONABLE_CARD_FRAUD_ALERT, 'Do you recognize this charge?', details), {
            shouldNotify: true,
        });
        updateLastMessage(assistant, reportID);
    }
}

/** Notes the answer at the question. Nobody is asked any more about a number that has gone. */
export function answerAboutCharge(records: Records, {accountID = 0, cardID}: Card, isFraud: boolean): void {
    const reportID = records.store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID);
    const isOpen = ({actionName, originalMessage}: ReportAction) =>
        actionName === ACTIONABLE_CARD_FRAUD_ALERT &&
        Reflect.get(Object(originalMessage), 'cardID') === cardID &&
        !Reflect.get(Object(originalMessage), 'resolution');
    for (const action of reportID ? listRecentActions(records, reportID).filter(isOpen) : []) {
        records.mergeAction(
            {reportID: reportID ?? '', action},
            {originalMessage: {...Object(action.originalMessage), resolution: isFraud ? FRAUD : RECOGNIZED}},
        );
    }
}
