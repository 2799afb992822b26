import {useCardAnimation} from '@react-navigation/stack';

/** How far the card around the component has come in, from 0 to 1. */
export function useCardProgress() {
    return useCardAnimation().current.progress;
}
