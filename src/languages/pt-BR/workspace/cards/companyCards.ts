/*
 * Holds the Brazilian Portuguese wording for company cards, from connecting a feed to assigning,
 * configuring and removing cards. The texts are grouped in constants by task, and companyCards
 * gathers them into the one object that is exported. Groups containing functions are annotated
 * with their part of TranslationTable, which gives the destructured parameters their types;
 * addNewCard and connection hold only strings and are checked when they are placed in
 * companyCards. That later check finds a missing or mistyped key, but TypeScript does not report
 * an extra key on an object passed through a variable.
 */
import type {TranslationTable} from '../../../types';

/** Adding a feed: a question on each page. */
const addNewCard = {
    title: 'Adicionar cartões corporativos',
    chooseOne: 'Escolha uma opção para continuar.',
    country: 'Onde seus cartões foram emitidos?',
    bank: 'Quem emitiu seus cartões?',
    otherBank: 'Outro banco',
    feedType: {
        title: 'Como suas despesas devem chegar?',
        direct: 'Entrar no seu banco',
        directDescription: 'Conecta em um minuto. Você entra na página do seu banco, e as despesas chegam todos os dias.',
        commercial: 'Feed comercial',
        commercialDescription:
            'O emissor dos cartões envia as despesas. Ideal para muitos cartões; leva alguns dias para configurar e nunca exige um novo login.',
    },
    amex: {
        title: 'A qual programa seus cartões pertencem?',
        corporate: 'Sua empresa é cobrada por todos os cartões. As despesas chegam por um feed comercial.',
        business: 'Cartões de uma pequena empresa. Você entra na American Express.',
        personal: 'Seu próprio cartão. Você entra na American Express.',
    },
    cardType: 'Que tipo de cartões você tem?',
    cardProviders: {
        cdf: 'Mastercard Commercial Cards',
        gl1025: 'American Express Corporate Cards',
        vcf: 'Visa Commercial Cards',
    },
    cardProviderDescriptions: {
        cdf: 'Enviado como arquivo Common Data Format',
        gl1025: 'Enviado como arquivo GL1025',
        vcf: 'Enviado como arquivo Visa Commercial Format',
    },
    enableFeed: {
        heading: 'Ative seu feed de cartões',
        mastercard: 'Ative seu feed Mastercard',
        visa: 'Ative seu feed Visa',
    },
    instructions: {
        mastercard: {
            first: 'Ligue para o seu banco e peça para falar com a equipe de cartões comerciais.',
            second: 'Peça que enviem ao Ledgerra um feed Common Data Format (CDF3) da sua empresa.',
            third: 'Anote o ID de distribuição que eles informarem. A próxima página pede esse dado.',
        },
        visa: {
            first: 'Ligue para o seu banco e peça para falar com a equipe de cartões comerciais.',
            second: 'Peça que enviem ao Ledgerra um feed Visa Commercial Format (VCF4) da sua empresa.',
            third: 'Anote o ID do processador, o ID do banco e o ID da empresa. A próxima página pede os três.',
        },
        amex: {
            first: 'Ligue para a American Express e peça para falar com a equipe de contas corporativas.',
            second: 'Peça que enviem ao Ledgerra um feed GL1025 da sua empresa.',
            third: 'Anote o nome do arquivo de entrega. A próxima página pede esse dado.',
        },
        stripe: {
            first: 'Entre no painel da Stripe e abra Settings e depois Integrations.',
            second: 'Escolha Ledgerra e permita que ele leia as despesas dos seus cartões.',
            third: 'Volte aqui. Seus cartões aparecem assim que a Stripe os enviar.',
        },
    },
    cardName: {title: 'Como estes cartões devem se chamar?', label: 'Nome dos cartões', hint: 'O nome do banco que os emitiu já serve.'},
    details: {
        title: 'O que o emissor dos cartões informou?',
        processorID: 'ID do processador',
        bankID: 'ID do banco',
        companyID: 'ID da empresa',
        distributionID: 'ID de distribuição',
        deliveryFileName: 'Nome do arquivo de entrega',
    },
};

/**
 * These texts make promises about the page: that it moves on by itself once the bank's window is
 * finished, and that cards appear without further action when the bank is slow. If that behaviour
 * changes, inWindow and slow have to change with it.
 */
const connection = {
    title: 'Conecte seu banco',
    openBank: 'Entrar no seu banco',
    inWindow: 'Seu banco abre em uma janela própria. Volte aqui quando terminar: esta página avança automaticamente.',
    reading: 'Lendo seus cartões...',
    slowTitle: 'Seu banco precisa de um pouco mais de tempo',
    slow: 'Você pode fazer outra coisa. Seus cartões aparecem automaticamente assim que o banco os enviar.',
    toCards: 'Ir para cartões corporativos',
    notAvailable: 'Ainda não é possível vincular bancos aqui.',
    newFeedFailed: 'Seu banco se conectou, mas não foi possível ler os cartões dele.',
    removeFeed: 'Remover esta conexão',
};

/** Giving a card to a member. */
const assignment: TranslationTable['workspace']['companyCards']['assignment'] = {
    chooseAssignee: 'Quem recebe este cartão?',
    findMember: 'Nome, e-mail ou telefone',
    chooseCard: 'Qual cartão?',
    // The name follows "cartões de" without an article, so it fits whatever its gender: "Banco X"
    // gives "Estes são os cartões de Banco X que ninguém tem ainda."
    chooseCardText: ({name}) => `Estes são os cartões de ${name} que ninguém tem ainda.`,
    noFreeCards: 'Todos os cartões estão atribuídos',
    noFreeCardsText: 'Quando seu banco emitir um novo cartão, ele aparecerá aqui.',
    chooseCardError: 'Escolha um cartão.',
    startDate: 'Início da importação',
    startDateText: 'Despesas feitas antes disso ficam de fora.',
    fromBeginning: 'Desde o início',
    fromBeginningDescription: 'Até onde seu banco permitir, cerca de 90 dias.',
    fromDate: 'A partir de uma data',
    fromNow: 'A partir de agora',
    date: 'Data de início',
    confirmTitle: 'Vamos conferir',
    confirmText: 'As novas despesas chegam automaticamente, no chat em que o membro envia as dele.',
    assignee: 'Titular do cartão',
};

/**
 * The annotation is needed for more than checking the keys: without it the parameters of the
 * functions below would have no type to take, and strict TypeScript would reject them as
 * implicitly any.
 */
const card: TranslationTable['workspace']['companyCards']['card'] = {
    title: 'Cartão corporativo',
    number: 'Número do cartão',
    lastUpdated: 'Última atualização',
    never: 'Ainda não',
    updateNow: 'Atualizar agora',
    exportAccount: 'Conta de exportação',
    // "no" is a masculine contraction that suits product names such as Xero: "para esta conta no
    // Xero."
    exportAccountText: ({connectionName}) => `As despesas deste cartão são exportadas para esta conta no ${connectionName}.`,
    // Uses "do" where its neighbours use "no", so the preposition belongs to each sentence and
    // must not be passed in with the name.
    exportSettings: ({connectionName}) => `Configurações de exportação do ${connectionName}`,
    defaultAccount: 'Conta padrão',
    noAccounts: 'Nenhuma conta encontrada',
    noAccountsText: ({connectionName}) => `Adicione uma conta no ${connectionName} e sincronize a conexão novamente.`,
    expenses: 'Despesas deste cartão',
    unassign: 'Remover atribuição do cartão',
    // Speaks only of future expenses; the second sentence assures the user that those already
    // delivered stay with the member. With "Ana" the first one ends in "chegará para Ana."
    unassignPrompt: ({name}) => `Nenhuma outra despesa deste cartão chegará para ${name}. As que já estão lá permanecem.`,
};

/**
 * Covers settings of a whole feed, unlike card above, which concerns a single card. Removing the
 * feed therefore has wording that depends on how many cards lose their assignment.
 */
const settings: TranslationTable['workspace']['companyCards']['settings'] = {
    title: 'Configurações do feed de cartões',
    feedName: 'Nome do feed de cartões',
    feedNameHint: 'Só os administradores veem este nome.',
    closeDate: 'Data de fechamento da fatura',
    closeDateText: 'O dia em que a fatura destes cartões fecha.',
    lastDayOfMonth: 'Último dia do mês',
    lastBusinessDayOfMonth: 'Último dia útil do mês',
    // Inserts the number as it is, so 15 gives "Dia 15 do mês". The last day and last business day
    // have their own texts above because their number differs from month to month.
    dayOfMonth: ({day}) => `Dia ${day} do mês`,
    customDay: 'Outro dia do mês',
    customDayError: 'Escolha um dia.',
    liability: 'Os membros podem excluir estas despesas',
    liabilityText: 'Desative se a empresa responde por tudo o que é pago com estes cartões.',
    remove: 'Remover feed de cartões',
    // Adds the question mark itself, so the name should come without closing punctuation.
    removeTitle: ({name}) => `Remover ${name}?`,
    // Returns both plural forms and leaves the choice to the caller's side. A count of 3 gives "3
    // cartões perderão a atribuição" in the other form, while the one form spells out "Um cartão"
    // and ignores the number. The Unicode plural rules for Portuguese put 0 in the one form
    // together with 1, which would announce one card where there is none; removeEmptyPrompt below
    // is worded without any cards.
    removePrompt: ({count}) => ({
        one: 'Um cartão perderá a atribuição, e as despesas dele não chegarão mais.',
        other: `${count} cartões perderão a atribuição, e as despesas deles não chegarão mais.`,
    }),
    removeEmptyPrompt: 'Nenhuma outra despesa chegará deste feed.',
};

/**
 * Has to stay below the group constants: the shorthand entries read them while the module loads,
 * and reading a const before its declaration has run throws a ReferenceError.
 */
export const companyCards: TranslationTable['workspace']['companyCards'] = {
    // Builds a name from the owner, so "Ana" gives "Cartão de Ana".
    defaultCardName: ({owner}) => `Cartão de ${owner}`,
    addNewCard,
    connection,
    assignment,
    card,
    settings,
    addCards: 'Adicionar cartões corporativos',
    assign: 'Atribuir',
    assignCard: 'Atribuir cartão',
    assignCardFailedError: 'Não foi possível atribuir este cartão. Tente novamente.',
    // Takes two positional arguments, and the sentence uses them in the reverse order: "Ana" and
    // "cartão corporativo" give "atribuiu um cartão corporativo a Ana!" It starts with a
    // lower-case verb and no subject, so it reads correctly only after the name of whoever made
    // the assignment. The article "um" is masculine and agrees with the companyCard text below,
    // which is in lower case to fit mid-sentence.
    assignedCard: (assignee, companyCard) =>
        `atribuiu um ${companyCard} a ${assignee}! As transações importadas aparecerão no chat com as despesas dessa pessoa.`,
    assigned: 'Atribuídos',
    brokenConnection: 'A conexão com seu banco foi interrompida, então nenhuma despesa está chegando.',
    cardAlreadyAssignedError: 'Este cartão já está atribuído a alguém.',
    cardName: 'Nome do cartão',
    companyCard: 'cartão corporativo',
    // Returns both forms, as removePrompt does: the singular is fixed, and 4 gives "Não foi
    // possível atribuir 4 cartões." in the other form. It reports failures by number only, while
    // assignCardFailedError above speaks of one particular card and asks the user to try again.
    failedAssignments: ({count}) => ({one: 'Não foi possível atribuir um cartão.', other: `Não foi possível atribuir ${count} cartões.`}),
    feed: 'Feed de cartões',
    findCard: 'Buscar cartão',
    noFeedSubtitle: 'Conecte os cartões que sua empresa já tem. Cada despesa chega automaticamente para o membro certo.',
    noFeedPoints: {anyBank: 'Cartões de qualquer banco', receipts: 'Despesas que encontram seus recibos', control: 'Você vê quem gasta o quê, todos os dias'},
    noCards: 'Seu banco ainda não informou nenhum cartão deste feed.',
    offlineTitle: 'Você está offline',
    offlinePrompt: 'Um cartão só pode ser atribuído enquanto você estiver conectado.',
    pendingFeed: 'Seu feed de cartões está sendo configurado',
    pendingFeedText: 'O emissor dos cartões precisa de alguns dias. O Dovetta avisará assim que você puder atribuir seus cartões.',
    promotion: {
        title: 'Precisa de novos cartões?',
        subtitle: 'O Cartão Ledgerra tem um limite para cada membro, e as despesas dele chegam na hora.',
        button: 'Obter Cartões Ledgerra',
    },
    reconnect: 'Reconectar',
    selectFeed: 'Feeds de cartões',
    unassigned: 'Não atribuídos',
};
