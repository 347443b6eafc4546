const CUTS = {
  300: '300Light',
  500: '500Medium',
  600: '600SemiBold',
  700: '700Bold',
  800: '800ExtraBold',
  900: '900Black',
} as const;

const FAMILIES = ['Poppins', 'Montserrat'] as const;

export interface Font {
  family: (typeof FAMILIES)[number];
  weight: keyof typeof CUTS;
}

export const fontFile = ({ family, weight }: Font) => {
  const cut = CUTS[weight];
  return require.resolve(`@expo-google-fonts/${family.toLowerCase()}/${cut}/${family}_${cut}.ttf`);
};

const weights = Object.keys(CUTS).map(Number) as Font['weight'][];

/** Every font that a picture may use. */
export const fontFiles = () => FAMILIES.flatMap((family) => weights.map((weight) => fontFile({ family, weight })));
