/*
 * Supplies the Polish text shown when the installed version no longer works with the servers and
 * must be updated.
 */
import type {TranslationTable} from '../../types';

export const updateRequiredView: TranslationTable['updateRequiredView'] = {
    title: 'Pora na aktualizację',
    body: 'Ta wersja aplikacji nie współpracuje już z naszymi serwerami. Pobierz najnowszą, aby kontynuować.',
    update: 'Zaktualizuj aplikację',
};
