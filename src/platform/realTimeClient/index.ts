// First, because the client asks for the connection as soon as it is loaded.
import '../reachability';
import type Client from 'pusher-js/react-native';
import * as library from 'pusher-js/react-native';

// The package's types promise phones a default export. What they get has a name instead.
export const {Pusher: RealTimeClient} = library as unknown as {Pusher: typeof Client};

export type RealTimeClient = Client;
