/*
 * Makes a single choice out of the shared OptionGroup: the radio whose value equals valueChecked
 * is marked, and the caller changes that value to move the mark.
 */
import { OptionGroup, type OptionGroupProps } from '@/sylvo/components/form/OptionGroup';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import Radio from './Radio.component';

type RadioGroupProps = OptionGroupProps<string> & { valueChecked?: string };

function RadioGroup({ valueChecked = '', ...others }: RadioGroupProps) {
  return (
    <OptionGroup
      {...others}
      accessibilityRole="radiogroup"
      Option={Radio}
      optionName="radio"
      isChecked={value => value === valueChecked}
    />
  );
}

export default withSpace(RadioGroup);
