using static EnemiesPassivityRule;

// Which heroes enemies are after, whether they attack at all, and how many of them at once.
public partial class EnemiesManager
{
    public int[] strikersAtOnce = [1, 2, 3, 4];                 // enemies that may strike at once, against one hero, two heroes...

    bool passivitySpecialRuleEnabled, arePassive, canBeHit = true;
    PasivityCondition passivityCondition;

    // Both lists are refilled in place, so callers may keep them.
    public List<Custom2DController> playersList { get; } = new();
    public List<Custom2DController> playersAndAiList { get; } = new();

    public bool EnemiesArePassive => passivitySpecialRuleEnabled && arePassive;
    public bool EnemiesCanBeHit => !EnemiesArePassive || canBeHit;

    /// The roster calls this whenever its heroes change.
    public void UpdatePlayerListAndFightZones(object sender)
    {
        var heroes = playersList;
        UpdatePlayerList(ref heroes);
        playersAndAiList.Clear();
        playersAndAiList.AddRange(playersList);
        playersAndAiList.AddRange(PlayerNetSpawner.AiPlayersControllers);
        UpdateEnemiesPassivity();
        foreach (var category in allFightZonesPerCategory) DealOutZones(category);
    }

    public static List<Custom2DController> UpdatePlayerList(ref List<Custom2DController> list)
    {
        (list ??= new()).Clear();
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (IsTarget(hero) && hero.Object.Active && !hero.IsDead) list.Add(hero);
        return list;
    }

    static bool IsTarget(Custom2DController hero) => hero != null && !hero.Invisible && hero.GenerateFightZones;

    public bool HasHeroToFight => playersList.Exists(static hero => IsTarget(hero));

    public void ChangePlayer(ChangeController change)
    {
        if (playersList.IndexOf(change.from) is >= 0 and var at) playersList[at] = change.to;
    }

    /// Takes effect only when the list of heroes is next updated.
    public void EnableEnemiesPassivity(PasivityCondition condition) => (passivitySpecialRuleEnabled, passivityCondition) = (true, condition);
    public void DisableEnemiesPassivity() => passivitySpecialRuleEnabled = arePassive = false;
    public void SetCanBeHit(bool can) => canBeHit = can;

    void UpdateEnemiesPassivity()
    {
        if (!passivitySpecialRuleEnabled) return;
        bool somebodySteers = playersList.Exists(static hero => hero.GetIsControlled());
        arePassive = passivityCondition switch
        {
            PasivityCondition.Always => true,
            PasivityCondition.AtLeastOneControlled => somebodySteers,
            PasivityCondition.NobodyInControlled => playersList.Count > 0 && !somebodySteers,
            _ => arePassive,
        };
    }

    /// Whether another enemy is awake on screen.
    public static bool HasCompany(AI2DController enemy)
    {
        if (!singleton.Is(out var manager)) return false;
        foreach (var category in manager.allEnemiesPerCategory)
            foreach (var other in category.fightCompList)
                if (other != null && other.controller is { IsDead: false } body && body != enemy && !body.IsIn(StateNames.WaitForTrigger) && PlayerCamera.IsInCamera(body.GetPosition())) return true;
        return false;
    }

    /// Whether this enemy may strike now. It may not while too many others strike; those being hit don't count.
    /// Enemies ask this before most attacks, but not before a counter-attack.
    public static bool CanStrikeNow(AI2DController enemy)
    {
        if (!singleton.Is(out var manager) || manager.strikersAtOnce is not { Length: > 0 } limits) return true;
        int free = limits[Math.Clamp(PlayerNetSpawner.PlayedHeroes.Count, 1, limits.Length) - 1];
        foreach (var category in manager.allEnemiesPerCategory)
            foreach (var other in category.fightCompList)
                if (other != null && other.controller != enemy && other.IsStriking && !other.IsBeingHit && --free == 0) return false;
        return free > 0;
    }
}
