import {useId} from 'react';

/** A name for the gradient of one drawing. Two drawings of a page must not share one. */
export const useGradientID = (): string => `gradient${useId().replace(/\W/g, '')}`;
