/*
 * Turns the countries layer of its atlas into closed outlines.
 */
import atlas from 'world-atlas/countries-110m.json';
import {readOutlines} from './outlines';

export const getOutlines = () => readOutlines(atlas, 'countries');
