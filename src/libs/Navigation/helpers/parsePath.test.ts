import {getStateFromPath} from '@react-navigation/core';
import {config} from '../linkingConfig/config';
import {parsePath} from './parsePath';

test.each(['', '/', '/r', '/r/42', '/settings/profile'])('the path "%s" is read as the linking configuration has it', (path) => {
    expect(parsePath(path)).toEqual(getStateFromPath(path, config));
});
