import type {Family} from '../types';
import {animations} from './Animations';
import {avatars} from './Avatars';
import {badges} from './Badges';
import {buttons} from './Buttons';
import {colorsFamily} from './Colors';
import {icons} from './Icons';
import {illustrations} from './Illustrations';
import {pressables} from './Pressables';
import {toggles} from './Toggles';
import {typography} from './Typography';

export const families: readonly Family[] = [buttons, pressables, toggles, badges, avatars, typography, colorsFamily, icons, illustrations, animations];
