/*
 * Shows an explanation over the current screen, with one button at the bottom and a cancel button
 * in a transparent header. The content comes from the route's parameters, and what they leave out
 * falls back to a plain "okay" that goes back. The header is built by a separate function that
 * takes any handler, so other screens can use it too.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { commonHeaderOptions } from '@/app/components/header/commonHeaderOptions';
import { InfoView } from '@/app/components/info/InfoView';
import { infoViewContainers } from '@/app/components/info/infoViewContainers';
import { OstrelButton } from '@/app/components/info/OstrelButton';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { CancelButton } from '@/app/components/navigationButtons/CancelButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import type { ModalRoutes } from '@/app/state/navigation/routes';

type ModalInfoViewProps = ScreenProps<typeof ModalRoutes.LIVESTREAMING_INFO>;

/**
 * Short texts are centred, while long ones start at the top.
 */
const { centerJustifiedContainer, topJustifiedContainer } = infoViewContainers;

/** Explains something about livestream accounts. Whoever opens it says what, and what its button does. */
export function ModalInfoView({ navigation, route }: ModalInfoViewProps) {
  const { okay } = useI18n({ okay: 'buttons.modalInfoViewButton.okay' });
  // Takes out what concerns the button, and hands the rest on to InfoView as its props. The empty
  // object covers a route that was opened without parameters.
  const { bottomButtonTitle, onBottomButtonPress, ...info } = route.params ?? {};
  // A description or a link to learn more is what makes the content count as long. The length of
  // the text itself isn't measured.
  const isLong = info.learnMoreDescription || info.learnMoreLink;
  return (
    <LayoutWithBottomButton
      testID="modal-info-view"
      primaryButton={
        <OstrelButton
          type="primary"
          testID="modal-info-primary-button"
          title={bottomButtonTitle || okay}
          onPress={onBottomButtonPress ?? navigation.goBack}
        />
      }
    >
      <InfoView
        containerStyle={isLong ? topJustifiedContainer : centerJustifiedContainer}
        {...info}
        testID="info-view"
      />
    </LayoutWithBottomButton>
  );
}

export function ModalInfoViewOptions({ navigation }: ModalInfoViewProps): StackNavigationOptions {
  return createHeaderWithCancel(navigation.goBack);
}

/**
 * The caller decides what cancelling does, which needn't be going back.
 */
export function createHeaderWithCancel(onPress: () => void): StackNavigationOptions {
  return {
    ...commonHeaderOptions,
    headerTitle: '',
    headerTransparent: true,
    headerStyle: HeaderStyles.transparent,
    headerLeft: () => <CancelButton env="light" onPress={onPress} />,
  };
}
