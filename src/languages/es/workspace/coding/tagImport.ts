/*
 * Gives the Spanish texts for importing tags from a file, either as one list or as several levels.
 * The clear texts and the replace texts describe different moments of loss: the first announce
 * deletion at once, before a file is chosen, the second only when the file is imported. They must
 * not be exchanged, as a user who stops halfway has lost the tags in one case and kept them in the
 * other.
 */
import type {TranslationTable} from '../../../types';

export const tagImport: TranslationTable['workspace']['tagImport'] = {
    choose: '¿Cómo están organizadas tus etiquetas?',
    singleLevel: 'Una lista de etiquetas',
    singleLevelDescription: 'Cada fila del archivo es una etiqueta. Un gasto lleva una de ellas.',
    multiLevel: 'Varios niveles de etiquetas',
    multiLevelDescription: 'Cada columna del archivo es un nivel. Un gasto lleva una etiqueta de cada uno.',
    clearTitle: '¿Eliminar las etiquetas actuales?',
    clearPrompt: 'Todas las etiquetas de este espacio de trabajo se eliminan ahora, antes de elegir un archivo. Quizá quieras descargarlas primero.',
    clearConfirm: 'Eliminar etiquetas y continuar',
    replaceTitle: '¿Reemplazar las etiquetas actuales?',
    replacePrompt: 'Los niveles y etiquetas de tu archivo reemplazarán todos los actuales cuando se importe. Quizá quieras descargarlos primero.',
    download: 'Descargar las etiquetas actuales',
    settingsTitle: 'Niveles de etiquetas',
    containsHeader: 'La primera fila contiene los nombres de los niveles',
    containsHeaderDescription: 'Sin ellos, los niveles se llaman Etiqueta 1, Etiqueta 2, etc.',
    isIndependent: 'Los niveles son independientes entre sí',
    isIndependentDescription: 'Desactívalo si las etiquetas de un nivel solo van con determinadas etiquetas del nivel anterior.',
    isGLAdjacent: 'Hay un código GL junto a cada etiqueta',
    isGLAdjacentDescription: 'Cada nivel ocupa entonces dos columnas del archivo.',
};
