/*
 * Takes the value of a chosen option to its next step. Approving and paying elsewhere are handled
 * first and need no account; everything after them requires a validated user and goes on to the
 * wall, which may ask for what is missing.
 */
import type {GestureResponderEvent} from 'react-native';
import {CONST} from '@/CONST';
import {handleUnvalidatedAccount} from '@/libs/actions/PaymentMethods';
import {getActivePaymentType, isPaymentMethod, isPaymentType} from '@/libs/model/PaymentUtils';
import {getPolicy} from '@/libs/records/policies';
import type {Maybe, Report} from '@/types';
import type {TriggerKYCFlow} from '../KYCWall';
import type {OnPay} from './types';

const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;

type Selection = {
    event?: GestureResponderEvent;
    /** The value of a payment option. */
    iouPaymentType: string;
    iouReport: Maybe<Report>;
    isUserValidated: boolean;
    triggerKYCFlow: TriggerKYCFlow;
    onPress: OnPay;
    confirmApproval: () => void;
};

/** Approving is asked for first and ends here: it must never come out as a way to pay. */
export function selectPaymentType({event, iouPaymentType: value, iouReport, isUserValidated, triggerKYCFlow, onPress, confirmApproval}: Selection): void {
    if (value === CONST.IOU.REPORT_ACTION_TYPE.APPROVE) {
        confirmApproval();
        return;
    }
    // Stands before the validation check, so a user whose address is not confirmed can still mark
    // a report as paid.
    if (value === ELSEWHERE) {
        onPress(value);
        return;
    }
    if (!isUserValidated) {
        handleUnvalidatedAccount(iouReport);
        return;
    }
    if (isPaymentType(value)) {
        triggerKYCFlow({event, iouPaymentType: value});
        return;
    }
    // What is left is no payment type, so it is looked up as a workspace ID. If no workspace is
    // found, the list is empty.
    const workspace = getPolicy(value);
    const {paymentType, selectedPolicy, shouldSelectPaymentMethod} = getActivePaymentType(value, workspace ? [workspace] : []);
    // With neither a workspace nor a method to select, the press does nothing.
    if (selectedPolicy || shouldSelectPaymentMethod) {
        triggerKYCFlow({event, iouPaymentType: paymentType, paymentMethod: isPaymentMethod(value) ? value : undefined, policy: selectedPolicy});
    }
}
