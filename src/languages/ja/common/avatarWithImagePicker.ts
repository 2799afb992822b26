/*
 * Supplies the Japanese wording for changing, viewing and removing an avatar, including its
 * format, size and resolution errors.
 */
import type {TranslationTable} from '../../types';

export const avatarWithImagePicker: TranslationTable['avatarWithImagePicker'] = {
    deleteWorkspaceError: '申し訳ありません。ワークスペースのアバターを削除中に予期しない問題が発生しました。',
    editImage: '写真を編集',
    notAllowedExtension: ({allowedExtensions}) => `プロフィール画像は次のいずれかの形式にしてください：${allowedExtensions.join(', ')}`,
    removePhoto: '写真を削除',
    // Height comes before width in both pairs: a minimum height of 80 and width of 100 reads
    // "80x100".
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}) =>
        `${minHeightInPx}x${minWidthInPx} ピクセルより大きく、${maxHeightInPx}x${maxWidthInPx} ピクセルより小さい画像をアップロードしてください。`,
    sizeExceeded: ({maxUploadSizeInMB}) => `選択した画像が上限の ${maxUploadSizeInMB} MB を超えています。`,
    uploadPhoto: '写真をアップロード',
    viewPhoto: '写真を表示',
};
