/*
 * Shows the footer with a draft in a family marked offline, under its own report ID.
 */
import {example} from '../chatExamples';
import type {Family} from '../types';
import {Footer} from './Composer';

export const composerOffline: Family = {
    name: 'ComposerOffline',
    isOffline: true,
    examples: [example('Offline', <Footer reportID="715" draft="On the train" />)],
};
