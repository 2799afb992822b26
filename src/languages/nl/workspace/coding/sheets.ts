import type {TranslationTable} from '../../../types';

/** Lists that go to a spreadsheet and back. */
export const sheets: TranslationTable['workspace']['sheets'] = {
    needConnection: 'Spreadsheets kunnen alleen met een verbinding worden geïmporteerd en gedownload. Probeer het opnieuw zodra je weer online bent.',
};
