/*
 * Holds the French wording for connecting Sage Intacct, importing its data and managing
 * user-defined dimensions. Plain strings cover fixed text, while three functions build the parts
 * that depend on a mapping or a count. Mapping names exist in two forms: mappingNames is a table
 * of standalone labels keyed by the shared mapping constants, and the mappingTitle function picks
 * wording from the same constants. A new mapping therefore needs an entry in the table and a case
 * in the switch.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Set-up, import and user-defined dimensions of Sage Intacct */
export const intacct: TranslationTable['workspace']['intacct'] = {
    sageIntacctSetup: 'Configuration de Sage Intacct',
    prerequisitesTitle: 'Avant de vous connecter...',
    downloadLedgerraPackage: 'Téléchargez le package Ledgerra pour Sage Intacct',
    followSteps: 'Suivez les étapes de notre guide de connexion à Sage Intacct',
    enterCredentials: 'Saisissez vos identifiants Sage Intacct',
    entity: 'Entité',
    entityDescription: 'Choisissez l’entité dont votre espace de travail utilise les comptes.',
    mappingNames: {
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS]: 'Départements',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES]: 'Classes',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS]: 'Emplacements',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS]: 'Clients',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS]: 'Projets (missions)',
    },
    noTaxSolutions: 'Aucune solution fiscale trouvée',
    noTaxSolutionsDescription: 'Ajoutez une solution fiscale dans Sage Intacct et synchronisez de nouveau la connexion.',
    noDimensionsDescription: 'Les dimensions que votre entreprise a définies dans Sage Intacct peuvent être choisies dans les dépenses et les rapports.',
    employeeDefault: 'Valeur par défaut de l’employé dans Sage Intacct',
    employeeDefaultDescription: 'Le département par défaut de l’employé, s’il existe, sera appliqué à ses dépenses dans Sage Intacct.',
    displayedAsTagDescription: 'Le département pourra être choisi pour chaque dépense du rapport d’un employé.',
    displayedAsReportFieldDescription: 'Le département choisi s’appliquera à toutes les dépenses du rapport d’un employé.',
    // The title arrives as finished wording and is placed unchanged between the strong tags:
    // 'classes' gives "les données Sage Intacct <strong>classes</strong> dans Ledgerra".
    toggleImportTitle: ({mappingTitle}) => html`Choisissez comment gérer les données Sage Intacct <strong>${mappingTitle}</strong> dans Ledgerra.`,
    expenseTypes: 'Types de dépenses',
    expenseTypesDescription: 'Vos types de dépenses Sage Intacct seront importés dans Ledgerra en tant que catégories.',
    accountTypesDescription: 'Votre plan comptable Sage Intacct sera importé dans Ledgerra en tant que catégories.',
    importTaxDescription: 'Importer le taux de taxe sur les achats depuis Sage Intacct.',
    userDefinedDimensions: 'Dimensions définies par l’utilisateur',
    addUserDefinedDimension: 'Ajouter une dimension définie par l’utilisateur',
    integrationName: 'Nom d’intégration',
    dimensionExists: 'Une dimension porte déjà ce nom.',
    removeDimension: 'Retirer la dimension définie par l’utilisateur',
    removeDimensionPrompt: 'Voulez-vous vraiment retirer cette dimension définie par l’utilisateur ?',
    userDefinedDimension: 'Dimension définie par l’utilisateur',
    addAUserDefinedDimension: 'Ajouter une dimension définie par l’utilisateur',
    detailedInstructionsLink: 'Consultez les instructions détaillées',
    detailedInstructionsRestOfSentence: 'pour ajouter des dimensions définies par l’utilisateur.',
    // Returns one function per plural category instead of choosing a form here. French plural
    // rules put 0 as well as 1 in the "one" category, so that form prints the count rather than a
    // fixed 1: 0 reads "0 UDD ajouté", 2 reads "2 UDD ajoutés".
    userDimensionsAdded: () => ({one: (count) => `${count} UDD ajouté`, other: (count) => `${count} UDD ajoutés`}),
    // Each branch returns directly, so no break is needed and the result is a string for whatever
    // name comes in.
    mappingTitle: ({mappingName}) => {
        switch (mappingName) {
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS:
                return 'Départements';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES:
                return 'classes';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS:
                return 'emplacements';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS:
                return 'clients';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS:
                return 'projets (missions)';
            // Catches a name that matches none of the five constants, so a sentence built from the
            // result still has a plural noun instead of "undefined".
            default:
                return 'correspondances';
        }
    },
};
