/*
 * Explains why mail to a login has stopped and which checks the user must make before asking for
 * it to be unblocked.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const emailDeliveryFailurePage: TranslationTable['emailDeliveryFailurePage'] = {
    // Takes the login as a bare string, while ourEmailProvider takes an object.
    confirmThat: (login) =>
        html`<strong>${login} のつづりが正しく、メールを受信できる実在のアドレスであることを確認してください。</strong>「receipts@example.com」のようなメールエイリアスを有効な Ledgerra のログイン情報として使うには、専用の受信トレイにアクセスできる必要があります。`,
    ensureYourEmailClient:
        '<strong>受信トレイで Ledgerra からのメールを受信できることを確認してください。</strong>IT 部門による設定の変更が必要な場合があります。',
    onceTheAbove: '両方を確認したら、<dovetta-link>Dovetta までお問い合わせください</dovetta-link>。ログインのブロックを解除します。',
    ourEmailProvider: ({login}) => `${login} にメールを配信できなかったため、現在送信を停止しています。もう一度サインインするには、次の手順を行ってください：`,
};
