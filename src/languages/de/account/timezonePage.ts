/*
 * Provides the German texts for the time zone page, including why manual choice is unavailable
 * while the automatic setting is on.
 */
import type {TranslationTable} from '../../types';

export const timezonePage: TranslationTable['timezonePage'] = {
    automatic: 'Automatisch festlegen',
    automaticText: 'Richtet sich nach der Zeitzone dieses Geräts.',
    isAutomatic: 'Deine Zeitzone richtet sich nach deinem Gerät. Schalte das aus, um eine auszuwählen.',
    text: 'Andere sehen, wie spät es bei dir ist.',
    timezone: 'Zeitzone',
};
