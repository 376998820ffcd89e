/// Where to read which form of a hero is meant: the game's mode, the hero's entry, or the slot.
public enum ForceModeGetPlayerPrefab { None = 0, Prefab = 1, Hardware = 2 }
