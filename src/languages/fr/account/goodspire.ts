/*
 * French title and subtitle for Goodspire, a charity whose programme supports teachers.
 */
import type {TranslationTable} from '../../types';

export const goodspire: TranslationTable['goodspire'] = {
    title: 'Goodspire',
    subtitle: 'Notre association caritative. Son programme Classmend soutient les enseignants.',
};
