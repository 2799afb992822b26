/*
 * Supplies the Polish text of the help panel: a few general labels and a short introduction to
 * each main area of the app. The area entries share one shape, a title, an intro and three tips,
 * so a single layout can show any of them. The tips are plain strings with no placeholders or
 * markup.
 */
import type {TranslationTable} from '../../types';

/**
 * Some tips quote other parts of the interface in words, such as the sections "Bezpieczeństwo" and
 * "Preferencje", or the green and red dots. Nothing links them to those labels, so a renamed
 * section needs its tip edited too.
 */
export const helpPanel: TranslationTable['helpPanel'] = {
    title: 'Pomoc',
    openHelp: 'Otwórz pomoc',
    exploreDocs: 'Przeglądaj dokumentację pomocy',
    chatWithDovetta: 'Czat z Dovetta',
    inbox: {
        title: 'Skrzynka odbiorcza',
        intro: 'Tutaj spotykają się wszystkie czaty, wydatki i zadania, które Cię potrzebują.',
        first: 'Zielona kropka oznacza, że coś na Ciebie czeka. Czerwona oznacza, że coś trzeba poprawić.',
        second: 'Przypnij czat, aby zawsze był na górze, cokolwiek dzieje się w pozostałych.',
        third: 'Rozpocznij czat, wydatek lub zadanie przyciskiem plus.',
    },
    reports: {
        title: 'Raporty',
        intro: 'Znajdź każdy wydatek, raport lub czat, do którego masz dostęp.',
        first: 'Wybierz z boku, czego szukasz, a potem zawęź wyniki filtrami.',
        second: 'Zapisz wyszukiwanie, którego często potrzebujesz. Pozostanie na liście razem z innymi.',
        third: 'Zaznacz kilka wierszy, aby zatwierdzić, opłacić lub wyeksportować je za jednym razem.',
    },
    workspaces: {
        title: 'Przestrzenie robocze',
        intro: 'Przestrzeń robocza łączy osoby, reguły i pieniądze zespołu.',
        first: 'Zapraszaj członków przez e-mail lub numer telefonu. Od razu zobaczą przestrzeń roboczą.',
        second: 'Kategorie i tagi mówią księgowości, czego dotyczył każdy wydatek.',
        third: 'Włącz więcej funkcji, gdy będą potrzebne. Pojawią się w menu przestrzeni roboczej.',
    },
    account: {
        title: 'Konto',
        intro: 'Twój profil, Twoje pieniądze i działanie aplikacji.',
        first: 'Dodaj więcej metod kontaktu, a wysłane z nich paragony też do Ciebie trafią.',
        second: 'Chroń konto uwierzytelnianiem dwuskładnikowym w sekcji Bezpieczeństwo.',
        third: 'Zmień język i motyw w sekcji Preferencje.',
    },
};
