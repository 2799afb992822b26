/*
 * Mostly fixed strings, with one function that names where the confirmation code went.
 */
import type {TranslationTable} from '../../types';

/** Who holds a card, and where it is sent. */
export const cardHolderPage: TranslationTable['cardHolderPage'] = {
    address: 'Wat is je huisadres?',
    confirm: 'Klopt dit?',
    // `contactMethod` is inserted as given and should be the address or number that received the
    // code, since the user looks there for it.
    enterMagicCode: ({contactMethod}) => `Voer de magische code in die naar ${contactMethod} is gestuurd om je gegevens te bevestigen.`,
    shipped: {
        button: 'Begrepen',
        text: 'De kaart komt binnen 2 tot 3 werkdagen aan. Activeer hem zodra je hem in handen hebt.',
        title: 'Je kaart is onderweg!',
    },
    title: 'Verzendgegevens toevoegen',
};
