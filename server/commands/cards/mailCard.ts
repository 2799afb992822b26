import type {Card} from '@/types';
import {readCardNumbers} from '../../records/cards/ledgerraCards';
import type {Services} from '../../Services';

/** A plastic card goes out by mail. In the inbox of the demo one reads what stands on it. */
export function mailCard({accounts, mailbox, secrets}: Services, card: Card): void {
    const {login} = accounts.get(card.accountID ?? 0);
    const lastFour = readCardNumbers(secrets, card).pan.slice(-4);
    mailbox.send({recipient: login, subject: 'Your Ledgerra Card', body: `This is your new card. Its number ends in ${lastFour}.`});
}
