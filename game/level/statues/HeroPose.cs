/// What a hero does at his own place before it acts. One who is kept from it needn't wait for ever.
public struct HeroPose
{
    const float Patience = 0.5f;                        // seconds for it to begin
    const string Name = "SpecificAction", Tag = "Action";

    bool hasBegun;
    float waited;

    public static HeroPose Begin(Custom2DController hero)
    {
        hero.EnableInputs = false;
        hero.AnimatorPlay(Name);
        return default;
    }

    /// Once a frame.
    public bool IsOver(Custom2DController hero, float share = 1)
    {
        bool plays = hero.IsAnimatorStateWithTagActive(Tag);
        if (!hasBegun) return !(hasBegun = plays) && (waited += Clock.Delta) > Patience;
        return !plays || hero.GetAnimatorStateTime(modulo: false) > share;
    }

    public readonly bool IsShown(Custom2DController hero) => hasBegun && hero.IsAnimatorStateWithTagActive(Tag);
}
