/*
 * Supplies the Italian texts for importing tags from a file, all of them fixed strings. The first
 * question decides how the file is read: with a single list each row is a tag, with several levels
 * each column is a level. Warnings about existing tags and the options for levels follow.
 */
import type {TranslationTable} from '../../../types';

/**
 * The clear and replace texts are not interchangeable: clearing deletes the tags at once, before a
 * file is chosen, while replacing happens only after the import. With isGLAdjacent each level
 * takes two columns, so three levels fill six.
 */
export const tagImport: TranslationTable['workspace']['tagImport'] = {
    choose: 'Come sono organizzati i tuoi tag?',
    singleLevel: 'Un solo elenco di tag',
    singleLevelDescription: 'Ogni riga del file è un tag. Una spesa ne riceve uno.',
    multiLevel: 'Più livelli di tag',
    multiLevelDescription: 'Ogni colonna del file è un livello. Una spesa riceve un tag di ognuno.',
    clearTitle: 'Eliminare i tag attuali?',
    clearPrompt: 'Tutti i tag di questo workspace vengono eliminati ora, prima che tu scelga un file. Forse prima vuoi scaricarli.',
    clearConfirm: 'Elimina tag e continua',
    replaceTitle: 'Sostituire i tag attuali?',
    replacePrompt: "Dopo l'importazione, i livelli e i tag del tuo file prendono il posto di tutti quelli attuali. Forse prima vuoi scaricarli.",
    download: 'Scarica i tag attuali',
    settingsTitle: 'Livelli di tag',
    containsHeader: 'La prima riga contiene i nomi dei livelli',
    containsHeaderDescription: 'Senza nomi, i livelli si chiamano Tag 1, Tag 2 e così via.',
    isIndependent: "I livelli sono indipendenti l'uno dall'altro",
    isIndependentDescription: 'Disattiva questa opzione se i tag di un livello valgono solo con certi tag del livello precedente.',
    isGLAdjacent: "Accanto a ogni tag c'è un codice GL",
    isGLAdjacentDescription: 'Ogni livello occupa allora due colonne del file.',
};
