/// A zone that shows a button to whoever stands in it and takes that button for itself. Its owner hears who pressed it.
public class InputNeeded : Behaviour
{
    const float FadeSpeed = 10;
    const float FarAway = 50;                                   // units: who is there has left without a word

    public int actionNeeded;                                    // below 1 nothing is asked
    public SceneObject inputGraphPosition;
    public bool isAxis;
    public InputVisual.GlyphEntry.GlyphType glyphType;
    public bool onlyWorkWithControlledNPC, onlyWorkWithPlayer, workWithTransformation;
    public bool onlyWorkOnce = true;
    public float cooldown = 1;                                  // seconds
    public bool showIcon = true;

    [Runtime] public List<Custom2DController> exceptions = new();      // who is not asked
    public Action<Custom2DController> toRunOnPress, toRunOnPlayerNear, toRunOnPlayerLeave;

    readonly List<Custom2DController> currentPlayersInZone = new();
    Collider myCol;
    InputType inputType;
    bool shouldRun = true;
    float nextReactivate;                                       // seconds

    SceneObject buttonDisplay;
    SpriteRenderer img;
    Text text;
    Routine alphaRun;
    bool clean = true;                                          // the glyph is hidden

    public int GetPlayerInZoneCount() => currentPlayersInZone.Count;

    public override void OnWake()
    {
        myCol = Get<Collider>();
        inputType = InputHandler.ActionToInputType(Input.Action(actionNeeded), false);
    }

    public override void OnStart()
    {
        if (showIcon) MakeGlyph();
    }

    /// After a press its own release is on its way: until then nobody's states may hear that press.
    public override void OnDisabled()
    {
        if (shouldRun) ReEnableInputForAllPlayers();
        FadeOut();
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (!shouldRun || !Enabled || !contact.Other.GetAbove<Custom2DController>().Is(out var character) || !MayEnter(character)) return;
        currentPlayersInZone.Add(character);
        Block(character, DisabledType.high);
        toRunOnPlayerNear?.Invoke(character);
    }

    bool MayEnter(Custom2DController character) => (character.isPlayer || !onlyWorkWithPlayer && character.GetIsControlled())
        && (workWithTransformation || !character.isTransformation) && !exceptions.Contains(character) && !currentPlayersInZone.Contains(character);

    /// A character has many colliders: he has left when his body has.
    public override void OnTriggerExit(Contact contact)
    {
        if (!shouldRun || !Enabled || !contact.Other.GetAbove<Custom2DController>().Is(out var character) || Touches(character)) return;
        if (!currentPlayersInZone.Remove(character)) return;
        Block(character, DisabledType.none);
        toRunOnPlayerLeave?.Invoke(character);
    }

    bool Touches(Custom2DController character)
    {
        foreach (var body in character.PhysicColComp)
            if (myCol.IsTouching(body)) return true;
        return false;
    }

    void Block(Custom2DController character, DisabledType level)
    {
        if (actionNeeded < 1) return;
        if (character != null) character.inputHandler.SetDisabledInputValue(inputType, level);
        if (inputType == InputType.grab) MobileSpecialInputHandler.grabInputNeeded = currentPlayersInZone.Count > 0;
    }

    public override void OnFrame()
    {
        if (!shouldRun)
        {
            nextReactivate -= Clock.Delta;
            if (nextReactivate <= 0) shouldRun = myCol.Enabled = true;
            return;
        }
        DropThoseGone();
        if (actionNeeded < 1) return;
        if (buttonDisplay != null) buttonDisplay.Active = GlobalGameParam.singleton.displayInputGlyph || InputVisual.singleton.Is(out var visual) && visual.AsValidControllerConnected;

        bool asks = false;
        foreach (var character in currentPlayersInZone)
        {
            if (onlyWorkWithControlledNPC && !character.GetIsControlled() || onlyWorkWithPlayer && !character.isPlayer) continue;
            asks = true;
            if (!character.inputHandler.GetInputValue(inputType, DisabledType.high)) continue;
            Answer(character);
            return;
        }
        if (asks && showIcon && !PlayerUI.alwaysHideUI) ShowGlyph(currentPlayersInZone[0]);
        else FadeOut();
    }

    void DropThoseGone()
    {
        for (int i = currentPlayersInZone.Count - 1; i >= 0; i--)
        {
            var character = currentPlayersInZone[i];
            if (!IsGone(character)) continue;
            currentPlayersInZone.RemoveAt(i);
            Block(character, DisabledType.none);
        }
    }

    bool IsGone(Custom2DController character) => character == null || !character.Object.ActiveInHierarchy || character.IsDead
        || character.stateMachine != null && character.stateMachine.IsStateActive(StateNames.Dead)
        || Vector2.Distance(character.GetRigidPosition(), Transform.Position.Flat()) > FarAway && !Touches(character);

    void Answer(Custom2DController character)
    {
        (shouldRun, nextReactivate, myCol.Enabled) = (false, cooldown, false);
        TavikUtility.RunAfterOneFrame(ReEnableInputForAllPlayers);
        FadeOut();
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
            Block(character, DisabledType.none);
            if (character != null) character.inputHandler.SetInputValue(inputType, false);
        }
    }

    // ---- the glyph

    void MakeGlyph()
    {
        buttonDisplay = InputVisual.InitInputGlyph(inputGraphPosition);
        if (buttonDisplay == null) return;
        (img, text) = (buttonDisplay.GetBelow<SpriteRenderer>(true), buttonDisplay.GetBelow<Text>(true));
        img.color.A = text.color.A = 0;
    }

    void ShowGlyph(Custom2DController reader)
    {
        if (buttonDisplay == null) MakeGlyph();
        if (buttonDisplay == null) return;
        InputVisual.GetGlyph(out var glyph, reader.PlayerInput, actionNeeded, isAxis, glyphType);
        InputVisual.ChangeSpriteAndSize(glyph, img, text);
        if (clean) alphaRun = InputVisual.ChangeImageSpriteAndTextAlpha(alphaRun, img, text, FadeSpeed, GlobalGameParam.singleton.inputNeedImageAlpha, false);
        clean = false;
    }

    void FadeOut()
    {
        if (!clean) alphaRun = InputVisual.ChangeImageSpriteAndTextAlpha(alphaRun, img, text, FadeSpeed, 0, true);
        clean = true;
    }
}
