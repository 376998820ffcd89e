namespace Brondelix.Engine;

/// The ears: their distance and direction decide how loud and how far left or right a sound is. Only the listener switched on last counts.
public class AudioListener : Behaviour
{
    static readonly List<AudioListener> listening = new();

    internal static AudioListener? Current => listening.Count > 0 ? listening[^1] : null;

    internal override void JoinPlay() => listening.Add(this);
    internal override void LeavePlay() => listening.Remove(this);
}
