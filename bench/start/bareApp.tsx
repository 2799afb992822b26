import {DefaultTheme, NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {registerRootComponent} from 'expo';
import {FlatList, Text, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated, {FadeIn} from 'react-native-reanimated';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import Svg, {Circle} from 'react-native-svg';

// One page with a list, on the toolkit that the app is built on. No app that uses it can start sooner.

const Stack = createStackNavigator();
const ROWS = Array.from({length: 20}, (_, index) => `Row ${index + 1}`);
const FILL = {flex: 1};

function ListPage() {
    return (
        <FlatList
            testID="usable"
            data={ROWS}
            renderItem={({item}) => (
                <Animated.View entering={FadeIn}>
                    <View>
                        <Svg width={24} height={24}>
                            <Circle cx={12} cy={12} r={10} fill="#03D47C" />
                        </Svg>
                        <Text>{item}</Text>
                    </View>
                </Animated.View>
            )}
        />
    );
}

function BareApp() {
    return (
        <GestureHandlerRootView style={FILL}>
            <SafeAreaProvider>
                <NavigationContainer theme={DefaultTheme}>
                    <Stack.Navigator>
                        <Stack.Screen name="List" component={ListPage} />
                    </Stack.Navigator>
                </NavigationContainer>
            </SafeAreaProvider>
        </GestureHandlerRootView>
    );
}

document.getElementById('boot-splash')?.remove();
registerRootComponent(BareApp);
