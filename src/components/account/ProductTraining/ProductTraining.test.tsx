/*
 * Tests which training hint is chosen and what happens when hints are closed. The table calls
 * getActiveTooltip directly against records in the store; the last test mounts the provider with
 * two hints and follows them from click to request. Both begin with start, which must finish
 * first, because the choice reads the signed-in user, the workspaces and the loading flag from the
 * store.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import type {ProductTrainingTooltipName as Name} from '@/hooks/account/ProductTrainingContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import * as API from '@/libs/network/API';
import {ADA, aWorkspace, MAYA, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {ProductTrainingContextProvider, useProductTrainingContext} from '.';
import {getActiveTooltip} from './activeTooltip';

const {ACCOUNT_SWITCHER, DOVETTA_LHN_GBR, OUTSTANDING_FILTER, RENAME_SAVED_SEARCH, SCAN_TEST_CONFIRMATION, SCAN_TEST_TOOLTIP} =
    CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;
const {NVP_DISMISSED_PRODUCT_TRAINING: DISMISSED, NVP_TRY_NUVO, NVP_ONBOARDING, MODAL, IS_LOADING_APP} = KORUNDKEYS;

/**
 * Somebody who was moved over and has not seen the welcome yet; the rows add the dismissal of the
 * welcome where they need it.
 */
const migrated = {[NVP_TRY_NUVO]: {nudgeMigration: {timestamp: '2024-01-01'}}};

/**
 * The app counts as loaded unless a case says otherwise: the records are spread last, so a row can
 * set the loading flag back to true.
 */
async function start(records: Record<string, unknown> = {}, person = MAYA) {
    await startTestApp();
    await signInWith({workspaces: [aWorkspace()]}, person);
    await Korund.multiSet({[IS_LOADING_APP]: false, ...records});
}

afterEach(() => jest.restoreAllMocks());

// Each row gives a title, the hints whose controls are on screen, extra records and the one hint
// expected. The order of the names is not the order of priority: in the first row the second name
// wins.
test.each<[string, Name[], Record<string, unknown>, Name | undefined]>([
    ['the higher priority', [RENAME_SAVED_SEARCH, ACCOUNT_SWITCHER], {}, ACCOUNT_SWITCHER],
    ["one that isn't for this user holds no other up", [OUTSTANDING_FILTER, DOVETTA_LHN_GBR, RENAME_SAVED_SEARCH], {}, RENAME_SAVED_SEARCH],
    ['no test receipt in a paid workspace', [SCAN_TEST_TOOLTIP], {}, undefined],
    ['none while the app loads', [ACCOUNT_SWITCHER], {[IS_LOADING_APP]: true}, undefined],
    ['none during onboarding', [ACCOUNT_SWITCHER], {[NVP_ONBOARDING]: {hasCompletedGuidedSetupFlow: false}}, undefined],
    ['dismissed in the older form', [ACCOUNT_SWITCHER], {[DISMISSED]: {[ACCOUNT_SWITCHER]: '2024-01-01'}}, undefined],
    ['an empty text is no dismissal', [ACCOUNT_SWITCHER], {[DISMISSED]: {[ACCOUNT_SWITCHER]: ''}}, ACCOUNT_SWITCHER],
    ['none before a migrated user has been welcomed', [ACCOUNT_SWITCHER], migrated, undefined],
    ['but afterwards', [ACCOUNT_SWITCHER], {...migrated, [DISMISSED]: {[CONST.MIGRATED_USER_WELCOME_MODAL]: 'then'}}, ACCOUNT_SWITCHER],
    ['under a panel only the steps of the test scan', [ACCOUNT_SWITCHER, SCAN_TEST_CONFIRMATION], {[MODAL]: {isVisible: true}}, SCAN_TEST_CONFIRMATION],
])('which hint shows: %s', async (_title, registered, records, expected) => {
    // The records have to be stored before the call, as getActiveTooltip reads them once and
    // doesn't wait.
    await start(records);
    expect(getActiveTooltip(registered, false)).toBe(expected);
});

/**
 * Stands in for a control with a hint. It draws its view only while the provider has picked its
 * name, so the test can tell by the test id whose turn it is.
 */
function Hint({name}: {name: Name}) {
    const {shouldShowProductTrainingTooltip, renderProductTrainingTooltip} = useProductTrainingContext(name);
    return shouldShowProductTrainingTooltip ? <View testID={name}>{renderProductTrainingTooltip()}</View> : null;
}

test('closing a hint is sent once, and brings the next', async () => {
    await start({}, ADA);
    // No request goes out. The mock applies the optimistic data to the store, which marks the hint
    // as dismissed and so lets the other one become active.
    const write = jest.spyOn(API, 'write').mockImplementation(async (_command, _parameters, data) => void (await Korund.update(data?.optimisticData ?? [])));
    await renderInApp(
        <ProductTrainingContextProvider>
            <Hint name={SCAN_TEST_CONFIRMATION} />
            <Hint name={OUTSTANDING_FILTER} />
        </ProductTrainingContextProvider>,
    );
    // The names are in the order in which the hints should appear, not the order in which they are
    // mounted.
    for (const name of [OUTSTANDING_FILTER, SCAN_TEST_CONFIRMATION]) {
        // This query fails if there are two matches, so it also proves that no second hint is
        // open.
        const close = screen.getByRole('button', {name: 'Close'});
        expect(screen.getByTestId(name).contains(close)).toBe(true);
        // Two clicks in one act imitate a hurried user. Both reach the same button before settle
        // lets the dismissal take effect.
        act(() => void [fireEvent.click(close), fireEvent.click(close)]);
        await settle();
    }
    expect(screen.queryByRole('button')).toBeNull();
    // Four clicks, two requests: the exact list would show any repeated one.
    expect(write.mock.calls.map(([, parameters]) => parameters)).toEqual([
        {name: OUTSTANDING_FILTER, dismissedMethod: 'click'},
        {name: SCAN_TEST_CONFIRMATION, dismissedMethod: 'x'},
    ]);
});
