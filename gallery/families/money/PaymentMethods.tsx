/*
 * Shows bank accounts and a debit card as rows of payment methods. The sample records go through
 * formatPaymentMethods together with the styles and the translator, and each row it returns
 * becomes a PaymentMethodListItem.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {formatPaymentMethods} from '@/components/payments/formatPaymentMethods';
import {PaymentMethodListItem} from '@/components/payments/PaymentMethodList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {BankAccountListItem} from '@/types';
import type {Family} from '../../types';

const {STATE, TYPE} = CONST.BANK_ACCOUNT;
const {BUSINESS_BANK_ACCOUNT, DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

/**
 * Builds an open personal account in dollars, which fields can override. The merge is shallow: an
 * accountData passed in replaces the default one whole, so Harbour Bank ends up without a
 * bankAccountID.
 */
const anAccount = (methodID: number, title: string, fields: Partial<BankAccountListItem> = {}): BankAccountListItem => ({
    methodID,
    title,
    accountType: PERSONAL_BANK_ACCOUNT,
    bankCurrency: 'USD',
    bankCountry: 'US',
    accountData: {bankAccountID: methodID, accountNumber: 'XXXXXX1107', state: STATE.OPEN, type: TYPE.PERSONAL},
    ...fields,
});

/**
 * Each key repeats the methodID of its record, so the two have to be changed together.
 */
const ACCOUNTS = {
    1: anAccount(1, 'Everyday checking', {isDefault: true}),
    2: anAccount(2, 'The savings for a very long journey around the world'),
    3: anAccount(3, 'Harbour Bank', {accountType: BUSINESS_BANK_ACCOUNT, accountData: {accountNumber: 'XXXXXX4821', state: STATE.SETUP, type: TYPE.BUSINESS}}),
    4: anAccount(4, 'Old account', {errors: {1: 'This account could not be deleted.'}}),
};
/**
 * Numbering goes on from the accounts, because methodID becomes the React key in a list that holds
 * both kinds.
 */
const CARDS = {5: {methodID: 5, accountType: DEBIT_CARD, title: 'Debit card', accountData: {fundID: 5, cardNumber: 'XXXXXXXXXXXX4417'}}};

function Methods() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View>
            {formatPaymentMethods(ACCOUNTS, CARDS, styles, translate).map((row) => (
                <PaymentMethodListItem key={row.methodID} row={row} onPress={() => {}} />
            ))}
        </View>
    );
}

export const paymentMethods: Family = {
    name: 'PaymentMethods',
    examples: [{name: 'The default, a long name, not finished, refused, a card', render: () => <Methods />}],
};
