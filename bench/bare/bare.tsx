// The baseline: the app's navigators, store and HTTP client around one line of text, after the same splash and registration.
// The gesture and animation libraries are here because the navigators need them on Android.
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createDrawerNavigator } from "@react-navigation/drawer";
import { NavigationContainer, StackActions } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { configureStore } from "@reduxjs/toolkit";
import axios from "axios";
import { registerRootComponent } from "expo";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { Provider } from "react-redux";
import { persistReducer, persistStore } from "redux-persist";
import { PersistGate } from "redux-persist/integration/react";

import { storage } from "@platform/storage";

import { Splash } from "./Splash";

/**
 * The reducer returns its state unchanged. It starts as an object because redux-persist adds its
 * own bookkeeping key to it. The key "bare" names this app's entry in the storage.
 */
const store = configureStore({ reducer: persistReducer({ key: "bare", storage }, (state = {}) => state) });
/**
 * Starts reading the stored state. PersistGate below holds the navigators back until that is done.
 */
const persistor = persistStore(store);

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();
const Drawer = createDrawerNavigator();

/**
 * The start benchmarks wait for the words "A bare app", so a change to them must be made there
 * too.
 */
const Line = () => <Animated.Text>A bare app, with axios {axios.VERSION}</Animated.Text>;

const WithDrawer = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Line" component={Line} />
  </Drawer.Navigator>
);

/**
 * The drawer sits inside the tabs, and the tabs inside the stack, so all three navigators have to
 * mount before the line of text appears.
 */
const WithTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Drawer" component={WithDrawer} />
  </Tabs.Navigator>
);

// Splash is given as a render function because it needs the navigation object for its callback.
// Replacing it, rather than pushing the tabs on top, takes it off the stack, so going back cannot
// reach it and its loader does not stay mounted.
registerRootComponent(() => (
  <GestureHandlerRootView>
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Splash">
              {({ navigation }) => <Splash onDone={() => navigation.dispatch(StackActions.replace("Tabs"))} />}
            </Stack.Screen>
            <Stack.Screen name="Tabs" component={WithTabs} />
          </Stack.Navigator>
        </NavigationContainer>
      </PersistGate>
    </Provider>
  </GestureHandlerRootView>
));
