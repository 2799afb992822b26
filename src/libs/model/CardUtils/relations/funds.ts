import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getMember} from '@/libs/records/getMember';
import {isCardActive, listCards} from '../facts/cards';
import {getFeedListKey} from '../facts/feedKeys';

/** Whether a fund pays for cards. One whose bank account has gone keeps them, and waits for another account. */
export function isFundInUse(fundID: number | undefined): boolean {
    const hasAccount = !!getMember(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, fundID)?.paymentBankAccountID;
    return hasAccount || (!!fundID && listCards(Korund.get(getFeedListKey(fundID, CONST.LEDGERRA_CARD.BANK))).some(isCardActive));
}
