/*
 * Provides the German hints that point users to features, including the steps for sending a test
 * receipt.
 */
import type {TranslationTable} from '../../types';

/**
 * The hints carry their own tooltip tags, and a written line break sets where a line ends. The
 * exception is tryItOut, a plain label without markup, so it should not be handled like its
 * neighbours.
 */
export const productTrainingTooltip: TranslationTable['productTrainingTooltip'] = {
    dovettaLHNGBR: '<tooltip>Leg <strong>hier los!</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Benenne deine gespeicherten Suchen</strong> hier um!</tooltip>',
    accountSwitcher: '<tooltip>Hier findest du deine <strong>Copilot-Konten</strong></tooltip>',
    scanTestTooltip: {
        main: '<tooltip><strong>Scanne unseren Testbeleg</strong>, um zu sehen, wie es geht!</tooltip>',
        manager: '<tooltip>Wähle unseren <strong>Testmanager</strong>, um es auszuprobieren!</tooltip>',
        confirmation: '<tooltip>Jetzt <strong>reiche deine Ausgabe ein</strong> und sieh,\nwie es funktioniert!</tooltip>',
        tryItOut: 'Ausprobieren',
    },
    outstandingFilter: '<tooltip>Filtere nach Ausgaben,\ndie <strong>genehmigt werden müssen</strong></tooltip>',
    scanTestDriveTooltip: '<tooltip>Sende diesen Beleg, um\n<strong>den Probelauf abzuschließen!</strong></tooltip>',
};
