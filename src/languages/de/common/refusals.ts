/*
 * German explanations for why an action was refused, covering missing access, payments, the state
 * of a report and domain verification. They are fixed sentences without parameters, so none can
 * name the report, amount or domain concerned, and the surrounding screen has to supply that
 * context.
 */
import type {TranslationTable} from '../../types';

/**
 * Close neighbours differ in what the reader must do next. A missing domain record asks for
 * patience, since a new one can take a day to appear, while a wrong record asks for its value to
 * be replaced. The reportOpen text covers both a report not yet submitted and one withdrawn.
 */
export const refusals: TranslationTable['refusals'] = {
    notAllowed: 'Du hast keine Berechtigung dafür.',
    gone: 'Das gibt es nicht mehr, oder du kannst es nicht mehr sehen.',
    noMember: 'Du bist kein Mitglied dieses Workspaces mehr.',
    needsUpperPlan: 'Dafür ist der Vorrant-Tarif nötig.',
    limitedAccess: 'Dein Zugriff auf dieses Konto umfasst das nicht.',
    accountLocked: 'Dieses Konto ist gesperrt. Es muss zuerst entsperrt werden.',
    amountChanged: 'Der Betrag hat sich inzwischen geändert. Bitte prüfe ihn noch einmal.',
    noAccount: 'Es gibt noch kein Bankkonto und keine Wallet zum Bezahlen. Bitte richte zuerst eines davon ein.',
    onHold: 'Einige Ausgaben sind zurückgestellt. Bitte entscheide direkt im Bericht darüber.',
    receiptScanning: 'Ein Beleg wird noch gescannt. Bitte warte, bis das abgeschlossen ist.',
    reportOpen: 'Dieser Bericht wurde nicht eingereicht oder wieder zurückgezogen.',
    reportSubmitted: 'Dieser Bericht wurde noch nicht genehmigt.',
    reportForwarded: 'Dieser Bericht liegt bereits bei der nächsten genehmigenden Person.',
    reportApproved: 'Dieser Bericht wurde bereits genehmigt.',
    reportPaid: 'Dieser Bericht wurde bereits bezahlt.',
    reportClosed: 'Dieser Bericht ist bereits abgeschlossen.',
    domainTaken: 'Ein anderes Unternehmen hat diese Domain bereits verifiziert.',
    domainNotVerified: 'Bitte verifiziere zuerst die Domain.',
    noDomainRecord: 'Wir können den TXT-Eintrag noch nicht finden. Bis ein neuer Eintrag sichtbar ist, kann ein Tag vergehen. Bitte versuche es später erneut.',
    wrongDomainRecord:
        'Die Domain hat einen Eintrag zur Verifizierung, aber mit einem anderen Code. Bitte kopiere den Code oben und ersetze damit den Wert des Eintrags.',
    wrongSAMLMetadata: 'Das sind nicht die Metadaten eines Identitätsanbieters. Bitte füge die vollständige XML-Datei ein, die du von ihm erhältst.',
};
