// How a hit looks and sounds.
public partial class GlobalGameParam
{
    public float freezeFrameDelay = 0.5f, freezeFrameTime = 0.5f, freezeFrameFadeInTime = 0.5f, freezeFrameFadeOutTime = 0.5f;
    public bool freezeAlsoAppliedToAttacker = true, hitFxFlip = true, hitFxRotate = true;
    // Overridden in content/tuning/GameTuning.cs.
    public float lowLifeRatio = 0.2f;
    public Color playerAndUIColorOnLowLife = Color.Red;
    public Curve redDurationDependingOnLifeRatio, whiteDurationDependingOnLifeRatio;
    public bool OverrideHitFxOnEnemiesAddedInsteadOfReplaced = true;
    public Color enemyColorOnHit = new(0.5f, 0.5f, 0.5f);
    // Overridden in content/tuning/GameTuning.cs.
    public float enemyTimeInNormalColor = 0.05f, enemyTimeInHitColor = 0.05f, enemyTotalTimeChangeColor = 0.15f;
    public Color playerColorOnHit = Color.Red;
    public float playerTimeInNormalColor = 0.05f, playerTimeInHitColor = 0.05f, playerTotalTimeChangeColor = 0.25f;
    public float graphicsVibrationDuration = 0.25f, graphicsVibrationSpeed = 20, playerGraphicsVibrationSpeed = 2;
    public bool physicFreezeInPVP;
    // `maxClampDmgValueToFxScale` and `lifeBarFadeOutTime` are overridden in content/tuning/GameTuning.cs.
    public float maxClampDmgValueToFxScale = 5, freezeAnimFromPVPHitsRatio = 1, freezePhysicFromPVPHitsRatio = 1;
    public float lifeBarFadeInTime = 1, lifeBarRemainTime = 3, lifeBarFadeOutTime = 1.5f;
    [AudioEvent] public string rk_HitSoundEvent = "HitBy_PC_RK", rk_HitHeavySoundEvent = "HitBy_PC_RK_Heavy";
    [AudioEvent] public string ys_HitSoundEvent = "HitBy_PC_BR", ys_HitHeavySoundEvent = "HitBy_PC_BR_Heavy";
    [AudioEvent] public string br_HitSoundEvent = "HitBy_PC_YS", br_HitHeavySoundEvent = "HitBy_PC_YS_Heavy";
    [AudioEvent] public string pw_HitSoundEvent = "HitBy_PC_PW", pw_HitHeavySoundEvent = "HitBy_PC_PW_Heavy";
    [AudioEvent] public string enemy_Hit_Defend_IA_Sound = "Enemy_Hit_Defend_IA", enemy_Hit_Player_Sound = "Enemy_Hit_Player";
    [AudioEvent] public string enemy_Hit_Controlled_Sound = "Enemy_Hit_Controlled", projectile_Hit_Player = "Projectile_Hit_Player";

    /// Returns the sound of a hit by a hero of that type. It is empty if `type` stands for several heroes at once.
    public string GetHitSoundEventDependingOnPlayerType(PlayerPrefabType type, bool heavy) => type switch
    {
        PlayerPrefabType.Rasko => heavy ? rk_HitHeavySoundEvent : rk_HitSoundEvent,
        PlayerPrefabType.Yestin => heavy ? ys_HitHeavySoundEvent : ys_HitSoundEvent,
        PlayerPrefabType.Borrak => heavy ? br_HitHeavySoundEvent : br_HitSoundEvent,
        PlayerPrefabType.Pellwin => heavy ? pw_HitHeavySoundEvent : pw_HitSoundEvent,
        _ => "",
    };
}
