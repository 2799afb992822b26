import type {TranslationTable} from '../../../types';

export const emptyWorkspace: TranslationTable['workspace']['emptyWorkspace'] = {
    title: 'Non hai workspace',
    subtitle: 'Tieni traccia delle ricevute, rimborsa spese, gestisci viaggi, invia fatture e altro.',
    createAWorkspaceCTA: 'Inizia',
    features: {
        trackAndCollect: 'Registra e raccogli ricevute',
        reimbursements: 'Rimborsa i dipendenti',
        companyCards: 'Gestisci le carte aziendali',
    },
    notFound: 'Nessun workspace trovato',
    description: 'Le stanze sono un ottimo posto per discutere e lavorare con più persone. Per iniziare, crea un workspace o entra in uno esistente',
};
