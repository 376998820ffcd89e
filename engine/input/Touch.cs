namespace Brondelix.Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// A finger on the screen, in pixels from the lower left corner of the picture.
public record struct Touch(long Finger, TouchPhase Phase, Vector2 Position, Vector2 Movement);
