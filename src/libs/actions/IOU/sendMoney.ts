import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {write} from '@/libs/network/API';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import type {Maybe, QuickAction, Report, TransactionParticipant} from '@/types';
import {toPlainFields} from './enteredExpense';
import {createOnce, finishFlow} from './finishFlow';
import {buildNewExpense} from './newExpense/buildNewExpense';
import {findDestination} from './newExpense/destination';
import type {ReceiptFile} from './newExpense/types';
import {getToday} from './today';

const {ELSEWHERE, LEDGERRA} = CONST.IOU.PAYMENT_TYPE;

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
};

/** A payment is a report of its own that is paid from the start: it settles no debt that the two may have. Nothing without a person to pay. */
export function getSendMoneyParams({report, amount, currency, commentParam, paymentMethodType, recipient, created, merchant, receipt}: Payment) {
    const destination = findDestination({report, participant: recipient});
    if (!destination?.person) {
        return undefined;
    }
    const expense = buildNewExpense({
        destination: {...destination, report: undefined},
        expense: toPlainFields({amount, currency, comment: commentParam, created: created || getToday(), merchant, receipt}),
        paymentType: paymentMethodType,
        quickAction: CONST.QUICK_ACTIONS.SEND_MONEY,
    });
    const {transaction, ids} = expense;
    const {createdChatReportActionID: createdReportActionID, ...otherIDs} = ids;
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

function sendMoney(paymentMethodType: Payment['paymentMethodType'], given: PaymentArguments): void {
    const [report, , amount, currency, commentParam, , recipient, created, merchant, receipt] = given;
    const entered = {amount, currency, commentParam, recipient, created, merchant, receipt};
    // Whichever way is pressed second, the money has been sent.
    createOnce(entered, () => {
        const payment = getSendMoneyParams({...entered, report, paymentMethodType});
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

export function sendMoneyWithWallet(...payment: PaymentArguments): void {
    sendMoney(LEDGERRA, payment);
}
