import type {TranslationTable} from '../../types';

/**
 * The \n in confirmation, outstandingFilter and scanTestDriveTooltip is a real line break within
 * the string, not a space.
 */
export const productTrainingTooltip: TranslationTable['productTrainingTooltip'] = {
    dovettaLHNGBR: '<tooltip>Commencez <strong>ici !</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Renommez vos recherches enregistrées</strong> ici !</tooltip>',
    accountSwitcher: '<tooltip>Accédez ici à vos <strong>comptes Copilot</strong></tooltip>',
    scanTestTooltip: {
        main: '<tooltip><strong>Scannez notre reçu test</strong> pour voir comment ça marche !</tooltip>',
        manager: '<tooltip>Choisissez notre <strong>responsable test</strong> pour essayer !</tooltip>',
        confirmation: '<tooltip>Maintenant, <strong>soumettez votre dépense</strong> et\nregardez la magie opérer !</tooltip>',
        tryItOut: 'Essayer',
    },
    outstandingFilter: '<tooltip>Filtrez les dépenses\n<strong>à approuver</strong></tooltip>',
    scanTestDriveTooltip: '<tooltip>Envoyez ce reçu pour\n<strong>terminer l’essai !</strong></tooltip>',
};
