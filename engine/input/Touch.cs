namespace Brondelix.Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// A finger on the screen. Position and movement are in pixels, from the screen's lower left corner.
public record struct Touch(long FingerId, TouchPhase Phase, Vector2 Position, Vector2 Movement);
