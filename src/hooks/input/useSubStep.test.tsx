import {act, renderHook} from '@testing-library/react';
import {isStrayPress} from '@/libs/ui/strayPresses/rule';
import {useSubStep} from './useSubStep';

const [A, B, C, D] = ['A', 'B', 'C', 'D'].map((name) => Object.assign(() => null, {displayName: name}));

function start(settings: {steps?: Array<typeof A>; skipSteps?: number[]; startFrom?: number} = {}) {
    const {steps = [A, B, C, D], ...others} = settings;
    const onFinished = jest.fn();
    const onNextSubStep = jest.fn();
    const bodyContent = steps.flatMap((step) => step ?? []);
    const {result} = renderHook(() => useSubStep({bodyContent, onFinished, onNextSubStep, ...others}));
    return {flow: () => result.current, onFinished, onNextSubStep};
}

test('the flow goes forward and back, and ends with the values of its last step', () => {
    const {flow, onFinished, onNextSubStep} = start({startFrom: 2});
    act(() => flow().nextScreen());
    expect(flow().componentToRender).toBe(D);
    act(() => flow().nextScreen({a: 1}));
    expect(onFinished).toHaveBeenCalledWith({a: 1});
    expect(onNextSubStep).toHaveBeenCalledTimes(1);
    expect(flow().screenIndex).toBe(3);
    act(() => flow().prevScreen());
    expect(flow().screenIndex).toBe(2);
});

test('skipped steps are passed over in both directions, also at the ends', () => {
    const {flow} = start({skipSteps: [1]});
    act(() => flow().nextScreen());
    expect(flow().componentToRender).toBe(C);
    act(() => flow().prevScreen());
    expect(flow().componentToRender).toBe(A);

    const withoutFirst = start({skipSteps: [0], startFrom: 1});
    act(() => withoutFirst.flow().prevScreen());
    expect(withoutFirst.flow().screenIndex).toBe(1);

    const withoutLast = start({steps: [A, B, C], skipSteps: [2], startFrom: 1});
    expect(withoutLast.flow().lastScreenIndex).toBe(1);
    act(() => withoutLast.flow().nextScreen());
    expect(withoutLast.onFinished).toHaveBeenCalledTimes(1);
});

test('a step opened from the end leads straight back there', () => {
    const {flow, onFinished, onNextSubStep} = start({startFrom: 3});
    act(() => flow().moveTo(1));
    expect(flow().isEditing).toBe(true);
    act(() => flow().nextScreen());
    expect([flow().screenIndex, flow().isEditing]).toEqual([3, false]);
    expect(onNextSubStep).not.toHaveBeenCalled();
    expect(onFinished).not.toHaveBeenCalled();

    act(() => flow().moveTo(1, false));
    act(() => flow().nextScreen());
    expect(flow().screenIndex).toBe(2);
});

test('whoever has gone back leafs through their answers quickly, and up to the end only', () => {
    let now = 10_000;
    jest.spyOn(performance, 'now').mockImplementation(() => now);
    jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((onFrame) => {
        onFrame(now);
        return 0;
    });
    const {flow, onFinished} = start();
    /** Presses at the same place again and again. Gives the steps to which that has led. */
    const press = (times: number, gap: number) =>
        Array.from({length: times}, () => {
            now += gap;
            if (!isStrayPress({at: now, place: 'key Enter'})) {
                act(() => flow().nextScreen());
            }
            return flow().screenIndex;
        });
    expect(press(2, 300)).toEqual([1, 1]);
    expect(press(2, 1000)).toEqual([2, 3]);
    act(() => flow().resetScreenIndex());
    now += 1000;
    expect(press(4, 300)).toEqual([1, 2, 3, 3]);
    expect(onFinished).not.toHaveBeenCalled();
});

test('a flow without steps is a mistake of its page', () => {
    const silence = jest.spyOn(console, 'error').mockImplementation(() => {});
    expect(() => start({steps: [A, B, C], skipSteps: [0, 1, 2]})).toThrow('All steps are skipped');
    silence.mockRestore();
});
