/*
 * Supplies the Brazilian Portuguese texts for the test drive: the quick action, the modal with its
 * employee variant, the banner and the invitation sent to someone else. All are fixed strings
 * except the invitation, which is built from a name.
 */
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

export const testDrive: TranslationTable['testDrive'] = {
    quickAction: {
        takeATwoMinuteTestDrive: 'Faça um test drive de 2 minutos',
    },
    modal: {
        title: 'Faça um test drive com a gente',
        description: 'Faça um tour rápido pelo produto para pegar o jeito logo.',
        confirmText: 'Iniciar test drive',
        helpText: 'Pular',
        employee: {
            description:
                '<muted-text>Ganhe para sua equipe <strong>3 meses grátis do Ledgerra!</strong> Basta inserir o e-mail do seu chefe abaixo e enviar uma despesa de teste.</muted-text>',
            email: 'Insira o e-mail do seu chefe',
            error: 'Esse membro é proprietário de um workspace. Insira um novo membro para testar.',
        },
    },
    banner: {
        currentlyTestDrivingLedgerra: 'Você está fazendo um test drive do Ledgerra',
        readyForTheRealThing: 'Quer começar de verdade?',
        getStarted: 'Começar',
    },
    // The template literal carries the indentation of the source, so it goes through dedent;
    // otherwise leading spaces would sit before the # heading and could change how the Markdown is
    // read. The name is already filled in when dedent receives the text.
    employeeInviteMessage: ({name}) =>
        dedent(`
            # ${name} convidou você para um test drive do Ledgerra
            Oi! Acabei de conseguir *3 meses grátis* para testarmos o Ledgerra, o jeito mais rápido de cuidar das despesas.

            Aqui está um *recibo de teste* para mostrar como funciona:
        `),
};
