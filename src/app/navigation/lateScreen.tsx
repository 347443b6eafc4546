import { type ComponentType, useEffect, useState } from 'react';
import { useErrorBoundary } from 'react-error-boundary';
import { type Chunk, type ChunkName, loadChunk, loadedChunk } from '#/app/chunks';
import { Loading } from '#/components/notices/Loading';

type PropsOf<Screen> = Screen extends ComponentType<infer Props> ? Props & object : never;

/** A screen from a feature's lazy chunk. Shows a spinner while it loads; a failure goes to the error boundary. */
export const lateScreen = <Name extends ChunkName, Screen extends keyof Chunk<Name>>(name: Name, screen: Screen) =>
  function LateScreen(props: PropsOf<Chunk<Name>[Screen]>) {
    const [screens, setScreens] = useState(() => loadedChunk(name));
    const { showBoundary } = useErrorBoundary();
    useEffect(() => {
      if (!screens) loadChunk(name).then(setScreens, showBoundary);
    }, [screens, showBoundary]);

    if (!screens) return <Loading loading />;
    const Loaded = screens[screen] as ComponentType<object>;
    return <Loaded {...props} />;
  };
