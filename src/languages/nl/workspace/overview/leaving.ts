import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) =>
        `${name} en de bijbehorende instellingen verdwijnen voor alle leden. De chats en rapporten blijven, maar kunnen alleen nog worden gelezen.`,
    refused: ({name}) => `${name} is niet verwijderd`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `${name} verlaten`,
};
