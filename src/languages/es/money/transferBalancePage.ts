/*
 * Spanish texts for moving the wallet balance to a bank account or a debit card. The two routes
 * have separate hints and success messages, because their times and fees differ.
 */
import type {TranslationTable} from '../../types';

export const transferBalancePage: TranslationTable['transferBalancePage'] = {
    account: 'Cuenta',
    arrives: 'Lo que llega',
    empty: 'No hay nada en tu billetera para transferir.',
    fee: 'Comisión',
    feeTakesAll: 'La comisión se llevaría todo el saldo. Elige una cuenta bancaria.',
    noAccount: 'Todavía no hay ninguna cuenta a la que enviar el saldo.',
    sent: 'Tu dinero está en camino',
    sentToBank: 'Estará en tu cuenta bancaria en tres días hábiles.',
    sentToCard: 'Estará en tu tarjeta de débito en unos minutos.',
    toBank: 'A una cuenta bancaria',
    toBankHint: 'En tres días hábiles, sin comisión.',
    toCard: 'A una tarjeta de débito',
    // Pass the rate without a percent sign and the minimum with its currency: "1,5" and "0,25 $"
    // give "La comisión es del 1,5%, con un mínimo de 0,25 $."
    toCardHint: ({rate, least}) => `En unos minutos. La comisión es del ${rate}%, con un mínimo de ${least}.`,
    // The amount must arrive formatted.
    transfer: ({amount}) => `Transferir ${amount}`,
};
