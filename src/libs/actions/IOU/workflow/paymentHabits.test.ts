import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {IntlStore} from '@/languages/IntlStore';
import {completeOnboarding} from '@/libs/actions/Report/completeOnboarding';
import {completePaymentOnboarding, savePreferredPaymentMethod} from './paymentHabits';

jest.mock('@/libs/actions/Report/completeOnboarding', () => ({completeOnboarding: jest.fn()}));

const {BBA, PBA} = CONST.IOU.PAYMENT_SELECTED;
const {CHAT_SPLIT, MANAGE_TEAM, SUBMIT} = CONST.ONBOARDING_CHOICES;

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage()});
    await IntlStore.load('en');
});

test.each([
    ['iou', BBA, false, [MANAGE_TEAM]],
    ['iou', PBA, false, [SUBMIT]],
    ['invoice', PBA, false, [CHAT_SPLIT]],
    ['invoice', BBA, false, [SUBMIT]],
    ['iou', BBA, true, []],
    [undefined, BBA, false, []],
] as const)('invited by %s, paying with %s, done before: %s', (inviteType, kind, isInviteOnboardingComplete, expected) => {
    jest.mocked(completeOnboarding).mockClear();
    completePaymentOnboarding(kind, {choice: SUBMIT, inviteType, isInviteOnboardingComplete});
    expect(jest.mocked(completeOnboarding).mock.calls.map(([request]) => request.engagementChoice)).toEqual(expected);
});

test('the way to pay is kept for each kind of report, beside the one that was used first', () => {
    const read = () => Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD)?.A1;
    savePreferredPaymentMethod('A1', 'elsewhere');
    savePreferredPaymentMethod('A1', 'vbba', 'expense', read());
    savePreferredPaymentMethod('A1', 'ledgerra', 'iou', read());
    expect(read()).toEqual({expense: {name: 'vbba'}, iou: {name: 'ledgerra'}, lastUsed: {name: 'elsewhere'}});
});
