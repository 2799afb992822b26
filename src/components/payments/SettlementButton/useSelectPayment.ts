/*
 * Carries a chosen payment option to the caller's `onPress`, by two routes that meet in `pay`.
 * `select` hands the option to `selectPaymentType` along with the KYC trigger, while `payDirectly`
 * looks at the account's validation itself. Both ask `isUnseenPress` and `hasFullAccess` first and
 * do nothing if either stands in the way. `wallProps` belongs to the wall around the button, which
 * leads back into `pay` once the check has succeeded.
 */
import type {GestureResponderEvent} from 'react-native';
import {CONST} from '@/CONST';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useUnseenPress} from '@/hooks/navigation/useUnseenPress';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {approveMoneyRequest, savePreferredPaymentMethod} from '@/libs/actions/IOU';
import {handleUnvalidatedAccount} from '@/libs/actions/PaymentMethods';
import {getPaymentHabitKind} from '@/libs/model/PaymentUtils';
import {isBusinessInvoiceRoom} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import type {KYCWallProps, TriggerKYCFlow} from '../KYCWall';
import {selectPaymentType} from './selectPaymentType';
import type {OnPay, SettlementButtonProps} from './types';

/**
 * Read at the moment of the press, not subscribed to. An account that isn't there yet counts as
 * not validated.
 */
const isUserValidated = () => !!Korund.get(KORUNDKEYS.ACCOUNT)?.validated;

/** The way from a chosen option to the caller's `onPress`, for a button as for a menu. */
export function useSelectPayment({
    iouReport,
    chatReportID,
    policyID,
    formattedAmount,
    onPress,
    confirmApproval,
}: Pick<SettlementButtonProps, 'chatReportID' | 'confirmApproval' | 'formattedAmount' | 'iouReport' | 'onPress' | 'policyID'>) {
    const hasFullAccess = useFullAccess();
    // What nobody has asked for yet, only the payer changes.
    const isUnseenPress = useUnseenPress(iouReport ? formattedAmount : undefined);

    // The invoice room decides only where `payAsBusiness` is undefined; an explicit `false` stays
    // `false`.
    const pay: OnPay = (type, payAsBusiness = isBusinessInvoiceRoom(getReport(chatReportID)), ...method) => {
        const habitsID = policyID || CONST.POLICY.ID_FAKE;
        const [methodID, paymentMethod] = method;
        // The search pays further invoices from it without asking.
        const bankAccountID = paymentMethod === CONST.PAYMENT_METHODS.DEBIT_CARD ? undefined : methodID;
        // The habit is saved before `onPress` runs, under the policy's ID or, without one, under
        // the shared `ID_FAKE`.
        savePreferredPaymentMethod(habitsID, type, getPaymentHabitKind(iouReport), Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD)?.[habitsID], bankAccountID);
        onPress(type, payAsBusiness, ...method);
    };

    /** For entries that name the account themselves, and so need no wall. */
    const payDirectly: OnPay = (type, ...rest) => {
        if (isUnseenPress() || !hasFullAccess()) {
            return;
        }
        // Paying elsewhere needs no validated account; other types lead to
        // `handleUnvalidatedAccount` instead of `pay` until there is one.
        if (type === CONST.IOU.PAYMENT_TYPE.ELSEWHERE || isUserValidated()) {
            pay(type, ...rest);
        } else {
            handleUnvalidatedAccount(iouReport);
        }
    };

    const select = (iouPaymentType: string, triggerKYCFlow: TriggerKYCFlow, event?: GestureResponderEvent) => {
        if (!isUnseenPress() && hasFullAccess()) {
            const approve = confirmApproval ?? (() => approveMoneyRequest(iouReport, undefined, false));
            selectPaymentType({event, iouPaymentType, iouReport, isUserValidated: isUserValidated(), triggerKYCFlow, onPress: pay, confirmApproval: approve});
        }
    };

    const wallProps: Omit<KYCWallProps, 'children'> = {
        source: CONST.KYC_WALL_SOURCE.REPORT,
        iouReport,
        chatReportID,
        // Without a type nothing is paid. With one, `pay` gets no method, so no bank account is
        // remembered.
        onSuccessfulKYC: (type) => type && pay(type),
    };

    return {select, payDirectly, wallProps};
}
