/*
 * Brazilian Portuguese wording for choosing or uploading a profile picture.
 */
import type {TranslationTable} from '../../types';

export const avatarPage: TranslationTable['avatarPage'] = {
    chooseLetter: 'Ou escolha uma letra',
    chooseCreature: 'Ou escolha uma criatura',
    creature: ({number}) => `Criatura ${number}`,
    // Here number tells the colour, not the letter: 'A' with 2 gives 'Letra A, cor 2'.
    letter: ({letter, number}) => `Letra ${letter}, cor ${number}`,
    notSaved: 'Não foi possível criar a imagem. Tente novamente.',
    title: 'Editar foto do perfil',
    uploadFailed: 'Não foi possível salvar sua imagem. Tente novamente.',
    uploadPhoto: 'Enviar foto',
};
