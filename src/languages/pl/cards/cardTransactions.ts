/*
 * Labels in Polish a card that has not been activated.
 */
import type {TranslationTable} from '../../types';

export const cardTransactions: TranslationTable['cardTransactions'] = {
    notActivated: 'Nieaktywowana',
};
