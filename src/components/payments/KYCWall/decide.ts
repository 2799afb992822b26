/*
 * Works out what a payment still lacks and returns it as a verdict, leaving all navigation to the
 * caller. The checks run in a fixed order: first a usable payment method, then, outside expense
 * reports, an active wallet and a choice made by the person. A call that no check stops ends in
 * 'pass'.
 */
import {CONST} from '@/CONST';
import type {KYCFlowParams} from '@/hooks/expenses/KYCWallContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {hasOpenBusinessAccount, hasWalletPaymentMethod, isWalletActivated} from '@/libs/model/PaymentUtils';
import {isExpenseReport} from '@/libs/model/ReportUtils';
import {getPolicy} from '@/libs/records/policies';
import type {KYCWallProps} from './types';

const {KYC_WALL_SOURCE} = CONST;
const {BUSINESS_BANK_ACCOUNT, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

/**
 * Just 'setUp' carries a method or policy, so a caller has to check `next` before reading them.
 */
type Verdict = ({next: 'setUp'} & Pick<KYCFlowParams, 'paymentMethod' | 'policy'>) | {next: 'askForMethod' | 'activateWallet' | 'pass'};

/** An expense report needs an open business account. Between people it takes a way to fill the wallet, and the wallet itself. */
export function decide(
    {iouReport, source, shouldIncludeDebitCard = true}: Pick<KYCWallProps, 'iouReport' | 'shouldIncludeDebitCard' | 'source'>,
    {iouPaymentType, paymentMethod, policy}: KYCFlowParams,
): Verdict {
    const isExpense = isExpenseReport(iouReport);
    const hasWalletMethod = hasWalletPaymentMethod(shouldIncludeDebitCard);
    const chosen: Verdict = {next: 'setUp', paymentMethod, policy};

    if (isExpense ? !hasOpenBusinessAccount(getPolicy(iouReport?.policyID)) : !hasWalletMethod) {
        Log.info('[KYC Wallet] User does not have valid payment method');
        const isFromWallet = source === KYC_WALL_SOURCE.ENABLE_WALLET || source === KYC_WALL_SOURCE.TRANSFER_BALANCE;
        // Comes before the person's own choice and overrides it. The hasWalletMethod test matters
        // for expense reports: in this block it is false already for the others.
        if (!shouldIncludeDebitCard || (isFromWallet && !hasWalletMethod)) {
            return {next: 'setUp', paymentMethod: PERSONAL_BANK_ACCOUNT};
        }
        if (paymentMethod || policy) {
            return chosen;
        }
        // An expense report with a payment type but no method or policy gives a business account
        // set-up. Without the type, the same call gives 'askForMethod'.
        return iouPaymentType && isExpense ? {next: 'setUp', paymentMethod: BUSINESS_BANK_ACCOUNT} : {next: 'askForMethod'};
    }
    if (!isExpense) {
        // A chosen policy skips the wallet check and is returned as the choice below.
        if (!policy && !isWalletActivated(Korund.get(KORUNDKEYS.USER_WALLET))) {
            Log.info('[KYC Wallet] User does not have active wallet');
            return {next: 'activateWallet'};
        }
        // With an active wallet and no policy, a personal bank account falls through to 'pass',
        // while a business account gives 'setUp'.
        if (policy || (paymentMethod && paymentMethod !== PERSONAL_BANK_ACCOUNT)) {
            return chosen;
        }
    }
    Log.info('[KYC Wallet] User has valid payment method and passed KYC checks or did not need them');
    return {next: 'pass'};
}
