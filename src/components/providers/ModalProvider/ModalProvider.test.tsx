import {act, renderHook, screen} from '@testing-library/react';
import type {ReactNode} from 'react';
import {ModalActions, type ModalStackProps, useModal} from '@/hooks/overlays/useModal';
import {ModalProvider} from '.';

const wrapper = ({children}: {children: ReactNode}) => <ModalProvider>{children}</ModalProvider>;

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
        answers = [result.current.showModal(ask('first')), result.current.showModal(ask('second'))];
    });
    expect(screen.queryByText('first')).toBeNull();
    expect(screen.queryByText('second')).not.toBeNull();

    // A covered modal has no say.
    act(() => closeFirst({action: ModalActions.CONFIRM}));
    expect(screen.queryByText('second')).not.toBeNull();

    act(() => result.current.closeModal({action: ModalActions.CONFIRM}));
    await expect(answers[1]).resolves.toEqual({action: 'CONFIRM'});
    expect(screen.queryByText('first')).not.toBeNull();
    act(() => result.current.closeModal());
    await expect(answers[0]).resolves.toEqual({action: 'CLOSE'});
});

test('a modal that is open under its ID is not opened again', () => {
    const {result} = renderHook(useModal, {wrapper});
    act(() => {
        const first = result.current.showModal(ask('first', 'delete'));
        result.current.showModal(ask('second'));
        expect(result.current.showModal(ask('third', 'delete'))).toBe(first);
    });
    expect(screen.queryByText('second')).not.toBeNull();
});

test('without a provider nobody is asked and nothing is confirmed', async () => {
    const {result} = renderHook(useModal);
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
    expect(drawn).toBe(1);
});
