/*
 * Maps the reasons an action can be refused to Dutch sentences that a user can act on. The reasons
 * cover access, payment, the state of a report and the verification of a domain. All entries are
 * fixed strings without parameters, so none can name the amount, report or person involved.
 */
import type {TranslationTable} from '../../types';

/**
 * The report keys name the state a report is in, while the text tells what that state means for
 * the user: reportSubmitted reads "not approved yet", and reportOpen covers both never submitted
 * and taken back.
 */
export const refusals: TranslationTable['refusals'] = {
    notAllowed: 'Je hebt hier geen toestemming voor.',
    gone: 'Dit bestaat niet meer, of je kunt het niet meer zien.',
    noMember: 'Je bent geen lid meer van deze werkruimte.',
    needsUpperPlan: 'Hiervoor is het Vorrant-abonnement nodig.',
    limitedAccess: 'Je toegang tot dit account omvat dit niet.',
    accountLocked: 'Dit account is vergrendeld. Het moet eerst worden ontgrendeld.',
    amountChanged: 'Het bedrag is intussen gewijzigd. Controleer het nog eens.',
    noAccount: 'Er is nog geen bankrekening of wallet om mee te betalen. Stel er eerst een in.',
    onHold: 'Sommige uitgaven staan in de wacht. Beslis daarover in het rapport zelf.',
    receiptScanning: 'Er wordt nog een bon gescand. Wacht tot dat klaar is.',
    reportOpen: 'Dit rapport is niet ingediend, of het is teruggehaald.',
    reportSubmitted: 'Dit rapport is nog niet goedgekeurd.',
    reportForwarded: 'Dit rapport ligt al bij de volgende goedkeurder.',
    reportApproved: 'Dit rapport is al goedgekeurd.',
    reportPaid: 'Dit rapport is al betaald.',
    reportClosed: 'Dit rapport is al gesloten.',
    domainTaken: 'Een ander bedrijf heeft dit domein al geverifieerd.',
    domainNotVerified: 'Verifieer eerst het domein.',
    noDomainRecord: 'We kunnen het TXT-record nog niet vinden. Het kan tot een dag duren voor een nieuw record zichtbaar is. Probeer het later opnieuw.',
    wrongDomainRecord:
        'Het domein heeft een verificatierecord, maar met een andere code. Kopieer de code hierboven en vervang daarmee de waarde van het record.',
    wrongSAMLMetadata: 'Dit zijn geen metadata van een identiteitsprovider. Plak het hele XML-bestand dat je van je provider krijgt.',
};
