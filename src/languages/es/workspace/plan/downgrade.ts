import type {TranslationTable} from '../../../types';

export const downgrade: TranslationTable['workspace']['downgrade'] = {
    downgrade: 'Bajar de plan',
    newPrice: ({newPrice, oldPrice, isPerMember, date}) =>
        `A partir de tu próxima factura, el ${date}, un mes cuesta ${newPrice} en lugar de ${oldPrice} por ${isPerMember ? 'miembro' : 'miembro activo'}.`,
    newTotal: ({count, total}) => ({
        one: `Son ${total} antes de impuestos.`,
        other: `Para tus ${count} miembros son ${total} antes de impuestos.`,
    }),
    feeds: {
        title: 'Quita primero una fuente de tarjetas',
        prompt: 'El plan Esencial tiene una sola fuente de tarjetas de empresa. Quita las demás y después baja de plan.',
        show: 'Mostrar fuentes de tarjetas',
    },
    commonFeatures: {
        title: 'Bajar al plan Esencial',
        note: 'Si bajas de plan, perderás el acceso a estas funciones y a otras más:',
        benefits: {
            note: 'Para ver una comparación completa de nuestros planes, consulta nuestra',
            pricingPage: 'página de precios',
            confirm: '¿Seguro que quieres bajar de plan y eliminar tu configuración?',
            warning: 'Esto no se puede deshacer.',
            benefit1: 'Conexiones contables (excepto QuickBooks Online y Xero)',
            benefit2: 'Reglas de gastos inteligentes',
            benefit3: 'Flujos de aprobación de varios niveles',
            benefit4: 'Controles de seguridad mejorados',
            headsUp: '¡Atención!',
            multiWorkspaceNote:
                'Tienes que bajar de plan todos tus espacios de trabajo antes de tu primer pago mensual para empezar una suscripción con la tarifa del plan Esencial. Haz clic en',
            selectStep: '> selecciona cada espacio de trabajo > cambia el tipo de plan a',
        },
    },
    completed: {
        headline: 'Tu espacio de trabajo ha bajado de plan',
        description: 'Tienes otros espacios de trabajo en el plan Avanzado. Para que se te facture con la tarifa del plan Esencial, todos deben bajar de plan.',
        gotIt: 'Entendido, gracias',
    },
};
