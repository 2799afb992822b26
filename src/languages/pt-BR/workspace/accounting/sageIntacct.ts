/*
 * Holds the Brazilian Portuguese wording for the export and advanced settings of Sage Intacct. The
 * export date and the two expense groups each have a values map keyed by constants from CONST, so
 * the stored choice leads straight to its label. The vendor bill has an entry in both expense
 * groups under separate constants, and a change to its name should be made in both. The texts are
 * fixed at load except defaultVendorDescription, which serves both groups through a flag.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';

/** Export and advanced settings of Sage Intacct */
export const sageIntacct: TranslationTable['workspace']['sageIntacct'] = {
    preferredExporter: 'Exportador preferencial',
    taxSolution: 'Solução de impostos',
    notConfigured: 'Não configurado',
    exportDate: {
        label: 'Data de exportação',
        description: 'Use esta data ao exportar relatórios para o Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Data da última despesa',
                description: 'Data da despesa mais recente do relatório.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.EXPORTED]: {
                label: 'Data de exportação',
                description: 'Data em que o relatório foi exportado para o Sage Intacct.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.SUBMITTED]: {
                label: 'Data de envio',
                description: 'Data em que o relatório foi enviado para aprovação.',
            },
        },
    },
    reimbursableExpenses: {
        description: 'Defina como as despesas do próprio bolso são exportadas para o Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT]: 'Relatórios de despesas',
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Contas de fornecedor',
        },
    },
    nonReimbursableExpenses: {
        description: 'Defina como as compras com cartão corporativo são exportadas para o Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE]: 'Cartões de crédito',
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Contas de fornecedor',
        },
    },
    creditCardAccount: 'Conta do cartão de crédito',
    defaultVendor: 'Fornecedor padrão',
    // One sentence serves both expense groups, with the flag deciding only whether "não " is
    // inserted. True gives "às despesas reembolsáveis que não tiverem", false gives "às despesas
    // não reembolsáveis que não tiverem". The space after "não" belongs inside the quoted word:
    // moved into the surrounding text, it would leave a double space when the flag is true. The
    // argument is a bare boolean, not an object with named fields as in many other entries of
    // these tables, so callers pass it by position.
    defaultVendorDescription: (isReimbursable) =>
        `Defina um fornecedor padrão que será aplicado às despesas ${isReimbursable ? '' : 'não '}reembolsáveis que não tiverem um fornecedor correspondente no Sage Intacct.`,
    exportDescription: 'Configure como os dados do Ledgerra são exportados para o Sage Intacct.',
    exportPreferredExporterNote:
        'O exportador preferencial pode ser qualquer administrador do workspace, mas também precisa ser administrador do domínio se você definir contas de exportação diferentes para cartões corporativos individuais nas configurações do domínio.',
    exportPreferredExporterSubNote: 'Depois de definido, o exportador preferencial verá na conta dele os relatórios a exportar.',
    noAccountsFound: 'Nenhuma conta encontrada',
    noAccountsFoundDescription: 'Adicione a conta no Sage Intacct e sincronize a conexão novamente',
    autoSync: 'Sincronização automática',
    autoSyncDescription: 'O Ledgerra sincronizará automaticamente com o Sage Intacct todos os dias.',
    inviteEmployees: 'Convidar funcionários',
    inviteEmployeesDescription:
        'Importe os registros de funcionários do Sage Intacct e convide os funcionários para este workspace. Seu fluxo de aprovação usará por padrão a aprovação pelo gerente e pode ser ajustado na página Membros.',
    syncReimbursedReports: 'Sincronizar relatórios reembolsados',
    syncReimbursedReportsDescription:
        'Sempre que um relatório for pago usando Ledgerra ACH, o pagamento de conta correspondente será criado na conta Sage Intacct abaixo.',
    paymentAccount: 'Conta de pagamento do Sage Intacct',
    accountingMethods,
};
