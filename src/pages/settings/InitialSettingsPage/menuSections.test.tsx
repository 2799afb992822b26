import {act} from '@testing-library/react';
import {CONST} from '@/CONST';
import {useAccountTabIndicatorStatus} from '@/hooks/account/useAccountTabIndicatorStatus';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {aWorkspace, signInWith} from '../../../../tests/builders';
import {ADA} from '../../../../tests/builders/people';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {useMenuSections} from './useMenuSections';

const {INDICATOR_STATUS, LEDGERRA_CARD} = CONST;
const PROFILE = 'common.profile';
const SUBSCRIPTION = 'allSettingsScreen.subscription';
const WALLET = 'common.wallet';

const errors = {1: 'No'};
let dots: string[];
let tabStatus: string | undefined;

function DotReader() {
    tabStatus = useAccountTabIndicatorStatus().status;
    const rows = useMenuSections(() => {}).flatMap(({items}) => items);
    dots = rows.flatMap(({translationKey, brickRoadIndicator}) => (brickRoadIndicator ? [`${translationKey} ${brickRoadIndicator}`] : []));
    return null;
}

beforeEach(async () => {
    await startTestApp();
    await signInWith({workspaces: [aWorkspace()]}, ADA);
    await renderInApp(<DotReader />);
});

test.each([
    ['a payment that failed', {[KORUNDKEYS.NVP_PRIVATE_BILLING_STATUS]: {declineReason: 'insufficient_funds'}}, SUBSCRIPTION, 'HAS_SUBSCRIPTION_ERRORS'],
    ['a refused change of the subscription', {[KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION]: {errors}}, SUBSCRIPTION, 'HAS_SUBSCRIPTION_ERRORS'],
    ['a fault of the wallet', {[KORUNDKEYS.USER_WALLET]: {errors}}, WALLET, 'HAS_USER_WALLET_ERRORS'],
    ['a bank account that was not removed', {[KORUNDKEYS.BANK_ACCOUNT_LIST]: {7: {methodID: 7, errors}}}, WALLET, 'HAS_PAYMENT_METHOD_ERROR'],
    [
        'a card that a thief may have used',
        {[KORUNDKEYS.CARD_LIST]: {7: {cardID: 7, bank: LEDGERRA_CARD.BANK, state: LEDGERRA_CARD.STATE.OPEN, fraud: LEDGERRA_CARD.FRAUD_TYPES.INDIVIDUAL}}},
        WALLET,
        'HAS_PAYMENT_METHOD_ERROR',
    ],
    ['a refused delegate', {[KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE]: {errors}}, PROFILE, 'HAS_VACATION_DELEGATE_ERROR'],
] as const)('%s is told by the account tab, and by the row that leads there', async (_, records, row, status) => {
    expect([tabStatus, dots]).toEqual([undefined, []]);
    await act(() => Korund.multiSet(records));
    expect([tabStatus, dots]).toEqual([INDICATOR_STATUS[status], [`${row} error`]]);
});

test('a payment that worked at last is no fault', async () => {
    await act(() => Korund.set(KORUNDKEYS.SUBSCRIPTION_RETRY_BILLING_STATUS_SUCCESSFUL, true));
    expect([tabStatus, dots]).toEqual([undefined, []]);
});
