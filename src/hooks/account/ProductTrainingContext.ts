import {createContext} from 'react';
import type {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type ProductTrainingTooltipName = ValueOf<typeof CONST.PRODUCT_TRAINING_TOOLTIP_NAMES>;

export type ProductTrainingContextValue = {
    shouldRenderTooltip: (name: ProductTrainingTooltipName) => boolean;
    registerTooltip: (name: ProductTrainingTooltipName) => void;
    unregisterTooltip: (name: ProductTrainingTooltipName) => void;
};

export const ProductTrainingContext = createContext<ProductTrainingContextValue>({
    shouldRenderTooltip: () => false,
    registerTooltip: () => {},
    unregisterTooltip: () => {},
});
