import type {TranslationTable} from '../../../types';

/** Lists that go to a spreadsheet and back. */
export const sheets: TranslationTable['workspace']['sheets'] = {
    needConnection: 'Las hojas de cálculo solo se pueden importar y descargar con conexión. Inténtalo de nuevo cuando vuelvas a estar en línea.',
};
