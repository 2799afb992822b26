/*
 * Brazilian Portuguese texts for choosing a workspace's plan type, in the shape that the English
 * table fixes, so a missing key fails the type check.
 */
import type {TranslationTable} from '../../../types';

export const planTypePage: TranslationTable['workspace']['planTypePage'] = {
    planTypes: {
        team: {
            label: 'Tavrin',
            description: 'Para equipes que querem automatizar seus processos.',
        },
        corporate: {
            label: 'Vorrant',
            description: 'Para organizações com requisitos avançados.',
        },
    },
    description: 'Escolha o plano certo para você. Para uma lista detalhada de recursos e preços, confira nosso',
    subscriptionLink: 'página de ajuda sobre tipos de plano e preços',
    // Returns both plural forms with the values already filled in: 1 gives "1 membro ativo", 5
    // gives "5 membros ativos". The date appears twice in each form exactly as passed. Both forms
    // break off after "em", so the place to turn off renewal has to follow.
    lockedPlanDescription: ({count, annualSubscriptionEndDate: date}) => ({
        one: `Você se comprometeu com ${count} membro ativo no plano Vorrant até o fim da sua assinatura anual em ${date}. Você pode mudar para a assinatura de pagamento por uso e fazer downgrade para o plano Tavrin a partir de ${date}, desativando a renovação automática em`,
        other: `Você se comprometeu com ${count} membros ativos no plano Vorrant até o fim da sua assinatura anual em ${date}. Você pode mudar para a assinatura por uso e fazer downgrade para o plano Tavrin a partir de ${date} desativando a renovação automática em`,
    }),
    subscriptions: 'Assinaturas',
    refused: 'Não foi possível alterar o plano. Tente novamente.',
};
