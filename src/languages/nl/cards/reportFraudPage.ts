/*
 * Texts for reporting fraud with a virtual card, where blocking and replacement are one step. The
 * wording says the block is permanent and the new card can be used at once, with no delivery time.
 */
import type {TranslationTable} from '../../types';

export const reportFraudPage: TranslationTable['reportFraudPage'] = {
    button: 'Kaart blokkeren en nieuwe krijgen',
    // Entering this code blocks the card, and the sentence says so before the user commits.
    enterMagicCode: ({contactMethod}) => `Voer de magische code in die naar ${contactMethod} is gestuurd om je kaart te blokkeren.`,
    replacement: {
        button: 'Nieuwe kaart tonen',
        text: 'Je oude kaart is definitief geblokkeerd. Vergeet niet het nieuwe nummer door te geven aan wie regelmatig van je kaart afschrijft.',
        title: 'Je nieuwe kaart is klaar',
    },
    text: 'Heeft iemand je kaartnummer in handen gekregen? Dan blokkeren we de kaart meteen en krijg je een nieuwe, die je direct kunt gebruiken.',
    title: 'Fraude met virtuele kaart melden',
};
