/** What each filter looks at in each kind of record. */
import {CONST} from '@/CONST';
import {isCategoryMissing} from '@/libs/model/CategoryUtils/facts/categories';
import {getTagArrayFromName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getReportFieldFilterKey, isReportFieldKey} from '@/libs/model/SearchQueryUtils/facts/keys';
import {searchStatusPredicates} from '@/libs/model/SearchUIUtils/facts/statuses';
import {getCreated, getCurrency, getPostedDay, getStoredMerchant} from '@/libs/model/TransactionUtils/facts/fields';
import {getTransactionType} from '@/libs/model/TransactionUtils/facts/kinds';
import type {Report, ReportAction, Transaction} from '@/types';
import {toPlainText} from '../records/chats/toPlainText';
import {getStoredAmount, toStoredAmount} from '../records/reports/moneyReports';
import {remember} from '../remember';
import type {FindReader, Read} from './match';
import type {Expense, Message, Reader} from './Reader';
import {compareWithLastStatement} from './statements';
import {listToDos} from './toDos';

const {BOOLEAN, CATEGORY_EMPTY_VALUE, HAS_VALUES: HAS, IS_VALUES: IS, STATUS, SYNTAX_FILTER_KEYS: FILTER, TAG_EMPTY_VALUE} = CONST.SEARCH;
const {ACTIONS, STATUS_NUM, TYPE} = CONST.REPORT;
/**
 * Also serves trips, messages and tasks below, not only expenses.
 */
const {ALL} = STATUS.EXPENSE;

/**
 * Reads from an item what a filter's value is compared with; a list offers several values. Keys
 * without an entry give undefined, which the finders below use to fall back on another table.
 */
type Fields<Item> = Readonly<Partial<Record<string, Read<Item>>>>;

const yesOrNo = (isSo: boolean) => (isSo ? BOOLEAN.YES : BOOLEAN.NO);
/**
 * The names whose fact is truthy: {receipt: 'a.jpg', tag: ''} gives ['receipt'].
 */
const listTrue = (facts: Record<string, unknown>) => Object.keys(facts).filter((name) => facts[name]);
/**
 * A message may be one fragment, a list of them or missing. Wrapping and flattening covers all
 * three, and gives undefined when there is none.
 */
const getFragment = ({message}: ReportAction) => [message].flat()[0];
const getHTML = (action: ReportAction) => getFragment(action)?.html ?? '';
/**
 * Looks at the markup of the first fragment only.
 */
const hasAttachment = (action: ReportAction) => getHTML(action).includes(CONST.ATTACHMENT_SOURCE_ATTRIBUTE);

/** Reading markup is slow, and most texts have none. */
export const toText = (html = '') => (/[<&]/.test(html) ? toPlainText(html) : html);

/** Nothing while nobody knows it. */
export const getMerchant = (transaction: Transaction) => {
    const name = getStoredMerchant(transaction);
    return name === CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT ? '' : name;
};
/** As it is shown: what was spent is above zero. */
export const getSpent = ({transaction, report}: Expense) => toStoredAmount(report, getStoredAmount(transaction));
/** A draft has gone to nobody yet. */
export const getRecipientID = (report: Report | undefined) => (report?.statusNum === STATUS_NUM.OPEN ? undefined : report?.managerID);
/** Between people either may have paid for the other. */
export const getRecipientOfExpense = ({report, ownerID}: Expense) =>
    report?.type === TYPE.IOU && ownerID === report.managerID ? report.ownerAccountID : getRecipientID(report);

/**
 * Listed once on loading, as the tests are the same for every reader.
 */
const STATUS_TESTS = Object.entries(searchStatusPredicates);

/**
 * Fields are matched by the filter key made from their name, so more than one may answer. Empty
 * fields and null values add nothing.
 */
function readReportField(key: string): Read<Report> {
    return ({fieldList = {}}) => Object.values(fieldList).flatMap((field) => (field && getReportFieldFilterKey(field.name) === key ? (field.value ?? []) : []));
}

function fieldsOfMoneyReport(reader: Reader): Fields<Report> {
    return {
        [FILTER.ACTION]: (report) => listToDos(reader, report),
        // The approval's time counts only once the report is past being submitted, even if the
        // record holds one earlier.
        [FILTER.APPROVED]: ({approved, statusNum = 0}) => (statusNum > STATUS_NUM.SUBMITTED ? approved : undefined),
        // The history runs from the oldest to the newest, so the last entry is the latest finished
        // export.
        [FILTER.EXPORTED]: (report) => reader.history(report).listExports().at(-1)?.created,
        // Everybody who has exported the report, not just the last one, so a filter can name any
        // of them.
        [FILTER.EXPORTER]: (report) =>
            reader
                .history(report)
                .listExports()
                .map(({actorAccountID}) => actorAccountID),
        // Found both by the chat it belongs to and by its own ID.
        [FILTER.IN]: ({chatReportID, reportID}) => [chatReportID, reportID],
        [FILTER.PAID]: (report) => reader.history(report).findPayment()?.created,
        [FILTER.PAYER]: (report) => reader.history(report).findPayment()?.actorAccountID,
        [FILTER.POLICY_ID]: ({policyID}) => policyID,
        [FILTER.REPORT_ID]: ({reportID}) => reportID,
        // The tests do not exclude each other here: a report gets each status whose test it
        // passes.
        [FILTER.STATUS]: (report) => STATUS_TESTS.flatMap(([status, test]) => (test(report) ? status : [])),
        // A draft has no time of submission, whatever its record says.
        [FILTER.SUBMITTED]: ({submitted, statusNum}) => (statusNum === STATUS_NUM.OPEN ? undefined : submitted),
        [FILTER.TITLE]: ({reportName}) => reportName,
        [FILTER.TO]: getRecipientID,
        [FILTER.TOTAL]: (report) => toStoredAmount(report, report.total ?? 0),
        [FILTER.WITHDRAWAL_ID]: (report) => reader.withdrawal(report)?.entryID,
        [FILTER.WITHDRAWAL_TYPE]: (report) => reader.withdrawal(report)?.type,
        [FILTER.WITHDRAWN]: (report) => reader.withdrawal(report)?.debitPosted,
    };
}

/**
 * The table is built once for a reader, and today is fixed with it. Costly lookups sit inside the
 * functions, so they run only when a filter asks for them.
 */
function fieldsOfExpense(reader: Reader): Fields<Expense> {
    const {store} = reader.call;
    const today = reader.getDay();
    // The threads of all expenses of a report hang on its actions.
    const listWithAttachments = remember((reportID: string | undefined) => {
        // Without a report this is the reader's own self chat, which fits because listExpenses in
        // the Reader lets through only their own unreported expenses.
        const actions = store.actions.listNamed(reportID ?? store.findSelfChat(reader.call.accountID) ?? '', ACTIONS.TYPE.IOU);
        const talkedOf = actions.filter(
            ({childReportID}) => childReportID && store.actions.listNamed(childReportID, ACTIONS.TYPE.ADD_COMMENT).some(hasAttachment),
        );
        // Gives the IDs of the expenses whose threads have an attachment. An action that names no
        // expense gives undefined, which matches no ID.
        return talkedOf.map(({originalMessage: told}) => (typeof told === 'object' && 'IOUTransactionID' in told ? told.IOUTransactionID : undefined));
    });
    return {
        [FILTER.AMOUNT]: getSpent,
        // A changed list of attendees replaces the first one entirely, even when it is empty. Each
        // attendee can be found by ID, email, login or name.
        [FILTER.ATTENDEE]: ({transaction: {modifiedAttendees, comment}}) =>
            (modifiedAttendees ?? comment?.attendees ?? []).flatMap(({accountID, email, login, displayName}) => [accountID, email, login, displayName]),
        [FILTER.BILLABLE]: ({transaction}) => yesOrNo(!!transaction.billable),
        [FILTER.CARD_ID]: ({transaction}) => transaction.cardID,
        // A category now called Travel and once called Trips gives both names. Where none is set,
        // the marker for empty comes along with the stored text, so a filter can ask for either.
        [FILTER.CATEGORY]: ({transaction: {category = ''}, report}) =>
            isCategoryMissing(category) ? [CATEGORY_EMPTY_VALUE, category] : [category, ...(reader.formerNames(report?.policyID).category.get(category) ?? [])],
        [FILTER.CURRENCY]: ({transaction}) => getCurrency(transaction),
        [FILTER.DATE]: ({transaction}) => getCreated(transaction),
        [FILTER.DESCRIPTION]: ({transaction}) => toText(transaction.comment?.comment),
        [FILTER.EXPENSE_TYPE]: ({transaction}) => getTransactionType(transaction),
        // A filter may name the feed alone or with its workspace's account before it: bank 'abc'
        // and account 7 give 'abc' and '7_abc'.
        [FILTER.FEED]: ({transaction: {bank}, report}) => bank && [bank, `${reader.policy(report?.policyID)?.workspaceAccountID}_${bank}`],
        [FILTER.FROM]: ({ownerID}) => ownerID,
        // Attachments need a look through all threads of the report, so they are checked only when
        // the filter names them. The other facts lie on the expense itself.
        [FILTER.HAS]: ({transaction: {receipt, hasEReceipt, category, tag, transactionID}, report}, wanted) =>
            listTrue({
                [HAS.RECEIPT]: receipt?.source || hasEReceipt,
                [HAS.CATEGORY]: !isCategoryMissing(category),
                [HAS.TAG]: tag,
                [HAS.ATTACHMENT]: wanted?.includes(HAS.ATTACHMENT) && listWithAttachments(report?.reportID).includes(transactionID),
            }),
        [FILTER.KEYWORD]: ({transaction, report}) => [
            ...[getMerchant(transaction), toText(transaction.comment?.comment)],
            ...[transaction.category, transaction.tag, report?.reportName],
        ],
        [FILTER.MERCHANT]: ({transaction}) => getMerchant(transaction),
        // The day alone is enough for ordinary dates. Only the preset for the last statement needs
        // the feed's closing day, so the feeds are left alone otherwise. Without a report the
        // paying workspace's feeds are searched.
        [FILTER.POSTED]: ({transaction, report}, wanted) => {
            const day = getPostedDay(transaction);
            const closes = () =>
                reader.feeds(report?.policyID ?? transaction.payingPolicyID).find(({feed}) => feed === transaction.bank)?.statementPeriodEndDay;
            return day && wanted?.includes(CONST.SEARCH.DATE_PRESETS.LAST_STATEMENT) ? [day, compareWithLastStatement(day, closes(), today)] : day;
        },
        // The original amount counts if there is one; both missing and 0 fall back to what was
        // spent. The sign is dropped: -1250 gives 1250.
        [FILTER.PURCHASE_AMOUNT]: (expense) => Math.abs(expense.transaction.originalAmount || getSpent(expense)),
        [FILTER.PURCHASE_CURRENCY]: ({transaction}) => transaction.originalCurrency || getCurrency(transaction),
        // An expense may leave the bank with its card's bill and not with the report's payout.
        // These three win over the report's readers of the same keys, because findExpenseReader
        // looks in this table first.
        [FILTER.WITHDRAWAL_ID]: (expense) => reader.withdrawalFor(expense)?.entryID,
        [FILTER.WITHDRAWAL_TYPE]: (expense) => reader.withdrawalFor(expense)?.type,
        [FILTER.WITHDRAWN]: (expense) => reader.withdrawalFor(expense)?.debitPosted,
        // Unlike billable, this counts as yes when nothing is said.
        [FILTER.REIMBURSABLE]: ({transaction}) => yesOrNo(transaction.reimbursable !== false),
        // If North:Blue has a first level once called Nord, this gives the whole tag, the names
        // North, Nord and Blue, and the wholes North:Blue and Nord:Blue. So a filter can name a
        // level or the whole, by new or former names.
        [FILTER.TAG]: ({transaction: {tag}, report}) => {
            const parts = tag ? getTagArrayFromName(tag) : [];
            const formerNames = reader.formerNames(report?.policyID).tags;
            // Levels go by position here, in the same order in which the reader sorts the tag
            // lists. A level without a list has no former names.
            const names = parts.map((part, level) => [part, ...(formerNames[level]?.get(part) ?? [])]);
            // Combines every name of a level with every start so far. It must begin with one empty
            // start, as no start at all would leave nothing to extend. The number multiplies: two
            // levels with three names each give nine wholes.
            const wholes = names.reduce<string[][]>((starts, ofLevel) => starts.flatMap((start) => ofLevel.map((name) => [...start, name])), [[]]);
            return tag ? [tag, ...names.flat(), ...wholes.map((whole) => whole.join(CONST.COLON))] : TAG_EMPTY_VALUE;
        },
        [FILTER.TAX_RATE]: ({transaction}) => transaction.taxCode,
        [FILTER.TO]: getRecipientOfExpense,
    };
}

function findOfReport(reader: Reader): FindReader<Report> {
    const fields = fieldsOfMoneyReport(reader);
    // Report fields are named by the workspaces, so their readers are made from the key and cannot
    // stand in the table.
    return (key) => (isReportFieldKey(key) ? readReportField(key) : fields[key]);
}

/** An expense answers for its report too. */
export function findExpenseReader(reader: Reader): FindReader<Expense> {
    const [own, ofReport] = [fieldsOfExpense(reader), findOfReport(reader)];
    return (key) => {
        const read = ofReport(key);
        // Expenses of one report share its answer. The memory belongs to the returned reader and
        // passes on only the report, so a report's reader used here does not learn which values
        // are wanted.
        const readOnce = read && remember(read);
        // An expense on no report still has a status to be found by; the report's other fields
        // give nothing for it.
        const ofUnreported = key === FILTER.STATUS ? [ALL, STATUS.EXPENSE.UNREPORTED] : undefined;
        return own[key] ?? (({report}) => (report ? readOnce?.(report) : ofUnreported));
    };
}

/** A trip is over when the last of its bookings has ended before today. */
export function findTripReader(reader: Reader): FindReader<Expense> {
    const today = reader.getDay();
    const readStatus: Read<Expense> = ({transaction}) => {
        // A booking that ends today still counts as ahead. Without an end its start is taken, then
        // the expense's own day. A trip without bookings is past.
        const isAhead = transaction.receipt?.reservationList?.some(({end, start}) => (end?.date ?? start?.date ?? getCreated(transaction)) >= today);
        return [ALL, isAhead ? STATUS.TRIP.CURRENT : STATUS.TRIP.PAST];
    };
    const ofExpense = findExpenseReader(reader);
    return (key) => (key === FILTER.STATUS ? readStatus : ofExpense(key));
}

/** A report has what any of its expenses has. */
export function findReportReader(reader: Reader, listExpenses: (report: Report) => readonly Expense[]): FindReader<Report> {
    // Takes the plain table of expenses rather than findExpenseReader, whose answers for the
    // report would be repeated for each expense.
    const [ofExpense, ofReport] = [fieldsOfExpense(reader), findOfReport(reader)];
    const ofAny = (key: string, report: Report, wanted?: readonly string[]) => listExpenses(report).flatMap((expense) => ofExpense[key]?.(expense, wanted));
    // Currency, date and sender exist on expenses too, but here mean the report's own. Keywords
    // come from both, and the report's name is added separately so that a report without expenses
    // can be found by it.
    const own: Fields<Report> = {
        [FILTER.CURRENCY]: ({currency}) => currency,
        [FILTER.DATE]: ({created}) => created,
        [FILTER.FROM]: ({ownerAccountID}) => ownerAccountID,
        [FILTER.KEYWORD]: (report) => [report.reportName, ...ofAny(FILTER.KEYWORD, report)],
    };
    // The order decides: the report's own meaning first, then the money report's fields, then
    // those of its expenses. The last step is a function, so even an unknown key gets a reader,
    // which finds nothing.
    return (key) => own[key] ?? ofReport(key) ?? ((report, wanted) => ofAny(key, report, wanted));
}

export function findMessageReader(reader: Reader): FindReader<Message> {
    const fields: Fields<Message> = {
        // Messages are shown by the reader's clock.
        [FILTER.DATE]: ({action}) => reader.getDay(action.created),
        [FILTER.FROM]: ({action}) => action.actorAccountID,
        [FILTER.HAS]: ({action}) => {
            // An attachment can be an anchor as well, so anchors with its attribute do not count
            // as links. A message with both has both.
            const links = getHTML(action).match(/<a\s[^>]*>/g) ?? [];
            return listTrue({[HAS.ATTACHMENT]: hasAttachment(action), [HAS.LINK]: links.some((link) => !link.includes(CONST.ATTACHMENT_SOURCE_ATTRIBUTE))});
        },
        [FILTER.IN]: ({report}) => report.reportID,
        [FILTER.IS]: ({action, report}) => {
            const {lastReadTime = '', isPinned} = reader.ownFields(report.reportID) ?? {};
            // A chat never read has an empty time, which sorts before any other, so all messages
            // of others in it are unread. One's own messages count as read.
            const isUnread = action.created > lastReadTime && action.actorAccountID !== reader.call.accountID;
            return listTrue({[IS.READ]: !isUnread, [IS.UNREAD]: isUnread, [IS.PINNED]: isPinned});
        },
        [FILTER.KEYWORD]: ({action}) => getFragment(action)?.text,
        [FILTER.POLICY_ID]: ({report}) => report.policyID,
        // Messages have no states of their own.
        [FILTER.STATUS]: () => ALL,
        // The recipients are all participants but the writer. Their IDs are keys and therefore
        // texts, so they are turned into numbers to compare.
        [FILTER.TO]: ({action, report}) => Object.keys(report.participants ?? {}).filter((accountID) => Number(accountID) !== action.actorAccountID),
    };
    return (key) => fields[key];
}

/**
 * Tasks need nothing from the reader, so one table serves everybody and no finder has to be built
 * for each search.
 */
const TASK_FIELDS: Fields<Report> = {
    [FILTER.ASSIGNEE]: ({managerID}) => managerID,
    [FILTER.DATE]: ({created}) => created,
    [FILTER.DESCRIPTION]: ({description}) => toText(description),
    [FILTER.FROM]: ({ownerAccountID}) => ownerAccountID,
    [FILTER.IN]: ({parentReportID}) => parentReportID,
    [FILTER.KEYWORD]: ({reportName, description}) => [toText(reportName), toText(description)],
    [FILTER.POLICY_ID]: ({policyID}) => policyID,
    [FILTER.REPORT_ID]: ({reportID}) => reportID,
    // A task uses the report's status number: approved means completed, and anything else, also a
    // missing one, outstanding.
    [FILTER.STATUS]: ({statusNum}) => [ALL, statusNum === STATUS_NUM.APPROVED ? STATUS.TASK.COMPLETED : STATUS.TASK.OUTSTANDING],
    [FILTER.TITLE]: ({reportName}) => toText(reportName),
    [FILTER.TO]: ({managerID}) => managerID,
};

export const findTaskReader: FindReader<Report> = (key) => TASK_FIELDS[key];
