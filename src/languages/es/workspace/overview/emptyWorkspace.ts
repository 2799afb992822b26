import type {TranslationTable} from '../../../types';

export const emptyWorkspace: TranslationTable['workspace']['emptyWorkspace'] = {
    title: 'No tienes espacios de trabajo',
    subtitle: 'Registra recibos, reembolsa gastos, gestiona viajes, envía facturas y más.',
    createAWorkspaceCTA: 'Empezar',
    features: {
        trackAndCollect: 'Registra y reúne recibos',
        reimbursements: 'Reembolsa a los empleados',
        companyCards: 'Gestiona las tarjetas de empresa',
    },
    notFound: 'No se ha encontrado ningún espacio de trabajo',
    description:
        'Las salas son un buen lugar para conversar y trabajar con varias personas. Para empezar a colaborar, crea un espacio de trabajo o únete a uno',
};
