import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};

const PER_MEMBER = 'por miembro al mes.';
const PER_ACTIVE_MEMBER = 'por miembro activo al mes.';

/** Says which plan has a feature, and what it costs. */
const onlyAvailableOnPlan = (sentenceHead: string) => {
    return ({formattedPrice, hasTeam2025Pricing}: Price) =>
        html`<muted-text>${sentenceHead} <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}</muted-text>`;
};

export const upgrade: TranslationTable['workspace']['upgrade'] = {
    perDiem: {
        title: 'Per diem',
        description:
            'El per diem es una forma excelente de que tus costos diarios cumplan las normas y sean previsibles cuando tus empleados viajan. Disfruta de funciones como tasas personalizadas, categorías predeterminadas y detalles más precisos, como destinos y subtasas.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('El per diem solo está disponible en el plan Avanzado, a partir de'),
    },
    travel: {
        title: 'Viajes',
        description:
            'Ledgerra Travel es una nueva plataforma corporativa de reserva y gestión de viajes con la que los miembros pueden reservar alojamiento, vuelos, transporte y más.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Los viajes están disponibles en el plan Esencial, a partir de'),
    },
    categories: {
        title: 'Categorías',
        description: 'Las categorías muestran adónde va tu dinero. Usa las que vienen con el espacio de trabajo o añade las tuyas.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Las categorías están disponibles en el plan Esencial, a partir de'),
    },
    reports: {
        title: 'Informes',
        description: 'Los informes te permiten agrupar gastos para seguirlos y organizarlos más fácilmente.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Los informes están disponibles en el plan Esencial, a partir de'),
    },
    multiLevelTags: {
        title: 'Etiquetas multinivel',
        description:
            'Las etiquetas multinivel te ayudan a seguir los gastos con mayor precisión. Asigna varias etiquetas a cada gasto, como departamento, cliente o centro de costos, para captar todo su contexto. Así consigues informes, flujos de aprobación y exportaciones contables más detallados.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Las etiquetas multinivel solo están disponibles en el plan Avanzado, a partir de'),
    },
    distanceRates: {
        title: 'Tasas por distancia',
        description: 'Crea y gestiona tus propias tasas, mide en millas o kilómetros y establece categorías predeterminadas para los gastos de distancia.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Las tasas por distancia están disponibles en el plan Esencial, a partir de'),
    },
    auditor: {
        title: 'Auditor',
        description: 'Los auditores tienen acceso de solo lectura a todos los informes, para una visibilidad completa y el control del cumplimiento.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Los auditores solo están disponibles en el plan Avanzado, a partir de'),
    },
    [CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels.id]: {
        title: 'Varios niveles de aprobación',
        description:
            'Los niveles de aprobación son una herramienta para empresas en las que más de una persona debe aprobar un informe antes de que se reembolse.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Los niveles de aprobación solo están disponibles en el plan Avanzado, a partir de'),
    },
    reportFields: {
        title: 'Campos de informe',
        description:
            'Los campos de informe te permiten indicar detalles del informe entero, a diferencia de las etiquetas, que pertenecen a cada gasto. Pueden contener nombres de proyectos, viajes de negocios, lugares y más.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Los campos de informe solo están disponibles en el plan Avanzado, a partir de'),
    },
    policyPreventMemberChangingTitle: {
        title: 'Títulos de informe bloqueados',
        description: 'Mantén los títulos de los informes como los has establecido, para que los miembros no puedan cambiarlos.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Los títulos de informe bloqueados solo están disponibles en el plan Avanzado, a partir de'),
    },
    preventSelfApproval: {
        title: 'Sin autoaprobación',
        description: 'Asegúrate de que otra persona revise cada informe antes de que se pague.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Evitar la autoaprobación solo está disponible en el plan Avanzado, a partir de'),
    },
    autoApproveCompliantReports: {
        title: 'Aprobación automática',
        description: 'Aprueba sin mover un dedo los informes que cumplen todas las reglas, hasta el importe que elijas.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('La aprobación automática solo está disponible en el plan Avanzado, a partir de'),
    },
    autoPayApprovedReports: {
        title: 'Pago automático',
        description: 'Paga sin mover un dedo los informes aprobados, hasta el importe que elijas.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('El pago automático solo está disponible en el plan Avanzado, a partir de'),
    },
    rules: {
        title: 'Reglas',
        description: 'Las reglas actúan en segundo plano y mantienen tus gastos bajo control, para que no tengas que preocuparte por los detalles.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Las reglas solo están disponibles en el plan Avanzado, a partir de'),
    },
    approvals: {
        title: 'Aprobaciones',
        description:
            'Si quieres añadir una aprobación más o simplemente asegurarte de que alguien más revise los gastos más altos, las aprobaciones son la solución.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Las aprobaciones solo están disponibles en el plan Esencial, a partir de'),
    },
    glCodes: {
        title: 'Códigos GL',
        description: 'Añade códigos GL a tus categorías y etiquetas para exportar fácilmente los gastos a tus sistemas de contabilidad y nómina.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Los códigos GL solo están disponibles en el plan Avanzado, a partir de'),
    },
    glAndPayrollCodes: {
        title: 'Códigos GL y de nómina',
        description: 'Añade códigos GL y de nómina a tus categorías para exportar fácilmente los gastos a tus sistemas de contabilidad y nómina.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Los códigos GL y de nómina solo están disponibles en el plan Avanzado, a partir de'),
    },
    taxCodes: {
        title: 'Códigos de impuesto',
        description: 'Añade códigos a tus impuestos para exportar fácilmente los gastos a tus sistemas de contabilidad y nómina.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Los códigos de impuesto solo están disponibles en el plan Avanzado, a partir de'),
    },
    companyCards: {
        title: 'Tarjetas de empresa ilimitadas',
        description:
            '¿Necesitas añadir más fuentes de tarjetas? Desbloquea tarjetas de empresa ilimitadas para sincronizar transacciones de todos los emisores principales.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Las tarjetas de empresa ilimitadas solo están disponibles en el plan Avanzado, a partir de'),
    },
    quickbooksDesktop: {
        title: 'QuickBooks Desktop',
        description: 'Disfruta de la sincronización automática y de menos entradas manuales con la integración de QuickBooks Desktop.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('QuickBooks Desktop solo está disponible en el plan Avanzado, a partir de'),
    },
    netsuite: {
        title: 'NetSuite',
        description:
            'Disfruta de la sincronización automática y de menos entradas manuales con la integración de NetSuite. Obtén información financiera detallada en tiempo real, incluidos proyectos y clientes.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('NetSuite solo está disponible en el plan Avanzado, a partir de'),
    },
    intacct: {
        title: 'Sage Intacct',
        description:
            'Disfruta de la sincronización automática y de menos entradas manuales con la integración de Sage Intacct. Obtén información financiera detallada en tiempo real con tus propias dimensiones.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Sage Intacct solo está disponible en el plan Avanzado, a partir de'),
    },
    completed: {
        headline: '¡Has mejorado el plan de tu espacio de trabajo!',
        successMessage: ({policyName, subscriptionLink}) =>
            html`<centered-text>¡${policyName} ha pasado al plan Avanzado! <a href="${subscriptionLink}">Consulta tu suscripción</a> para obtener más detalles.</centered-text>`,
        categorizeMessage: 'Has pasado al plan Esencial. ¡Ahora puedes categorizar tus gastos!',
        travelMessage: 'Has pasado al plan Esencial. ¡Ahora puedes empezar a reservar y gestionar viajes!',
        distanceRateMessage: 'Has pasado al plan Esencial. ¡Ahora puedes cambiar la tasa por distancia!',
        gotIt: 'Entendido, gracias',
        createdWorkspace: '¡Has creado un espacio de trabajo!',
    },
    commonFeatures: {
        title: 'Pasar al plan Avanzado',
        note: 'Desbloquea nuestras funciones más potentes, como:',
        benefits: {
            startsAtFull: ({formattedPrice, hasTeam2025Pricing, learnMoreMethodsRoute}) =>
                html`<muted-text>El plan Avanzado cuesta a partir de <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER} <a href="${learnMoreMethodsRoute}">Más información</a> sobre nuestros planes y precios.</muted-text>`,
            benefit1: 'Conexiones contables avanzadas (NetSuite, Sage Intacct y más)',
            benefit2: 'Reglas de gastos inteligentes',
            benefit3: 'Flujos de aprobación de varios niveles',
            benefit4: 'Controles de seguridad mejorados',
            toUpgrade: 'Para mejorar el plan, haz clic en',
            selectWorkspace: 'selecciona un espacio de trabajo y cambia el tipo de plan a',
        },
        upgradeWorkspaceWarning: 'No se puede mejorar el plan del espacio de trabajo',
        upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt:
            'Tu empresa ha restringido la creación de espacios de trabajo. Pide ayuda a un administrador.',
    },
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    note: ({subscriptionLink}) =>
        html`<muted-text>Mejora tu plan para acceder a esta función u <a href="${subscriptionLink}">obtén más información</a> sobre nuestros planes y precios.</muted-text>`,
    upgradeToUnlock: 'Desbloquear esta función',
    nextBill: (date) => `El nuevo precio se aplica desde tu próxima factura, el ${date}.`,
};
