/** The colours of sylvo/components/colors/palettes.ts that the pictures use, and shades between them for depth. */
export const colours = {
  white: '#ffffff',
  cloud: '#f2f5f7',
  mist: '#e4e7eb',
  fog: '#d3d8de',
  steel: '#a7aeb5',
  slate: '#4e5d6c',
  evening: '#38434f',
  ink: '#232a31',
  night: '#14191e',

  orange: '#ff6300',
  ember: '#d95400',

  sky: '#e6f7ff',
  air: '#c9ebfa',
  electric: '#009ce3',
  primary: '#027dbb',
  deep: '#01547e',
  depths: '#0b2f47',

  grass: '#8cc474',
  lawn: '#7fba67',
  turf: '#5f9a49',
  wood: '#f3c896',
  plank: '#edbc84',
  timber: '#cf9558',
  skin: '#8a5a3c',

  good: '#78a100',
  warning: '#f2b600',
  critical: '#e81c00',
};
