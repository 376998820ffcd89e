/// The gesture that a hero makes before a statue acts. If something prevents the gesture, the statue waits only a moment for it.
public struct HeroPose
{
    const float MaxWaitForStart = 0.5f;                 // seconds for the gesture to begin
    const string Name = "SpecificAction", Tag = "Action";

    bool hasBegun;
    float waited;

    public static HeroPose Begin(Custom2DController hero)
    {
        hero.EnableInputs = false;
        hero.AnimatorPlay(Name);
        return default;
    }

    /// Returns whether the gesture is over. Call it once a frame.
    public bool HasEnded(Custom2DController hero, float share = 1)
    {
        bool plays = hero.IsAnimatorStateWithTagActive(Tag);
        if (!hasBegun) return !(hasBegun = plays) && (waited += Clock.Delta) > MaxWaitForStart;
        return !plays || hero.GetAnimatorStateTime(modulo: false) > share;
    }

    public readonly bool IsShown(Custom2DController hero) => hasBegun && hero.IsAnimatorStateWithTagActive(Tag);
}
