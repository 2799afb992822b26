import {CONST} from '@/CONST';
import type {Maybe, Report, Transaction, TransactionParticipant} from '@/types';
import type {EnteredExpense} from './enteredExpense';
import {createOnce} from './finishFlow';
import type {IOUType} from './navigate';
import type {PolicyParams} from './newExpense/types';
import {createRequest} from './requestMoney';
import {splitTrip} from './split/splitBill';

export type DistanceRequestOptions = {
    report?: Maybe<Report>;
    participants: TransactionParticipant[];
    iouType?: IOUType;
    /** The draft, which may know the route already. */
    existingTransaction?: Maybe<Transaction>;
    policyParams?: PolicyParams;
    transactionParams: EnteredExpense & Pick<Transaction, 'splitShares'>;
    backToReport?: string;
};

/** Asks for the price of a trip. Until its route is known the amount is the given one, and the server's answer brings the real one. */
export function createDistanceRequest(options: DistanceRequestOptions): void {
    const {report, participants, existingTransaction, policyParams, transactionParams, backToReport} = options;
    const [participant = {}] = participants;
    createOnce([participants, transactionParams], () =>
        options.iouType === CONST.IOU.TYPE.SPLIT
            ? splitTrip({participants, transactionParams, existingSplitChatReportID: report?.reportID, routes: existingTransaction?.routes}, backToReport)
            : createRequest({report, participantParams: {participant}, policyParams, transactionParams, backToReport}, existingTransaction?.routes),
    );
}
