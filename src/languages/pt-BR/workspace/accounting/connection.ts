/*
 * Supplies the wording shared by the pages of all accounting systems: connecting, following a
 * sync, choosing what to import, setting up the export and reconciling cards. Functions receive a
 * connection key and pass it through nameConnection, so one sentence serves several systems.
 * Progress messages are looked up by sync stage instead, and the accrual and cash texts come from
 * accountingMethods. Import texts describe data moving from the accounting system into Ledgerra,
 * export texts the opposite direction, and the wording has to keep the two apart.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';
import {accountingMethods} from './accountingMethods';

/**
 * The values of these constants become the keys of the stages map, so the stage reported by a
 * running sync can be used directly as the index. A new stage needs its own entry there, since the
 * map holds no general fallback text.
 */
const {SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;

/** What the pages of every accounting system say, with the name of theirs. */
export const connection: TranslationTable['workspace']['connection'] = {
    connectTitle: 'Conecte seu software de contabilidade',
    connectDescription:
        'Categorias, tags e impostos chegam automaticamente ao seu workspace, e os relatórios aprovados vão direto para a sua contabilidade. Você pode conectar um sistema por vez.',
    otherSystems: 'Outras integrações',
    // The date is inserted unchanged, so it must already be formatted for the reader. With no sync
    // yet, neverSynced is the text that fits, not this one with an empty date.
    lastSynced: ({date}) => `Última sincronização: ${date}`,
    neverSynced: 'Ainda não sincronizado',
    syncing: 'Sincronizando...',
    stages: {
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBO]: 'Conectando ao QuickBooks Online...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBD]: 'Conectando ao QuickBooks Desktop...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_XERO]: 'Conectando ao Xero...',
        [SYNC_STAGE_NAME.NETSUITE_SYNC_CONNECTION]: 'Conectando ao NetSuite...',
        [SYNC_STAGE_NAME.SAGE_INTACCT_SYNC_CHECK_CONNECTION]: 'Conectando ao Sage Intacct...',
        [SYNC_STAGE_NAME.IMPORT_ACCOUNTS]: 'Importando contas...',
        [SYNC_STAGE_NAME.IMPORT_CATEGORIES]: 'Importando categorias...',
        [SYNC_STAGE_NAME.IMPORT_CUSTOMERS]: 'Importando clientes...',
        [SYNC_STAGE_NAME.IMPORT_EMPLOYEES]: 'Importando funcionários...',
        [SYNC_STAGE_NAME.IMPORT_TAGS]: 'Importando tags...',
        [SYNC_STAGE_NAME.IMPORT_TAX_RATES]: 'Importando impostos...',
        [SYNC_STAGE_NAME.IMPORT_VENDORS]: 'Importando fornecedores...',
        [SYNC_STAGE_NAME.SYNC_REIMBURSED_REPORTS]: 'Sincronizando relatórios reembolsados...',
        [SYNC_STAGE_NAME.UPDATE_CONNECTION_DATA]: 'Salvando o que foi importado...',
        [SYNC_STAGE_NAME.JOB_DONE]: 'Finalizando...',
    },
    // Explains a sign-in window stopped by the browser's pop-up blocking; openSignIn is the
    // matching label for opening the window by hand.
    signInBlocked: ({connectionName}) => `Seu navegador bloqueou a janela em que você entra no ${nameConnection(connectionName)}.`,
    openSignIn: 'Abrir a janela de login',
    twoFactorTitle: 'Autenticação em duas etapas',
    // The order in the sentence is a requirement: two-factor authentication has to be set up in
    // the accounting system first, and only then can the connection be made.
    twoFactorPrompt: ({connectionName}) => `O ${nameConnection(connectionName)} exige autenticação em duas etapas. Configure-a primeiro e depois conecte.`,
    twoFactorEnable: 'Ativar',
    notNow: 'Agora não',

    advanced: 'Avançado',
    organization: 'Organização',
    subsidiary: 'Subsidiária',
    entity: 'Entidade',
    cardReconciliation: 'Conciliação de cartões',
    export: 'Exportar',
    import: 'Importar',
    imported: 'Importado',
    // The contraction "do" is fixed, so the name has to read as a masculine singular: Xero gives
    // "Importação do Xero". The same holds for the other sentences here that place "do", "no" or
    // "ao" before the name.
    importedFrom: ({connectionName}) => `Importação do ${nameConnection(connectionName)}`,
    notConfigured: 'Não configurado',
    off: 'Desativado',
    on: 'Ativado',

    // Covers the classification settings in general; the descriptions that follow deal with one
    // kind of data each.
    importDescription: ({connectionName}) => `Escolha quais configurações de classificação importar do ${nameConnection(connectionName)} para o Ledgerra.`,
    // Accounts do not stay accounts in Ledgerra: they arrive as categories. Whether new ones start
    // out enabled is the separate choice worded in accountsSwitchTitle.
    accountsDescription: ({connectionName}) => `Seu plano de contas do ${nameConnection(connectionName)} será importado para o Ledgerra como categorias.`,
    accountsSwitchTitle: 'Importar novas contas como categorias ativadas',
    accountsSwitchDescription: 'As categorias ativadas ficarão disponíveis para os membros ao criarem despesas.',
    classes: 'Classes',
    customers: 'Clientes/projetos',
    items: 'Itens',
    locations: 'Locais',
    taxes: 'Impostos',
    // This and the next three differ in more than the noun, because the article must agree with
    // it: "as classes" but "os locais". Merging them into one template would need the article
    // passed along too.
    classesDescription: ({connectionName}) => `Escolha como lidar com as classes do ${nameConnection(connectionName)} no Ledgerra.`,
    customersDescription: ({connectionName}) => `Escolha como lidar com os clientes/projetos do ${nameConnection(connectionName)} no Ledgerra.`,
    locationsDescription: ({connectionName}) => `Escolha como lidar com os locais do ${nameConnection(connectionName)} no Ledgerra.`,
    taxesDescription: ({connectionName}) => `Escolha como lidar com os impostos do ${nameConnection(connectionName)} no Ledgerra.`,
    displayedAs: 'Exibido como',
    displayedAsValues: {
        TAG: {label: 'Tags', description: 'Nível de item de linha'},
        REPORT_FIELD: {label: 'Campos de relatório', description: 'Nível de relatório'},
    },

    // From here on the data flows out of Ledgerra, hence "para o" before the name where the import
    // texts have "do".
    exportDescription: ({connectionName}) => `Configure como os dados do Ledgerra são exportados para o ${nameConnection(connectionName)}.`,
    preferredExporter: 'Exportador preferencial',
    preferredExporterNote:
        'O exportador preferencial pode ser qualquer administrador do workspace, mas também precisa ser administrador do domínio se você definir contas de exportação diferentes para cartões corporativos individuais nas configurações do domínio.',
    preferredExporterSubNote: 'Depois de definido, o exportador preferencial verá na conta dele os relatórios a exportar.',
    exportDate: 'Data de exportação',
    exportDateDescription: ({connectionName}) => `Use esta data ao exportar relatórios para o ${nameConnection(connectionName)}.`,
    exportDateValues: {
        LAST_EXPENSE: {label: 'Data da última despesa', description: () => 'Data da despesa mais recente do relatório.'},
        EXPORTED: {
            label: 'Data de exportação',
            // This is the one date option whose explanation names the system. The other two
            // descriptions are functions as well, although they ignore any argument, so a caller
            // can invoke all three in the same way.
            description: ({connectionName}) => `Data em que o relatório foi exportado para o ${nameConnection(connectionName)}.`,
        },
        SUBMITTED: {label: 'Data de envio', description: () => 'Data em que o relatório foi enviado para aprovação.'},
    },
    outOfPocketExpenses: 'Despesas do próprio bolso',
    // Concerns money that members spent themselves; purchases on company cards have their own text
    // below, because the two kinds are exported under separate settings.
    outOfPocketExpensesDescription: ({connectionName}) => `Defina como as despesas do próprio bolso são exportadas para o ${nameConnection(connectionName)}.`,
    companyCards: 'Despesas de cartão corporativo',
    companyCardsDescription: ({connectionName}) => `Defina como as compras com cartão corporativo são exportadas para o ${nameConnection(connectionName)}.`,
    exportAs: 'Exportar como',
    cardAccountsNote: 'Cartões corporativos individuais podem ter uma conta de exportação própria.',
    cardAccountsLink: 'Ir para cartões corporativos',
    defaultVendor: 'Fornecedor padrão',
    defaultVendorDescription: 'Defina um fornecedor padrão que será aplicado a todas as transações de cartão de crédito na exportação.',
    chooseExportFirst: 'Primeiro escolha como exportar',
    chooseExportFirstDescription: 'As contas disponíveis dependem disso.',
    noAccountsFound: 'Nenhuma conta encontrada',
    // Both steps are needed, in this order: an account added in the accounting system appears here
    // only after another sync. The vendor text below follows the same pattern.
    noAccountsFoundDescription: ({connectionName}) => `Adicione a conta no ${nameConnection(connectionName)} e sincronize a conexão novamente.`,
    noVendorsFound: 'Nenhum fornecedor encontrado',
    noVendorsFoundDescription: ({connectionName}) => `Adicione o fornecedor no ${nameConnection(connectionName)} e sincronize a conexão novamente.`,

    accountingMethods,
    inviteEmployees: 'Convidar funcionários',
    // Describes two effects of a single setting: employee records are imported, and the people in
    // them are also invited to the workspace.
    inviteEmployeesDescription: ({connectionName}) =>
        `Importe os registros de funcionários do ${nameConnection(connectionName)} e convide os funcionários para este workspace.`,
    createEntities: 'Criar entidades automaticamente',
    // Creation is limited to vendors that do not exist yet, so the text promises no changes to
    // those already present.
    createEntitiesDescription: ({connectionName}) =>
        `O Ledgerra criará fornecedores automaticamente no ${nameConnection(connectionName)} se eles ainda não existirem.`,
    syncReimbursedReports: 'Sincronizar relatórios reembolsados',
    // The word "abaixo" ties this text to the layout: the account selector labelled by
    // billPaymentAccount has to appear beneath the switch. The promise covers reports paid through
    // Ledgerra ACH, not those settled by other means.
    syncReimbursedReportsDescription: ({connectionName}) =>
        `Sempre que um relatório for pago usando Ledgerra ACH, o pagamento de conta correspondente será criado na conta do ${nameConnection(connectionName)} abaixo.`,
    billPaymentAccount: 'Conta de pagamento de contas',
    // Names the account money leaves when bills are paid, the counterpart of the invoice text
    // below, which names the account where money arrives.
    billPaymentAccountDescription: ({connectionName}) => `Escolha de onde pagar as contas, e criaremos o pagamento no ${nameConnection(connectionName)}.`,
    invoiceCollectionsAccount: 'Conta de recebimento de faturas',
    invoiceCollectionsAccountDescription: ({connectionName}) =>
        `Escolha onde receber os pagamentos de faturas, e criaremos o pagamento no ${nameConnection(connectionName)}.`,

    reconciliation: {
        // Speaks of each card settlement being reconciled as it happens. The switch texts below
        // add the condition behind it: cards are settled daily, so that each payment equals the
        // amount exported.
        description: ({connectionName}) => `Concilie cada acerto dos seus Cartões Ledgerra com o ${nameConnection(connectionName)} assim que ele acontecer.`,
        switchTitle: 'Conciliação contínua',
        switchDescription: 'Faça o acerto dos cartões todos os dias, para que cada pagamento seja igual ao que foi exportado.',
        account: 'Conta de conciliação',
        accountNote: 'A mesma conta paga a fatura dos seus Cartões Ledgerra.',
        noAccounts: 'Nenhuma conta bancária encontrada',
        noAccountsDescription: 'Primeiro, adicione uma conta bancária empresarial ao seu workspace.',
    },
};
