/*
 * Lays out the button's variants in a grid: both styles with their types, disabled forms and
 * statuses, then sizes with icon positions, then widths and long texts. The buttons have no press
 * handler, as only their look matters here.
 */
import Button from '@/sylvo/components/button/Button.component';
import ButtonFace from '@/sylvo/components/button/ButtonFace.component';
import { IconSettings } from '@/sylvo/components/icons/application/IconSettings';
import { Sample } from './Sample';

/**
 * Each name serves as prop value, React key and visible text. `as const` keeps the literal types
 * that the props are checked against; without it they would widen to string.
 */
const types = ['primary', 'secondary', 'destroy', 'confirm', 'subtle', 'cancel'] as const;
const statuses = ['spinning', 'success', 'failure'] as const;
const sizes = ['small', 'medium', 'large'] as const;
/**
 * Starts with a single word of 29 letters, so it shows what happens when even one word is wide for
 * the button.
 */
const longText = 'Kameraausrichtungsüberprüfung jetzt noch einmal von vorne beginnen';

export function ButtonSection() {
  // The lists below repeat keys such as "primary", which is fine because each mapped array is its
  // own scope for keys. The button with an icon alone gets an accessibilityLabel, since it has no
  // text for a screen reader to announce.
  return (
    <>
      {(['standard', 'minimal'] as const).map(buttonStyle => (
        <Sample key={buttonStyle} label={`${buttonStyle}: types, disabled, status`} isRow>
          {types.map(type => (
            <Button
              key={type}
              buttonStyle={buttonStyle}
              buttonType={type}
              text={type}
              icon={<IconSettings />}
            />
          ))}
          {types.map(type => (
            <Button key={type} buttonStyle={buttonStyle} buttonType={type} text={type} isDisabled />
          ))}
          {statuses.map(status => (
            <Button key={status} buttonStyle={buttonStyle} text={status} status={status} />
          ))}
          {statuses.map(status => (
            <Button key={status} buttonStyle={buttonStyle} text={status} status={status} isDisabled />
          ))}
        </Sample>
      ))}
      {sizes.map(size => (
        <Sample key={size} label={`${size}: label, icon left, icon right, icon alone`} isRow>
          <Button size={size} text="Weiter" />
          <Button size={size} text="Weiter" icon={<IconSettings />} />
          <Button size={size} text="Weiter" icon={<IconSettings />} iconAlignment="right" />
          <Button size={size} icon={<IconSettings />} accessibilityLabel="Einstellungen" />
        </Sample>
      ))}
      <Sample label="full width; disabled but readable; long texts wrap or end in an ellipsis">
        <Button text="Aufzeichnung starten" />
        <Button text="Aufzeichnung startet…" isDisabled staysReadable />
        <Button text={longText} status="spinning" />
        <Button text={longText} overflowStyle="ellipsis" icon={<IconSettings />} />
        <Button text="Nur so breit wie sein Inhalt" isBlock={false} />
      </Sample>
      <Sample label="ButtonFace: the look alone, for a card that is a button as a whole">
        <ButtonFace text="Installieren" buttonType="subtle" size="small" isBlock={false} />
      </Sample>
    </>
  );
}
