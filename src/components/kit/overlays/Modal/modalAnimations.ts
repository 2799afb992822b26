import type {ViewStyle} from 'react-native';
import {cubicBezier} from 'react-native-reanimated';
import type {ModalAnimation} from './types';

type Pose = Pick<ViewStyle, 'opacity' | 'transform'>;
type Definition = {from: Pose; to: Pose};

const REST_Y: Pose = {transform: [{translateY: '0%'}]};
const REST_X: Pose = {transform: [{translateX: '0%'}]};
const REST_SIZE: Pose = {opacity: 1, transform: [{scale: 1}]};
const BELOW: Pose = {transform: [{translateY: '100%'}]};
const BESIDE: Pose = {transform: [{translateX: '100%'}]};
const SMALLER: Pose = {opacity: 0, transform: [{scale: 0.96}]};

const DEFINITIONS: Readonly<Record<ModalAnimation, Definition>> = {
    fadeIn: {from: {opacity: 0}, to: {opacity: 1}},
    fadeOut: {from: {opacity: 1}, to: {opacity: 0}},
    slideInUp: {from: BELOW, to: REST_Y},
    slideOutDown: {from: REST_Y, to: BELOW},
    slideInRight: {from: BESIDE, to: REST_X},
    slideOutRight: {from: REST_X, to: BESIDE},
    popIn: {from: SMALLER, to: REST_SIZE},
    popOut: {from: REST_SIZE, to: SMALLER},
};

/** Things arrive fast and settle softly; they leave without looking back. */
const ARRIVE = cubicBezier(0.2, 0.8, 0.2, 1);
const LEAVE = cubicBezier(0.4, 0, 0.9, 0.6);

const build = (definition: Definition, durationMs: number, easing: typeof ARRIVE) =>
    ({animationName: definition, animationDuration: durationMs, animationTimingFunction: easing, animationFillMode: 'both'}) as const;

export const getModalInAnimation = (name: ModalAnimation, durationMs: number) => build(DEFINITIONS[name], durationMs, ARRIVE);
export const getModalOutAnimation = (name: ModalAnimation, durationMs: number) => build(DEFINITIONS[name], durationMs, LEAVE);
