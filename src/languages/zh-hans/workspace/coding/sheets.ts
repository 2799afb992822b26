import type {TranslationTable} from '../../../types';

/** Lists that go to a spreadsheet and back. */
export const sheets: TranslationTable['workspace']['sheets'] = {
    needConnection: '只有在联网时才能导入和下载电子表格。请在恢复联网后重试。',
};
