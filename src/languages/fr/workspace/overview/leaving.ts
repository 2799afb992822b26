import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} et ses paramètres disparaîtront pour tous ses membres. Ses discussions et ses rapports restent, en lecture seule.`,
    refused: ({name}) => `${name} n’a pas été supprimé`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `Quitter ${name}`,
};
