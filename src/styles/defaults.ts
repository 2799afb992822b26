import {createStyleUtils} from './StyleUtils';
import {styles} from './sheet';
import {defaultTheme} from './themes';

/** Sheet and utilities for where no provider has chosen a theme. */
export const defaultStyles = styles(defaultTheme);
export const DefaultStyleUtils = createStyleUtils(defaultTheme, defaultStyles);
