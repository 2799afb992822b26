/*
 * Holds two fixed Italian texts for the report details page.
 */
import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Report in PDF',
    deleteFieldConfirmation: 'Vuoi davvero eliminare questo campo dal report?',
};
