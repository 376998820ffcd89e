/// A boss who stays open to blows for longer once each player has lost two heroes to him, and for longer still with each further one: his signs take time to learn.
/// On "Easy" he does so from the start, because heroes rarely fall there and the fight would drag on.
public class EasesUp : Behaviour
{
    const int Spares = 2;                                       // lost heroes for each player
    const float More = 0.4f, Most = 2.6f;                      // times his usual openings: more for each lost hero; at most

    static readonly Dictionary<string, int> lost = new();       // heroes lost to each boss until he is beaten; static, because the level loads again after a game over

    CustomBehavior body;

    /// How many times as long as usual he is open.
    public float Openings { get; private set; } = 1;

    /// The openings of a boss who eases up; 1 for all others.
    public static float Of(Component boss) => boss.Get<EasesUp>().Is(out var his) ? his.Openings : 1;

    public override void OnEnabled()
    {
        body = Get<CustomBehavior>();
        EventManager.AddListener(CustomMessage.PlayerDead, OnHeroBeaten);
        Reckon();
    }

    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.PlayerDead, OnHeroBeaten);

    void OnHeroBeaten(object hero)
    {
        if (hero is Custom2DController beaten && PlayerNetSpawner.IsFriend(beaten)) return;
        lost[Name] = lost.GetValueOrDefault(Name) + 1;
        Reckon();
    }

    void Reckon()
    {
        int each = lost.GetValueOrDefault(Name) / Math.Max(1, PlayerNetSpawner.GetHardWarePlayerCount());
        if (DifficultyMode.CurrentDifficulty == DifficultyMode.Difficulty.Easy) each += Spares;
        Openings = each < Spares ? 1 : float.Min(1 + More * each, Most);
    }

    public override void OnFrame()
    {
        if (body.IsDead) lost.Remove(Name);
    }
}
