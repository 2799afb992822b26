/*
 * Supplies the Brazilian Portuguese wording for creating and renaming a room. Each key in
 * visibilityOptions has a matching text ending in "Description", so the two sets have to change
 * together.
 */
import type {TranslationTable} from '../../types';

export const newRoomPage: TranslationTable['newRoomPage'] = {
    newRoom: 'Nova sala',
    groupName: 'Nome do grupo',
    roomName: 'Nome da sala',
    visibility: 'Visibilidade',
    restrictedDescription: 'As pessoas do seu workspace podem encontrar esta sala',
    privateDescription: 'As pessoas convidadas para esta sala podem encontrá-la',
    publicDescription: 'Qualquer pessoa pode encontrar esta sala',
    public_announceDescription: 'Qualquer pessoa pode encontrar esta sala',
    createRoom: 'Criar sala',
    roomAlreadyExistsError: 'Já existe uma sala com esse nome',
    // The reserved name opens the sentence exactly as it was passed, including any leading sign.
    roomNameReservedError: ({reservedName}) => `${reservedName} é uma sala padrão em todos os espaços de trabalho. Escolha outro nome.`,
    roomNameInvalidError: 'Os nomes das salas podem incluir apenas letras minúsculas, números e hífens',
    pleaseEnterRoomName: 'Insira um nome de sala',
    pleaseSelectWorkspace: 'Selecione um workspace',
    // Without actorName the text starts at the verb, with no stray space in front. For "Ana", a
    // room, new name "b" and old name "a", it gives: Ana renomeou esta sala para "b"
    // (anteriormente "a").
    renamedRoomAction: ({oldName, newName, actorName, isExpenseReport}) =>
        `${actorName ? `${actorName} ` : ''}${isExpenseReport ? 'renomeado para' : 'renomeou esta sala para'} "${newName}" (anteriormente "${oldName}")`,
    roomRenamedTo: ({newName}) => `Sala renomeada para ${newName}`,
    social: 'social',
    selectAWorkspace: 'Selecionar um workspace',
    growlMessageOnRenameError: 'Não foi possível renomear a sala do espaço de trabalho. Verifique sua conexão e tente novamente.',
    visibilityOptions: {
        restricted: 'Espaço de trabalho',
        private: 'Privado',
        public: 'Público',
        public_announce: 'Anúncio público',
    },
};
