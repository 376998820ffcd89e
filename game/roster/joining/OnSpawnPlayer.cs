using static PermanentAdventureBonuses;

/// Prepares a hero who comes into the level. The first time, creates the things that belong to him, such as his forms and his shadow.
/// Each time, restores the hero's last life and power, and applies the level's special rules.
public partial class OnSpawnPlayer : Behaviour, IFxReferences
{
    public class FxFollower
    {
        public string fxFollower = "";
    }

    public PlayerControllerCustom controller;
    public SceneObject transformationGameObject;                // template of the object that manages the hero's forms
    public SceneObject[] allTransformationGameObjects = [];     // templates of the forms themselves
    public SceneObject cape, shadow, slopeChecks, audioGo, dialogAudioGo, groundCheck;
    public SceneObject[] otherGameObjects = [];
    public FxFollower[] allFxFollower = [];
    public bool forceAI_Adventure;                              // the computer plays this hero

    const float PlayerListDelay = 1.1f;                         // seconds until the player list is refreshed

    bool initDone;

    /// If this hero replaces another one: where the other hero left his flying cloud.
    /// (0, 0) if the other hero was still flying, or if there was none.
    public Vector2 lastFlyModeObjPos { get; set; }

    /// Where the hero's light appears in the Underworld. (0, 0, 0) means the usual place above the hero.
    public Vector3 nextSoulPos { get; set; }

    public List<string> FxReferences => [.. allFxFollower.Select(static each => each.fxFollower)];

    public override void OnWake() => OnPool();

    public override void OnDestroyed()
    {
        if (!initDone) return;
        OnUnspawn(controller.RelatedGameObjectOnly);
        if (!controller.transformationManager.Is(out var forms)) return;
        foreach (var form in forms.gameObjects)
            if (form != Object) OnUnspawn(form);
        OnUnspawn(forms.Object);
    }

    public void OnUnspawn(SceneObject spawned)
    {
        if (spawned != null) Destroy(spawned);
    }

    public void OnPool()
    {
        if (initDone || controller == null) return;
        controller.relatedGameObject = new SceneObject(Object.Name + "_Other_GameObjects", Transform.Parent);
        MakeForms();
        MakeFollowingObjects();
        LoadSpawningInfo();
        RunSpecialRules();
        if (!controller.Object.Active) controller.relatedGameObject.Active = false;
        initDone = true;
    }

    /// Called when the hero comes out of the pool again.
    public void OnReset()
    {
        if (!initDone) return;
        LoadSpawningInfo();
        RunSpecialRules();
        AdventureAI();
    }

    /// Gives the hero the life and power that he had left. If he has no life left and already has a player, he is beaten at once.
    /// If he has no life left and no player yet, he gets full life, because he may still be needed in place of another hero.
    public void LoadSpawningInfo()
    {
        if (controller == null || !controller.HealthManager.Is(out var health) || PlayerNetSpawner.MyInstance == null) return;
        ApplyBonuses(health);
        if (PlayerNetSpawner.EntryOf(controller.UniquePlayerPrefabID)?.spawningInfo is not { } kept) return;
        bool isPlayed = PlayerNetSpawner.GetHardWareFromPlayer(controller) is { } slot && slot.spawnedPlayer == controller;
        health.CurrentLife = health.maxLife * (kept.lastLifeRatio > 0 || isPlayed ? kept.lastLifeRatio : 1);
        if (controller.FightP.Is(out var fight)) fight.CurrentPowerUpRessource = fight.maxPowerUpRessource * kept.lastPowerUpRatio;
        if (health.CurrentLife <= 0) controller.Death(null);
    }

    // Applies the permanent bonuses from playbills.
    void ApplyBonuses(HealthManager health)
    {
        health.SetLifeBonus(GetMaxUnlockedBonusRatio(PermanentAdventureBonusType.Life));
        if (controller.FightP.Is(out var fight)) fight.PowerUpGain = 1 + GetMaxUnlockedBonusRatio(PermanentAdventureBonusType.PowerUp);
    }

    public void RunSpecialRules()
    {
        TavikUtility.RunNextFrame(flyIfAllDo ??= () => { if (this != null) FlyModeSpecialRules(); });
        if (!SpecialRules.IsRuleActive(SpecialRules.RuleType.SoulMode) || controller.IsDead) return;
        controller.DesactivateDamageReceiver(true);             // only his light can be hit, but each reset makes his body vulnerable again
        if (controller.Fight != null) controller.Fight.SetCanReceiveDamages(true);
        controller.BlockDamageReceiverChanges();
        if (controller.underworldSoul == null) SpawnSoul();
    }
    Action flyIfAllDo;

    public void FlyModeSpecialRules()
    {
        if (!SpecialRules.IsRuleActive(SpecialRules.RuleType.AlwaysFlyMode) || !Object.ActiveInHierarchy) return;
        (controller.CanEnterFlyMode, controller.MaxFlyModeTime) = (true, 0);
        if (Same(lastFlyModeObjPos, Vector2.Zero))
        {
            controller.stateMachine.TransitionTo(StateNames.FlyMode, true);
            return;
        }
        if (controller.stateMachine.GetState(StateNames.FlyMode) is PlayerState_FlyMode flight && flight.objectFollowingPlayerInstance == null)
            flight.PutCloudAt(lastFlyModeObjPos);
        lastFlyModeObjPos = Vector2.Zero;
    }

    public void AdventureAI()
    {
        if (!forceAI_Adventure || controller.playerAI == null) return;
        controller.playerAI.type = PlayerIA.IAType.Fight;
        controller.playerAI.InitAI(controller);
        EventManager.SendDelayedMessage(CustomMessage.RefreshPlayerList, PlayerListDelay);
    }
}
