/*
 * German label for the backdrop behind a dialog.
 */
import type {TranslationTable} from '../../types';

export const modal: TranslationTable['modal'] = {
    backdropLabel: 'Hintergrund des Dialogs',
};
