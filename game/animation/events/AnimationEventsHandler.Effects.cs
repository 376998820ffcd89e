// The effects that clips ask for, and the trail of after-images.
public partial class AnimationEventsHandler
{
    public const string ExplosionFx = "SmokeExplosionAttackNormal", SweepFx = "PlayerAttackFx";

    const float GroundSearchHeight = 1, GroundSearchDepth = 6;    // units: how far above the bone the search for ground starts; how far down it reaches

    Action<SceneObject> attachToAttack;

    /// Takes the name of an effect, or of an event for which each character has its own effect.
    public void SpawnFX(string name) => Spawn(name, attachToAttack ??= AttachToAttack);

    public void SpawnGroundFX(string name) => Spawn(name, null);

    void Spawn(string name, Action<SceneObject> whenShown)
    {
        if (controller == null) FxSpawner.SpawnFx(name, customBehavior, null);
        else if (CanSpawnFx()) FxSpawner.SpawnFx(name, controller, whenShown);
    }

    void AttachToAttack(SceneObject effect)
    {
        if (this != null && HeroFight.Is(out var fight) && (IsIn(StateNames.Attack) || IsIn(StateNames.PowerUp))) fight.AddLastAttackFX(effect);
    }

    /// False for Borrak's other forms while he doesn't use them, because their clips go on unseen. Also false while he changes back to his usual form.
    public bool CanSpawnFx()
    {
        if (controller == null || controller.Invisible) return false;
        if (!IsHero(PlayerPrefabType.Borrak) || !TransformationManager.Is(out var forms)) return true;
        return (!controller.isTransformation || forms.IsTransformed) && !forms.IsInTransitionTransform_Out;
    }

    bool IsHero(PlayerPrefabType hero) => playerController != null && playerController.GetPlayerPrefabType() == hero;

    /// An upgraded power looks larger; one that wasn't learned shows nothing.
    public void SpawnPowerUpFX(string name)
    {
        bool isRasko = IsHero(PlayerPrefabType.Rasko), isCat = IsHero(PlayerPrefabType.Pellwin) && controller.isTransformation;
        var skill = isRasko ? SkillType.powerUpRasko : SkillType.powerUpPellwin;
        int level = isRasko || isCat ? SkillList.GetSkillUpgradeLevel(skill) : 0;
        if (level is < 0 or > 2) return;
        if (level > 0 && SkillList.GetSkill(skill) is PowerUpSkill power && level <= power.updateData.Length)
            name = isCat && IsAdditionalCatEffect(name) ? power.updateData[level - 1].additionalUpgradeVFX : power.updateData[level - 1].upgradeVFX;
        SpawnFX(name);
        if (isRasko) PlayerFight.PlayPowerSound(level, this);
    }

    static bool IsAdditionalCatEffect(string name) => GlobalParam.CharacterFXManager.Is(out var effects) && effects.IsCharacterFX(name, "Pellwin")
        && effects["Pellwin", name] is "PW_ShockWindCurve" or "PW_SlashAttackAirUp";

    /// Shows an explosion on the ground below the weapon. Its hits count as the character's.
    public void SpawnExplosion()
    {
        if (controller == null) return;
        var from = controller.GetBoneFXPosition().Flat() + new Vector2(0, GroundSearchHeight);
        if (!Physics.RayCast(from, -Vector2.UnitY, GroundSearchDepth, LayerMask.Of(controller.groundLayer), out var ground)) return;
        FxSpawner.SpawnFx(ExplosionFx, ground.Point.WithZ(0), Angles.PlaneRotation(Angles.OfDirection(ground.Normal) - 90), explosion =>
        {
            foreach (var blow in explosion.GetAllBelow<FightCollider>(true)) blow.attachedGameObject = rootObject;
        });
    }

    public void SpawnPlayerAttackFx(string type)
    {
        if (controller == null) return;
        FxSpawner.SpawnFx(SweepFx, controller.GetBoneFXPosition(), Angles.PlaneRotation(controller.GetBoneFXRotation()), false, effect =>
        {
            if (!effect.Get<PlayerAttackFx>().Is(out var sweep)) return;
            sweep.Initialize(Enum.TryParse(type, out PlayerAttackFx.eModel model) ? model : default);
            if (sweep.fightCollider != null) sweep.fightCollider.attachedGameObject = rootObject;
        });
    }

    // ---- after-images; a zone that switches them on overrules the clips

    public void EnableGhostingFromController() => SwitchAfterimages(true);

    public void EnableGhosting(int ghostingParam)
    {
        if (HasAfterimagesFromZone) return;
        if ((uint)ghostingParam < skeletonGhostFromAnimPreset.Length) skeletonGhostFromAnimPreset[ghostingParam].ApplyNewParam(skeletonGhost);
        SwitchAfterimages(true);
    }

    public void DisableGhosting()
    {
        if (!HasAfterimagesFromZone) SwitchAfterimages(false);
    }

    bool HasAfterimagesFromZone => controller != null && controller.ghostingFromTrigger;

    void SwitchAfterimages(bool on)
    {
        if (skeletonGhost != null) skeletonGhost.ghostingEnabled = on;
    }
}
