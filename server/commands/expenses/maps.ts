import {randomBytes} from 'node:crypto';
import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setUpdate} from '@/korund/types';
import {command} from '../command';

const TOKEN_LIFE_MS = 30 * 60_000;

export const mapCommands = [
    /** No map service takes this token. */
    command({
        name: READ_COMMANDS.GET_MAPBOX_ACCESS_TOKEN,
        parameters: {},
        run: ({clock}) => {
            const token = {token: `local.${randomBytes(12).toString('hex')}`, expiration: new Date(clock.now() + TOKEN_LIFE_MS).toISOString()};
            return {korundData: [setUpdate(KORUNDKEYS.MAPBOX_ACCESS_TOKEN, token)]};
        },
    }),
];
