/// Which set of hero templates is meant.
public enum PlayerSubType { Normal = 0, Child = 1, None = 2, Both = 3 }
