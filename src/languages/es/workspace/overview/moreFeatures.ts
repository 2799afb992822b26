import type {TranslationTable} from '../../../types';

/** The switches of what a workspace can do. */
export const moreFeatures: TranslationTable['workspace']['moreFeatures'] = {
    title: 'Más funciones',
    subtitle: 'Activa lo que necesita tu empresa. Cada función tendrá su propia página en el menú.',
    spendSection: {title: 'Gastar', subtitle: 'Formas en que tus miembros gastan y reciben reembolsos.'},
    organizeSection: {title: 'Organizar', subtitle: 'Lo que distingue tus gastos en la contabilidad.'},
    manageSection: {title: 'Gestionar', subtitle: 'Quién aprueba y paga, y qué gastos se marcan.'},
    integrateSection: {title: 'Conectar', subtitle: 'Servicios que funcionan con este espacio de trabajo.'},
    needsPlan: ({plan}) => `Plan ${plan}`,
    categories: {
        title: 'Categorías',
        subtitle: 'Clasifica los gastos según para qué fueron.',
        disablePrompt:
            'Se deshabilitarán todas las categorías. Cuando vuelvas a activarlas, se habilitarán todas, también las que habías deshabilitado una a una.',
    },
    companyCards: {
        title: 'Tarjetas de empresa',
        subtitle: 'Importa los cargos de las tarjetas que tu empresa ya tiene.',
        error: {feedNameRequired: 'Introduce un nombre para la fuente de tarjetas.'},
    },
    connections: {title: 'Contabilidad', subtitle: 'Mantén al día tu sistema contable.'},
    distanceRates: {
        title: 'Tasas por distancia',
        subtitle: 'Establece lo que se paga por cada milla o kilómetro.',
        disablePrompt: 'Solo la primera tasa sigue habilitada. Los gastos que usen otra quedarán marcados.',
    },
    invoices: {title: 'Facturas', subtitle: 'Envía facturas y cóbralas.'},
    ledgerraCard: {title: 'Tarjeta Ledgerra', subtitle: 'Emite tarjetas con límites propios.'},
    perDiem: {title: 'Per diem', subtitle: 'Paga un importe fijo por cada día de viaje.'},
    receiptPartners: {title: 'Importación de recibos', subtitle: 'Obtén los recibos de los servicios que usan tus miembros.'},
    reportFields: {title: 'Campos de informe', subtitle: 'Pide algo más que gastos en cada informe.'},
    rules: {
        title: 'Reglas',
        subtitle: 'Establece límites y deja que se comprueben los gastos.',
        disablePrompt:
            'Se eliminarán los límites de importes, recibos y antigüedad de los gastos. Se permitirá la autoaprobación, los nuevos gastos en efectivo se reembolsarán y los informes ya no irán a los aprobadores de las categorías.',
    },
    tags: {
        title: 'Etiquetas',
        subtitle: 'Asigna los gastos a proyectos, clientes o lugares.',
        disablePrompt: 'Se deshabilitarán todas las etiquetas. Cuando vuelvas a necesitarlas, habilítalas en su página.',
    },
    taxes: {title: 'Impuestos', subtitle: 'Registra los impuestos que puedes recuperar.'},
    travel: {
        title: 'Viajes',
        subtitle: 'Deja que tus miembros reserven aquí sus viajes.',
        getStarted: {
            title: 'Viaja con Ledgerra',
            subtitle: 'Cuéntanos un poco sobre tu empresa y tus miembros podrán reservar aquí sus viajes.',
            ctaText: 'Empezar',
        },
        reviewingRequest: {
            title: 'Hemos recibido tu solicitud',
            subtitle: 'Estamos comprobando los datos de tu empresa y te avisaremos en cuanto puedas reservar.',
            ctaText: 'Solicitud enviada',
        },
    },
    workflows: {
        title: 'Flujos de trabajo',
        subtitle: 'Decide cómo se envían, aprueban y pagan los informes.',
        disablePrompt: 'Los informes dejarán de enviarse solos, aprobarse o pagarse aquí. Se eliminará tu configuración para ello.',
    },
    disableTitle: ({feature}) => `¿Desactivar ${feature.charAt(0).toLowerCase()}${feature.slice(1)}?`,
    disable: 'Desactivar',
    /** Why a feature can't be switched off now, and where that can be changed. */
    locked: {
        title: 'Todavía en uso',
        connected: ({connectionName}) => `Este espacio de trabajo está conectado a ${connectionName}. Desconéctalo primero.`,
        imported: ({connectionName}) => `Estos datos se importan desde ${connectionName}. Cambia allí lo que se importa o desconéctalo primero.`,
        companyCards: 'Este espacio de trabajo importa tarjetas de empresa. Quita primero sus fuentes.',
        ledgerraCard: 'Hay tarjetas en uso. Desactívalas primero.',
        receiptPartners: 'Este espacio de trabajo está conectado a un servicio de importación de recibos. Desconéctalo primero.',
        manage: 'Gestionar la configuración',
    },
};
