/*
 * Renders the gallery samples for checkboxes and radios, first alone and then inside their groups.
 * The single controls get fixed props and no press handler, so their checked state never changes
 * from here. The groups are live: one array of angles feeds the three checkbox groups and one team
 * value feeds the three radio groups, so a press in one group shows in its siblings too.
 */
import { useState } from 'react';
import Checkbox from '@/sylvo/components/checkbox/Checkbox.component';
import CheckboxGroup from '@/sylvo/components/checkbox/CheckboxGroup.component';
import Radio from '@/sylvo/components/radio/Radio.component';
import RadioGroup from '@/sylvo/components/radio/RadioGroup.component';
import { useToggleArray } from '@/sylvo/components/utilities/useToggleArray';
import { Sample } from './Sample';

const sizes = ['xsmall', 'small', 'medium', 'large'] as const;
/**
 * Each look yields one row of 16 controls: two checked values times four states, once as Checkbox
 * and once as Radio.
 */
const looks = ['default', 'button', 'button-minimal'] as const;
const longText = 'Geschwindigkeitsüberschreitungen und Kameraausrichtungsüberprüfungen aufzeichnen';
const help = 'Du kannst die Einstellung vor jeder Aufzeichnung noch einmal ändern.';
const error = 'Wähle mindestens einen Blickwinkel aus, sonst kann die Aufzeichnung nicht beginnen.';
/**
 * The order matches the row label: normal, error, read-only, disabled. React keys are built from
 * the property names, giving "false " for the empty object and "true hasError" for a checked
 * error. Two entries with the same property names would therefore collide, even if their values
 * differed.
 */
const states = [{}, { hasError: true }, { isReadOnly: true }, { isDisabled: true }];

export function OptionsSection() {
  // The initial entry has to equal the value of a Checkbox child, here "wide", for a box to start
  // out checked. The type argument admits numbers as well as strings.
  const [angles, toggleAngle] = useToggleArray<string | number>(['wide']);
  // The initial "u17" is the value of the second Radio in each group, not its label.
  const [team, chooseTeam] = useState('u17');
  // The group states are keyed by their joined property names: "helpText", "helpText,hasError" and
  // "helpText,isDisabled".
  return (
    <>
      <Sample label="Checkbox, Radio: sizes" isRow>
        {sizes.map(size => (
          <Checkbox key={size} size={size} label={size} isChecked />
        ))}
        {sizes.map(size => (
          <Radio key={size} size={size} label={size} isChecked />
        ))}
      </Sample>
      {looks.map(look => (
        <Sample key={look} label={`${look}: normal, error, read-only, disabled`} isRow>
          {[false, true].flatMap(isChecked =>
            states.map(state => (
              <Checkbox
                key={`${isChecked} ${Object.keys(state)}`}
                displayType={look}
                label="Taktik"
                isChecked={isChecked}
                {...state}
              />
            )),
          )}
          {[false, true].flatMap(isChecked =>
            states.map(state => (
              <Radio
                key={`${isChecked} ${Object.keys(state)}`}
                displayType={look}
                label="U17"
                isChecked={isChecked}
                {...state}
              />
            )),
          )}
        </Sample>
      ))}
      <Sample label="CheckboxGroup: required, with help, with an error, disabled">
        {[{ helpText: help }, { helpText: error, hasError: true }, { helpText: help, isDisabled: true }].map(
          state => (
            <CheckboxGroup
              key={Object.keys(state).join()}
              header="Blickwinkel"
              isRequired
              valuesChecked={angles}
              onPress={toggleAngle}
              space={['oneBottom']}
              {...state}
            >
              <Checkbox label="Weitwinkel" value="wide" />
              <Checkbox label={longText} value="tactical" />
              <Checkbox label="Torkamera" value="goal" isDisabled />
            </CheckboxGroup>
          ),
        )}
      </Sample>
      <Sample label="RadioGroup: in three looks">
        {looks.map(look => (
          <RadioGroup
            key={look}
            header="Mannschaft"
            displayType={look}
            valueChecked={team}
            onPress={chooseTeam}
            space={['oneBottom']}
          >
            <Radio label="Erste Mannschaft" value="first" />
            <Radio label="Spielgemeinschaft U17" value="u17" />
            <Radio label={longText} value="long" />
          </RadioGroup>
        ))}
      </Sample>
    </>
  );
}
