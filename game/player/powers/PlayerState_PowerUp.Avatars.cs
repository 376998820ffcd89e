// A power that makes copies of the hero, which attack. One press of the button makes several copies.
// If `holdButton` is on, they appear one after the other instead, while the button is held.
public partial class PlayerState_PowerUp
{
    // For a tap.
    public string avatarFxName = "";
    public int spawnCount = 10;                                 // used if the skill gives no number
    public float spawningDuration = 0.5f;                       // seconds
    public bool waitForAnimEvent = true;

    // For copies that appear one after the other: while the button is held, or without a button if `fakeNoHold` is on.
    public bool fakeNoHold;                                     // needs no button, and lasts until the power is used up
    public SceneObject toSpawn;
    public float avatarPowerUpRessourceConsumption = 3;         // points of power a second
    public float spawnOneEvery = 0.2f;                          // seconds
    public string fxAvatarLoop = "", fxAvatarEnd = "";

    bool startSpawning;
    int alreadySpawnedCount, effectiveSpawnCount;
    float spawningStartedSince;                                 // seconds
    SceneObject spawnedAvatarFx;
    Action<SceneObject> addAvatar;

    /// The copies made by the last tap.
    public List<SceneObject> AvatarList { get => field ??= new(); set; }

    bool SpawnsContinuously => holdButton || fakeNoHold;

    /// Null while the skill isn't learned.
    static (int Count, float DistanceRatio)? AvatarsFromSkill =>
        SkillList.GetSkill(SkillType.powerUpRasko) is PowerUpSkill skill ? skill.AvatarsAt(SkillList.GetSkillUpgradeLevel(SkillType.powerUpRasko)) : null;

    void StartAvatars()
    {
        if (SpawnsContinuously)
        {
            controller.AnimatorPlay("PowerUpOn");
            FxSpawner.SpawnFx(fxAvatarLoop, controller, StartAvatarLoop);
        }
        else SpendPowerAndPlayClip();
        effectiveSpawnCount = AvatarsFromSkill?.Count ?? spawnCount;
        StartAttack();
        controller.EnableCharacterCollider(false);
        EnableCornerCheck(false);
        (alreadySpawnedCount, spawningStartedSince, startSpawning) = (0, 0, !waitForAnimEvent);
        AvatarList.Clear();
    }

    void UpdateAvatars()
    {
        if (SpawnsContinuously) UpdateContinuousSpawning();
        else
        {
            if (startSpawning && alreadySpawnedCount < effectiveSpawnCount) SpawnNextAvatar();
            if (IsClipOver()) Finish();
        }
    }

    void SpawnNextAvatar()
    {
        spawningStartedSince += Clock.Delta;
        if (spawningStartedSince / (spawningDuration / effectiveSpawnCount) <= alreadySpawnedCount) return;
        FxSpawner.SpawnFx(avatarFxName, controller, addAvatar ??= AddAvatar);
        alreadySpawnedCount++;
    }

    void AddAvatar(SceneObject avatar)
    {
        AvatarList.Add(avatar);
        AssignToHero(avatar);
        if (AvatarsFromSkill is var (_, ratio) && avatar.Get<ChangeTransformRigidbodyRandom>().Is(out var chance))
            chance.RandomlyChangeTransformWithOverrideScale(ratio * chance.minScaleRatio, ratio * chance.maxScaleRatio);
    }

    // The copy's hits count as the hero's, with the strength of his power, whatever else he attacks with meanwhile.
    void AssignToHero(SceneObject avatar)
    {
        if (!avatar.GetBelow<FightCollider>().Is(out var blow)) return;
        blow.attachedGameObject = controller.Object;
        blow.SetFightComp(Fight);
        blow.RememberAttack();
        if (Fight.attackColliders.attackCol.Is(out var own)) blow.Layer = own.Layer;
    }

    void UpdateContinuousSpawning()
    {
        if (controller.IsAnimatorStateWithNameActive("PowerUpLoop")) SpawnAvatarsContinuously();
        if (leavingPowerUp) Leave();
        else if (IsSpent || !fakeNoHold && IsReleased) BeginToLeave();
    }

    void SpawnAvatarsContinuously()
    {
        spawningStartedSince += Clock.Delta;
        Fight.AddPowerUpPoint(-avatarPowerUpRessourceConsumption * Clock.Delta);
        if (spawningStartedSince <= spawnOneEvery || !PrefabPool.Instantiate(toSpawn, controller.GetPosition(), Quaternion.Identity).Is(out var avatar)) return;
        avatar.Transform.SetParent(controller.Transform);
        AssignToHero(avatar);
        alreadySpawnedCount++;
        spawningStartedSince = 0;
    }

    void HandleAvatarMessage(PlayerStateMachineMessage message)
    {
        if (message == PlayerStateMachineMessage.PowerUpFxStarted) startSpawning = true;
        if (message != PlayerStateMachineMessage.StartCinematic) return;
        foreach (var avatar in AvatarList) PrefabPool.Release(avatar);
        Fight.ClearLastAttackFXs();
        controller.AnimatorPlay("Idle");
        Finish();
    }

    void EndAvatars()
    {
        if (EndAvatarLoop()) FxSpawner.SpawnFx(fxAvatarEnd, controller, null);
        EndAttack();
        controller.EnableCharacterCollider(true);
        EnableCornerCheck(true);
    }

    void StartAvatarLoop(SceneObject effect)
    {
        spawnedAvatarFx = effect;
        SetAvatarParticlesEmitting(true);
        if (ExitPowerUp) EndAvatarLoop();                       // the power had ended before the effect appeared
    }

    /// Returns whether there was an effect to end.
    bool EndAvatarLoop()
    {
        if (spawnedAvatarFx == null) return false;
        SetAvatarParticlesEmitting(false);
        PrefabPool.Release(spawnedAvatarFx);
        spawnedAvatarFx = null;
        return true;
    }

    void SetAvatarParticlesEmitting(bool emits)
    {
        foreach (var particles in spawnedAvatarFx.GetAllBelow<ParticleSystem>(true)) particles.emits = emits;
    }
}
