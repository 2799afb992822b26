/*
 * Renders the hook under the real locale provider and moves a fake clock, to show that the text
 * changes without a new render from outside.
 */
import {act, renderHook} from '@testing-library/react';
import {LocaleContextProvider} from '@/components/providers/LocaleContextProvider';
import {startTestApp} from '../../../tests/setup/renderInApp';
import {useRelativeTime} from './useRelativeTime';

const HOUR_MS = 3_600_000;

test('a page that was left open says on the next day how long ago it is by then', async () => {
    await startTestApp();
    jest.useFakeTimers({now: new Date('2026-02-03T18:00:00.000Z')});
    const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
    const {result} = renderHook(() => useRelativeTime('2026-02-03 17:50:00.000'), {wrapper: LocaleContextProvider});
    await pass(0);
    expect(result.current).toBe('10 minutes ago');
    // From 18:00 this reaches 08:00 on the next day, 14 hours and 10 minutes after 17:50.
    await pass(14 * HOUR_MS);
    expect(result.current).toBe('about 14 hours ago');
});
