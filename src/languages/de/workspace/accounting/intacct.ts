/*
 * German texts for setting up Sage Intacct and choosing what to import from it. Mapping names
 * exist twice: as a table keyed by constant and as a function with a fallback. Some sentences are
 * split around a link, so their second half begins with a space that must stay.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/**
 * Keys `mappingNames` and drives the switch in `mappingTitle`. A new mapping needs a text in both,
 * or the function falls back to "Zuordnungen".
 */
const {MAPPINGS} = CONST.SAGE_INTACCT_CONFIG;

/**
 * The department descriptions speak of "Abteilung" in fixed words, so they don't fit other
 * mappings.
 */
export const intacct: TranslationTable['workspace']['intacct'] = {
    sageIntacctSetup: 'Sage Intacct-Einrichtung',
    prerequisitesTitle: 'Bevor du verbindest …',
    downloadLedgerraPackage: 'Lade das Ledgerra-Paket für Sage Intacct herunter',
    followSteps: 'Folge den Schritten in unserer Anleitung zur Verbindung mit Sage Intacct',
    enterCredentials: 'Gib deine Sage Intacct-Zugangsdaten ein',
    entity: 'Einheit',
    entityDescription: 'Wähle die Einheit aus, mit deren Büchern dein Workspace arbeitet.',
    mappingNames: {
        [MAPPINGS.DEPARTMENTS]: 'Abteilungen',
        [MAPPINGS.CLASSES]: 'Klassen',
        [MAPPINGS.LOCATIONS]: 'Standorte',
        [MAPPINGS.CUSTOMERS]: 'Kunden',
        [MAPPINGS.PROJECTS]: 'Projekte (Jobs)',
    },
    noTaxSolutions: 'Keine Steuerlösungen gefunden',
    noTaxSolutionsDescription: 'Füge in Sage Intacct eine Steuerlösung hinzu und synchronisiere die Verbindung erneut.',
    noDimensionsDescription: 'Dimensionen, die dein Unternehmen in Sage Intacct definiert hat, können für Ausgaben und Berichte ausgewählt werden.',
    employeeDefault: 'Sage Intacct-Mitarbeiterstandard',
    employeeDefaultDescription: 'Falls vorhanden, wird in Sage Intacct die Standardabteilung der jeweiligen Person auf ihre Ausgaben angewendet.',
    displayedAsTagDescription: 'Die Abteilung kann für jede einzelne Ausgabe in einem Bericht ausgewählt werden.',
    displayedAsReportFieldDescription: 'Die ausgewählte Abteilung gilt für alle Ausgaben in einem Bericht.',
    // The hyphen before the tag joins the title to the product name: "Abteilungen" reads as "Sage
    // Intacct-Abteilungen", with only the title in bold. The title has to be a plural noun to fit
    // "die".
    toggleImportTitle: ({mappingTitle}) => html`Lege fest, wie Ledgerra die Sage Intacct-<strong>${mappingTitle}</strong> übernimmt.`,
    expenseTypes: 'Ausgabenarten',
    expenseTypesDescription: 'Deine Ausgabenarten aus Sage Intacct werden als Kategorien in Ledgerra importiert.',
    accountTypesDescription: 'Dein Kontenplan aus Sage Intacct wird als Kategorien in Ledgerra importiert.',
    importTaxDescription: 'Vorsteuersatz aus Sage Intacct importieren.',
    userDefinedDimensions: 'Benutzerdefinierte Dimensionen',
    addUserDefinedDimension: 'Benutzerdefinierte Dimension hinzufügen',
    integrationName: 'Name der Integration',
    dimensionExists: 'Eine Dimension mit diesem Namen existiert bereits.',
    removeDimension: 'Benutzerdefinierte Dimension entfernen',
    removeDimensionPrompt: 'Möchtest du diese benutzerdefinierte Dimension wirklich entfernen?',
    userDefinedDimension: 'Benutzerdefinierte Dimension',
    addAUserDefinedDimension: 'Benutzerdefinierte Dimension hinzufügen',
    detailedInstructionsLink: 'Ausführliche Anleitung ansehen',
    detailedInstructionsRestOfSentence: ' zum Hinzufügen benutzerdefinierter Dimensionen.',
    // Returns both plural forms instead of a finished text; the count is applied later. 1 gives "1
    // UDD hinzugefügt", and calling `other` with 3 gives "3 UDDs hinzugefügt".
    userDimensionsAdded: () => ({one: '1 UDD hinzugefügt', other: (count) => `${count} UDDs hinzugefügt`}),
    // Gives the same words as `mappingNames`, so change both together. Unlike the table, it also
    // answers for an unknown mapping, with the general "Zuordnungen".
    mappingTitle: ({mappingName}) => {
        switch (mappingName) {
            case MAPPINGS.DEPARTMENTS:
                return 'Abteilungen';
            case MAPPINGS.CLASSES:
                return 'Klassen';
            case MAPPINGS.LOCATIONS:
                return 'Standorte';
            case MAPPINGS.CUSTOMERS:
                return 'Kunden';
            case MAPPINGS.PROJECTS:
                return 'Projekte (Jobs)';
            default:
                return 'Zuordnungen';
        }
    },
};
