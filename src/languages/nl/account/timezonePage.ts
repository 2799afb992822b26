/*
 * Fixed texts for choosing a time zone; `isAutomatic` explains that following the device must be
 * turned off before picking one by hand.
 */
import type {TranslationTable} from '../../types';

export const timezonePage: TranslationTable['timezonePage'] = {
    automatic: 'Automatisch instellen',
    automaticText: 'Volgt de tijdzone van dit apparaat.',
    isAutomatic: 'Je tijdzone volgt je apparaat. Zet dat uit om er zelf een te kiezen.',
    text: 'Anderen zien hoe laat het bij jou is.',
    timezone: 'Tijdzone',
};
