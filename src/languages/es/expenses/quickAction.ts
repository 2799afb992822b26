/*
 * Supplies fixed Spanish labels for the shortcuts that start an expense, none taking parameters.
 */
import type {TranslationTable} from '../../types';

export const quickAction: TranslationTable['quickAction'] = {
    header: 'Acción rápida',
    scanReceipt: 'Escanear recibo',
    splitScan: 'Dividir recibo',
    splitDistance: 'Dividir distancia',
    perDiem: 'Crear per diem',
};
