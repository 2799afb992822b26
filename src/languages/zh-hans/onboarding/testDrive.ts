/*
 * Simplified Chinese text for the trial run of the product: the opening modal, the banner shown
 * during it and the invitation to an employee.
 */
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

export const testDrive: TranslationTable['testDrive'] = {
    quickAction: {
        takeATwoMinuteTestDrive: '进行 2 分钟试用',
    },
    modal: {
        title: '来试用一下吧',
        description: '快速浏览产品，轻松上手。',
        confirmText: '开始试用',
        helpText: '跳过',
        employee: {
            description:
                '<muted-text>为您的团队争取 <strong>3 个月免费使用 Ledgerra！</strong>只需在下方输入上司的电子邮箱，并向其发送一笔测试费用。</muted-text>',
            email: '输入上司的电子邮箱',
            error: '该成员拥有一个工作区，请输入一位新成员进行测试。',
        },
    },
    banner: {
        currentlyTestDrivingLedgerra: '您当前正在试用 Ledgerra',
        readyForTheRealThing: '准备好正式使用了吗？',
        getStarted: '开始使用',
    },
    // The template is indented along with the code, so it goes through dedent; the hash and
    // asterisks are message formatting and must stay.
    employeeInviteMessage: ({name}) =>
        dedent(`
            # ${name} 邀请您试用 Ledgerra
            您好！我刚为我们争取到 *3 个月免费* 试用 Ledgerra 的机会，这是处理费用最快的方式。

            这是一张 *测试收据*，为您演示使用方式：
        `),
};
