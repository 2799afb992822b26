/*
 * Supplies the Spanish texts for choosing or uploading a profile picture.
 */
import type {TranslationTable} from '../../types';

export const avatarPage: TranslationTable['avatarPage'] = {
    chooseLetter: 'O elige una letra',
    chooseCreature: 'O elige una criatura',
    // The argument's type comes from the table's type, not from an annotation here.
    creature: ({number}) => `Criatura ${number}`,
    letter: ({letter, number}) => `Letra ${letter}, color ${number}`,
    notSaved: 'No se ha podido crear la imagen. Inténtalo de nuevo.',
    title: 'Editar foto de perfil',
    uploadFailed: 'No se ha podido guardar tu foto. Inténtalo de nuevo.',
    uploadPhoto: 'Subir foto',
};
