/// The buttons of a touch screen that players get one by one. Saves hold the numbers.
public enum ButtonToActivateType { Attack = 0, Jump = 1, Dash = 2 }
