import type {TranslationTable} from '../../../types';

export const downgrade: TranslationTable['workspace']['downgrade'] = {
    downgrade: 'Fazer downgrade',
    newPrice: ({newPrice, oldPrice, isPerMember, date}) =>
        `A partir da sua próxima fatura, em ${date}, o preço mensal por ${isPerMember ? 'membro' : 'membro ativo'} passa de ${oldPrice} para ${newPrice}.`,
    newTotal: ({count, total}) => ({
        one: `São ${total} antes dos impostos.`,
        other: `Para seus ${count} membros, são ${total} antes dos impostos.`,
    }),
    feeds: {
        title: 'Remova um feed de cartões primeiro',
        prompt: 'O plano Tavrin tem um feed de cartões corporativos. Remova os outros e depois faça o downgrade.',
        show: 'Mostrar feeds de cartões',
    },
    commonFeatures: {
        title: 'Fazer downgrade para o plano Tavrin',
        note: 'Se você fizer downgrade, perderá o acesso a estes recursos e a outros:',
        benefits: {
            note: 'Para uma comparação completa dos nossos planos, confira nossa',
            pricingPage: 'página de preços',
            confirm: 'Tem certeza de que deseja fazer downgrade e remover suas configurações?',
            warning: 'Isso não pode ser desfeito.',
            benefit1: 'Conexões de contabilidade (exceto QuickBooks Online e Xero)',
            benefit2: 'Regras inteligentes de despesas',
            benefit3: 'Fluxos de aprovação em vários níveis',
            benefit4: 'Controles de segurança aprimorados',
            headsUp: 'Atenção!',
            multiWorkspaceNote:
                'Você precisa fazer downgrade de todos os seus workspaces antes do primeiro pagamento mensal para iniciar uma assinatura com o preço do Tavrin. Clique em',
            selectStep: '> selecione cada workspace > altere o tipo de plano para',
        },
    },
    completed: {
        headline: 'O downgrade do seu workspace foi feito',
        description: 'Você tem outros workspaces no plano Vorrant. Para pagar o preço do Tavrin, faça downgrade de todos eles.',
        gotIt: 'Entendi',
    },
};
