import type {TranslationTable} from '../../types';

export const securityPage: TranslationTable['securityPage'] = {
    title: 'セキュリティオプション',
    subtitle: '2要素認証を有効にして、アカウントを安全に保ちましょう。',
};
