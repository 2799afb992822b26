/*
 * Explains in Japanese how to sign an authorization form on another page and upload it here.
 */
import type {TranslationTable} from '../../types';

export const docusignStep: TranslationTable['docusignStep'] = {
    missing: '署名したフォームをアップロードしてください。',
    openForm: 'フォームを開く',
    subheader: 'Docusign フォーム',
    uploadForm: '署名したフォームをアップロード',
    whatToDo: 'フォームに記入して署名してください。フォームは別のページで開きます。その後、ここに戻ってアップロードしてください。',
    whySigned: '銀行には署名済みの承認フォームが必要です',
};
