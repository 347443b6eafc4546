const MOST = 5000;

/** A bounded log. Entries have increasing ids to poll from; the oldest are dropped. */
export const openJournal = <Entry extends object>(entries: (Entry & { id: number })[] = []) => {
  let last = entries.at(-1)?.id ?? 0;
  return {
    add(entry: Entry) {
      last += 1;
      const numbered = { id: last, ...entry };
      entries.push(numbered);
      if (entries.length > MOST) entries.shift();
      return numbered;
    },
    /** Takes back an entry that was just added. */
    drop: (entry: Entry & { id: number }) => void entries.splice(entries.indexOf(entry), 1),
    since: (id = 0) => entries.filter((entry) => entry.id > id),
    clear: () => void entries.splice(0),
  };
};
