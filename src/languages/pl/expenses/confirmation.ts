/*
 * Words the Polish screen where an expense is checked before it is created, submitted, shared,
 * split or invoiced. Button labels for a single expense combine a verb with an amount through
 * joinWords, while labels for several show a bracketed total. The remaining texts cover shares,
 * receipts, reports and setting up a workspace.
 */
import type {TranslationTable} from '../../types';
import {joinWords} from '../../words';

export const confirmation: TranslationTable['confirmation'] = {
    title: 'Potwierdź szczegóły',
    categorizeTitle: 'Skategoryzuj wydatek',
    shareTitle: 'Udostępnij wydatek',
    submitTitle: 'Prześlij wydatek',
    // Both numbers are printed unchanged, so place must count from 1: place 2 of total 5 reads "2
    // z 5".
    position: ({place, total}) => `${place} z ${total}`,
    previousReceipt: 'Poprzedni paragon',
    nextReceipt: 'Następny paragon',
    chooseReceiver: 'Wybierz odbiorcę',

    // "wydatek" is already in the first argument, so a missing amount has no substitute word here,
    // unlike in `submit`.
    create: ({amount}) => joinWords('Utwórz wydatek', amount),
    // Brackets keep the noun the same for any total, for example "Utwórz wydatki (5)".
    createSeveral: ({total}) => `Utwórz wydatki (${total})`,
    // The noun replaces the amount only when it is null or undefined; an empty string would be
    // passed on as it is.
    submit: ({amount}) => joinWords('Prześlij', amount ?? 'wydatek'),
    categorize: ({amount}) => joinWords('Skategoryzuj', amount ?? 'wydatek'),
    share: ({amount}) => joinWords('Udostępnij', amount ?? 'wydatek'),
    split: ({amount}) => joinWords('Podziel', amount ?? 'wydatek'),
    splitSeveral: ({total}) => `Podziel wydatki (${total})`,
    // As in `create`, the object is named in the fixed words, so the amount is passed without a
    // fallback.
    sendInvoice: ({amount}) => joinWords('Wyślij fakturę', amount),
    removeExpenseTitle: 'Usuń wydatek',
    removeExpensePrompt: 'Czy chcesz usunąć ten paragon? Pozostałe zostaną.',

    shares: 'Udziały',
    shareOf: ({name}) => `Udział: ${name}`,
    // Expects the difference, not the sum: shares of 110 against a total of 100 call for an amount
    // of 10, with its currency already formatted.
    sharesOver: ({amount}) => `Suma udziałów przekracza łączną kwotę o ${amount}.`,
    // Also takes a positive difference, since the wording itself says the shares fall short.
    sharesUnder: ({amount}) => `Suma udziałów jest o ${amount} mniejsza od łącznej kwoty.`,
    workspaceShare: 'Przestrzeń robocza jest Ci winna połowę łącznej kwoty.',

    addReceipt: 'Dodaj paragon',
    lostReceipt: 'Pliku z paragonem nie ma już na tym urządzeniu. Dodaj go ponownie.',
    // The count sits in brackets at the end so that one sentence fits 2 and 5 without changing the
    // noun.
    lostReceipts: () => ({
        one: 'Jednego pliku z paragonem nie ma już na tym urządzeniu, więc został pominięty.',
        other: (count) => `Plików z paragonami nie ma już na tym urządzeniu, więc zostały pominięte (${count}).`,
    }),
    unreadablePDF: 'Nie można wyświetlić tego pliku PDF. Może być uszkodzony lub chroniony hasłem.',
    flaggedWithout: 'Do czasu jego dodania wydatek będzie oznaczony.',
    taxAmount: 'Kwota podatku',
    destination: 'Miejsce docelowe',
    time: 'Godzina',
    // The amount must already be one person's part, as nothing is divided here.
    perPerson: ({amount}) => `${amount} na osobę`,

    report: 'Raport',
    createReport: 'Utwórz raport',
    removeFromReport: 'Usuń z raportu',
    removeFromReportHint: 'Zachowaj w swojej przestrzeni osobistej',
    noReports: 'Nie ma otwartego raportu do wyboru.',

    companyInfo: 'Dane firmy',
    companyInfoDescription: 'Twoi klienci zobaczą te dane na tej i każdej kolejnej fakturze.',

    attendeeRequired: 'Wybierz co najmniej jednego uczestnika.',

    workspaceTitle: 'Potwierdź przestrzeń roboczą',
    workspaceDescription: 'Przestrzeń robocza łączy w jednym miejscu paragony, kategorie, stawki i raporty.',
    workspaceName: 'Nazwa przestrzeni roboczej',
    workspaceCurrency: 'Domyślna waluta',
    upgrade: 'Ulepsz plan',
    reportsUnlocked: 'Masz już plan Tavrin. Teraz możesz dodawać wydatki do raportów!',
};
