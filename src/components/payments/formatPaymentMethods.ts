import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {getPaymentMethodDescription} from '@/libs/model/PaymentUtils';
import {StyleVariables, type ThemeStyles} from '@/styles';
import type {BankAccountList, FundList, Maybe} from '@/types';

type IconStyles = Pick<ThemeStyles, 'bankIconContainer' | 'cardIcon'>;

/** Every bank has the same picture so far. */
export function getBankIcon({styles, isCard = false}: {styles: IconStyles; isCard?: boolean}) {
    const {cardIconHeight, cardIconWidth, iconSizeExtraLarge: iconSize} = StyleVariables;
    return isCard
        ? {icon: 'CreditCard' as const, iconSize: undefined, iconHeight: cardIconHeight, iconWidth: cardIconWidth, iconStyles: [styles.cardIcon]}
        : {icon: 'Bank' as const, iconSize, iconHeight: undefined, iconWidth: undefined, iconStyles: [styles.bankIconContainer]};
}

/** Bank accounts, then cards, each as a row of a list. */
export function formatPaymentMethods(bankAccountList: Maybe<BankAccountList>, fundList: Maybe<FundList>, styles: IconStyles, translate: Translate) {
    const accounts = Object.values(bankAccountList ?? {})
        .filter(({accountData}) => accountData?.type !== CONST.BANK_ACCOUNT_TYPES.WALLET)
        .map((account) => ({
            ...account,
            ...getBankIcon({styles}),
            isCard: false as const,
            description: getPaymentMethodDescription(account.accountType, account.accountData, translate, account.bankCurrency),
        }));
    const cards = Object.values(fundList ?? {}).map((card) => ({
        ...card,
        ...getBankIcon({styles, isCard: true}),
        isCard: true as const,
        description: getPaymentMethodDescription(card.accountType, card.accountData, translate),
    }));
    return [...accounts, ...cards];
}

export type PaymentMethodRow = ReturnType<typeof formatPaymentMethods>[number];
