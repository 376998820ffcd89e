namespace Brondelix.Engine;

/// Moves the voices on in real time, whatever the game's own time does.
internal sealed class SoundSystem : EngineSystem
{
    double last;

    public override void Render()
    {
        double seconds = Clock.RealNow - last;
        last = Clock.RealNow;
        PlaylistController.UpdateAll((float)seconds);
        AudioSource.UpdateAll();
        Voices.Update((float)seconds);
        Audio.Output.Play(Voices.All, seconds);
    }

    public override void Reset() => last = 0;
}
