/// Lets a falling platform tremble and creak from the moment that somebody steps on it.
public class FallWarning : Behaviour, IChecked
{
    public string clip;
    [AudioEvent] public string sound;

    public override void OnWake() => Get<FallingPlatform>().SteppedOn += Warn;

    void Warn()
    {
        Get<ClipPlayer>().Play(clip);
        Audio.Fire(sound, Object);
    }

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<FallingPlatform>().Concat(this.Needs<ClipPlayer>());
}
