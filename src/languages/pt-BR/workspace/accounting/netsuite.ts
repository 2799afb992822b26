/*
 * Supplies the wording specific to NetSuite: choosing a subsidiary, deciding how reports and
 * invoices are exported, setting approval levels and walking through the token set-up. Option
 * labels are keyed by the values of constants from CONST, so a stored setting can be used directly
 * to find its text. The import wording comes ready-made from netsuiteImport and is embedded
 * unchanged. The set-up steps depend on one another, since each relies on what was enabled,
 * installed or chosen before it.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {netsuiteImport} from './netsuiteImport';

/**
 * These values key the destinations map, where the same report has three possible outcomes: an
 * expense report of the person who submitted it, a bill payable to the vendor, or a journal entry
 * in a chosen account. Picking expense reports for company cards has a side effect that
 * expenseReportsPrompt spells out: accounts set for individual cards stop applying.
 */
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
/**
 * CREATE needs no further choice, as the item is made when the first invoice is exported. SELECT
 * depends on an item picked "abaixo", so the item selector has to be placed beneath these options.
 */
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
/**
 * The two settings change the shape of a journal entry, not its sum: a report with expenses of 40
 * and 60 becomes two lines of 40 and 60, or a single line of 100.
 */
const {JOURNALS_POSTING_INDIVIDUAL_LINE, JOURNALS_POSTING_TOTAL_LINE} = CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE;
/**
 * Expense reports have four levels because supervisor and accounting approval are separate and can
 * be combined. The "none" level is labelled as NetSuite's default preference, so it must not be
 * presented as "not approved".
 */
const REPORTS = CONST.NETSUITE_REPORTS_APPROVAL_LEVEL;
/**
 * Vendor bills have three levels: leave it to NetSuite's preference, arrive pending, or arrive
 * approved for posting. If two constants ever shared a value, the later label would silently
 * replace the earlier one in the map.
 */
const BILLS = CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL;
/**
 * The levels mirror those of vendor bills, but the last label reads "Aprovado" for a journal entry
 * and "Aprovada" for a bill. Portuguese agreement is why the two maps cannot simply share their
 * labels.
 */
const JOURNALS = CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL;

/**
 * In the set-up steps, menu paths and feature names stay in English between asterisks, while the
 * instructions around them are translated. The blank lines inside those template strings belong to
 * the text, and indenting the continuation lines would add spaces to it. Step order matters: the
 * token step asks for the user and role "do passo anterior", and NetSuite shows the token ID and
 * secret only once, so that page must stay open until the credentials step is filled in.
 */
export const netsuite: TranslationTable['workspace']['netsuite'] = {
    import: netsuiteImport,
    subsidiaryDescription: 'Escolha a subsidiária do NetSuite da qual você quer importar dados.',
    noSubsidiariesFound: 'Nenhuma subsidiária encontrada',
    noSubsidiariesFoundDescription: 'Adicione uma subsidiária no NetSuite e sincronize a conexão novamente.',
    export: {
        reimbursable: 'Despesas do próprio bolso',
        nonReimbursable: 'Despesas de cartão corporativo',
        destinations: {
            [EXPENSE_REPORT]: {label: 'Relatórios de despesas', description: 'Cada relatório vira um relatório de despesas de quem o enviou no NetSuite.'},
            [VENDOR_BILL]: {label: 'Contas de fornecedor', description: 'Cada relatório vira uma conta a pagar ao fornecedor no NetSuite.'},
            [JOURNAL_ENTRY]: {label: 'Lançamentos contábeis', description: 'Cada relatório vira um lançamento contábil na conta que você escolher.'},
        },
        expenseReportsTitle: 'Exportar cartões corporativos como relatórios de despesas?',
        expenseReportsPrompt:
            'Os relatórios de despesas no NetSuite usam a conta de cartão corporativo de cada funcionário. As contas que você definiu para cartões individuais deixarão de valer.',
        journalPostingAccount: 'Conta a pagar dos lançamentos contábeis',
        journalPostingAccountDescription: 'Os lançamentos contábeis são registrados nesta conta.',
        journalPostingPreference: 'Forma dos lançamentos contábeis',
        journalPostingPreferences: {
            [JOURNALS_POSTING_INDIVIDUAL_LINE]: {label: 'Uma linha para cada despesa'},
            [JOURNALS_POSTING_TOTAL_LINE]: {label: 'Uma única linha com o total do relatório'},
        },
        receivableAccount: 'Conta a receber das faturas',
        receivableAccountDescription: 'As faturas exportadas são lançadas nesta conta.',
        invoiceItem: 'Item da fatura',
        invoiceItemMissing: 'Escolha um item',
        invoiceItemPreferences: {
            [CREATE]: {label: 'Criar um para mim', description: 'O Ledgerra cria um item para as linhas de fatura ao exportar a primeira fatura.'},
            [SELECT]: {label: 'Selecionar existente', description: 'As linhas de fatura usam o item que você escolher abaixo.'},
        },
        noItemsFound: 'Nenhum item de fatura encontrado',
        noItemsFoundDescription: 'Adicione o item no NetSuite e sincronize a conexão novamente.',
        taxPostingAccount: 'Conta de lançamento de impostos',
        taxPostingAccountDescription: 'Os impostos das despesas exportadas são lançados nesta conta.',
        provincialTaxPostingAccount: 'Conta de lançamento de impostos provinciais',
        provincialTaxPostingAccountDescription: 'Os impostos provinciais das despesas exportadas são lançados nesta conta.',
        foreignCurrencyAmount: 'Exportar valor em moeda estrangeira',
        foreignCurrencyAmountDescription: 'Os relatórios de despesas mantêm a moeda em que cada despesa foi feita.',
        nextOpenPeriod: 'Exportar para o próximo período aberto',
        nextOpenPeriodDescription: 'Relatórios de um período fechado vão para o próximo período aberto.',
    },
    advancedConfig: {
        defaultApprovalAccount: 'Padrão do NetSuite',
        reimbursementAccount: 'Conta de reembolsos',
        reimbursementAccountDescription: 'Escolha a conta bancária que você usa para reembolsos, e criaremos o pagamento no NetSuite.',
        collectionAccount: 'Conta de recebimentos',
        collectionAccountDescription: 'Quando uma fatura for paga, criaremos o pagamento no NetSuite com esta conta.',
        approvalAccount: 'Conta de aprovação de contas a pagar',
        approvalAccountDescription:
            'Escolha a conta na qual as transações são aprovadas no NetSuite. Se você sincronizar relatórios reembolsados, os pagamentos de contas também serão criados nela.',
        expenseReportApproval: 'Nível de aprovação dos relatórios de despesas',
        expenseReportApprovalDescription: 'Até que ponto um relatório de despesas já está aprovado ao chegar ao NetSuite.',
        expenseReportApprovalLevels: {
            [REPORTS.REPORTS_APPROVED_NONE]: {label: 'Preferência padrão do NetSuite'},
            [REPORTS.REPORTS_SUPERVISOR_APPROVED]: {label: 'Aprovado só pelo supervisor'},
            [REPORTS.REPORTS_ACCOUNTING_APPROVED]: {label: 'Aprovado só pela contabilidade'},
            [REPORTS.REPORTS_APPROVED_BOTH]: {label: 'Aprovado pelo supervisor e pela contabilidade'},
        },
        vendorBillApproval: 'Nível de aprovação das contas de fornecedor',
        vendorBillApprovalDescription: 'Até que ponto uma conta de fornecedor já está aprovada ao chegar ao NetSuite.',
        vendorBillApprovalLevels: {
            [BILLS.VENDOR_BILLS_APPROVED_NONE]: {label: 'Preferência padrão do NetSuite'},
            [BILLS.VENDOR_BILLS_APPROVAL_PENDING]: {label: 'Aprovação pendente'},
            [BILLS.VENDOR_BILLS_APPROVED]: {label: 'Aprovada para lançamento'},
        },
        journalEntryApproval: 'Nível de aprovação dos lançamentos contábeis',
        journalEntryApprovalDescription: 'Até que ponto um lançamento contábil já está aprovado ao chegar ao NetSuite.',
        journalEntryApprovalLevels: {
            [JOURNALS.JOURNALS_APPROVED_NONE]: {label: 'Preferência padrão do NetSuite'},
            [JOURNALS.JOURNALS_APPROVAL_PENDING]: {label: 'Aprovação pendente'},
            [JOURNALS.JOURNALS_APPROVED]: {label: 'Aprovado para lançamento'},
        },
        customFormID: 'IDs de formulários personalizados',
        customFormIDDescription: 'O Ledgerra usa o formulário preferencial do NetSuite, a menos que você defina um formulário para o que ele exporta.',
        // Takes a display label and lowers its case to suit the middle of a sentence: "Contas de
        // fornecedor" gives "ID do formulário para contas de fornecedor". The whole label is
        // lowered, not just its first letter, so a proper name or abbreviation in it would lose
        // its capitals. The destination must be a string, because calling toLowerCase on undefined
        // throws.
        customFormIDOf: ({destination}) => `ID do formulário para ${destination.toLowerCase()}`,
    },
    tokenInput: {
        title: 'Configuração do NetSuite',
        formSteps: {
            enableTokenAuthentication: {
                title: 'Ativar a autenticação por token',
                description: `No NetSuite, vá para *Setup > Company > Enable Features > SuiteCloud*.

Ative *Token-based authentication* e *SOAP web services* e salve.`,
            },
            installBundle: {
                title: 'Instalar o pacote do Ledgerra',
                description: `No NetSuite, vá para *Customization > SuiteBundler > Search & Install Bundles*.

Pesquise por "Ledgerra" e instale o pacote encontrado.`,
            },
            assignRole: {
                title: 'Atribuir a função a um usuário',
                description: `No NetSuite, vá para *Lists > Employees* e abra o usuário que conectará o Ledgerra.

Em *Access*, adicione a função *Ledgerra Integration*. Ela pode usar serviços web e tokens de acesso.`,
            },
            createAccessToken: {
                title: 'Criar um token de acesso',
                description: `No NetSuite, vá para *Setup > Users/Roles > Access Tokens > New*.

Escolha o aplicativo *Ledgerra*, o usuário e a função do passo anterior e salve.

O NetSuite mostra o *Token ID* e o *Token secret* uma única vez. Mantenha a página aberta até inserir os dois.`,
            },
            enterCredentials: {
                title: 'Inserir seu token',
                formInputs: {
                    netSuiteAccountID: 'ID da conta do NetSuite',
                    netSuiteTokenID: 'ID do token',
                    netSuiteTokenSecret: 'Segredo do token',
                },
                netSuiteAccountIDDescription: 'No NetSuite, ele fica em *Setup > Company > Company Information*.',
            },
        },
    },
};
