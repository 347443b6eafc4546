import { FontText } from '#/components/text/FontText';

/** A button that opens an example. */
export const Choice = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <FontText onPress={onPress} style={{ padding: 10, borderRadius: 6, backgroundColor: '#fff2' }}>
    {label}
  </FontText>
);
