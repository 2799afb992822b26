import {execFile} from 'node:child_process';
import {promisify} from 'node:util';

/** The daily run kills a few times. `QUEUE_CRASH_KILLS=200 npx jest tests/crash/queueCrash` takes some minutes. */
const KILLS = process.env.QUEUE_CRASH_KILLS ?? '4';

test(
    'writes survive an app that is killed at any moment',
    async () => {
        const program = ['--import', 'tsx', '--import', './tests/setup/browserForms.mjs', './tests/crash/queueCrash.ts', '--kills', KILLS];
        // Rejects, with what was printed, when the program finds a fault.
        const {stdout} = await promisify(execFile)(process.execPath, program);
        expect(stdout).toContain(`survived ${KILLS} kills`);
    },
    30_000 + Number(KILLS) * 5000,
);
