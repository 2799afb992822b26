import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {filterInactiveCards, hasCardProblem, listCards} from '@/libs/model/CardUtils/facts/cards';

const {HAS_PAYMENT_METHOD_ERROR, HAS_USER_WALLET_ERRORS} = CONST.INDICATOR_STATUS;

/** What is wrong in the wallet, if anything: with the wallet itself, or with an account or card that stands there. */
export function findWalletFault(): typeof HAS_PAYMENT_METHOD_ERROR | typeof HAS_USER_WALLET_ERRORS | undefined {
    if (!isEmptyObject(Korund.get(KORUNDKEYS.USER_WALLET)?.errors)) {
        return HAS_USER_WALLET_ERRORS;
    }
    // The card that pays a subscription has a page of its own.
    const debitCards = Object.values(Korund.get(KORUNDKEYS.FUND_LIST) ?? {}).filter(({accountData}) => accountData?.additionalData?.isP2PDebitCard);
    const methods = [...Object.values(Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {}), ...debitCards];
    const assignedCards = listCards(filterInactiveCards(Korund.get(KORUNDKEYS.CARD_LIST)));
    return methods.some(({errors}) => !isEmptyObject(errors)) || assignedCards.some(hasCardProblem) ? HAS_PAYMENT_METHOD_ERROR : undefined;
}
