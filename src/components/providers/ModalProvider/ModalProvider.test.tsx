/*
 * Tests the modal stack through its hooks, where showing a modal returns a promise and closing it
 * resolves that promise with an action. The tests cover which modal is on screen, whose promise
 * gets which answer, reuse by ID, and the behaviour without a provider.
 */
import {act, fireEvent, renderHook, screen, waitFor} from '@testing-library/react';
import type {ReactNode} from 'react';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions, type ModalStackProps, useModal} from '@/hooks/overlays/useModal';
import {ModalProvider} from '.';

const wrapper = ({children}: {children: ReactNode}) => <ModalProvider>{children}</ModalProvider>;

/**
 * Holds the closeModal that the modal named "first" receives. It is set when that modal is drawn
 * and does nothing before.
 */
let closeFirst: ModalStackProps['closeModal'] = () => {};
const Question = ({name, closeModal}: {name: string} & ModalStackProps) => {
    if (name === 'first') {
        closeFirst = closeModal;
    }
    return <p>{name}</p>;
};
const ask = (name: string, id?: string) => ({component: Question, props: {name}, id});

test('only the top modal is shown, and closing it answers its own caller', async () => {
    const {result} = renderHook(useModal, {wrapper});
    let answers: Array<Promise<unknown>> = [];
    act(() => {
        // Keeps both promises in the order of opening, so that each answer can be checked against
        // its caller.
        answers = [result.current.showModal(ask('first')), result.current.showModal(ask('second'))];
    });
    expect(screen.queryByText('first')).toBeNull();
    expect(screen.queryByText('second')).not.toBeNull();

    // A covered modal has no say.
    act(() => closeFirst({action: ModalActions.CONFIRM}));
    expect(screen.queryByText('second')).not.toBeNull();

    // The hook's closeModal acts on the top modal, so the second promise resolves before the
    // first.
    act(() => result.current.closeModal({action: ModalActions.CONFIRM}));
    await expect(answers[1]).resolves.toEqual({action: 'CONFIRM'});
    expect(screen.queryByText('first')).not.toBeNull();
    // Closing without an argument answers CLOSE.
    act(() => result.current.closeModal());
    await expect(answers[0]).resolves.toEqual({action: 'CLOSE'});
});

test('a modal that is open under its ID is not opened again', () => {
    const {result} = renderHook(useModal, {wrapper});
    act(() => {
        const first = result.current.showModal(ask('first', 'delete'));
        result.current.showModal(ask('second'));
        // Compares the promise itself, so the repeated caller hears the same answer as the first
        // one. The modal under "delete" is covered at this point, and asking again doesn't bring
        // it above the second.
        expect(result.current.showModal(ask('third', 'delete'))).toBe(first);
    });
    expect(screen.queryByText('second')).not.toBeNull();
});

test('a question that is asked while an answered one leaves the screen comes after it, and each hears its own answer', async () => {
    const {result} = renderHook(useConfirmModal, {wrapper});
    const answers: string[] = [];
    const askFor = (title: string) =>
        act(() => {
            result.current.showConfirmModal({title}).then(({action}) => answers.push(`${title} ${action}`));
        });
    const answer = async (title: string, button: string) => {
        // Waits for the dialog by its title, because the next question appears only once the
        // answered one has left.
        await screen.findByRole('alertdialog', {name: title});
        fireEvent.click(screen.getByTestId(`ConfirmModal-${button}`));
    };

    askFor('Discard?');
    await answer('Discard?', 'confirm');
    askFor('Really?');
    await answer('Really?', 'cancel');
    await waitFor(() => expect(screen.queryByRole('alertdialog')).toBeNull());
    // Each title stands beside its own action, and the cancel button answers CLOSE.
    expect(answers).toEqual(['Discard? CONFIRM', 'Really? CLOSE']);
});

test('without a provider nobody is asked and nothing is confirmed', async () => {
    const {result} = renderHook(useModal);
    // The promise resolves at once instead of staying open, so a caller that awaits it goes on as
    // if the modal had been closed.
    await expect(result.current.showModal(ask('first'))).resolves.toEqual({action: 'CLOSE'});
});

test('who only opens modals is not drawn again by them', () => {
    let drawn = 0;
    const {result} = renderHook(
        () => {
            drawn += 1;
            return useModal();
        },
        {wrapper},
    );
    act(() => {
        result.current.showModal(ask('first'));
    });
    // Still the first draw: what useModal reads from its context must not change when a modal
    // opens, or every component that can open one would redraw.
    expect(drawn).toBe(1);
});
