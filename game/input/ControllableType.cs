/// The kinds of steered enemies that have touch buttons of their own. All other steered enemies are `None`.
public enum ControllableType { None = 0, Wolf = 1, BigBug = 2, HV = 3 }
