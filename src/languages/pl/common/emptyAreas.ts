/*
 * Fills empty screens with Polish text: one pair for an inbox with nothing left, another for when
 * no chat is open.
 */
import type {TranslationTable} from '../../types';

export const emptyAreas: TranslationTable['emptyAreas'] = {
    inbox: {
        title: 'Wszystko załatwione',
        subtitle: 'Znajdź czat za pomocą wyszukiwarki lub rozpocznij nowy przyciskiem +.',
    },
    noChat: {
        title: 'Żaden czat nie jest otwarty',
        subtitle: 'Wybierz czat ze skrzynki odbiorczej, aby przeczytać go tutaj.',
    },
};
