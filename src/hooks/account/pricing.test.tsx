import {renderHook} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {MAYA, signInWith} from '../../../tests/builders';
import {startTestApp} from '../../../tests/setup/renderInApp';
import {useHasTeam2025Pricing} from './useHasTeam2025Pricing';
import {usePreferredCurrency} from './usePreferredCurrency';

beforeAll(() => startTestApp());
beforeEach(() => signInWith({}));

test.each([
    [null, false, true],
    ['2025-03-31 00:00:01', false, true],
    ['2025-03-31 00:00:00', false, false],
    ['2020-01-01 00:00:00', true, true],
])('a first workspace of %s, set by hand %s, pays per member: %s', (date, isSetByHand, expected) => {
    Korund.set(KORUNDKEYS.NVP_PRIVATE_FIRST_POLICY_CREATED_DATE, date);
    Korund.set(KORUNDKEYS.NVP_PRIVATE_MANUAL_TEAM_2025_PRICING, isSetByHand ? 'true' : null);
    expect(renderHook(useHasTeam2025Pricing).result.current).toBe(expected);
});

test.each([
    ['GBP', false, 'GBP'],
    ['JPY', false, 'USD'],
    ['GBP', true, 'CHF'],
])('somebody who counts in %s, billing card %s, sees prices in %s', (localCurrencyCode, isBillingCard, expected) => {
    Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[MAYA.accountID]: {localCurrencyCode}});
    Korund.merge(KORUNDKEYS.FUND_LIST, {1: {accountData: {currency: 'CHF', additionalData: {isBillingCard}}}});
    expect(renderHook(usePreferredCurrency).result.current).toBe(expected);
});
