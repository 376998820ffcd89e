/// Makes a boss easier for players who keep losing, because they need time to learn how he warns of his attacks.
/// After a few lost heroes for each player, he stays open to blows for longer, and longer still with each further loss.
/// On "Easy", two losses for each player count from the start, because heroes are rarely beaten there and the fight would drag on.
/// After eight lost heroes for each player, blows that come too soon no longer anger him.
public class EasierAfterLosses : Behaviour
{
    const int LossesBeforePatience = 8, HeadStartOnEasy = 2;    // lost heroes for each player; number added to them on "Easy"
    const float FactorPerLoss = 0.4f, MaxFactor = 2.6f;         // added to `TimeFactor` for each lost hero per player; greatest `TimeFactor`

    public int lossesBeforeEasing = 2;                          // lost heroes for each player before the boss stays open for longer

    static readonly Dictionary<string, int> lostHeroCounts = new(); // heroes lost to each boss until he is beaten; static, because the level loads again after a game over

    CustomBehavior body;
    bool isPatient;

    /// How long the boss stays open, as a multiple of the usual time.
    public float TimeFactor { get; private set; } = 1;

    /// Returns the boss's `TimeFactor`, or 1 for a boss that never gets easier.
    public static float TimeFactorFor(Component boss) => boss.Get<EasierAfterLosses>().Is(out var his) ? his.TimeFactor : 1;

    /// Whether players have lost to this boss so often that their early blows no longer anger him.
    public static bool IsPatient(Component boss) => boss.Get<EasierAfterLosses>().Is(out var his) && his.isPatient;

    public override void OnEnabled()
    {
        body = Get<CustomBehavior>();
        EventManager.AddListener(CustomMessage.PlayerDead, OnHeroBeaten);
        UpdateEasing();
    }

    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.PlayerDead, OnHeroBeaten);

    void OnHeroBeaten(object hero)
    {
        if (hero is Custom2DController beaten && PlayerNetSpawner.IsFriend(beaten)) return;
        lostHeroCounts[Name] = lostHeroCounts.GetValueOrDefault(Name) + 1;
        UpdateEasing();
    }

    void UpdateEasing()
    {
        int each = lostHeroCounts.GetValueOrDefault(Name) / Math.Max(1, PlayerNetSpawner.GetHardWarePlayerCount());
        isPatient = each >= LossesBeforePatience;
        if (DifficultyMode.IsEasy) each += HeadStartOnEasy;
        TimeFactor = each < lossesBeforeEasing ? 1 : float.Min(1 + FactorPerLoss * each, MaxFactor);
    }

    public override void OnFrame()
    {
        if (body.IsDead) lostHeroCounts.Remove(Name);
    }
}
