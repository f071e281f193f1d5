/*
 * Renders the design system's sections as one scrolling page for checking components by eye. Each
 * section is mounted twice, under a light and a dark environment, so the state it holds is
 * separate in the two. The app can pass in sections of its own, which are shown ahead of the
 * built-in ones.
 */
import type { ComponentType, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { pageParameters } from '@/platform/pageParameters';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import { EnvironmentProvider, useColors } from '@/sylvo/components/theme/theme';
import { AlertSection } from './alert.section';
import { AvatarSection } from './avatar.section';
import { ButtonSection } from './button.section';
import { CardSection } from './card.section';
import { DataDisplaySection } from './dataDisplay.section';
import { DividerSection } from './divider.section';
import { IconsSection } from './icons.section';
import { InputSection } from './input.section';
import { NotificationsSection } from './notifications.section';
import { OptionsSection } from './options.section';
import { SelectSection } from './select.section';
import { SpinnerSection } from './spinner.section';
import { TextSection } from './text.section';
import { ToastSection } from './toast.section';

/**
 * The key is the heading and also the value that `?gallery=` has to match exactly, capitals and
 * spaces included. The order here is the order on the page.
 */
const sections: Record<string, ComponentType> = {
  Text: TextSection,
  Icons: IconsSection,
  Button: ButtonSection,
  Spinner: SpinnerSection,
  Notifications: NotificationsSection,
  Alert: AlertSection,
  Divider: DividerSection,
  Avatar: AvatarSection,
  Card: CardSection,
  Toast: ToastSection,
  'Data display': DataDisplaySection,
  'Checkbox, Radio': OptionsSection,
  Input: InputSection,
  Select: SelectSection,
};

/**
 * Every component of the design system in its states: in a wide window light and dark side by side.
 * `?gallery=Input` shows one section alone.
 */
export function Gallery({ appSections }: { appSections?: Record<string, ComponentType> }) {
  const wanted = pageParameters.get('gallery');
  // On equal titles the built-in section wins, but at the place of the app's one. Without a
  // parameter everything is shown; an unknown title leaves the page empty.
  const shown = Object.entries({ ...appSections, ...sections }).filter(
    ([title]) => !wanted || title === wanted,
  );
  return (
    <ScrollView>
      {shown.map(([title, Section]) => (
        <View key={title} style={styles.section}>
          {(['light', 'dark'] as const).map(environment => (
            <EnvironmentProvider key={environment} envOverride={environment}>
              <Sheet title={title}>
                <Section />
              </Sheet>
            </EnvironmentProvider>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * A component of its own so that useColors runs beneath the EnvironmentProvider; called in
 * Gallery, it would miss the override.
 */
function Sheet({ title, children }: { title: string; children: ReactNode }) {
  const colors = useColors();
  return (
    <View style={[styles.sheet, { backgroundColor: colors.bgLevel0 }]}>
      <Headline level="2" space={['oneBottom']}>
        {title}
      </Headline>
      {children}
    </View>
  );
}

/**
 * With a basis of 360 two sheets fit side by side from a width of about 720; below that the dark
 * one wraps under the light one.
 */
const styles = StyleSheet.create({
  section: { flexDirection: 'row', flexWrap: 'wrap' },
  sheet: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 360,
    padding: SylvoSpace.one,
    paddingBottom: SylvoSpace.two,
  },
});
