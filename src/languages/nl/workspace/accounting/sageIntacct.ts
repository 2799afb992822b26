/*
 * Holds the Dutch wording for exporting reports to Sage Intacct as one object, checked against the
 * entry of the same name in the translation table. The choices for the export date and for both
 * kinds of expenses are keyed by values from CONST, so code that has an option value can look up
 * its text directly, and a changed constant takes its key along. Each date choice carries a label
 * and a description, while an expense choice is a single string. The texts for accounting methods
 * come from a sibling module and are put in as they are.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';

/** Export and advanced settings of Sage Intacct */
export const sageIntacct: TranslationTable['workspace']['sageIntacct'] = {
    preferredExporter: 'Voorkeursexporteur',
    taxSolution: 'Belastingoplossing',
    notConfigured: 'Niet geconfigureerd',
    exportDate: {
        label: 'Exportdatum',
        description: 'Gebruik deze datum bij het exporteren van rapporten naar Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Datum van laatste uitgave',
                description: 'Datum van de meest recente uitgave in het rapport.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.EXPORTED]: {
                label: 'Exportdatum',
                description: 'Datum waarop het rapport naar Sage Intacct is geëxporteerd.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.SUBMITTED]: {
                label: 'Indieningsdatum',
                description: 'Datum waarop het rapport ter goedkeuring is ingediend.',
            },
        },
    },
    reimbursableExpenses: {
        description: 'Stel in hoe uitgaven uit eigen zak naar Sage Intacct worden geëxporteerd.',
        values: {
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT]: 'Onkostendeclaraties',
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Leveranciersfacturen',
        },
    },
    nonReimbursableExpenses: {
        description: 'Stel in hoe aankopen met de bedrijfskaart naar Sage Intacct worden geëxporteerd.',
        values: {
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE]: 'Creditcards',
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Leveranciersfacturen',
        },
    },
    creditCardAccount: 'Creditcardrekening',
    defaultVendor: 'Standaardleverancier',
    // Builds one sentence for both vendor settings by switching a prefix. With true the prefix is
    // empty and the text speaks of "vergoedbare uitgaven"; with false it becomes "niet-vergoedbare
    // uitgaven". The hyphen belongs to the prefix and no space follows the placeholder, since
    // either would break the Dutch compound. An undefined argument is falsy and so gives the
    // "niet-" wording.
    defaultVendorDescription: (isReimbursable) =>
        `Stel een standaardleverancier in die wordt toegepast op ${isReimbursable ? '' : 'niet-'}vergoedbare uitgaven waarvoor geen overeenkomende leverancier bestaat in Sage Intacct.`,
    exportDescription: 'Stel in hoe gegevens van Ledgerra naar Sage Intacct worden geëxporteerd.',
    exportPreferredExporterNote:
        'De voorkeursexporteur kan elke beheerder van de werkruimte zijn, maar moet ook domeinbeheerder zijn als je in de domeininstellingen verschillende exportrekeningen voor afzonderlijke bedrijfskaarten instelt.',
    exportPreferredExporterSubNote: 'Zodra dit is ingesteld, ziet de voorkeursexporteur te exporteren rapporten in zijn of haar account.',
    noAccountsFound: 'Geen accounts gevonden',
    noAccountsFoundDescription: 'Voeg de rekening toe in Sage Intacct en synchroniseer de verbinding opnieuw',
    autoSync: 'Automatisch synchroniseren',
    autoSyncDescription: 'Ledgerra synchroniseert elke dag automatisch met Sage Intacct.',
    inviteEmployees: 'Medewerkers uitnodigen',
    inviteEmployeesDescription:
        'Importeer Sage Intacct-medewerkersrecords en nodig medewerkers uit voor deze werkruimte. Je goedkeuringsworkflow staat standaard op goedkeuring door de manager en kan verder worden ingesteld op de pagina Leden.',
    syncReimbursedReports: 'Terugbetaalde rapporten synchroniseren',
    syncReimbursedReportsDescription:
        'Telkens als een rapport via Ledgerra ACH wordt betaald, wordt de bijbehorende factuurbetaling gemaakt in de Sage Intacct-rekening hieronder.',
    paymentAccount: 'Betaalrekening van Sage Intacct',
    accountingMethods,
};
