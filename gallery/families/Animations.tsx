import {Lottie} from '@/components/kit/basics/Lottie';
import {LottieAnimations} from '@/styles';
import type {Family} from '../types';

export const animations: Family = {
    name: 'Animations',
    examples: Object.entries(LottieAnimations).map(([name, animation]) => ({name, render: () => <Lottie source={animation} />})),
};
