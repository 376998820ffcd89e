/// The race: heroes get into each other's way, and who stays out of the picture for too long is out.
public class RunnerBehavior : GlobalGameplayManager.MultiplayerGameMode
{
    public static SingletonVar<RunnerBehavior> singleton;

    public float maxTimeOfCam = 1;                      // seconds

    bool initDone;

    public override void OnWake() => singleton = new(this);
    public override void OnEnabled() => initDone = false;
    public override void OnDisabled() => initDone = false;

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
    }

    public override void RevertChanges()
    {
        base.RevertChanges();
        LetHeroesCollide(false);
        if (PlayerCamera.singleton.Is(out var camera)) (camera.TeleportOffCamPlayers, camera.PlayerOffCamAreKilled) = (true, false);
        Enabled = false;
    }

    static void LetHeroesCollide(bool collide) => Physics.IgnoreLayers(Layers.PlayerCharacterCollision, Layers.PlayerCharacterCollision, !collide);

    public override void OnFrame()
    {
        var camera = PlayerCamera.singleton;
        if (!initDone || camera == null) return;
        camera.MaxTimeOffCam = maxTimeOfCam;
        camera.TeleportOffCamPlayers = camera.PlayerOffCamAreKilled = true;
    }

    /// Until the first heroes are there.
    public bool AlivesCheck() => PlayerNetSpawner.MyInstance is var roster && (roster == null || !roster.firstPlayersAlreadySpawned);
}
