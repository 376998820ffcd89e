/// A lantern on the way. Lighting it revives everybody. When the level is loaded again, it continues from the last lantern that a hero has passed.
/// Everything that heroes have to do on the way to that lantern then counts as done.
public partial class CheckPoint : Behaviour, IChecked
{
    public enum LoadAction { Disable = 0, Destroy = 1, Enable = 2 }

    public class SavableLoadAction
    {
        public EngineObject toLoad;             // an object or a component
        public LoadAction onLoad;
    }

    public class CheckPointCameraParameters
    {
        public Transform target;                // where the camera begins; if empty, at the checkpoint
        public float noMoveDuration, blendTime; // seconds
        public float initialZChange;
    }

    public string descriptor = "";
    public int id = -1;                         // rises along the level; saves contain it
    public bool unlocked;
    public bool autoUnlocked;                   // a hero who comes near lights it; so do other characters, but only on screen
    public List<SavableLoadAction> savablesLoadActions = new(), savablesLoadActionsOnlyIfLast = new();
    public CheckPointCameraParameters cameraParams = new();
    public bool spawnFxShown = true;
    public SceneObject soundReceiver;
    [AudioEvent] public string soundActivationEvent = "";
    public string animToPlayOnActivation = "";
    public ClipPlayer animComp;
    public Vector3 offsetPerPlayer = new(5, 0, 0);

    const float SaveCheckDelay = 0.01f, TriggerDelay = 0.05f;       // seconds: from the start until it reads the save; from lighting up until its trigger is switched on

    static readonly List<CheckPoint> currentMapCheckpoints = new();

    public bool Activated { get; private set; }

    /// Whether the save leads here or farther on. After a detour to an earlier checkpoint, it doesn't until a hero comes here again.
    public bool IsSaved => Activated && id <= Save.checkPointID;

    static GameSaveValues Save => SaveManager.GetSavedData().savedGameValues;

    public static void ReInit() => currentMapCheckpoints.Clear();

    /// Returns the checkpoint that the save names. If this level hasn't got it, the first one is returned and saved instead. Null if there are none.
    public static CheckPoint GetLastCheckPoint()
    {
        currentMapCheckpoints.RemoveAll(static each => each == null);
        if (currentMapCheckpoints.Count == 0) return null;
        if (currentMapCheckpoints.Find(static each => each.id == Save.checkPointID).Is(out var saved)) return saved;
        var first = currentMapCheckpoints.MinBy(static each => each.id);
        Save.checkPointID = first.id;
        first.InitFirstCheckpoint();
        return first;
    }

    public static bool GetCheckPointPosition(CheckPoint checkPoint, bool cameraOffset, out Vector3 position)
    {
        position = checkPoint == null ? Vector3.Zero : (cameraOffset && checkPoint.cameraParams.target != null ? checkPoint.cameraParams.target : checkPoint.Transform).Position;
        return checkPoint != null;
    }

    public static bool GetLastCheckPointPosition(bool cameraOffset, out Vector3 position) => GetCheckPointPosition(GetLastCheckPoint(), cameraOffset, out position);

    public override void OnWake() => currentMapCheckpoints.Add(this);

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.AllScenesLoaded, OnAllPlayerRespawn);
        ListenToPrompt();
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.AllScenesLoaded, OnAllPlayerRespawn);
        ForgetPrompt();
    }

    public override void OnStart() => CallLater(nameof(InitFirstCheckpoint), SaveCheckDelay);

    /// Lights this checkpoint by itself if the level begins here.
    public void InitFirstCheckpoint()
    {
        if (Save.checkPointID != id || Activated) return;
        TreeLantern.LightWayTo(Transform.Position.X);
        UnlockCheckpoint(false);
        ActivateCheckPoint(true);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        var character = contact.Other.GetAbove<Custom2DController>();
        if (PlayerNetSpawner.IsFriend(character)) return;
        if (character != null && character.IsDead) return;
        if (character == null || !character.GetIsPlayerOrControlled())
        {
            LightIfOnScreen();
            return;
        }
        if (autoUnlocked && !unlocked) UnlockCheckpoint(false);
        if (!unlocked)
        {
            if (inputNeeded != null) PlayerUI.ShowOil();
            return;
        }
        if (Activated) PlayerNetSpawner.ResurectEveryOne(Transform.Position.Flat());
        if (!IsSaved) ActivateCheckPoint(false);
    }

    // Characters who aren't heroes light the lantern too, but only on screen, where the heroes see it.
    // A beaten hero who flies past doesn't light it.
    void LightIfOnScreen()
    {
        if (!autoUnlocked || unlocked || PlayerNetSpawner.SpawnedPlayers.Count == 0 || !PlayerCamera.IsInCamera(Transform.Position)) return;
        UnlockCheckpoint(false);
        if (id > Save.checkPointID) ActivateCheckPoint(false);
    }

    /// `resetCheckpoint`: the lantern was lit with oil, which is now used up.
    public void UnlockCheckpoint(bool resetCheckpoint)
    {
        unlocked = true;
        if (Get<Collider>().Is(out var zone)) TavikUtility.RunAfterWithCoroutine(this, () => zone.Enabled = true, TriggerDelay);
        if (inputNeeded != null) inputNeeded.Enabled = false;
        PlayerNetSpawner.ResurectEveryOne(Transform.Position.Flat());
        Run(ShowLight());
        if (!resetCheckpoint || !Adventure.Is(out var adventure)) return;
        adventure.ResetCheckpointBonus();
        adventure.IncraseCheckPointActivated();
    }

    // Waits for the end of loading, so that the heroes see the lantern light up.
    IEnumerator<Wait> ShowLight()
    {
        while (ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp) yield return Wait.NextFrame;
        if (soundReceiver != null) Audio.Fire(soundActivationEvent, soundReceiver, "Fired by checkpoint : ");
        if (animComp != null) animComp.Play(animToPlayOnActivation);
        TreeLantern.LightLanternsAround(Transform.Position.Flat());
    }

    /// `init`: the level begins here. Otherwise a hero has just reached the lantern, and the game is saved at once.
    public void ActivateCheckPoint(bool init)
    {
        if (ScenesLoader.IsOldLevelLoaded) return;      // the level is being left: the save already says where the game continues
        Activated = true;
        SaveManager.SaveCheckPoint(ScenesLoader.PlayedScene, this, false);
        if (init || !Adventure.Is(out var adventure)) return;
        StatisticsManager.NewCheckpoint(this);
        adventure.SaveLastCheckpointStatistic();
        SaveManager.SaveTypeSave();
    }

    static AdventureBehavior Adventure => GlobalGameplayManager.singleton.Is(out var manager) ? manager.adventureBehavior : null;

    public void OnAllPlayerRespawn(object argument) => Run(RestoreObjects());

    // Each checkpoint restores its objects in a frame of its own, in the order of `id`.
    IEnumerator<Wait> RestoreObjects()
    {
        while (!SaveManager.InitDone) yield return Wait.NextFrame;
        for (int frame = 0; frame < id; frame++) yield return Wait.NextFrame;
        int last = GetLastCheckPoint().Is(out var checkpoint) ? checkpoint.id : -1;
        if (last >= id) Load(savablesLoadActions);
        if (last == id) Load(savablesLoadActionsOnlyIfLast);
    }

    public void Load(List<SavableLoadAction> list)
    {
        foreach (var action in list)
        {
            if (action.toLoad == null) continue;
            if (action.onLoad == LoadAction.Destroy) Destroy(action.toLoad);
            else SetObjectActive(action.toLoad, action.onLoad == LoadAction.Enable);
        }
    }

    public void SetObjectActive(EngineObject target, bool activate)
    {
        if (target is SceneObject thing) thing.Active = activate;
        else if (target is Behaviour behaviour) behaviour.Enabled = activate;
    }

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (id < 0) yield return new(nameof(id), "is not set: number a level's checkpoints from 0, along the way");
        if ((autoUnlocked || inputNeeded != null) && !this.HasTrigger()) yield return new(nameof(Collider), "is missing or solid, so nobody can pass it: give the object a trigger");
        if (inputNeeded != null && inputNeeded.onlyWorkOnce) yield return new(nameof(inputNeeded), "works only once, so one press without oil would leave it dark for ever: clear onlyWorkOnce");
    }
}
