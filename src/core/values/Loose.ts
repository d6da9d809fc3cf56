/** Fields that the server leaves out when it has nothing to say, or sends as null. */
export type Loose<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
