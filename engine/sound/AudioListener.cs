namespace Brondelix.Engine;

/// The ears: sounds are as loud and as far left or right as they are from here.
public class AudioListener : Behaviour
{
}
