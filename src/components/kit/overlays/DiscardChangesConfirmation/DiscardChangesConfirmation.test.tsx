/*
 * Runs the confirmation inside a real navigation container and checks that going back is held
 * while there are changes, and goes through once they are given up. The stack starts with the
 * editor on top of the list, so there is a screen to go back to. `hasChanges` is shared by the
 * tests and read when the editor renders, so each test sets it before `openEditor`.
 */
import {createNavigatorFactory, NavigationContainer, type NavigationState, StackRouter, useNavigationBuilder} from '@react-navigation/native';
import {act, cleanup, fireEvent, screen} from '@testing-library/react';
import type {ReactNode} from 'react';
import {Text} from '@/components/kit/basics/Text';
import {navigationRef} from '@/libs/Navigation';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {DiscardChangesConfirmation} from '.';

/** The plainest stack: it shows its top screen. */
function PlainStack({children}: {children: ReactNode}) {
    const {state, descriptors, NavigationContent} = useNavigationBuilder(StackRouter, {children});
    // Renders the route at the current index alone, so finding the text of one screen also tells
    // that the other is gone.
    return <NavigationContent>{descriptors[state.routes[state.index]?.key ?? '']?.render()}</NavigationContent>;
}
const Stack = createNavigatorFactory(PlainStack)();

let hasChanges = true;
const getHasUnsavedChanges = () => hasChanges;
const List = () => <Text>List</Text>;
const Editor = () => (
    <>
        <Text>Editor</Text>
        <DiscardChangesConfirmation getHasUnsavedChanges={getHasUnsavedChanges} />
    </>
);

/**
 * The routes have no keys yet, hence the cast; the router adds them when it takes over the state.
 */
const STATE = {index: 1, routes: [{name: 'List'}, {name: 'Editor'}]} as unknown as NavigationState;

/**
 * The container gets the app's own `navigationRef`, because the component under test sends the
 * held action through it.
 */
const openEditor = () =>
    renderInApp(
        <NavigationContainer ref={navigationRef} initialState={STATE}>
            <Stack.Navigator>
                <Stack.Screen name="List" component={List} />
                <Stack.Screen name="Editor" component={Editor} />
            </Stack.Navigator>
        </NavigationContainer>,
    );
/**
 * The async `act` lets updates that follow the action settle before the next expectation.
 */
const goBack = () => act(async () => navigationRef.goBack());

beforeEach(async () => {
    cleanup();
    await startTestApp();
});

test('changes are lost only after a confirmation', async () => {
    hasChanges = true;
    await openEditor();
    // Two rounds, because cancelling must hide the dialog and yet leave the guard in place: the
    // second attempt has to be stopped like the first.
    for (const _attempt of [1, 2]) {
        await goBack();
        expect(screen.getByText('Editor')).toBeTruthy();
        fireEvent.click(await screen.findByRole('button', {name: 'Cancel'}));
    }
    await goBack();
    fireEvent.click(await screen.findByRole('button', {name: 'Discard changes'}));
    expect(await screen.findByText('List')).toBeTruthy();
});

test('a page without changes is left at once', async () => {
    hasChanges = false;
    await openEditor();
    await goBack();
    // `getByText` does not wait, so the list must be there directly after going back, with no
    // question in between.
    expect(screen.getByText('List')).toBeTruthy();
});
