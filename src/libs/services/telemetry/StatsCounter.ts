/*
 * Builds a dotted counter name from platform, environment, counter and version and sends it with
 * the value through `read`; development sends nothing.
 */
import {READ_COMMANDS} from '@/COMMANDS';
import {getEnvironment, isDevelopment} from '@/libs/base/Environment';
import {read} from '@/libs/network/API';
import {getAppVersion, getPlatform} from '@/platform/appInfo';

/** Adds to a counter of the maker's. */
export async function StatsCounter(counterName: string, value = 1): Promise<void> {
    if (isDevelopment()) {
        return;
    }
    // Dots part the levels of the name, so a version 1.2.3 goes in as 1-2-3 and stays one level.
    const version = getAppVersion().replaceAll('.', '-');
    const statName = `${getPlatform()}.${await getEnvironment()}.new.ledgerra.${counterName}.${version}`;
    read(READ_COMMANDS.GRAPHITE, {type: 'counter', statName, value});
}
