/*
 * German invitation to import contacts; the lower-case explanation continues the title's sentence.
 */
import type {TranslationTable} from '../../types';

export const contact: TranslationTable['contact'] = {
    importContactsExplanation: 'und finde Bekannte schneller.',
    importContactsTitle: 'Importiere deine Kontakte',
};
