/** Texts that both kinds of QuickBooks show. */
export const JOURNAL_ENTRY_TAX_ERROR =
    'Lançamentos contábeis não estão disponíveis quando os impostos estão ativados. Escolha uma opção de exportação diferente.';
/**
 * Used for the credit card in both products, so it names QuickBooks without Online or Desktop.
 */
export const CREDIT_CARD_MATCHING =
    'Vamos corresponder automaticamente o nome do estabelecimento na transação do cartão de crédito a quaisquer fornecedores correspondentes no QuickBooks. Se não existirem fornecedores, criaremos um fornecedor “Credit Card Misc.” para associação.';
/**
 * Describes a fallback date: with a last expense on 20 March, March closed and April open, the
 * bill is posted on 1 April. QuickBooks Online shows this text under two keys.
 */
export const VENDOR_BILL =
    'Criaremos uma fatura detalhada de fornecedor para cada relatório do Ledgerra com a data da última despesa e a adicionaremos à conta abaixo. Se esse período estiver fechado, registraremos no dia 1º do próximo período em aberto.';
/**
 * Blames locations, whereas JOURNAL_ENTRY_TAX_ERROR blames taxes; each belongs to its own export
 * option.
 */
export const VENDOR_BILL_LOCATIONS_ERROR =
    'Faturas de fornecedores não estão disponíveis quando os locais estão ativados. Por favor, escolha uma opção de exportação diferente.';
export const CHECK_LOCATIONS_ERROR = 'Cheques não estão disponíveis quando locais estão ativados. Escolha uma opção de exportação diferente.';
export const VENDOR_ACCOUNT = 'Escolha um fornecedor para aplicar a todas as transações de cartão de crédito.';
