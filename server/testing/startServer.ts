import {type RunningServer, type ServerOptions, startServer as startAnyServer} from '../startServer';

/**
 * Whether the server's log tells of something that it could not do. That is its own fault and never a refusal, whatever has brought it about. Devices
 * that go in the middle of a request are no fault.
 */
export const isFailure = (line: string) => / failed: (?!Refusal|Error: aborted)/.test(line);

/** A server whose failures fail the test that has come upon them. */
export function startServer(options: ServerOptions = {}): Promise<RunningServer> {
    return startAnyServer({log: (line) => isFailure(line) && console.error(line), ...options});
}
