import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} y su configuración desaparecerán para todos sus miembros. Sus chats e informes se conservan, solo para lectura.`,
    openReports: ({count, amount}) => ({
        one: `Un informe por ${amount} aún no se ha aprobado o pagado. Vuelve a quien lo envió, y ya no podrás pagarlo aquí.`,
        other: `${count} informes por un total de ${amount} aún no se han aprobado o pagado. Vuelven a quienes los enviaron, y ya no podrás pagarlos aquí.`,
    }),
    unpaidInvoices: ({count, amount}) => ({
        one: `Una factura por ${amount} aún no se ha pagado. Sin este espacio de trabajo, nadie podrá pagarla aquí.`,
        other: `${count} facturas por un total de ${amount} aún no se han pagado. Sin este espacio de trabajo, nadie podrá pagarlas aquí.`,
    }),
    ledgerraCards: ({count}) => ({one: 'Se desactivará una Ledgerra Card.', other: `Se desactivarán ${count} Ledgerra Cards.`}),
    bankCards: ({count}) => ({
        one: 'Una tarjeta de empresa dejará de estar asignada. Pide al banco que la bloquee.',
        other: `${count} tarjetas de empresa dejarán de estar asignadas. Pide al banco que las bloquee.`,
    }),
    refused: ({name}) => `${name} no se ha eliminado`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `Salir de ${name}`,
};
