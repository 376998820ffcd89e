// A hero's power. It grows slowly by itself, and faster in a fight.
// Until he has learned what to spend it on, it doesn't grow at all.
public partial class PlayerFight
{
    [AudioEvent] static readonly string[] powerSounds = ["PC_PowerUp_L1", "PC_PowerUp_L2", "PC_PowerUp_L3"];

    public SceneObject[] powerUps = [];                           // visual effects: for Yestin, one for each upgrade of her power; for other heroes, one for each of their powers
    public float maxPowerUpRessource = 100, powerUpUseRessource = 20;
    public float powerUpRegenRessourcePerSecond = 1;
    public bool powerUpNeedsSkill = true;
    // Overridden in content/heroes/HeroPowers.cs.
    public float powerupPointPerDamageDone = 2, powerupPointPerDamageReceived = 2;

    bool powerUpUnlock;

    /// Whether the HUD shows his power as full.
    public bool wasFullMana { get; set; }
    public Animator[] powerUpAnimators { get; set; } = [];

    /// A factor on all that fills his gauge.
    public float PowerUpGain { get; set; } = 1;

    public float CurrentPowerUpRessourceRatio => CurrentPowerUpRessource / maxPowerUpRessource;

    // Leaves the power gauge as it is, because the roster may have filled it before the hero's first frame.
    void PreparePower()
    {
        UpdatePowerUnlock();
        powerUpAnimators = Array.ConvertAll(powerUps, static effect => effect != null ? effect.Get<Animator>() : null);
    }

    /// Checks whether the hero has learned a power. His gauge doesn't fill before that.
    public void UpdatePowerUnlock() => powerUpUnlock = !powerUpNeedsSkill || CheckPowerUpIsUnlock(hero.GetPlayerPrefabType());

    public bool CheckPowerUpIsUnlock(PlayerPrefabType type) => type switch
    {
        PlayerPrefabType.Rasko => CheckPowerUpSkillUnlocked(SkillType.powerUpRasko),
        PlayerPrefabType.Yestin => CheckPowerUpSkillUnlocked(SkillType.powerUpYestin),
        PlayerPrefabType.Borrak => CheckPowerUpSkillUnlocked(SkillType.powerUpBorrak),
        PlayerPrefabType.Pellwin => CheckPowerUpSkillUnlocked(SkillType.powerUpPellwin),
        _ => false,
    };

    public bool CheckPowerUpSkillUnlocked(SkillType skill) => hero.CheckSkillUnlocked(skill);

    /// Adds to his power; a value below 0 spends it.
    public void AddPowerUpPoint(float value)
    {
        if (powerUpUnlock) CurrentPowerUpRessource = Math.Clamp(CurrentPowerUpRessource + (value > 0 ? value * PowerUpGain : value), 0, maxPowerUpRessource);
    }

    void UpdatePower()
    {
        AddPowerUpPoint(powerUpRegenRessourcePerSecond * Clock.Delta);
        if (!PlayerUI.Current.Is(out var ui)) return;
        int slot = hero.GetIdPlayerUI_ID();
        bool isTransformed = hero.TransformationManager.Is(out var forms) && forms.IsTransformed;
        if (hero.ShouldUpdateUI() && !isTransformed) PlayerUI.UpdatePowerUpBar(CurrentPowerUpRessourceRatio, slot);
        bool isFull = CurrentPowerUpRessourceRatio >= 1 && !hero.GetIsPlayerIA();       // no hint on the HUD for a hero played by the computer
        if (ui.InfoAlpha <= 0 || isFull == wasFullMana) return;
        if (isFull) PlayerUI.FullManaFx(slot, hero);
        else PlayerUI.NotFullManaFx(slot);
        wasFullMana = isFull;
    }

    public void StartPowerUpFx()
    {
        bool growsWithSkill = hero.GetPlayerPrefabType() == PlayerPrefabType.Yestin;
        int index = growsWithSkill ? SkillList.GetSkillUpgradeLevel(SkillType.powerUpYestin) : hero.CurrentPowerUpIndex;
        if ((uint)index >= powerUps.Length || !powerUps[index].Is(out var effect)) return;
        effect.Active = true;
        if (growsWithSkill) PlayPowerSound(index, hero.AnimationEventHandler);
        else if (effect.GetBelow<PowerUpEffect>().Is(out var power)) power.ApplyPowerUpEffect();
    }

    /// Plays the sound of the power, which is fuller with each upgrade.
    public static void PlayPowerSound(int level, AnimationEventsHandler events)
    {
        if ((uint)level < powerSounds.Length && events != null && events.eventSound != null)
            Audio.Fire(powerSounds[level], events.eventSound.Object, AnimationEventsHandler.eventFromAnimStr);
    }

    public void TurnOffAllPowerUpFx()
    {
        foreach (var effect in powerUps)
            if (effect != null) effect.Active = false;
    }
}
