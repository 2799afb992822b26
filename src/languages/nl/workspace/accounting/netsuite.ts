/*
 * Holds the Dutch texts for the NetSuite connection: choosing a subsidiary, export settings,
 * advanced settings and the steps for entering an access token. The import texts come from
 * `netsuiteImport` and are attached under `import`, so they are edited there. Option labels are
 * stored under the `CONST` values that identify the options, which lets a stored setting be used
 * directly as the lookup key. The constants are unpacked first because the object literal
 * evaluates its computed keys as soon as the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {netsuiteImport} from './netsuiteImport';

/**
 * These values become the keys of `export.destinations`. Each entry pairs a plural label with a
 * sentence on what a report turns into, so a new destination needs both parts. The names are also
 * used bare as computed keys, where the square brackets matter: without them the key would be the
 * literal word, such as "VENDOR_BILL", whatever the constant holds.
 */
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
/**
 * Keys of `invoiceItemPreferences`. With CREATE the item is made during the export of the first
 * invoice; with SELECT the user picks an existing one. The SELECT description says the item is
 * chosen "hieronder", so its wording relies on the picker being placed below this option.
 */
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
/**
 * Keys of `journalPostingPreferences`, which decide between one journal line per expense and a
 * single line with the report total. For a report with three expenses, the labels describe three
 * separate lines against one. These entries have a label only, unlike the destinations above.
 */
const {JOURNALS_POSTING_INDIVIDUAL_LINE, JOURNALS_POSTING_TOTAL_LINE} = CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE;
/**
 * Approval levels for expense reports. This is the only one of the three approval sets with four
 * choices, because supervisor and accounting approval can apply separately or together. The NONE
 * value is labelled as NetSuite's default preference, not as "not approved", so its label should
 * not be translated from the constant's name.
 */
const REPORTS = CONST.NETSUITE_REPORTS_APPROVAL_LEVEL;
/**
 * Approval levels for vendor bills: NetSuite's default preference, pending, or approved for
 * posting. There is no supervisor or accounting split here, so the labels of the expense report
 * levels can't be reused.
 */
const BILLS = CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL;
/**
 * Approval levels for journal entries. Their three labels match those of the vendor bills word for
 * word but are separate strings, so a change of wording has to be made in both places to stay
 * consistent.
 */
const JOURNALS = CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL;

/**
 * The order of the token steps is part of their text: creating the token refers to the user and
 * role of the previous step, and its warning to keep the page open holds until the last step,
 * where token ID and secret are entered. The step descriptions are template literals, so their
 * blank lines are part of the text and any indentation added to a continuation line would be too.
 * Menu paths and field names stay in English between asterisks, so that they match what the user
 * looks for in NetSuite.
 */
export const netsuite: TranslationTable['workspace']['netsuite'] = {
    import: netsuiteImport,
    subsidiaryDescription: 'Kies de dochteronderneming in NetSuite waaruit je gegevens wilt importeren.',
    noSubsidiariesFound: 'Geen dochterondernemingen gevonden',
    noSubsidiariesFoundDescription: 'Voeg een dochteronderneming toe in NetSuite en synchroniseer de verbinding opnieuw.',
    export: {
        reimbursable: 'Uitgaven uit eigen zak',
        nonReimbursable: 'Uitgaven met bedrijfskaart',
        destinations: {
            [EXPENSE_REPORT]: {label: 'Onkostendeclaraties', description: 'Elk rapport wordt in NetSuite een onkostendeclaratie van de indiener.'},
            [VENDOR_BILL]: {label: 'Leveranciersfacturen', description: 'Elk rapport wordt in NetSuite een factuur, te betalen aan de leverancier.'},
            [JOURNAL_ENTRY]: {label: 'Journaalposten', description: 'Elk rapport wordt een journaalpost, geboekt op de rekening die je kiest.'},
        },
        expenseReportsTitle: 'Bedrijfskaarten exporteren als onkostendeclaraties?',
        expenseReportsPrompt:
            'Onkostendeclaraties in NetSuite gebruiken de zakelijke kaartrekening van elke medewerker. Rekeningen die je voor afzonderlijke bedrijfskaarten hebt ingesteld, gelden dan niet meer.',
        journalPostingAccount: 'Crediteurenrekening voor journaalposten',
        journalPostingAccountDescription: 'Journaalposten worden op deze rekening geboekt.',
        journalPostingPreference: 'Voorkeur voor boeken van journaalposten',
        journalPostingPreferences: {
            [JOURNALS_POSTING_INDIVIDUAL_LINE]: {label: 'Aparte regel voor elke uitgave'},
            [JOURNALS_POSTING_TOTAL_LINE]: {label: 'Eén regel met het totaal van het rapport'},
        },
        receivableAccount: 'Debiteurenrekening voor facturen',
        receivableAccountDescription: 'Geëxporteerde facturen worden op deze rekening geboekt.',
        invoiceItem: 'Factuurartikel',
        invoiceItemMissing: 'Kies een artikel',
        invoiceItemPreferences: {
            [CREATE]: {label: 'Maak er een voor mij', description: 'Ledgerra maakt een artikel voor factuurregels bij het exporteren van de eerste factuur.'},
            [SELECT]: {label: 'Bestaand artikel kiezen', description: 'Factuurregels gebruiken het artikel dat je hieronder kiest.'},
        },
        noItemsFound: 'Geen factuurartikelen gevonden',
        noItemsFoundDescription: 'Voeg het artikel toe in NetSuite en synchroniseer de verbinding opnieuw.',
        taxPostingAccount: 'Rekening voor belastingen',
        taxPostingAccountDescription: 'Belastingen van geëxporteerde uitgaven worden op deze rekening geboekt.',
        provincialTaxPostingAccount: 'Rekening voor provinciale belastingen',
        provincialTaxPostingAccountDescription: 'Provinciale belastingen van geëxporteerde uitgaven worden op deze rekening geboekt.',
        foreignCurrencyAmount: 'Bedrag in vreemde valuta exporteren',
        foreignCurrencyAmountDescription: 'Onkostendeclaraties houden de valuta waarin elke uitgave is gedaan.',
        nextOpenPeriod: 'Exporteren naar volgende open periode',
        nextOpenPeriodDescription: 'Rapporten van een afgesloten periode gaan naar de volgende open periode.',
    },
    advancedConfig: {
        defaultApprovalAccount: 'NetSuite-standaard',
        reimbursementAccount: 'Terugbetalingsrekening',
        reimbursementAccountDescription: 'Kies de bankrekening die je voor terugbetalingen gebruikt, dan maken wij de betaling in NetSuite.',
        collectionAccount: 'Incassorekening',
        collectionAccountDescription: 'Zodra een factuur is betaald, maken we met deze rekening de betaling in NetSuite.',
        approvalAccount: 'Goedkeuringsrekening crediteuren',
        approvalAccountDescription:
            'Kies de rekening waarop transacties in NetSuite worden goedgekeurd. Als je terugbetaalde rapporten synchroniseert, worden factuurbetalingen er ook op geboekt.',
        expenseReportApproval: 'Goedkeuringsniveau van onkostendeclaraties',
        expenseReportApprovalDescription: 'Tot welk niveau een onkostendeclaratie is goedgekeurd als die in NetSuite aankomt.',
        expenseReportApprovalLevels: {
            [REPORTS.REPORTS_APPROVED_NONE]: {label: 'Standaardvoorkeur van NetSuite'},
            [REPORTS.REPORTS_SUPERVISOR_APPROVED]: {label: 'Alleen goedgekeurd door leidinggevende'},
            [REPORTS.REPORTS_ACCOUNTING_APPROVED]: {label: 'Alleen goedgekeurd door boekhouding'},
            [REPORTS.REPORTS_APPROVED_BOTH]: {label: 'Goedgekeurd door leidinggevende en boekhouding'},
        },
        vendorBillApproval: 'Goedkeuringsniveau van leveranciersfacturen',
        vendorBillApprovalDescription: 'Tot welk niveau een leveranciersfactuur is goedgekeurd als die in NetSuite aankomt.',
        vendorBillApprovalLevels: {
            [BILLS.VENDOR_BILLS_APPROVED_NONE]: {label: 'Standaardvoorkeur van NetSuite'},
            [BILLS.VENDOR_BILLS_APPROVAL_PENDING]: {label: 'Wacht op goedkeuring'},
            [BILLS.VENDOR_BILLS_APPROVED]: {label: 'Goedgekeurd om te boeken'},
        },
        journalEntryApproval: 'Goedkeuringsniveau van journaalposten',
        journalEntryApprovalDescription: 'Tot welk niveau een journaalpost is goedgekeurd als die in NetSuite aankomt.',
        journalEntryApprovalLevels: {
            [JOURNALS.JOURNALS_APPROVED_NONE]: {label: 'Standaardvoorkeur van NetSuite'},
            [JOURNALS.JOURNALS_APPROVAL_PENDING]: {label: 'Wacht op goedkeuring'},
            [JOURNALS.JOURNALS_APPROVED]: {label: 'Goedgekeurd om te boeken'},
        },
        customFormID: "ID's van aangepaste formulieren",
        customFormIDDescription: 'Ledgerra gebruikt het voorkeursformulier in NetSuite, tenzij je een formulier instelt voor wat er wordt geëxporteerd.',
        // Lower-cases the destination because it lands in the middle of the sentence:
        // 'Journaalposten' gives "Formulier-ID voor journaalposten". The whole string is lowered,
        // so a destination containing a proper name or abbreviation would lose those capitals as
        // well.
        customFormIDOf: ({destination}) => `Formulier-ID voor ${destination.toLowerCase()}`,
    },
    tokenInput: {
        title: 'NetSuite instellen',
        formSteps: {
            enableTokenAuthentication: {
                title: 'Authenticatie met tokens inschakelen',
                description: `Ga in NetSuite naar *Setup > Company > Enable Features > SuiteCloud*.

Schakel *Token-based authentication* en *SOAP web services* in en sla op.`,
            },
            installBundle: {
                title: 'Het Ledgerra-pakket installeren',
                description: `Ga in NetSuite naar *Customization > SuiteBundler > Search & Install Bundles*.

Zoek "Ledgerra" en installeer het pakket dat wordt gevonden.`,
            },
            assignRole: {
                title: 'Een gebruiker de rol geven',
                description: `Ga in NetSuite naar *Lists > Employees* en open de gebruiker die Ledgerra gaat verbinden.

Voeg onder *Access* de rol *Ledgerra Integration* toe. Die mag webservices en toegangstokens gebruiken.`,
            },
            createAccessToken: {
                title: 'Een toegangstoken maken',
                description: `Ga in NetSuite naar *Setup > Users/Roles > Access Tokens > New*.

Kies de toepassing *Ledgerra* en de gebruiker en rol van de vorige stap, en sla op.

NetSuite toont *Token ID* en *Token secret* maar één keer. Houd de pagina open tot je beide hebt ingevoerd.`,
            },
            enterCredentials: {
                title: 'Je token invoeren',
                formInputs: {
                    netSuiteAccountID: 'NetSuite-account-ID',
                    netSuiteTokenID: 'Token-ID',
                    netSuiteTokenSecret: 'Tokengeheim',
                },
                netSuiteAccountIDDescription: 'Je vindt die in NetSuite onder *Setup > Company > Company Information*.',
            },
        },
    },
};
