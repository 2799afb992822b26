import type {TranslationTable} from '../../types';

export const expenseEntry: TranslationTable['expenseEntry'] = {
    paySomeone: 'Pagar a alguien',
    splitExpense: 'Dividir gasto',
    sendInvoice: 'Enviar factura',
    trackExpense: 'Registrar solo para mí',
    flipSign: 'Cambiar entre gasto y reembolso',
    selectCurrency: 'Selecciona una moneda',
    chooseRecipient: 'Elegir destinatario',
    nobodyYet: 'Escribe el correo electrónico o el teléfono de cualquier persona. No hace falta que tenga cuenta.',
    nextWith: ({count}) => `Siguiente (${count})`,
    newWorkspace: 'Nuevo espacio de trabajo',
    whatsItFor: '¿Para qué es?',
    payName: ({name}) => `Pagar a ${name}`,
    emptyReport: {
        title: 'Ya tienes un informe vacío',
        prompt: ({workspaceName}) => `¿Seguro que quieres crear otro informe en ${workspaceName}?`,
        dontAskAgain: 'No volver a preguntar',
    },
};
