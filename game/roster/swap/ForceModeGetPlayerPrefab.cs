// later: the other modes.
public enum ForceModeGetPlayerPrefab { None = 0 }
