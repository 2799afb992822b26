/*
 * Simplified Chinese text offering an immediate update or a later restart.
 */
import type {TranslationTable} from '../../types';

export const baseUpdateAppModal: TranslationTable['baseUpdateAppModal'] = {
    updateApp: '更新应用',
    updatePrompt: '新版本已准备就绪。请立即更新，或在方便时重启应用。',
};
