import {CONST} from '@/CONST';
import type {BankAccountList, BankAccountListItem, FundList, Maybe, PaymentMethodType, PaymentType, Policy, UserWallet} from '@/types';

const {PAYMENT_METHODS, BANK_ACCOUNT} = CONST;
const {PAYMENT_TYPE} = CONST.IOU;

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

const {TRANSFER_METHOD_TYPE, TRANSFER_METHOD_TYPE_FEE} = CONST.WALLET;

/** What it costs to take an amount out of the wallet, in hundredths. Whatever isn't instant goes by bank. */
export function calculateWalletTransferBalanceFee(amount: number, methodType: string): number {
    const {RATE, MINIMUM_FEE} = methodType === TRANSFER_METHOD_TYPE.INSTANT ? TRANSFER_METHOD_TYPE_FEE.INSTANT : TRANSFER_METHOD_TYPE_FEE.ACH;
    // Whole numbers up to the division: 1.75% of 400 would come out a trace above 7, and cost 8.
    const rateInHundredths = Math.round(RATE * 100);
    return Math.max(MINIMUM_FEE, Math.ceil((amount * rateInHundredths) / 10_000));
}

/**
 * Whether an entry of a pay button's menu is a way to pay.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function isSecondaryActionAPaymentOption(item: object): boolean {
    return 'value' in item && isPaymentType(item.value);
}
