/*
 * Covers virtual card fraud in Spanish. A magic code confirms the cancellation, which is
 * permanent, and a new card can be used at once, so the replacement text reminds the reader to
 * update regular payees.
 */
import type {TranslationTable} from '../../types';

export const reportFraudPage: TranslationTable['reportFraudPage'] = {
    button: 'Anular la tarjeta y obtener una nueva',
    enterMagicCode: ({contactMethod}) => `Introduce el código mágico enviado a ${contactMethod} para anular tu tarjeta.`,
    replacement: {
        button: 'Mostrar la nueva tarjeta',
        text: 'Tu tarjeta anterior está anulada para siempre. Recuerda dar el número de la nueva a quienes te cobran con regularidad.',
        title: 'Tu nueva tarjeta está lista',
    },
    text: 'Si alguien ha conseguido el número de tu tarjeta, la anulamos de inmediato y te damos una nueva que puedes usar al momento.',
    title: 'Fraude con la tarjeta virtual',
};
