import {CONST} from '@/CONST';
import type {BankAccountList, BankAccountListItem, FundList, Maybe, PaymentMethodType, Policy, UserWallet, ValueOf} from '@/types';

const {PAYMENT_METHODS, BANK_ACCOUNT} = CONST;
const {PAYMENT_TYPE} = CONST.IOU;

type PaymentType = ValueOf<typeof PAYMENT_TYPE>;

export function isPaymentType(value: unknown): value is PaymentType {
    return Object.values(PAYMENT_TYPE).some((type) => type === value);
}

export function isPaymentMethod(value: unknown): value is PaymentMethodType {
    return Object.values(PAYMENT_METHODS).some((method) => method === value);
}

/**
 * What it means to choose a payment method or a workspace.
 * Not for the approve entry, nor for what is a payment type already: whatever is unknown here comes out as "elsewhere".
 */
export function getActivePaymentType(key: string, policies: readonly Policy[], latestBankItems?: readonly unknown[]) {
    const byMethod: Record<string, PaymentType | undefined> = {
        [PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT]: PAYMENT_TYPE.LEDGERRA,
        [PAYMENT_METHODS.BUSINESS_BANK_ACCOUNT]: PAYMENT_TYPE.VBBA,
    };
    return {
        paymentType: byMethod[key] ?? PAYMENT_TYPE.ELSEWHERE,
        selectedPolicy: policies.find(({id}) => id === key),
        shouldSelectPaymentMethod: isPaymentMethod(key) || !!latestBankItems?.length,
    };
}

export function isOpenBankAccount({accountData, pendingAction}: Pick<BankAccountListItem, 'accountData' | 'pendingAction'>): boolean {
    return pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE && accountData?.state === BANK_ACCOUNT.STATE.OPEN;
}

/** Whether the wallet has something to draw from. */
export function hasLedgerraPaymentMethod(fundList: Maybe<FundList>, bankAccountList: Maybe<BankAccountList>, shouldIncludeDebitCard = true): boolean {
    const isUsable = (account: BankAccountListItem) =>
        isOpenBankAccount(account) &&
        account.accountData?.type === BANK_ACCOUNT.TYPE.PERSONAL &&
        (account.accountData.additionalData?.country ?? CONST.COUNTRY.US) === CONST.COUNTRY.US;
    return (
        Object.values(bankAccountList ?? {}).some(isUsable) ||
        (shouldIncludeDebitCard && Object.values(fundList ?? {}).some((card) => !!card.accountData?.additionalData?.isP2PDebitCard))
    );
}

export function isWalletActivated(wallet: Maybe<UserWallet>): boolean {
    return wallet?.tierName === CONST.WALLET.TIER_NAME.GOLD || wallet?.tierName === CONST.WALLET.TIER_NAME.PLATINUM;
}
