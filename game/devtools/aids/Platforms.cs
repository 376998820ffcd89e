namespace SafeArea;

/// Kinds of screens whose edges may be hidden from players.
public enum Platforms
{
    SMPTE = 0,
    XboxOne = 1,
}
