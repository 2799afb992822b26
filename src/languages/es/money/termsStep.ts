/*
 * Spanish texts for the wallet's fees and terms, ending in its activation. Short labels and the
 * agreement lines stand at the top level, while `longTermsForm` holds the detailed fee table.
 * Amounts and percentages come from the caller, whereas the bank's name, the privacy address and
 * the insurance reference come from `CONST`.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * `agreementName` says the same as `agreeToThe` without links, so the two should be kept in step.
 */
export const termsStep: TranslationTable['termsStep'] = {
    filling: 'Añadir dinero',
    agreementName: 'Acepto la política de privacidad y el acuerdo de la billetera.',
    // The privacy address is a constant, but the agreement's address is an argument, so this text
    // can point to a different agreement on each call.
    agreeToThe: ({walletAgreementUrl}) =>
        html`Acepto la <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">política de privacidad</a> y el <a href="${walletAgreementUrl}">acuerdo de la billetera</a>.`,
    agreeTitle: 'Lee y acepta los términos.',
    finish: 'Activar billetera',
    haveReadAndAgree: 'He leído y acepto recibir divulgaciones electrónicas.',
    headerTitleRefactor: 'Comisiones y términos',
    // The issuer's name is inserted unchanged.
    issuedBy: ({issuer}) => `Emitida por ${issuer}`,
    keeping: 'Cuota mensual',
    paying: 'Pagar a alguien',
    reviewTheFees: 'Echa un vistazo a algunas comisiones.',
    toBank: 'Transferir a una cuenta bancaria',
    toDebitCard: 'Transferir a una tarjeta de débito',
    longTermsForm: {
        // No currency sign is added, so the amount must arrive formatted: "0,25 $" gives "mínimo
        // 0,25 $".
        atLeast: ({amount}) => `mínimo ${amount}`,
        instant: 'Instantánea',
        opening: 'Abrir la billetera',
        openingDetails: 'Abrir la billetera, mantenerla o cerrarla no tiene ninguna comisión.',
        sending: 'Pagar a amigos y recibir pagos',
        sendingDetails: 'Pagar a alguien con la billetera o recibir dinero en ella no tiene ninguna comisión.',
        standard: 'Estándar',
        standardDetails: 'Transferir tu saldo a una cuenta bancaria no tiene ninguna comisión. Llega en tres días hábiles.',
        // The two values need different forms: `percentage` is a bare number because the sign
        // follows it here, while `amount` must already carry its currency. Both are filled in
        // before `dedent` sees the text.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            dedent(`
                Hay una comisión por transferir fondos desde tu billetera Ledgerra a la tarjeta de débito vinculada con la opción de transferencia instantánea. Esta transferencia suele completarse en unos minutos. La comisión es del ${percentage}% del importe de la transferencia (con una comisión mínima de ${amount}).
            `),
        // Two templates are joined into one paragraph, and the space that opens the second keeps
        // its sentence apart from the first. The bank is named twice from the same constant, so
        // both mentions stay alike.
        fdicInsuranceBancorp: ({amount}) =>
            `Tus fondos pueden acogerse al seguro de la FDIC. Se mantendrán en ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, una institución asegurada por la FDIC, o se transferirán a ella.` +
            ` Una vez allí, la FDIC asegura tus fondos hasta ${amount} en caso de quiebra de ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, siempre que se cumplan los requisitos específicos del seguro de depósitos y tu tarjeta esté registrada. Consulta los detalles en ${CONST.TERMS.FDIC_PREPAID}.`,
    },
};
