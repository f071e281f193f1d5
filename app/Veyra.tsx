/*
 * Shows a stack with a single page that makes two requests when it mounts and displays both
 * answers as one text. The second request waits for the first, so a failure of the first keeps the
 * second from being sent. The error's text then takes the place of the answers.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';

const Stack = createStackNavigator();
function Home() {
  const [t, setT] = useState('…');
  useEffect(() => {
    // An effect may return only a cleanup function, not a promise, hence the async function
    // inside.
    (async () => {
      try {
        const a = await (await fetch('https://www.ostrel.example/api/v2/x')).text();
        const b = await (await fetch('http://192.168.4.1:8000/is-alive')).text();
        setT(a + b);
      } catch (e) {
        setT(String(e));
      }
    })();
  }, []);
  return (
    <Animated.View>
      <Text testID="t">{t}</Text>
    </Animated.View>
  );
}
export function Veyra() {
  return (
    <View style={{ flex: 1 }}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="home" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  );
}
