namespace ScriptActions;

/// Plays a sound on a thing while a value is high enough. A curve can make the volume depend on the value.
public class FireSoundAndChangeVolume : ScriptAction
{
    public ScriptVariable<SceneObject> target = new();
    [Needed, SoundGroup] public string soundGroup = "PC_BB_Gen_Soul_Roll_Lp";
    [Needed] public ScriptVariable<float> parameterToCheck = new();
    public ScriptVariable<Curve> volumeDependingOnParameter = new();
    [Needed] public ScriptVariable<float> stopWhenParameterUnder = new();
    public float fadeOutTime;                                   // seconds

    PlayingSound? psr;                                          // goes on when the state is left
    SceneObject source;

    float Volume => volumeDependingOnParameter.value?.At(parameterToCheck.value) ?? 1;

    public override void OnFrame()
    {
        if (parameterToCheck.IsNone || stopWhenParameterUnder.IsNone || !ObjectOf(target).Is(out var thing)) return;
        if (parameterToCheck.value <= stopWhenParameterUnder.value) Silence();
        else if (psr is { } loop) loop.Volume = Volume;
        else (source, psr) = (thing, Audio.Play(soundGroup, thing, Volume));
    }

    void Silence()
    {
        if (psr is not null && source != null) Audio.Stop(soundGroup, source, fadeOutTime);
        psr = null;
    }

    public override void OnStop() => Silence();
}
