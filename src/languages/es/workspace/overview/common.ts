import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
/** The name of an accounting connection as people know it. */
export const nameConnection = (connectionName: string) => friendlyNames[connectionName] ?? connectionName;

export const common: TranslationTable['workspace']['common'] = {
    accounting: 'Contabilidad',
    authenticationError: (connectionName) => `No se puede conectar a ${connectionName} debido a un error de autenticación.`,
    categories: 'Categorías',
    createNewConnection: 'Crear una conexión nueva',
    customField1: 'Campo personalizado 1',
    customField2: 'Campo personalizado 2',
    delete: 'Eliminar espacio de trabajo',
    distanceRates: 'Tasas por distancia',
    duplicateWorkspace: 'Duplicar espacio de trabajo',
    exportIntegrationSelected: ({connectionName}) => `Exportar a ${nameConnection(connectionName)}`,
    goToWorkspace: 'Ir al espacio de trabajo',
    invoices: 'Facturas',
    lastSyncDate: ({connectionName, formattedDate}) => `${nameConnection(connectionName)} - Última sincronización: ${formattedDate}`,
    learnMore: 'Más información',
    markAsEntered: 'Marcar como introducido manualmente',
    markAsExported: 'Marcar como exportado',
    members: 'Miembros',
    notAuthorized: 'No tienes acceso a esta página. Si intentas unirte a este espacio de trabajo, pide a su propietario que te añada como miembro.',
    perDiem: 'Per diem',
    planType: 'Tipo de plan',
    policyExpenseChatName: ({displayName}) => `Gastos de ${displayName}`,
    profile: 'Resumen',
    reportFields: 'Campos de informe',
    reports: 'Informes',
    reuseExistingConnection: 'Reutilizar una conexión existente',
    roleName: ({role} = {}) => {
        switch (role) {
            case CONST.POLICY.ROLE.ADMIN:
                return 'Administrador';
            case CONST.POLICY.ROLE.AUDITOR:
                return 'Auditor';
            default:
                return 'Miembro';
        }
    },
    rules: 'Reglas',
    unavailable: 'Espacio de trabajo no disponible',
    selected: () => ({one: '1 seleccionado', other: (count) => `${count} seleccionados`}),
    setAsDefault: 'Establecer como predeterminado',
    subscription: 'Suscripción',
    tags: 'Etiquetas',
    taxes: 'Impuestos',
    workflows: 'Flujos de trabajo',
    workspace: 'Espacio de trabajo',
    workspaceName: 'Nombre del espacio de trabajo',
    workspaceOwner: 'Propietario',
    workspaceType: 'Tipo de espacio de trabajo',
};
