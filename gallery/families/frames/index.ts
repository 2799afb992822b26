/*
 * Groups the frame families; framesOffline repeats some examples of frames and tableFrames.
 */
import type {Family} from '../../types';
import {frames} from './Frames';
import {framesOffline} from './FramesOffline';
import {longFrames} from './LongFrames';
import {tableFrames} from './TableFrames';

export const frameFamilies: readonly Family[] = [frames, framesOffline, tableFrames, longFrames];
