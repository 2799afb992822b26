import type {TranslationTable} from '../../../types';

/** Lists that go to a spreadsheet and back. */
export const sheets: TranslationTable['workspace']['sheets'] = {
    needConnection: 'Planilhas só podem ser importadas e baixadas com uma conexão. Tente novamente quando voltar a ficar online.',
};
