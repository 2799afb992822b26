/*
 * Supplies the Simplified Chinese heading and introduction for account security.
 */
import type {TranslationTable} from '../../types';

export const securityPage: TranslationTable['securityPage'] = {
    title: '安全选项',
    subtitle: '启用双重身份验证，保护您的账户安全。',
};
