import type {TranslationTable} from '../../types';

export const avatarPage: TranslationTable['avatarPage'] = {
    chooseLetter: 'Albo wybierz literę',
    chooseCreature: 'Albo wybierz stworka',
    creature: ({number}) => `Stworek ${number}`,
    letter: ({letter, number}) => `Litera ${letter}, kolor ${number}`,
    notSaved: 'Nie udało się utworzyć zdjęcia. Spróbuj ponownie.',
    title: 'Edytuj zdjęcie profilowe',
    uploadFailed: 'Nie udało się zapisać zdjęcia. Spróbuj ponownie.',
    uploadPhoto: 'Prześlij zdjęcie',
};
