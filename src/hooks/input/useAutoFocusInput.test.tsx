import {act, render, screen} from '@testing-library/react';
import {TextInput} from 'react-native';
import {useAutoFocusInput} from './useAutoFocusInput';

function Form() {
    const {inputCallbackRef} = useAutoFocusInput();
    return (
        <>
            <TextInput aria-label="First" ref={inputCallbackRef} />
            <TextInput aria-label="Second" />
        </>
    );
}

test.each([
    ['gives the focus to its field', undefined, 'First'],
    ['leaves somebody quick in the field that they have chosen', 'Second', 'Second'],
])('once the page has opened it %s', (_what, chosen, focused) => {
    jest.useFakeTimers();
    render(<Form />);
    if (chosen) {
        screen.getByLabelText(chosen).focus();
    }
    act(() => void jest.runAllTimers());
    jest.useRealTimers();
    expect(document.activeElement?.getAttribute('aria-label')).toBe(focused);
});
