/*
 * Supplies the Japanese label for a card not yet activated.
 */
import type {TranslationTable} from '../../types';

export const cardTransactions: TranslationTable['cardTransactions'] = {
    notActivated: '未有効化',
};
