/*
 * Lays out an info page with its buttons at the bottom. Unless the caller brings a primary button,
 * that one and the optional "not now" do the same: they finish the set-up and open the camera. The
 * installation's id travels with the texts in one object and is split off here, so that `InfoView`
 * gets the rest.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { InfoView, type InfoViewParams } from '@/app/components/info/InfoView';
import { OstrelButton } from '@/app/components/info/OstrelButton';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { finishCameraSetup } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import type { RootState } from '@/app/state/RootState';
import { getInstallation } from '@/app/state/selectors/installations';
import { hasViewedKivoOnboarding } from '@/app/state/selectors/onboarding';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

type SlideInfoViewProps = {
  infoViewParams: InfoViewParams & { installationId: string };
  /** Takes the place of "Continue". */
  primaryButton?: ReactElement;
  /** Offers "Not Right Now" as well. */
  negativeButton?: boolean;
  /**
   * Rendered below the info, within the same layout.
   */
  children?: ReactNode;
};

/** A last page of the set-up: from here users go on to their camera. */
export function SlideInfoView({
  infoViewParams: { installationId, ...info },
  primaryButton,
  negativeButton = false,
  children,
}: SlideInfoViewProps) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const texts = useI18n({
    goOn: 'initialization.livestreamingSetup.buttonConfirm',
    notNow: 'initialization.livestreamingSetup.buttonDecline',
  });

  function openCamera() {
    // Taken before the set-up is finished, so the installation and the onboarding flag both date
    // from before that dispatch.
    const state = getState();
    const installation = getInstallation(state, installationId);
    // If the store doesn't hold the installation, a press does nothing at all: the set-up isn't
    // marked as finished either.
    if (!installation) return;
    dispatch(finishCameraSetup());
    dispatch(
      navigateToInstallation(installation, {
        hasViewedKivoOnboarding: hasViewedKivoOnboarding(state),
        resetStack: true,
      }),
    );
  }

  // A caller's primary button replaces the whole default, its handler included; `openCamera` is
  // then reached through "not now" alone, if that is shown. In the style list the caller's
  // `containerStyle` comes last and wins over the top margin. Without a title image the first
  // entry is false, which React Native skips.
  return (
    <LayoutWithBottomButton
      primaryButton={
        primaryButton ?? (
          <OstrelButton
            type="primary"
            title={texts.goOn}
            testID="slide-info-primary-button"
            onPress={openCamera}
          />
        )
      }
      secondaryButton={
        negativeButton && (
          <OstrelButton
            type="text"
            size="medium"
            title={texts.notNow}
            testID="slide-info-not-now-button"
            onPress={openCamera}
          />
        )
      }
    >
      <InfoView
        {...info}
        containerStyle={[Boolean(info.titleImage) && styles.picture, info.containerStyle]}
      />
      {children}
    </LayoutWithBottomButton>
  );
}

// A title keeps its own distance from the header. On a small phone the longest text needs every line.
const styles = StyleSheet.create({ picture: { marginTop: SylvoSpace.one } });
