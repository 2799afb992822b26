import '../network/serverAddress';
import {act} from 'react';
import {AppRegistry} from 'react-native';
import {createRoot} from 'test-renderer';
import {startServer} from '../../server/testing';
import {SERVER_PORT} from '../network/serverAddress';
import {mockScreen} from './nativeModules';

test('x', async () => {
    const server = await startServer({port: SERVER_PORT, isDev: true});
    require('../../index');
    AppRegistry.runApplication('main', {rootTag: 1, initialProps: {}});
    const root = createRoot({textComponentTypes: ['Text']});
    await act(async () => root.render(mockScreen.element));
    await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
    console.log(JSON.stringify(root.container.toJSON(), null, 1).slice(0, 6000));
    await server.close();
});
