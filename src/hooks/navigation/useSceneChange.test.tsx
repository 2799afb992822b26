/*
 * Repeats one key press around a mount and an update: mounting closed leaves the second press
 * valid, while opening makes the third a stray one.
 */
import {renderHook} from '@testing-library/react';
import {isStrayPress} from '@/libs/ui/strayPresses/rule';
import {useSceneChange} from './useSceneChange';

test('what comes closed swallows no press, and opening does', () => {
    const press = () => isStrayPress({at: performance.now(), place: 'key Enter'});
    press();
    const {rerender} = renderHook(({isOpen}) => useSceneChange(isOpen), {initialProps: {isOpen: false}});
    expect(press()).toBe(false);
    rerender({isOpen: true});
    expect(press()).toBe(true);
});
