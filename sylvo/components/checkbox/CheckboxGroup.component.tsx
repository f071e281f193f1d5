/*
 * Ties the shared option group to checkboxes. The owner keeps the list of checked values, and the
 * group asks for each option whether its value is in it.
 */
import { OptionGroup, type OptionGroupProps } from '@/sylvo/components/form/OptionGroup';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import Checkbox from './Checkbox.component';

type CheckboxGroupProps = OptionGroupProps<string | number> & {
  /**
   * Matched by strict equality: '1' in the list does not check an option whose value is 1.
   */
  valuesChecked?: readonly (string | number)[];
};

function CheckboxGroup({ valuesChecked = [], ...others }: CheckboxGroupProps) {
  return (
    <OptionGroup
      {...others}
      accessibilityRole="combobox"
      Option={Checkbox}
      optionName="checkbox"
      isChecked={value => valuesChecked.includes(value)}
    />
  );
}

export default withSpace(CheckboxGroup);
