/// A race in which heroes can block each other. A player's hero who stays off screen for too long is beaten.
public class RunnerBehavior : GlobalGameplayManager.MultiplayerGameMode
{
    public static SingletonVar<RunnerBehavior> singleton;

    const float GatheringTime = 2.5f;                   // seconds; the camera needs at least this long to turn to the race

    public float maxTimeOfCam = 1;                      // seconds that a hero may be off screen

    bool initDone;
    bool isGatheringHeroes;                             // the race began in the middle of a level, and the heroes are still being brought together
    float gathersUntil;

    public override void OnWake() => singleton = new(this);
    public override void OnEnabled() => initDone = false;
    public override void OnDisabled() => initDone = isGatheringHeroes = false;

    public override void Init()
    {
        base.Init();
        initDone = true;
    }

    public override void ApplyChanges()
    {
        base.ApplyChanges();
        LetHeroesCollide(true);
        Enabled = true;
        (isGatheringHeroes, gathersUntil) = (!AlivesCheck(), Clock.Now + GatheringTime);
    }

    public override void RevertChanges()
    {
        base.RevertChanges();
        LetHeroesCollide(false);
        if (PlayerCamera.singleton.Is(out var camera))
            (camera.TeleportOffCamPlayers, camera.PlayerOffCamAreKilled, camera.MaxTimeOffCam) = (true, false, GlobalParam.GlobalGameParam.normalTimeBeforeDeathPlayerOffCam);
        Enabled = false;
    }

    static void LetHeroesCollide(bool collide) => Physics.IgnoreLayers(Layers.PlayerCharacterCollision, Layers.PlayerCharacterCollision, !collide);

    public override void OnFrame()
    {
        var camera = PlayerCamera.singleton;
        if (camera == null) return;
        if (isGatheringHeroes)
        {
            camera.PlayerOffCamAreKilled = false;
            if (!AreAllInView(camera) || Clock.Now < gathersUntil) return;
            (isGatheringHeroes, initDone) = (false, true);
        }
        if (!initDone) return;
        camera.MaxTimeOffCam = maxTimeOfCam;
        camera.TeleportOffCamPlayers = camera.PlayerOffCamAreKilled = true;
    }

    // At the start of a race, brings heroes who are off screen to the others. Returns whether all heroes are on screen.
    static bool AreAllInView(PlayerCamera camera)
    {
        var heroes = PlayerNetSpawner.SpawnedPlayers;
        if (!heroes.Exists(IsInView)) return true;              // no hero on screen to whom the others could be brought
        for (int i = 0; i < heroes.Count; i++)
            if (heroes[i] is { IsDead: false } hero && !IsInView(hero) && !camera.TeleportToFriend(hero)) return false;
        return true;
    }

    static bool IsInView(Custom2DController hero) => hero is { IsDead: false } && PlayerCamera.IsInCamera(hero.GetTransformPosition());

    /// True until the first heroes have appeared.
    public bool AlivesCheck() => PlayerNetSpawner.MyInstance is var roster && (roster == null || !roster.firstPlayersAlreadySpawned);
}
