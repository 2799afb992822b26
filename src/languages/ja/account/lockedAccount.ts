/*
 * Supplies the Japanese notice that a locked account blocks an action.
 */
import type {TranslationTable} from '../../types';

export const lockedAccount: TranslationTable['lockedAccount'] = {
    title: 'ロックされたアカウント',
    description: 'アカウントがロックされているため、この操作はできません。今後の手順については、Dovetta までお問い合わせください。',
};
