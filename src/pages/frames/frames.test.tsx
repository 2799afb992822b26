/*
 * Draws the page frames inside a running test app and checks what a person reads, what gets stored
 * and where they are led. The shared `steps` records the moves in order: `watchNavigation`
 * supplies the list and `leave` adds 'back' to it, so one comparison shows both the way and how
 * often it was taken. `isInFront` answers the focus question of the navigation context that `draw`
 * puts around a page, and `leave` turns it off. Both are set anew before each test, after the
 * previous page is gone.
 */
import '../../../tests/setup/wideWindow';
import {NavigationContext} from '@react-navigation/core';
import {act, cleanup, fireEvent, screen} from '@testing-library/react';
import {type ContextType, type ReactElement, useState} from 'react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {ModalProvider} from '@/components/providers/ModalProvider';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {NarrowPaneContext} from '@/hooks/layout/useResponsiveLayout';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {type LegalNameForm, RulesMaxExpenseAgeFormInputIDs} from '@/types/form';
import {watchNavigation} from '../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {settle} from '../../../tests/setup/settle';
import {ConnectionLayout} from './ConnectionLayout';
import {SelectionScreen} from './SelectionScreen';
import {SettingRow} from './SettingRow';
import {SettingSwitch} from './SettingSwitch';
import {StepsPage} from './StepsPage';
import {TablePage, type TablePageProps, type TableRow} from './TablePage';
import {ValuePage} from './ValuePage';

/**
 * Used both as the errors of a row or page and as those of a form. The expectations repeat its
 * text, so the two change together.
 */
const REFUSED = {1700000000000000: 'Maya has approved this already.'};

/**
 * Replaced before each test. `leave` and the `onOpen` of the table look it up when they are
 * called, so they write to the current list.
 */
let steps: string[];
/** Whether the page is in front. Going back takes it away. */
let isInFront: boolean;

// The old page is unmounted before the app starts again, so it can't react to the new state. The
// language is fixed because elements are found by their English names.
beforeEach(async () => {
    cleanup();
    await startTestApp();
    await Korund.set(KORUNDKEYS.NVP_PREFERRED_LOCALE, 'en');
    const watch = watchNavigation();
    steps = watch.steps;
    isInFront = true;
});

/**
 * Focus is asked for at the moment of a press, so a change of `isInFront` counts without a new
 * render. Listeners are accepted but hear nothing; what they get back is an unsubscribe that does
 * nothing.
 */
const navigation = {isFocused: () => isInFront, addListener: () => () => {}} as unknown as ContextType<typeof NavigationContext>;

const draw = (page: ReactElement) =>
    renderInApp(
        <NavigationContext value={navigation}>
            <ModalProvider>{page}</ModalProvider>
        </NavigationContext>,
    );
/**
 * `getByRole` throws when nothing or more than one element fits, so each click also proves that
 * its target is there exactly once.
 */
const click = async (role: string, name: string | RegExp) => {
    fireEvent.click(screen.getByRole(role, {name}));
    await settle();
};
/**
 * Replaces the whole text with one change event, so an empty string clears the field.
 */
const type = (name: string, value: string) => act(async () => fireEvent.change(screen.getByRole('textbox', {name}), {target: {value}}));
/**
 * Without the second step a page would still count as being in front, and a second quick press
 * could act and lead back again.
 */
const leave = () => {
    steps.push('back');
    isInFront = false;
};

describe('a choice', () => {
    // The index becomes the value and part of the number: Savings is '1' with 1010, Payroll is '2'
    // with 1020.
    const accounts = ['Checking', 'Savings', 'Payroll'].map((label, index) => ({value: String(index), label, description: `10${index}0`}));
    const page = {testID: 'Page', title: 'Account', choices: accounts, value: '0', onBackButtonPress: leave};

    // Nothing is awaited between the three presses. The first one stores '1' and leaves, so the
    // second Savings and the Payroll press meet a page that is on its way out.
    test('is made once, however quickly one presses, and leads back once', async () => {
        const onChoose = jest.fn();
        await draw(<SelectionScreen {...page} onChoose={onChoose} />);
        fireEvent.click(screen.getByRole('option', {name: /Savings/}));
        fireEvent.click(screen.getByRole('option', {name: /Savings/}));
        fireEvent.click(screen.getByRole('option', {name: /Payroll/}));
        await settle();
        expect([onChoose.mock.calls, steps]).toEqual([[['1']], ['back']]);
    });

    // The last column is the number of calls of `onChoose`. Checking has the value '0', which is
    // the page's own, so only `isDefault` decides whether it is stored; both cases lead back.
    test.each([
        ['the stored value changes nothing', false, 0],
        ['a value that was only marked is stored', true, 1],
    ])('%s', async (_name, isDefault, writes) => {
        const onChoose = jest.fn();
        await draw(<SelectionScreen {...page} isDefault={isDefault} onChoose={onChoose} />);
        await click('option', /Checking/);
        expect([onChoose.mock.calls.length, steps]).toEqual([writes, ['back']]);
    });

    // Each choice hands over a promise whose `resolve` lands in `answers`. While the first is
    // open, Payroll adds none, so the length stays 1. `false` keeps the page and frees it for
    // another press, whose promise is `answers[1]`; `true` then leads back.
    test('a question holds the page, and "no" keeps it open', async () => {
        const answers: Array<(answer: boolean) => void> = [];
        await draw(<SelectionScreen {...page} onChoose={() => new Promise<boolean>((resolve) => answers.push(resolve))} />);
        await click('option', /Savings/);
        await click('option', /Payroll/);
        expect(answers).toHaveLength(1);
        await act(async () => answers[0]?.(false));
        expect(steps).toEqual([]);
        await click('option', /Savings/);
        await act(async () => answers[1]?.(true));
        expect(steps).toEqual(['back']);
    });

    test('a refusal says why above the list, until it is closed', async () => {
        const onCloseError = jest.fn();
        await draw(<SelectionScreen {...page} errors={REFUSED} onCloseError={onCloseError} onChoose={() => {}} />);
        expect(screen.getByText('Maya has approved this already.')).toBeTruthy();
        await click('button', 'Dismiss');
        expect(onCloseError).toHaveBeenCalledTimes(1);
    });

    test('a long list is searched by name and number, and an empty one says what to do', async () => {
        // As many rows as it takes for the search field to appear. Vendor 5 has the number 705; an
        // index of 50 would give 7050, which contains 705 too, so the single hit needs a shorter
        // list.
        const vendors = Array.from({length: CONST.STANDARD_LIST_ITEM_LIMIT}, (_, index) => ({
            value: `${index}`,
            label: `Vendor ${index}`,
            description: `70${index}`,
        }));
        const {rerender} = await draw(<SelectionScreen {...page} choices={vendors} onChoose={() => {}} />);
        await type('Search', '705');
        expect(screen.getAllByRole('option').map((row) => row.getAttribute('aria-label'))).toEqual(['Vendor 5, 705']);
        await type('Search', 'nobody');
        expect(screen.getByText('No results found')).toBeTruthy();
        // An empty list offers its own button, which calls `leave` directly, without a choice.
        rerender(<SelectionScreen {...page} choices={[]} empty={{title: 'No vendors yet', button: {text: 'Sync now', onPress: leave}}} onChoose={() => {}} />);
        await click('button', 'Sync now');
        expect(steps).toEqual(['back']);
    });
});

/**
 * Holds the state of the switch, so that a click really turns it on and brings the row inside it.
 * Company has no route, unlike Method.
 */
function AdvancedPage() {
    const [isOn, setIsOn] = useState(false);
    return (
        <ConnectionLayout testID="Page" title="Advanced">
            <SettingSwitch title="Auto-sync" isActive={isOn} errors={REFUSED} onToggle={setIsOn}>
                <SettingRow description="Method" title="Cash" errors={REFUSED} route="method" />
            </SettingSwitch>
            <SettingRow description="Company" title="Larkspur" />
        </ConnectionLayout>
    );
}

// The switch and its inner row carry the same error, but its words may appear only once. Method is
// missing while the switch is off and can be pressed once it is on; Company is no button because
// it leads nowhere.
test('rows of settings: a dot for a refusal, its words at the switch, and rows that come with it', async () => {
    await draw(<AdvancedPage />);
    expect(screen.getAllByText('Maya has approved this already.')).toHaveLength(1);
    expect(screen.queryByRole('button', {name: /Method/})).toBeNull();
    expect(screen.queryByRole('button', {name: /Company/})).toBeNull();
    await click('switch', 'Auto-sync');
    await click('button', /Method/);
    expect(steps).toEqual(['method']);
});

describe('a typed value', () => {
    const page = {
        testID: 'Page',
        title: 'Age',
        label: 'Days',
        value: '90',
        formID: KORUNDKEYS.FORMS.RULES_MAX_EXPENSE_AGE_FORM,
        inputID: RulesMaxExpenseAgeFormInputIDs.MAX_EXPENSE_AGE,
        onBackButtonPress: leave,
    };

    // `ValuePage` passes on what the form hands it, so the blanks of ' 30 ' must be gone by then.
    // The second press comes before anything has settled and must not save again.
    test('is saved once, without blanks, and leads back once', async () => {
        const onSave = jest.fn();
        await draw(<ValuePage {...page} onSave={onSave} />);
        await type('Days', ' 30 ');
        fireEvent.click(screen.getByRole('button', {name: 'Save'}));
        fireEvent.click(screen.getByRole('button', {name: 'Save'}));
        await settle();
        expect([onSave.mock.calls, steps]).toEqual([[['30']], ['back']]);
    });

    // '0' gets an error, so the form isn't submitted and the page stays. '90' is valid but equals
    // the stored value: the page leads back without calling `onSave`.
    test('is not saved when nobody has changed it, nor when something is wrong with it', async () => {
        const onSave = jest.fn();
        await draw(<ValuePage {...page} findError={(days) => (days === '0' ? 'At least one day' : undefined)} onSave={onSave} />);
        await type('Days', '0');
        await click('button', 'Save');
        expect(screen.getByText('At least one day')).toBeTruthy();
        expect(steps).toEqual([]);
        await type('Days', '90');
        await click('button', 'Save');
        expect([onSave.mock.calls, steps]).toEqual([[], ['back']]);
    });
});

/**
 * Makes `isEditing` readable as ' again', and gives the flow two ways on: to the next step, or
 * from the summary back to step 0. The arrows keep the press event out of `onNext` and `onMove`.
 */
function Question({question, onNext, onMove, isEditing}: SubStepProps<Partial<LegalNameForm>> & {question: string}) {
    return (
        <>
            <Text>{`${question}${isEditing ? ' again' : ''}`}</Text>
            <Text onPress={() => onNext()}>next</Text>
            <Text onPress={() => onMove(0)}>change</Text>
        </>
    );
}
/**
 * Built once, outside the test, because a component created anew in each render would be mounted
 * anew by React and lose its state.
 */
const QUESTIONS = ['Name', 'Birthday', 'Summary'].map((question) => (step: SubStepProps<Partial<LegalNameForm>>) => <Question {...step} question={question} />);

// The way is Name, Birthday, back to Name, then on to Summary. 'change' opens Name for editing,
// and Back from there returns to Summary, whose 'next' finishes. Three more steps back pass
// Birthday and Name and then leave, which is the only entry in `steps`.
test('a flow goes back question by question, from a changed answer to the summary, and forgets what was wrong', async () => {
    const formID = KORUNDKEYS.FORMS.LEGAL_NAME_FORM;
    const onFinish = jest.fn();
    await draw(<StepsPage testID="Page" title="Who are you?" formID={formID} steps={QUESTIONS} onFinish={onFinish} onLeave={leave} />);
    const press = async (text: string) => {
        fireEvent.click(screen.getByText(text));
        await settle();
    };
    await press('next');
    // Puts a refusal on the form while Birthday is open; going back has to clear it from the
    // store, not just from view.
    await act(() => Korund.merge(formID, {errors: REFUSED}));
    await click('button', 'Back');
    expect(screen.getByText('Name')).toBeTruthy();
    expect(Korund.get(formID)?.errors).toBeFalsy();
    await press('next');
    await press('next');
    await press('change');
    expect(screen.getByText('Name again')).toBeTruthy();
    await click('button', 'Back');
    await press('next');
    expect(onFinish).toHaveBeenCalledTimes(1);
    await click('button', 'Back');
    await click('button', 'Back');
    await click('button', 'Back');
    expect(steps).toEqual(['back']);
});

describe('a table', () => {
    const names = Array.from({length: CONST.STANDARD_LIST_ITEM_LIMIT}, (_, index) => `Rate ${index}`);
    // Even rows are on and odd ones off, so a selection can hold both kinds. Rate 0 can't be
    // ticked.
    const rows: TableRow[] = names.map((text, index) => ({
        keyForList: text,
        text,
        values: [`${index}%`],
        isOn: index % 2 === 0,
        isDisabledCheckbox: index === 0,
    }));
    // Shared through `props` by the tests of this group, so its calls are cleared before each of
    // them.
    const onChange = jest.fn();
    const props: TablePageProps<TableRow> = {
        testID: 'Page',
        title: 'Rates',
        rows,
        columns: [{title: 'Value'}],
        switches: {label: 'Enable', getText: (isOn, count) => `${isOn ? 'On' : 'Off'} ${count}`, onChange},
        searchLabel: 'Find rate',
        empty: {title: 'No rates yet'},
        add: {text: 'Add rate', route: 'new'},
        onOpen: ({keyForList}) => steps.push(keyForList),
        onBackButtonPress: leave,
    };
    // Nests the page just as `draw` does. With other elements around it React would mount the
    // table anew, and the ticks and the search text under test would be lost.
    const withRows = (nextRows: TableRow[]) => (
        <NavigationContext value={navigation}>
            <ModalProvider>
                <TablePage {...props} rows={nextRows} />
            </ModalProvider>
        </NavigationContext>
    );
    beforeEach(() => onChange.mockClear());

    // 'rate 1' finds Rate 1, Rate 10 and Rate 11, and their ticks outlast the search. Only Rate 10
    // is on, so the menu offers to turn one off and two on. Once Rate 1 is gone, two ticks remain.
    test('ticks what is found and can be ticked, and drops the ticks of rows that go', async () => {
        const {rerender} = await draw(<TablePage {...props} />);
        await type('Find rate', 'rate 1');
        await click('checkbox', 'Select all');
        await type('Find rate', '');
        await click('button', '3 selected');
        expect(screen.getAllByRole('menuitem').map(({textContent}) => textContent)).toEqual(['Off 1', 'On 2']);
        await act(async () => rerender(withRows(rows.filter(({text}) => text !== 'Rate 1'))));
        expect(screen.getByRole('button', {name: '2 selected'})).toBeTruthy();
    });

    // Here the button for the selection is absent until something is ticked, so it is looked for
    // both before and after.
    test('in a panel the menu of the ticked comes with the first tick', async () => {
        await draw(
            <NarrowPaneContext value={true}>
                <TablePage {...props} add={undefined} />
            </NarrowPaneContext>,
        );
        expect(screen.queryByRole('button', {name: /selected/})).toBeNull();
        await click('checkbox', 'Select all');
        expect(screen.getByRole('button', {name: /selected/})).toBeTruthy();
    });

    test('a row that was just added is shown, whatever was searched for', async () => {
        const {rerender} = await draw(<TablePage {...props} />);
        await type('Find rate', 'rate 1');
        // The name doesn't match 'rate 1', and the pending action marks the row as new. Rate 2
        // doesn't match either, so seeing it proves that the search no longer filters.
        const added = {keyForList: 'Toll', text: 'Toll', pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD};
        await act(async () => rerender(withRows([added, ...rows])));
        expect(screen.getByText('Toll')).toBeTruthy();
        expect(screen.getByText('Rate 2')).toBeTruthy();
    });

    // Rate 0 is on, so its switch asks for `false`, although its checkbox is disabled. The single
    // entry in `steps` shows that the switch didn't open the row as well.
    test('a switch acts in its row, and the row opens beside it', async () => {
        await draw(<TablePage {...props} rows={rows.slice(0, 1)} />);
        await click('switch', 'Enable: Rate 0');
        await click('button', /^Rate 0/);
        expect([onChange.mock.calls, steps]).toEqual([[[['Rate 0'], false]], ['Rate 0']]);
    });

    // An empty array means loaded with nothing in it, `undefined` means not loaded. The first
    // offers to add a rate, the second says neither that there are none nor that one is offline,
    // until the connection goes.
    test('nothing yet, not loaded, and not loaded without a connection are three views', async () => {
        await draw(<TablePage {...props} rows={[]} />);
        expect(screen.getByText('No rates yet')).toBeTruthy();
        await click('button', 'Add rate');
        expect(steps).toEqual(['new']);
        // Takes the first table away, or the queries below would still find its text.
        cleanup();

        await draw(<TablePage {...props} rows={undefined} />);
        expect(screen.queryByText('No rates yet')).toBeNull();
        expect(screen.queryByText('You appear to be offline.')).toBeNull();
        await act(() => Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true, networkStatus: CONST.NETWORK.NETWORK_STATUS.OFFLINE}));
        await settle();
        expect(screen.getAllByText(/offline/).length).toBeGreaterThan(0);
    });
});
