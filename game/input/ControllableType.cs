/// The kinds of enemies that players can steer, each with touch buttons of its own.
public enum ControllableType { None = 0, Wolf = 1, BigBug = 2, HV = 3 }
