/*
 * Lays out the two kinds of block used on a status page: a row with a label at the left and a
 * value at the right, and a notice with small text after an optional icon. Both build on the same
 * base style, so width, minimum height and padding agree, while background and alignment differ.
 * The inner part of the notice is exported apart from its block, so it can also stand below a row
 * as its children. Apart from one translated text, all that the blocks show comes in through
 * props.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import type { createIcon } from '@/sylvo/components/icons/createIcon';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

/** From what the blocks of the camera's status are made. */

type TextColor = ComponentProps<typeof Text>['color'];

type RowBlockProps = {
  /**
   * Left out by a caller that puts the ID on a wrapper of its own, as WifiBlock does with its
   * touchable.
   */
  testID?: string;
  label: string;
  labelColor?: TextColor;
  /** Stands at the right. */
  value: ReactNode;
  /** Marks the connection by which the camera reaches the cloud. */
  isInUse?: boolean;
  /** Stands below. */
  children?: ReactNode;
};

export function RowBlock({
  testID,
  label,
  labelColor = 'contrast',
  value,
  isInUse,
  children,
}: RowBlockProps) {
  // Looked up even when isInUse isn't set, because a hook may not be called conditionally.
  const { currentlyUsing } = useI18n({
    currentlyUsing: 'cameraStatus.sections.networkConnection.shared.labels.active',
  });
  return (
    <View testID={testID} style={[commonStyles.block, commonStyles.rowBlock]}>
      <View style={commonStyles.row}>
        <View style={commonStyles.label}>
          <Text isTight color={labelColor}>
            {label}
          </Text>
          {isInUse && (
            <Text isTight level="micro" color="subtle" style={commonStyles.underLabel}>
              {currentlyUsing}
            </Text>
          )}
        </View>
        <View style={commonStyles.value}>{value}</View>
      </View>
      {children}
    </View>
  );
}

type NoticeProps = {
  icon?: ReturnType<typeof createIcon>;
  color: 'subtle' | 'warning' | 'critical';
  text: string;
};

/** A piece of advice on the background of the page. */
export const NoticeBlock = ({ testID, ...notice }: NoticeProps & { testID?: string }) => (
  <View testID={testID} style={[commonStyles.block, commonStyles.noticeBlock]}>
    <Notice {...notice} />
  </View>
);

/**
 * The text may shrink, so a long one wraps beside the icon instead of running out of the row.
 */
export const Notice = ({ icon: Icon, color, text }: NoticeProps) => (
  <View style={commonStyles.notice}>
    {Icon && <Icon size="small" color={color} />}
    <Text isTight level="micro" color={color} style={commonStyles.noticeText}>
      {text}
    </Text>
  </View>
);

/**
 * In a row 300 points wide a label gets at most 201 points (67%); the value has to fit into the
 * rest, less the margin between them.
 */
export const commonStyles = StyleSheet.create({
  block: {
    width: '100%',
    minHeight: 48,
    paddingHorizontal: SylvoSpace.one,
    paddingVertical: SylvoSpace.half,
  },
  rowBlock: { justifyContent: 'center', backgroundColor: ColorsDark.bgLevel0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  /** A long value gives way first: a label is often one long word. */
  label: { flexShrink: 0, maxWidth: '67%', marginRight: SylvoSpace.half },
  underLabel: { marginTop: SylvoSpace.eighth },
  value: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', flexShrink: 1 },
  noticeBlock: { backgroundColor: ColorsDark.bgLevel1 },
  notice: { flexDirection: 'row' },
  noticeText: {
    flexShrink: 1,
    marginTop: SylvoSpace.eighth,
    paddingLeft: SylvoSpace.quarter,
    paddingRight: SylvoSpace.one,
  },
});
