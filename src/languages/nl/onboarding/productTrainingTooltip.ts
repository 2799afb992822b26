/*
 * Dutch texts for hints that point at part of the screen or lead through a first test scan. Apart
 * from the button label tryItOut, they are wrapped in tooltip tags and need a renderer that knows
 * those tags. Some contain a line break placed to suit the Dutch sentence, so its position needs
 * another look when the wording changes.
 */
import type {TranslationTable} from '../../types';

export const productTrainingTooltip: TranslationTable['productTrainingTooltip'] = {
    dovettaLHNGBR: '<tooltip>Begin <strong>hier!</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Hernoem je opgeslagen zoekopdrachten</strong> hier!</tooltip>',
    accountSwitcher: '<tooltip>Open hier je <strong>Copilot-accounts</strong></tooltip>',
    scanTestTooltip: {
        main: '<tooltip><strong>Scan onze testbon</strong> om te zien hoe het werkt!</tooltip>',
        manager: '<tooltip>Kies onze <strong>testmanager</strong> om het uit te proberen!</tooltip>',
        confirmation: '<tooltip>Dien nu <strong>je onkostendeclaratie in</strong> en kijk hoe de\nmagie gebeurt!</tooltip>',
        tryItOut: 'Probeer het',
    },
    outstandingFilter: '<tooltip>Filter voor uitgaven\ndie <strong>goedgekeurd moeten worden</strong></tooltip>',
    scanTestDriveTooltip: '<tooltip>Stuur dit bonnetje om\n<strong>de proefrit te voltooien!</strong></tooltip>',
};
