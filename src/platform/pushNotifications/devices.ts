import {getDevicePushTokenAsync} from 'expo-notifications';
import {CONFIG} from '@/CONFIG';
import {getPlatform} from '../appInfo';

/**
 * The push service's list of devices and of whom each belongs to. It is asked at the address of the build's settings:
 * GET, PUT and DELETE of "devices/TOKEN", with a record of `namedUser` and `platform`.
 */
async function ask(method: 'GET' | 'PUT' | 'DELETE', record?: Record<string, string>): Promise<Response> {
    const {data: token} = await getDevicePushTokenAsync();
    const answer = await fetch(`${CONFIG.PUSH_SERVICE.URL}devices/${encodeURIComponent(String(token))}`, {
        method,
        headers: {authorization: `Bearer ${CONFIG.PUSH_SERVICE.APP_KEY}`, 'content-type': 'application/json'},
        body: record && JSON.stringify(record),
    });
    if (!answer.ok && answer.status !== 404) {
        throw new Error(`The push service answered with the HTTP status ${answer.status}.`);
    }
    return answer;
}

export async function readNamedUser(): Promise<string | undefined> {
    const answer = await ask('GET');
    const record: unknown = answer.ok ? await answer.json() : undefined;
    return typeof record === 'object' && record !== null && 'namedUser' in record ? String(record.namedUser) : undefined;
}

export async function saveNamedUser(namedUser: string): Promise<void> {
    await ask('PUT', {namedUser, platform: getPlatform()});
}

export async function removeNamedUser(): Promise<void> {
    await ask('DELETE');
}
