/*
 * Italian texts for activating a card by typing its last four digits, and for showing its PIN. The
 * PIN text warns that it is displayed once, so it has to be read then.
 */
import type {TranslationTable} from '../../types';

export const activateCardPage: TranslationTable['activateCardPage'] = {
    activate: 'Attiva',
    error: {
        thatDidNotMatch: 'Non corrisponde alle ultime 4 cifre della tua carta. Riprova.',
    },
    gotIt: 'Ho capito',
    lastFour: 'Ultime 4 cifre della tua carta',
    pinText: 'Questo PIN ti serve per pagare con la carta. Viene mostrato una volta sola, quindi memorizzalo.',
    pinTitle: 'Il tuo PIN',
    pleaseEnterLastFour: 'Inserisci le ultime 4 cifre del numero della tua carta. Si trova sul retro.',
    title: 'Attiva carta',
};
