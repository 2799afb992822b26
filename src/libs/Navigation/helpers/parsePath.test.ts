/*
 * Runs parsePath, which hands the parser only a selection of the routes, against React
 * Navigation's own getStateFromPath with the full configuration, and expects the same state for
 * the app's paths and for odd ones.
 */
import {getStateFromPath} from '@react-navigation/core';
import {ROUTES} from '@/ROUTES';
import {listEveryPath} from '../../../../tests/setup/everyPath';
import {config} from '../linkingConfig/config';
import {parsePath} from './parsePath';

const UNUSUAL = [
    '',
    '/',
    '/r',
    '/r/',
    '//r//42?a=1',
    '/r/42/',
    'r/%34%32',
    '/%73ettings/profile',
    '/settings/profile?x=/a/b',
    'r/42/nowhere',
    'no/such/page',
    'workspaces',
    'a%',
    'r/\u00e9?',
    '?a=1',
    'r/4\n2',
];

test('each path is read as the whole linking configuration has it', () => {
    const paths = [...listEveryPath(), ...Object.values(ROUTES).map((route) => (typeof route === 'string' ? route : route.route)), ...UNUSUAL];
    // Compared as JSON text, so the order of keys counts.
    const differing = paths.filter((path) => JSON.stringify(parsePath(path)) !== JSON.stringify(getStateFromPath(path, config)));
    expect(differing).toEqual([]);
});
