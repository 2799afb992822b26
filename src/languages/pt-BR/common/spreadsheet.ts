/*
 * Carries a user through importing a spreadsheet: choosing a file, saying what its columns hold,
 * and reading the outcome. Entries that depend on values are functions that build their sentence
 * when called; the rest are finished strings, some with markup. Errors about a row give its
 * number, and several quote the cell's content, so that the user can find and correct it. Entries
 * returning a "one" and an "other" form leave the choice to the caller, while the success messages
 * choose singular or plural themselves.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Read once when the module loads, because two of the texts below are built at that moment with
 * the link already in them.
 */
const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;

export const spreadsheet: TranslationTable['spreadsheet'] = {
    // The singular spells out "uma", so it needs no count.
    chooseColumns: () => ({
        one: 'O arquivo tem uma linha. Confira o que cada coluna contém.',
        // The fixed locale groups thousands with a point whatever the device's language: 1500
        // prints as "1.500".
        other: (count) => `O arquivo tem ${count.toLocaleString('pt-BR')} linhas. Confira o que cada coluna contém.`,
    }),
    chooseSpreadsheet: '<muted-text>Escolha um arquivo com uma linha para cada item.</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>Escolha um arquivo com uma coluna para cada nível. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Veja como deve ficar</a>.</muted-text>`,
    // The name is inserted as given, so "B" gives "Coluna B".
    columnName: ({name}) => `Coluna ${name}`,
    columns: {
        amount: 'Valor',
        approvesTo: 'Aprova para',
        destination: 'Destino',
        enabled: 'Ativado',
        ignored: 'Ignorar esta coluna',
        submitsTo: 'Envia para',
    },
    containsHeader: 'A primeira linha contém os títulos',
    downloadCSV: 'Baixar CSV',
    dragAndDrop: '<muted-text>Solte aqui um arquivo com uma linha para cada item ou escolha-o abaixo.</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>Solte aqui um arquivo com uma coluna para cada nível ou escolha-o abaixo. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Veja como deve ficar</a>.</muted-text>`,
    // For a column that was matched to a field but has an empty cell; fieldNotMapped is for a
    // required field that has no column.
    emptyMappedField: ({fieldName, row}) => `Ops! O campo "${fieldName}" está vazio na linha ${row}. Preencha-o e tente novamente.`,
    emptySheet: 'A primeira planilha deste arquivo está vazia. Escolha um arquivo com algum texto nela.',
    encoding: 'Algumas letras estão erradas? Escolha onde o arquivo foi escrito.',
    encodings: {central: 'Europa Central', chinese: 'China', japanese: 'Japão', mac: 'Programas antigos de Mac', western: 'Europa Ocidental, Américas'},
    // The opposite case, one field given to several columns, is singleFieldMultipleColumns.
    fieldNotMapped: ({fieldName}) => `Ops! Você não associou um campo obrigatório ("${fieldName}"). Confira e tente novamente.`,
    // Saving in a spreadsheet program stores the computed result beside the formula, which is why
    // the user is told to do that first.
    formula: ({row}) => `A linha ${row} tem uma fórmula sem resultado. Abra o arquivo em um programa de planilhas, salve-o e escolha-o novamente.`,
    import: 'Importar planilha',
    // Exactly 1 takes the singular; 0 takes the plural, as in "0 categorias foram adicionadas."
    importCategoriesSuccessfulDescription: ({categories}) => (categories === 1 ? '1 categoria foi adicionada.' : `${categories} categorias foram adicionadas.`),
    importFailedDescription:
        'Verifique se todos os campos estão preenchidos corretamente e tente novamente. Se o problema continuar, entre em contato com o Dovetta.',
    importFailedTitle: 'Falha na importação',
    importMultiLevelTagsSuccessfulDescription: 'As tags em vários níveis foram adicionadas.',
    importPerDiemRates: 'Importar tarifas de diária',
    // Noun, verb and participle all change with the number, so each form is written out in full
    // instead of adding an "s".
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? '1 tarifa de diária foi adicionada.' : `${rates} tarifas de diária foram adicionadas.`,
    // Unlike chooseColumns, both forms take the count, since this label shows a figure even for a
    // single row.
    importRows: () => ({
        one: (count) => `Importar ${count} linha`,
        other: (count) => `Importar ${count.toLocaleString('pt-BR')} linhas`,
    }),
    importSpreadsheet: 'Importar planilha',
    importSpreadsheetLibraryError: 'Não foi possível carregar o leitor de planilhas. Verifique sua conexão com a internet e tente novamente.',
    importSuccessfulTitle: 'Importação concluída',
    // Same rule as for categories: 1 gives "1 tag foi adicionada.", 4 gives "4 tags foram
    // adicionadas."
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? '1 tag foi adicionada.' : `${tags} tags foram adicionadas.`),
    invalidFileMessage: 'Não é possível ler este arquivo. Verifique se é uma planilha com algum conteúdo e tente novamente.',
    // A decimal comma also separates cells in a CSV file: 28,50 without quotes becomes two cells,
    // 28 and 50, and makes the row longer than the headings.
    longRow: ({row}) => `A linha ${row} tem mais células do que títulos. Escreva entre aspas os valores com vírgula, como "28,50".`,
    // The columns go in as they come, so a list has to be turned into readable text beforehand.
    neededColumns: ({columns}) => `Colunas necessárias: ${columns}.`,
    // The example uses a decimal comma, as amounts are written in Brazil.
    noAmount: ({amount, row}) => `A linha ${row} tem "${amount}" como valor, o que não é um número. Escreva os valores como em 12,50.`,
    // Asks for the three-letter code because a symbol such as $ is shared by several currencies.
    noCurrency: ({currency, row}) => `A linha ${row} tem "${currency}" como moeda. Escreva as três letras dela, como em EUR.`,
    // Covers both kinds of login in one sentence, since the cell fits neither.
    noLogin: ({login, row}) => `A linha ${row} tem "${login}", que não é um endereço de e-mail nem um número de telefone com o código do país.`,
    // Users copy these three role names into their files, so changing a word here changes what
    // they will type.
    noRole: ({role, row}) => `A linha ${row} tem "${role}" como função. Escreva "Administrador", "Auditor" ou "Membro".`,
    noRows: 'Não há nada abaixo dos títulos. Escolha um arquivo com algumas linhas ou indique que a primeira linha não contém títulos.',
    // As with the roles, the quoted "Sim" and "Não" are what users will write in the cell.
    noYesOrNo: ({row, value}) => `A linha ${row} tem "${value}" onde o item é ativado ou desativado. Escreva "Sim" ou "Não".`,
    // Quotes the destination because the clash is with an earlier row for the same one; the
    // currency shown is that of the later row.
    severalCurrencies: ({currency, destination, row}) =>
        `A linha ${row} tem ${currency} para "${destination}", que tem outra moeda mais acima. Use uma só moeda para cada destino.`,
    singleFieldMultipleColumns: ({fieldName}) => `Ops! Você associou um único campo ("${fieldName}") a várias colunas. Confira e tente novamente.`,
    sizeNotMet: 'Este arquivo está vazio. Escolha outro.',
    textNeeded: 'As tags de vários níveis vêm de um arquivo de texto. Salve sua planilha como CSV e escolha esse arquivo.',
    tooLarge: 'Este arquivo contém muito mais do que uma lista precisa. Salve apenas a primeira planilha dele e tente novamente.',
    // The limit is a number and is grouped here: 10000 prints as "10.000".
    tooManyRows: ({limit}) => `Este arquivo tem mais de ${limit.toLocaleString('pt-BR')} linhas. Divida-o em vários arquivos.`,
    // A value like 1,234 can be read as about one or as over a thousand. Two decimals, as in
    // 1234,00, settle which mark is the decimal one.
    unclearAmount: ({amount, row}) =>
        `A linha ${row} tem "${amount}", que pode indicar dois valores diferentes. Escreva com duas casas decimais, como em 1234,00.`,
    upload: 'Enviar uma planilha',
    // Shown before the import, so it speaks of members who will be added; the result is worded by
    // importMembersSuccessfulDescription.
    importMemberConfirmation: () => ({
        one: 'Confirme os detalhes abaixo para um novo membro do workspace que será adicionado como parte deste upload. Os membros existentes não receberão nenhuma atualização de função nem mensagens de convite.',
        other: (count) =>
            `Confirme os detalhes abaixo para os ${count} novos membros do workspace que serão adicionados como parte deste upload. Membros existentes não receberão nenhuma atualização de função nem mensagens de convite.`,
    }),
    // Picks the sentence from two counts. The order of the tests matters: once "neither" and
    // "both" are ruled out, exactly one count is above zero, and the last two returns can each
    // speak of that one alone.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Zero and a missing count are treated alike.
        if (!added && !updated) {
            return 'Nenhum membro foi adicionado ou atualizado.';
        }
        if (added && updated) {
            return `${added} membro${added > 1 ? 's' : ''} adicionado, ${updated} membro${updated > 1 ? 's' : ''} atualizado.`;
        }
        // Reached with no added members: 3 updated gives "3 membros foram atualizados."
        if (updated) {
            return updated > 1 ? `${updated} membros foram atualizados.` : '1 membro foi atualizado.';
        }
        // Here added is at least 1, so the singular stands for exactly one member.
        return added > 1 ? `${added} membros foram adicionados.` : '1 membro foi adicionado.';
    },
};
