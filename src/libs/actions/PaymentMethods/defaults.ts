import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, PaymentMethodType} from '@/types';
import {buildFieldUpdates} from '../settings/buildFieldUpdates';
import {inBankAccount, inPaymentCard} from '../settings/walletPlaces';
import {inWorkspacePart} from '../settings/workspacePlaces';

const {DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

/** A bank account or card of the list. Their numbers are counted apart, so an ID tells nothing without its kind. */
export type PaymentMethodID = {methodID?: number; accountType?: PaymentMethodType};

function markDefault(method: Maybe<PaymentMethodID>, isDefault: boolean): KorundUpdate[] {
    if (!method?.methodID) {
        return [];
    }
    const place = method.accountType === PERSONAL_BANK_ACCOUNT ? inBankAccount(method.methodID) : inPaymentCard(method.methodID);
    return place({isDefault});
}

/**
 * The updates that make a bank account or card the wallet's own.
 *
 * @param bankAccountID 0 for a card, as `fundID` is for a bank account
 * @param isDefault false takes the change back
 */
export function getMakeDefaultPaymentKorundData(
    bankAccountID: number,
    fundID: number,
    previousMethod: Maybe<PaymentMethodID>,
    currentMethod: Maybe<PaymentMethodID>,
    isDefault = true,
): KorundUpdate[] {
    const chosen = {
        walletLinkedAccountID: bankAccountID || fundID,
        walletLinkedAccountType: bankAccountID ? PERSONAL_BANK_ACCOUNT : DEBIT_CARD,
        errors: null,
    };
    const previous = {
        walletLinkedAccountID: previousMethod?.methodID ?? null,
        walletLinkedAccountType: (previousMethod?.methodID && previousMethod.accountType) || null,
        errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage'),
    };
    return [
        mergeUpdate(KORUNDKEYS.USER_WALLET, isDefault ? chosen : previous),
        ...markDefault(previousMethod, !isDefault),
        ...markDefault(currentMethod, isDefault),
    ];
}

/** @param previousMethod the one that is the default now, if there is one */
export function makeDefaultPaymentMethod(
    bankAccountID: number,
    fundID: number,
    previousMethod: Maybe<PaymentMethodID>,
    currentMethod: Maybe<PaymentMethodID>,
): void {
    write(
        WRITE_COMMANDS.MAKE_DEFAULT_PAYMENT_METHOD,
        {bankAccountID, fundID},
        {
            optimisticData: getMakeDefaultPaymentKorundData(bankAccountID, fundID, previousMethod, currentMethod),
            failureData: getMakeDefaultPaymentKorundData(bankAccountID, fundID, previousMethod, currentMethod, false),
        },
    );
}

/** Where the money of a workspace's invoices goes. */
export function setInvoicingTransferBankAccount(bankAccountID: number, policyID: string): void {
    write(
        WRITE_COMMANDS.SET_INVOICING_TRANSFER_BANK_ACCOUNT,
        {bankAccountID, policyID},
        buildFieldUpdates(inWorkspacePart(policyID, 'invoice'), {bankAccount: {transferBankAccountID: bankAccountID}}),
    );
}
