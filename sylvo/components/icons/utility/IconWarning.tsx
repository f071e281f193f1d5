import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconWarning = createIcon({
  name: 'IconWarning',
  layers: [
    {
      d: 'M16 3a13 13 0 1 0 0 26 13 13 0 0 0 0 -26ZM14.15 9.15A0.7 0.7 0 0 1 14.85 8.4L17.15 8.4A0.7 0.7 0 0 1 17.85 9.15L17.25 17.35A0.7 0.7 0 0 1 16.55 18L15.45 18A0.7 0.7 0 0 1 14.75 17.35ZM16 19.8a1.8 1.8 0 1 0 0 3.6 1.8 1.8 0 0 0 0 -3.6Z',
    },
  ],
});
