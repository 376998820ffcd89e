/// Which setting decides a hero's form: the game's mode, the hero's own entry, or the player slot.
public enum ForceModeGetPlayerPrefab { None = 0, Prefab = 1, Hardware = 2 }
