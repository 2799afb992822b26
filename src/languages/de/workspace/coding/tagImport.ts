/*
 * Supplies the German wording for importing tags from a file, from choosing between one list and
 * several levels to warning about existing tags and describing the column layout.
 */
import type {TranslationTable} from '../../../types';

/**
 * The two warnings differ in timing, and the wording must keep that apart: clearing deletes tags
 * before a file is chosen, replacing takes effect after the import. The ledger account option
 * doubles the columns per level, so three levels take up six columns.
 */
export const tagImport: TranslationTable['workspace']['tagImport'] = {
    choose: 'Wie sind deine Tags aufgebaut?',
    singleLevel: 'Eine Liste von Tags',
    singleLevelDescription: 'Jede Zeile der Datei ist ein Tag. Eine Ausgabe bekommt eines davon.',
    multiLevel: 'Mehrere Ebenen von Tags',
    multiLevelDescription: 'Jede Spalte der Datei ist eine Ebene. Eine Ausgabe bekommt aus jeder ein Tag.',
    clearTitle: 'Vorhandene Tags löschen?',
    clearPrompt: 'Alle Tags dieses Workspaces werden jetzt gelöscht, noch bevor du eine Datei auswählst. Vielleicht möchtest du sie vorher herunterladen.',
    clearConfirm: 'Tags löschen und fortfahren',
    replaceTitle: 'Vorhandene Tags ersetzen?',
    replacePrompt:
        'Nach dem Import treten die Ebenen und Tags aus deiner Datei an die Stelle aller vorhandenen. Vielleicht möchtest du diese vorher herunterladen.',
    download: 'Vorhandene Tags herunterladen',
    settingsTitle: 'Tag-Ebenen',
    containsHeader: 'Die erste Zeile enthält die Namen der Ebenen',
    containsHeaderDescription: 'Ohne sie heißen die Ebenen Tag 1, Tag 2 und so weiter.',
    isIndependent: 'Die Ebenen sind voneinander unabhängig',
    isIndependentDescription: 'Schalte das aus, wenn die Tags einer Ebene nur zu bestimmten Tags der Ebene davor passen.',
    isGLAdjacent: 'Neben jedem Tag steht ein Sachkonto',
    isGLAdjacentDescription: 'Jede Ebene belegt dann zwei Spalten der Datei.',
};
