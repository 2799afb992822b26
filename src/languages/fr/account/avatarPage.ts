/*
 * French texts for changing the profile picture, by uploading a photo or by choosing a letter or a
 * creature.
 */
import type {TranslationTable} from '../../types';

export const avatarPage: TranslationTable['avatarPage'] = {
    chooseLetter: 'Ou choisissez une lettre',
    chooseCreature: 'Ou choisissez une créature',
    creature: ({number}) => `Créature ${number}`,
    // The colour number tells apart pictures with the same letter: A and 2 give 'Lettre A, couleur
    // 2'.
    letter: ({letter, number}) => `Lettre ${letter}, couleur ${number}`,
    notSaved: 'L’image n’a pas pu être créée. Veuillez réessayer.',
    title: 'Modifier la photo de profil',
    uploadFailed: 'Votre image n’a pas pu être enregistrée. Veuillez réessayer.',
    uploadPhoto: 'Ajouter une photo',
};
