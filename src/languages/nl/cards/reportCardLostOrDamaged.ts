/*
 * Texts for ordering a replacement card, from the choice of reason and address to the
 * confirmation. The reason decides which success text fits: `stolen` adds that the old card is
 * blocked, while `damaged` mentions only delivery and activation. The two `error` entries match
 * the two inputs.
 */
import type {TranslationTable} from '../../types';

export const reportCardLostOrDamaged: TranslationTable['reportCardLostOrDamaged'] = {
    address: 'Verzendadres',
    cardDamaged: 'Mijn kaart is beschadigd',
    cardLostOrStolen: 'Mijn kaart is verloren of gestolen',
    // Names the purpose of the code, here ordering a new card, so the user knows what entering it
    // confirms.
    enterMagicCode: ({contactMethod}) => `Voer de magische code in die naar ${contactMethod} is gestuurd om een nieuwe kaart te bestellen.`,
    error: {
        address: 'Voeg het adres toe waar we je nieuwe kaart naartoe sturen.',
        reason: 'Kies een reden.',
    },
    reasonTitle: 'Waarom heb je een nieuwe kaart nodig?',
    success: {
        button: 'Begrepen',
        damaged: 'De kaart komt binnen 2 tot 3 werkdagen aan. Activeer hem zodra je hem in handen hebt.',
        stolen: 'Je oude kaart is geblokkeerd. De nieuwe komt binnen 2 tot 3 werkdagen aan. Activeer hem zodra je hem in handen hebt.',
        title: 'Je nieuwe kaart is onderweg!',
    },
    title: 'Verloren of beschadigde kaart melden',
};
