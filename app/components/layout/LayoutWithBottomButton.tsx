import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles, type Environments } from '@/app/components/AppStyles';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { ColorsDark, ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { Banner, BannerType } from './Banner';
import { LoadingContainer } from './LoadingContainer';

type LayoutWithBottomButtonProps = {
  children?: ReactNode;
  /** Spreads the content over the height. Otherwise it begins at the top. */
  centerContent?: boolean;
  /** The screen edges to keep clear of. */
  edges?: readonly Edge[];
  environment?: keyof typeof Environments;
  errorMessage?: string;
  /** Follows the children, without their margins at the sides. */
  fullWidthItem?: ReactNode;
  primaryButton?: ReactNode;
  secondaryButton?: ReactNode;
  /** Replaces the whole page. What its components remember is lost. */
  showLoadingState?: boolean;
  testID?: string;
};

/** The page of a step: content that scrolls below a see-through header, and buttons that stay at the bottom. */
export function LayoutWithBottomButton({
  children,
  centerContent = false,
  edges = ['bottom'],
  environment,
  errorMessage,
  fullWidthItem,
  primaryButton,
  secondaryButton,
  showLoadingState = false,
  testID,
}: LayoutWithBottomButtonProps) {
  const headerHeight = useContext(HeaderHeightContext);
  const isDark = environment === 'dark';
  // Alone on the page, the children may hold a picture that fills the free height.
  const hasFreeHeight = !centerContent && !fullWidthItem;

  return (
    <EnvironmentProvider envOverride={isDark ? 'dark' : 'light'}>
      <View testID={testID} style={[AppStyles.fitParentV, isDark ? styles.dark : styles.light]}>
        <OstrelStatusBar contentType={isDark ? 'dark' : 'transparent'} />
        <LoadingContainer loading={showLoadingState}>
          <SafeAreaView edges={edges} style={[AppStyles.safeArea, { paddingTop: headerHeight }]}>
            {Boolean(errorMessage) && (
              <Banner type={BannerType.RED} message={errorMessage} containerStyle={styles.error} />
            )}
            <ScrollView
              bounces={false}
              overScrollMode="never"
              automaticallyAdjustKeyboardInsets
              keyboardShouldPersistTaps="handled"
              style={AppStyles.fitParentV}
              contentContainerStyle={[
                AppStyles.readableWidth,
                styles.content,
                centerContent && styles.spread,
              ]}
            >
              <View style={[styles.children, hasFreeHeight && styles.filling]}>{children}</View>
              {fullWidthItem}
            </ScrollView>
            <View style={[AppStyles.readableWidth, styles.buttons]}>
              {secondaryButton}
              {primaryButton}
            </View>
          </SafeAreaView>
        </LoadingContainer>
      </View>
    </EnvironmentProvider>
  );
}

const styles = StyleSheet.create({
  light: { backgroundColor: ColorsLight.bgLevel0 },
  dark: { backgroundColor: ColorsDark.baseBlack },
  error: { marginBottom: SylvoSpace.one },
  content: { flexGrow: 1 },
  spread: { justifyContent: 'space-evenly' },
  children: { alignItems: 'center', paddingHorizontal: SylvoSpace.two },
  filling: { flexGrow: 1 },
  buttons: {
    paddingHorizontal: SylvoSpace.two,
    paddingTop: SylvoSpace.threeQuarter,
    paddingBottom: SylvoSpace.one,
  },
});
