import {parseArgs} from 'node:util';
import {DEMO_PEOPLE} from './demo/people';
import {isStateName, STATE_NAMES} from './demo/states';
import {startServer} from './startServer';

const USAGE = `The local server: the app's web API and real-time channel on this machine.

  --port NUMBER    where to listen (8080)
  --host ADDRESS   who may reach it (127.0.0.1: this machine only)
  --data FOLDER    where the data are kept, or :memory: (.data)
  --app FOLDER     the app as built for the browser
  --state NAME     what a new server begins with: ${STATE_NAMES.join(', ')}
  --dev            lets tests control the server over /dev/control
  --quiet          prints nothing but the address`;

async function main(): Promise<void> {
    const {values} = parseArgs({
        options: {
            port: {type: 'string', default: '8080'},
            host: {type: 'string', default: '127.0.0.1'},
            data: {type: 'string', default: '.data'},
            app: {type: 'string'},
            state: {type: 'string', default: 'demo'},
            dev: {type: 'boolean', default: false},
            quiet: {type: 'boolean', default: false},
            help: {type: 'boolean', default: false},
        },
    });
    if (values.help || !isStateName(values.state)) {
        console.log(USAGE);
        return;
    }
    const {port, host, data, app, state, dev: isDev, quiet} = values;
    const server = await startServer({port: Number(port), host, data, app, state, isDev, log: quiet ? undefined : (line) => console.log(`  ${line}`)});
    console.log(`\n  Ledgerra runs at ${server.url}`);
    if (!quiet) {
        console.log(`  Sign-in codes appear here and at ${server.url}dev/inbox\n\n  Demo accounts:`);
        for (const {login, displayName, role} of DEMO_PEOPLE) {
            console.log(`    ${login.padEnd(20)} ${displayName}, ${role}`);
        }
        console.log('\n  A local server for development, demos and tests. Do not keep real data in it.\n');
    }
    const stop = () => void server.close().then(() => process.exit());
    process.on('SIGINT', stop);
    process.on('SIGTERM', stop);
}

main().catch((error: unknown) => {
    const isPortTaken = error instanceof Error && 'code' in error && error.code === 'EADDRINUSE';
    console.error(isPortTaken ? 'The port is taken. Choose another one with --port.' : error);
    process.exitCode = 1;
});
