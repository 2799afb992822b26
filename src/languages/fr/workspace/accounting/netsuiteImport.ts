/*
 * Supplies the French wording for what NetSuite data a workspace imports and how it is displayed:
 * departments, classes, locations, customers, projects, taxes, and custom segments, records and
 * lists. Most entries are fixed strings, while a few functions fit field names or import types
 * into a sentence. The custom segment and custom list sections follow the same pattern of list
 * page, removal prompt, field names and add form. Their helpText begins with a space because it
 * continues the sentence opened by helpLinkText, and trimming it would run the two together.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/** Labels begin with a capital letter. */
const inSentence = (label: string) => `${label.charAt(0).toLowerCase()}${label.slice(1)}`;

/** What comes from NetSuite into a workspace */
export const netsuiteImport: TranslationTable['workspace']['netsuite']['import'] = {
    departments: 'Départements',
    classes: 'Classes',
    locations: 'Emplacements',
    // The sentence supplies the plural article "les", which suits both genders, so field has to be
    // a plural noun. 'Départements' becomes "Choisissez comment gérer les départements NetSuite
    // dans Ledgerra.", and 'Classes' fits in the same way. A singular label would break the
    // agreement.
    mappingDescription: ({field}) => `Choisissez comment gérer les ${field.toLowerCase()} NetSuite dans Ledgerra.`,
    customersAndProjects: 'Clients et projets',
    customersAndProjectsDescription: 'Choisissez comment gérer les clients et les projets NetSuite dans Ledgerra.',
    importCustomers: 'Importer les clients',
    importJobs: 'Importer les projets',
    crossSubsidiaryCustomers: 'Clients de toutes les filiales',
    crossSubsidiaryCustomersDescription: 'Importer aussi les clients des autres filiales.',
    taxesDescription: 'Importer les groupes de taxes depuis NetSuite.',
    customersOrJobs: {
        customers: 'clients',
        jobs: 'projets',
        // Joins the chosen fields with "et" and adds the import type after a comma. The fields
        // 'clients' and 'projets' with type 'Tags' give "clients et projets, Tags", while
        // 'clients' alone gives "clients, Tags" because join adds no separator to a single item.
        // An empty list would leave the text starting with the comma, so at least one field is
        // expected. The customers and jobs words above are lower case to suit use inside a phrase.
        label: ({importFields, importType}) => `${importFields.join(' et ')}, ${importType}`,
    },
    importTypes: {
        TAG: {label: 'Tags', description: 'Par ligne de dépense'},
        REPORT_FIELD: {label: 'Champs de rapport', description: 'Par rapport'},
        NETSUITE_DEFAULT: {
            label: 'Valeur par défaut de l’employé dans NetSuite',
            description: 'Non importée dans Ledgerra, appliquée à l’exportation',
        },
    },
    importCustomFields: {
        // The types are joined exactly as given, so their letter case is up to the caller: 'tags'
        // and 'champs de rapport' give "En tant que tags et champs de rapport". Three types would
        // repeat "et" between each pair instead of using commas. With an empty array the phrase
        // stops after "que", so it needs at least one type.
        label: ({importedTypes}) => `En tant que ${importedTypes.join(' et ')}`,
        chooseOptionBelow: 'Choisissez une option ci-dessous :',
        confirmTitle: 'Vérifions encore une fois',
        // The field name follows a colon instead of an article, so the sentence works for
        // masculine and feminine names alike. For example, 'Nom' gives "Veuillez renseigner :
        // nom". An empty name would leave nothing after the colon.
        requiredFieldError: ({fieldName}) => `Veuillez renseigner : ${inSentence(fieldName)}`,
        customSegments: {
            title: 'Segments/enregistrements personnalisés',
            addText: 'Ajouter un segment/enregistrement personnalisé',
            recordTitle: 'Segment/enregistrement personnalisé',
            emptyTitle: 'Aucun segment ni enregistrement personnalisé',
            emptySubtitle: 'Ajoutez-en un, et ses valeurs arriveront dans votre espace de travail à la prochaine synchronisation.',
            helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
            helpLinkText: 'Consultez les instructions détaillées',
            helpText: ' pour importer des segments et des enregistrements personnalisés.',
            removeTitle: 'Retirer le segment/enregistrement personnalisé',
            removePrompt: 'Voulez-vous vraiment retirer ce segment/enregistrement personnalisé ? Ses valeurs ne seront plus importées.',
            fields: {segmentName: 'Nom', internalID: 'ID interne', scriptID: 'ID de script', mapping: 'Affiché en tant que'},
            addForm: {
                segmentRecordType: 'Voulez-vous ajouter un segment ou un enregistrement personnalisé ?',
                segmentType: 'Type',
                segmentTitle: 'Segment personnalisé',
                recordTitle: 'Enregistrement personnalisé',
                customSegmentNameTitle: 'Quel est le nom du segment personnalisé ?',
                customRecordNameTitle: 'Quel est le nom de l’enregistrement personnalisé ?',
                customSegmentNameHelp: 'Vous le trouvez dans NetSuite sous *Customizations > Links, Records & Fields > Custom Segments*.',
                customRecordNameHelp: 'Vous le trouvez en saisissant *Transaction Column Field* dans la recherche globale de NetSuite.',
                customSegmentInternalIDTitle: 'Quel est l’ID interne ?',
                customRecordInternalIDTitle: 'Quel est l’ID interne ?',
                customSegmentInternalIDHelp:
                    'Activez les ID internes dans NetSuite sous *Home > Set Preferences > Show Internal ID*. L’ID figure alors dans la liste des segments personnalisés.',
                customRecordInternalIDHelp:
                    'Saisissez « Transaction Line Fields » dans la recherche globale de NetSuite et ouvrez l’enregistrement personnalisé. Son ID interne figure à gauche.',
                customSegmentScriptIDTitle: 'Quel est l’ID de script ?',
                customRecordScriptIDTitle: 'Quel est l’ID de colonne de transaction ?',
                customSegmentScriptIDHelp: `Ouvrez le segment personnalisé dans NetSuite.

Pour les *tags*, prenez le *Field ID* sous *Application and Sourcing > Transaction Columns*. Pour les *champs de rapport*, prenez celui sous *Transactions*.`,
                customRecordScriptIDHelp: 'Ouvrez l’enregistrement personnalisé dans NetSuite sous *Transaction Line Fields*. Son ID commence par « custcol ».',
                customSegmentMappingTitle: 'Comment afficher ce segment personnalisé dans Ledgerra ?',
                customRecordMappingTitle: 'Comment afficher cet enregistrement personnalisé dans Ledgerra ?',
            },
            errors: {
                // One message serves segments and records together, so it names both and puts the
                // field in parentheses, where no gender agreement is needed. With 'Nom' the ending
                // reads "cette valeur (nom)". The function formats the message and does no
                // duplicate check itself, so the caller must have found the clash first.
                uniqueFieldError: ({fieldName}) => `Un segment ou un enregistrement personnalisé utilise déjà cette valeur (${inSentence(fieldName)})`,
            },
        },
        customLists: {
            title: 'Listes personnalisées',
            addText: 'Ajouter une liste personnalisée',
            recordTitle: 'Liste personnalisée',
            emptyTitle: 'Aucune liste personnalisée',
            emptySubtitle: 'Ajoutez-en une, et ses valeurs arriveront dans votre espace de travail à la prochaine synchronisation.',
            helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
            helpLinkText: 'Consultez les instructions détaillées',
            helpText: ' pour importer des listes personnalisées.',
            removeTitle: 'Retirer la liste personnalisée',
            removePrompt: 'Voulez-vous vraiment retirer cette liste personnalisée ? Ses valeurs ne seront plus importées.',
            fields: {listName: 'Nom', internalID: 'ID interne', transactionFieldID: 'ID du champ de transaction', mapping: 'Affiché en tant que'},
            addForm: {
                listNameTitle: 'Choisissez une liste personnalisée',
                noListsFound: 'Aucune liste personnalisée trouvée',
                noListsFoundDescription: 'Ajoutez la liste dans NetSuite et synchronisez de nouveau la connexion.',
                transactionFieldIDTitle: 'Quel est l’ID du champ de transaction ?',
                transactionFieldIDHelp: `Saisissez « Transaction Line Fields » dans la recherche globale de NetSuite et ouvrez le champ qui utilise la liste.

Son ID figure à gauche et commence par « custcol ».`,
                mappingTitle: 'Comment afficher cette liste personnalisée dans Ledgerra ?',
            },
        },
    },
};
