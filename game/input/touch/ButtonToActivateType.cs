/// The touch buttons that players unlock one by one. Saves use the numbers, so don't change them.
public enum ButtonToActivateType { Attack = 0, Jump = 1, Dash = 2 }
