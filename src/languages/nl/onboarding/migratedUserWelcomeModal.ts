/*
 * Dutch welcome for people who come from Classic to New Ledgerra. The feature lines for search and
 * chat hold strong tags, so they have to be rendered as markup and not shown as plain text.
 */
import type {TranslationTable} from '../../types';

export const migratedUserWelcomeModal: TranslationTable['migratedUserWelcomeModal'] = {
    title: 'Welkom bij New Ledgerra!',
    subtitle: 'Alles wat je kent uit Classic, in een app die sneller is en waarin je makkelijker praat:',
    confirmText: 'Aan de slag!',
    helpText: 'Probeer demo van 2 minuten',
    features: {
        search: '<strong>Zoeken</strong> dat elke uitgave, elk rapport en elke chat vindt',
        dovetta: 'Ingebouwde Dovetta AI om je uitgaven te automatiseren',
        chat: '<strong>Chatten</strong> bij elke uitgave om vragen snel op te lossen',
    },
};
