import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Policy, Subscription} from '@/types';
import {aWorkspace} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {ChangeCurrency, RestrictedActionPage, SubscriptionSettingsDetailsPage, SubscriptionSettingsPage} from '.';

const {CORPORATE} = CONST.POLICY.TYPE;
const {ANNUAL, PAY_PER_USE} = CONST.SUBSCRIPTION.TYPE;
const {ACCOUNT, NVP_PRIVATE_SUBSCRIPTION} = KORUNDKEYS;
const {ADD_PAYMENT_CARD_FORM} = KORUNDKEYS.FORMS;

const paying = (subscription: Subscription, policy: Partial<Policy> = {}, canDowngrade = false) => ({
    records: () => ({workspaces: [aWorkspace(policy)]}),
    read: () => ({...Korund.get(NVP_PRIVATE_SUBSCRIPTION), card: Korund.get(ADD_PAYMENT_CARD_FORM)}),
    others: {[NVP_PRIVATE_SUBSCRIPTION]: subscription, [ACCOUNT]: {canDowngrade}, [KORUNDKEYS.IS_LOADING_APP]: false},
});
const year = {type: ANNUAL, userCount: 3, endDate: '2027-08-01'};
const DOWNGRADE = ['button Compare plans', 'button Downgrade'];

describe('from month to month', () => {
    testPages(paying({type: PAY_PER_USE}), [
        ['a single workspace is upgraded beside its price', SubscriptionSettingsPage, ['button Compare plans', 'button Upgrade'], ['UpgradeToCorporate'], ''],
        [
            'a commitment is asked about',
            SubscriptionSettingsDetailsPage,
            ['radio Annual: $5 per member and month, with a commitment for a year.', 'button Commit'],
            [['UpdateSubscriptionType', {type: ANNUAL}]],
            '',
            {type: ANNUAL},
        ],
        [
            'the owner of a workspace that is not paid for is led to its payment',
            RestrictedActionPage,
            ['button Go to subscription'],
            [],
            /settings\/subscription$/,
        ],
        ['another currency needs the code of the card', ChangeCurrency, ['button Save'], [], ''],
        ['and the code goes nowhere', ChangeCurrency, ['textbox Security code = 123', 'button Save'], [], /^back$/],
    ]);
    testPages(paying({type: PAY_PER_USE}, {type: CORPORATE}), [
        ['the lower plan has a page of its own', SubscriptionSettingsPage, DOWNGRADE, [], /\/downgrade\?backTo=/],
    ]);
});

describe('after the last workspace', () => {
    const owing = {[KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED]: 1620, [KORUNDKEYS.NVP_PRIVATE_BILLING_STATUS]: {declineReason: 'insufficient_funds'}};
    testPages({records: () => ({workspaces: []}), read: () => undefined, others: {...owing, [KORUNDKEYS.IS_LOADING_APP]: false}}, [
        ['what is still owed can be paid, once there is a connection', SubscriptionSettingsPage, ['button Pay now'], [], ''],
    ]);
});

describe('for a year', () => {
    testPages(paying(year, {type: CORPORATE}), [
        ['the lower plan has to wait', SubscriptionSettingsPage, DOWNGRADE, [], /downgrade-blocked/],
        [
            'renewal is turned off after a question',
            SubscriptionSettingsDetailsPage,
            ['switch Renew automatically', 'button Turn off'],
            ['UpdateSubscriptionAutoRenew'],
            '',
            {autoRenew: false},
        ],
        ['and stays on without the answer', SubscriptionSettingsDetailsPage, ['switch Renew automatically', 'button Cancel'], [], ''],
    ]);
    testPages(paying(year, {type: CORPORATE}, true), [['unless the server allows it', SubscriptionSettingsPage, DOWNGRADE, [], /\/downgrade\?backTo=/]]);
});
