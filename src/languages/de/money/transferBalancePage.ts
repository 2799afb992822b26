/*
 * German wording for moving a wallet balance to a bank account, free but slower, or to a debit
 * card, quick but with a fee. Separate texts cover an empty wallet, no account to send to and a
 * fee that would use up the whole balance.
 */
import type {TranslationTable} from '../../types';

export const transferBalancePage: TranslationTable['transferBalancePage'] = {
    account: 'Konto',
    arrives: 'Was ankommt',
    empty: 'In deiner Wallet ist nichts, was du überweisen könntest.',
    fee: 'Gebühr',
    feeTakesAll: 'Die Gebühr würde das ganze Guthaben aufbrauchen. Bitte wähle ein Bankkonto aus.',
    noAccount: 'Es gibt noch kein Konto, auf das das Guthaben gehen könnte.',
    sent: 'Dein Geld ist unterwegs',
    sentToBank: 'Es ist in drei Werktagen auf deinem Bankkonto.',
    sentToCard: 'Es ist in wenigen Minuten auf deiner Debitkarte.',
    toBank: 'Auf ein Bankkonto',
    toBankHint: 'Nach drei Werktagen, ohne Gebühr.',
    toCard: 'Auf eine Debitkarte',
    // rate is on the percent scale and least is the smallest fee with its currency: "1,5" and
    // "0,25 €" give "1,5 %, mindestens 0,25 €".
    toCardHint: ({rate, least}) => `In wenigen Minuten. Die Gebühr beträgt ${rate} %, mindestens ${least}.`,
    transfer: ({amount}) => `${amount} überweisen`,
};
