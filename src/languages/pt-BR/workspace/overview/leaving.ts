import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} e as configurações dele desaparecerão para todos os membros. Os chats e relatórios permanecem, somente para leitura.`,
    refused: ({name}) => `${name} não foi excluído`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `Sair de ${name}`,
};
