/*
 * Supplies the texts of the guided set-up: the questions on each screen, the opening chat messages
 * and the tasks with their steps. Answers and tasks are keyed by values from CONST, so code
 * holding such a value can look up its text directly. Tasks that need a link are functions, called
 * once the workspace or tour address is known; the others are strings built at load. Longer texts
 * pass through dedent, because a template literal keeps the indentation of the source.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

/**
 * Refers to the same object as CONST, under a wider type. Any string may then be used as a key,
 * and the result may be undefined, which makes the compiler insist on a check before a path is
 * used as a string.
 */
const integrationVideos: Readonly<Record<string, string | undefined>> = CONST.connectionsVideoPaths;

/**
 * Tells a generic name from a product's name, because the grammar around them differs: a product
 * takes "ao", a common noun takes "seu". The match is exact, so the name must be the very value
 * held in CONST.
 */
const isOther = (integrationName: string) => integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other;

/** Texts of the guided set-up. They become chat messages and task descriptions, so they are written in the chat's markdown. */
export const onboarding: TranslationTable['onboarding'] = {
    error: {
        requiredFirstName: 'Insira seu nome para continuar.',
    },
    errorSelection: 'Selecione uma opção para continuar.',
    explanationModal: {
        title: 'Boas-vindas ao Ledgerra',
        description: 'Um só app para seus gastos profissionais e pessoais, onde você conversa sobre uma despesa ali mesmo, onde ela está.',
        secondaryDescription: 'Para voltar ao Ledgerra Classic, pressione sua foto do perfil e escolha “Mudar para o Ledgerra Classic”.',
    },
    messages: {
        onboardingChatSplitMessage: 'Dividir uma conta é tão fácil quanto enviar uma mensagem. As tarefas abaixo mostram como.',
        onboardingEmployerOrSubmitMessage:
            'Receber um reembolso é tão fácil quanto enviar uma mensagem. Comece pelas tarefas abaixo ou me pergunte o que quiser.',
        onboardingLookingAroundMessage:
            'Boas-vindas! O Ledgerra é para despesas, viagens e cartões corporativos, e para conversar sobre tudo isso ali mesmo. O que você quer fazer primeiro?',
        onboardingPersonalSpendMessage: 'Escaneie um recibo ou digite um valor, e está registrado. As tarefas abaixo mostram como.',
        onboardingTestDriveReceiverMessage: '*Alguém quer enviar as despesas para você com o Ledgerra.* Veja como começar.',
        onboardingTrackWorkspaceMessage: '# Seu workspace está pronto\n👋 Ele reúne seus recibos e despesas. Com estes passos, ele fica do seu jeito.',
        // The outer default lets the message be called with no argument at all; without it,
        // destructuring undefined would throw. The flag then counts as false, and the text speaks
        // of a workspace the user created. With true, it says that one has already been created
        // for them. The line breaks inside the braces are code and not text, so the chosen
        // sentence continues the greeting on the same line.
        onboardingManageTeamMessage: ({isOnboardingFlow = false} = {}) =>
            dedent(`
                # Seu teste gratuito começou! Vamos configurar tudo.
                👋 Olá, sou eu quem vai ajudar você a configurar o Ledgerra. ${
                    isOnboardingFlow
                        ? 'Já criei um workspace para ajudar a gerenciar os recibos e as despesas da sua equipe. Para aproveitar ao máximo seu teste gratuito de 30 dias, siga os passos restantes abaixo!'
                        : 'Agora que você criou um workspace, aproveite ao máximo seu teste gratuito de 30 dias seguindo os passos abaixo!'
                }
            `),
    },
    skip: 'Pular',
    referralBanner: 'Conhece alguém que gostaria disto? <strong>Conte para essa pessoa</strong>',
    workEmail: {
        title: 'Qual é o seu e-mail de trabalho?',
        text: 'Com ele, você pode se juntar aos colegas e reservar viagens.',
        label: 'E-mail de trabalho',
        blockedTitle: 'Não foi possível adicionar este e-mail',
        blockedText: 'Você pode adicioná-lo mais tarde no seu perfil, em Formas de contato.',
    },
    workEmailValidation: {
        title: 'Confira seu e-mail',
        // Repeating the address lets the user notice a wrong one before waiting for a code.
        text: ({email}) => `Insira o código mágico que enviamos para ${email}.`,
    },
    personalDetails: {
        title: 'Qual é o seu nome?',
        text: 'Para que as pessoas saibam quem está escrevendo.',
    },
    privateDomain: {
        title: 'Encontre seus colegas',
        // The two values do different jobs: domain says whose workspaces may be found, while email
        // says where the code went. The code has to be entered before any workspaces are shown.
        text: ({domain, email}) => `Alguém de ${domain} pode ter um workspace aqui. Insira o código mágico que enviamos para ${email} para vê-lo.`,
        // Shown while the search runs, so it promises no result.
        looking: ({domain}) => `Procurando workspaces em ${domain}`,
    },
    joinWorkspaces: {
        title: 'Entre em um workspace',
        // Introduces the list of workspaces; nothingFound is the text for an empty one.
        text: ({domain}) => `Estes estão abertos a pessoas de ${domain}.`,
        // Returns two functions, one for each plural form, and leaves the choice between them to
        // the caller. A count of 1 in the first gives "1 membro", 5 in the second gives "5
        // membros", each followed by the owner. Both print the count they receive instead of a
        // fixed 1. The non-breaking space ties the bullet to the owner, so a line can break before
        // the bullet but not after it.
        members: ({owner}) => ({one: (count) => `${count} membro •\u00a0${owner}`, other: (count) => `${count} membros •\u00a0${owner}`}),
        nothingFound: 'Não há workspaces para entrar no momento.',
    },
    employees: {
        title: 'Quantas pessoas trabalham com você?',
        text: 'Seu workspace se ajustará ao tamanho da sua equipe.',
        [CONST.ONBOARDING_COMPANY_SIZE.MICRO]: '1 a 10',
        [CONST.ONBOARDING_COMPANY_SIZE.SMALL]: '11 a 50',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM_SMALL]: '51 a 100',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM]: '101 a 1.000',
        [CONST.ONBOARDING_COMPANY_SIZE.LARGE]: 'Mais de 1.000',
    },
    accounting: {
        title: 'Você usa um software de contabilidade?',
        text: 'Suas despesas podem ir para lá automaticamente.',
        other: 'Outro',
        none: 'Nenhum',
        software: 'software de contabilidade',
    },
    interestedFeatures: {
        title: 'O que você gostaria de usar?',
        text: 'Você pode mudar isso mais tarde no seu workspace.',
    },
    workspace: {
        optionalTitle: 'Quer um workspace?',
        optionalText: 'Ele reúne recibos e despesas, organizados e prontos para exportar.',
        create: 'Criar um workspace',
        notNow: 'Agora não',
        title: 'Dê um nome ao seu workspace',
        text: 'Seus recibos e despesas vão para lá. Você pode mudar isso mais tarde.',
    },
    invite: {
        title: 'Convide pessoas',
        text: 'Quem deve enviar ou cuidar das despesas com você. Também dá para fazer isso mais tarde.',
        // The number in brackets needs no plural form, so 1 and 12 share one text.
        invite: ({count}) => `Convidar (${count})`,
    },
    purpose: {
        errorBackButton: 'Conclua a configuração para começar a usar o app.',
        title: 'O que você quer fazer hoje?',
        [CONST.ONBOARDING_CHOICES.EMPLOYER]: 'Receber reembolsos da minha empresa',
        [CONST.ONBOARDING_CHOICES.MANAGE_TEAM]: 'Gerenciar as despesas da minha equipe',
        [CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE]: 'Registrar e planejar despesas',
        [CONST.ONBOARDING_CHOICES.PERSONAL_SPEND]: 'Registrar meus gastos pessoais',
        [CONST.ONBOARDING_CHOICES.CHAT_SPLIT]: 'Conversar e dividir despesas com amigos',
        [CONST.ONBOARDING_CHOICES.LOOKING_AROUND]: 'Outra coisa',
    },
    tasks: {
        [CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION]: {
            // The name becomes the visible text of a markdown link. A product called Abaco gives
            // "Conecte-se ao [Abaco](...)", and the generic name gives "Conecte seu [...](...)". A
            // closing square bracket in the name could end the link text early.
            title: ({integrationName, workspaceAccountingLink}) =>
                `${isOther(integrationName) ? 'Conecte seu' : 'Conecte-se ao'} [${integrationName}](${workspaceAccountingLink})`,
            // Builds the steps first and adds a video only if there is one for this integration.
            // The link leads to the same accounting page in either case.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Looked up by the same name that is shown to the user, so the keys in CONST must
                // be spelled exactly like the displayed names. Without an entry, the result is
                // undefined and the task simply has no video.
                const video = integrationVideos[integrationName];
                // The values are filled in before dedent sees the string, since it is called as a
                // function and not used as a tag. A name or link with a line break in it would
                // therefore become part of the indented text.
                const steps = dedent(`
                    Conecte ${isOther(integrationName) ? 'seu' : 'para'} ${integrationName} para classificar e sincronizar despesas automaticamente e tornar o fechamento do mês muito mais fácil.

                    1. Clique em *Workspaces*.
                    2. Selecione seu workspace.
                    3. Clique em *Contabilidade* (*Accounting*).
                    4. Encontre ${integrationName}.
                    5. Clique em *Conectar* (*Connect*).

                    [${video ? 'Leve-me para a contabilidade' : 'Levar-me para a contabilidade'}](${workspaceAccountingLink}).
                `);
                // The video is added after dedent has run, and the two line breaks put it in a
                // paragraph of its own. Testing for it first keeps the word "undefined" out of the
                // address. The slash is written here, so a path such as videos/a.mp4 must not
                // start with one.
                return video ? `${steps}\n\n![Conectar a ${integrationName}](${CONST.CLOUDFRONT_URL}/${video})` : steps;
            },
        },
        [CONST.ONBOARDING_TASK_TYPE.CONNECT_CORPORATE_CARD]: {
            title: 'Conecte cartões corporativos',
            // The numbered steps and the link lead to the same place, so a reader can go either
            // way. If the menu changes, the steps need editing even when the link still works.
            description: ({corporateCardLink}) =>
                dedent(`
                    Conecte os cartões que você já tem para importar transações, associar recibos e conciliar automaticamente.

                    1. Clique em *Workspaces*.
                    2. Selecione seu workspace.
                    3. Clique em *Cartões corporativos*.
                    4. Siga as instruções para conectar seus cartões.

                    [Leve-me para os cartões corporativos](${corporateCardLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE]: {
            title: 'Crie um workspace',
            // The last line speaks of a workspace that is ready, so the link must point to one
            // that exists by the time this text is built.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    *Crie um workspace* para registrar despesas, escanear recibos, conversar e muito mais.

                    1. Clique em *Workspaces* > *Novo workspace*.

                    *Seu novo workspace está pronto!* [Confira](${workspaceSettingsLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_ACCOUNTANT]: {
            title: 'Convide seu contador',
            // Menu names stand in Portuguese with the English label in brackets, so a renamed menu
            // item has to be changed in both languages. The link leads to the members page, where
            // steps 3 to 5 take place.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Convide seu contador* para trabalhar com você no seu workspace e cuidar das despesas da sua empresa.

                    1. Clique em *Workspaces*.
                    2. Selecione seu workspace.
                    3. Clique em *Membros* (*Members*).
                    4. Clique em *Convidar membro* (*Invite member*).
                    5. Insira o endereço de e-mail do seu contador.

                    [Convide seu contador agora](${workspaceMembersLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_TEAM]: {
            title: 'Convide sua equipe',
            // Shares its link with the accountant's task but invites several people, by e-mail or
            // phone. The video's path is fixed, so it is added without the check that the
            // accounting task makes; only the host comes from CONST.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Convide sua equipe* para o Ledgerra para que ela comece a registrar despesas hoje mesmo.

                    1. Clique em *Workspaces*.
                    2. Selecione seu workspace.
                    3. Clique em *Membros* > *Convidar membro* (*Members* > *Invite member*).
                    4. Insira e-mails ou números de telefone.
                    5. Se quiser, adicione uma mensagem de convite personalizada!

                    [Leve-me para os membros do workspace](${workspaceMembersLink}).

                    ![Convide sua equipe](${CONST.CLOUDFRONT_URL}/videos/walkthrough-invite_members-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.REVIEW_WORKSPACE_SETTINGS]: {
            title: 'Revise as configurações do seu workspace',
            // Just the link varies. It opens the workspace itself, which is where step 2 ends, so
            // step 3 still applies to a reader who uses it.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    Veja como revisar e atualizar as configurações do seu workspace:
                    1. Clique em Workspaces.
                    2. Selecione seu workspace.
                    3. Revise e atualize suas configurações.
                    [Ir para o seu workspace.](${workspaceSettingsLink})
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]: {
            title: 'Configure categorias',
            // The link opens the category settings, which saves steps 1 to 3; switching categories
            // off and adding new ones remains to be done there.
            description: ({workspaceCategoriesLink}) =>
                dedent(`
                    *Configure categorias* para que sua equipe classifique as despesas e os relatórios fiquem simples.

                    1. Clique em *Workspaces*.
                    2. Selecione seu workspace.
                    3. Clique em *Categorias* (*Categories*).
                    4. Desative as categorias de que você não precisa.
                    5. Adicione suas próprias categorias no canto superior direito.

                    [Leve-me para as configurações de categorias do workspace](${workspaceCategoriesLink}).

                    ![Configure categorias](${CONST.CLOUDFRONT_URL}/videos/walkthrough-categories-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES_AND_TAGS]: {
            title: 'Configure categorias e tags',
            // Offers two routes in one sentence, each with its own link: accounting for an
            // automatic import, categories for setting them up by hand. Both are inserted as plain
            // text, so swapped links would still give a well-formed message that leads to the
            // wrong pages.
            description: ({workspaceAccountingLink, workspaceCategoriesLink}) =>
                dedent(`
                    *Configure categorias e tags* para que sua equipe classifique as despesas e os relatórios fiquem simples.

                    Importe-as automaticamente [conectando seu software de contabilidade](${workspaceAccountingLink}) ou configure-as manualmente nas [configurações do workspace](${workspaceCategoriesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_TAGS]: {
            title: 'Configure tags',
            // Links to the page of extra features and not to the tags, because tags must be
            // switched on in step 4 before step 5 can open them in the editor. The order of these
            // two steps therefore matters.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    Use tags para adicionar detalhes como projetos, clientes, locais e departamentos. Se precisar de vários níveis de tags, você pode fazer upgrade para o plano Vorrant.

                    1. Clique em *Workspaces*.
                    2. Selecione seu workspace.
                    3. Clique em *Mais recursos* (*More features*).
                    4. Ative *Tags*.
                    5. Vá para *Tags* no editor do workspace.
                    6. Clique em *Adicionar tag* (*+ Add tag*) para criar a sua.

                    [Leve-me para mais recursos](${workspaceMoreFeaturesLink}).

                    ![Configure tags](${CONST.CLOUDFRONT_URL}/videos/walkthrough-tags-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_WORKSPACE_RULES]: {
            title: 'Adicione aprovações de despesas',
            // As with tags, the link goes to the extra features: workflows have to be on (step 4)
            // before they can be opened (step 5), and approvals are switched on inside them (step
            // 6). Step 7 tells the user that they become the approver themselves, since there may
            // be no team to choose from yet.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    *Adicione aprovações de despesas* para revisar os gastos da sua equipe e mantê-los sob controle.

                    Veja como:

                    1. Vá para *Workspaces*.
                    2. Selecione seu workspace.
                    3. Clique em *Mais recursos* (*More features*).
                    4. Ative *Fluxos de trabalho* (*Workflows*).
                    5. Vá para *Fluxos de trabalho* (*Workflows*) no editor do workspace.
                    6. Ative *Adicionar aprovações* (*Add approvals*).
                    7. Você será definido como o aprovador das despesas. Depois de convidar sua equipe, pode mudar para qualquer administrador.

                    [Leve-me para mais recursos](${workspaceMoreFeaturesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SPLIT_EXPENSE]: {
            title: 'Divida uma despesa',
            description: dedent(`
                *Divida uma despesa* com uma ou mais pessoas.

                1. Clique no botão *+*.
                2. Escolha *Dividir despesa*.
                3. Insira um valor ou escaneie um recibo.
                4. Escolha as pessoas que vão dividi-la.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.START_CHAT]: {
            title: 'Inicie um chat',
            description: dedent(`
                *Inicie um chat* com qualquer pessoa pelo e-mail ou telefone dela.

                1. Clique no botão *+*.
                2. Escolha *Iniciar chat*.
                3. Insira um e-mail ou número de telefone.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SUBMIT_EXPENSE]: {
            title: 'Envie uma despesa',
            description: dedent(`
                *Envie uma despesa* inserindo um valor ou escaneando um recibo.

                1. Clique no botão *+*.
                2. Escolha *Criar despesa*.
                3. Insira um valor ou escaneie um recibo.
                4. Escolha seu workspace ou insira o e-mail ou telefone do seu chefe.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.TRACK_EXPENSE]: {
            title: 'Registre uma despesa',
            description: dedent(`
                *Registre uma despesa* em qualquer moeda, com ou sem recibo.

                1. Clique no botão *+*.
                2. Escolha *Criar despesa*.
                3. Insira um valor ou escaneie um recibo.
                4. Escolha seu próprio nome.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]: {
            title: 'Faça um test drive de 2 minutos',
            // A single line without indentation, so it needs no dedent. The address is passed in
            // at call time, which is why this is a function while the title stays a string.
            description: ({testDriveURL}) => `[Faça um tour rápido](${testDriveURL}) para ver como o Ledgerra funciona.`,
        },
    },
    testDrive: {
        fakeReceiptDescription: 'Meu recibo do test drive',
    },
    workEmailValidationError: {
        offline: 'Parece que você está offline, então não é possível adicionar seu e-mail de trabalho. Tente novamente quando voltar a ficar online.',
        publicEmail: 'Insira um e-mail de trabalho válido de um domínio privado, por exemplo, maria@empresa.com.',
    },
};
