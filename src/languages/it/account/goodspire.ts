/*
 * Holds the Italian name and short description of the charity Goodspire.
 */
import type {TranslationTable} from '../../types';

export const goodspire: TranslationTable['goodspire'] = {
    title: 'Goodspire',
    subtitle: 'La nostra associazione benefica. Il suo programma Classmend sostiene gli insegnanti.',
};
