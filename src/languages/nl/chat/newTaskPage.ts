/*
 * Fixed texts for creating a task; `confirmError` covers a missing title and destination together,
 * while the two `pleaseEnter` entries address them separately.
 */
import type {TranslationTable} from '../../types';

export const newTaskPage: TranslationTable['newTaskPage'] = {
    assignTask: 'Taak toewijzen',
    assignMe: 'Aan mij toewijzen',
    confirmTask: 'Taak bevestigen',
    confirmError: 'Voer een titel in en selecteer een bestemming om te delen',
    descriptionOptional: 'Beschrijving (optioneel)',
    pleaseEnterTaskName: 'Voer een titel in',
    pleaseEnterTaskDestination: 'Selecteer waar je deze taak wilt delen',
};
