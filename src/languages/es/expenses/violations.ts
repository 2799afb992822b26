/*
 * Turns the rules an expense breaks into Spanish messages. Plain strings serve rules with no
 * details, and functions work in a limit, name, number or connection state. Many of the functions
 * default their whole argument to {}, so they also work when called with nothing and then give a
 * more general text. The limit messages share two small helpers that add the amount only when
 * there is one.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Keys are the type codes that prohibitedExpense looks up; a code missing here is still shown, but
 * untranslated.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: 'alcohol',
    gambling: 'juegos de apuestas',
    tobacco: 'tabaco',
    adultEntertainment: 'entretenimiento para adultos',
    hotelIncidentals: 'gastos adicionales de hotel',
};
/**
 * Carries its own leading space, so that a missing limit leaves the sentence ending cleanly.
 */
const above = (limit?: string) => (limit ? ` de ${limit}` : '');
/**
 * Same as above() but per head: "50 €" gives " de 50 €/persona".
 */
const perPerson = (limit?: string) => (limit ? ` de ${limit}/persona` : '');
export const violations: TranslationTable['violations'] = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        html`Recibo obligatorio debido a una conexión bancaria interrumpida. Resuélvelo en <a href="${workspaceCompanyCardRoute}">tarjetas de empresa</a>.`,
    allTagLevelsRequired: 'Todas las etiquetas son obligatorias',
    autoReportedRejectedExpense: 'Este gasto fue rechazado.',
    billableExpense: 'La opción facturable ya no es válida',
    brokenConnection530Error: 'Recibo pendiente debido a una conexión bancaria interrumpida',
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Recibo obligatorio${formattedLimit ? ` para importes sobre ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'La categoría ya no es válida',
    companyCardRequired: 'Las compras deben hacerse con la tarjeta de empresa',
    // Both defaults are needed: the outer covers a call with no argument, the inner an object
    // without surcharge, and either gives 0%.
    conversionSurcharge: ({surcharge = 0} = {}) => `Se ha aplicado un recargo del ${surcharge}% por conversión`,
    // The message is passed through as it comes, without translation.
    customRules: ({message = ''} = {}) => message,
    customUnitOutOfPolicy: 'Tasa no válida para este espacio de trabajo',
    duplicatedTransaction: 'Posible duplicado',
    fieldRequired: 'Los campos del informe son obligatorios',
    futureDate: 'No se permite una fecha futura',
    hold: 'Este gasto está retenido',
    invoiceMarkup: ({invoiceMarkup = 0} = {}) => `Incrementado un ${invoiceMarkup}%`,
    keepThisOne: 'Conservar este',
    // Only an explicit canEdit of false drops the request to type the details, since a missing
    // value counts as true.
    lumireadFailed: ({canEdit = true} = {}) => `No se ha podido escanear el recibo.${canEdit ? ' Introduce los detalles manualmente.' : ''}`,
    markAsCashToIgnore: 'Márcalo como efectivo para ignorarlo y solicitar el pago.',
    // Singular is used for exactly 1: "1 día", but "0 días" and "30 días".
    maxAge: ({maxAge = 0} = {}) => `Fecha con más de ${maxAge} ${maxAge === 1 ? 'día' : 'días'} de antigüedad`,
    memberBrokenConnectionError:
        'Recibo obligatorio debido a una conexión bancaria interrumpida. Pide a un administrador del espacio de trabajo que lo resuelva.',
    missingCategory: 'Falta la categoría',
    missingComment: 'Descripción obligatoria para la categoría seleccionada',
    // A missing name falls back to "la etiqueta", giving "Falta la etiqueta".
    missingTag: ({tagName} = {}) => `Falta ${tagName ?? 'la etiqueta'}`,
    modifiedDate: 'La fecha no coincide con la del recibo escaneado',
    nonCorvanaExpense: 'Gasto ajeno a Corvana',
    none: 'Ninguno',
    overAutoApprovalLimit: ({formattedLimit} = {}) => `El gasto supera el límite de aprobación automática${above(formattedLimit)}`,
    overCategoryLimit: ({formattedLimit} = {}) => `Importe sobre el límite de la categoría${perPerson(formattedLimit)}`,
    overLimit: ({formattedLimit} = {}) => `Importe sobre el límite${perPerson(formattedLimit)}`,
    overLimitAttendee: ({formattedLimit} = {}) => `Importe sobre el límite${perPerson(formattedLimit)}`,
    // perPerson does not fit here, because the limit is per trip and the text without an amount
    // still has to say "del viaje".
    overTripLimit: ({formattedLimit} = {}) => `Importe sobre el límite${formattedLimit ? ` de ${formattedLimit}/viaje` : ' del viaje'}`,
    perDayLimit: ({formattedLimit} = {}) => `Importe sobre el límite diario de la categoría${perPerson(formattedLimit)}`,
    receiptGeneratedWithAI: 'El recibo puede haberse generado con IA',
    receiptNotLumireaded: 'Recibo pendiente de escanear',
    resolvedDuplicates: 'resolvió el duplicado',
    reviewRequired: 'Revisión obligatoria',
    someTagLevelsRequired: ({tagName} = {}) => `Falta ${tagName ?? 'la etiqueta'}`,
    // The whole sentence switches, not just the name, because "válido" agrees with "valor" and
    // "válida" with "etiqueta".
    tagOutOfPolicy: ({tagName} = {}) => (tagName ? `El valor de ${tagName} ya no es válido` : 'La etiqueta ya no es válida'),
    taxAmountChanged: 'Se ha modificado el importe del impuesto',
    taxOutOfPolicy: ({taxName} = {}) => `${taxName ?? 'El impuesto'} ya no es válido`,
    taxRateChanged: 'Se ha modificado la tasa de impuesto',
    taxRequired: 'Falta la tasa de impuesto',
    // Has no default argument, so a caller must pass an object. The variance is used only for
    // types other than distance and card.
    modifiedAmount: ({type, displayPercentVariance}) => {
        switch (type) {
            case 'distance':
                return 'Importe difiere del calculado basado en distancia';
            case 'card':
                return 'Importe mayor al de la transacción de la tarjeta';
            default:
                // A variance of 0 or none omits the figure; 12 gives "Importe 12% mayor al del
                // recibo escaneado".
                return displayPercentVariance ? `Importe ${displayPercentVariance}% mayor al del recibo escaneado` : 'Importe mayor al del recibo escaneado';
        }
    },
    prohibitedExpense: ({prohibitedExpenseTypes}) => {
        // Accepts one code, a list or nothing, and makes a list of it, so the steps below need
        // handle only one shape.
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        // Empty entries go first so that no stray comma appears: ['alcohol', '', 'tobacco'] gives
        // "alcohol, tabaco".
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `Gastos prohibidos: ${names.join(', ')}` : 'Gastos prohibidos:';
    },
    // The limit is checked first; without one, the category only decides whether the text mentions
    // the category's limit.
    receiptRequired: ({formattedLimit, category}) => {
        if (formattedLimit) {
            return category
                ? `Recibo obligatorio para importes sobre ${formattedLimit} el límite de la categoría`
                : `Recibo obligatorio para importes sobre ${formattedLimit}`;
        }
        return category ? 'Recibo obligatorio para importes sobre el límite de la categoría' : 'Recibo obligatorio';
    },
    // The order of the checks sets priority: a broken connection is reported even for a
    // transaction older than 7 days, and the advice to wait comes last.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Tested ahead of brokenBankConnection, so this type gets the same text for admins and
        // members, with no link.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return 'No se puede emparejar automáticamente el recibo debido a una conexión bancaria interrumpida.';
        }
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            return isAdmin
                ? html`Conexión bancaria interrumpida. <a href="${companyCardPageURL}">Vuelve a conectarte para emparejar el recibo</a>`
                : 'Conexión bancaria interrumpida. Pide a un administrador que la vuelva a conectar para emparejar el recibo.';
        }
        // The closing messages speak of waiting, which no longer applies at this age, so the
        // result is empty and callers must cope with ''.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // Only admins see the member's name; it defaults to '' when not given.
        return isAdmin
            ? `Pide a ${member} que marque la transacción como efectivo o espera 7 días e inténtalo de nuevo`
            : 'Esperando a adjuntar automáticamente la transacción de tarjeta de crédito';
    },
};
