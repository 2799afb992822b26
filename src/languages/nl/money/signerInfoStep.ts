/*
 * Dutch wording for gathering the details of directors who sign for a company that connects a bank
 * account. It addresses different readers: a director who gives details, someone who names a
 * director, and someone who waits for an answer. Company names, currencies, digits and email
 * addresses are inserted exactly as passed.
 */
import type {TranslationTable} from '../../types';

export const signerInfoStep: TranslationTable['signerInfoStep'] = {
    alreadyGiven: 'Je gegevens zijn al verstuurd.',
    areYouDirector: ({companyName}) => `Ben je bestuurder of hogere leidinggevende van ${companyName}?`,
    director: 'Een bestuurder van het bedrijf',
    enterDetails: 'Je gegevens invoeren',
    error: {
        sameSigner: 'Noem iemand anders.',
    },
    fullName: 'Volledige officiële naam',
    // Starts with a lower-case verb and has no subject, so whoever shows it has to put one in
    // front, such as the name of the person connecting the account. The currency appears twice,
    // once for the account and once for paying employees.
    isConnecting: ({bankAccountLastFour, currency}) =>
        `koppelt een zakelijke bankrekening in ${currency} eindigend op ${bankAccountLastFour} aan Ledgerra om medewerkers in ${currency} te betalen. Voor de volgende stap hebben we de ondertekenaarsgegevens van een bestuurder nodig.`,
    jobTitle: 'Functie',
    lawWantsSigner: 'Volgens de wet moeten banken weten wie er voor een bedrijf tekent.',
    reminderSent: 'We hebben een herinnering gestuurd.',
    sendReminder: 'Herinnering sturen',
    signerEmail: 'E-mailadres van de bestuurder',
    signerInfo: 'Gegevens van ondertekenaar',
    thankYou: 'Bedankt!',
    thankYouDescription: 'Je hoeft verder niets te doen. De bankrekening wordt gecontroleerd zodra iedereen heeft geantwoord.',
    twoDirectors: 'Voor een rekening in Australische dollars moeten twee bestuurders tekenen.',
    waiting: 'Wachten op een bestuurder',
    waitingDescription: ({email}) => `We hebben ${email} om gegevens gevraagd. Je kunt verder zodra er antwoord is; dat kost ongeveer vijf minuten.`,
    waitingForYou: 'Je gegevens ontbreken nog',
    waitingForYouDescription:
        'Je staat vermeld als bestuurder die namens het bedrijf tekent. De bankrekening kan worden ingesteld zodra we je gegevens hebben.',
    whatsYourAddress: 'Wat is je huisadres?',
    whatsYourDOB: 'Wat is je geboortedatum?',
    whatsYourJobTitle: 'Wat is je functie?',
    whatsYourName: 'Wat is je naam?',
    // Asks for two people, in line with the rule in twoDirectors for accounts in Australian
    // dollars; whoIsDirector asks for one.
    whoAreDirectors: ({companyName}) => `Welke twee bestuurders of hogere leidinggevenden van ${companyName} tekenen?`,
    whoIsDirector: ({companyName}) => `Wie is bestuurder of hogere leidinggevende van ${companyName}?`,
    whoIsOtherDirector: ({companyName}) => `Wie is de andere bestuurder van ${companyName}?`,
};
