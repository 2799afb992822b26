/*
 * Holds the Italian texts for choosing a profile picture, either an uploaded photo, a letter or a
 * creature, with separate messages for failing to create the picture and failing to save it.
 */
import type {TranslationTable} from '../../types';

export const avatarPage: TranslationTable['avatarPage'] = {
    chooseLetter: 'Oppure scegli una lettera',
    chooseCreature: 'Oppure scegli una creatura',
    creature: ({number}) => `Creatura ${number}`,
    // The number stands for the colour, not the letter: B with 3 gives 'Lettera B, colore 3'.
    letter: ({letter, number}) => `Lettera ${letter}, colore ${number}`,
    notSaved: "Non è stato possibile creare l'immagine. Riprova.",
    title: 'Modifica immagine del profilo',
    uploadFailed: 'Non è stato possibile salvare la tua immagine. Riprova.',
    uploadPhoto: 'Carica foto',
};
