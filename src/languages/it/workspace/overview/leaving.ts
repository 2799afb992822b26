import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} e le sue impostazioni spariranno per tutti i membri. Le chat e i report restano, in sola lettura.`,
    refused: ({name}) => `${name} non è stato eliminato`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `Esci da ${name}`,
};
