/// The form that a hero has, or the forms of heroes that a level needs. `None` and `Both` are only for levels.
public enum PlayerSubType { Normal = 0, Child = 1, None = 2, Both = 3 }
