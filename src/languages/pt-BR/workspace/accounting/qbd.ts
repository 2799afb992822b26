/*
 * Holds the Brazilian Portuguese wording for connecting, importing from and exporting to
 * QuickBooks Desktop. Entries that depend on a setting are keyed by values from CONST, so a caller
 * holding the setting's value can look its text up directly or after adding a suffix such as
 * Description or Error. Sentences that also fit QuickBooks Online come from the quickbooks module,
 * and changing one there changes both products. The object is filled once at load; only
 * setupErrorBody waits for a call, because it needs a link from the caller.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * Supplies the vendor bill, journal entry and check keys of accounts below. A bare value is the
 * key of the option's name, and the same value with a suffix is the key of a longer text: if the
 * value were "X", the keys would be "X", "XDescription", "XAccountDescription" and "XError". Not
 * each option has each suffix; the journal entry, for instance, has a name and an error here but
 * no description. The "as const" on the suffixed keys keeps their literal type, without which
 * TypeScript would treat them as plain strings and could not match them to the table's named keys.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Supplies the credit card keys of accounts and one check key, the one ending in Description. The
 * check's name, account description and error are keyed through REIMBURSABLE instead, so a change
 * to either constant group can move part of the check texts. Take care when adding entries:
 * computed keys are evaluated from top to bottom, and if two of them come out as the same string,
 * the later text silently replaces the earlier one at run time. Before adding a key from one
 * group, compare its value with those already used from the other.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Desktop */
export const qbd: TranslationTable['workspace']['qbd'] = {
    exportOutOfPocketExpensesDescription: 'Defina como as despesas do próprio bolso são exportadas para o QuickBooks Desktop.',
    exportOutOfPocketExpensesCheckToggle: 'Marcar cheques como “imprimir depois”',
    exportDescription: 'Configure como os dados do Ledgerra são exportados para o QuickBooks Desktop.',
    date: 'Data de exportação',
    exportInvoices: 'Exportar faturas para',
    exportLedgerraCard: 'Exportar transações do Cartão Ledgerra como',
    account: 'Conta',
    accountDescription: 'Escolha onde registrar os lançamentos contábeis.',
    accountsPayable: 'Contas a pagar',
    accountsPayableDescription: 'Escolha onde criar as contas de fornecedor.',
    bankAccount: 'Conta bancária',
    notConfigured: 'Não configurado',
    bankAccountDescription: 'Escolha de onde enviar os cheques.',
    creditCardAccount: 'Conta do cartão de crédito',
    exportDate: {
        label: 'Data de exportação',
        description: 'Use esta data ao exportar relatórios para o QuickBooks Desktop.',
        values: {
            [CONST.QUICKBOOKS_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Data da última despesa',
                description: 'Data da despesa mais recente do relatório.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_EXPORTED]: {
                label: 'Data de exportação',
                description: 'Data em que o relatório foi exportado para o QuickBooks Desktop.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_SUBMITTED]: {
                label: 'Data de envio',
                description: 'Data em que o relatório foi enviado para aprovação.',
            },
        },
    },
    exportCheckDescription: 'Criaremos um cheque detalhado para cada relatório do Ledgerra e o enviaremos da conta bancária abaixo.',
    exportJournalEntryDescription: 'Criaremos um lançamento contábil detalhado para cada relatório do Ledgerra e o registraremos na conta abaixo.',
    exportVendorBillDescription:
        'Criaremos uma conta de fornecedor detalhada para cada relatório do Ledgerra e a adicionaremos à conta abaixo. Se este período estiver fechado, lançaremos no 1º do próximo período em aberto.',
    outOfPocketTaxEnabledDescription:
        'O QuickBooks Desktop não oferece suporte a impostos em exportações de lançamentos contábeis. Como você ativou impostos no seu espaço de trabalho, essa opção de exportação não está disponível.',
    outOfPocketTaxEnabledError: JOURNAL_ENTRY_TAX_ERROR,
    accounts: {
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Cartão de crédito',
        [REIMBURSABLE.VENDOR_BILL]: 'Conta de fornecedor',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Lançamento contábil',
        [REIMBURSABLE.CHECK]: 'Cheque',
        [`${NON_REIMBURSABLE.CHECK}Description` as const]:
            'Criaremos um cheque detalhado para cada relatório do Ledgerra e o enviaremos da conta bancária abaixo.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Escolha para onde exportar as transações de cartão de crédito.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.CHECK}AccountDescription` as const]: 'Escolha de onde enviar os cheques.',
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    noAccountsFound: 'Nenhuma conta encontrada',
    noAccountsFoundDescription: 'Adicione a conta no QuickBooks Desktop e sincronize a conexão novamente',
    qbdSetup: 'Configuração do QuickBooks Desktop',
    requiredSetupDevice: {
        title: 'Não é possível conectar deste dispositivo',
        body1: 'Você precisa configurar esta conexão no computador que hospeda o arquivo da empresa do QuickBooks Desktop.',
        body2: 'Depois de conectar, você poderá sincronizar e exportar de qualquer lugar.',
    },
    showSetupLink: 'Mostrar o link de configuração',
    setupPage: {
        title: 'Abra este link para conectar',
        body: 'Para concluir a configuração, abra o link a seguir no computador em que o QuickBooks Desktop está em execução.',
        setupErrorTitle: 'Algo deu errado',
        // The link is put into the href when the function is called, so the text cannot be a fixed
        // string like its neighbours. Because html is used as a template tag, it receives the
        // fixed markup and dovettaLink separately and decides how the two are combined; a plain
        // template literal would join them without passing through it. Keep the nesting when
        // editing the sentence: the anchor closes first, then centered-text, then muted-text.
        setupErrorBody: ({dovettaLink}) =>
            html`<muted-text><centered-text>A conexão com o QuickBooks Desktop não está funcionando no momento. Tente novamente mais tarde ou <a href="${dovettaLink}">entre em contato com o Dovetta</a> se o problema persistir.</centered-text></muted-text>`,
    },
    importDescription: 'Escolha quais configurações de classificação importar do QuickBooks Desktop para o Ledgerra.',
    classes: 'Classes',
    items: 'Itens',
    customers: 'Clientes/projetos',
    exportCompanyCardsDescription: 'Defina como as compras com cartão corporativo são exportadas para o QuickBooks Desktop.',
    defaultVendorDescription: 'Defina um fornecedor padrão que será aplicado a todas as transações de cartão de crédito na exportação.',
    accountsDescription: 'Seu plano de contas do QuickBooks Desktop será importado para o Ledgerra como categorias.',
    accountsSwitchTitle: 'Escolha importar novas contas como categorias ativadas ou desativadas.',
    accountsSwitchDescription: 'As categorias ativadas ficarão disponíveis para os membros ao criarem despesas.',
    classesDescription: 'Escolha como lidar com as classes do QuickBooks Desktop no Ledgerra.',
    tagsDisplayedAsDescription: 'Nível de item de linha',
    reportFieldsDisplayedAsDescription: 'Nível de relatório',
    customersDescription: 'Escolha como lidar com os clientes/projetos do QuickBooks Desktop no Ledgerra.',
    advancedConfig: {
        autoSyncDescription: 'O Ledgerra sincronizará automaticamente com o QuickBooks Desktop todos os dias.',
        createEntities: 'Criar entidades automaticamente',
        createEntitiesDescription: 'O Ledgerra criará fornecedores automaticamente no QuickBooks Desktop se eles ainda não existirem.',
    },
    itemsDescription: 'Escolha como lidar com os itens do QuickBooks Desktop no Ledgerra.',
    accountingMethods,
};
