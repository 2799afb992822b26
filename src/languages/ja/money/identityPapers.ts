import type {TranslationTable} from '../../types';

/** Papers by which banks know owners and signers. */
export const identityPapers: TranslationTable['identityPapers'] = {
    addressProof: '住所の証明書類',
    addressProofHint: '氏名と住所が記載された、過去3か月以内の請求書または銀行の明細書',
    chooseFile: 'ファイルを選択',
    codiceFiscale: 'Codice fiscale（イタリアの納税者番号）',
    codiceFiscaleHint: 'カード、またはイタリアの税務署からの書類',
    copyOfID: '身分証明書のコピー',
    copyOfIDHint: 'パスポート、国民 ID カード、または運転免許証',
    downloadedPDSAndFSG: '商品開示説明書と金融サービスガイドをダウンロードして読みました',
    downloadedPDSAndFSGError: '両方の書類をダウンロードして読んでください。',
    fileLimits: 'それぞれ1ファイル：PDF、JPG、PNG、5 MB まで。',
    missing: 'この書類をアップロードしてください。',
    proofOfDirectors: '取締役の証明書類',
    proofOfDirectorsHint: 'すべての取締役が記載された会社登記簿の抄本',
    proofOfOwnership: '所有権の証明書類',
    proofOfOwnershipHint: '株券、または所有者が記載された会社登記簿の抄本',
    uploadPapers: '次の書類をアップロードしてください',
};
