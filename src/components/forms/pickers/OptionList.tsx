/*
 * Shows options as a scrollable group of radio rows and reports the pressed one with its index.
 * The caller owns the selection and passes it back as `chosenAt`. Rows have a fixed height, so the
 * list can work out positions without measuring and jump to the selected row as soon as its own
 * height is known.
 */
import { useRef } from 'react';
import { FlatList, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { formColors } from '#/components/forms/formColors';
import { FontText } from '#/components/text/FontText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

type Option<Value> = { label: string; value: Value };

type Props<Value> = {
  label?: string;
  options: readonly Option<Value>[];
  /** Index of the selected row, since values may repeat. */
  chosenAt: number;
  onPick: (value: Value, at: number) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The row style and `getItemLayout` must both use this height, or the computed offsets would miss
 * the rows. It is never below 40.
 */
const ROW_HEIGHT = Math.max(40, rf(26));
/** Rows rendered initially: enough for the days of a month plus a placeholder. */
const FIRST_ROWS = 32;

/** A list of options that opens with the selected one centred. */
export const OptionList = <Value extends string | number | null>({
  label,
  options,
  chosenAt,
  onPick,
  style,
}: Props<Value>) => {
  const list = useRef<FlatList>(null);
  // `extraData` makes the list redraw its rows when the selection changes but the options stay the
  // same.
  return (
    <FlatList
      ref={list}
      role="radiogroup"
      aria-label={label}
      data={options}
      extraData={chosenAt}
      keyExtractor={(_option, index) => String(index)}
      getItemLayout={(_data, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      initialNumToRender={FIRST_ROWS}
      onLayout={({ nativeEvent }) => {
        // Puts the middle of the row at the middle of the list. With rows of 40, a list height of
        // 200 and row 10, the offset is 420 - 100 = 320. Rows near the top would give a negative
        // offset, as would an index of -1 for no selection, so it stops at 0.
        const offset = (chosenAt + 0.5) * ROW_HEIGHT - nativeEvent.layout.height / 2;
        list.current?.scrollToOffset({ offset: Math.max(0, offset), animated: false });
      }}
      style={style}
      renderItem={({ item, index }) => (
        <Pressable
          role="radio"
          aria-checked={index === chosenAt}
          onPress={() => onPick(item.value, index)}
          style={dimWhenPressed([styles.row, index === chosenAt && styles.chosen])}
        >
          <FontText numberOfLines={1} weight={index === chosenAt ? 700 : 400} style={styles.label}>
            {item.label}
          </FontText>
        </Pressable>
      )}
    />
  );
};

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: rf(10), borderRadius: rf(4) },
  chosen: { backgroundColor: formColors.chosen },
  label: { fontSize: rf(13) },
});
