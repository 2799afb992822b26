/*
 * Holds the Dutch texts for setting up QuickBooks Desktop, exporting to it and importing its
 * codings. Sentences and accounting methods that are not specific to this product are imported, so
 * editing one of those also changes the other places that import it. Export options are looked up
 * by the `CONST` account type, with a suffix added for related texts, while other strings have
 * plain names. Some imported sentences appear under both kinds of key, such as the journal entry
 * tax error, and then stay identical because they come from one constant.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {
    CHECK,
    CHECK_LOCATIONS_ERROR,
    CREDIT_CARD_MATCHING,
    JOURNAL_ENTRY,
    JOURNAL_ENTRY_TAX_ERROR,
    VENDOR_ACCOUNT,
    VENDOR_BILL,
    VENDOR_BILL_LOCATIONS_ERROR,
} from './quickbooks';

/**
 * Account types for out-of-pocket expenses, used below to build the keys of `accounts`. The bare
 * value gives the label, and the suffixes "Description", "AccountDescription" and "Error" give the
 * related texts, so code that looks them up must append exactly the same suffix. Not every type
 * has every suffix: JOURNAL_ENTRY has a label and an error here, while its description is in
 * `exportJournalEntryDescription`. The `as const` on each template keeps the exact key in the
 * type; without it the key would widen to string and could no longer be checked by name.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Account types for company card expenses, merged into the same flat `accounts` object as the
 * reimbursable ones. CHECK draws on both sets: its label, account description and error use the
 * reimbursable value, but its description uses this one. A lookup that starts from one set
 * therefore finds all four texts only while both CHECK values are equal, so changing either
 * constant affects these keys. `exportVendorBillDescription` is written out in full below, so
 * edits to the shared VENDOR_BILL text don't reach it.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Desktop */
export const qbd: TranslationTable['workspace']['qbd'] = {
    exportOutOfPocketExpensesDescription: 'Stel in hoe uitgaven uit eigen zak naar QuickBooks Desktop worden geëxporteerd.',
    exportOutOfPocketExpensesCheckToggle: 'Cheques markeren als “later afdrukken”',
    exportDescription: 'Stel in hoe gegevens van Ledgerra naar QuickBooks Desktop worden geëxporteerd.',
    date: 'Exportdatum',
    exportInvoices: 'Facturen exporteren naar',
    exportLedgerraCard: 'Ledgerra Card-transacties exporteren als',
    account: 'Rekening',
    accountDescription: 'Kies waar je journaalposten wilt boeken.',
    accountsPayable: 'Crediteuren',
    accountsPayableDescription: 'Kies waar je leveranciersfacturen wilt maken.',
    bankAccount: 'Bankrekening',
    notConfigured: 'Niet geconfigureerd',
    bankAccountDescription: 'Kies vanaf waar u cheques wilt verzenden.',
    creditCardAccount: 'Creditcardrekening',
    exportDate: {
        label: 'Exportdatum',
        description: 'Gebruik deze datum bij het exporteren van rapporten naar QuickBooks Desktop.',
        values: {
            [CONST.QUICKBOOKS_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Datum van laatste uitgave',
                description: 'Datum van de meest recente uitgave in het rapport.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_EXPORTED]: {
                label: 'Exportdatum',
                description: 'Datum waarop het rapport naar QuickBooks Desktop is geëxporteerd.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_SUBMITTED]: {
                label: 'Indieningsdatum',
                description: 'Datum waarop het rapport ter goedkeuring is ingediend.',
            },
        },
    },
    exportCheckDescription: CHECK,
    exportJournalEntryDescription: JOURNAL_ENTRY,
    exportVendorBillDescription:
        'We maken voor elk Ledgerra-rapport een gespecificeerde leveranciersfactuur en voegen die toe aan de rekening hieronder. Als deze periode is afgesloten, boeken we op de 1e van de volgende open periode.',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop ondersteunt geen belastingen bij het exporteren van journaalposten. Omdat belastingen in je werkruimte zijn ingeschakeld, is deze exportoptie niet beschikbaar.',
    outOfPocketTaxEnabledError: JOURNAL_ENTRY_TAX_ERROR,
    accounts: {
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Creditcard',
        [REIMBURSABLE.VENDOR_BILL]: 'Leveranciersfactuur',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Journaalpost',
        [REIMBURSABLE.CHECK]: 'Controleren',
        [`${NON_REIMBURSABLE.CHECK}Description` as const]: CHECK,
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Kies waar je creditcardtransacties wilt exporteren.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.CHECK}AccountDescription` as const]: 'Kies vanaf waar u cheques wilt verzenden.',
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    noAccountsFound: 'Geen accounts gevonden',
    noAccountsFoundDescription: 'Voeg de rekening toe in QuickBooks Desktop en synchroniseer de verbinding opnieuw',
    qbdSetup: 'QuickBooks Desktop instellen',
    requiredSetupDevice: {
        title: 'Kan vanaf dit apparaat geen verbinding maken',
        body1: 'Je moet deze verbinding instellen vanaf de computer waarop je bedrijfsbestand van QuickBooks Desktop staat.',
        body2: 'Zodra je verbonden bent, kun je overal vandaan synchroniseren en exporteren.',
    },
    showSetupLink: 'Installatielink tonen',
    setupPage: {
        title: 'Open deze link om verbinding te maken',
        body: 'Open de volgende link op de computer waarop QuickBooks Desktop draait om het instellen te voltooien.',
        setupErrorTitle: 'Er ging iets mis',
        // Returns markup for an HTML renderer. The link is placed directly in the `href`, so the
        // caller has to pass a complete address. The sentence sits inside two nested custom tags
        // that set its style and alignment; they must stay balanced and close in reverse order
        // when the text is changed.
        setupErrorBody: ({dovettaLink}) =>
            html`<muted-text><centered-text>De QuickBooks Desktop-verbinding werkt op dit moment niet. Probeer het later opnieuw of <a href="${dovettaLink}">neem contact op met Dovetta</a> als het probleem zich blijft voordoen.</centered-text></muted-text>`,
    },
    importDescription: 'Kies welke coderingen je uit QuickBooks Desktop naar Ledgerra wilt importeren.',
    classes: 'Klassen',
    items: 'Artikelen',
    customers: 'Klanten/projecten',
    exportCompanyCardsDescription: 'Stel in hoe aankopen met de bedrijfskaart naar QuickBooks Desktop worden geëxporteerd.',
    defaultVendorDescription: 'Stel een standaardleverancier in die bij het exporteren geldt voor alle creditcardtransacties.',
    accountsDescription: 'Je rekeningschema uit QuickBooks Desktop wordt in Ledgerra geïmporteerd als categorieën.',
    accountsSwitchTitle: 'Kies of nieuwe rekeningen worden geïmporteerd als ingeschakelde of uitgeschakelde categorieën.',
    accountsSwitchDescription: 'Ingeschakelde categorieën kunnen door leden worden gekozen als ze uitgaven maken.',
    classesDescription: 'Kies wat Ledgerra doet met klassen uit QuickBooks Desktop.',
    tagsDisplayedAsDescription: 'Regelniveau',
    reportFieldsDisplayedAsDescription: 'Rapportniveau',
    customersDescription: 'Kies wat Ledgerra doet met klanten/projecten uit QuickBooks Desktop.',
    advancedConfig: {
        autoSyncDescription: 'Ledgerra synchroniseert elke dag automatisch met QuickBooks Desktop.',
        createEntities: 'Entiteiten automatisch maken',
        createEntitiesDescription: 'Ledgerra maakt automatisch leveranciers in QuickBooks Desktop als ze nog niet bestaan.',
    },
    itemsDescription: 'Kies wat Ledgerra doet met artikelen uit QuickBooks Desktop.',
    accountingMethods,
};
