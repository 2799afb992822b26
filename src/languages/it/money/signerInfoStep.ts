/*
 * Supplies the Italian texts for collecting the details of the directors who sign for a company's
 * bank account. They cover the user who signs, the user who waits for somebody else, and the
 * signer who is asked to respond. The functions only place a company name, email, currency or
 * account ending into a sentence and check none of them.
 */
import type {TranslationTable} from '../../types';

export const signerInfoStep: TranslationTable['signerInfoStep'] = {
    alreadyGiven: 'I tuoi dati sono già stati inviati.',
    // Speaks to the user directly, whereas whoIsDirector asks about somebody else.
    areYouDirector: ({companyName}) => `Sei amministratore o alto dirigente di ${companyName}?`,
    director: 'Un amministratore della società',
    enterDetails: 'Inserisci i tuoi dati',
    error: {
        sameSigner: "Indica un'altra persona.",
    },
    fullName: 'Nome legale completo',
    /** Follows the name of the member who connects the account. */
    isConnecting: ({bankAccountLastFour, currency}) =>
        `sta collegando a Ledgerra un conto bancario aziendale in ${currency} che termina con ${bankAccountLastFour} per pagare i dipendenti in ${currency}. Per il prossimo passaggio ci servono i dati di firma di un amministratore della società.`,
    jobTitle: 'Qualifica',
    lawWantsSigner: "Per legge le banche devono sapere chi firma per un'azienda.",
    reminderSent: 'Abbiamo inviato un promemoria.',
    sendReminder: 'Invia un promemoria',
    signerEmail: "Email dell'amministratore della società",
    signerInfo: 'Dati del firmatario',
    thankYou: 'Grazie!',
    thankYouDescription: 'Non devi fare altro. Il conto bancario sarà esaminato quando tutti avranno risposto.',
    twoDirectors: 'Per un conto in dollari australiani devono firmare due amministratori.',
    waiting: 'In attesa di un amministratore della società',
    // The address appears in the sentence as passed, so an empty one would leave a gap after "a".
    waitingDescription: ({email}) => `Abbiamo chiesto i dati a ${email}. Potrai continuare appena avrà risposto: gli servono circa cinque minuti.`,
    waitingForYou: 'Mancano i tuoi dati',
    waitingForYouDescription: "Risulti tra i dirigenti che firmano per l'azienda. Il conto bancario potrà essere configurato appena avremo i tuoi dati.",
    whatsYourAddress: 'Qual è il tuo indirizzo di casa?',
    whatsYourDOB: 'Qual è la tua data di nascita?',
    whatsYourJobTitle: 'Qual è la tua qualifica?',
    whatsYourName: 'Come ti chiami?',
    // Asks for two people at once, which agrees with the twoDirectors text about accounts in
    // Australian dollars.
    whoAreDirectors: ({companyName}) => `Quali due amministratori o alti dirigenti di ${companyName} firmeranno?`,
    // The singular form, for when one name is enough.
    whoIsDirector: ({companyName}) => `Chi è amministratore o alto dirigente di ${companyName}?`,
    // "L'altro" makes sense only when one director is already known.
    whoIsOtherDirector: ({companyName}) => `Chi è l'altro amministratore di ${companyName}?`,
};
