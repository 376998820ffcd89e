// How characters are animated, and the effects and sounds of their clips.
public partial class GlobalGameParam
{
    public FxList fxList;
    public bool canRandomStartSound = true;
    public string onExitSoundSuffix = "_Exit";
    // Overridden in content/tuning/GameTuning.cs.
    public bool newAnimSystem, allAnimHalfFPS = true;
    public float distWallNearAnim = 5;
}
