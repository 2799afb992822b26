import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Chiudere il tuo account per sempre?',
    aboutToClose: ({login}) => `Stai per chiudere ${login}.`,
    closeAccount: 'Chiudi account',
    consequences: 'Non si può annullare. Perderai chat, spese e workspace.',
    defaultContactMethod: 'Il tuo indirizzo email o numero di telefono',
    enterYourDefaultContactMethod: 'Scrivi il tuo indirizzo email o numero di telefono come indicato sopra.',
    offline: 'Un account si può chiudere solo quando sei online.',
    reason: 'Perché te ne vai? (facoltativo)',
};
