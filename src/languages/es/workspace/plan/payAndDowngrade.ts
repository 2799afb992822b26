import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The last bill of a subscription, before its last workspace is deleted. */
export const payAndDowngrade: TranslationTable['workspace']['payAndDowngrade'] = {
    title: 'Pagar y bajar de plan',
    headline: 'Tu última factura',
    description1: ({formattedAmount}) => html`Tu última factura de esta suscripción será de <strong>${formattedAmount}</strong>`,
    description2: (period) => `Esto es lo que pagas en ${period}:`,
    subscription: 'Esto termina tu suscripción a Ledgerra, elimina este espacio de trabajo y quita a todos sus miembros.',
    genericFailureMessage: 'Se ha producido un error al pagar tu factura. Inténtalo de nuevo.',
};
