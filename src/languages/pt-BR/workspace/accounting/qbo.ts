/*
 * Holds the Brazilian Portuguese wording for exporting to QuickBooks Online. The export option's
 * value from CONST selects a text in several maps: accounts has the names and the suffixed
 * descriptions and errors, while outOfPocketDescriptions and the two exportDestination maps use
 * the bare value alone. Wording that QuickBooks Desktop shares is imported from the quickbooks
 * module, so an edit meant for one product only has to be made here rather than there. There are
 * no functions in the object itself, so its own texts are fixed at load.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * Its vendor bill, journal entry and check values key four maps below, and a new export option
 * would need an entry in each map whose type demands it. The descriptions are split: the vendor
 * bill text stands in both accounts and outOfPocketDescriptions, but those of the journal entry
 * and the check only in the latter.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Covers the debit and credit card options, each with a name, a Description and an
 * AccountDescription in accounts. The credit card's matching text is the shared one, while the
 * debit card's is written out here, so a change to how matching is explained has to be made in
 * both places.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Online */
export const qbo: TranslationTable['workspace']['qbo'] = {
    account: 'Conta',
    accountsPayable: 'Contas a pagar',
    bankAccount: 'Conta bancária',
    creditCardAccount: 'Conta do cartão de crédito',
    outOfPocketTaxEnabledDescription:
        'O QuickBooks Online não oferece suporte a impostos em exportações de lançamentos contábeis. Como você ativou impostos no seu workspace, essa opção de exportação não está disponível.',
    accounts: {
        [NON_REIMBURSABLE.DEBIT_CARD]: 'Cartão de débito',
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Cartão de crédito',
        [REIMBURSABLE.VENDOR_BILL]: 'Conta de fornecedor',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Lançamento contábil',
        [REIMBURSABLE.CHECK]: 'Cheque',
        [`${NON_REIMBURSABLE.DEBIT_CARD}Description` as const]:
            'Correspondência automática do nome do estabelecimento na transação do cartão de débito com quaisquer fornecedores correspondentes no QuickBooks. Se não houver fornecedores, criaremos um fornecedor “Cartão de débito – Diversos” para associação.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.DEBIT_CARD}AccountDescription` as const]: 'Escolha para onde exportar as transações de cartão de débito.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Escolha para onde exportar as transações de cartão de crédito.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    outOfPocketDescriptions: {
        [REIMBURSABLE.VENDOR_BILL]: VENDOR_BILL,
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Criaremos um lançamento contábil detalhado para cada relatório do Ledgerra e o registraremos na conta abaixo.',
        [REIMBURSABLE.CHECK]: 'Criaremos um cheque detalhado para cada relatório do Ledgerra e o enviaremos da conta bancária abaixo.',
    },
    exportInvoices: 'Exportar faturas para',
    exportInvoicesDescription: 'Escolha a conta em que as faturas exportadas são lançadas.',
    locationsLineItemsRestriction:
        'Os locais só podem ser importados como campos de relatório. Para tê-los como tags, exporte as despesas do próprio bolso como lançamentos contábeis e os cartões corporativos como lançamentos de cartão de crédito.',
    exportDestinationAccountsMisconfigurationError: {
        [REIMBURSABLE.VENDOR_BILL]: 'Escolha uma conta válida para exportar contas de fornecedor',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Escolha uma conta válida para exportar o lançamento de diário',
        [REIMBURSABLE.CHECK]: 'Escolha uma conta válida para exportar cheques',
    },
    exportDestinationSetupAccountsInfo: {
        [REIMBURSABLE.VENDOR_BILL]: 'Para usar a exportação de contas de fornecedores, configure uma conta de contas a pagar no QuickBooks Online',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Para usar a exportação de lançamentos de diário, configure uma conta de diário no QuickBooks Online',
        [REIMBURSABLE.CHECK]: 'Para usar a exportação de cheques, configure uma conta bancária no QuickBooks Online',
    },
    noAccountsFound: 'Nenhuma conta encontrada',
    noAccountsFoundDescription: 'Adicione a conta no QuickBooks Online e sincronize a conexão novamente.',
    accountingMethods,
};
