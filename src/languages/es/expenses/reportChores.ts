/*
 * Gives the Spanish texts for moving a report, choosing an approver and adding expenses that have
 * no report yet. Every entry is a fixed string, so nothing is computed here. Separate texts cover
 * an empty list, an empty list on this device while offline, and a failed load, because each tells
 * the reader something different about whether expenses may exist.
 */
import type {TranslationTable} from '../../types';

export const reportChores: TranslationTable['reportChores'] = {
    chooseOtherWorkspace: 'Elige el espacio de trabajo al que quieres mover este informe.',
    noWorkspaceTitle: 'Ningún espacio de trabajo acepta informes',
    noWorkspaceSubtitle: 'Podrás crear un informe cuando pertenezcas a un espacio de trabajo.',
    chooseOption: 'Elige una opción.',
    noApproverTitle: 'Nadie más puede aprobar',
    noApproverSubtitle: 'Este espacio de trabajo no tiene otro miembro que pueda aprobar este informe.',
    addToReport: 'Añadir al informe',
    noUnreportedTitle: 'No hay gastos sin informe',
    noUnreportedSubtitle: 'Ninguno de tus gastos está esperando un informe.',
    noUnreportedOfflineTitle: 'No hay gastos sin informe en este dispositivo',
    unreportedFailedTitle: 'No se han podido cargar tus gastos',
    unreportedFailedSubtitle: 'Algo ha fallado por nuestra parte. Inténtalo de nuevo.',
    createFailed: 'No se ha podido crear este informe. Inténtalo de nuevo más tarde.',
    moveFailed: 'No se ha podido mover este informe. Inténtalo de nuevo más tarde.',
    moreWhenOnline: 'Puede que haya alguno cuando vuelvas a estar en línea.',
};
