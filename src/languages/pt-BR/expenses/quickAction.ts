/*
 * Heading and labels for shortcuts that start an expense from a receipt, distance or per diem.
 */
import type {TranslationTable} from '../../types';

export const quickAction: TranslationTable['quickAction'] = {
    header: 'Ação rápida',
    scanReceipt: 'Escanear recibo',
    splitScan: 'Dividir recibo',
    splitDistance: 'Dividir distância',
    perDiem: 'Criar diária',
};
