import {StyleVariables} from '../StyleVariables';

/** The label of a text field stands on the line while the field is empty, and small above it otherwise. */
export const ACTIVE_LABEL_TRANSLATE_Y = 7;
export const ACTIVE_LABEL_SCALE = 0.8668;
export const INACTIVE_LABEL_TRANSLATE_Y = StyleVariables.INACTIVE_LABEL_TRANSLATE_Y;
export const INACTIVE_LABEL_SCALE = 1;
export const LABEL_ANIMATION_DURATION = 80;
