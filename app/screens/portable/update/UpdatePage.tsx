import { HeaderHeightContext } from '@react-navigation/elements';
import type { ComponentProps } from 'react';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';

type UpdatePageProps = ComponentProps<typeof LayoutWithBottomButton> & { step: JourneyStepProps };

export function UpdatePage({ step, ...layout }: UpdatePageProps) {
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      {/* The header of an update doesn't lie over the page, so nothing has to keep clear of it. */}
      <HeaderHeightContext.Provider value={0}>
        <LayoutWithBottomButton {...layout} />
      </HeaderHeightContext.Provider>
    </JourneyComponentValidator>
  );
}
