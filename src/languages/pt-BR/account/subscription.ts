/*
 * Supplies the Brazilian Portuguese wording for a subscription: who pays, what is owed, the plans,
 * the size, renewal and ending it. Fixed wording is a plain string, while wording that depends on
 * a value is a function that puts the value into its sentence and returns it. The functions keep
 * no state and format nothing, so dates, prices and amounts must arrive ready to be read. The
 * texts learnMore and preventFutureActivity contain links, so they need a place that renders
 * markup.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The indexed type ties this object to the shape the table sets for subscription, so a missing or
 * misspelt key fails to compile. It also gives the arrow functions their parameter types, which is
 * why none are written out.
 */
export const subscription: TranslationTable['subscription'] = {
    mobileReducedFunctionalityMessage: 'Não é possível alterar seu cartão de pagamento no app para celular.',
    billingBanner: {
        /** The date and the amount of the charge that failed, when they are known. */
        subtitle: (date, amount) =>
            date && amount
                ? `Sua cobrança de ${amount} em ${date} não foi concluída. Adicione um cartão de pagamento para quitar o valor devido.`
                : 'Adicione um cartão de pagamento para quitar o valor devido.',
    },
    cardSection: {
        // The date lands right after "em", so it has to read well there, as in "Seu próximo
        // pagamento é em 3 de maio."
        cardNextPayment: (nextPaymentDate) => `Seu próximo pagamento é em ${nextPaymentDate}.`,
        cardNotFound: 'Nenhum cartão de pagamento adicionado',
        onlyShown: 'Aqui você vê seu cartão de pagamento, mas não pode adicioná-lo nem alterá-lo.',
        paidByCompany: 'Sua empresa paga esta assinatura.',
        title: 'Pagamento',
        // Shows whatever it is given, so pass the last digits and not the whole number: "4242"
        // gives "Cartão com final 4242".
        card: (lastFour) => `Cartão com final ${lastFour}`,
        expires: (month) => `Vence em ${month}`,
        history: 'Histórico de pagamentos',
        requestTaxExempt: 'Solicitar isenção de impostos',
        taxExempt: 'Suas faturas vêm sem imposto sobre vendas.',
        pending: 'Tentando seu cartão novamente…',
    },
    /** Something that a workspace can't take until it is paid for. */
    restricted: {
        // The same owner goes into text below, so both should be given the same form of the name.
        button: (owner) => `Escrever para ${owner}`,
        ownerButton: 'Ir para a assinatura',
        ownerTitle: 'Sua assinatura precisa da sua atenção',
        text: (owner) => `Fale com ${owner}.`,
        title: (workspace) => `Esta ação não está disponível em ${workspace} agora`,
    },
    /** What is up with the payment. */
    status: {
        amountOwed: (amount) => `Você deve ${amount}`,
        openInvoice: 'Você tem uma fatura em aberto',
        // Neither this nor wasDue looks at the clock. The caller has to pick the one that fits:
        // payBy up to the date, wasDue after it.
        payBy: (date) => `Pague até ${date}.`,
        wasDue: (date) => `Venceu em ${date}.`,
        disputed: 'Você contestou uma cobrança',
        disputedText: 'Estamos aguardando seu banco.',
        authentication: 'Seu banco quer que você confirme um pagamento',
        authenticationText: 'Até lá, ele não pode ser concluído.',
        failed: 'Seu pagamento não foi concluído',
        failedText: 'Verifique com seu banco e tente novamente.',
        cardExpired: 'Seu cartão venceu',
        cardExpiresSoon: 'Seu cartão vence em breve',
        nextPayment: (date) => `Seu próximo pagamento vence em ${date}.`,
        successful: 'Seu pagamento foi concluído',
        thankYou: 'Agradecemos!',
        payNow: 'Pagar agora',
        tryAgain: 'Tentar novamente',
        ask: 'Falar com o Dovetta',
    },
    subscriptionSize: {
        youCantDowngrade: 'Você não pode fazer downgrade durante sua assinatura anual.',
        // The date is used twice, as the end of the commitment and as the day from which
        // pay-per-use is possible, so both halves of the message rely on one value.
        youAlreadyCommitted: ({size, date}) =>
            `Você já se comprometeu com uma assinatura anual de ${size} membros ativos por mês até ${date}. Você pode mudar para uma assinatura de pagamento por uso em ${date} desativando a renovação automática.`,
    },
    yourPlan: {
        heading: 'Seu plano',
        isCurrent: 'Seu plano atual',
        compare: 'Comparar planos',
        compareText: 'Escolha o plano que combina com seus workspaces. Um novo preço vale a partir da sua próxima fatura.',
        upgrade: 'Fazer upgrade',
        downgrade: 'Fazer downgrade',
        settings: 'Configurações da assinatura',
        addMembers: 'Adicionar membros',
        saveWithLedgerra: 'Veja quanto você pode economizar',
        // Starts in lower case because it is a fragment. The price must bring its own currency
        // sign: "R$ 25" gives "a partir de R$ 25 por membro ativo/mês".
        asLowAs: ({price}) => `a partir de ${price} por membro ativo/mês`,
        customPricing: 'Preço personalizado',
        perMemberMonth: 'por membro/mês',
        pricePerMemberMonth: ({price}) => `${price} por membro/mês`,
        tavrin: {
            title: 'Tavrin',
            description: 'Para pequenas empresas que querem uma gestão de despesas simples.',
            benefit1: 'Leitura de recibos',
            benefit2: 'Reembolsos',
            benefit3: 'Gestão de cartões corporativos',
            benefit4: 'Aprovações de despesas e viagens',
            benefit5: 'Reservas e regras de viagem',
            benefit6: 'Integrações com QuickBooks e Xero',
            benefit7: 'Chat em despesas, relatórios e salas',
            benefit8: 'Ajuda do Dovetta e da nossa equipe',
        },
        vorrant: {
            title: 'Vorrant',
            description: 'Para empresas com necessidades complexas de despesas e aprovações.',
            benefit1: 'Tudo do plano Tavrin',
            benefit2: 'Fluxos de aprovação em vários níveis',
            benefit3: 'Regras de despesas personalizadas',
            benefit4: 'Contabilidade com NetSuite, Sage Intacct e Oracle',
            benefit5: 'Integrações de RH',
            benefit6: 'Login único SAML',
            benefit7: 'Análises e relatórios personalizados',
            benefit8: 'Orçamentos',
        },
    },
    details: {
        type: 'Tipo de assinatura',
        annual: 'Anual',
        payPerUse: 'Pagamento por uso',
        invoicing: 'Por fatura',
        // Takes the price as a plain argument, unlike asLowAs and pricePerMemberMonth, which read
        // it from an object.
        annualPrice: (price) => `Anual: ${price} por membro por mês, com compromisso de um ano.`,
        payPerUsePrice: (price) => `Pagamento por uso: ${price} por membro por mês, pelo tempo que você quiser.`,
        invoicingText: 'Sua assinatura é paga por fatura. Fale com o Dovetta se quiser alterá-la.',
        payPerUseFrom: (date) => `Você pode mudar para o pagamento por uso em ${date}, se desativar a renovação automática.`,
        size: 'Tamanho da assinatura',
        // Returns both plural forms with the count already filled in and leaves the choice between
        // them to whoever reads the result. A count of 1 suits "1 membro ativo por mês", and 5
        // suits "5 membros ativos por mês".
        sizeValue: ({count}) => ({one: `${count} membro ativo por mês`, other: `${count} membros ativos por mês`}),
        autoRenew: 'Renovar automaticamente',
        // This and endsOn say opposite things about a date, and nothing here checks the renewal
        // setting, so the caller must choose between them.
        renewsOn: (date) => `Sua assinatura é renovada em ${date}.`,
        endsOn: (date) => `Sua assinatura anual termina em ${date}.`,
        addMembers: 'Adicionar novos membros automaticamente',
        addMembersText: 'Sua assinatura cresce quando há mais pessoas ativas do que você contratou.',
        stopRenewal: 'Desativar a renovação automática?',
        // The date marks both the end of the annual subscription and the start of paying per use.
        stopRenewalText: (date) => `Sua assinatura anual termina em ${date}. A partir daí, você paga por uso, o que custa mais por membro.`,
        stopRenewalConfirm: 'Desativar',
        commit: 'Contratar por um ano?',
        commitText: (date) => `Até ${date}, você paga todo mês pelo menos pelos membros que tem agora e não pode fazer downgrade.`,
        commitConfirm: 'Contratar',
        // The room name is a link just when hasAdminsRoom is true; otherwise the same words appear
        // as plain text, so no link leads to a room that isn't there. The target "adminsRoom" is a
        // fixed word and not a URL, so whatever handles the click has to recognise it.
        learnMore: ({hasAdminsRoom}) =>
            `<muted-text>Saiba mais na nossa <a href="${CONST.PRICING}">página de preços</a> ou converse com a nossa equipe na sua ${hasAdminsRoom ? '<a href="adminsRoom">sala #admins.</a>' : 'sala #admins.'}</muted-text>`,
    },
    requestEarlyCancellation: {
        // The route becomes the link's target, so it must be given even though the reader never
        // sees it in the sentence.
        preventFutureActivity: ({workspacesListRoute}) =>
            html`Se você quiser impedir atividades e cobranças futuras, você deve <a href="${workspacesListRoute}">excluir seu(s) espaço(s) de trabalho</a>. Observe que, ao excluir seu(s) espaço(s) de trabalho, será cobrado por qualquer atividade pendente que tenha ocorrido durante o mês-calendário atual.`,
    },
};
