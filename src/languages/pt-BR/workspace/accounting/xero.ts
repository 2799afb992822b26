/*
 * Holds the Brazilian Portuguese wording for the Xero import and export settings. Option keys such
 * as DEFAULT or DRAFT are written out here rather than taken from CONST, so they must stay equal
 * to the names in TranslationTable.
 */
import type {TranslationTable} from '../../../types';

export const xero: TranslationTable['workspace']['xero'] = {
    organizationDescription: 'Escolha a organização do Xero da qual você quer importar dados.',
    noOrganizationsFound: 'Nenhuma organização encontrada',
    noOrganizationsFoundDescription: 'Adicione uma organização no Xero e sincronize a conexão novamente.',

    trackingCategories: 'Categorias de rastreamento',
    trackingCategoriesDescription: 'Escolha como lidar com as categorias de rastreamento do Xero no Ledgerra.',
    // Takes the name as a bare argument and keeps its capitals: "Região" gives "Importar Região
    // como".
    mapTrackingCategoryTo: (categoryName) => `Importar ${categoryName} como`,
    // The name follows "encontrar" without an article, so masculine and feminine names both fit:
    // "Região" gives "Escolha onde encontrar Região ao classificar despesas."
    mapTrackingCategoryToDescription: (categoryName) => `Escolha onde encontrar ${categoryName} ao classificar despesas.`,
    trackingCategoriesOptions: {
        DEFAULT: 'Padrão do contato no Xero',
        TAG: 'Tags',
        REPORT_FIELD: 'Campos de relatório',
    },
    customers: 'Refaturar aos clientes',
    customersDescription: 'Escolha se quer refaturar despesas aos clientes no Ledgerra. Seus contatos de clientes do Xero podem ser marcados nas despesas.',

    purchaseBillDate: 'Data da conta de compra',
    purchaseBillStatus: 'Status da conta de compra',
    purchaseBillStatusDescription: 'As despesas do próprio bolso serão exportadas como uma conta de compra com este status.',
    purchaseBillStatuses: {
        DRAFT: 'Rascunho',
        AWAITING_APPROVAL: 'Aguardando aprovação',
        AWAITING_PAYMENT: 'Aguardando pagamento',
    },
    bankAccount: 'Conta bancária do Xero',
    bankAccountDescription: 'As despesas de cartão corporativo serão lançadas como transações bancárias nesta conta.',
};
