/*
 * Tells the user that a newer app version is available to install.
 */
import type {TranslationTable} from '../../types';

export const baseUpdateAppModal: TranslationTable['baseUpdateAppModal'] = {
    updateApp: 'アプリを更新',
    updatePrompt: 'アプリの新しいバージョンがあります。今すぐ更新するか、都合のよいときにアプリを再起動してください。',
};
