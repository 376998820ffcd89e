/// Where a hero's form is read from. `Prefab`: the hero's own settings. `Hardware`: the player's slot. `None`: the game mode chooses between these two.
public enum ForceModeGetPlayerPrefab { None = 0, Prefab = 1, Hardware = 2 }
