/*
 * Fixed texts for activating a card by its last four digits and then showing its PIN. `pinText`
 * says the code is shown only once, so the wording depends on that behaviour. The mismatch message
 * is nested under `error`, apart from the ordinary labels.
 */
import type {TranslationTable} from '../../types';

export const activateCardPage: TranslationTable['activateCardPage'] = {
    activate: 'Activeren',
    error: {
        thatDidNotMatch: 'Dat komt niet overeen met de laatste 4 cijfers op je kaart. Probeer het opnieuw.',
    },
    gotIt: 'Begrepen',
    lastFour: 'Laatste 4 cijfers van je kaart',
    pinText: 'Je hebt deze pincode nodig om met je kaart te betalen. De code wordt maar één keer getoond, dus onthoud hem goed.',
    pinTitle: 'Je pincode',
    pleaseEnterLastFour: 'Voer de laatste 4 cijfers van je kaartnummer in. Het nummer staat op de achterkant van de kaart.',
    title: 'Kaart activeren',
};
