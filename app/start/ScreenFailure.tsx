/*
 * Catches errors thrown while the tree below it is drawn, and swaps that tree for a plain page
 * with one button. React first calls getDerivedStateFromError, so that the next render shows the
 * page, and then componentDidCatch, which reports the error. The button clears the flag, and the
 * children are mounted from scratch with none of their former component state.
 */
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { crashReporter } from '@/platform/crashReporter';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/**
 * A screen that can't be drawn takes the whole stack with it. It is reported, and a button leads back to the
 * first screen.
 */
export class ScreenFailure extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  /**
   * React calls this while rendering, so it must have no side effects. Reporting waits for
   * componentDidCatch.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  /**
   * Errors in event handlers or promises don't arrive here, as React passes on only those from
   * rendering, lifecycle methods and effects.
   */
  override componentDidCatch(error: unknown) {
    crashReporter.sendError(error);
    logError(`A screen could not be drawn. ${getErrorMessage(error)}`, 'ScreenFailure');
  }

  override render() {
    // If the children throw again after a retry, the flag is set again and the page returns.
    if (!this.state.hasFailed) return this.props.children;
    return (
      <EnvironmentProvider envOverride="light">
        <OstrelStatusBar contentType="transparent" />
        <View style={styles.page}>
          <Headline level="3" alignment="center">
            {OstrelI18n.t('connection.invalidState.title')}
          </Headline>
          <Button
            text={OstrelI18n.t('installationInstall.tryAgain')}
            onPress={() => this.setState({ hasFailed: false })}
          />
        </View>
      </EnvironmentProvider>
    );
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: SylvoSpace.two,
    padding: SylvoSpace.two,
    backgroundColor: ColorsLight.bgLevel0,
  },
});
