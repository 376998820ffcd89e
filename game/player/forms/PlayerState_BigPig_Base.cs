/// The big pig is never hurt. Its power grows with its hero's skill: first an aura, then slashes that fly about.
public partial class PlayerState_BigPig_Base : PlayerState
{
    const int SlashUpgrade = 2;                                 // the upgrade that brings the slashes

    static readonly string[] sounds = ["PC_PowerUp_L1", "PC_PowerUp_L2", "PC_PowerUp_L3"];

    public float attackValue = 3;
    public DamageTrigger damagetrigger;                         // deals the damage of the aura
    public Animator powerUpAnimator;                            // animates the aura
    public string powerUpSlashFX = "";
    public float powerUpSpawningDuration = 6;                   // seconds over which the slashes are spread

    bool startSpawning;
    int alreadySpawnedCount;
    float spawningStartedSince;
    Action<SceneObject> setUpSlash;

    public override void Enter()
    {
        controller.Fight.CurrentAttackValue = attackValue;
        controller.Fight.SetCanReceiveDamages(false);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        controller.Fight.SetCanReceiveDamages(false);           // repeated, because the end of a transformation makes the pig vulnerable again
        controller.HandleGravity(LayerGround.Value, false);
        int level = SkillList.GetSkillUpgradeLevel(SkillType.powerUpBorrak);
        var upgrade = level > 0 && SkillList.GetSkill(SkillType.powerUpBorrak) is PowerUpSkill skill && level <= skill.updateData.Length ? skill.updateData[level - 1] : null;
        ShowAura(level, upgrade);
        if (MustLeaveForm)
        {
            if (powerUpAnimator != null) powerUpAnimator.SetTrigger("Off");
            startSpawning = false;
            GoTo(StateNames.Transform);
            return;
        }
        if (controller.IsAnimatorStateWithTagActive("Transformation")) BeginPower(level);
        else if (level == SlashUpgrade && upgrade is not null) Slash(upgrade);
        if (controller.alignToGround) controller.AlignToGround(1);
        if (controller.classicStickToGround) controller.HandleGravity(LayerGround.Value, true);
        controller.StickOnMovingPlatform();
        base.FixedUpdateState();
    }

    void ShowAura(int level, PowerUpUpdateData upgrade)
    {
        if (powerUpAnimator == null || level is < 0 or > SlashUpgrade) return;
        powerUpAnimator.Object.Active = level > 0;
        if (upgrade is not null && damagetrigger != null) damagetrigger.damage = upgrade.borrakOverrideDamage;
    }

    void BeginPower(int level)
    {
        if (!startSpawning && (uint)level < sounds.Length && controller.AnimationEventHandler.Is(out var events) && events.eventSound != null) Audio.Fire(sounds[level], events.eventSound.Object);
        (startSpawning, alreadySpawnedCount, spawningStartedSince) = (true, 0, 0);
    }

    void Slash(PowerUpUpdateData upgrade)
    {
        if (!startSpawning || alreadySpawnedCount >= upgrade.borrakSlashCount) return;
        spawningStartedSince += Clock.Step;
        if (spawningStartedSince / (powerUpSpawningDuration / upgrade.borrakSlashCount) <= alreadySpawnedCount) return;
        alreadySpawnedCount++;
        FxSpawner.SpawnFx(powerUpSlashFX, powerUpAnimator.Transform.Position, setUpSlash ??= SetUpSlash);
    }

    // Each slash flies in its own direction, and its hits count as the pig's.
    void SetUpSlash(SceneObject slash)
    {
        if (controller == null) return;
        var scale = SkillList.GetSkill(SkillType.powerUpBorrak) is PowerUpSkill { updateData: { Length: >= SlashUpgrade } upgrades } ? upgrades[SlashUpgrade - 1].borrakSlashMinMaxScale : new(1, 1);
        slash.Transform.LocalAngle = Dice.Shared.Float(0, 360);
        slash.Transform.LocalScale = new(scale.GetRandomValue());
        if (!slash.GetBelow<FightCollider>(true).Is(out var edge)) return;
        edge.attachedGameObject = controller.Object;
        if (controller.Fight.attackColliders.attackCol.Is(out var own)) edge.Object.Layer = own.Layer;
    }

    /// When the computer plays, it holds the button for a while.
    public override void FixedUpdatePlayerIAState()
    {
        base.FixedUpdatePlayerIAState();
        if (controller.TransformationManager.Is(out var forms) && forms.holdButton && timeSinceInState < controller.playerAI.maxTimeInPowerup) Inputs.SetInputValue(InputType.powerUpHold, true);
    }
}
