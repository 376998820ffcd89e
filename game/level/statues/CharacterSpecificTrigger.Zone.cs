// The heroes in front of a statue. While the statue's own hero stands here, his button works the statue and not his own move.
// Other heroes keep their own moves, but the statue notices when they press the button.
public partial class CharacterSpecificTrigger
{
    protected readonly List<PlayerControllerCustom> currentPlayersInZone = new();
    protected InputType inputType;

    PromptGlyph glyph;

    public DisabledType InputPriorityType(Custom2DController controller) => IsCorrectCharacter(controller) ? DisabledType.high : DisabledType.none;

    public bool AtLeastOneCorrectCharacter() => currentPlayersInZone.Exists(IsCorrectCharacter);

    static bool SteersEnemy(PlayerControllerCustom hero) => hero.Invisible && hero.stateMachine.IsStateActive(StateNames.Control);

    PlayerControllerCustom HeroOf(Contact contact) =>
        Enabled && mask.Has(contact.Other.Layer) && contact.Other.GetAbove<PlayerControllerCustom>().Is(out var found) && found.isPlayer ? found : null;

    public override void OnTriggerEnter(Contact contact)
    {
        if (!HeroOf(contact).Is(out var visitor) || currentPlayersInZone.Contains(visitor) || SteersEnemy(visitor)) return;
        visitor.inputHandler.SetDisabledInputValue(inputType, InputPriorityType(visitor));
        currentPlayersInZone.Add(visitor);
        if (ControlEnemyButton.IsFor(visitor)) MobileSpecialInputHandler.canUseStatue = true;
        ResurectPlayerIfNeeded();
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (!HeroOf(contact).Is(out var visitor) || !currentPlayersInZone.Remove(visitor)) return;
        UnblockInput(visitor);
        if (triggerActivated) UnblockInput(controllerTrigger);
        if (ControlEnemyButton.IsFor(visitor)) MobileSpecialInputHandler.canUseStatue = false;
    }

    void UnblockInput(PlayerControllerCustom visitor)
    {
        if (visitor != null) visitor.inputHandler.SetDisabledInputValue(inputType, DisabledType.none);
    }

    void RemoveRiders()
    {
        for (int i = currentPlayersInZone.Count - 1; i >= 0; i--)
        {
            if (currentPlayersInZone[i].Is(out var visitor) && !SteersEnemy(visitor)) continue;
            UnblockInput(visitor);
            currentPlayersInZone.RemoveAt(i);
            if (currentPlayersInZone.Count == 0) MobileSpecialInputHandler.canUseStatue = false;
        }
    }

    protected virtual bool AsksForPress => !triggerActivated;

    void ShowGlyph()
    {
        if (glyphPlace == null || PlayerUI.alwaysHideUI) return;
        foreach (var visitor in currentPlayersInZone)
        {
            if (!AsksForPress || !IsCorrectCharacter(visitor) || IsInAnotherForm(visitor) || PlayerNetSpawner.IsFriend(visitor)) continue;
            (glyph ??= PromptGlyph.CreateAt(glyphPlace))?.Show(visitor, actionNeeded, false, default);
            return;
        }
        glyph?.Hide();
    }

    // A press can change the list of heroes, so this isn't a `foreach`.
    void ListenForPresses()
    {
        for (int i = 0; i < currentPlayersInZone.Count; i++)
        {
            var visitor = currentPlayersInZone[i];
            if (!IsPressing(visitor)) continue;
            nextReactivate = cooldown;
            if (!IsCorrectCharacter(visitor)) FailedActivateTrigger(visitor);
            else if (!triggerActivated) BeginUse(visitor);
        }
    }

    // Heroes who came before the statue was disabled count too, because their button is still reserved for the statue.
    bool IsPressing(PlayerControllerCustom visitor) => !visitor.IsDead && visitor.inputHandler.GetInputValue(inputType, disableForAllPlayer ? DisabledType.high : InputPriorityType(visitor))
        && (PlayerCamera.singleton == null || PlayerCamera.IsInCamera(visitor.GetPosition())) && !IsInAnotherForm(visitor)
        && !visitor.stateMachine.IsStateActive(StateNames.PowerUp) && !visitor.IsAnimatorStateWithTagActive("Action")
        && MobileSpecialInputHandler.currentControllableType == default;

    static bool IsInAnotherForm(PlayerControllerCustom visitor) =>
        visitor.TransformationManager.Is(out var forms) && (forms.IsTransformed || forms.IsInTransitionTransform_In || forms.IsInTransitionTransform_Out);

    public void ReEnableInputForAllPlayers()
    {
        foreach (var visitor in currentPlayersInZone)
        {
            UnblockInput(visitor);
            if (visitor != null) visitor.inputHandler.SetInputValue(inputType, false);
            MobileSpecialInputHandler.canUseStatue = false;
        }
        currentPlayersInZone.Clear();
    }

    /// Revives the statue's own hero here, because nobody else can open the way.
    public void ResurectPlayerIfNeeded()
    {
        if (!DifficultyMode.ResurectSoulsNearPlayerTriggers()) return;
        foreach (var soul in PlayerNetSpawner.DeadSouls.ToArray())
        {
            if (soul == null || soul.HeroIndex != (int)triggerType) continue;
            soul.Transform.Position = Transform.Position;
            soul.ForceResurectThisDeadSoul();
        }
    }
}
