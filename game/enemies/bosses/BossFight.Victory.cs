// Once the boss is beaten, nothing can hurt the heroes until his last scene is over: a shot still in the air would spoil the victory.
public partial class BossFight
{
    const float MaxSceneWait = 30;                      // seconds to wait at most for the last scene
    const float HelperRange = 80, DeadlyDamage = 999;   // units within which his helpers are beaten with him; damage that beats each of them

    public Activable afterLastScene;            // switched on after the last scene

    bool areHeroesSheltered;

    // Protects the heroes while the boss lies there beaten in the last step. If he gets up once more, the protection ends.
    void ShelterHeroesWhileBossIsDown()
    {
        bool lies = CurrentStep == steps.Length - 1 && IsBeaten;
        if (lies) ShelterAllHeroes();
        else if (areHeroesSheltered) EndShelter();
        areHeroesSheltered = lies;
    }

    // The last hero may be beaten just as he wins the fight, or soon after. The victory counts, and the heroes come back, unless the game is already over.
    static void ReviveFallenWinners()
    {
        bool isOver = !PlayerNetSpawner.mutexLoadLastCheckPointDelayed, stands = PlayerNetSpawner.SpawnedPlayers.Exists(static hero => hero != null && !hero.IsDead);
        if (!isOver && !stands && !PlayerNetSpawner.IsAnyHeroLeft()) PlayerNetSpawner.ResurectEveryOne(default);
    }

    // Beats the helpers that the boss has called, so that none sits on a hero's hat while all are celebrating.
    void DefeatHelpers()
    {
        foreach (var slug in Scenes.FindAll<LavaMonsterBehavior>())
            if (slug.targetPlayer) DefeatHelper(slug);
        if (!EnemiesManager.singleton.Is(out var manager)) return;
        foreach (var fight in manager.GetAllEnemyFightComponents())
            if (fight != null && fight.enemySizeType is not (EnemySizeType.big or EnemySizeType.immobile) && fight.Controller2D is { isControlled: false, IsDead: false } body) DefeatHelper(body);
    }

    void DefeatHelper(CustomBehavior called)
    {
        if (Vector3.Distance(called.Transform.Position, Transform.Position) < HelperRange) called.HealthManager.ApplyDamage(DeadlyDamage, Object);
    }

    IEnumerator<Wait> RunEnding()
    {
        for (float waited = 0; waited < MaxSceneWait && !CinematicManager.isInCinematic; waited += Clock.Delta)
        {
            ShelterAllHeroes();
            yield return Wait.NextFrame;
        }
        while (CinematicManager.isInCinematic)
        {
            ShelterAllHeroes();
            yield return Wait.NextFrame;
        }
        EndShelter();
        Set(afterLastScene, true);
    }

    /// Protects all heroes, even one who has only just come back: his own protection ends too early.
    public static void ShelterAllHeroes()
    {
        ReviveFallenWinners();
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && !hero.IsSheltered) hero.InvincibleBonus();
    }

    static void EndShelter()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            if (hero == null) continue;
            hero.UnBlockDamageReceiverChanges();
            hero.ActivateDamageReceiver();
        }
    }
}
