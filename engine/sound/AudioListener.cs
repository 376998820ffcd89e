namespace Brondelix.Engine;

/// The ears: sounds are as loud and as far left or right as they are from here. The last one switched on listens.
public class AudioListener : Behaviour
{
    static readonly List<AudioListener> listening = new();

    internal static AudioListener? Current => listening.Count > 0 ? listening[^1] : null;

    internal override void JoinPlay() => listening.Add(this);
    internal override void LeavePlay() => listening.Remove(this);
}
