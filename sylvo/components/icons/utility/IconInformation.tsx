import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconInformation = createIcon({
  name: 'IconInformation',
  layers: [
    {
      d: 'M16 3a13 13 0 1 0 0 26 13 13 0 0 0 0 -26ZM16 8.6a1.8 1.8 0 1 0 0 3.6 1.8 1.8 0 0 0 0 -3.6ZM14.5 14.7A0.7 0.7 0 0 1 15.2 14L16.8 14A0.7 0.7 0 0 1 17.5 14.7L17.5 22.1A0.7 0.7 0 0 1 16.8 22.8L15.2 22.8A0.7 0.7 0 0 1 14.5 22.1Z',
    },
  ],
});
