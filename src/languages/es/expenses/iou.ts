import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {joinWords} from '../../words';

type Comment = {formattedAmount: string; comment?: string};
const withComment = ({formattedAmount, comment}: Comment) => (comment ? `${formattedAmount} por ${comment}` : formattedAmount);
const endingIn = (lastFour = '') => (lastFour ? ` terminada en ${lastFour}` : '');
/** Names of fields come without their article. */
const withArticle = (name: string) => {
    if (/^\S*[aeo]s(\s|$)/i.test(name)) {
        return `${/^\S*as(\s|$)/i.test(name) ? 'las' : 'los'} ${name}`;
    }
    return `${/^\S*(a|ión|dad)(\s|$)/i.test(name) ? 'la' : 'el'} ${name}`;
};
export const iou: TranslationTable['iou'] = {
    addExpense: 'Añadir gasto',
    addUnreportedExpense: 'Añadir gasto sin informe',
    adminCanceledPaymentElsewhere: ({workspaceName}) =>
        workspaceName ? `canceló el pago hecho en ${workspaceName}` : 'canceló el pago hecho antes de que este informe se moviera aquí',
    adminCanceledRequest: 'canceló el pago',
    amount: 'Importe',
    approve: ({formattedAmount} = {}) => joinWords('Aprobar', formattedAmount),
    approved: 'Aprobado',
    approvedAmount: (amount) => joinWords(amount, 'aprobados'),
    attendees: 'Asistentes',
    automaticallyPaidWithBusinessBankAccount: (amount, lastFour) =>
        `${joinWords('pagó', amount, 'con la cuenta bancaria de la empresa')}${endingIn(lastFour)} mediante las reglas del espacio de trabajo`,
    paidWithLedgerra: (amount) => joinWords('pagó', amount, 'con Ledgerra'),
    automaticallyPaidWithLedgerra: (amount) => joinWords('pagó', amount, 'con Ledgerra mediante las reglas del espacio de trabajo'),
    business: 'Empresa',
    businessBankAccount: (amount, lastFour) => `${joinWords('pagó', amount, 'con la cuenta bancaria de la empresa')}${endingIn(lastFour)}`,
    canceled: 'Pago cancelado',
    canceledRequest: (amount, submitterDisplayName) =>
        `canceló el pago${amount ? ` de ${amount}` : ''}, porque ${submitterDisplayName || 'quien envió el informe'} no pudo recibirlo a tiempo`,
    card: 'Tarjeta',
    cash: 'Efectivo',
    changeApprover: {
        title: 'Cambiar aprobador',
        subtitle: '¿Cómo quieres cambiar el aprobador de este informe?',
        description: ({workflowSettingLink}) =>
            html`También puedes cambiar el aprobador de forma permanente para todos los informes en la <a href="${workflowSettingLink}">configuración de flujo de trabajo</a>.`,
        changedApproverMessage: (managerID) => html`cambió el aprobador a <mention-user accountID="${managerID}"/>`,
        actions: {
            addApprover: 'Añadir aprobador',
            addApproverSubtitle: 'Pide a otra persona que también apruebe este informe.',
            bypassApprovers: 'Omitir aprobadores',
            bypassApproversSubtitle: 'Conviértete en el aprobador final y omite a quienes aún no lo han aprobado.',
        },
        addApprover: {
            subtitle: 'Elige el aprobador adicional de este informe.',
        },
    },
    changePolicyEducational: {
        reCategorize: 'Revisa las categorías de tus gastos: el nuevo espacio de trabajo puede tener otras.',
        workflows: 'A partir de ahora, el informe sigue el flujo de aprobación del nuevo espacio de trabajo.',
    },
    changedTheExpense: 'cambió el gasto',
    chooseWorkspace: 'Elige un espacio de trabajo',
    createExpense: 'Crear gasto',
    date: 'Fecha',
    defaultRate: 'Tasa predeterminada',
    deleteConfirmation: () => ({one: '¿Seguro que quieres eliminar este gasto?', other: '¿Seguro que quieres eliminar estos gastos?'}),
    deleteExpense: () => ({one: 'Eliminar gasto', other: 'Eliminar gastos'}),
    deleteReport: 'Eliminar informe',
    deleteReportConfirmation: '¿Seguro que quieres eliminar este informe?',
    deletedTransaction: ({amount, merchant}) =>
        `eliminó un gasto${amount || merchant ? ` (${merchant ? withComment({formattedAmount: amount, comment: merchant}) : amount})` : ''}`,
    didSplitAmount: (details) => `dividió ${withComment(details)}`,
    done: 'Listo',
    duplicateTransaction: (isSubmitted) =>
        isSubmitted
            ? 'Hemos encontrado gastos que podrían estar duplicados. Revísalos para permitir la aprobación.'
            : 'Hemos encontrado gastos que podrían estar duplicados. Revísalos para permitir el envío.',
    error: {
        endDateBeforeStartDate: 'La fecha de fin no puede ser anterior a la de inicio.',
        endDateSameAsStartDate: 'La fecha de fin no puede ser la misma que la de inicio.',
        genericCreateFailureMessage: 'Error inesperado al enviar este gasto. Inténtalo de nuevo más tarde.',
        genericDeleteFailureMessage: 'Error inesperado al eliminar este gasto. Inténtalo de nuevo más tarde.',
        genericEditFailureMessage: 'Error inesperado al editar este gasto. Inténtalo de nuevo más tarde.',
        genericHoldExpenseFailureMessage: 'Error inesperado al retener este gasto. Inténtalo de nuevo más tarde.',
        genericLumireadFailureMessage: 'No se ha podido escanear el recibo. Introduce los detalles manualmente.',
        genericMergeFailureMessage: 'Error inesperado al combinar estos gastos. Inténtalo de nuevo más tarde.',
        genericMoveFailureMessage: 'Error inesperado al mover este gasto. Inténtalo de nuevo más tarde.',
        genericRejectExpenseFailureMessage: 'Error inesperado al rechazar este gasto. Inténtalo de nuevo más tarde.',
        genericUnholdExpenseFailureMessage: 'Error inesperado al quitar la retención de este gasto. Inténtalo de nuevo más tarde.',
        invalidAmount: 'Introduce un importe válido antes de continuar.',
        invalidCategoryLength: 'El nombre de la categoría es demasiado largo. Acórtalo o elige otra categoría.',
        invalidIntegerAmount: 'Introduce un importe entero antes de continuar.',
        invalidMerchant: 'Introduce un comerciante válido.',
        invalidQuantity: 'Introduce una cantidad válida.',
        invalidSubrateLength: 'Debe haber al menos una subtasa.',
        invalidTagLength: 'El nombre de la etiqueta es demasiado largo. Acórtalo o elige otra etiqueta.',
        invalidTaxAmount: ({amount}) => `El importe máximo del impuesto es ${amount}.`,
        noParticipantSelected: 'Selecciona un participante.',
        other: 'Error inesperado. Inténtalo de nuevo más tarde.',
        quantityGreaterThanZero: 'La cantidad debe ser mayor que cero.',
        receiptDeleteFailureError: 'Error inesperado al eliminar este recibo. Inténtalo de nuevo más tarde.',
        receiptFailureMessageShort: 'Se ha producido un error al subir tu recibo.',
    },
    expense: 'Gasto',
    expenseAmount: (details) => withComment(details),
    expenseCountWithStatus: ({scanningReceipts = 0, pendingReceipts = 0}) => {
        const statuses = [scanningReceipts > 0 && `${scanningReceipts} escaneando`, pendingReceipts > 0 && `${pendingReceipts} pendiente`].filter(Boolean);
        const status = statuses.length ? ` (${statuses.join(', ')})` : '';
        return {one: `1 gasto${status}`, other: (count) => `${count} gastos${status}`};
    },
    fieldPending: 'Pendiente...',
    firstDayText: () => ({one: 'Primer día: 1 hora', other: (count) => `Primer día: ${count} horas`}),
    headsUp: '¡Atención!',
    heldExpense: 'retuvo este gasto',
    holdEducationalTitle: '¿Qué hace una retención?',
    holdIsLeftBehind: 'Los gastos retenidos se quedan atrás cuando se aprueba o se paga el resto del informe.',
    individual: 'Particular',
    invalidDomainError: 'Has introducido un dominio no válido. Para continuar, introduce uno válido.',
    invoiceBusinessBank: (lastFour) => `Cuenta de empresa${endingIn(lastFour)}`,
    invoicePersonalBank: (lastFour) => `Cuenta personal${endingIn(lastFour)}`,
    invoiceReportName: ({linkedReportID}) => joinWords('Informe de facturación', linkedReportID && `#${linkedReportID}`),
    lastDayText: () => ({one: 'Último día: 1 hora', other: (count) => `Último día: ${count} horas`}),
    leftReport: {
        held: ({expense}) => html`dejó fuera un gasto retenido de ${expense}`,
        moved: ({expense}) => html`sacó ${expense} de este informe`,
        nowIn: ({reportUrl, reportName}) => html` (ahora en <a href="${reportUrl}">${reportName}</a>)`,
        rejected: ({expense}) => html`rechazó ${expense}`,
    },
    managerApproved: ({manager}) => joinWords(manager, 'aprobó'),
    managerApprovedAmount: ({manager, amount}) => joinWords(manager, 'aprobó', amount),
    moveExpenses: () => ({one: 'Mover gasto', other: 'Mover gastos'}),
    moveExpensesError: 'No se pueden mover estos gastos a ese informe. Elige otro.',
    movedAction: ({shouldHideMovedReportUrl, movedReportUrl, newParentReportUrl, toPolicyName}) =>
        shouldHideMovedReportUrl
            ? html`movió este informe al espacio de trabajo <a href="${newParentReportUrl}">${toPolicyName}</a>`
            : html`movió este <a href="${movedReportUrl}">informe</a> al espacio de trabajo <a href="${newParentReportUrl}">${toPolicyName}</a>`,
    movedFromPersonalSpace: ({workspaceName, reportName}) =>
        `movió el gasto de tu espacio personal a ${workspaceName ? `un chat con ${workspaceName}` : `"${reportName}"`}`,
    movedFromReport: ({reportName}) => joinWords('movió un gasto', reportName && `desde "${reportName}"`),
    movedOutOfTheirSpace: 'movió este gasto desde su espacio personal',
    movedToPersonalSpace: 'movió este gasto a tu espacio personal',
    movedTransactionFrom: ({reportUrl, reportName}) =>
        reportName ? html`movió este gasto desde <a href="${reportUrl}">${reportName}</a>` : 'movió este gasto',
    movedTransactionTo: ({reportUrl, reportName}) => (reportName ? html`movió este gasto a <a href="${reportUrl}">${reportName}</a>` : 'movió este gasto'),
    movedUnreportedTransaction: ({reportUrl}) => html`movió este gasto desde tu <a href="${reportUrl}">espacio personal</a>`,
    name: 'Nombre',
    newReport: 'Nuevo informe',
    paidElsewhere: (amount) => joinWords('marcó', amount, 'como pagado'),
    payElsewhere: ({formattedAmount} = {}) => joinWords('Marcar', formattedAmount, 'como pagado'),
    payWithPolicy: ({policyName, formattedAmount}) => joinWords('Pagar', formattedAmount, 'a través de', policyName),
    payerOwes: ({payer}) => joinWords('Pendiente de pago por', payer),
    payerOwesAmount: (amount, payer) => joinWords(payer, 'debe', amount),
    payerPaid: ({payer}) => joinWords(payer, 'pagó'),
    payerPaidAmount: (amount, payer) => joinWords(payer, 'pagó', amount),
    payerSettled: (amount) => joinWords(amount, 'pagados'),
    payerSettledWithMissingBankAccount: (amount) => `${joinWords('pagó', amount)}. Añade una cuenta bancaria para recibir tu pago.`,
    payerSpent: ({payer}) => joinWords(payer, 'gastó'),
    payerSpentAmount: (amount, payer) => joinWords(payer, 'gastó', amount),
    pending: 'En proceso',
    pendingMatch: 'Pendiente de emparejar',
    percent: 'Porcentaje',
    publicDomainError: 'Has introducido un dominio público. Para continuar, introduce uno privado.',
    qty: 'Cant.',
    rates: 'Tasas',
    receiptMissingDetails: 'Faltan detalles del recibo',
    receiptScanning: () => ({one: 'Escaneando recibo...', other: 'Escaneando recibos...'}),
    receiptScanningFailed: 'No se ha podido escanear el recibo. Introduce los detalles manualmente.',
    receiptStatusTitle: 'Escaneando...',
    reject: {
        reportActions: {
            markedAsResolved: 'marcó el motivo del rechazo como resuelto',
            rejectedExpense: 'rechazó este gasto',
        },
    },
    removeThisExpense: 'Quitar este gasto',
    removedTheRequest: ({valueName, oldValueToDisplay}) => `${withArticle(valueName)} (previamente ${oldValueToDisplay})`,
    reopenExportedReportConfirmation: ({connectionName}) =>
        `Este informe ya se exportó a ${connectionName || 'tu sistema contable'}. Los cambios que hagas ahora no aparecerán allí. ¿Quieres reabrirlo de todos modos?`,
    reopenReport: 'Reabrir informe',
    routedDueToDEW: ({to}) => `informe enviado a ${to} debido a un flujo de aprobación personalizado`,
    selectUnreportedExpense: 'Selecciona al menos un gasto para añadirlo al informe.',
    setTheDistanceMerchant: ({translatedChangedField, newMerchant, newAmountToDisplay}) =>
        `estableció ${withArticle(translatedChangedField)} en ${newMerchant}, lo que estableció el importe en ${newAmountToDisplay}`,
    setTheRequest: ({valueName, newValueToDisplay}) => `${withArticle(valueName)} en ${newValueToDisplay}`,
    settleBusiness: ({formattedAmount} = {}) => (formattedAmount ? `Pagar ${formattedAmount} como empresa` : 'Pagar con cuenta de empresa'),
    settleInvoiceBusiness: (amount, lastFour) => `${joinWords('pagó', amount, 'con la cuenta de empresa')}${endingIn(lastFour)}`,
    settleInvoicePersonal: (amount, lastFour) => `${joinWords('pagó', amount, 'con la cuenta personal')}${endingIn(lastFour)}`,
    settlePersonal: ({formattedAmount} = {}) => (formattedAmount ? `Pagar ${formattedAmount} como particular` : 'Pagar con cuenta personal'),
    settleWallet: ({formattedAmount} = {}) => joinWords('Pagar', formattedAmount, 'con la billetera'),
    settledLedgerra: 'Pagado',
    split: 'Dividir',
    splitDone: 'Dividido',
    splitByDate: 'Dividir por fecha',
    splitDateRange: ({startDate, endDate, count}) => `Del ${startDate} al ${endDate} (${count} días)`,
    splitDates: 'Fechas de la división',
    splitExpenseOfCard: 'Ninguna parte puede superar lo que ha pagado la tarjeta.',
    splitExpenseOneMoreSplit: 'Añade al menos una parte más.',
    splitExpenseZeroAmount: 'Cada parte necesita un importe distinto de cero.',
    submitsTo: ({name}) => `Envía a ${name}`,
    taxRate: 'Tasa de impuesto',
    threadExpenseReportName: ({formattedAmount, comment}) => joinWords(formattedAmount, comment && `por ${comment}`),
    totalAmountGreaterThanOriginal: ({amount}) => `El importe total supera en ${amount} el del gasto original.`,
    totalAmountLessThanOriginal: ({amount}) => `Al importe total le faltan ${amount} para llegar al del gasto original.`,
    trackDistance: 'Registrar distancia',
    trackedAmount: (details) => `registró ${withComment(details)}`,
    tripLengthText: () => ({one: 'Viaje: 1 día completo', other: (count) => `Viaje: ${count} días completos`}),
    unapproveWithIntegrationWarning: ({accountingIntegration}) =>
        `Este informe ya se exportó a ${accountingIntegration || 'tu sistema contable'}. Los cambios que hagas ahora no aparecerán allí. ¿Quieres anular la aprobación de todos modos?`,
    unheldExpense: 'quitó la retención de este gasto',
    unholdWhenReady: 'Quita la retención cuando todo esté claro.',
    unreportedTransaction: ({reportUrl}) => html`movió este gasto a tu <a href="${reportUrl}">espacio personal</a>`,
    updatedTheDistanceMerchant: ({translatedChangedField, newMerchant, oldMerchant, newAmountToDisplay, oldAmountToDisplay}) =>
        `cambió ${withArticle(translatedChangedField)} a ${newMerchant} (previamente ${oldMerchant}), lo que actualizó el importe a ${newAmountToDisplay} (previamente ${oldAmountToDisplay})`,
    updatedTheRequest: ({valueName, newValueToDisplay, oldValueToDisplay}) =>
        `${withArticle(valueName)} a ${newValueToDisplay} (previamente ${oldValueToDisplay})`,
    waitingOnBankAccount: ({submitterDisplayName}) =>
        `inició el pago, pero está esperando a que ${submitterDisplayName || 'quien envió el informe'} añada una cuenta bancaria`,
    waitingOnEnabledWallet: ({submitterDisplayName}) =>
        `inició el pago, pero está esperando a que ${submitterDisplayName || 'quien envió el informe'} active su billetera Ledgerra`,
    whatIsHoldExplain: 'Retén un gasto para pedir más detalles antes de aprobarlo o pagarlo.',
    hold: 'Retener',
    unhold: 'Quitar retención',
    holdExpense: () => ({one: 'Retener gasto', other: 'Retener gastos'}),
    markAsCash: 'Marcar como efectivo',
    markAsResolved: 'Marcar como resuelto',
    reviewDuplicates: 'Revisar duplicados',
    viewDetails: 'Ver detalles',
    editSplits: 'Editar división',
    changeWorkspace: 'Cambiar espacio de trabajo',
    expenseOnHold: 'Este gasto está retenido. Revisa los comentarios para saber qué hacer.',
    expensesOnHold: 'Todos los gastos están retenidos. Revisa los comentarios para saber qué hacer.',
    receiptScanInProgressDescription: 'El recibo se está escaneando. Vuelve más tarde o introduce los detalles ahora.',
    transactionPendingDescription: 'Este cargo de tarjeta está pendiente. Puede tardar unos días en contabilizarse.',
    transactionsPendingDescription: 'Estos cargos de tarjeta están pendientes. Pueden tardar unos días en contabilizarse.',
    pendingMatchWithCreditCardDescription: 'Este recibo está esperando su cargo de tarjeta. Márcalo como efectivo si no lo hay.',
};
