import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Zamknąć konto na zawsze?',
    aboutToClose: ({login}) => `Zaraz zamkniesz konto ${login}.`,
    closeAccount: 'Zamknij konto',
    consequences: 'Tego nie można cofnąć. Utracisz swoje czaty, wydatki i przestrzenie robocze.',
    defaultContactMethod: 'Twój adres e-mail lub numer telefonu',
    enterYourDefaultContactMethod: 'Wpisz swój adres e-mail lub numer telefonu tak, jak podano powyżej.',
    offline: 'Konto można zamknąć tylko przy aktywnym połączeniu z internetem.',
    reason: 'Dlaczego odchodzisz? (opcjonalnie)',
};
