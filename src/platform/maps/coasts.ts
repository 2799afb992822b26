/*
 * Turns the land layer of its atlas into closed outlines.
 */
import atlas from 'world-atlas/land-50m.json';
import {readOutlines} from './outlines';

export const getOutlines = () => readOutlines(atlas, 'land');
