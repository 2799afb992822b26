import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
/** The name of an accounting connection as people know it. */
export const nameConnection = (connectionName: string) => friendlyNames[connectionName] ?? connectionName;

export const common: TranslationTable['workspace']['common'] = {
    accounting: 'Contabilidade',
    authenticationError: (connectionName) => `Não é possível conectar a ${connectionName} devido a um erro de autenticação.`,
    categories: 'Categorias',
    createNewConnection: 'Criar nova conexão',
    customField1: 'Campo personalizado 1',
    customField2: 'Campo personalizado 2',
    delete: 'Excluir workspace',
    distanceRates: 'Tarifas de distância',
    duplicateWorkspace: 'Duplicar workspace',
    exportIntegrationSelected: ({connectionName}) => `Exportar para ${nameConnection(connectionName)}`,
    goToWorkspace: 'Ir para o workspace',
    invoices: 'Faturas',
    lastSyncDate: ({connectionName, formattedDate}) => `${nameConnection(connectionName)} - Última sincronização: ${formattedDate}`,
    learnMore: 'Saiba mais',
    markAsEntered: 'Marcar como inserido manualmente',
    markAsExported: 'Marcar como exportado',
    members: 'Membros',
    notAuthorized: 'Você não tem acesso a esta página. Se estiver tentando entrar neste workspace, peça ao proprietário que adicione você como membro.',
    perDiem: 'Diárias',
    planType: 'Tipo de plano',
    policyExpenseChatName: ({displayName}) => `Despesas de ${displayName}`,
    profile: 'Visão geral',
    reportFields: 'Campos de relatório',
    reports: 'Relatórios',
    reuseExistingConnection: 'Reutilizar conexão existente',
    roleName: ({role} = {}) => {
        switch (role) {
            case CONST.POLICY.ROLE.ADMIN:
                return 'Administrador';
            case CONST.POLICY.ROLE.AUDITOR:
                return 'Auditor';
            default:
                return 'Membro';
        }
    },
    rules: 'Regras',
    unavailable: 'Workspace indisponível',
    selected: () => ({one: (count) => `${count} selecionado`, other: (count) => `${count} selecionados`}),
    setAsDefault: 'Definir como workspace padrão',
    subscription: 'Assinatura',
    tags: 'Tags',
    taxes: 'Impostos',
    workflows: 'Fluxos de trabalho',
    workspace: 'Workspace',
    workspaceName: 'Nome do workspace',
    workspaceOwner: 'Proprietário',
    workspaceType: 'Tipo de workspace',
};
