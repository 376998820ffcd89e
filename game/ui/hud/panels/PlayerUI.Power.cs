using static PlayerUIData;

// The gauge of power, and everything that shows that it is full.
public partial class PlayerUI
{
    [AudioEvent] public const string UI_PlayerInfo_TryUsePowerupNoMana = "UI_PlayerInfo_TryUsePowerupNoMana";

    const float FullPower = 100;

    public SceneObject powerUpButton;                           // on a touch screen; shown and hidden by `MobileSpecialInputHandler`
    public TeamAttackData teamAttackData = new();

    bool powerupUpHintApplied;

    public static void EnablePowerUpBar(bool enable, int index) => Panel(index)?.EnablePowerUpBar(enable);

    public static void UpdatePowerUpBar(float newRatio, int index)
    {
        if (IsInterfaceUp && Panel(index) is { } panel && panel.powerBarImg != null) panel.powerBarImg.fillAmount = FillOf(newRatio);
    }

    public void PowerUpRessourceGain(int index) => ShowGain(playerUIFxToSpawn.powerUpFx, Panel(index)?.powerUpBar);

    public void PlayNoMana(int index)
    {
        if (Panel(index) is not { } panel) return;
        Audio.Fire(UI_PlayerInfo_TryUsePowerupNoMana);
        panel.DoAction(PlayerUIData_Acion.ShakeNoMana);
    }

    // ---- the gauge is full

    public static void FullManaFx(int index, Custom2DController controller)
    {
        if (Panel(index) is not { } panel || SpecialRules.IsRuleActive(SpecialRules.RuleType.PlayerSubtype)) return;
        panel.ShowFullMana(true);
        if (controller.stateMachine.IsStateActive(StateNames.FlyMode) || controller.stateMachine.IsStateActive(StateNames.Control)) return;
        ExplainPower(controller);
    }

    public static void ExplainPower(Custom2DController hero)
    {
        if (IsInterfaceUp && !PlayerNetSpawner.IsFriend(hero)) instance.PowerUpTutorialCheck(Input.Player(hero.playerIdInputs));
    }

    public static void NotFullManaFx(int index) => Panel(index)?.ShowFullMana(false);

    public static void CheckFullManaStatus()
    {
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && hero.FightP != null && hero.FightP.wasFullMana) FullManaFx(hero.GetIdPlayerUI_ID(), hero);
    }

    public static void DisableAllFullManaUI()
    {
        for (int index = 0; index < Panels.Length; index++) NotFullManaFx(index);
    }

    // ---- the hint that explains power, shown only once for each save

    /// Shows a hint with the button that uses power. `reader` is the player whose gauge is full.
    public void PowerUpTutorialCheck(InputPlayer reader = null)
    {
        var save = SaveManager.GetSavedData().savedGameValues;
        if (powerupUpHintApplied || save.alreadyDisplayedPowerUpTutorial || !CanShowHint || !GlobalParam.HintList.Is(out var hints)) return;
        ApplyHint(hints.firstPowerUpTutorial, 0, reader);
        powerupUpHintApplied = true;
        CallWhenRead(hints.firstPowerUpTutorial, () => save.alreadyDisplayedPowerUpTutorial = true);
    }

    public void ShouldRemovePowerupTutorialUpdate()
    {
        if (!powerupUpHintApplied || IsPowerUnspent && HintActive && NothingDistractsPlayers) return;
        powerupUpHintApplied = false;
        RemoveHint(GlobalParam.HintList.firstPowerUpTutorial);
    }

    static bool IsPowerUnspent => !PlayerNetSpawner.SpawnedPlayers.Exists(static hero => hero != null && hero.IsInPowerUp())
        && PlayerNetSpawner.SpawnedPlayers.Exists(static hero => hero != null && hero.FightP != null && hero.FightP.CurrentPowerUpRessource >= FullPower);

    // ---- the gauge of an attack that all heroes make together

    /// Does nothing, because no level has such an attack.
    public void EnableTeamAttackUI(bool enable) { }

    public void UpdateTeamAttackRessourceBar(float newRatio)
    {
        if (IsInterfaceUp && teamAttackData.resourceBar.Is(out var bar)) bar.Width = Math.Clamp(newRatio, 0, 1) * teamAttackData.initialResourcesBarWidth;
    }
}
