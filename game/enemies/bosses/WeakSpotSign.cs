/// A sign over a boss's weak spot, shown while the boss can be hurt there.
/// Players who know the spot see the sign only on "Easy", or if they keep losing.
public class WeakSpotSign : Behaviour
{
    public const float Size = 3;                                // units around its tip that notices on the HUD must not cover

    const float HintTime = 5;                                   // seconds
    const float MaxBlinkTime = 0.15f;                           // seconds for which the sign stays after a state of `vulnerableStates` has ended, such as between a blow and his next motion

    [Needed] public AI2DController boss;
    [Needed] public Transform spot;
    public Vector2 tipOffset;                                   // units from the spot to the sign's tip
    public bool pointsSideways;                                 // the sign points sideways along the ground; if off, it points down
    public Vector2 hangingTipOffset;                            // used instead of `tipOffset` while the spot is above or below the boss, not beside him; the sign then points sideways. 0: never used
    public string[] vulnerableStates = [];                      // states of the boss's animator in which the boss can be hurt
    public int blowsToLearn = 8;                                // blows on the spot until players know it
    [HintName] public string hintID = "";                       // shown when the boss can be hurt, once for each spot

    SceneObject sign;
    float life;
    int landedBlows;
    float lastOpenAt = float.NegativeInfinity;                  // game time at which the boss could last be hurt
    bool hasShownHint;                                          // whether to stop trying to show the hint until the boss can next be hurt; players see it only once anyway

    public bool IsShown => sign != null && sign.ActiveInHierarchy;

    /// Whether players have hit the weak spot often enough to know it.
    public bool IsDiscovered => landedBlows >= blowsToLearn;

    public override void OnWake() => sign = Transform.Find("Sign").Object;

    public override void OnLateFrame()
    {
        bool isOpen = !boss.IsDead && IsOpen();
        float left = boss.HealthManager.CurrentLife;
        if (isOpen && left < life) landedBlows++;
        life = left;
        sign.Active = isOpen && (sign.Active || !IsDiscovered || EasierAfterLosses.TimeFactorFor(boss) > 1); // once shown, the sign stays until the boss can't be hurt any more
        if (sign.Active) Point();
        hasShownHint = isOpen && (hasShownHint || IsDiscovered || TryShowHint());
    }

    // Waits until the boss's name has gone from the screen: a hint below the name would cover his face.
    // Each spot shows its hint once in each visit to the level.
    bool TryShowHint()
    {
        if (hintID == "") return true;
        if (!PlayerUI.Current.Is(out var hud) || !hud.CanShowFoeHint || !boss.ClosestHero.Is(out var hero)) return false;
        hud.ShowHintOnce(hintID, $"{hintID} {spot.Name}", hero, HintTime, about: boss.Transform);
        return true;
    }

    // Keeps the sign upright, however the boss is turned and mirrored.
    void Point()
    {
        var reach = spot.Position.Flat() - boss.Transform.Position.Flat();
        bool hangs = hangingTipOffset.X != 0 && MathF.Abs(reach.Y) > MathF.Abs(reach.X);
        var tip = spot.Position.Flat() + (hangs ? hangingTipOffset : tipOffset);
        var way = pointsSideways || hangs ? new Vector2(Sign((hangs || tipOffset.X != 0 ? spot : boss.Transform).Position.X - tip.X), 0) : new(0, -1);
        var mirrored = Transform.Parent.WorldScale;
        Transform.LocalScale = new(Sign(mirrored.X), Sign(mirrored.Y), 1);
        Transform.Angle = 90 * way.X;
        Transform.Position = (tip - HoppingArrow.HopOffset * way).WithZ(Transform.Position.Z);
    }

    bool IsOpen()
    {
        bool wasOpen = Clock.Now - lastOpenAt < MaxBlinkTime;
        var shown = boss.Animator.State();
        bool isOpen = wasOpen && shown.IsTag("Hit");            // a blow interrupts his motion, but if he could be hurt before, he still can
        foreach (string state in vulnerableStates) isOpen |= shown.IsName(state);
        if (isOpen) lastOpenAt = Clock.Now;
        return isOpen || wasOpen;
    }
}
