import type {TranslationTable} from '../../types';

export const notFound: TranslationTable['notFound'] = {
    goHome: 'Aller à la boîte de réception',
    subtitle: 'Elle a peut-être été déplacée ou supprimée, ou vous n’y avez plus accès.',
    title: 'Cette page est introuvable',
};
