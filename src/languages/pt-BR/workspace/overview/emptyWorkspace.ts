import type {TranslationTable} from '../../../types';

export const emptyWorkspace: TranslationTable['workspace']['emptyWorkspace'] = {
    title: 'Você não tem workspaces',
    subtitle: 'Registre recibos, reembolse despesas, gerencie viagens, envie faturas e muito mais.',
    createAWorkspaceCTA: 'Começar',
    features: {
        trackAndCollect: 'Registre e reúna recibos',
        reimbursements: 'Reembolse funcionários',
        companyCards: 'Gerencie cartões corporativos',
    },
    notFound: 'Nenhum workspace encontrado',
    description: 'As salas são um ótimo lugar para conversar e trabalhar com várias pessoas. Para começar a colaborar, crie ou entre em um workspace',
};
