/*
 * Shows the design system's gallery together with three sections from the app. The sections sit
 * inside a stack navigator with a single headerless screen, which gives navigation to components
 * that need it. The action sheet host and the toast are siblings of that navigator, so they are
 * not tied to its screen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { ActionSheetHost } from '@/app/components/sheet/ActionSheet';
import { Toast, toastInstance } from '@/app/components/Toast';
import { SafeArea } from '@/platform/safeArea';
import { Gallery } from '@/sylvo/gallery/Gallery';
import { DateTimeSection } from './dateTime.section';
import { OnTopSection } from './onTop.section';
import { VideoSection } from './video.section';

const Stack = createStackNavigator();

/** The design system, and what the app itself brings for several of its screens. */
export function AppGallery() {
  return (
    <SafeArea>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
          <Stack.Screen name="gallery" component={Sections} />
        </Stack.Navigator>
      </NavigationContainer>
      <ActionSheetHost />
      <Toast ref={toastInstance} />
    </SafeArea>
  );
}

/**
 * Declared at module level so that Stack.Screen gets the same component at each render; a new
 * function each time would mount the gallery afresh and lose its state.
 */
const Sections = () => (
  <SafeAreaView style={AppStyles.safeArea}>
    <Gallery appSections={appSections} />
  </SafeAreaView>
);

const appSections = {
  'Above all screens': OnTopSection,
  'Date and time': DateTimeSection,
  Video: VideoSection,
};
