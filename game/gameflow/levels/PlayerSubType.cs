/// A set of hero templates: each hero exists in several forms.
public enum PlayerSubType { Normal = 0, Child = 1, None = 2, Both = 3 }
