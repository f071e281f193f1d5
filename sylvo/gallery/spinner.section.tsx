/*
 * Renders the Spinner samples, by size and by colour. The third spinner in the size row passes no
 * size and so relies on the component's default.
 */
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { Sample } from './Sample';

export function SpinnerSection() {
  return (
    <>
      <Sample label="xsmall, small, medium, large" isRow>
        <Spinner size="xsmall" />
        <Spinner size="small" />
        <Spinner />
        <Spinner size="large" />
      </Sample>
      <Sample label="colours" isRow>
        {(['default', 'subtle', 'action', 'confirmation', 'warning', 'critical'] as const).map(color => (
          <Spinner key={color} size="small" color={color} />
        ))}
      </Sample>
    </>
  );
}
