/*
 * Asks the person in Italian to confirm that the account is theirs with a magic code.
 */
import type {TranslationTable} from '../../types';

export const verifyAccount: TranslationTable['verifyAccount'] = {
    title: 'Conferma il tuo account',
    description: 'Prima di continuare, conferma che questo account è tuo.',
    // Login is the address or number the code went to.
    codeSent: ({login}) => `Inserisci il codice magico che abbiamo inviato a ${login}. Dovrebbe arrivare entro uno o due minuti.`,
};
