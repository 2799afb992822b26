/*
 * Provides the stack navigator for areas that need no router, effects or extra content of their
 * own.
 */
import {createNavigatorFactory} from '@react-navigation/core';
import {createPlatformStackNavigatorComponent} from './createPlatformStackNavigatorComponent';
import {defaultPlatformStackScreenOptions} from './screenOptions';
import type {PlatformNavigator} from './types';

/**
 * Created once at load, so all plain stacks share one component.
 */
const PlatformStackNavigator = createPlatformStackNavigatorComponent('PlatformStackNavigator', {defaultScreenOptions: defaultPlatformStackScreenOptions});

/** A plain stack. */
export const createPlatformStackNavigator: () => PlatformNavigator = createNavigatorFactory(PlatformStackNavigator);
