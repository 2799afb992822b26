import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} e as configurações dele desaparecerão para todos os membros. Os chats e relatórios permanecem, somente para leitura.`,
    openReports: ({count, amount}) => ({
        one: `Um relatório de ${amount} ainda não foi aprovado ou pago. Ele volta para quem o enviou, e você não poderá mais pagá-lo aqui.`,
        other: `${count} relatórios, com total de ${amount}, ainda não foram aprovados ou pagos. Eles voltam para quem os enviou, e você não poderá mais pagá-los aqui.`,
    }),
    unpaidInvoices: ({count, amount}) => ({
        one: `Uma fatura de ${amount} ainda não foi paga. Sem este workspace, ninguém poderá mais pagá-la aqui.`,
        other: `${count} faturas, com total de ${amount}, ainda não foram pagas. Sem este workspace, ninguém poderá mais pagá-las aqui.`,
    }),
    ledgerraCards: ({count}) => ({one: 'Um Ledgerra Card será desativado.', other: `${count} Ledgerra Cards serão desativados.`}),
    bankCards: ({count}) => ({
        one: 'Um cartão da empresa deixará de estar atribuído. Peça ao banco que o bloqueie.',
        other: `${count} cartões da empresa deixarão de estar atribuídos. Peça ao banco que os bloqueie.`,
    }),
    refused: ({name}) => `${name} não foi excluído`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `Sair de ${name}`,
};
