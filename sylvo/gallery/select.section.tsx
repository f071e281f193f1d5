/*
 * Renders the gallery samples for the select fields, their picker, the select marks and the two
 * select lists. The section itself holds the chosen minutes, the picker's visibility and the mark
 * state. Search text and chosen clubs live in Lists, so typing there re-renders only that part and
 * leaves the picker samples alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import LookupMultiSelect from '@/sylvo/components/select/LookupMultiSelect.component';
import SelectPicker from '@/sylvo/components/select/SelectPicker.component';
import SingleSelect from '@/sylvo/components/select/SingleSelect.component';
import MultiSelectList from '@/sylvo/components/select-list/MultiSelectList.component';
import SelectList from '@/sylvo/components/select-list/SelectList.component';
import SelectMark from '@/sylvo/components/select-mark/SelectMark.component';
import { useToggleArray } from '@/sylvo/components/utilities/useToggleArray';
import { Sample } from './Sample';

const sizes = ['small', 'medium', 'large'] as const;
const longLabel = 'Aufzeichnungsgeschwindigkeitsüberschreitungsdauer';
/**
 * The number serves as both key and value, so each duration may occur only once. The value stays
 * numeric, which lets the picker's choice go straight into the minutes state.
 */
const lengths = [5, 10, 15, 30, 60, 90, 120, 150, 180].map(minutes => ({
  key: minutes,
  label: `${minutes} Minuten`,
  value: minutes,
}));
/**
 * The names double as keys and values in Lists and must be unique. The lookup samples slice them:
 * the first field shows one club, the second the other three.
 */
const clubs = ['TSV Ostheim', 'Spielgemeinschaft Ober- und Niederwestheim', 'SV Nordstadt', 'FC Süd'];

export function SelectSection() {
  // The start value is one of the picker's items, so 90 has a matching row from the beginning.
  const [minutes, setMinutes] = useState(90);
  // One picker serves all three sizes of SingleSelect. Pressing any of them sets this to true, and
  // only onDismiss sets it back; onValueChange merely stores the minutes.
  const [isOpen, setIsOpen] = useState(false);
  // All six marks share this flag. While it is true, the first three are selected and the last
  // three are not; pressing any mark swaps the two halves, because each compares its own half with
  // the flag.
  const [isMarked, setIsMarked] = useState(true);
  // Repeats the label format of the picker items, so 90 reads "90 Minuten" in both places. A
  // change to one wording needs the same change in the other.
  const length = `${minutes} Minuten`;
  return (
    <>
      <Sample label="SingleSelect with a SelectPicker: sizes">
        {sizes.map(size => (
          <SingleSelect
            key={size}
            size={size}
            label="Aufzeichnungsdauer"
            value={length}
            onPress={() => setIsOpen(true)}
          />
        ))}
        <SelectPicker
          isVisible={isOpen}
          items={lengths}
          value={minutes}
          onValueChange={setMinutes}
          onDismiss={() => setIsOpen(false)}
        />
      </Sample>
      <Sample label="SingleSelect: no choice, required, error, read-only, disabled">
        <SingleSelect label="Aufzeichnungsdauer" placeholder="Dauer wählen" />
        <SingleSelect label={longLabel} isRequired value={`${longLabel}: ${length}`} helpText="In Minuten" />
        <SingleSelect label="Aufzeichnungsdauer" value={length} hasError helpText="Das Feld ist belegt." />
        <SingleSelect label="Aufzeichnungsdauer" value={length} isReadOnly />
        <SingleSelect label="Aufzeichnungsdauer" value={length} isDisabled />
      </Sample>
      <Sample label="LookupMultiSelect">
        <LookupMultiSelect label="Gegner" values={clubs.slice(0, 1)} />
        <LookupMultiSelect label="Gegner" values={clubs.slice(1)} />
        <LookupMultiSelect label="Gegner" placeholder="Gegner wählen" />
      </Sample>
      <Sample label="SelectMark: sizes" isRow>
        {(['selected', 'unselected'] as const).map(state =>
          sizes.map(size => (
            <SelectMark
              key={size}
              size={size}
              selectedState={(state === 'selected') === isMarked ? 'selected' : 'unselected'}
              accessibilityLabel={size}
              onPress={() => setIsMarked(!isMarked)}
            />
          )),
        )}
      </Sample>
      <Sample label="SelectList, MultiSelectList">
        <SafeAreaProvider>
          <Lists />
        </SafeAreaProvider>
      </Sample>
    </>
  );
}

/**
 * Keeps one search text for both lists, so typing in either narrows both. The choices are stored
 * apart from the filtered items, so a club that the search hides stays chosen and is still passed
 * to its list.
 */
function Lists() {
  const [search, setSearch] = useState('');
  const [club, setClub] = useState('SV Nordstadt');
  const [chosenClubs, toggleClub] = useToggleArray<string>(['FC Süd']);
  // Matching ignores case and looks anywhere in the name: "sv" keeps "TSV Ostheim" and "SV
  // Nordstadt". An empty search keeps all four clubs, since every string includes the empty one.
  const items = clubs
    .filter(name => name.toLowerCase().includes(search.toLowerCase()))
    .map(name => ({ key: name, label: name, value: name }));
  return (
    <>
      <View style={styles.list}>
        <SelectList items={items} value={club} onSelect={setClub} onInputChange={setSearch} />
      </View>
      <View style={styles.list}>
        <MultiSelectList items={items} values={chosenClubs} onSelect={toggleClub} onInputChange={setSearch} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ list: { height: 280, marginBottom: 16 } });
