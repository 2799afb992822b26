/*
 * Holds the Dutch texts for connecting Sage Intacct, choosing how its data is imported and
 * managing user-defined dimensions. Most entries are fixed strings; the few functions fill in a
 * mapping noun or a count when called. Mapping names exist in two forms, a capitalised lookup for
 * standalone labels and a switch that returns lower-case nouns for use inside a sentence. Both are
 * keyed by the same `CONST` mappings, so a new mapping needs an entry in each. The instructions
 * link text and the rest of its sentence are separate strings, and the second starts with a space
 * so that they join correctly.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Set-up, import and user-defined dimensions of Sage Intacct */
export const intacct: TranslationTable['workspace']['intacct'] = {
    sageIntacctSetup: 'Sage Intacct instellen',
    prerequisitesTitle: 'Voordat je verbinding maakt...',
    downloadLedgerraPackage: 'Download het Ledgerra-pakket voor Sage Intacct',
    followSteps: 'Volg de stappen in onze instructies ‘How-to: Connect to Sage Intacct’',
    enterCredentials: 'Voer je inloggegevens van Sage Intacct in',
    entity: 'Entiteit',
    entityDescription: 'Kies de entiteit met wier boekhouding je werkruimte werkt.',
    mappingNames: {
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS]: 'Afdelingen',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES]: 'Klassen',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS]: 'Locaties',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS]: 'Klanten',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS]: 'Projecten (opdrachten)',
    },
    noTaxSolutions: 'Geen belastingoplossingen gevonden',
    noTaxSolutionsDescription: 'Voeg een belastingoplossing toe in Sage Intacct en synchroniseer de verbinding opnieuw.',
    noDimensionsDescription: 'Dimensies die je bedrijf in Sage Intacct heeft gedefinieerd, kunnen bij uitgaven en rapporten worden gekozen.',
    employeeDefault: 'Standaard van Sage Intacct-medewerker',
    employeeDefaultDescription: 'De standaardafdeling van de medewerker wordt in Sage Intacct toegepast op diens uitgaven, als die er is.',
    displayedAsTagDescription: 'De afdeling kan worden gekozen voor elke afzonderlijke uitgave in het rapport van een medewerker.',
    displayedAsReportFieldDescription: 'De gekozen afdeling geldt voor alle uitgaven in het rapport van een medewerker.',
    // The result contains markup, so it has to be rendered as HTML rather than plain text. The
    // hyphen ties the noun to the product name: 'klassen' gives "Sage
    // Intacct-<strong>klassen</strong>", which is why a lower-case plural fits here.
    toggleImportTitle: ({mappingTitle}) => html`Kies hoe je Sage Intacct-<strong>${mappingTitle}</strong> in Ledgerra wilt afhandelen.`,
    expenseTypes: 'Uitgavensoorten',
    expenseTypesDescription: 'Je uitgavensoorten uit Sage Intacct worden in Ledgerra geïmporteerd als categorieën.',
    accountTypesDescription: 'Je rekeningschema uit Sage Intacct wordt in Ledgerra geïmporteerd als categorieën.',
    importTaxDescription: 'Importeer het belastingtarief voor aankopen uit Sage Intacct.',
    userDefinedDimensions: 'Door gebruiker gedefinieerde dimensies',
    addUserDefinedDimension: 'Door gebruiker gedefinieerde dimensie toevoegen',
    integrationName: 'Integratienaam',
    dimensionExists: 'Er bestaat al een dimensie met deze naam.',
    removeDimension: 'Door gebruiker gedefinieerde dimensie verwijderen',
    removeDimensionPrompt: 'Weet je zeker dat je deze door de gebruiker gedefinieerde dimensie wilt verwijderen?',
    userDefinedDimension: 'Door gebruiker gedefinieerde dimensie',
    addAUserDefinedDimension: 'Voeg een door de gebruiker gedefinieerde dimensie toe',
    detailedInstructionsLink: 'Bekijk uitgebreide instructies',
    detailedInstructionsRestOfSentence: ' over het toevoegen van door de gebruiker gedefinieerde dimensies.',
    // Takes no count itself: it returns both plural forms, and `other` receives the number later.
    // A count of 3 gives "3 UDD's toegevoegd", while `one` has its 1 written into the text.
    userDimensionsAdded: () => ({one: '1 UDD toegevoegd', other: (count: number) => `${count} UDD's toegevoegd`}),
    // Lower-case counterpart of `mappingNames`: DEPARTMENTS gives 'afdelingen' here and
    // 'Afdelingen' there.
    mappingTitle: ({mappingName}) => {
        switch (mappingName) {
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS:
                return 'afdelingen';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES:
                return 'klassen';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS:
                return 'locaties';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS:
                return 'klanten';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS:
                return 'projecten (opdrachten)';
            // Any mapping without its own case gets the general word 'koppelingen', so the
            // function returns usable text for a newly added mapping instead of undefined, and the
            // gap raises no error at run time.
            default:
                return 'koppelingen';
        }
    },
};
