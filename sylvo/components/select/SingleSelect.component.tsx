/*
 * A select field for a single value, which it hands to SelectField as the choice to show.
 */
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { SelectField, type SelectFieldProps } from './SelectField';

type SingleSelectProps = SelectFieldProps & { value?: string };

function SingleSelect({ value, ...others }: SingleSelectProps) {
  return <SelectField {...others} choice={value} />;
}

export default withSpace(SingleSelect);
