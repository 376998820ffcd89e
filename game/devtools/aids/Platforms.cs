namespace SafeArea;

/// Screens whose edges players may not see.
public enum Platforms
{
    SMPTE = 0,
    XboxOne = 1,
}
