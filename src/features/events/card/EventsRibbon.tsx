/*
 * Decorates the top of a card, choosing by the picture at hand rather than by the event: if the
 * look has a `RibbonTitle`, the main-event set is drawn, otherwise the corner ribbon.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { onCard } from './cardMetrics';
import type { RenderElements } from './generateEventsCardDataRendering';

/** A main event has a banner with crown and trombones along its top edge, any other a ribbon over its corner. */
export const EventsRibbon = ({ renderElements: look }: { renderElements: RenderElements }) =>
  look.RibbonTitle ? (
    <>
      <Picture source={look.RibbonTrombone} style={[styles.trombone, styles.left]} />
      <Picture source={look.RibbonTrombone} style={[styles.trombone, styles.right]} />
      <Picture source={look.RibbonCrown} style={styles.crown} />
      <Picture source={look.RibbonTitle} style={styles.banner} />
    </>
  ) : (
    <Picture source={look.Ribbon} style={styles.corner} />
  );

/**
 * Negative offsets let the pieces stand out over the face. The crown ends exactly at the top edge,
 * and the banner, drawn last, covers its lowest 8 hundredths. One trombone picture serves both
 * sides, mirrored on the right.
 */
const styles = StyleSheet.create({
  trombone: { position: 'absolute', top: -onCard(25), width: onCard(34), height: onCard(34) },
  left: { left: -onCard(4) },
  right: { right: -onCard(4), transform: [{ scaleX: -1 }] },
  crown: { position: 'absolute', alignSelf: 'center', top: -onCard(27), width: onCard(34), height: onCard(27) },
  banner: { position: 'absolute', alignSelf: 'center', top: -onCard(8), width: onCard(118), height: onCard(30) },
  corner: { position: 'absolute', top: -onCard(3), left: -onCard(3), width: onCard(42), height: onCard(42) },
});
