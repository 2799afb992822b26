import type {Family} from '../../types';
import {frames} from './Frames';
import {tableFrames} from './TableFrames';

/** Changes that wait for the connection, and rows that can't come without one. */
export const framesOffline: Family = {
    name: 'FramesOffline',
    examples: [...frames.examples, ...tableFrames.examples].filter(({name}) => /on (its|their) way$/.test(name)),
    isOffline: true,
};
