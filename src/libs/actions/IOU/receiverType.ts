/*
 * Settles an invoice receiver's type: one already set on the receiver wins, otherwise its policy
 * ID decides.
 */
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import type {Maybe, ValueOf} from '@/types';

const {INVOICE_RECEIVER_TYPE} = CONST.REPORT;

type ReceiverType = ValueOf<typeof INVOICE_RECEIVER_TYPE>;

/** Whether an invoice goes to a person or to a business. */
export function getReceiverType(receiver: Maybe<{type?: ReceiverType; policyID?: string}>): ReceiverType {
    if (!receiver) {
        Log.warn('getReceiverType called with no receiverParticipant');
        return INVOICE_RECEIVER_TYPE.INDIVIDUAL;
    }
    // The fake ID counts as no policy, so a receiver with only that comes out as INDIVIDUAL.
    const isBusiness = !!receiver.policyID && receiver.policyID !== CONST.POLICY.ID_FAKE;
    return receiver.type || (isBusiness ? INVOICE_RECEIVER_TYPE.BUSINESS : INVOICE_RECEIVER_TYPE.INDIVIDUAL);
}
