import { type ComponentType, useEffect, useState } from 'react';
import { useErrorBoundary } from 'react-error-boundary';
import { Loading } from '../../components/notices/Loading';
import { type Behind, type Door, openDoor, openedDoor } from '../doors';

type PropsOf<Screen> = Screen extends ComponentType<infer Props> ? Props & object : never;

/** A screen from a feature's lazy chunk. Shows a spinner while it loads; a failure goes to the error boundary. */
export const lateScreen = <Name extends Door, Screen extends keyof Behind<Name>>(door: Name, screen: Screen) =>
  function LateScreen(props: PropsOf<Behind<Name>[Screen]>) {
    const [screens, setScreens] = useState(() => openedDoor(door));
    const { showBoundary } = useErrorBoundary();
    useEffect(() => {
      if (!screens) openDoor(door).then(setScreens, showBoundary);
    }, [screens, showBoundary]);

    if (!screens) return <Loading loading />;
    const Loaded = screens[screen] as ComponentType<object>;
    return <Loaded {...props} />;
  };
