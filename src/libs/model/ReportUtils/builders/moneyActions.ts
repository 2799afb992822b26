/*
 * Builds the actions that record money in a report, and the set of objects that a new expense
 * brings with it. An action is put together from a frame, a payload whose shape depends on the
 * type, and a message worded from the same options. For a new expense the action is made first,
 * the transaction thread is built from it, and the thread's ID is then written back onto a copy of
 * the action. The results are returned, not stored.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {subtractMillisecondsFromDateTime} from '@/libs/text/DateUtils';
import type {Icon, Maybe, OriginalMessageIOU, Report, ReportAction} from '@/types';
import {generateReportID} from '../facts/identity';
import {isSelectedProbewick} from '../facts/members';
import {getDelegateAccountID} from '../relations/people';
import {getDisplayNameForParticipant} from '../texts/displayNames';
import {getIOUReportActionMessage} from '../texts/expenseMessages';
import {buildActionFrame, buildPerson} from './actionFrame';
import {buildTransactionThread} from './chats';
import {buildOptimisticCreatedReportAction} from './coreActions';

const {PAY, SPLIT} = CONST.IOU.REPORT_ACTION_TYPE;

export type IOUAction = ReportAction<typeof CONST.REPORT.ACTIONS.TYPE.IOU>;
type CreatedAction = ReportAction<typeof CONST.REPORT.ACTIONS.TYPE.CREATED>;

type MoneyParticipant = {accountID?: number; login?: string | null; icons?: readonly Icon[]};

export type IOUActionOptions = {
    type: OriginalMessageIOU['type'];
    amount: number;
    currency: string;
    comment: string;
    participants: readonly MoneyParticipant[];
    transactionID: string;
    paymentType?: OriginalMessageIOU['paymentType'];
    iouReportID?: string;
    isSettlingUp?: boolean;
    /** Money that is sent without an expense before it. */
    isSendMoneyFlow?: boolean;
    isOwnPolicyExpenseChat?: boolean;
    isPersonalTrackingExpense?: boolean;
    created?: string;
    /** The action of a tracked expense that is now submitted: what hangs from it stays. */
    linkedExpenseReportAction?: Maybe<ReportAction>;
    payAsBusiness?: boolean;
    bankAccountID?: number;
    /** The end of the number from which an invoice is paid. */
    lastFour?: string;
    reportActionID?: string;
};

/**
 * The current user comes first and appears once: with own ID 7 and participants 7 and 9 the result
 * is [7, 9]. A split in the user's own policy expense chat names nobody else, so it gives [7]. A
 * participant without an account ID is kept under the default number. If there is no own ID, the
 * list is returned as it is.
 */
function getParticipantAccountIDs({type, participants, isOwnPolicyExpenseChat}: IOUActionOptions): number[] {
    const ownAccountID = getCurrentUserAccountID();
    const others = type === SPLIT && isOwnPolicyExpenseChat ? [] : participants.map(({accountID}) => accountID ?? CONST.DEFAULT_NUMBER_ID);
    return ownAccountID ? [ownAccountID, ...others.filter((accountID) => accountID !== ownAccountID)] : others;
}

function buildOriginalMessage(options: IOUActionOptions): OriginalMessageIOU {
    const {type, amount, currency, comment, paymentType, payAsBusiness, bankAccountID, lastFour, transactionID: IOUTransactionID} = options;
    // Splits and personal tracked expenses get no IOUReportID key at all, since spreading false
    // adds nothing. Any other type must have one, so a missing or empty ID is replaced by a new
    // one.
    const hasReport = type !== SPLIT && !options.isPersonalTrackingExpense;
    const common = {type, payAsBusiness, bankAccountID, lastFour, ...(hasReport && {IOUReportID: options.iouReportID || generateReportID()})};
    if (type !== PAY) {
        return {...common, amount, currency, comment, IOUTransactionID, participantAccountIDs: getParticipantAccountIDs(options)};
    }
    // Money sent directly has no earlier expense to point to, so it carries its transaction ID and
    // nests the amount, comment and currency in IOUDetails. An ordinary payment keeps amount and
    // currency at the top level and names no transaction.
    return options.isSendMoneyFlow
        ? {...common, paymentType, IOUTransactionID, IOUDetails: {amount, comment, currency}}
        : {...common, paymentType, amount, currency};
}

/** In a test drive the expense comes from the built-in manager. */
function getTestDriveAuthor(participants: readonly MoneyParticipant[]): Partial<IOUAction> | undefined {
    const manager = participants.find(({login}) => isSelectedProbewick(login));
    if (!manager) {
        return undefined;
    }
    // An icon's source need not be a string, but only a string is used as the avatar. Otherwise
    // the key is still present as undefined, and overwrites the frame's picture when spread.
    const picture = manager.icons?.[0]?.source;
    return {
        actorAccountID: manager.accountID,
        avatar: typeof picture === 'string' ? picture : undefined,
        person: buildPerson(getDisplayNameForParticipant({accountID: manager.accountID})),
    };
}

/** The action of an expense, a split or a payment. */
export function buildOptimisticIOUReportAction(options: IOUActionOptions): IOUAction {
    const {type, amount, comment, currency, paymentType, iouReportID = '', isSettlingUp = false, payAsBusiness, bankAccountID, lastFour} = options;
    // The order of the spreads decides who wins. The linked action comes first, so that the new
    // frame and payload replace its old values and only fields not set again survive. The test
    // drive author comes last to replace the actor, avatar and person of the frame; when there is
    // none, spreading undefined changes nothing.
    return {
        ...options.linkedExpenseReportAction,
        ...buildActionFrame(options.created, options.reportActionID),
        actionName: CONST.REPORT.ACTIONS.TYPE.IOU,
        delegateAccountID: getDelegateAccountID(),
        originalMessage: buildOriginalMessage(options),
        message: getIOUReportActionMessage(iouReportID, type, amount, comment, currency, paymentType, isSettlingUp, bankAccountID, payAsBusiness, lastFour),
        automatic: false,
        isAttachmentOnly: false,
        ...getTestDriveAuthor(options.participants),
    };
}

/**
 * The report ID, time and linked action are left out because the builder below sets them itself.
 * The payment-only fields are not accepted either.
 */
export type MoneyRequestEntitiesOptions = Omit<
    IOUActionOptions,
    'iouReportID' | 'created' | 'linkedExpenseReportAction' | 'payAsBusiness' | 'bankAccountID' | 'lastFour'
> & {
    iouReport: Report;
    payeeEmail: string;
    existingTransactionThreadReportID?: string;
    linkedTrackedExpenseReportAction?: Maybe<ReportAction>;
    optimisticCreatedReportActionID?: string;
    shouldGenerateTransactionThreadReport?: boolean;
};

/**
 * Callers read these by position, so a new entry or a changed order affects each of them.
 */
export type MoneyRequestEntities = [
    createdActionOfChat: CreatedAction,
    createdActionOfReport: CreatedAction,
    iouAction: IOUAction,
    thread: Report | undefined,
    createdActionOfThread: CreatedAction | null,
];

/** Everything that a new expense may need. The caller takes those whose chat, report or thread is new. */
export function buildOptimisticMoneyRequestEntities({
    iouReport,
    payeeEmail,
    existingTransactionThreadReportID,
    linkedTrackedExpenseReportAction,
    optimisticCreatedReportActionID,
    shouldGenerateTransactionThreadReport = true,
    ...expense
}: MoneyRequestEntitiesOptions): MoneyRequestEntities {
    const createdActionOfChat = buildOptimisticCreatedReportAction(payeeEmail, getDBTime(), optimisticCreatedReportActionID);
    // One reading of the clock serves both the expense and its report, which keeps their distance
    // fixed: an expense at 12:00:00.500 has its report created at 12:00:00.499.
    const created = getDBTime();
    // A report begins before its first expense.
    const createdActionOfReport = buildOptimisticCreatedReportAction(payeeEmail, subtractMillisecondsFromDateTime(created, 1));
    // The fields after the spread are fixed here and must stay after it.
    const iouAction = buildOptimisticIOUReportAction({
        ...expense,
        iouReportID: iouReport.reportID,
        created,
        linkedExpenseReportAction: linkedTrackedExpenseReportAction,
    });
    const thread = shouldGenerateTransactionThreadReport ? buildTransactionThread(iouAction, iouReport, existingTransactionThreadReportID) : undefined;
    // Only a newly built thread needs a created action. With an existing thread ID, or with no
    // thread wanted, this is null.
    const createdActionOfThread = thread && !existingTransactionThreadReportID ? buildOptimisticCreatedReportAction(payeeEmail) : null;
    // An existing thread's ID wins over the built one: given '88', childReportID is '88' and the
    // last entry is null. With neither, childReportID is undefined.
    return [
        createdActionOfChat,
        createdActionOfReport,
        {...iouAction, childReportID: existingTransactionThreadReportID || thread?.reportID},
        thread,
        createdActionOfThread,
    ];
}
