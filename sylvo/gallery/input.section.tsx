/*
 * Shows the text fields in their sizes and states, from empty to disabled. The filled inputs and
 * text areas share one piece of state, so typing in one of them changes the others, while the
 * empty samples are given no value at all.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Input from '@/sylvo/components/input/Input.component';
import SearchInput from '@/sylvo/components/input/SearchInput.component';
import Textarea from '@/sylvo/components/input/Textarea.component';
import { Sample } from './Sample';

const sizes = ['small', 'medium', 'large'] as const;
/**
 * Long label, help and error texts show how a field copes when they need more than one line.
 */
const longLabel = 'Kameraausrichtungsüberprüfungsbezeichnung für die gesamte Spielgemeinschaft';
const help = 'Unter diesem Namen finden die Trainerinnen und Trainer die Kamera in ihrer Liste.';
const error = 'Der Name ist schon vergeben. Wähle einen anderen, damit niemand die Kameras verwechselt.';

export function InputSection() {
  const [name, setName] = useState('TSV Ostheim Halle 2');
  // Spread first in each sample, so props written after it win: the required input replaces the
  // label with longLabel but keeps value and handler.
  const field = { label: 'Kameraname', value: name, onChangeText: setName };
  // The password and the filled search fields get a fixed value and no handler, so they stand
  // apart from the shared name. Text areas vary in minHeight as well as size.
  return (
    <>
      <Sample label="Input: sizes, empty and filled">
        {sizes.map(size => (
          <Input key={size} size={size} label="Kameraname" placeholder="Sporthalle Ost" />
        ))}
        {sizes.map(size => (
          <Input key={size} size={size} {...field} />
        ))}
      </Sample>
      <Sample label="Input: required with help, error, read-only, disabled, hidden text">
        <Input {...field} label={longLabel} isRequired helpText={help} />
        <Input {...field} isRequired hasError helpText={error} />
        <Input {...field} isReadOnly />
        <Input {...field} isDisabled helpText={help} />
        <Input label="Passwort" value="geheim" secureTextEntry />
      </Sample>
      <Sample label="Textarea: empty, filled, error, read-only, disabled">
        <Textarea label="Notizen" placeholder="Was fiel auf?" />
        <Textarea {...field} size="small" />
        <Textarea {...field} size="large" hasError helpText={error} />
        <Textarea {...field} minHeight={60} isReadOnly />
        <Textarea {...field} minHeight={60} isDisabled />
      </Sample>
      <Sample label="SearchInput: sizes, empty and filled, disabled">
        {sizes.map(size => (
          <View key={size} style={styles.pair}>
            <SearchInput size={size} placeholder="Gegner suchen" />
            <SearchInput size={size} value="Spielgemeinschaft Ostheim/Westheim" />
          </View>
        ))}
        <SearchInput placeholder="Gegner suchen" isDisabled />
      </Sample>
    </>
  );
}

/**
 * Sets the empty and the filled search field of one size next to each other.
 */
const styles = StyleSheet.create({ pair: { flexDirection: 'row', gap: 8 } });
