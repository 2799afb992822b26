/*
 * Gives the Spanish title and subtitle for a charity and its teacher programme.
 */
import type {TranslationTable} from '../../types';

export const goodspire: TranslationTable['goodspire'] = {
    title: 'Goodspire',
    subtitle: 'Nuestra organización benéfica. Su programa Classmend apoya a los docentes.',
};
