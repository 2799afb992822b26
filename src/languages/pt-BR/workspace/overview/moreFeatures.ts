import type {TranslationTable} from '../../../types';

/** The switches of what a workspace can do. */
export const moreFeatures: TranslationTable['workspace']['moreFeatures'] = {
    title: 'Mais recursos',
    subtitle: 'Ative o que sua empresa precisa. Cada recurso ganha então uma página própria no menu.',
    spendSection: {title: 'Gastar', subtitle: 'Formas como seus membros gastam e são reembolsados.'},
    organizeSection: {title: 'Organizar', subtitle: 'O que diferencia suas despesas na contabilidade.'},
    manageSection: {title: 'Gerenciar', subtitle: 'Quem aprova e paga, e o que é questionado.'},
    integrateSection: {title: 'Conectar', subtitle: 'Serviços que funcionam com este workspace.'},
    needsPlan: ({plan}) => `Plano ${plan}`,
    categories: {
        title: 'Categorias',
        subtitle: 'Classifique os gastos por finalidade.',
        disablePrompt:
            'Todas as categorias serão desativadas. Quando você as ativar de novo, todas voltarão, inclusive as que tinham sido desativadas uma a uma.',
    },
    companyCards: {
        title: 'Cartões corporativos',
        subtitle: 'Importe as cobranças dos cartões que sua empresa já tem.',
        error: {feedNameRequired: 'Insira um nome para o feed de cartões.'},
    },
    connections: {title: 'Contabilidade', subtitle: 'Mantenha seu sistema contábil em dia.'},
    distanceRates: {
        title: 'Tarifas de distância',
        subtitle: 'Defina o que é pago por milha ou quilômetro.',
        disablePrompt: 'Só a primeira tarifa permanece ativada. Despesas que usam outra serão questionadas.',
    },
    invoices: {title: 'Faturas', subtitle: 'Envie faturas e receba por elas.'},
    ledgerraCard: {title: 'Cartão Ledgerra', subtitle: 'Emita cartões com limites próprios.'},
    perDiem: {title: 'Diárias', subtitle: 'Pague um valor fixo por dia de viagem.'},
    receiptPartners: {title: 'Parceiros de recibos', subtitle: 'Receba recibos de serviços que seus membros usam.'},
    reportFields: {title: 'Campos de relatório', subtitle: 'Peça mais do que despesas em cada relatório.'},
    rules: {
        title: 'Regras',
        subtitle: 'Defina limites e faça com que as despesas sejam verificadas por eles.',
        disablePrompt:
            'Os limites de valor, de recibo e de antiguidade das despesas serão removidos. A autoaprovação será permitida, novas despesas em dinheiro serão reembolsadas e os relatórios não irão mais para os aprovadores das categorias.',
    },
    tags: {
        title: 'Tags',
        subtitle: 'Atribua gastos a projetos, clientes ou lugares.',
        disablePrompt: 'Todas as tags serão desativadas. Quando precisar delas de novo, ative-as na página delas.',
    },
    taxes: {title: 'Impostos', subtitle: 'Registre os impostos que você pode recuperar.'},
    travel: {
        title: 'Viagens',
        subtitle: 'Deixe seus membros reservarem as viagens aqui.',
        getStarted: {
            title: 'Viaje com o Ledgerra',
            subtitle: 'Conte um pouco sobre sua empresa, e seus membros poderão reservar as viagens aqui.',
            ctaText: 'Começar',
        },
        reviewingRequest: {
            title: 'Recebemos sua solicitação',
            subtitle: 'Estamos conferindo os dados da sua empresa e avisaremos assim que você puder reservar.',
            ctaText: 'Solicitação enviada',
        },
    },
    workflows: {
        title: 'Fluxos de trabalho',
        subtitle: 'Decida como os relatórios são enviados, aprovados e pagos.',
        disablePrompt: 'Os relatórios não serão mais enviados automaticamente, aprovados nem pagos aqui. Suas configurações para isso serão removidas.',
    },
    disableTitle: ({feature}) => `Desativar “${feature}”?`,
    disable: 'Desativar',
    /** Why a feature can't be switched off now, and where that can be changed. */
    locked: {
        title: 'Ainda em uso',
        connected: ({connectionName}) => `Este workspace está conectado ao ${connectionName}. Desconecte-o primeiro.`,
        imported: ({connectionName}) => `Estes itens são importados do ${connectionName}. Altere lá o que é importado ou desconecte-o primeiro.`,
        companyCards: 'Este workspace importa cartões corporativos. Remova os feeds deles primeiro.',
        ledgerraCard: 'Há cartões em uso. Desative-os primeiro.',
        receiptPartners: 'Este workspace está conectado a um parceiro de recibos. Desconecte-o primeiro.',
        manage: 'Gerenciar configurações',
    },
};
