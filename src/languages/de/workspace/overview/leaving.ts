import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} und seine Einstellungen verschwinden für alle Mitglieder. Chats und Berichte bleiben zum Lesen erhalten.`,
    refused: ({name}) => `${name} wurde nicht gelöscht`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `${name} verlassen`,
};
