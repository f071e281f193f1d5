import Button from '@/sylvo/components/button/Button.component';
import { IconUIExpandCollapseDown } from '@/sylvo/components/icons/interface/IconUIExpandCollapseDown';

type ExpandButtonProps = {
  /** The `id` of the card in whose header the button stands. */
  dataCardId: string;
  /** Opens and closes the card: the button itself doesn't. */
  onPress?: () => void;
};

export default function ExpandButton({ dataCardId, onPress }: ExpandButtonProps) {
  return (
    <Button
      accessibilityLabel="Expand or collapse"
      testID={`DataCard_Expand_${dataCardId}`}
      buttonType="subtle"
      buttonStyle="minimal"
      size="small"
      icon={<IconUIExpandCollapseDown />}
      onPress={onPress}
    />
  );
}
