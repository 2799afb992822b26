import {act, renderHook} from '@testing-library/react';
import type {ViewInstance} from 'react-native';
import {useIsEndInSight} from './useListPlace';

/** A view of which only its place in the window matters. */
const standAt = (top: number, height: number) =>
    ({measureInWindow: (tell) => tell(0, top, 300, height)}) satisfies Partial<ViewInstance> as unknown as ViewInstance;

test("a report's last message is seen once it stands above the composer, in the list that the server has answered for", () => {
    const {result, rerender} = renderHook(({isOpening}) => useIsEndInSight([], isOpening), {initialProps: {isOpening: true}});
    const isSeenAt = (top: number) => {
        result.current.endMark.current = standAt(top, 12);
        act(() => result.current.check());
        return result.current.isEndInSight;
    };
    result.current.frame.current = standAt(100, 500);
    expect([640, 600, 350].map(isSeenAt)).toEqual([false, true, true]);
    rerender({isOpening: false});
    expect(result.current.isEndInSight).toBe(false);
    expect(isSeenAt(350)).toBe(true);
});
