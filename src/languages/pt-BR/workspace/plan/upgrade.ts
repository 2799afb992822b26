/*
 * Brazilian Portuguese texts that present paid workspace features, their price and the result of
 * an upgrade. A small factory turns the fixed start of a sentence into a function that later takes
 * the price, and the feature entries call it while the table is being built. Two shared phrases
 * for the billing basis feed that factory, the general plan offer and the plain pricing labels, so
 * the wording stays the same in all three. Texts with markup pass through the `html` tag, the
 * others are ordinary strings. CONST is read while the module loads, because one key of the table
 * comes from it.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/**
 * What the caller supplies for a price line. The price is a finished string, currency included,
 * since nothing here formats numbers. Leaving out `hasTeam2025Pricing` has the same effect as
 * passing false. The functions typed with this stand in for the English ones, so a field required
 * here but not passed there would break the match with the table type.
 */
type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};

/**
 * Both phrases end with a full stop because they close the sentence they are put into. Dropping it
 * would leave the price lines unfinished and would run the general offer into the link that
 * follows it. They are also shown on their own under `pricing`, so a change of wording appears
 * there too.
 */
const PER_MEMBER = 'por membro por mês.';
const PER_ACTIVE_MEMBER = 'por membro ativo por mês.';

/** Says which plan has a feature, and what it costs. */
const onlyAvailableOnPlan = (sentenceHead: string) => {
    // The sentence head is kept in the closure and the price is added at each call. With the head
    // "As diárias estão disponíveis apenas no plano Vorrant, a partir de", the price "US$ 9" and
    // the flag true, the text reads "… a partir de US$ 9 por membro por mês.", with the price in
    // bold. With the flag false or absent it ends in "por membro ativo por mês." The template
    // supplies the spaces around the price, so a head must end in "a partir de" without a trailing
    // space.
    return ({formattedPrice, hasTeam2025Pricing}: Price) =>
        html`<muted-text>${sentenceHead} <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}</muted-text>`;
};

/**
 * The factory runs during this initialisation, so it has to stay declared above the table; as a
 * `const` it can't be used earlier. Each head names the plan in fixed text: travel, categories,
 * reports, distance rates and approvals name Tavrin, the other features Vorrant. Moving a feature
 * to another plan therefore means rewriting its sentence here, as nothing computes the name. The
 * key for several approval levels is taken from CONST, so it has to be the same id under which the
 * English table holds that entry. `completed`, `commonFeatures` and `pricing` have shapes of their
 * own and no price function.
 */
export const upgrade: TranslationTable['workspace']['upgrade'] = {
    perDiem: {
        title: 'Diárias',
        description:
            'As diárias são uma ótima forma de manter os custos do dia a dia previsíveis e dentro das regras sempre que seus funcionários viajam. Conte com tarifas personalizadas, categorias padrão e detalhes como destinos e subtarifas.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('As diárias estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    travel: {
        title: 'Viagens',
        description:
            'Ledgerra Travel é uma nova plataforma de reserva e gestão de viagens corporativas que permite aos membros reservar hospedagem, voos, transporte e muito mais.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('As viagens estão disponíveis no plano Tavrin, a partir de'),
    },
    categories: {
        title: 'Categorias',
        description: 'As categorias mostram para onde vai seu dinheiro. Use as que vêm com um workspace ou adicione as suas.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('As categorias estão disponíveis no plano Tavrin, a partir de'),
    },
    reports: {
        title: 'Relatórios',
        description: 'Os relatórios permitem agrupar despesas para facilitar o acompanhamento e a organização.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Os relatórios estão disponíveis no plano Tavrin, a partir de'),
    },
    multiLevelTags: {
        title: 'Tags em vários níveis',
        description:
            'As tags em vários níveis ajudam você a acompanhar despesas com mais precisão. Atribua várias tags a cada item, como departamento, cliente ou centro de custo, para registrar o contexto completo de cada despesa. Assim, relatórios, fluxos de aprovação e exportações contábeis ficam mais detalhados.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('As tags em vários níveis estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    distanceRates: {
        title: 'Tarifas de distância',
        description: 'Crie e gerencie suas próprias tarifas, registre em milhas ou quilômetros e defina categorias padrão para despesas de distância.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('As tarifas de distância estão disponíveis no plano Tavrin, a partir de'),
    },
    auditor: {
        title: 'Auditor',
        description: 'Os auditores têm acesso somente leitura a todos os relatórios, para visibilidade total e controle da conformidade.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Os auditores estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    [CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels.id]: {
        title: 'Vários níveis de aprovação',
        description:
            'Os vários níveis de aprovação são para empresas que exigem que mais de uma pessoa aprove um relatório antes que ele possa ser reembolsado.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Os vários níveis de aprovação estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    reportFields: {
        title: 'Campos de relatório',
        description:
            'Os campos de relatório permitem especificar detalhes no nível do cabeçalho, diferentes das tags, que pertencem a despesas individuais. Esses detalhes podem ser nomes de projetos, viagens de negócios, locais e muito mais.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Os campos de relatório estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    policyPreventMemberChangingTitle: {
        title: 'Títulos de relatório bloqueados',
        description: 'Mantenha os títulos dos relatórios na forma que você definir, para que os membros não possam alterá-los.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Os títulos de relatório bloqueados estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    preventSelfApproval: {
        title: 'Sem autoaprovação',
        description: 'Garanta que outra pessoa veja cada relatório antes que ele seja pago.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('O bloqueio da autoaprovação está disponível apenas no plano Vorrant, a partir de'),
    },
    autoApproveCompliantReports: {
        title: 'Aprovação automática',
        description: 'Aprove sem esforço os relatórios que seguem todas as regras, até um valor que você escolher.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('A aprovação automática está disponível apenas no plano Vorrant, a partir de'),
    },
    autoPayApprovedReports: {
        title: 'Pagamento automático',
        description: 'Pague sem esforço os relatórios aprovados, até um valor que você escolher.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('O pagamento automático está disponível apenas no plano Vorrant, a partir de'),
    },
    rules: {
        title: 'Regras',
        description: 'As regras funcionam em segundo plano e mantêm seus gastos sob controle, para que você não precise se preocupar com os detalhes.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('As regras estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    approvals: {
        title: 'Aprovações',
        description:
            'Se você quer adicionar uma camada extra de aprovação ou apenas garantir que as maiores despesas passem por mais um par de olhos, as aprovações são para você.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('As aprovações estão disponíveis apenas no plano Tavrin, a partir de'),
    },
    glCodes: {
        title: 'Códigos contábeis',
        description:
            'Adicione códigos contábeis às suas categorias e tags para exportar facilmente as despesas para seus sistemas de contabilidade e folha de pagamento.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Os códigos contábeis estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    glAndPayrollCodes: {
        title: 'Códigos contábeis e de folha de pagamento',
        description:
            'Adicione códigos contábeis e de folha de pagamento às suas categorias para exportar facilmente as despesas para seus sistemas de contabilidade e folha de pagamento.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Os códigos contábeis e de folha de pagamento estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    taxCodes: {
        title: 'Códigos de imposto',
        description:
            'Adicione códigos de imposto aos seus impostos para exportar facilmente as despesas para seus sistemas de contabilidade e folha de pagamento.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Os códigos de imposto estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    companyCards: {
        title: 'Cartões corporativos ilimitados',
        description:
            'Precisa adicionar mais feeds de cartões? Desbloqueie cartões corporativos ilimitados para sincronizar transações de todos os principais emissores.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Os cartões corporativos ilimitados estão disponíveis apenas no plano Vorrant, a partir de'),
    },
    quickbooksDesktop: {
        title: 'QuickBooks Desktop',
        description: 'Tenha sincronização automática e menos digitação manual com a integração do QuickBooks Desktop.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('O QuickBooks Desktop está disponível apenas no plano Vorrant, a partir de'),
    },
    netsuite: {
        title: 'NetSuite',
        description:
            'Tenha sincronização automática e menos digitação manual com a integração do NetSuite. Obtenha análises financeiras detalhadas em tempo real, incluindo projetos e clientes.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('O NetSuite está disponível apenas no plano Vorrant, a partir de'),
    },
    intacct: {
        title: 'Sage Intacct',
        description:
            'Tenha sincronização automática e menos digitação manual com a integração do Sage Intacct. Obtenha análises financeiras detalhadas em tempo real, com suas próprias dimensões.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('O Sage Intacct está disponível apenas no plano Vorrant, a partir de'),
    },
    completed: {
        headline: 'Você fez upgrade do seu workspace!',
        // The workspace name goes into the visible sentence, while `subscriptionLink` is used only
        // as the link's target. The sentence names Vorrant outright, so it doesn't suit an upgrade
        // to Tavrin; the three messages below it name Tavrin.
        successMessage: ({policyName, subscriptionLink}) =>
            html`<centered-text>Você fez upgrade de ${policyName} para o plano Vorrant! <a href="${subscriptionLink}">Veja sua assinatura</a> para mais detalhes.</centered-text>`,
        categorizeMessage: 'Você fez upgrade para o plano Tavrin. Agora pode categorizar suas despesas!',
        travelMessage: 'Você fez upgrade para o plano Tavrin. Agora pode começar a reservar e gerenciar viagens!',
        distanceRateMessage: 'Você fez upgrade para o plano Tavrin. Agora pode alterar a tarifa de distância!',
        gotIt: 'Entendi',
        createdWorkspace: 'Você criou um workspace!',
    },
    commonFeatures: {
        title: 'Fazer upgrade para o plano Vorrant',
        note: 'Desbloqueie nossos recursos mais avançados, incluindo:',
        benefits: {
            // Makes the same choice of billing basis as the factory above, but can't use it: the
            // factory closes its `muted-text` right after the phrase, and here a link must still
            // follow inside the same element. The full stop in the phrase lets "Saiba mais" begin
            // a new sentence. `learnMoreMethodsRoute` is used only as the link's target.
            startsAtFull: ({formattedPrice, hasTeam2025Pricing, learnMoreMethodsRoute}) =>
                html`<muted-text>O plano Vorrant custa a partir de <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER} <a href="${learnMoreMethodsRoute}">Saiba mais</a> sobre nossos planos e preços.</muted-text>`,
            benefit1: 'Conexões de contabilidade avançadas (NetSuite, Sage Intacct e outras)',
            benefit2: 'Regras inteligentes de despesas',
            benefit3: 'Fluxos de aprovação em vários níveis',
            benefit4: 'Controles de segurança aprimorados',
            toUpgrade: 'Para fazer upgrade, clique em',
            selectWorkspace: 'selecione um workspace e altere o tipo de plano para',
        },
        upgradeWorkspaceWarning: 'Não é possível fazer upgrade do workspace',
        upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt: 'Sua empresa restringiu a criação de workspaces. Peça ajuda a um administrador.',
    },
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    // Shows no price, so it suits places where none is known. The caller decides where "saiba
    // mais" leads; the link's words are fixed here.
    note: ({subscriptionLink}) =>
        html`<muted-text>Faça upgrade para acessar este recurso ou <a href="${subscriptionLink}">saiba mais</a> sobre nossos planos e preços.</muted-text>`,
    upgradeToUnlock: 'Desbloquear este recurso',
    // Takes the date as a plain value in order, not in a record of named values like the other
    // functions here, so a caller passes it directly after the key. It enters the text unchanged
    // and has to be formatted for the reader beforehand.
    nextBill: (date) => `O novo preço vale a partir da sua próxima fatura, em ${date}.`,
};
