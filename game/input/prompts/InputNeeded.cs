/// A zone that shows a button to characters who stand in it. Pressing it there runs `toRunOnPress` instead of the character's own move.
public class InputNeeded : Behaviour
{
    const float LeaveDistance = 50;                             // units beyond which a character has left the zone, for example by a teleport

    public int actionNeeded;                                    // below 1, no button is asked for
    public SceneObject inputGraphPosition;
    public bool isAxis;
    public InputVisual.GlyphEntry.GlyphType glyphType;
    public bool onlyWorkWithControlledNPC, onlyWorkWithPlayer, workWithTransformation;
    public bool onlyWorkOnce = true;
    public float cooldown = 1;                                  // seconds
    public bool showIcon = true;

    [NotStored] public List<Custom2DController> exceptions = new();    // characters that get no prompt
    public Action<Custom2DController> toRunOnPress, toRunOnPlayerNear, toRunOnPlayerLeave;

    readonly List<Custom2DController> currentPlayersInZone = new();
    Collider myCol;
    InputType inputType;
    bool shouldRun = true;
    float nextReactivate;                                       // seconds until the zone asks again

    PromptGlyph glyph;

    public int GetPlayerInZoneCount() => currentPlayersInZone.Count;

    public override void OnWake()
    {
        myCol = Get<Collider>();
        inputType = InputHandler.ActionToInputType(Input.Action(actionNeeded), false);
    }

    public override void OnStart()
    {
        if (showIcon) glyph = PromptGlyph.CreateAt(inputGraphPosition);
    }

    /// From now on, only this character gets no prompt. Its button is free at once, unless it has just been pressed here.
    public void SetOnlyException(Custom2DController character)
    {
        exceptions.Clear();
        exceptions.Add(character);
        if (shouldRun && currentPlayersInZone.Remove(character)) SetInputBlock(character, DisabledType.none);
    }

    /// Gives the button back to the heroes for their own moves. After a press, that happens one frame later,
    /// or the same press would also trigger a move.
    public override void OnDisabled()
    {
        if (shouldRun) ReEnableInputForAllPlayers();
        glyph?.Hide();
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (!shouldRun || !Enabled || !contact.Other.GetAbove<Custom2DController>().Is(out var character) || !MayEnter(character)) return;
        currentPlayersInZone.Add(character);
        SetInputBlock(character, DisabledType.high);
        toRunOnPlayerNear?.Invoke(character);
    }

    // Computer-played friends don't count: they need no prompt, and at a lantern they would use up the players' oil.
    bool MayEnter(Custom2DController character) => !PlayerNetSpawner.IsFriend(character) && (character.isPlayer || !onlyWorkWithPlayer && character.GetIsControlled())
        && (workWithTransformation || !character.isTransformation) && !exceptions.Contains(character) && !currentPlayersInZone.Contains(character);

    /// A character has many colliders. It has left once its body no longer touches the zone.
    public override void OnTriggerExit(Contact contact)
    {
        if (!shouldRun || !Enabled || !contact.Other.GetAbove<Custom2DController>().Is(out var character) || Touches(character)) return;
        if (!currentPlayersInZone.Remove(character)) return;
        SetInputBlock(character, DisabledType.none);
        toRunOnPlayerLeave?.Invoke(character);
    }

    bool Touches(Custom2DController character)
    {
        foreach (var body in character.PhysicColComp)
            if (myCol.IsTouching(body)) return true;
        return false;
    }

    void SetInputBlock(Custom2DController character, DisabledType level)
    {
        if (actionNeeded < 1) return;
        if (character != null) character.inputHandler.SetDisabledInputValue(inputType, level);
        if (inputType == InputType.grab) MobileSpecialInputHandler.grabInputNeeded = currentPlayersInZone.Exists(ControlEnemyButton.IsFor);
    }

    public override void OnFrame()
    {
        if (!shouldRun)
        {
            nextReactivate -= Clock.Delta;
            if (nextReactivate <= 0) shouldRun = myCol.Enabled = true;
            return;
        }
        RemoveGonePlayers();
        if (actionNeeded < 1) return;

        bool asks = false;
        foreach (var character in currentPlayersInZone)
        {
            if (onlyWorkWithControlledNPC && !character.GetIsControlled() || onlyWorkWithPlayer && !character.isPlayer) continue;
            asks = true;
            if (!character.inputHandler.GetInputValue(inputType, DisabledType.high)) continue;
            AcceptPress(character);
            return;
        }
        if (asks && showIcon && !PlayerUI.alwaysHideUI) (glyph ??= PromptGlyph.CreateAt(inputGraphPosition))?.Show(currentPlayersInZone, actionNeeded, isAxis, glyphType);
        else glyph?.Hide();
    }

    void RemoveGonePlayers()
    {
        for (int i = currentPlayersInZone.Count - 1; i >= 0; i--)
        {
            var character = currentPlayersInZone[i];
            if (!IsGone(character)) continue;
            currentPlayersInZone.RemoveAt(i);
            SetInputBlock(character, DisabledType.none);
        }
    }

    bool IsGone(Custom2DController character) => character == null || !character.Object.ActiveInHierarchy || character.IsDead
        || character.stateMachine != null && character.stateMachine.IsStateActive(StateNames.Dead)
        || Vector2.Distance(character.GetRigidPosition(), Transform.Position.Flat()) > LeaveDistance && !Touches(character);

    void AcceptPress(Custom2DController character)
    {
        (shouldRun, nextReactivate, myCol.Enabled) = (false, cooldown, false);
        TavikUtility.RunAfterOneFrame(ReEnableInputForAllPlayers);
        glyph?.Hide();
        if (!isAxis) character.inputHandler.SetInputValue(inputType, false);
        if (onlyWorkOnce) Enabled = false;
        toRunOnPress?.Invoke(character);
    }

    public void ReEnableInputForAllPlayers()
    {
        while (currentPlayersInZone.Count > 0)
        {
            var character = currentPlayersInZone[^1];
            currentPlayersInZone.RemoveAt(currentPlayersInZone.Count - 1);
            SetInputBlock(character, DisabledType.none);
            if (character != null) character.inputHandler.SetInputValue(inputType, false);
        }
    }
}
