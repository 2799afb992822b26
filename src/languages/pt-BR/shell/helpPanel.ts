/*
 * Supplies the Brazilian Portuguese texts of the help panel: a few general labels and one short
 * guide each for the inbox, reports, workspaces and the account. The four guides share one shape,
 * a title, an introduction and three tips, so a single layout can show them all.
 */
import type {TranslationTable} from '../../types';

/**
 * The tips refer to concrete parts of the interface, such as green and red dots, the + button, and
 * the Segurança and Preferências sections. When one of those changes its look or its Portuguese
 * name, the tip that mentions it has to change too.
 */
export const helpPanel: TranslationTable['helpPanel'] = {
    title: 'Ajuda',
    openHelp: 'Abrir ajuda',
    exploreDocs: 'Explorar documentos de ajuda',
    chatWithDovetta: 'Conversar com Dovetta',
    inbox: {
        title: 'Caixa de entrada',
        intro: 'Todos os chats, despesas e tarefas que precisam de você se reúnem aqui.',
        first: 'Um ponto verde significa que algo espera por você. Um ponto vermelho significa que algo precisa ser corrigido.',
        second: 'Fixe um chat para mantê-lo no topo, aconteça o que acontecer nos outros.',
        third: 'Comece um chat, uma despesa ou uma tarefa com o botão +.',
    },
    reports: {
        title: 'Relatórios',
        intro: 'Encontre qualquer despesa, relatório ou chat que você possa ver.',
        first: 'Escolha na lateral o que você procura e depois restrinja com filtros.',
        second: 'Salve uma pesquisa que você usa com frequência. Ela fica na lista com as outras.',
        third: 'Selecione várias linhas para aprovar, pagar ou exportar de uma só vez.',
    },
    workspaces: {
        title: 'Workspaces',
        intro: 'Um workspace reúne as pessoas, as regras e o dinheiro de uma equipe.',
        first: 'Convide membros por e-mail ou telefone. Eles veem o workspace na hora.',
        second: 'Categorias e tags dizem ao seu contador para que foi cada despesa.',
        third: 'Ative mais recursos quando precisar deles. Eles aparecem no menu do workspace.',
    },
    account: {
        title: 'Conta',
        intro: 'Seu perfil, seu dinheiro e como o app se comporta.',
        first: 'Adicione mais formas de contato, e os recibos que você enviar delas também chegarão até você.',
        second: 'Mantenha sua conta segura com a autenticação em duas etapas em Segurança.',
        third: 'Altere o idioma e o tema em Preferências.',
    },
};
