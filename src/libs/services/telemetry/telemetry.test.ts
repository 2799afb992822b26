/*
 * Checks what timings, counters and spans hand to the server and to the tracing service. `read`
 * and `reportSpan` are mocks that record their arguments, and the environment is fixed to
 * `staging`, so names can be compared in full. The fake clock starts at 1,000,000 and is moved by
 * `advanceTimersByTime`, which makes durations exact.
 */
import {READ_COMMANDS} from '@/COMMANDS';
import {isDevelopment} from '@/libs/base/Environment';
import {Log} from '@/libs/base/Log';
import {read} from '@/libs/network/API';
import {getAppVersion} from '@/platform/appInfo';
import {reportSpan} from '@/platform/errorTracing';
import {StatsCounter, TelemetrySpans, Timing} from '.';

jest.mock('@/libs/network/API', () => ({read: jest.fn()}));
jest.mock('@/platform/errorTracing', () => ({reportSpan: jest.fn()}));
jest.mock('@/libs/base/Environment', () => ({getEnvironment: async () => 'staging', isDevelopment: jest.fn(() => false)}));

beforeEach(() => {
    jest.clearAllMocks();
    // Clearing the mocks drops their recorded calls but keeps a changed return value, so a test's
    // switch to development has to be undone here.
    jest.mocked(isDevelopment).mockReturnValue(false);
    jest.useFakeTimers({now: 1_000_000});
});

afterEach(() => jest.useRealTimers());

test('the server hears how long an event took, and a slow one leaves a warning', async () => {
    const warn = jest.spyOn(Log, 'warn').mockImplementation(() => {});
    Timing.start('open_report');
    jest.advanceTimersByTime(750);
    await Timing.end('open_report', 'cold', 500);
    // The first `end` has removed the event, so this one finds nothing and the count of calls
    // stays at 1.
    await Timing.end('open_report');

    expect(read).toHaveBeenCalledTimes(1);
    expect(read).toHaveBeenCalledWith(READ_COMMANDS.SEND_PERFORMANCE_TIMING, {
        name: 'staging.new.ledgerra.open_report.cold',
        value: 750,
        platform: 'web',
        version: getAppVersion(),
    });
    expect(warn).toHaveBeenCalledWith('open_report exceeded max execution time of 500.', {eventTime: 750, eventName: 'open_report'});
});

test('counters carry the version in one piece', async () => {
    await StatsCounter('opened', 2);
    const version = getAppVersion().replaceAll('.', '-');
    expect(read).toHaveBeenCalledWith(READ_COMMANDS.GRAPHITE, {type: 'counter', statName: `web.staging.new.ledgerra.opened.${version}`, value: 2});
});

test('development sends no measurements', async () => {
    jest.mocked(isDevelopment).mockReturnValue(true);
    // Outside development this would start a trace as well; here `Performance.startTrace` returns
    // early, so there is no span to report either.
    Timing.start('open_report');
    await Timing.end('open_report', '', 1);
    await StatsCounter('opened');
    expect(read).not.toHaveBeenCalled();
    expect(reportSpan).not.toHaveBeenCalled();
});

test('a span is told when it ends, unless it was cancelled or too short', () => {
    const options = {name: 'Report', op: 'open'};
    TelemetrySpans.startSpan('told', {...options, attributes: {from: 'list'}});
    TelemetrySpans.startSpan('cancelled', options);
    TelemetrySpans.startSpan('short', options, {minDuration: 200});
    jest.advanceTimersByTime(100);
    // Merged with the attributes given at the start, so the report carries both `from` and `to`.
    TelemetrySpans.getSpan('told')?.setAttributes({to: 'chat'});
    TelemetrySpans.cancelSpan('cancelled');
    // Ending `cancelled` does nothing, since its name is already forgotten. `short` ran for 100 ms
    // against a minimum of 200 and is dropped, which leaves `told` alone.
    for (const name of ['told', 'cancelled', 'short']) {
        TelemetrySpans.endSpan(name);
    }
    expect(jest.mocked(reportSpan).mock.calls).toEqual([[{...options, attributes: {from: 'list', to: 'chat'}, startTime: 1_000_000, endTime: 1_000_100}]]);
});
