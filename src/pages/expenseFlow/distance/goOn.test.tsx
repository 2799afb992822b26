/*
 * Takes one manually entered distance expense through the distance step twice and checks its
 * price, currency, participants and confirmation route. The first pass names no workspace, so the
 * default one prices the trip; the second comes back after chooseParticipants has picked another.
 * Both passes work on the same draft, so the order of the calls matters.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDraftTransaction, initMoneyRequest, setMoneyRequestDistance} from '@/libs/actions/IOU';
import type {DistanceUnit} from '@/types';
import {anExpenseChat, aWorkspace, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {getStepReportRecords} from '../frame/stepRecords';
import {chooseParticipants} from '../participants/chooseParticipants';
import {findPricingPolicy, goOnFromDistanceStep} from './goOn';

const {ACTION, OPTIMISTIC_TRANSACTION_ID: transactionID, REQUEST_TYPE, TYPE} = CONST.IOU;

Korund.init({keys: KORUNDKEYS});

/**
 * The id serves for the workspace and for its only rate. An amount is distance times rate: 100 at
 * 70 gives 7000, 120 at 50 gives 6000.
 */
const withRate = (id: string, unit: DistanceUnit, rate: number, currency: string) => {
    const rates = {[id]: {customUnitRateID: id, name: id, rate, currency}};
    return aWorkspace({id, customUnits: {unit: {customUnitID: 'unit', name: CONST.CUSTOM_UNITS.NAME_DISTANCE, attributes: {unit}, rates}}});
};

test('coming back for the distance leaves the trip with the workspace that was chosen', async () => {
    const [usual, other] = [withRate('A', 'mi', 70, 'USD'), withRate('B', 'km', 50, 'EUR')];
    // The index makes the report IDs 70 and 71, which the expected participants and routes refer
    // to.
    const chats = [usual, other].map(({id}, index) => ({...anExpenseChat(), reportID: `7${index}`, policyID: id}));
    await signInWith({workspaces: [usual, other], reports: chats});
    await Korund.set(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, usual.id);
    const {steps} = watchNavigation();
    const params = {action: ACTION.CREATE, iouType: TYPE.CREATE, transactionID, reportID: '999'};
    // Reads everything anew at each call, since a step kept from before a change would still carry
    // the old transaction.
    const readStep = () => {
        const state = {place: 'draft', isEditing: false, isTab: true, isNotFound: false} as const;
        return {...params, ...state, transaction: getDraftTransaction(), ...getStepReportRecords(params)};
    };

    initMoneyRequest({reportID: '999', isFromGlobalCreate: true, newIouRequestType: REQUEST_TYPE.DISTANCE_MANUAL});
    expect(findPricingPolicy(readStep())?.id).toBe(usual.id);
    setMoneyRequestDistance(transactionID, 100, 'mi');
    goOnFromDistanceStep(readStep());
    expect(getDraftTransaction()).toMatchObject({amount: 7000, currency: 'USD', participants: [{reportID: '70'}]});

    chooseParticipants(params, [{isPolicyExpenseChat: true, reportID: '71', policyID: other.id}]);
    // The draft has receivers by now, so this can only come from the step's own policy.
    expect(findPricingPolicy(readStep())?.id).toBe(other.id);
    setMoneyRequestDistance(transactionID, 120, 'km');
    goOnFromDistanceStep(readStep());
    expect(getDraftTransaction()).toMatchObject({amount: 6000, currency: 'EUR', participants: [{reportID: '71'}]});
    expect(steps).toEqual([expect.stringMatching(/submit\/confirmation\/new\/70/), expect.stringMatching(/submit\/confirmation\/new\/71/)]);
});
