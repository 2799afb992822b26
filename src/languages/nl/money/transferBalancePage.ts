/*
 * Dutch wording for moving a wallet balance to a bank account, free and in three working days, or
 * to a debit card, within minutes and for a fee.
 */
import type {TranslationTable} from '../../types';

export const transferBalancePage: TranslationTable['transferBalancePage'] = {
    account: 'Rekening',
    arrives: 'Wat er aankomt',
    empty: 'Er zit niets in je wallet om over te boeken.',
    fee: 'Kosten',
    feeTakesAll: 'De kosten zouden het hele saldo opslokken. Kies een bankrekening.',
    noAccount: 'Er is nog geen rekening waar het saldo naartoe kan.',
    sent: 'Je geld is onderweg',
    sentToBank: 'Het staat over drie werkdagen op je bankrekening.',
    sentToCard: 'Het staat binnen enkele minuten op je debitcard.',
    toBank: 'Naar een bankrekening',
    toBankHint: 'Na drie werkdagen, zonder kosten.',
    toCard: 'Naar een debitcard',
    // The rate comes without a percent sign, the minimum with its currency: 1.5 and "$0.25" give
    // "1.5%, minstens $0.25".
    toCardHint: ({rate, least}) => `Binnen enkele minuten. De kosten zijn ${rate}%, minstens ${least}.`,
    transfer: ({amount}) => `${amount} overboeken`,
};
