import type { ReactElement } from 'react';
import { OstrelI18n, type TextKey } from '@/app/i18n/OstrelI18n';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { PagerPage } from './PagerPage';
import { pageStyles } from './pageStyles';

type InformationPageProps = {
  picture: ReactElement;
  titleKey: TextKey;
  titleTestID?: string;
  paragraphKeys: TextKey[];
  buttonKey: TextKey;
  buttonTestID?: string;
  onComplete?: () => void;
};

/** A page that only explains something. */
export function InformationPage({
  picture,
  titleKey,
  titleTestID,
  paragraphKeys,
  buttonKey,
  buttonTestID,
  onComplete,
}: InformationPageProps) {
  return (
    <PagerPage
      picture={picture}
      buttonText={OstrelI18n.t(buttonKey)}
      buttonTestID={buttonTestID}
      onComplete={onComplete}
    >
      <Headline level="2" alignment="center" testID={titleTestID} style={pageStyles.title}>
        {OstrelI18n.t(titleKey)}
      </Headline>
      {paragraphKeys.map(key => (
        <Text key={key} alignment="center" style={pageStyles.text}>
          {OstrelI18n.t(key)}
        </Text>
      ))}
    </PagerPage>
  );
}
