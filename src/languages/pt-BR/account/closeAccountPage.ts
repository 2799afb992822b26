/*
 * Brazilian Portuguese wording for closing an account: the warning, the confirmation by typing the
 * login, and the reasons that hold the closing up.
 */
import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Encerrar sua conta de vez?',
    // The login shown here is what enterYourDefaultContactMethod asks the user to retype 'as it
    // appears above', so the two texts belong together.
    aboutToClose: ({login}) => `Você está prestes a encerrar a conta ${login}.`,
    closeAccount: 'Encerrar conta',
    consequences: 'Isso não pode ser desfeito. Você perderá seus chats, despesas e workspaces.',
    defaultContactMethod: 'Seu e-mail ou número de telefone',
    enterYourDefaultContactMethod: 'Digite seu e-mail ou número de telefone como aparece acima.',
    offline: 'Uma conta só pode ser encerrada enquanto você tiver conexão.',
    reason: 'Por que você está saindo? (opcional)',
    // The amount goes in unchanged, here and in the entries below, so it must arrive already
    // formatted with its currency.
    inWallet: ({amount}) => `Há ${amount} na sua carteira. Transfira primeiro para sua conta bancária.`,
    onlyYouRun: ({name}) => `Mais ninguém pode administrar ${name}. Primeiro torne outra pessoa administradora ou exclua o workspace.`,
    owedByYou: ({amount}) => `Você ainda deve ${amount}.`,
    owedToYou: ({amount}) => `Você ainda não recebeu ${amount}.`,
    unpaidBill: ({amount}) => `Você ainda deve ${amount} da sua assinatura.`,
    waitingForYou: ({amount}) => `Há ${amount} esperando por você. Para receber, adicione primeiro uma conta bancária ou ative sua carteira.`,
};
