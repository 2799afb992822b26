/*
 * Sends money to one person, either as a note of cash handed over elsewhere or through the wallet.
 * Both ways share one function, which derives a transaction ID from the draft and the entered
 * values and looks for a payment that already has it. If there is one, the flow just ends in its
 * chat. If not, the payment is built as a report that is already paid, written under the command
 * for the chosen way, and the flow is finished.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {wasNeverMade} from '@/libs/model/TransactionUtils';
import {hashText} from '@/libs/model/UserUtils';
import {write} from '@/libs/network/API';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import type {Maybe, QuickAction, Report, TransactionParticipant} from '@/types';
import {getDraftTransaction} from './drafts';
import {toPlainFields} from './enteredExpense';
import {createOnce, finishFlow} from './finishFlow';
import {buildNewExpense} from './newExpense/buildNewExpense';
import {findDestination} from './newExpense/destination';
import type {ReceiptFile} from './newExpense/types';
import {getToday} from './today';

const {ELSEWHERE, LEDGERRA} = CONST.IOU.PAYMENT_TYPE;
/**
 * How many digits at the end of a draft's ID give way to the fingerprint. It also bounds the hash,
 * so the two always fit.
 */
const FINGERPRINT_DIGITS = 9;

type Payment = {
    report: Maybe<Report>;
    amount: number;
    currency: string;
    commentParam: string;
    paymentMethodType: typeof ELSEWHERE | typeof LEDGERRA;
    recipient: TransactionParticipant;
    created?: string;
    merchant?: string;
    receipt?: ReceiptFile;
    transactionID?: string;
};

/** A payment is a report of its own that is paid from the start: it settles no debt that the two may have. Nothing without a person to pay. */
export function getSendMoneyParams({report, amount, currency, commentParam, paymentMethodType, recipient, created, merchant, receipt, transactionID}: Payment) {
    const destination = findDestination({report, participant: recipient});
    if (!destination?.person) {
        return undefined;
    }
    // Clearing the report keeps the payment off an open report between the two. An empty date
    // counts as none and becomes today.
    const expense = buildNewExpense({
        destination: {...destination, report: undefined},
        expense: toPlainFields({amount, currency, comment: commentParam, created: created || getToday(), merchant, receipt}),
        paymentType: paymentMethodType,
        quickAction: CONST.QUICK_ACTIONS.SEND_MONEY,
        transactionID,
    });
    const {transaction, ids} = expense;
    const {createdChatReportActionID: createdReportActionID, ...otherIDs} = ids;
    // Description, date and merchant are read back from the built transaction, so the server is
    // told what has been stored here.
    const newIOUReportDetails = JSON.stringify({
        total: amount,
        currency,
        comment: transaction.comment?.comment,
        created: transaction.created,
        merchant: transaction.merchant,
        recipientEmail: destination.person.login,
    });
    return {params: {...otherIDs, createdReportActionID, paymentMethodType, newIOUReportDetails, receipt}, expense, ...expense.korundData};
}

type PaymentArguments = [
    report: Maybe<Report>,
    quickAction: Maybe<QuickAction>,
    amount: number,
    currency: string,
    comment: string,
    managerID: number,
    recipient: TransactionParticipant,
    created?: string,
    merchant?: string,
    receipt?: ReceiptFile,
];

/** A copied window has the same draft. What it sends is the same payment, unless something else has been entered there since. */
function identifyPayment(entered: unknown): string | undefined {
    // Without a draft ID there is no way to recognise a copy, and the result is undefined.
    const {draftID} = getDraftTransaction() ?? {};
    // Any change to the entered values changes this text, and with it, barring a collision, the
    // number.
    const fingerprint = hashText(JSON.stringify(entered), 10 ** FINGERPRINT_DIGITS);
    // The padding keeps the ID as long as it was: a fingerprint of 4821 turns an ending of
    // 123456789 into 000004821.
    return draftID && `${draftID.slice(0, -FINGERPRINT_DIGITS)}${String(fingerprint).padStart(FINGERPRINT_DIGITS, '0')}`;
}

function sendMoney(paymentMethodType: Payment['paymentMethodType'], given: PaymentArguments): void {
    // Position decides here: the two gaps step over the quick action and the manager's ID.
    const [report, , amount, currency, commentParam, , recipient, created, merchant, receipt] = given;
    // The way of paying is left out on purpose of comparison: the same values give the same ID
    // whichever button was pressed.
    const entered = {amount, currency, commentParam, recipient, created, merchant, receipt};
    // Whichever way is pressed second, the money has been sent.
    createOnce(entered, () => {
        const transactionID = identifyPayment(entered);
        const earlier = getTransaction(transactionID);
        const iouReport = getReport(earlier?.reportID);
        const chatReport = getReport(iouReport?.chatReportID);
        // The payment is known and was really made, perhaps from a copied window. Nothing is
        // written again; the user is only taken to its chat.
        if (earlier && chatReport && !wasNeverMade(earlier)) {
            finishFlow({chatReport, iouReport});
            return undefined;
        }
        // An earlier record that gets this far still holds the derived ID, so the new payment goes
        // without it rather than being written over that record.
        const payment = getSendMoneyParams({...entered, report, paymentMethodType, transactionID: earlier ? undefined : transactionID});
        if (payment) {
            const command = paymentMethodType === LEDGERRA ? WRITE_COMMANDS.SEND_MONEY_WITH_WALLET : WRITE_COMMANDS.SEND_MONEY_ELSEWHERE;
            playSound(SOUNDS.DONE);
            write(command, payment.params, payment.expense.korundData);
            finishFlow(payment.expense);
        }
        return undefined;
    });
}

/** Notes money that the user has given to somebody outside the app. */
export function sendMoneyElsewhere(...payment: PaymentArguments): void {
    sendMoney(ELSEWHERE, payment);
}

/**
 * Takes the same path as the note of cash; the difference lies in the payment type on the expense
 * and in the command.
 */
export function sendMoneyWithWallet(...payment: PaymentArguments): void {
    sendMoney(LEDGERRA, payment);
}
