/*
 * Supplies the Japanese title and explanation for importing contacts.
 */
import type {TranslationTable} from '../../types';

export const contact: TranslationTable['contact'] = {
    importContactsExplanation: 'すると、知り合いをすばやく見つけられます。',
    importContactsTitle: '連絡先をインポート',
};
