/*
 * Drives the selection lists as a user would, with keys, clicks and typed text, and checks what
 * reaches `onSelectRow`, what has the focus and which roles and labels are in the document. `show`
 * draws a list inside the locale and active-element providers and waits for it to settle; tests
 * that must redraw the same tree call `render` and `rerender` themselves. `SearchableList` keeps
 * the typed text and filters its rows, as a caller of the list has to. The `onSelectRow` mock is
 * shared by the whole module and cleared before each test, so counts start at zero.
 */
import {act, cleanup, fireEvent, render, screen} from '@testing-library/react';
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {ActiveElementRoleProvider} from '@/components/providers/ActiveElementRoleProvider';
import {LocaleContextProvider} from '@/components/providers/LocaleContextProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {addModalLayer} from '@/libs/ui/modalLayers';
import {settle} from '../../../../../tests/setup/settle';
import {
    InviteMemberListItem,
    type ListItem,
    MultiSelectListItem,
    RadioListItem,
    SelectionList,
    type SelectionListProps,
    SelectionListWithSections,
    SingleSelectListItem,
} from '.';

/**
 * The text serves as the key too, so names within one call have to differ, and
 * `initiallyFocusedItemKey` can be given as the visible name.
 */
const rows = (...names: string[]): ListItem[] => names.map((text) => ({keyForList: text, text}));
const onSelectRow = jest.fn();

/**
 * Clearing the document first lets one test call this several times, as the footer and "no
 * results" tests do, without finding rows of the list before. It returns nothing to redraw with.
 */
async function show(list: React.ReactElement) {
    cleanup();
    render(
        <LocaleContextProvider>
            <ActiveElementRoleProvider>{list}</ActiveElementRoleProvider>
        </LocaleContextProvider>,
    );
    await settle(30);
}

/**
 * The typed value is compared as it is with lower-cased names, so tests have to type in lower
 * case. The props come last and replace what is set here: a test that passes `data` or
 * `textInputOptions` switches off the filter or the typing state.
 */
function SearchableList(props: Partial<SelectionListProps<ListItem>>) {
    const [value, onChangeText] = useState('');
    const data = rows('Apple', 'Apricot', 'Banana', 'Cherry').filter(({text = ''}) => text.toLowerCase().includes(value));
    return <SelectionList data={data} ListItem={RadioListItem} onSelectRow={onSelectRow} textInputOptions={{label: 'Fruit', value, onChangeText}} {...props} />;
}

/** Has its rows a moment after it has opened. */
function LateRows({draw}: {draw: (data: ListItem[]) => React.ReactElement}) {
    const [data, setData] = useState<ListItem[]>([]);
    // The first draw has no rows, and the timer fills them in afterwards. Clearing it on unmount
    // keeps a late update from reaching a list that is gone.
    useEffect(() => {
        const timer = setTimeout(() => setData(rows('One', 'Two', 'Three')), 5);
        return () => clearTimeout(timer);
    }, []);
    return draw(data);
}

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    // The English texts have to be loaded before the first draw, because one test compares a
    // message with its translation.
    await IntlStore.load('en');
});
// This forgets the calls but not a return value queued with `mockReturnValueOnce`, so a test that
// queues one has to use it up itself.
beforeEach(() => onSelectRow.mockClear());

/**
 * Looked up anew at each call, so the helpers below keep working after a redraw.
 */
const input = () => screen.getByLabelText('Fruit', {selector: 'input'});
const options = () => screen.getAllByRole('option').map((option) => option.textContent);
const choose = () => fireEvent.keyDown(input(), {key: 'Enter'});
/** What a screen reader says while the field keeps the focus. */
const readMarkedRow = () => document.getElementById(input().getAttribute('aria-activedescendant') ?? '')?.textContent;

test('a row is found by typing and chosen with Enter, with the arrows in between', async () => {
    await show(<SearchableList />);
    fireEvent.focus(input());
    // Nothing is typed yet and no row is marked, so Enter has nothing to take although four rows
    // are shown.
    choose();
    expect(onSelectRow).not.toHaveBeenCalled();

    fireEvent.change(input(), {target: {value: 'ap'}});
    expect(options()).toEqual(['Apple', 'Apricot']);
    // The third name is the first again: from Apricot, the last of two results, the arrow goes
    // round to Apple. Enter comes before the arrow in each round, so the row taken is the one that
    // was just read out.
    for (const name of ['Apple', 'Apricot', 'Apple']) {
        expect(readMarkedRow()).toBe(name);
        choose();
        fireEvent.keyDown(input(), {key: 'ArrowDown'});
    }
    expect(onSelectRow.mock.calls.map(([item]) => item.text)).toEqual(['Apple', 'Apricot', 'Apple']);
});

/**
 * Plays a server that answers on a click. Until then typed text counts as loading, and the answer
 * puts a new row in front of the two known ones.
 */
function AnsweredLater() {
    const [value, onChangeText] = useState('');
    const [isAnswered, setIsAnswered] = useState(false);
    return (
        <>
            <button type="button" aria-label="Answer" onClick={() => setIsAnswered(true)} />
            <SelectionList
                data={isAnswered ? rows('Ape', 'Apple', 'Apricot') : rows('Apple', 'Apricot')}
                isLoadingNewOptions={!!value && !isAnswered}
                ListItem={RadioListItem}
                onSelectRow={onSelectRow}
                textInputOptions={{label: 'Fruit', value, onChangeText}}
            />
        </>
    );
}

test("the server's results leave the mark on the row that has it", async () => {
    await show(<AnsweredLater />);
    fireEvent.focus(input());
    fireEvent.change(input(), {target: {value: 'ap'}});
    // The mark moves to Apricot, at index 1. The answer puts Ape first and pushes Apricot to index
    // 2, so a mark kept by index would now take Apple. Changed text, on the other hand, sends the
    // mark back to the first row, which is Ape.
    fireEvent.keyDown(input(), {key: 'ArrowDown'});
    fireEvent.click(screen.getByLabelText('Answer'));
    choose();
    fireEvent.change(input(), {target: {value: 'a'}});
    choose();
    expect(onSelectRow.mock.calls.map(([item]) => item.text)).toEqual(['Apricot', 'Ape']);
});

test('Enter in the search field takes the result, and presses the button only when there is none to take', async () => {
    const onConfirm = jest.fn();
    await show(<SearchableList confirmButtonOptions={{showButton: true, text: 'Save', onConfirm}} />);
    fireEvent.focus(input());
    fireEvent.change(input(), {target: {value: 'ban'}});
    choose();
    // The pairs count rows taken and button presses. With "ban" Enter takes Banana and leaves the
    // button alone; with the field emptied no row is marked, and the same key presses the button.
    expect([onSelectRow.mock.calls.length, onConfirm.mock.calls.length]).toEqual([1, 0]);
    fireEvent.change(input(), {target: {value: ''}});
    choose();
    expect([onSelectRow.mock.calls.length, onConfirm.mock.calls.length]).toEqual([1, 1]);
});

test('disabled rows can neither be pressed nor reached', async () => {
    const data = rows('One', 'Two', 'Three').map((row) => ({...row, isDisabled: row.text === 'Two'}));
    await show(<SelectionList data={data} ListItem={RadioListItem} onSelectRow={onSelectRow} initiallyFocusedItemKey="One" />);
    fireEvent.click(screen.getByRole('option', {name: 'Two'}));
    // The list starts at One, so a single step down that lands on Three proves that Two was passed
    // over.
    fireEvent.keyDown(document.body, {key: 'ArrowDown'});
    expect(document.activeElement?.textContent).toBe('Three');
    expect(onSelectRow).not.toHaveBeenCalled();
    fireEvent.click(screen.getByRole('option', {name: 'Three'}));
    expect(onSelectRow).toHaveBeenCalledTimes(1);
});

test('a list whose rows come late still opens with the chosen one', async () => {
    const draw = (data: ListItem[]) => (
        <SelectionList data={data} ListItem={RadioListItem} onSelectRow={onSelectRow} initiallyFocusedItemKey="Two" showLoadingPlaceholder={!data.length} />
    );
    await show(<LateRows draw={draw} />);
    // Landing on Three shows that the list started from Two, though that row did not exist at the
    // first draw. A start at One would have led to Two.
    fireEvent.keyDown(document.body, {key: 'ArrowDown'});
    expect(document.activeElement?.textContent).toBe('Three');
});

test('of two lists the newer one hears the arrow keys, until somebody turns to the other', async () => {
    await show(
        <>
            <SelectionList data={rows('a1', 'a2')} ListItem={RadioListItem} onSelectRow={onSelectRow} />
            <SelectionList data={rows('b1', 'b2')} ListItem={RadioListItem} onSelectRow={onSelectRow} />
        </>,
    );
    // The key goes to whatever has the focus, as in a browser, and to the page while nothing has
    // it. That is how the first press can reach the newer list.
    const pressDown = () => {
        fireEvent.keyDown(document.activeElement ?? document.body, {key: 'ArrowDown'});
        return document.activeElement?.textContent;
    };
    expect([pressDown(), pressDown()]).toEqual(['b1', 'b2']);
    // Moving the focus by hand turns the keys over to the first list. From a1 the two presses give
    // a2 and then a1 again, as the arrows go round.
    act(() => screen.getByRole('option', {name: 'a1'}).focus());
    expect([pressDown(), pressDown()]).toEqual(['a2', 'a1']);
    // One stop for the Tab key in each.
    expect(screen.getAllByRole('option').map((row) => row.tabIndex)).toEqual([0, -1, -1, 0]);
});

test('a list behind a dialog leaves the keys to it', async () => {
    await show(<SelectionList data={rows('One', 'Two')} ListItem={RadioListItem} onSelectRow={onSelectRow} />);
    const pressDown = () => fireEvent.keyDown(document.body, {key: 'ArrowDown'});
    // The call hands back the function that takes the layer away again, which is run below to give
    // the keys back to the list.
    const closeDialog = await act(async () => addModalLayer({id: 'question', isLeaving: false}));
    pressDown();
    expect(document.activeElement).toBe(document.body);
    act(closeDialog);
    pressDown();
    expect(document.activeElement?.textContent).toBe('One');
});

test('the boxes of rows choose as the rows do, and only once', async () => {
    for (const isDisabled of [false, true]) {
        // Both rounds belong to one test, so `beforeEach` does not run between them. Without this
        // the second round would count the first one's call too.
        onSelectRow.mockClear();
        await show(<SelectionList data={[{keyForList: 'a', text: 'One', isDisabled}]} ListItem={SingleSelectListItem} onSelectRow={onSelectRow} />);
        // The box lies inside the option, so its click bubbles up through the row as well. Exactly
        // one call is expected all the same. Should the box not be found, the click falls on the
        // page and the count fails.
        fireEvent.click(screen.getByRole('option').lastElementChild?.firstElementChild ?? document.body);
        expect(onSelectRow).toHaveBeenCalledTimes(1);
    }

    await show(
        <SelectionList canSelectMultiple data={[{keyForList: 'a', text: 'One', isSelected: true}]} ListItem={MultiSelectListItem} onSelectRow={onSelectRow} />,
    );
    expect(screen.getByRole('option', {name: 'One', selected: true})).toBeTruthy();
});

test.each<[string, Partial<SelectionListProps<ListItem>>, string[]]>([
    ['nothing', {confirmButtonOptions: {text: 'Save'}}, []],
    ['the button', {confirmButtonOptions: {showButton: true, text: 'Save'}}, ['Save']],
    ['own content in its place', {confirmButtonOptions: {showButton: true, text: 'Save'}, footerContent: <Button text="Own" />}, ['Own']],
])('the footer holds %s', async (_name, props, buttons) => {
    await show(<SearchableList {...props} />);
    // This looks through the whole document, so no other part of the list may have the role of a
    // button here. The `query` form is needed because the first case expects none, where
    // `getAllByRole` would throw.
    expect(screen.queryAllByRole('button').map((button) => button.textContent)).toEqual(buttons);
});

test('"no results" waits while more results may come', async () => {
    // Has to equal the English text of `common.noResultsFound`, since `SearchInput` holds back
    // that message alone. The last case shows that another message appears even while loading.
    const headerMessage = 'No results found';
    const shows = async (props: {isLoadingNewOptions?: boolean; data?: ListItem[]; headerMessage?: string}) => {
        const {data = [], ...passed} = {headerMessage, ...props};
        await show(
            <SelectionListWithSections sections={[{data}]} ListItem={InviteMemberListItem} onSelectRow={onSelectRow} textInputLabel="Fruit" {...passed} />,
        );
        return !!screen.queryByRole('status');
    };
    expect(await shows({})).toBe(true);
    expect(await shows({isLoadingNewOptions: true, data: rows('One')})).toBe(false);
    // Loading with neither rows nor a placeholder would leave the list blank, so here the message
    // is shown after all.
    expect(await shows({isLoadingNewOptions: true})).toBe(true);
    expect(await shows({isLoadingNewOptions: true, data: rows('One'), headerMessage: 'Type more'})).toBe(true);
});

test('the box above the rows selects all of them', async () => {
    const onSelectAll = jest.fn();
    const data = [{keyForList: 'a', text: 'One', isSelected: true}, ...rows('Two')];
    await show(
        <SelectionListWithSections
            canSelectMultiple
            onSelectAll={onSelectAll}
            sections={[{title: 'Fruit', data}]}
            ListItem={MultiSelectListItem}
            onSelectRow={onSelectRow}
        />,
    );
    const box = screen.getByTestId('selection-list-select-all-checkbox');
    // One of two rows is selected, so `flattenSections` reports `someSelected`, which the box
    // shows as "mixed".
    expect(box.getAttribute('aria-checked')).toBe('mixed');
    fireEvent.click(box);
    expect(onSelectAll).toHaveBeenCalledTimes(1);
});

describe('a choice that must count once', () => {
    // Clicks the named rows in turn and gives the texts of all choices since the mock was last
    // cleared.
    const press = (...names: string[]) => {
        for (const name of names) {
            fireEvent.click(screen.getByRole('option', {name}));
        }
        return onSelectRow.mock.calls.map(([item]) => item.text);
    };

    // The props of a case come after `shouldSingleExecuteRowSelect` in the list below, so the
    // third case can turn it off. In the first case the repeated Apple is dropped while Banana, a
    // different row, still counts.
    test.each<[string, Partial<SelectionListProps<ListItem>>, string[]]>([
        ['a double press is one', {}, ['Apple', 'Banana']],
        ['but not where the second one unticks', {canSelectMultiple: true}, ['Apple', 'Apple', 'Banana']],
        ['and not where nobody asks for it', {shouldSingleExecuteRowSelect: false}, ['Apple', 'Apple', 'Banana']],
    ])('%s', async (_name, props, chosen) => {
        await show(<SearchableList shouldSingleExecuteRowSelect {...props} />);
        expect(press('Apple', 'Apple', 'Banana')).toEqual(chosen);
    });

    test('no row counts while the last choice is under way', async () => {
        // A promise that never settles keeps the choice of Apple under way for good, so Banana
        // must be ignored. Apple's press uses up the queued value, and later tests do not see it.
        onSelectRow.mockReturnValueOnce(new Promise(() => {}));
        await show(<SearchableList shouldSingleExecuteRowSelect />);
        expect(press('Apple', 'Banana')).toEqual(['Apple']);
    });
});

test('a search field inside the list stays the same field while rows load, arrive and run out', async () => {
    // The provider is part of what is redrawn, so that React meets the same tree each time and
    // updates it instead of building a new one.
    const draw = (data: ListItem[], showLoadingPlaceholder = false) => (
        <LocaleContextProvider>
            <SearchableList
                data={data}
                textInputOptions={{label: 'Fruit', shouldBeInsideList: true}}
                initiallyFocusedItemKey="One"
                showLoadingPlaceholder={showLoadingPlaceholder}
                listEmptyContent={<Button text="Add one" />}
            />
        </LocaleContextProvider>
    );
    const {rerender} = render(draw([], true));
    await settle(30);
    const field = input();
    rerender(draw(rows('One')));
    rerender(draw([]));
    expect(screen.getByRole('button', {name: 'Add one'})).toBeTruthy();
    // Compares the element itself. A field that was mounted anew would look the same but lose its
    // focus in the middle of typing.
    expect(input()).toBe(field);
});

test('Enter takes the first of results that come after the last key', async () => {
    const draw = (value: string, data: ListItem[]) => (
        <LocaleContextProvider>
            <SearchableList data={data} textInputOptions={{label: 'Fruit', value}} />
        </LocaleContextProvider>
    );
    const {rerender} = render(draw('', []));
    await settle(30);
    // The text changes while there are no rows, and the rows follow with the text unchanged. The
    // mark must therefore also be set when results arrive, not just when a key is typed.
    rerender(draw('ap', []));
    rerender(draw('ap', rows('Apple', 'Apricot')));
    choose();
    expect(onSelectRow.mock.calls.map(([item]) => item.text)).toEqual(['Apple']);
});

test('rows that hold fields can ask to stay drawn', async () => {
    const data = rows(...Array.from({length: 80}, (_row, index) => `Row ${index}`));
    const countRows = async (removeClippedSubviews?: boolean) => {
        await show(
            <SelectionListWithSections sections={[{data}]} ListItem={RadioListItem} onSelectRow={onSelectRow} removeClippedSubviews={removeClippedSubviews} />,
        );
        return document.querySelectorAll('[role=option]').length;
    };
    // By default rows far from view are left out, so fewer than 80 are in the document. Passing
    // false draws all 80, which keeps what is typed into fields in them.
    expect(await countRows()).toBeLessThan(80);
    expect(await countRows(false)).toBe(80);
});

test('a phone number is read aloud without its domain', async () => {
    // Both texts of the row carry the domain. The label is matched in full, so a leftover domain
    // or a second reading of the number would fail the test.
    const login = `+14155550100${CONST.SMS.DOMAIN}`;
    await show(<SelectionList data={[{keyForList: 'a', text: login, alternateText: login}]} ListItem={InviteMemberListItem} onSelectRow={onSelectRow} />);
    expect(screen.getByLabelText('+14155550100')).toBeTruthy();
});
