import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} wraz z ustawieniami zniknie dla wszystkich członków. Czaty i raporty pozostaną tylko do odczytu.`,
    refused: ({name}) => `Nie usunięto ${name}`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `Opuść ${name}`,
};
