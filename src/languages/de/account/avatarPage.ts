/*
 * Supplies the German wording for editing a profile picture: fixed labels and error texts, plus
 * two functions that name a selectable picture.
 */
import type {TranslationTable} from '../../types';

export const avatarPage: TranslationTable['avatarPage'] = {
    chooseLetter: 'Oder wähle einen Buchstaben',
    chooseCreature: 'Oder wähle ein Wesen',
    creature: ({number}) => `Wesen ${number}`,
    // The number stands for a colour here: letter A with number 3 gives "Buchstabe A, Farbe 3".
    letter: ({letter, number}) => `Buchstabe ${letter}, Farbe ${number}`,
    notSaved: 'Das Bild konnte nicht erstellt werden. Bitte versuche es erneut.',
    title: 'Profilbild bearbeiten',
    uploadFailed: 'Dein Bild konnte nicht gespeichert werden. Bitte versuche es erneut.',
    uploadPhoto: 'Foto hochladen',
};
