/*
 * Italian texts for reporting fraud on a virtual card, which blocks the card and replaces it. The
 * block is permanent, so the user is reminded to pass on the new number.
 */
import type {TranslationTable} from '../../types';

export const reportFraudPage: TranslationTable['reportFraudPage'] = {
    button: 'Blocca la carta e ricevine una nuova',
    // Asks for the code as the step that blocks the card.
    enterMagicCode: ({contactMethod}) => `Per bloccare la tua carta, inserisci il codice magico inviato a ${contactMethod}.`,
    replacement: {
        button: 'Mostra nuova carta',
        text: 'La vecchia carta è disattivata per sempre. Ricordati di dare il numero di quella nuova a chi ti addebita importi regolarmente.',
        title: 'La tua nuova carta è pronta',
    },
    text: 'Se qualcuno è entrato in possesso del numero della tua carta, la blocchiamo subito e te ne diamo una nuova, che puoi usare immediatamente.',
    title: 'Segnala frode con carta virtuale',
};
