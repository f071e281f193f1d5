/*
 * Shows the lists, histograms, bars and toggles that present counted items, all fed from a few
 * constants. Selection, view mode and scrollability are held once in the section and handed down,
 * so a press in one sample also shows in the others that share the value. Items are told apart by
 * their label alone.
 */
import { useState } from 'react';
import DataCard from '@/sylvo/components/modules/data-card/DataCard.component';
import ExpandButton from '@/sylvo/components/modules/data-card/ExpandButton.component';
import BarList from '@/sylvo/components/modules/visualizations/data-list/bar-list/BarList.component';
import DataList from '@/sylvo/components/modules/visualizations/data-list/DataList.component';
import type { ViewMode } from '@/sylvo/components/modules/visualizations/data-list/dataItems';
import NumberList from '@/sylvo/components/modules/visualizations/data-list/NumberList.component';
import Histogram from '@/sylvo/components/modules/visualizations/histogram/Histogram.component';
import HistogramMini from '@/sylvo/components/modules/visualizations/histogram/HistogramMini.component';
import SegmentedBar from '@/sylvo/components/modules/visualizations/segmented-bar/SegmentedBar.component';
import SegmentedBarMini from '@/sylvo/components/modules/visualizations/segmented-bar/SegmentedBarMini.component';
import Toggle from '@/sylvo/components/modules/visualizations/toggle/Toggle.component';
import ToggleList from '@/sylvo/components/modules/visualizations/toggle/ToggleList.component';
import { useToggleArray } from '@/sylvo/components/utilities/useToggleArray';
import { Sample } from './Sample';

/**
 * The counts cover the edges: 0, 1, and 120, which dwarfs the others. One label is too long for a
 * narrow row.
 */
const plays = [
  { label: 'Torschüsse', count: 14 },
  { label: 'Geschwindigkeitsüberschreitungen im Mittelfeld', count: 120 },
  { label: 'Fouls', count: 1 },
  { label: 'Eckbälle', count: 0 },
  { label: 'Abseits', count: 9 },
];
/**
 * NumberList takes a list of groups; these hold two, two and one item.
 */
const halves = [plays.slice(0, 2), plays.slice(2, 4), plays.slice(4)];
/**
 * Labels run from 0' to 85' in steps of five. As 7 and 12 share no factor, the counts go through
 * all of 0–11 before repeating: 0, 7, 2, 9, 4 and so on, uneven but the same on every run.
 */
const minutes = Array.from({ length: 18 }, (_, index) => ({
  label: `${index * 5}'`,
  count: (index * 7) % 12,
}));
/**
 * Takes the second to fifth item and relabels them 1. to 4., with the counts 7, 2, 9 and 4.
 */
const quarters = minutes.slice(1, 5).map((item, index) => ({ ...item, label: `${index + 1}.` }));

export function DataDisplaySection() {
  // One label from each data set starts out selected: Abseits from the plays, 25' from the
  // minutes, 2. from the quarters. The half-time toggle has a 2. as well, so it shares that
  // selection with the quarters.
  const [selectedLabels, onToggleItem] = useToggleArray<string>(['Abseits', "25'", '2.']);
  // Shared by the DataCard, its BarList and the NumberList, so folding the card changes the
  // NumberList too. The expand button goes from collapsed to preview, and from any other mode to
  // collapsed.
  const [viewMode, onViewModeChange] = useState<ViewMode>('preview');
  const [isScrollable, setIsScrollable] = useState(false);
  const toggleIsScrollable = () => setIsScrollable(!isScrollable);
  // Spread into each interactive component; the two mini versions receive only the labels, as they
  // take no presses here.
  const selection = { selectedLabels, onToggleItem };

  return (
    <>
      <Sample label="DataCard with a BarList">
        <DataCard
          id="plays"
          viewMode={viewMode}
          headerTitle="Spielzüge"
          headerControls={
            <ExpandButton
              dataCardId="plays"
              onPress={() => onViewModeChange(viewMode === 'collapsed' ? 'preview' : 'collapsed')}
            />
          }
        >
          <BarList items={plays} viewMode={viewMode} onViewModeChange={onViewModeChange} {...selection} />
        </DataCard>
      </Sample>
      <Sample label="NumberList, in groups">
        <NumberList items={halves} viewMode={viewMode} onViewModeChange={onViewModeChange} {...selection} />
      </Sample>
      <Sample label="List">
        <DataList items={plays.slice(0, 2)} {...selection} />
      </Sample>
      <Sample label="Histogram: a press widens it; only some labels">
        <Histogram
          items={minutes}
          labelsToDisplay={["0'", "45'", "85'"]}
          isScrollable={isScrollable}
          toggleIsScrollable={toggleIsScrollable}
          {...selection}
        />
        <Histogram items={quarters} {...selection} />
        <HistogramMini items={minutes} selectedLabels={selectedLabels} />
      </Sample>
      <Sample label="SegmentedBar">
        <SegmentedBar items={plays} {...selection} />
        <SegmentedBar items={quarters} {...selection} />
        <SegmentedBarMini items={quarters} selectedLabels={selectedLabels} />
      </Sample>
      <Sample label="ToggleList">
        <ToggleList>
          <Toggle label="Viertel" items={quarters} {...selection} />
          <Toggle
            label="Halbzeit mit Nachspielzeit"
            items={[
              { label: '1.', count: 0 },
              { label: '2.', count: 0 },
            ]}
            {...selection}
          />
        </ToggleList>
      </Sample>
    </>
  );
}
