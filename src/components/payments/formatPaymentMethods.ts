/*
 * Turns stored bank accounts and cards into rows for one list, each with its icon, the icon's
 * sizes and a description. `getBankIcon` picks the bank's own sign or a general picture, and
 * `formatPaymentMethods` spreads the result into each row.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {getPaymentMethodDescription} from '@/libs/model/PaymentUtils';
import {StyleVariables, type ThemeStyles} from '@/styles';
import type {BankAccountList, FundList, Maybe} from '@/types';
import {getBankIconAsset, getBankNameKey} from './bankSigns';

type IconStyles = Pick<ThemeStyles, 'bankIconContainer' | 'cardIcon'>;

/** Banks that aren't known share one picture. */
export function getBankIcon({styles, bankName = '', isCard = false}: {styles: IconStyles; bankName?: string; isCard?: boolean}) {
    const sign = getBankIconAsset(getBankNameKey(bankName) ?? '', isCard);
    const {cardIconHeight, cardIconWidth, iconSizeExtraLarge, iconSizeNormal} = StyleVariables;
    // Cards are sized by height and width, accounts by a single `iconSize`. The unused sizes are
    // present as undefined, so both results have the same fields.
    return isCard
        ? {icon: sign ?? ('CreditCard' as const), iconSize: undefined, iconHeight: cardIconHeight, iconWidth: cardIconWidth, iconStyles: [styles.cardIcon]}
        : {
              icon: sign ?? ('Bank' as const),
              // A sign fills its tile, an icon stands in the middle of it
              iconSize: sign ? iconSizeExtraLarge : iconSizeNormal,
              iconHeight: undefined,
              iconWidth: undefined,
              iconStyles: [styles.bankIconContainer],
          };
}

/** Bank accounts, then cards, each as a row of a list. */
export function formatPaymentMethods(bankAccountList: Maybe<BankAccountList>, fundList: Maybe<FundList>, styles: IconStyles, translate: Translate) {
    // Wallets are left out. An account without data or type passes the filter and gets the general
    // bank picture if its bank isn't named.
    const accounts = Object.values(bankAccountList ?? {})
        .filter(({accountData}) => accountData?.type !== CONST.BANK_ACCOUNT_TYPES.WALLET)
        .map((account) => ({
            ...account,
            ...getBankIcon({styles, bankName: account.accountData?.additionalData?.bankName}),
            isCard: false as const,
            description: getPaymentMethodDescription(account.accountType, account.accountData, translate, account.bankCurrency),
        }));
    // The icon's fields come after the spread, so they win over fields of the same name in the
    // stored card. A missing list simply adds no rows.
    const cards = Object.values(fundList ?? {}).map((card) => ({
        ...card,
        ...getBankIcon({styles, bankName: card.accountData?.bank, isCard: true}),
        isCard: true as const,
        description: getPaymentMethodDescription(card.accountType, card.accountData, translate),
    }));
    return [...accounts, ...cards];
}

/**
 * The literal `isCard` lets TypeScript tell a card's row from an account's.
 */
export type PaymentMethodRow = ReturnType<typeof formatPaymentMethods>[number];
