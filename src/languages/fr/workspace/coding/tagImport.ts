/*
 * Supplies the French texts for importing tags from a file: choosing between one list and several
 * levels, warning about the loss of current tags, and describing how the file is laid out. The two
 * warnings differ in timing. The one under clearPrompt announces deletion before a file is chosen,
 * the one under replacePrompt a replacement once the import is done.
 */
import type {TranslationTable} from '../../../types';

/**
 * The layout options change how columns are counted: with GL codes beside the tags, three levels
 * take up six columns.
 */
export const tagImport: TranslationTable['workspace']['tagImport'] = {
    choose: 'Comment vos tags sont-ils organisés ?',
    singleLevel: 'Une seule liste de tags',
    singleLevelDescription: 'Chaque ligne du fichier est un tag. Une dépense en reçoit un.',
    multiLevel: 'Plusieurs niveaux de tags',
    multiLevelDescription: 'Chaque colonne du fichier est un niveau. Une dépense reçoit un tag de chacun.',
    clearTitle: 'Supprimer les tags actuels ?',
    clearPrompt: 'Tous les tags de cet espace de travail sont supprimés maintenant, avant le choix du fichier. Vous voudrez peut-être les télécharger d’abord.',
    clearConfirm: 'Supprimer les tags et continuer',
    replaceTitle: 'Remplacer les tags actuels ?',
    replacePrompt:
        'Une fois importés, les niveaux et les tags de votre fichier remplacent tous ceux d’aujourd’hui. Vous voudrez peut-être les télécharger d’abord.',
    download: 'Télécharger les tags actuels',
    settingsTitle: 'Niveaux de tags',
    containsHeader: 'La première ligne contient les noms des niveaux',
    containsHeaderDescription: 'Sans eux, les niveaux s’appellent Tag 1, Tag 2, etc.',
    isIndependent: 'Les niveaux sont indépendants les uns des autres',
    isIndependentDescription: 'Désactivez cette option si les tags d’un niveau ne vont qu’avec certains tags du niveau précédent.',
    isGLAdjacent: 'Un code GL figure à côté de chaque tag',
    isGLAdjacentDescription: 'Chaque niveau occupe alors deux colonnes du fichier.',
};
