import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Encerrar sua conta de vez?',
    aboutToClose: ({login}) => `Você está prestes a encerrar a conta ${login}.`,
    closeAccount: 'Encerrar conta',
    consequences: 'Isso não pode ser desfeito. Você perderá seus chats, despesas e workspaces.',
    defaultContactMethod: 'Seu e-mail ou número de telefone',
    enterYourDefaultContactMethod: 'Digite seu e-mail ou número de telefone como aparece acima.',
    offline: 'Uma conta só pode ser encerrada enquanto você tiver conexão.',
    reason: 'Por que você está saindo? (opcional)',
};
