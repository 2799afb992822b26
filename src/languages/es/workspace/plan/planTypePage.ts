import type {TranslationTable} from '../../../types';

export const planTypePage: TranslationTable['workspace']['planTypePage'] = {
    planTypes: {
        team: {
            label: 'Esencial',
            description: 'Para equipos que quieren automatizar sus procesos.',
        },
        corporate: {
            label: 'Avanzado',
            description: 'Para organizaciones con requisitos avanzados.',
        },
    },
    description: 'Elige el plan adecuado para ti. Encontrarás una lista detallada de funciones y precios en nuestra',
    subscriptionLink: 'página de ayuda sobre tipos de plan y precios',
    lockedPlanDescription: ({count, annualSubscriptionEndDate: date}) => {
        const whatNow = `A partir del ${date}, puedes cambiar a la suscripción de pago por uso y bajar al plan Esencial desactivando la renovación automática en`;
        return {
            one: `Te has comprometido a 1 miembro activo en el plan Avanzado hasta que tu suscripción anual termine el ${date}. ${whatNow}`,
            other: `Te has comprometido a ${count} miembros activos en el plan Avanzado hasta que tu suscripción anual termine el ${date}. ${whatNow}`,
        };
    },
    subscriptions: 'Suscripciones',
    refused: 'No se ha podido cambiar el plan. Inténtalo de nuevo.',
};
