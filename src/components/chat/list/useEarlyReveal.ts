import type {LegendListRef} from '@legendapp/list/react-native';
import type {RefObject} from 'react';

/** On a phone the list is drawn while its screen slides in. */
export function useEarlyReveal(_list: RefObject<LegendListRef | null>, _isOpeningAtEnd: boolean): void {}
