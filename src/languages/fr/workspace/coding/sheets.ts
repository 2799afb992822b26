import type {TranslationTable} from '../../../types';

/** Lists that go to a spreadsheet and back. */
export const sheets: TranslationTable['workspace']['sheets'] = {
    needConnection: 'Les feuilles de calcul ne peuvent être importées et téléchargées qu’avec une connexion. Réessayez une fois de nouveau en ligne.',
};
