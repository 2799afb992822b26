/*
 * Registers the root component, then starts the app's services.
 */
import {registerRootComponent} from 'expo';
import {App} from './App';
import {setup} from './setup';

registerRootComponent(App);
setup();
