/*
 * Shows the steps of creating an expense: the amount, the distance, the confirmation, the camera
 * notice, the address and the upgrade pages. Most stand in a panel of fixed height, 640 unless
 * given, which is an ordinary example with isWide turned off. The confirmation examples go through
 * confirm, which lays the fields of one case over a common draft, so each example states only how
 * it differs.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {MoneyRequestConfirmationList, type MoneyRequestConfirmationListProps} from '@/components/expenses/confirmation';
import {MoneyRequestAmountForm} from '@/components/expenses/entry';
import {AddressSearch} from '@/components/kit/inputs/AddressSearch';
import {NumberWithSymbolForm} from '@/components/kit/inputs/NumberWithSymbolForm';
import {FloatingActionButton} from '@/components/shell/CreateButton/FloatingActionButton';
import {FloatingCameraButton} from '@/components/shell/CreateButton/FloatingCameraButton';
import {UpgradeConfirmation, UpgradeIntro} from '@/components/workspace/upgrade';
import {CameraNotice} from '@/pages/expenseFlow/scan/CameraNotice';
import type {Transaction} from '@/types';
import {anExpense} from '../../tests/builders/expenses';
import {BEN, MAYA, TOM} from '../../tests/builders/people';
import {anExpenseChat} from '../../tests/builders/reports';
import {example} from '../chatExamples';
import type {Example, Family} from '../types';

const {ACTION, REQUEST_TYPE, TYPE} = CONST.IOU;
const CHAT = anExpenseChat();
const TO_BEN = [{accountID: BEN.accountID, login: BEN.login}];
/**
 * The workspace is identified by the report and policy of one built expense chat, with 0 in place
 * of a person's account ID.
 */
const TO_WORKSPACE = [{accountID: 0, isPolicyExpenseChat: true, reportID: CHAT.reportID, policyID: CHAT.policyID, selected: true}];

const nothing = () => {};

/** As wide and as high as the panel in which the steps stand. */
const panel = (name: string, content: ReactNode, height = 640): Example => ({
    ...example(name, <View style={{height, marginHorizontal: -20}}>{content}</View>),
    isWide: false,
});

/**
 * Takes the expense's differences in fields and the list's differences in props. Both are spread
 * last, so they win over the defaults, such as TYPE.SPLIT over TYPE.SUBMIT.
 */
function confirm(name: string, fields: Partial<Transaction>, props: Partial<MoneyRequestConfirmationListProps> = {}) {
    // Read once and used for both the draft and the list, so the two name the same participants
    // even when a case replaces them.
    const participants = props.selectedParticipants ?? TO_BEN;
    // The merge is shallow: a comment in fields replaces the empty one as a whole. Fields given as
    // undefined would also overwrite a default.
    const draft = {iouRequestType: REQUEST_TYPE.MANUAL, comment: {}, isFromGlobalCreate: true, participants, ...fields};
    // The draft is laid over a built expense with a spend of -2500, so an amount of 0 in fields
    // replaces the amount the builder may have set.
    return panel(
        name,
        <MoneyRequestConfirmationList
            action={ACTION.CREATE}
            iouType={TYPE.SUBMIT}
            reportID="5"
            transaction={{...anExpense(undefined, {spend: -2500}), ...draft}}
            selectedParticipants={participants}
            onPressParticipants={nothing}
            onToggleReimbursable={nothing}
            {...props}
        />,
    );
}

/**
 * Has two waypoints with addresses and an amount of 0, but no route, which is the state the
 * example is named for.
 */
const TRIP: Partial<Transaction> = {
    iouRequestType: REQUEST_TYPE.DISTANCE_MAP,
    amount: 0,
    comment: {
        type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT,
        customUnit: {name: CONST.CUSTOM_UNITS.NAME_DISTANCE, customUnitRateID: CONST.CUSTOM_UNITS.FAKE_P2P_ID},
        waypoints: {waypoint0: {address: 'Harbour'}, waypoint1: {address: 'Airport'}},
    },
};

/**
 * Keyed by account ID. The shares add up to 0 + 3000 + 0 = 3000, against a base expense of 2500,
 * so they exceed the total by 500. Changing the spend in confirm would change this case too.
 */
const SHARES = {[MAYA.accountID]: {amount: 0}, [BEN.accountID]: {amount: 3000, isModified: true}, [TOM.accountID]: {amount: 0}};
/**
 * Maya has a share but isn't listed here, since the split example passes her as the payee.
 */
const SHARERS = [...TO_BEN, {accountID: TOM.accountID, login: TOM.login}];

/**
 * The handlers do nothing, so pressing a button leaves each step in its state. The workspace case
 * has an empty merchant to leave something open, and gives the expense the same report ID, "5", as
 * the list.
 */
export const expenseSteps: Family = {
    name: 'ExpenseSteps',
    examples: [
        panel('Amount', <MoneyRequestAmountForm onCurrencyButtonPress={nothing} onSubmitButtonPress={nothing} />, 420),
        panel(
            'A refund in a long currency',
            <MoneyRequestAmountForm amount={-1_234_567_850} currency="CHF" allowFlippingAmount onSubmitButtonPress={nothing} />,
            420,
        ),
        panel(
            'Refused distance',
            <NumberWithSymbolForm value="0" symbol="km" symbolPosition="suffix" isSymbolPressable={false} errorText="Please enter a valid distance." />,
            420,
        ),
        confirm('For a person', {merchant: 'Corner Cafe'}),
        confirm('For a workspace, with questions', {merchant: '', reportID: '5'}, {selectedParticipants: TO_WORKSPACE}),
        confirm('A trip without its route', TRIP),
        confirm(
            'Receipts that will be read',
            {iouRequestType: REQUEST_TYPE.SCAN, amount: 0, merchant: ''},
            {shouldShowLumireadFields: false, expensesNumber: 3, receiptError: 'The receipt could not be found. Please choose it again.'},
        ),
        confirm('Shares above the total', {splitShares: SHARES}, {iouType: TYPE.SPLIT, selectedParticipants: SHARERS, payeePersonalDetails: MAYA}),
        confirm('Being sent', {}, {isConfirming: true}),
        confirm('Read only', {}, {isReadOnly: true}),
        panel('The camera is refused', <CameraNotice reason="denied" onPress={nothing} />, 400),
        example(
            'An address',
            <AddressSearch label="Address" canUseCurrentLocation predefinedPlaces={[{name: 'Larkspur Studio', description: '12 Mercer Street'}]} />,
        ),
        panel('A feature that costs', <UpgradeIntro feature={CONST.UPGRADE_FEATURE_INTRO_MAPPING.categories} onUpgrade={nothing} />, 480),
        panel('The upper plan', <UpgradeIntro onUpgrade={nothing} />, 560),
        panel('After the upgrade', <UpgradeConfirmation policyName="Studio" onConfirm={nothing} />, 480),
        example(
            'Create buttons',
            <View style={{flexDirection: 'row', alignItems: 'center', gap: 16}}>
                <FloatingCameraButton />
                <FloatingActionButton isActive={false} isFloating onPress={nothing} />
                <FloatingActionButton isActive isFloating={false} onPress={nothing} />
            </View>,
        ),
    ],
};
