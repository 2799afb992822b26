import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Zamknąć konto na zawsze?',
    aboutToClose: ({login}) => `Zaraz zamkniesz konto ${login}.`,
    closeAccount: 'Zamknij konto',
    consequences: 'Tego nie można cofnąć. Utracisz swoje czaty, wydatki i przestrzenie robocze.',
    defaultContactMethod: 'Twoja domyślna metoda kontaktu',
    enterYourDefaultContactMethod: 'Aby zamknąć konto, wprowadź swoją domyślną metodę kontaktu.',
    offline: 'Konto można zamknąć tylko przy aktywnym połączeniu z internetem.',
    reason: 'Dlaczego odchodzisz? (opcjonalnie)',
};
