/*
 * Holds the Polish text of the product training tooltips, typed against the shared translation
 * table. Apart from the plain button label, each string carries its own tooltip tags, so whatever
 * shows it must render markup instead of printing it. An explicit line break inside a string fixes
 * where the bubble wraps.
 */
import type {TranslationTable} from '../../types';

export const productTrainingTooltip: TranslationTable['productTrainingTooltip'] = {
    dovettaLHNGBR: '<tooltip>Zacznij <strong>tutaj!</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Tutaj zmienisz nazwy</strong> zapisanych wyszukiwań!</tooltip>',
    accountSwitcher: '<tooltip>Tutaj znajdziesz swoje <strong>konta Copilot</strong></tooltip>',
    scanTestTooltip: {
        main: '<tooltip><strong>Zeskanuj nasz testowy paragon</strong>, aby zobaczyć, jak to działa!</tooltip>',
        manager: '<tooltip>Wybierz naszego <strong>testowego menedżera</strong>, aby to wypróbować!</tooltip>',
        confirmation: '<tooltip>Teraz <strong>prześlij wydatek</strong> i zobacz,\njak dzieje się magia!</tooltip>',
        tryItOut: 'Wypróbuj',
    },
    outstandingFilter: '<tooltip>Filtruj wydatki,\nktóre <strong>wymagają zatwierdzenia</strong></tooltip>',
    scanTestDriveTooltip: '<tooltip>Wyślij ten paragon, aby\n<strong>ukończyć wersję demo!</strong></tooltip>',
};
