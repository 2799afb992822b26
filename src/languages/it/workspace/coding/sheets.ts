import type {TranslationTable} from '../../../types';

/** Lists that go to a spreadsheet and back. */
export const sheets: TranslationTable['workspace']['sheets'] = {
    needConnection: 'I fogli di calcolo si possono importare e scaricare solo con una connessione. Riprova quando tornerai online.',
};
