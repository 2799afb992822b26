import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;

export const spreadsheet: TranslationTable['spreadsheet'] = {
    chooseColumns: () => ({
        one: (count) => `Le fichier contient ${count} ligne. Vérifiez ce que contient chaque colonne.`,
        other: (count) => `Le fichier contient ${count.toLocaleString('fr')} lignes. Vérifiez ce que contient chaque colonne.`,
    }),
    chooseSpreadsheet: '<muted-text>Choisissez un fichier avec une ligne par élément.</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>Choisissez un fichier avec une colonne par niveau. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Voir un exemple</a>.</muted-text>`,
    columnName: ({name}) => `Colonne ${name}`,
    columns: {
        amount: 'Montant',
        approvesTo: 'Transmet à',
        destination: 'Destination',
        enabled: 'Activé',
        ignored: 'Ignorer cette colonne',
        submitsTo: 'Soumet à',
    },
    containsHeader: 'La première ligne contient les titres',
    downloadCSV: 'Télécharger le CSV',
    dragAndDrop: '<muted-text>Déposez ici un fichier avec une ligne par élément, ou choisissez-le ci-dessous.</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>Déposez ici un fichier avec une colonne par niveau, ou choisissez-le ci-dessous. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Voir un exemple</a>.</muted-text>`,
    emptyMappedField: ({fieldName, row}) => `Le champ « ${fieldName} » est vide à la ligne ${row}. Remplissez-le et réessayez.`,
    emptySheet: 'La première feuille de ce fichier est vide. Choisissez un fichier qui contient du texte.',
    encoding: 'Des lettres s’affichent mal ? Choisissez où le fichier a été écrit.',
    encodings: {central: 'Europe centrale', chinese: 'Chine', japanese: 'Japon', mac: 'Anciens logiciels Mac', western: 'Europe de l’Ouest, Amériques'},
    fieldNotMapped: ({fieldName}) => `Aucune colonne n’est associée à un champ obligatoire (« ${fieldName} »). Vérifiez et réessayez.`,
    formula: ({row}) => `La ligne ${row} contient une formule sans résultat. Ouvrez le fichier dans un tableur, enregistrez-le, puis choisissez-le de nouveau.`,
    import: 'Importer une feuille de calcul',
    importCategoriesSuccessfulDescription: ({categories}) => (categories === 1 ? '1 catégorie a été ajoutée.' : `${categories} catégories ont été ajoutées.`),
    importFailedDescription: 'Vérifiez que tous les champs sont bien remplis et réessayez. Si le problème persiste, contactez Dovetta.',
    importFailedTitle: 'Échec de l’importation',
    importMultiLevelTagsSuccessfulDescription: 'Les tags à plusieurs niveaux ont été ajoutés.',
    importPerDiemRates: 'Importer des taux d’indemnité journalière',
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? '1 taux d’indemnité journalière a été ajouté.' : `${rates} taux d’indemnité journalière ont été ajoutés.`,
    importRows: () => ({one: (count) => `Importer ${count} ligne`, other: (count) => `Importer ${count.toLocaleString('fr')} lignes`}),
    importSpreadsheet: 'Importer une feuille de calcul',
    importSpreadsheetLibraryError: 'Le lecteur de feuilles de calcul n’a pas pu être chargé. Vérifiez votre connexion Internet et réessayez.',
    importSuccessfulTitle: 'Importation réussie',
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? '1 tag a été ajouté.' : `${tags} tags ont été ajoutés.`),
    invalidFileMessage: 'Nous ne pouvons pas lire ce fichier. Vérifiez qu’il s’agit d’une feuille de calcul non vide, puis réessayez.',
    longRow: ({row}) => `La ligne ${row} a plus de cellules qu’il n’y a de titres. Mettez entre guillemets les montants à virgule, comme "28,50".`,
    neededColumns: ({columns}) => `Colonnes nécessaires : ${columns}.`,
    noAmount: ({amount, row}) => `La ligne ${row} contient « ${amount} » comme montant, ce qui n’est pas un nombre. Écrivez les montants sous la forme 12,50.`,
    noCurrency: ({currency, row}) => `La ligne ${row} contient « ${currency} » comme devise. Écrivez ses trois lettres, par exemple EUR.`,
    noLogin: ({login, row}) => `La ligne ${row} contient « ${login} », qui n’est ni une adresse e-mail ni un numéro de téléphone avec son indicatif de pays.`,
    noRole: ({role, row}) => `La ligne ${row} contient « ${role} » comme rôle. Écrivez « Admin », « Auditeur » ou « Membre ».`,
    noRows: 'Il n’y a rien sous les titres. Choisissez un fichier qui a d’autres lignes, ou indiquez que la première ne contient pas de titres.',
    noYesOrNo: ({row, value}) => `La ligne ${row} contient « ${value} » là où l’élément est activé ou désactivé. Écrivez « Oui » ou « Non ».`,
    severalCurrencies: ({currency, destination, row}) =>
        `La ligne ${row} indique ${currency} pour « ${destination} », qui a une autre devise plus haut. Donnez une seule devise à chaque destination.`,
    singleFieldMultipleColumns: ({fieldName}) => `Un même champ (« ${fieldName} ») est associé à plusieurs colonnes. Vérifiez et réessayez.`,
    sizeNotMet: 'Ce fichier est vide. Veuillez en choisir un autre.',
    textNeeded: 'Les tags à plusieurs niveaux viennent d’un fichier texte. Enregistrez votre feuille de calcul au format CSV et choisissez ce fichier.',
    tooLarge: 'Une fois décompressé, ce fichier contient bien plus qu’une liste. N’enregistrez que sa première feuille et réessayez.',
    tooManyRows: ({limit}) => `Ce fichier contient plus de ${limit.toLocaleString('fr')} lignes. Répartissez-les dans plusieurs fichiers.`,
    unclearAmount: ({amount, row}) =>
        `La ligne ${row} contient « ${amount} », qui peut désigner deux montants. Écrivez-le avec deux décimales, sous la forme 1234,00.`,
    upload: 'Importer une feuille de calcul',
    importMemberConfirmation: () => ({
        one: (count) =>
            `Veuillez confirmer les informations ci-dessous pour ${count} nouveau membre de l’espace de travail, ajouté par cette importation. Les membres existants ne recevront ni changement de rôle ni message d’invitation.`,
        other: (count) =>
            `Veuillez confirmer les informations ci-dessous pour les ${count} nouveaux membres de l’espace de travail, ajoutés par cette importation. Les membres existants ne recevront ni changement de rôle ni message d’invitation.`,
    }),
    importMembersSuccessfulDescription: ({added, updated}) => {
        if (!added && !updated) {
            return 'Aucun membre n’a été ajouté ou mis à jour.';
        }
        if (added && updated) {
            return `${added} ${added > 1 ? 'membres' : 'membre'} ajouté, ${updated} ${updated > 1 ? 'membres' : 'membre'} mis à jour.`;
        }
        if (updated) {
            return updated > 1 ? `${updated} membres ont été mis à jour.` : '1 membre a été mis à jour.';
        }
        return added > 1 ? `${added} membres ont été ajoutés.` : '1 membre a été ajouté.';
    },
};
