import type {TranslationTable} from '../../types';

export const filePicker: TranslationTable['filePicker'] = {
    errorWhileSelectingFile: 'Se ha producido un error al seleccionar un archivo. Inténtalo de nuevo.',
    fileError: 'Error con el archivo',
};
