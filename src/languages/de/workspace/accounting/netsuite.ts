/*
 * German texts for the NetSuite settings: subsidiary, export, advanced options and the token
 * setup. The import texts come from `netsuiteImport` and are attached as one branch. Options of a
 * setting are keyed by the constants from `CONST`, so a lookup with the option's value gives its
 * label and, for some, a description. Names of NetSuite menus and permissions stay in English
 * between asterisks, because the user has to find them there.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {netsuiteImport} from './netsuiteImport';

/**
 * Keys for `export.destinations`. Because they are computed from the constants, the texts stay
 * attached to their option if a constant's value changes. For example,
 * `destinations[VENDOR_BILL].label` is "Lieferantenrechnungen".
 */
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
/**
 * Keys for `invoiceItemPreferences`. The text for `SELECT` says that the item is chosen "unten",
 * so it is only right while the item field stands below this choice.
 */
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
/**
 * Keys for `journalPostingPreferences`, which have labels but no descriptions. As the labels put
 * it, a report with expenses of 20 and 30 posts two lines with the first option and a single line
 * of 50 with the second.
 */
const {JOURNALS_POSTING_INDIVIDUAL_LINE, JOURNALS_POSTING_TOTAL_LINE} = CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE;
/**
 * Expense reports have four levels, because approval by the supervisor and by accounting are named
 * separately: neither, one, the other or both. The level without approval is labeled as NetSuite's
 * default setting.
 */
const REPORTS = CONST.NETSUITE_REPORTS_APPROVAL_LEVEL;
/**
 * Vendor bills have three levels: NetSuite's default, pending and approved for posting. There is
 * no split between supervisor and accounting as there is for expense reports.
 */
const BILLS = CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL;
/**
 * Journal entries use the same three labels as vendor bills but their own constants. Keeping
 * separate tables means that equal values in the two groups can't overwrite each other, and a
 * wording change for one leaves the other alone. To keep them alike, edit both.
 */
const JOURNALS = CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL;

/**
 * Help texts in backticks that run over several lines contain real line breaks. Their continuation
 * lines start at the left margin because any indentation would become part of the text, so a
 * formatter or a tidy-up must not indent them. The steps under `formSteps` also refer to each
 * other: `createAccessToken` mentions the person and role "aus dem vorherigen Schritt", which is
 * `assignRole`, and tells the user to keep the page open for the values asked for in
 * `enterCredentials`. Reordering the steps would make these sentences wrong.
 */
export const netsuite: TranslationTable['workspace']['netsuite'] = {
    import: netsuiteImport,
    subsidiaryDescription: 'Wähle die Tochtergesellschaft in NetSuite aus, aus der du Daten importieren möchtest.',
    noSubsidiariesFound: 'Keine Tochtergesellschaften gefunden',
    noSubsidiariesFoundDescription: 'Füge in NetSuite eine Tochtergesellschaft hinzu und synchronisiere die Verbindung erneut.',
    export: {
        reimbursable: 'Auslagen',
        nonReimbursable: 'Firmenkartenausgaben',
        destinations: {
            [EXPENSE_REPORT]: {label: 'Spesenberichte', description: 'Jeder Bericht wird in NetSuite zu einem Spesenbericht der einreichenden Person.'},
            [VENDOR_BILL]: {label: 'Lieferantenrechnungen', description: 'Jeder Bericht wird in NetSuite zu einer Rechnung, zahlbar an den Lieferanten.'},
            [JOURNAL_ENTRY]: {label: 'Journalbuchungen', description: 'Jeder Bericht wird zu einer Journalbuchung auf dem Konto, das du auswählst.'},
        },
        expenseReportsTitle: 'Firmenkarten als Spesenberichte exportieren?',
        expenseReportsPrompt:
            'Spesenberichte in NetSuite verwenden das Firmenkartenkonto der jeweiligen Person. Konten, die du für einzelne Firmenkarten festgelegt hast, gelten dann nicht mehr.',
        journalPostingAccount: 'Verbindlichkeitskonto für Journalbuchungen',
        journalPostingAccountDescription: 'Journalbuchungen werden auf diesem Konto gebucht.',
        journalPostingPreference: 'Buchungsart für Journalbuchungen',
        journalPostingPreferences: {
            [JOURNALS_POSTING_INDIVIDUAL_LINE]: {label: 'Eigene Zeile für jede Ausgabe'},
            [JOURNALS_POSTING_TOTAL_LINE]: {label: 'Eine Zeile mit dem Gesamtbetrag des Berichts'},
        },
        receivableAccount: 'Forderungskonto für Rechnungen',
        receivableAccountDescription: 'Exportierte Rechnungen werden auf diesem Konto gebucht.',
        invoiceItem: 'Rechnungsposition',
        invoiceItemMissing: 'Position auswählen',
        invoiceItemPreferences: {
            [CREATE]: {label: 'Für mich erstellen', description: 'Ledgerra erstellt beim Export der ersten Rechnung eine Position für Rechnungszeilen.'},
            [SELECT]: {label: 'Vorhandene auswählen', description: 'Rechnungszeilen verwenden die Position, die du unten auswählst.'},
        },
        noItemsFound: 'Keine Rechnungspositionen gefunden',
        noItemsFoundDescription: 'Füge die Position in NetSuite hinzu und synchronisiere die Verbindung erneut.',
        taxPostingAccount: 'Steuerbuchungskonto',
        taxPostingAccountDescription: 'Steuern exportierter Ausgaben werden auf diesem Konto gebucht.',
        provincialTaxPostingAccount: 'Buchungskonto für Provinzsteuern',
        provincialTaxPostingAccountDescription: 'Provinzsteuern exportierter Ausgaben werden auf diesem Konto gebucht.',
        foreignCurrencyAmount: 'Fremdwährungsbetrag exportieren',
        foreignCurrencyAmountDescription: 'Spesenberichte behalten die Währung, in der jede Ausgabe getätigt wurde.',
        nextOpenPeriod: 'In die nächste offene Periode exportieren',
        nextOpenPeriodDescription: 'Berichte einer abgeschlossenen Periode kommen in die nächste offene.',
    },
    advancedConfig: {
        defaultApprovalAccount: 'NetSuite-Standard',
        reimbursementAccount: 'Erstattungskonto',
        reimbursementAccountDescription: 'Wähle das Bankkonto für Erstattungen aus, und wir erstellen die Zahlung in NetSuite.',
        collectionAccount: 'Eingangskonto',
        collectionAccountDescription: 'Sobald eine Rechnung bezahlt ist, erstellen wir die Zahlung in NetSuite mit diesem Konto.',
        approvalAccount: 'Kreditoren-Genehmigungskonto',
        approvalAccountDescription:
            'Wähle das Konto aus, über das Transaktionen in NetSuite genehmigt werden. Wenn du erstattete Berichte synchronisierst, werden auch Rechnungszahlungen darüber erstellt.',
        expenseReportApproval: 'Genehmigungsstufe für Spesenberichte',
        expenseReportApprovalDescription: 'Wie weit ein Spesenbericht genehmigt ist, wenn er in NetSuite ankommt.',
        expenseReportApprovalLevels: {
            [REPORTS.REPORTS_APPROVED_NONE]: {label: 'Standardeinstellung von NetSuite'},
            [REPORTS.REPORTS_SUPERVISOR_APPROVED]: {label: 'Nur von Vorgesetzten genehmigt'},
            [REPORTS.REPORTS_ACCOUNTING_APPROVED]: {label: 'Nur von der Buchhaltung genehmigt'},
            [REPORTS.REPORTS_APPROVED_BOTH]: {label: 'Von Vorgesetzten und Buchhaltung genehmigt'},
        },
        vendorBillApproval: 'Genehmigungsstufe für Lieferantenrechnungen',
        vendorBillApprovalDescription: 'Wie weit eine Lieferantenrechnung genehmigt ist, wenn sie in NetSuite ankommt.',
        vendorBillApprovalLevels: {
            [BILLS.VENDOR_BILLS_APPROVED_NONE]: {label: 'Standardeinstellung von NetSuite'},
            [BILLS.VENDOR_BILLS_APPROVAL_PENDING]: {label: 'Genehmigung ausstehend'},
            [BILLS.VENDOR_BILLS_APPROVED]: {label: 'Zur Buchung genehmigt'},
        },
        journalEntryApproval: 'Genehmigungsstufe für Journalbuchungen',
        journalEntryApprovalDescription: 'Wie weit eine Journalbuchung genehmigt ist, wenn sie in NetSuite ankommt.',
        journalEntryApprovalLevels: {
            [JOURNALS.JOURNALS_APPROVED_NONE]: {label: 'Standardeinstellung von NetSuite'},
            [JOURNALS.JOURNALS_APPROVAL_PENDING]: {label: 'Genehmigung ausstehend'},
            [JOURNALS.JOURNALS_APPROVED]: {label: 'Zur Buchung genehmigt'},
        },
        customFormID: 'Eigene Formular-IDs',
        customFormIDDescription: 'Ledgerra verwendet das bevorzugte Formular in NetSuite, sofern du kein eigenes für die Exporte festlegst.',
        // The destination is inserted as given, so the caller passes a readable label and not a
        // constant: "Spesenberichte" gives "Formular-ID für Spesenberichte".
        customFormIDOf: ({destination}) => `Formular-ID für ${destination}`,
    },
    tokenInput: {
        title: 'NetSuite-Einrichtung',
        formSteps: {
            enableTokenAuthentication: {
                title: 'Tokenbasierte Authentifizierung aktivieren',
                description: `Gehe in NetSuite zu *Setup > Company > Enable Features > SuiteCloud*.
Aktiviere *Token-based authentication* und *SOAP web services* und speichere.`,
            },
            installBundle: {
                title: 'Ledgerra-Paket installieren',
                description: `Gehe in NetSuite zu *Customization > SuiteBundler > Search & Install Bundles*.
Suche nach „Ledgerra“ und installiere das gefundene Paket.`,
            },
            assignRole: {
                title: 'Einer Person die Rolle geben',
                description: `Gehe in NetSuite zu *Lists > Employees* und öffne die Person, die Ledgerra verbinden wird.
Füge unter *Access* die Rolle *Ledgerra Integration* hinzu. Sie darf Webdienste und Zugriffstoken verwenden.`,
            },
            createAccessToken: {
                title: 'Zugriffstoken erstellen',
                description: `Gehe in NetSuite zu *Setup > Users/Roles > Access Tokens > New*.
Wähle die Anwendung *Ledgerra* sowie die Person und die Rolle aus dem vorherigen Schritt aus und speichere.
NetSuite zeigt *Token ID* und *Token secret* nur einmal an. Lass die Seite offen, bis du beides eingegeben hast.`,
            },
            enterCredentials: {
                title: 'Gib dein Token ein',
                formInputs: {
                    netSuiteAccountID: 'NetSuite-Konto-ID',
                    netSuiteTokenID: 'Token-ID',
                    netSuiteTokenSecret: 'Token-Geheimnis',
                },
                netSuiteAccountIDDescription: 'In NetSuite findest du sie unter *Setup > Company > Company Information*.',
            },
        },
    },
};
