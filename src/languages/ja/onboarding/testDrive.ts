/*
 * Supplies the Japanese wording for trying the product out: the opening dialog, the banner shown
 * meanwhile and the message that invites an employee.
 */
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

export const testDrive: TranslationTable['testDrive'] = {
    quickAction: {
        takeATwoMinuteTestDrive: '2分間で試してみる',
    },
    modal: {
        title: 'お試しください',
        description: '簡単な製品ツアーで、使い方をすぐに把握できます。',
        confirmText: 'お試しを開始',
        helpText: 'スキップ',
        employee: {
            description:
                '<muted-text>チームで <strong>Ledgerra を3か月間無料で</strong>利用できます！下に上司のメールアドレスを入力して、テスト用の経費を送信してください。</muted-text>',
            email: '上司のメールアドレスを入力',
            error: 'そのメンバーはワークスペースを所有しています。別のメンバーを入力してください。',
        },
    },
    banner: {
        currentlyTestDrivingLedgerra: '現在 Ledgerra をお試し中です',
        readyForTheRealThing: '本格的に使ってみませんか？',
        getStarted: '始める',
    },
    // The name is already in the string when dedent runs, so dedent works on the finished text.
    // The indentation here is source layout; the # and * marks belong to the message.
    employeeInviteMessage: ({name}) =>
        dedent(`
            # ${name} さんが Ledgerra のお試しに招待しました
            こんにちは！経費精算を最速で行える Ledgerra を *3か月間無料* で試せるようになりました。

            使い方がわかる *テスト用の領収書* はこちらです：
        `),
};
