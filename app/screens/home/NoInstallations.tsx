import { StyleSheet, View } from 'react-native';
import { AppStyles, fontWeight } from '@/app/components/AppStyles';
import { OnDisplayLogHelper } from '@/app/components/OnDisplayLogHelper';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import Colors from '@/sylvo/components/colors/Colors';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** In place of the list, for a user who can open no camera. */
export function NoInstallations({ supportPhoneNumber }: { supportPhoneNumber: string }) {
  const texts = useI18n({
    noCamerasFound: 'installation.issues.offline.noCamerasFound',
    callPrompt: 'installation.issues.offline.callPrompt',
  });
  return (
    <EnvironmentProvider envOverride="dark">
      <OnDisplayLogHelper op={Op.NoCamerasAvailable}>
        <View style={[AppStyles.fitParentV, AppStyles.centerContent, AppStyles.paddingH32, styles.page]}>
          <Text
            testID="no-camera-found-title"
            accessibilityRole="header"
            level="small"
            color="subtle"
            alignment="center"
            style={styles.title}
          >
            {texts.noCamerasFound}
          </Text>
          <Text level="small" color="subtle" alignment="center" space={['oneTop']}>
            {`${texts.callPrompt} ${supportPhoneNumber}.`}
          </Text>
        </View>
      </OnDisplayLogHelper>
    </EnvironmentProvider>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.deBgLevel0 },
  title: { fontWeight: fontWeight.bold },
});
