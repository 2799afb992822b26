import type {TranslationTable} from '../../types';

export const refusals: TranslationTable['refusals'] = {
    notAllowed: 'No tienes permiso para hacer esto.',
    gone: 'Esto ya no existe o ya no puedes verlo.',
    noMember: 'Ya no eres miembro de este espacio de trabajo.',
    needsUpperPlan: 'Esto requiere el plan Avanzado.',
    limitedAccess: 'Tu acceso a esta cuenta no incluye esto.',
    accountLocked: 'Esta cuenta está bloqueada. Primero hay que desbloquearla.',
    amountChanged: 'El importe ha cambiado mientras tanto. Vuelve a comprobarlo.',
    noAccount: 'Todavía no hay ninguna cuenta bancaria ni billetera con la que pagar. Configura una primero.',
    onHold: 'Hay gastos retenidos. Decide qué hacer con ellos en el propio informe.',
    receiptScanning: 'Todavía se está escaneando un recibo. Espera a que termine.',
    reportOpen: 'Este informe no se ha enviado o se ha retirado.',
    reportSubmitted: 'Este informe todavía no se ha aprobado.',
    reportForwarded: 'Este informe ya lo tiene el siguiente aprobador.',
    reportApproved: 'Este informe ya se ha aprobado.',
    reportPaid: 'Este informe ya se ha pagado.',
    reportClosed: 'Este informe ya está cerrado.',
    domainTaken: 'Otra empresa ya ha verificado este dominio.',
    domainNotVerified: 'Verifica primero el dominio.',
    noDomainRecord: 'Todavía no encontramos el registro TXT. Un registro nuevo puede tardar hasta un día en aparecer, así que inténtalo más tarde.',
    wrongDomainRecord:
        'El dominio tiene un registro de verificación, pero con otro código. Copia el código de arriba y reemplaza con él el valor del registro.',
    wrongSAMLMetadata: 'Estos no son los metadatos de un proveedor de identidad. Pega el archivo XML completo que te proporciona.',
};
