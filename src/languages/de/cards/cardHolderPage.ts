/*
 * Holds the German texts for entering and confirming the shipping details of a card, followed by a
 * notice that it is on its way.
 */
import type {TranslationTable} from '../../types';

export const cardHolderPage: TranslationTable['cardHolderPage'] = {
    address: 'Wie lautet deine Privatadresse?',
    confirm: 'Stimmt das so?',
    // The code confirms the details entered, not the card itself.
    enterMagicCode: ({contactMethod}) => `Bitte gib den Magic-Code ein, der an ${contactMethod} gesendet wurde, um deine Angaben zu bestätigen.`,
    shipped: {
        button: 'Verstanden',
        text: 'Sie sollte in 2–3 Werktagen ankommen. Aktiviere sie, sobald du sie in der Hand hast.',
        title: 'Deine Karte ist unterwegs!',
    },
    title: 'Versandangaben hinzufügen',
};
