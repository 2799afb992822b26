/*
 * Words the transfer of a wallet balance to a bank account or debit card in Japanese, including
 * the case where the fee would use up the balance.
 */
import type {TranslationTable} from '../../types';

export const transferBalancePage: TranslationTable['transferBalancePage'] = {
    account: '口座',
    arrives: '受取額',
    empty: 'ウォレットに振り替えられる残高がありません。',
    fee: '手数料',
    feeTakesAll: '手数料で残高がなくなります。銀行口座を選択してください。',
    noAccount: '残高の振替先になる口座がまだありません。',
    sent: 'お金を送りました',
    sentToBank: '3営業日後に銀行口座に届きます。',
    sentToCard: '数分以内にデビットカードに届きます。',
    toBank: '銀行口座へ',
    toBankHint: '3営業日後に届きます。手数料はかかりません。',
    toCard: 'デビットカードへ',
    // rate comes without its sign, while least is a complete amount: 1.5 and $0.25 give 1.5%（最低
    // $0.25）.
    toCardHint: ({rate, least}) => `数分以内に届きます。手数料は ${rate}%（最低 ${least}）です。`,
    transfer: ({amount}) => `${amount} を振り替える`,
};
