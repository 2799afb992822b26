/*
 * Holds the row whose menu is open and translates the presses of both lists into one common shape.
 * The two select functions are pure and only build a selection; the caller stores it through the
 * hook's setter and resets it when done. The empty type that the assigned cards keep is what later
 * steers the menu to their single entry.
 */
import {useCallback, useState} from 'react';
import {CONST} from '@/CONST';
import type {MenuItemProps} from '@/components/kit/menus/MenuItem';
import type {AssignedCardPress, PaymentMethodPress} from '@/components/payments/PaymentMethodList';
import type {Translate} from '@/languages';
import {maskCardNumber} from '@/libs/model/CardUtils';
import {getPaymentMethodDescription} from '@/libs/model/PaymentUtils';
import {getDescriptionForPolicyDomainCard} from '@/libs/model/PolicyUtils';
import type {BankAccountData, Card, Fund, PaymentMethodType} from '@/types';

const {DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

type FormattedMethod = {title: string; icon?: MenuItemProps['icon']; description?: string; type?: PaymentMethodType};

/** The row whose menu is open. */
export type SelectedPaymentMethod = {
    isSelectedPaymentMethodDefault: boolean;
    /**
     * Fields of accounts and cards are merged into one shape, so a reader may ask for fundID or
     * bankAccountID without narrowing, but must expect either to be missing.
     */
    selectedPaymentMethod: BankAccountData & NonNullable<Fund['accountData']> & Partial<Card>;
    formattedSelectedPaymentMethod: FormattedMethod;
    methodID: number | '';
    /** Empty for a card that a workspace has given. */
    selectedPaymentMethodType: PaymentMethodType | '';
};

/**
 * One shared object serves as the empty value, so it must not be mutated. Resetting twice sets the
 * same reference, which React treats as no change.
 */
const NONE: SelectedPaymentMethod = {
    isSelectedPaymentMethodDefault: false,
    selectedPaymentMethod: {},
    formattedSelectedPaymentMethod: {title: ''},
    methodID: '',
    selectedPaymentMethodType: '',
};

export function usePaymentMethodState() {
    const [paymentMethod, setPaymentMethod] = useState(NONE);
    // Keeps its identity between renders, so it can be handed on as a callback or a dependency.
    const resetSelectedPaymentMethodData = useCallback(() => setPaymentMethod(NONE), []);
    return {paymentMethod, setPaymentMethod, resetSelectedPaymentMethodData};
}

export function selectMethod(press: PaymentMethodPress, translate: Translate): SelectedPaymentMethod {
    // The defaults apply to undefined only: a row without isDefault counts as not the default.
    const {accountData, accountType, icon, isDefault = false, methodID = CONST.DEFAULT_NUMBER_ID} = press;
    const isOwn = accountType === PERSONAL_BANK_ACCOUNT || accountType === DEBIT_CARD;
    const description = press.description || getPaymentMethodDescription(accountType, accountData, translate);
    // Title, icon and description are filled in only for personal accounts and debit cards. A
    // business account keeps its data and type but gets an empty title.
    return {
        isSelectedPaymentMethodDefault: isDefault,
        selectedPaymentMethod: (accountData ?? {}) as SelectedPaymentMethod['selectedPaymentMethod'],
        selectedPaymentMethodType: accountType ?? '',
        formattedSelectedPaymentMethod: isOwn ? {title: accountData?.addressName ?? '', icon: icon.icon, description, type: accountType} : {title: ''},
        methodID,
    };
}

export function selectAssignedCard({cardData, cardID, icon}: AssignedCardPress): SelectedPaymentMethod {
    const title = maskCardNumber(cardData.cardName, cardData.bank);
    const description = getDescriptionForPolicyDomainCard(cardData.domainName ?? '');
    // The type and the method's data stay empty, as in the blank selection. The fallback uses ||
    // and so replaces a cardID of 0 as well.
    return {...NONE, methodID: cardID || CONST.DEFAULT_NUMBER_ID, formattedSelectedPaymentMethod: {title, icon: icon.icon, description}};
}
