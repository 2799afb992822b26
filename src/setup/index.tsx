import {registerRootComponent} from 'expo';
import {Text, View} from 'react-native';

function App() {
    return (
        <View>
            <Text>Ledgerra</Text>
        </View>
    );
}

registerRootComponent(App);
