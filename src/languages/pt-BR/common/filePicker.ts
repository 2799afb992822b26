/*
 * Tells the user that picking a file failed and suggests another try.
 */
import type {TranslationTable} from '../../types';

export const filePicker: TranslationTable['filePicker'] = {
    errorWhileSelectingFile: 'Ocorreu um erro ao selecionar um arquivo. Tente novamente.',
    fileError: 'Erro de arquivo',
};
