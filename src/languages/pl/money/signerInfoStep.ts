/*
 * Collects the Polish texts for finding out which directors sign for a company and for getting
 * their details. The user is asked whether they are a director, and other questions ask who else
 * is. Further texts cover the wait for a director who was asked by e-mail, and that director's own
 * view of the request.
 */
import type {TranslationTable} from '../../types';

export const signerInfoStep: TranslationTable['signerInfoStep'] = {
    alreadyGiven: 'Twoje dane zostały już wysłane.',
    areYouDirector: ({companyName}) => `Czy w ${companyName} zasiadasz w zarządzie lub kierownictwie?`,
    director: 'Członek zarządu firmy',
    enterDetails: 'Wprowadź swoje dane',
    error: {
        sameSigner: 'Podaj kogoś innego.',
    },
    fullName: 'Pełne imię i nazwisko z dokumentów',

    // Starts with a lower-case verb, so the caller has to put whoever is connecting the account in
    // front of it. currency is used twice, for the account and for paying the employees.
    isConnecting: ({bankAccountLastFour, currency}) =>
        `łączy z Ledgerra firmowe konto bankowe w ${currency} z końcówką ${bankAccountLastFour}, aby płacić pracownikom w ${currency}. W następnym kroku potrzebujemy danych osoby podpisującej – członka zarządu.`,
    jobTitle: 'Stanowisko',
    lawWantsSigner: 'Prawo wymaga, aby banki wiedziały, kto podpisuje w imieniu firmy.',
    reminderSent: 'Przypomnienie zostało wysłane.',
    sendReminder: 'Wyślij przypomnienie',
    signerEmail: 'E-mail członka zarządu',
    signerInfo: 'Dane osoby podpisującej',
    thankYou: 'Dziękujemy!',
    thankYouDescription: 'Nie musisz robić nic więcej. Konto bankowe zostanie sprawdzone, gdy wszyscy odpowiedzą.',
    twoDirectors: 'W przypadku konta w dolarach australijskich muszą podpisać dwie osoby z zarządu.',
    waiting: 'Czekamy na członka zarządu',
    // email is shown as the person who was asked, so pass the address the request went to.
    waitingDescription: ({email}) =>
        `Poprosiliśmy ${email} o dane. Możesz kontynuować, gdy tylko otrzymamy odpowiedź. Jej udzielenie zajmuje około pięciu minut.`,
    waitingForYou: 'Brakuje Twoich danych',
    waitingForYouDescription: 'Wskazano Cię jako osobę podpisującą w imieniu firmy. Konto bankowe będzie można skonfigurować, gdy tylko otrzymamy Twoje dane.',
    whatsYourAddress: 'Jaki jest Twój adres domowy?',
    whatsYourDOB: 'Jaka jest Twoja data urodzenia?',
    whatsYourJobTitle: 'Jakie jest Twoje stanowisko?',
    whatsYourName: 'Jak się nazywasz?',
    // Wording for an account that needs two signers, as twoDirectors says of Australian dollars;
    // whoIsDirector asks for just one.
    whoAreDirectors: ({companyName}) => `Które dwie osoby z zarządu lub kierownictwa w ${companyName} złożą podpis?`,
    whoIsDirector: ({companyName}) => `Kto w ${companyName} zasiada w zarządzie lub kierownictwie?`,
    whoIsOtherDirector: ({companyName}) => `Kto jeszcze w ${companyName} zasiada w zarządzie?`,
};
