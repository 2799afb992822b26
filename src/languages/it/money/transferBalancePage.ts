/*
 * Supplies the Italian texts for moving a wallet balance to a bank account or a debit card. The
 * bank route is described as free and taking three working days, the card route as taking minutes
 * and costing a fee. These promises recur in the hints and the sent messages, so change them
 * together.
 */
import type {TranslationTable} from '../../types';

export const transferBalancePage: TranslationTable['transferBalancePage'] = {
    account: 'Conto',
    arrives: 'Importo in arrivo',
    empty: "Nel tuo portafoglio non c'è nulla da trasferire.",
    fee: 'Commissione',
    feeTakesAll: "La commissione assorbirebbe l'intero saldo. Scegli un conto bancario.",
    noAccount: "Non c'è ancora un conto a cui inviare il saldo.",
    sent: 'Il tuo denaro è in viaggio',
    sentToBank: 'Sarà sul tuo conto bancario tra tre giorni lavorativi.',
    sentToCard: 'Sarà sulla tua carta di debito tra pochi minuti.',
    toBank: 'A un conto bancario',
    toBankHint: 'Dopo tre giorni lavorativi, senza commissione.',
    toCard: 'A una carta di debito',
    // Rate goes in without a percent sign, least as a finished amount: 2 and "1 €" give "La
    // commissione è del 2%, almeno 1 €."
    toCardHint: ({rate, least}) => `Entro pochi minuti. La commissione è del ${rate}%, almeno ${least}.`,
    // Needs an amount that already carries its currency.
    transfer: ({amount}) => `Trasferisci ${amount}`,
};
