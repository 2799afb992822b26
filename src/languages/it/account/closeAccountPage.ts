import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Chiudere il tuo account per sempre?',
    aboutToClose: ({login}) => `Stai per chiudere ${login}.`,
    closeAccount: 'Chiudi account',
    consequences: 'Non si può annullare. Perderai chat, spese e workspace.',
    defaultContactMethod: 'Il tuo metodo di contatto predefinito',
    enterYourDefaultContactMethod: "Per chiudere l'account, inserisci il tuo metodo di contatto predefinito.",
    offline: 'Un account si può chiudere solo quando sei online.',
    reason: 'Perché te ne vai? (facoltativo)',
};
